/*
 * Builds a barber's pole from a fixed stand and a striped tube that a Turntable turns. The stripes
 * are slanted, so turning alone makes them seem to climb, and nothing has to move upwards. From
 * and Height tie both parts together: the tube fills the gap between the stand's two collars.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.Salon;

/// <summary>Its stripes climb for ever.</summary>
static class BarberPole
{
    const float Radius = 0.15f, From = 0.75f, Height = 1.3f;

    public static SceneObject Build() => Solid("Barber pole", stand, new(0.4f, 2.4f, 0.4f)).With(new SceneObject("Stripes")
    {
        Components = { new MeshRenderer { mesh = Stripes() }, new Turntable { degreesPerSecond = 90 } },
    }.At(0, From, 0));

    static readonly Mesh stand = Shapes.Combine(
        Post(Palette.Steel.Lighter(0.3f), 0.24f, 0.06f, sides: 16), Post(Palette.Steel.Lighter(0.3f), 0.05f, From, sides: 10),
        Post(Palette.Steel.Lighter(0.3f), 0.2f, 0.12f, 0, From - 0.12f, sides: 16),
        Post(Palette.Steel.Lighter(0.3f), 0.2f, 0.12f, 0, From + Height, sides: 16),
        Shapes.Sphere(0.16f, 12).Moved(0, From + Height + 0.24f, 0).Tinted(Palette.Chalk));

    static Mesh Stripes()
    {
        const int Sides = 18, Rows = 15;
        var builder = new MeshBuilder();
        // Four colours on 18 sides give stripes of 5, 4, 5 and 4 sides.
        Color[] colors = [Palette.Red, Palette.Chalk, Palette.Blue, Palette.Chalk];
        for (var row = 0; row < Rows; row++)
            for (var side = 0; side < Sides; side++)
            {
                // Each row is turned a little against the one below, so that the stripes are clean slants.
                builder.Color = colors[side * 4 / Sides];
                var (low, high) = (row / (float)Rows, (row + 1f) / Rows);
                // The last side ends where the first begins, as side 18 is a full turn.
                builder.Quad(At(side, low), At(side, high), At(side + 1, high), At(side + 1, low));
            }
        return builder.Build("Stripes");

        static Vector3 At(int side, float up)
        {
            // The tube twists by 1.2 turns over its height, 28.8 degrees a row. The minus sign
            // sets the slant and, with the order of the quad's corners, which way the faces look.
            var (sin, cos) = MathF.SinCos((side / (float)Sides + up * 1.2f) * -MathF.Tau);
            return new(cos * Radius, up * Height, sin * Radius);
        }
    }
}
