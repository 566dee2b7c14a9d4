/*
 * Merges gilded rings and stem into one mesh and glowing rods and globe into another, then hangs a
 * lamp below them. The parts are laid out at size 1 and the whole object is scaled last. At size
 * 1.25 the globe ends 2.97 * 1.25, about 3.7 m, below the ceiling.
 */
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>Rings of glass rods, one below the other. Hangs down from height 0.</summary>
static class Chandelier
{
    /// <summary>
    /// Each ring sits higher than the lower ends of the rods outside it, which reach 0.66 below
    /// their own ring, so no gap shows between the tiers.
    /// </summary>
    static readonly (float Radius, float Top, int Rods)[] rings = [(1.5f, -1.2f, 26), (1.05f, -1.65f, 20), (0.6f, -2.1f, 12)];

    public static SceneObject Build(float size)
    {
        var (gold, rods) = (new List<Mesh> { Shapes.Cylinder(0.035f, 1.4f, 6).Moved(0, -0.7f, 0) }, new List<Mesh>());
        foreach (var (radius, top, count) in rings)
        {
            gold.Add(Shapes.Pipe(radius + 0.05f, radius - 0.05f, 0.09f, 18).Moved(0, top, 0));
            rods.Add(Shapes.Lathe([new(0.03f, 0.31f), new(0.045f, -0.31f)], 4).Moved(radius, top - 0.35f, 0).Ring(count)
                .Graded(Palette.Orange.Lighter(0.3f), Palette.Chalk));
        }
        rods.Add(Shapes.Sphere(0.22f, 10).Moved(0, -2.75f, 0).Tinted(Palette.LampLight.color));
        // The lamp's range is multiplied by size here, apart from the scale that enlarges the
        // meshes.
        var lamp = new SceneObject("Chandelier")
        {
            Components = { Decor.Gilded(Shapes.Combine([.. gold])), Lit(Shapes.Combine([.. rods])) },
            Children = { Lamp("Candlelight", Color.Hex(0xFFD79A), range: 13 * size, intensity: 0.75f).At(0, -3.2f, 0) },
        };
        lamp.Transform.LocalScale = new(size);
        return lamp;
    }
}
