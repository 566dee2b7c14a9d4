using static Content.Things.Placing;

namespace Content.Wardrobe;

/// <summary>On which the hero is looked at, from where his clothes are seen best. He looks along z.</summary>
static class Podium
{
    const float Height = 0.14f;

    public static SceneObject Build()
    {
        var stand = Solid("Stand", Shapes.Combine(
            Shapes.Cylinder(0.62f, Height, 24, topRadius: 0.58f).Moved(0, Height / 2, 0).Tinted(Palette.DarkWood),
            Shapes.Cylinder(0.52f, 0.01f, 24).Moved(0, Height, 0).Tinted(Palette.Chalk)), new(1, Height, 1));
        return stand.With(Feet().At(0, Height, 0));
    }

    /// <summary>Where he stands, without anything to stand on.</summary>
    public static SceneObject Feet()
    {
        var (body, head) = (Eye("Eye for the body", 1.16f, 3.3f, 9), Eye("Eye for the head", 1.72f, 1.3f, 5));
        return new("Feet")
        {
            Children = { body, head },
            Components = { new DressStand { wholeBodyCameraPosition = body.Transform, headCameraPosition = head.Transform } },
        };
    }

    static SceneObject Eye(string name, float height, float away, float pitch) =>
        new(name) { Transform = { LocalPosition = new(0, height, away), LocalEulerAngles = new(pitch, 180, 0) } };
}
