/*
 * Builds the arcade as one tree: a roof slab with tiles, pillars along the side at x -2 and
 * lanterns near the other. Build lays out the single parts first, adds the repeated ones in two
 * loops and places the finished whole last, so the positions inside are relative to the arcade's
 * middle. The root carries a trigger box together with a LampSwitch.
 */
using Content.Things;
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>A covered way along the east side. It is dim in there, until someone passes the lanterns.</summary>
static class Arcade
{
    public static SceneObject Build()
    {
        var arcade = new SceneObject("Arcade")
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new BoxCollider { center = new(0, 1.2f, 0), size = new(4, 2.4f, 15), isTrigger = true },
                new LampSwitch(),
            },
            Children =
            {
                Stonework.Slab("Roof", 4.6f, 0.4f, 17).At(0, 3.2f, 0),
                Scenery("Tiles", Shapes.Wedge(17, 1, 5).Standing().Turned(yaw: 90).Tinted(Palette.Terracotta)).At(0, 3.6f, 0),
            },
        };
        // Five pillars at z -8, -4, 0, 4 and 8, which just fits under the roof's length of 17.
        for (var pillar = 0; pillar < 5; pillar++)
            arcade.Children.Add(Stonework.Pillar(3.2f).At(-2, 0, pillar * 4 - 8));
        // Four lanterns at z -6, -2, 2 and 6, each halfway between two pillars.
        for (var lantern = 0; lantern < 4; lantern++)
            arcade.Children.Add(Lantern().At(1.7f, 2.7f, lantern * 4 - 6));
        return arcade.At(15.7f, 0, -5.5f);
    }

    /// <summary>The lamp in it is out until someone lights it.</summary>
    static SceneObject Lantern() => new("Lantern")
    {
        Components = { new MeshRenderer { mesh = lantern, isStatic = true } },
        Children =
        {
            new SceneObject("Lamp")
            {
                Active = false,
                Components =
                {
                    new MeshRenderer { mesh = Shapes.Sphere(0.13f, 10), material = Palette.LampLight, castsShadow = false },
                    new Light { color = Palette.LampLight.color, intensity = 0.6f, range = 6 },
                },
            },
        },
    };

    /// <summary>
    /// Made once and shared by the lanterns.
    /// </summary>
    static readonly Mesh lantern = Shapes.Combine(
        Shapes.Cylinder(0.02f, 0.5f, 6).Moved(0, 0.45f, 0).Tinted(Palette.Ink),
        Shapes.Cone(0.26f, 0.18f, 10).Moved(0, 0.18f, 0).Tinted(Palette.Ink));
}
