using static Content.Things.Placing;

namespace Content.Dogs;

/// <summary>Where dogs wait for somebody to take them home: a basket and a bowl.</summary>
static class DogStand
{
    const float Floor = 0.07f;

    /// <summary>With the place from which one looks.</summary>
    public static (SceneObject Stand, Transform Eye) Build()
    {
        var eye = new SceneObject("Eye for the dogs")
        {
            Transform = { LocalPosition = new(-0.25f, 0.95f, 2.7f), LocalEulerAngles = new(12, 180, 0) },
        };
        var stand = Scenery("Dog stand", Shapes.Combine(Basket(), Bowl().Moved(-0.95f, 0, 0.35f)));
        // The dogs' screen finds the place for a dog by this name.
        stand.Children.Add([eye, new SceneObject("DogPosition").At(0, Floor, 0, yaw: -32)]);
        return (stand, eye.Transform);
    }

    static Mesh Basket() => Shapes.Combine(
        Shapes.Cylinder(0.78f, Floor, 20, 0.74f).Moved(0, Floor / 2, 0).Tinted(Palette.Teal),
        Shapes.Cylinder(0.66f, 0.01f, 20).Moved(0, Floor, 0).Tinted(Palette.Chalk)).Faceted();

    static Mesh Bowl() => Shapes.Combine(
        Shapes.Cylinder(0.15f, 0.08f, 12, 0.12f).Moved(0, 0.04f, 0).Tinted(Palette.Red),
        Shapes.Cylinder(0.1f, 0.01f, 12).Moved(0, 0.08f, 0).Tinted(Palette.DarkWood)).Faceted();
}
