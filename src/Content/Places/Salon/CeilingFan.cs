/*
 * Builds a fan of five blades on a rod, turned by a Turntable, once in about five seconds. A blade
 * is tilted before it is moved outwards, so that it tilts about its own length.
 */
using Content.Things;
using static Content.Things.Crafting;

namespace Content.Places.Salon;

/// <summary>Turns without hurry. It hangs from height 0.</summary>
static class CeilingFan
{
    public static SceneObject Build() => new("Fan")
    {
        Components = { new MeshRenderer { mesh = fan }, new Turntable { degreesPerSecond = 70 } },
    };

    static readonly Mesh fan = Shapes.Combine(
        Shapes.Block(0.26f, 0.02f, 1.1f, 0.01f).Turned(roll: 12).Moved(0, -0.5f, 0.75f).Tinted(Palette.Wood).Ring(5),
        Post(Palette.Gold, 0.03f, 0.5f, 0, -0.5f), Post(Palette.Gold, 0.14f, 0.14f, 0, -0.6f, sides: 12));
}
