/*
 * Builds the front of the hall as one object: stone and wood frame, two mirrored door leaves with
 * glowing panes, sign, bulbs, ropes and palms. Everything is laid out around the middle of the
 * doorway with the hall towards +z, and the last call moves it to just inside the front wall. Leaf
 * and Pane take a side of -1 or 1 and multiply their x by it, so one description serves both
 * halves.
 */
using Content.Places.Casino.Lighting;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Casino.Rooms;

/// <summary>Tall doors of glass and gold below the name of the house, a rope on either side, and palms.</summary>
static class Entrance
{
    const float DoorHeight = 4, HalfWidth = 2.1f;

    /// <summary>
    /// Signs look towards -z by themselves, hence the yaw of 180 to face the hall. The 23 bulbs
    /// span 22 * 0.28 = 6.16 m, and starting at -3.08 centres them. One collider covers the whole
    /// front, doors included.
    /// </summary>
    public static SceneObject Build() => new SceneObject("Entrance")
    {
        Components =
        {
            Decor.Polished(Shapes.Combine(
                Box(Decor.Ivory, 0.9f, 5, 0.5f, -2.75f, 0, 0.2f), Box(Decor.Ivory, 0.9f, 5, 0.5f, 2.75f, 0, 0.2f),
                Box(Decor.Walnut.Darker(0.3f), HalfWidth * 2 + 0.4f, DoorHeight + 0.3f, 0.2f))),
            Decor.Gilded(Shapes.Combine(Leaf(-1), Leaf(1), Box(Color.White, 6.8f, 0.24f, 0.7f, 0, 5, 0.2f),
                Box(Color.White, 6, 0.2f, 0.6f, 0, 4.3f, 0.2f))),
            Lit(Shapes.Combine(Pane(-1), Pane(1))),
            Signs.Show("CASINO AURORA", 0.74f, 0, 5.3f, 0.36f, yaw: 180),
            new BoxCollider { center = new(0, 2.5f, 0), size = new(6.8f, 5, 0.8f) },
        },
        Children =
        {
            Bulbs.Running("Bulbs", [.. Enumerable.Range(0, 23).Select(i => new Vector3(i * 0.28f - 3.08f, 5.12f, 0.6f))]),
            Rope().At(-3.1f, 0, 3), Rope().At(3.1f, 0, 3),
            PottedPalm.Build(3.1f).At(-5.2f, 0, 1.5f), PottedPalm.Build(3.4f).At(5.2f, 0, 1.5f),
        },
    }.At(0, 0, Shell.Front + 0.35f);

    /// <summary>
    /// The upright near the middle is 0.1 wide and stands 0.06 off centre, which leaves a slit of 2
    /// cm between the closed leaves. Rails are centred at half of HalfWidth to span from one
    /// upright to the other.
    /// </summary>
    static Mesh Leaf(int side) => Shapes.Combine(
        Box(Color.White, 0.1f, DoorHeight, 0.14f, side * 0.06f, 0, 0.12f),
        Box(Color.White, 0.12f, DoorHeight, 0.14f, side * HalfWidth, 0, 0.12f),
        Box(Color.White, HalfWidth, 0.3f, 0.14f, side * HalfWidth / 2, 0, 0.12f),
        Box(Color.White, HalfWidth, 0.14f, 0.14f, side * HalfWidth / 2, DoorHeight - 0.14f, 0.12f),
        Box(Color.White, HalfWidth, 0.08f, 0.14f, side * HalfWidth / 2, 2.75f, 0.12f),
        Shapes.Cylinder(0.035f, 0.9f, 8).Moved(side * 0.26f, 1.25f, 0.26f));

    /// <summary>The evening outside shines through.</summary>
    static Mesh Pane(int side) => Shapes.Box(HalfWidth - 0.2f, DoorHeight - 0.4f, 0.04f).Standing()
        .Graded(Palette.Violet.Lighter(0.12f), Palette.Orange.Lighter(0.35f)).Moved(side * HalfWidth / 2, 0.3f, 0.14f);

    /// <summary>Red velvet between three posts.</summary>
    static SceneObject Rope()
    {
        var rope = new List<Mesh>();
        // Twelve beams need thirteen points; neighbours share a point, so the rope has no gaps.
        for (var piece = 0; piece < 12; piece++)
            rope.Add(Beam(Palette.Red.Darker(0.2f), On(piece), On(piece + 1), 0.06f));
        // The posts stand at z -2, 0 and 2, where On brings the rope back to its full height.
        // Moving them means changing both.
        return Solid("Rope", Shapes.Combine([.. rope]), new(0.3f, 1, 4.2f)).With(Decor.Gilded(Shapes.Combine(
            Shapes.Lathe([new(0, 1.06f), new(0.07f, 1), new(0.03f, 0.93f), new(0.03f, 0.08f), new(0.2f, 0.03f), new(0.2f, 0)], 10)
                .Moved(0, 0, -2).Row(3, 0, 0, 2))));

        static Vector3 On(int piece)
        {
            // Six pieces hang from each post to the next.
            var part = piece % 6 / 6f;
            // Piece 3 has part 0.5 and hangs lowest, at 0.9 - 0.22 = 0.68 and z -1. Pieces 0, 6
            // and 12 have part 0 and stay at 0.9.
            return new(0, 0.9f - MathF.Sin(part * MathF.PI) * 0.22f, piece / 3f - 2);
        }
    }
}
