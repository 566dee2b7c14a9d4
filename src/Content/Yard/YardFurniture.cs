/*
 * Makes the meshes for the yard's furniture, each from simple shapes that are tinted, moved and
 * combined. Nothing is kept between calls: every call builds a new mesh, so a caller that needs
 * many copies should hold on to one. Bunting and the parasol are built triangle by triangle, with
 * each face laid twice in opposite order to be seen from both sides. Colours are part of the
 * meshes, except for the fountain's water.
 */
namespace Content.Yard;

/// <summary>What people have put into the yard. Everything stands on height 0 and looks towards -z.</summary>
static class YardFurniture
{
    /// <summary>
    /// The back planks are turned before they are moved, and the turn swings their height of 0.2
    /// towards -z. The lower one so ends near height 0.61 and z 0.16, just in front of the posts.
    /// </summary>
    public static Mesh Bench() => Shapes.Combine(
        Plank(2, 0.5f, -0.2f), Plank(2, 0.5f, 0), Plank(2, 0.5f, 0.2f),
        Plank(2, 0.2f, 0).Turned(pitch: -80).Moved(0, 0.58f, 0.36f),
        Plank(2, 0.2f, 0).Turned(pitch: -80).Moved(0, 0.8f, 0.4f),
        BenchLeg(-0.8f), BenchLeg(0.8f));

    /// <summary>
    /// Each point is a radius and a height, spun round the y axis. The basin's profile goes from
    /// the inside over the rim to the ground.
    /// </summary>
    public static Mesh Fountain() => Shapes.Combine(
        Shapes.Lathe(
            [new(2.1f, 0.1f), new(2.15f, 0.62f), new(2.6f, 0.62f), new(2.62f, 0.5f), new(2.5f, 0.46f), new(2.45f, 0.12f),
             new(2.7f, 0.1f), new(2.7f, 0)], 24)
            .Graded(Palette.Plaster.Darker(0.14f), Palette.Chalk),
        Shapes.Lathe(
            [new(0, 1.62f), new(0.75f, 1.66f), new(1.05f, 1.86f), new(1.12f, 1.82f), new(0.8f, 1.5f), new(0.26f, 1.36f),
             new(0.2f, 0.8f), new(0.36f, 0.3f), new(0.36f, 0)], 20)
            .Graded(Palette.Plaster.Darker(0.1f), Palette.Chalk),
        Shapes.Lathe([new(0, 2.55f), new(0.16f, 2.4f), new(0.1f, 2.2f), new(0.2f, 2), new(0.16f, 1.6f)], 12)
            .Tinted(Palette.Chalk));

    /// <summary>
    /// Each disc is a little wider than the bowl at its height, so its edge hides in the stone: 2.2
    /// against about 2.14 below, 1 against 0.96 above.
    /// </summary>
    public static Mesh FountainWater() => Shapes.Combine(
        Shapes.Cylinder(2.2f, 0.02f, 24).Moved(0, 0.48f, 0),
        Shapes.Cylinder(1, 0.02f, 20).Moved(0, 1.8f, 0));

    /// <summary>
    /// Centred on its origin, so the underside is at -0.35 and the caller has to lift it by that
    /// much.
    /// </summary>
    public static Mesh Crate(Color color) => Shapes.Combine(
        Shapes.Block(0.62f, 0.62f, 0.62f, 0.03f).Tinted(color.Darker(0.22f)),
        CrateFrame(color), CrateFrame(color).Turned(yaw: 90), CrateFrame(color).Turned(pitch: 90));

    /// <summary>
    /// The capital ends exactly at the given height, as it is 0.2 high and centred 0.1 below.
    /// </summary>
    public static Mesh Pillar(float height) => Shapes.Combine(
        Shapes.Block(0.62f, 0.3f, 0.62f, 0.04f).Standing().Tinted(Palette.Stone.Lighter(0.25f)),
        Shapes.Block(0.46f, height, 0.46f, 0.05f).Standing().Tinted(Palette.Plaster),
        Shapes.Block(0.62f, 0.2f, 0.62f, 0.04f).Moved(0, height - 0.1f, 0).Tinted(Palette.Chalk));

