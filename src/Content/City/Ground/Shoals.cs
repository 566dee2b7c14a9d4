/*
 * Fills an area of the sea with shoals that circle slowly. The meshes are built once, with the
 * fish already set out on an arc around the origin, and shared by all shoals. Build then only has
 * to place an object at the centre of each circle and let a Turntable turn it, which carries the
 * fish round.
 */
using App.Scenery;
using Content.City.Plan;

namespace Content.City.Ground;

/// <summary>Fish that swim in wide circles, each shoal at its own height.</summary>
static class Shoals
{
    /// <summary>Metres from the bottom and from the surface.</summary>
    const float Lowest = 1.4f, Highest = 1;

    /// <summary>
    /// Colours of body and fins, length, number of fish, and radius of the circle.
    /// </summary>
    static readonly Mesh[] kinds =
    [
        Shoal(Palette.Yellow, Palette.Blue, 0.3f, 14, 7), Shoal(Palette.Orange, Palette.Chalk, 0.24f, 12, 5),
        Shoal(Palette.Haze.Lighter(0.3f), Palette.Steel, 0.2f, 26, 9), Shoal(Palette.Violet.Lighter(0.2f), Palette.Yellow, 0.34f, 8, 6),
        Shoal(Palette.Slate.Lighter(0.1f), Palette.Chalk, 0.75f, 4, 12),
    ];

    public static SceneObject Build(Area area)
    {
        var (random, fish) = (new Random(11), new SceneObject("Fish") { Layer = Layers.Water });
        for (var i = area.CountOf(1.9f); i > 0; i--)
        {
            // The beach is to the north, so the last 20 metres there are left out. The area must
            // be deeper than that.
            var (x, z) = (random.Between(area.West, area.East), random.Between(area.South, area.North - 20));
            // Measured under the centre of the circle only. With 5 metres of water a shoal swims
            // between 3.6 and 1 below the surface. With 2, the lower limit lies above the upper
            // one, and the Max makes both the same.
            var bottom = Outskirts.HeightAt(x, z) + Lowest;
            fish.Children.Add(new SceneObject("Shoal")
            {
                Layer = Layers.Water,
                Transform =
                {
                    LocalPosition = new(x, random.Between(bottom, MathF.Max(bottom, CityPlan.SeaLevel - Highest)), z),
                    LocalEulerAngles = new(0, random.Next(360), 0),
                },
                Components =
                {
                    new MeshRenderer { mesh = kinds[i % kinds.Length], castsShadow = false },
                    new Turntable { degreesPerSecond = random.Between(7, 15) },
                },
            });
        }
        return fish;
    }

    /// <summary>On a part of a circle, heading the way in which it turns.</summary>
    static Mesh Shoal(Color color, Color fins, float size, int count, float radius)
    {
        var (random, shoal, one) = (new Random(count), new MeshBuilder(), Fish(color, fins).Scaled(size));
        // The first turn is on the spot and makes the fish look back along z; the second, after
        // the move, swings it around the circle's centre. With 14 fish they are 5 degrees apart,
        // give or take 3. The heading suits a positive turning speed; with a negative one they
        // would swim backwards.
        for (var i = 0; i < count; i++)
            shoal.Add(one.Turned(yaw: 180 + random.Between(-9, 9)).Moved(radius + random.Between(-1, 1), random.Between(-0.7f, 0.7f), 0)
                .Turned(yaw: i * 70f / count + random.Between(-3, 3)));
        return shoal.Build("Shoal");
    }

    /// <summary>One metre long, looking along z.</summary>
    static Mesh Fish(Color color, Color fins) => Shapes.Combine(
        Shapes.Sphere(0.5f, 6).Scaled(0.28f, 0.5f, 0.8f).Faceted().Graded(Palette.Chalk, color),
        Fin(new(0, 0, -0.3f), new(0, 0.26f, -0.72f), new(0, -0.26f, -0.72f), fins),
        Fin(new(0, 0.2f, 0.1f), new(0, 0.42f, -0.18f), new(0, 0.15f, -0.25f), fins));

    /// <summary>
    /// Fins have no thickness, so the second triangle shows them from the other side.
    /// </summary>
    static Mesh Fin(Vector3 a, Vector3 b, Vector3 c, Color color) =>
        new MeshBuilder { Color = color }.Triangle(a, b, c).Triangle(c, b, a).Build("Fin");
}
