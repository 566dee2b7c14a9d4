/*
 * Builds benches and café tables as a still mesh with one box collider, both through
 * Placing.Solid. The bench mesh is made once and shared, while a café mesh is made anew on every
 * call because the stripe's colour is part of it. The colliders are simpler than the looks: the
 * upper backrest, the stools and the parasol stop nobody.
 */
using static Content.Things.Placing;

namespace Content.Things;

/// <summary>Places to sit. They look towards -z.</summary>
static class Seating
{
    public static SceneObject Bench() => Solid("Bench", bench, new(2, 0.6f, 0.6f));

    /// <summary>A table under a striped parasol, with two stools.</summary>
    public static SceneObject Cafe(Color stripe) => Solid("Table", CafeMesh(stripe), new(0.9f, 0.8f, 0.9f));

    /// <summary>
    /// The boards of the backrest are turned about the origin, not about their own middle, so their
    /// height of 0.2 swings forward. The lower one thus ends near z 0.16, not 0.36, against the
    /// leaning iron.
    /// </summary>
    static readonly Mesh bench = Shapes.Combine(
        Plank(2, 0.5f, -0.2f), Plank(2, 0.5f, 0), Plank(2, 0.5f, 0.2f),
        Plank(2, 0.2f, 0).Turned(pitch: -80).Moved(0, 0.58f, 0.36f),
        Plank(2, 0.2f, 0).Turned(pitch: -80).Moved(0, 0.8f, 0.4f),
        BenchLeg(-0.8f), BenchLeg(0.8f)).Vanishing();

    static Mesh CafeMesh(Color stripe)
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
        // Must be even: the colours alternate, and with an odd number two equal panels would meet
        // where the circle closes.
        const int Panels = 10;
        for (var panel = 0; panel < Panels; panel++)
        {
            var (from, to) = (Rim(panel), Rim(panel + 1));
            var (top, hem) = (new Vector3(0, 2.75f, 0), new Vector3(0, 0.16f, 0));
            parasol.Color = panel % 2 == 0 ? stripe : Palette.Chalk;
            // Drawn in both directions, as is the hem below, so that the parasol is also seen from
            // underneath.
            parasol.Triangle(top, to, from).Triangle(top, from, to);
            parasol.Quad(from - hem, from, to, to - hem).Quad(to - hem, to, from, from - hem);
        }
        return Shapes.Combine([.. parts, parasol.Build()]).Vanishing();

        static Vector3 Rim(int panel)
        {
            var (sin, cos) = MathF.SinCos(panel * MathF.Tau / Panels);
            return new(cos * 1.5f, 2.2f, sin * 1.5f);
        }
    }

    /// <summary>
    /// The foot is 0.44 high and the seat begins at 0.43, so they overlap and no gap shows.
    /// </summary>
    static Mesh Stool() => Shapes.Combine(
        Shapes.Cylinder(0.22f, 0.06f, 10).Moved(0, 0.46f, 0).Tinted(Palette.Wood),
        Shapes.Cylinder(0.18f, 0.44f, 8, 0.05f).Standing().Tinted(Palette.Iron));

    static Mesh Plank(float length, float y, float z) =>
        Shapes.Block(length, 0.05f, 0.17f, 0.012f).Moved(0, y, z).Tinted(Palette.Wood);

    static Mesh BenchLeg(float x) => Shapes.Combine(
        Shapes.Block(0.07f, 0.48f, 0.5f, 0.02f).Standing().Moved(x, 0, 0),
        Shapes.Block(0.07f, 0.56f, 0.06f, 0.02f).Turned(pitch: 8).Moved(x, 0.65f, 0.215f)).Tinted(Palette.Iron);
}