    /// <summary>
    /// The coping is centred on the given height, so the wall ends 0.07 above it.
    /// </summary>
    public static Mesh Wall(float length, float height) => Shapes.Combine(
        Shapes.Block(length, height, 0.4f, 0.03f).Standing().Graded(Palette.Plaster.Darker(0.16f), Palette.Plaster.Lighter(0.2f)),
        Shapes.Block(length, 0.14f, 0.6f, 0.04f).Moved(0, height, 0).Tinted(Palette.Terracotta));

    public static Mesh Lantern() => Shapes.Combine(
        Shapes.Cylinder(0.02f, 0.5f, 6).Moved(0, 0.45f, 0).Tinted(Palette.Ink),
        Shapes.Cone(0.26f, 0.18f, 10).Moved(0, 0.18f, 0).Tinted(Palette.Ink));

    /// <summary>Little flags on a line that sags between its ends.</summary>
    public static Mesh Bunting(float length)
    {
        Color[] colors = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Chalk, Palette.Orange];
        var builder = new MeshBuilder();
        // Rounded down, so the flags are at least 0.55 apart: a length of 6 gives 10 flags, 0.6
        // each. Below 0.55 there are none, and no line either.
        var flags = (int)(length / 0.55f);
        // A parabola with its lowest point at the origin. The ends rise by 0.08 of the length, for
        // 6 metres 0.48, so hang it by its middle.
        Vector3 On(float part) => new((part - 0.5f) * length, (part - 0.5f) * (part - 0.5f) * length * 0.32f, 0);
        for (var flag = 0; flag < flags; flag++)
        {
            // Each flag takes the middle 0.7 of its share, which leaves gaps between neighbours.
            var (from, to) = (On((flag + 0.15f) / flags), On((flag + 0.85f) / flags));
            var tip = (from + to) / 2 - new Vector3(0, 0.42f, 0);
            builder.Color = colors[flag % colors.Length];
            builder.Triangle(from, to, tip).Triangle(from, tip, to);
            builder.Color = Palette.Chalk;
            // The line runs over the whole share, from one flag's border to the next, so that its
            // pieces join without gaps.
            var (left, right, thick) = (On((float)flag / flags), On((flag + 1f) / flags), new Vector3(0, 0.025f, 0));
            builder.Quad(left, left + thick, right + thick, right).Quad(right, right + thick, left + thick, left);
        }
        return builder.Build("Bunting");
    }

    /// <summary>Two wings of iron bars.</summary>
    public static Mesh Gate()
    {
        var bars = new List<Mesh>
        {
            Shapes.Box(7.4f, 0.06f, 0.05f).Moved(0, 0.25f, 0),
            Shapes.Box(7.4f, 0.06f, 0.05f).Moved(0, 1.5f, 0),
        };
        for (var bar = 0; bar < 30; bar++)
        {
            // Thirty bars at steps of 0.25, from -3.625 to 3.625. None stands at 0, where the two
            // wings meet.
            var x = bar * 0.25f - 3.625f;
            // The tops form an arch: about 1.9 high in the middle and 1.56 at the outer bars. The
            // 3.7 is half the length of the rails, where the cosine reaches 0.
            var height = 1.55f + 0.35f * MathF.Cos(x / 3.7f * MathF.PI / 2);
            bars.Add(Shapes.Box(0.045f, height, 0.045f).Standing().Moved(x, 0.1f, 0));
            // Bars start at 0.1, so their tops lie at the height plus 0.1; the spike sinks 0.02
            // into the bar.
            bars.Add(Shapes.Cone(0.05f, 0.14f, 5).Moved(x, height + 0.15f, 0));
        }
        return Shapes.Combine([.. bars]).Tinted(Palette.Slate);
    }

    /// <summary>A short steep ramp to jump from, rising towards z.</summary>
    public static Mesh Kicker()
    {
        const float Width = 2.6f, Height = 0.7f, Depth = 2.6f;
        var parts = new List<Mesh> { Shapes.Wedge(Width, Height, Depth).Standing().Tinted(Palette.DarkWood) };
        // Seven boards follow the slope of about 15 degrees. Their centres climb from height 0.05
        // at z -1.11 to 0.65 at 1.11, and height and depth use the same share to stay on the
        // surface.
        for (var board = 0; board < 7; board++)
            parts.Add(Shapes.Box(Width + 0.1f, 0.04f, Depth / 7 - 0.02f)
                .Turned(pitch: -MathF.Atan(Height / Depth) * Maths.RadiansToDegrees)
                .Moved(0, (board + 0.5f) / 7 * Height, ((board + 0.5f) / 7 - 0.5f) * Depth)
                .Tinted(board % 2 == 0 ? Palette.Orange : Palette.Chalk));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>A table under a striped parasol, with two stools.</summary>
    public static Mesh Cafe(Color stripe)
    {
        var parts = new List<Mesh>
        {
            Shapes.Cylinder(0.5f, 0.05f, 14).Moved(0, 0.74f, 0).Tinted(Palette.Chalk),
            Shapes.Cylinder(0.3f, 0.05f, 10).Moved(0, 0.03f, 0).Tinted(Palette.Iron),
            Shapes.Cylinder(0.035f, 2.6f, 7).Standing().Tinted(Palette.Wood),
            Shapes.Cylinder(0.06f, 0.14f, 8, 0.045f).Moved(0.2f, 0.83f, -0.15f).Tinted(Palette.Teal),
            Shapes.Cylinder(0.06f, 0.14f, 8, 0.045f).Moved(-0.22f, 0.83f, 0.1f).Tinted(Palette.Orange),
            Stool().Moved(0.95f, 0, -0.2f),
            Stool().Moved(-0.85f, 0, 0.45f),
        };
        var parasol = new MeshBuilder();
        // Keep this even, or two panels of one colour meet where the ring closes.
        const int Panels = 10;
        for (var panel = 0; panel < Panels; panel++)
        {
            // The last panel asks for Rim(10), a full turn, which falls on Rim(0) again and closes
            // the ring.
            var (from, to) = (Rim(panel), Rim(panel + 1));
            var (top, hem) = (new Vector3(0, 2.75f, 0), new Vector3(0, 0.16f, 0));
            parasol.Color = panel % 2 == 0 ? stripe : Palette.Chalk;
            parasol.Triangle(top, to, from).Triangle(top, from, to);
            // The hem hangs straight down from the rim at 2.2 to 2.04.
            parasol.Quad(from - hem, from, to, to - hem).Quad(to - hem, to, from, from - hem);
        }
        return Shapes.Combine([.. parts, parasol.Build()]);

        static Vector3 Rim(int panel)
        {
            var (sin, cos) = MathF.SinCos(panel * MathF.Tau / Panels);
            return new(cos * 1.5f, 2.2f, sin * 1.5f);
        }
    }

    static Mesh Stool() => Shapes.Combine(
        Shapes.Cylinder(0.22f, 0.06f, 10).Moved(0, 0.46f, 0).Tinted(Palette.Wood),
        Shapes.Cylinder(0.18f, 0.44f, 8, 0.05f).Standing().Tinted(Palette.Iron));

    static Mesh Plank(float length, float y, float z) =>
        Shapes.Block(length, 0.05f, 0.17f, 0.012f).Moved(0, y, z).Tinted(Palette.Wood);

    /// <summary>
    /// The rear post leans back by 8 degrees and starts below the seat, so it overlaps the leg.
    /// </summary>
    static Mesh BenchLeg(float x) => Shapes.Combine(
        Shapes.Block(0.07f, 0.48f, 0.5f, 0.02f).Standing().Moved(x, 0, 0),
        Shapes.Block(0.07f, 0.56f, 0.06f, 0.02f).Turned(pitch: 8).Moved(x, 0.65f, 0.215f)).Tinted(Palette.Iron);

    static Mesh CrateFrame(Color color) => Shapes.Combine(
        Bar(-0.3f, -0.3f), Bar(-0.3f, 0.3f), Bar(0.3f, -0.3f), Bar(0.3f, 0.3f)).Tinted(color);

    static Mesh Bar(float x, float y) => Shapes.Box(0.1f, 0.1f, 0.7f).Moved(x, y, 0);
}
