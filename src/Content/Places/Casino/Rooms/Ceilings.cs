/*
 * Roofs the hall with planes turned to face down, beams below them, and stars or strips of light.
 * OfNave works in the hall's own coordinates and needs no placing. OfAisle builds around its own
 * origin at height 0, so Shell can hang the same piece on both sides.
 */
using static Content.Things.Crafting;

namespace Content.Places.Casino.Rooms;

static class Ceilings
{
    /// <summary>A night sky between gilded beams.</summary>
    public static SceneObject OfNave()
    {
        var gold = new List<Mesh>();
        var stars = new MeshBuilder { Color = Palette.Butter };
        // A fixed seed gives the same sky on each build.
        var random = new Random(5);
        // The first beam is at z -20.5 and the next at -13.5, midway between the columns at -17
        // and -10.
        for (var beam = 0; beam < 6; beam++)
            gold.Add(Box(Color.White, Shell.ColumnsX * 2, 0.3f, 0.35f, 0, Shell.NaveHeight - 0.3f,
                Shell.Front + 1.5f + beam * Shell.ColumnStep));
        foreach (var x in (ReadOnlySpan<float>)[-5, 5])
            gold.Add(Box(Color.White, 0.35f, 0.24f, Shell.Length, x, Shell.NaveHeight - 0.24f, Shell.Middle));
        for (var star = 0; star < 130; star++)
        {
            // Two centimetres below the ceiling plane, so that star and ceiling don't fight for
            // the same depth.
            var (x, z, size) = (random.Between(-10, 10), random.Between(Shell.Front, Shell.Back), random.Between(0.03f, 0.08f));
            stars.Quad(new(x - size, Shell.NaveHeight - 0.02f, z), new(x, Shell.NaveHeight - 0.02f, z - size),
                new(x + size, Shell.NaveHeight - 0.02f, z), new(x, Shell.NaveHeight - 0.02f, z + size));
        }
        return Walls.Unshaded("Ceiling",
            Shapes.Plane(Shell.ColumnsX * 2 + 1, Shell.Length, 8).Turned(pitch: 180).Moved(0, Shell.NaveHeight, Shell.Middle)
                .Tinted(Decor.Night.Lighter(0.06f)),
            Shapes.Combine([.. gold]), stars.Build("Stars"));
    }

    public static SceneObject OfAisle()
    {
        const float Width = Shell.Side - Shell.ColumnsX;
        var lit = Shapes.Combine(Shapes.Box(0.16f, 0.05f, Shell.Length).Moved(-2.4f, -0.05f, 0),
            Shapes.Box(0.16f, 0.05f, Shell.Length).Moved(2.4f, -0.05f, 0))
            .Tinted(Palette.LampLight.color);
        // Shell puts this origin at Middle, so the beams start at -17 + 1.5 = -15.5 to end up over
        // the columns.
        return Walls.Unshaded("Aisle ceiling", Shapes.Plane(Width + 1, Shell.Length, 6).Turned(pitch: 180)
            .Tinted(Decor.Ivory.Darker(0.06f)),
            Box(Color.White, Width, 0.14f, 0.2f, 0, -0.14f).Row(5, 0, 0, Shell.ColumnStep)
                .Moved(0, 0, Shell.FirstColumn - Shell.Middle), lit);
    }
}
