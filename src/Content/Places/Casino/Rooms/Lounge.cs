/*
 * Furnishes six seating groups, each a table with three armchairs, and sets palms between them.
 * Groups holds the places, and Seat turns a group and chair number into a position and a
 * direction. Build puts the chairs where Seat says, so any other code that asks Seat gets the same
 * spots.
 */
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>Armchairs around small tables, each with a lamp.</summary>
static class Lounge
{
    /// <summary>Where the tables stand, and the way the first chair looks.</summary>
    public static readonly (float X, float Z, float Yaw)[] Groups =
        [(-13.6f, 8.2f, 20), (-14, 14.6f, 80), (13.8f, 11.2f, 0), (-7.4f, 8.6f, 30), (7.4f, 8.6f, -30), (-13.6f, -19.2f, 10)];

    /// <summary>
    /// From the middle of the table to the origin of the chair, in metres.
    /// </summary>
    const float ChairDistance = 1.25f;

    public static SceneObject Build()
    {
        var lounge = new SceneObject("Lounge")
        {
            Children =
            {
                PottedPalm.Build(3.2f).At(-8.3f, 0, 13.4f), PottedPalm.Build(3.2f).At(8.3f, 0, 13.4f),
                PottedPalm.Build(2.9f).At(16.3f, 0, 8.6f),
                PottedPalm.Build(2.9f).At(16.3f, 0, 17.6f), PottedPalm.Build(2.9f).At(-16.3f, 0, 17.6f),
                PottedPalm.Build(3).At(-16.3f, 0, -20.6f),
            },
        };
        // Groups take these in turn: 0 and 3 are teal, 1 and 4 wine, 2 and 5 plum. Reordering
        // Groups therefore changes colours too.
        Color[] velvets = [Palette.Teal.Darker(0.35f), Decor.Wine.Lighter(0.12f), Decor.Plum.Lighter(0.12f)];
        for (var group = 0; group < Groups.Length; group++)
        {
            var (x, z, yaw) = Groups[group];
            lounge.Children.Add(Table().At(x, 0, z));
            // Three chairs match the 120 degrees between seats in Seat; a fourth would stand
            // inside the first.
            for (var chair = 0; chair < 3; chair++)
            {
                var (at, look) = Seat(group, chair);
                lounge.Children.Add(Chair(velvets[group % velvets.Length]).At(at, look));
            }
        }
        return lounge;
    }

    /// <summary>Where a chair stands and the way it looks: at the table.</summary>
    public static (Vector3 Position, float Yaw) Seat(int group, int chair)
    {
        // The group must be an index into Groups, or this throws.
        var (x, z, first) = Groups[group];
        // Not wrapped to a full turn: the second group, with 80, gives 80, 200 and 320.
        var yaw = first + chair * 120;
        // Steps back from the table against the chair's own direction, so the chair faces the
        // table. For the group at (13.8, 11.2) with yaw 0, chair 0 stands at z 11.2 - 1.25 = 9.95
        // and looks along z; chair 1 has yaw 120 and stands at about (12.7, 11.8).
        return (new Vector3(x, 0, z) - Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)) * ChairDistance, yaw);
    }

    /// <summary>Whoever sits in it looks along z.</summary>
    static SceneObject Chair(Color velvet) => new("Armchair")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(
                Shapes.Block(0.62f, 0.34f, 0.6f, 0.06f).Moved(0, 0.29f, 0.02f).Tinted(velvet),
                Shapes.Block(0.16f, 0.5f, 0.66f, 0.05f).Moved(-0.38f, 0.37f, 0).Tinted(velvet.Darker(0.12f)),
                Shapes.Block(0.16f, 0.5f, 0.66f, 0.05f).Moved(0.38f, 0.37f, 0).Tinted(velvet.Darker(0.12f)),
                Shapes.Block(0.92f, 0.84f, 0.18f, 0.06f).Moved(0, 0.54f, -0.36f).Tinted(velvet.Lighter(0.05f)))),
            Decor.Gilded(Box(Color.White, 0.86f, 0.1f, 0.74f, 0, 0, -0.04f)),
            new BoxCollider { center = new(0, 0.4f, -0.1f), size = new(0.92f, 0.8f, 0.8f) },
        },
    };

    /// <summary>
    /// The heights build on each other: the top starts at 0.52 and is 0.04 thick, so the lamp's
    /// foot and both glasses start at 0.56, and the shade at 0.75 overlaps the end of the stem at
    /// 0.76. Raise one and the rest must follow. The lamp is a glowing mesh with no light object of
    /// its own, unlike the chandelier.
    /// </summary>
    static SceneObject Table() => new("Lounge table")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(Post(Palette.Ink, 0.5f, 0.04f, 0, 0.52f, 0, 16),
                Post(Decor.Walnut, 0.07f, 0.52f, sides: 8), Post(Decor.Walnut, 0.3f, 0.04f, sides: 12))),
            Decor.Gilded(Shapes.Combine(Shapes.Pipe(0.52f, 0.49f, 0.045f, 16).Moved(0, 0.54f, 0),
                Post(Color.White, 0.06f, 0.2f, 0, 0.56f, 0, 8, 0.02f))),
            Lit(Shapes.Combine(
                Shapes.Lathe([new(0.05f, 0.96f), new(0.16f, 0.75f)], 10).Graded(Palette.Butter, Palette.Orange.Lighter(0.35f)),
                Shapes.Cylinder(0.02f, 0.12f, 6, 0.045f).Standing().Moved(0.28f, 0.56f, 0.12f).Tinted(Palette.Rose),
                Shapes.Cylinder(0.02f, 0.12f, 6, 0.045f).Standing().Moved(-0.26f, 0.56f, -0.16f).Tinted(Palette.Butter))),
            new BoxCollider { center = new(0, 0.3f, 0), size = new(0.8f, 0.6f, 0.8f) },
        },
    };
}
