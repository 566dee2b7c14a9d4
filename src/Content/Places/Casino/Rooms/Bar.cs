/*
 * Builds the bar: counter with stools, back wall with shelves and lit bottles, sign, running bulbs
 * and a lamp. Parts are merged by material, so a stool's seat comes from Counter and its metal
 * from Trim, and both ask StoolX for the place. Everything is laid out around x 0 in the bar's own
 * space, and only at the end does Build turn it and move it to Place.
 */
using Content.Places.Casino.Gaming;
using Content.Places.Casino.Lighting;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>
/// A long counter before a wall of bottles, in the right aisle. In its own space the guests sit on the side of -z, and the wall
/// is at z 0.
/// </summary>
static class Bar
{
    public const float CounterZ = -2.5f, StoolZ = -3.25f, StoolStep = 1.25f;

    public const int Stools = 9;

    const float Length = 12.5f, CounterHeight = 1.08f;

    /// <summary>
    /// The turn by 90 degrees in Build lays the counter's length along the hall's z, with the wall
    /// of bottles towards the side wall.
    /// </summary>
    public static readonly Vector3 Place = new(Shell.Side - 0.4f, 0, SlotHall.Bay(2));

    /// <summary>
    /// Besides the counter and the wall, two colliders close the ends between them, so nobody walks
    /// in behind the bar. They match the side pieces of Counter and have to move with them.
    /// </summary>
    public static SceneObject Build() => new SceneObject("Bar")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(Counter(), Shelves())), Decor.Gilded(trim),
            Lit(Shapes.Combine(Niches(), Bottles())),
            Signs.Show("STARLIGHT BAR", 0.62f, 0, 3.9f, -0.35f),
            new BoxCollider { center = new(0, 0.6f, CounterZ), size = new(Length, 1.2f, 0.75f) },
            new BoxCollider { center = new(0, 2, -0.25f), size = new(Length, 4, 0.5f) },
            new BoxCollider { center = new(-Length / 2 + 0.2f, 0.6f, CounterZ / 2), size = new(0.4f, 1.2f, -CounterZ) },
            new BoxCollider { center = new(Length / 2 - 0.2f, 0.6f, CounterZ / 2), size = new(0.4f, 1.2f, -CounterZ) },
        },
        Children =
        {
            Bulbs.Running("Bulbs", [.. Enumerable.Range(0, 32).Select(i => new Vector3(i * 0.4f - 6.2f, 3.72f, -0.42f))]),
            Lamp("Bar lamp", Palette.Rose.Lighter(0.3f), range: 8, intensity: 0.8f).At(0, 3, -2.4f),
        },
    }.At(Place, yaw: 90);

    /// <summary>
    /// Counts from 0 and centres the row: stool 0 is at -5, stool 4 at 0 and stool 8 at 5.
    /// </summary>
    public static float StoolX(int stool) => (stool - (Stools - 1) / 2f) * StoolStep;

    static Mesh Counter()
    {
        var parts = new List<Mesh>
        {
            Box(Decor.Walnut, Length, CounterHeight - 0.06f, 0.5f, 0, 0, CounterZ),
            Box(Palette.Ink, Length + 0.2f, 0.06f, 0.8f, 0, CounterHeight - 0.06f, CounterZ),
            Box(Decor.Walnut, 0.4f, CounterHeight - 0.06f, -CounterZ, -Length / 2 + 0.2f, 0, CounterZ / 2),
            Box(Palette.Ink, 0.5f, 0.06f, -CounterZ, -Length / 2 + 0.2f, CounterHeight - 0.06f, CounterZ / 2),
            Box(Decor.Walnut, 0.4f, CounterHeight - 0.06f, -CounterZ, Length / 2 - 0.2f, 0, CounterZ / 2),
            Box(Palette.Ink, 0.5f, 0.06f, -CounterZ, Length / 2 - 0.2f, CounterHeight - 0.06f, CounterZ / 2),
        };
        for (var stool = 0; stool < Stools; stool++)
            parts.Add(Stool.Soft(Decor.Wine.Lighter(0.08f)).Moved(StoolX(stool), 0, StoolZ));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>
    /// Made once, with the gilding's white. Build reads the field, not the method.
    /// </summary>
    static readonly Mesh trim = Trim();

    static Mesh Trim()
    {
        var parts = new List<Mesh>
        {
            Shapes.Cylinder(0.03f, Length, 6).Turned(roll: 90).Moved(0, 0.22f, CounterZ - 0.42f),
            Box(Color.White, Length + 0.22f, 0.02f, 0.82f, 0, CounterHeight - 0.08f, CounterZ),
            Box(Color.White, Length, 0.1f, 0.5f, 0, 3.66f, -0.25f), Box(Color.White, Length, 0.1f, 0.5f, 0, 0.95f, -0.25f),
        };
        // Eight fans of five rays on the guests' side of the counter, 1 cm before its wood. The
        // outer rays end at 0.54 to either side, so with 1.52 from fan to fan they stay apart.
        for (var fan = 0; fan < 8; fan++)
            for (var ray = -2; ray <= 2; ray++)
                parts.Add(Beam(Color.White, new(0, 0.12f, 0), new(ray * 0.27f, 0.88f - MathF.Abs(ray) * 0.1f, 0), 0.025f)
                    .Moved(fan * 1.52f - 5.32f, 0, CounterZ - 0.26f));
        for (var stool = 0; stool < Stools; stool++)
            parts.Add(Stool.Metal.Moved(StoolX(stool), 0, StoolZ));
        return Shapes.Combine([.. parts]);
    }

    static Mesh Shelves()
    {
        var parts = new List<Mesh> { Box(Decor.Walnut.Darker(0.2f), Length - 0.04f, 0.95f, 0.5f, 0, 0, -0.25f) };
        // Six posts divide the wall into five niches. Taking the post's width of 0.16 off Length
        // keeps the outer ones flush with the ends; they stand 2.468 apart, which the step of 2.47
        // in Niches has to match.
        for (var side = 0; side <= 5; side++)
            parts.Add(Box(Decor.Walnut, 0.16f, 2.7f, 0.46f, side * (Length - 0.16f) / 5 - (Length - 0.16f) / 2, 1, -0.23f));
        for (var shelf = 0; shelf < 3; shelf++)
            parts.Add(Box(Decor.Walnut, Length, 0.05f, 0.4f, 0, 1.7f + shelf * 0.68f, -0.2f));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>Light behind the bottles.</summary>
    static Mesh Niches()
    {
        var panels = new List<Mesh>();
        for (var niche = 0; niche < 5; niche++)
            panels.Add(Shapes.Box(2.3f, 2.6f, 0.02f).Standing().Graded(Palette.Orange.Darker(0.25f), Palette.Rose.Darker(0.25f))
                .Moved(niche * 2.47f - 4.94f, 1.05f, -0.03f));
        return Shapes.Combine([.. panels]);
    }

    static Mesh Bottles()
    {
        Color[] colors = [Palette.Green.Darker(0.2f), Palette.Orange, Palette.Teal, Palette.Red.Darker(0.1f), Palette.Butter,
            Palette.Blue, Palette.Chalk, Palette.Violet];
        // The fixed seed gives the same bottles at each start. The order of the draws counts as
        // well: one more or one fewer changes all bottles after it.
        var random = new Random(11);
        var bottles = new List<Mesh>();
        // Four rows on three shelves, as the lowest stands on the cupboard. The step of 0.68 is
        // that of Shelves, and changing one means changing the other. Bottles are at least 0.15
        // apart and at most 0.11 wide, so they do not touch.
        for (var shelf = 0; shelf < 4; shelf++)
            for (var x = -Length / 2 + 0.3f; x < Length / 2 - 0.25f; x += random.Between(0.15f, 0.3f))
            {
                var (height, radius, color) = (random.Between(0.26f, 0.42f), random.Between(0.035f, 0.055f), random.Pick(colors));
                bottles.Add(Shapes.Lathe([new(0.016f, height), new(radius, height * 0.6f), new(radius, 0)], 4)
                    .Graded(color.Darker(0.45f), color).Moved(x, 1.06f + shelf * 0.68f, -0.22f));
            }
        return Shapes.Combine([.. bottles]);
    }
}
