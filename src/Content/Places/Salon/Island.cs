using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>A round sofa about some flowers, in the middle of everything: so low that one sees all mirrors over it.</summary>
static class Island
{
    const float Radius = 1.05f;

    public static SceneObject Build() =>
        Shaped("Island", sofa).Coated(SalonRoom.Polished).With(Scenery("Flowers", Reception.Flowers.Scaled(0.75f)).At(0, 0.9f, 0));

    static readonly Mesh sofa = Shapes.Combine(
        Shapes.Lathe(
            [new(0.5f, 0.98f), new(0.56f, 0.94f), new(0.6f, 0.5f), new(Radius - 0.06f, 0.48f), new(Radius, 0.42f),
             new(Radius, 0.3f), new(Radius - 0.05f, 0.26f)], 28).Tinted(Palette.Violet.Lighter(0.12f)),
        Shapes.Lathe([new(Radius - 0.08f, 0.28f), new(Radius - 0.08f, 0)], 28).Tinted(Palette.Wood),
        Shapes.Lathe([new(0, 0.9f), new(0.36f, 0.9f), new(0.42f, 1.02f), new(0.5f, 1.02f), new(0.5f, 0.9f)], 20)
            .Tinted(Palette.Gold));
}
