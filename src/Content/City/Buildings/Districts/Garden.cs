/*
 * Lays out the garden around a villa that is already placed on its lot. Lay puts down the drive
 * and the path, plants hedges along the edges and then leaves the back to Behind and the trees to
 * Trees. Everything goes into the villa's Construction, in the frame of the lot: x is 0 in its
 * middle and z grows from the street to the back. Behind and Trees share the villa's Random, so
 * their order matters for what grows where.
 */
using Content.City.Buildings.Masonry;
using Content.City.Buildings.Roofs;
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Buildings.Districts;

/// <summary>The land around a villa: hedges, a drive, a path of slabs, trees, and something to enjoy behind the house.</summary>
static class Garden
{
    /// <summary>
    /// Gap is the opening in the front hedge for the path; the one for the drive is as wide as the
    /// drive.
    /// </summary>
    const float Hedge = 0.4f, HedgeHeight = 1.3f, Gap = 1.6f, DriveWidth = 3.4f;

    /// <summary>Metres of a hedge that lie down together before a car.</summary>
    const float Piece = 6;

    /// <summary>
    /// Made once and shared by all gardens. The draw is even, so two trees in five are poplars.
    /// </summary>
    static readonly TreeKind[] trees = [Poplar(7), Poplar(5), Tree(Palette.Leaf, 1),
        Tree(Palette.Grass.Darker(0.15f), 1.25f), Tree(Palette.Rose.Lighter(0.15f), 0.85f)];

    /// <summary>
    /// The drive and the path are given by the x of their middle lines, and house is the outline to
    /// keep clear of.
    /// </summary>
    public static void Lay(Construction villa, Lot lot, Footprint house, float drive, float path)
    {
        var land = Footprint.Box(-lot.Width / 2, lot.Width / 2, lot.Forecourt, lot.Depth);
        villa.Shell.Floor(Footprint.Box(drive - DriveWidth / 2, drive + DriveWidth / 2, -Fronting.Seam, house.Front), 0.04f,
            Palette.Sand.Darker(0.05f));
        // Slabs 0.9 deep, one every 1.3 metres. With the house front at 6 they lie at 0.8, 2.1,
        // 3.4 and 4.7. They are 0.01 higher than the drive, so they don't share its plane.
        for (var z = 0.8f; z < house.Front - 0.5f; z += 1.3f)
            villa.Detail.Floor(Footprint.Box(path - 0.6f, path + 0.6f, z - 0.45f, z + 0.45f), 0.05f, Palette.Chalk.Darker(0.08f));

        // Only a lot without a forecourt has a hedge at the street.
        if (lot.Forecourt == 0)
        {
            // Sorted from left to right, each with half the width of its own opening. With the
            // drive at -4 and the path at 2, the openings are -5.7 to -2.3 and 1.2 to 2.8, and
            // three rows fill the rest.
            var (first, second) = drive < path ? (drive, path) : (path, drive);
            var (firstHalf, secondHalf) = drive < path ? (DriveWidth / 2, Gap / 2) : (Gap / 2, DriveWidth / 2);
            Row(villa, land.Left, first - firstHalf, 0, Hedge);
            Row(villa, first + firstHalf, second - secondHalf, 0, Hedge);
            Row(villa, second + secondHalf, land.Right, 0, Hedge);
        }
        // The sides start behind the front hedge, and the back row fits between the sides, so no
        // two rows overlap at a corner.
        Row(villa, land.Left, land.Left + Hedge, land.Front + Hedge, land.Back);
        Row(villa, land.Right - Hedge, land.Right, land.Front + Hedge, land.Back);
        Row(villa, land.Left + Hedge, land.Right - Hedge, land.Back - Hedge, land.Back);
        Behind(villa, Footprint.Box(land.Left + 1.5f, land.Right - 1, house.Back + 1, land.Back - 1.5f));
        Trees(villa, land, house, drive, path);
    }

    static void Behind(Construction villa, Footprint lawn)
    {
        var random = villa.Random;
        // Only one half of the lawn is used, left or right.
        var side = random.Next(2) == 0 ? lawn.Shrunk(0, lawn.Width * 0.5f, 0, 0) : lawn.Shrunk(lawn.Width * 0.5f, 0, 0, 0);
        switch (random.Next(4))
        {
            // Two of the four numbers lead to the pool, so it is twice as likely as the beds or
            // the terrace.
            case 0 or 1:
                // Starts 1.6 behind the front of the lawn and is at most 5.4 deep: a lawn of 12
                // leaves 5 behind it, one of 8 leaves 1.6 and a pool of 4.8.
                var pool = side.Shrunk(1.5f, 1.5f, 1.6f, MathF.Max(1.6f, side.Depth - 7));
                // A negative value widens the outline, which makes a rim of 0.9 around the water.
                villa.Shell.Floor(pool.Shrunk(-0.9f), 0.05f, Palette.Chalk);
                Pool.Build(villa, pool);
                villa.Add(Seats.Parasol().At(pool.Center + new Vector3(0, 0.05f, pool.Depth / 2 + 2)));
                break;
            case 2:
                for (var bed = 0; bed < 2; bed++)
                    villa.Add(Scenery("Vegetable beds", RoofThings.Beds).Soft(0.2f).Trimmed()
                        .At(side.Center.X + bed * 3.6f - 1.8f, 0, side.Front + 3));
                break;
            default:
                villa.Shell.Floor(side.Shrunk(1, 1, 0, side.Depth - 4), 0.05f, Palette.Terracotta.Lighter(0.3f));
                villa.Add(Seats.Parasol().At(side.Center.X, 0.05f, side.Front + 2));
                break;
        }
    }

    static void Trees(Construction villa, Footprint land, Footprint house, float drive, float path)
    {
        var random = villa.Random;
        // Seven tries, not seven trees: a spot that is refused is not drawn again.
        for (var i = 0; i < 7; i++)
        {
            var at = new Vector3(Maths.Lerp(land.Left + 2, land.Right - 1.5f, random.NextSingle()), 0,
                Maths.Lerp(land.Front + 2, land.Back - 2, random.NextSingle()));
            // More room is kept behind the house, 6 metres, than beside it or before it. The check
            // below also keeps the drive and the path free, but only in front of the house.
            var nearHouse = at.X > house.Left - 2 && at.X < house.Right + 2 && at.Z > house.Front - 1.8f && at.Z < house.Back + 6;
            if (nearHouse || at.Z < house.Front && (MathF.Abs(at.X - drive) < 3 || MathF.Abs(at.X - path) < 2))
                continue;
            villa.Add(trees[random.Next(trees.Length)].Grow().At(at, yaw: i * 60));
        }
    }

    static void Row(Construction villa, float left, float right, float front, float back)
    {
        // Openings close to each other or to the edge leave a tiny or even negative length, and
        // then there is no hedge.
        if (right - left < 0.3f)
            return;
        var (size, middle) = (new Vector3(right - left, HedgeHeight, back - front), new Vector3(left + right, 0, front + back) / 2);
        var along = size.X > size.Z ? Vector3.UnitX : Vector3.UnitZ;
        // A row of 15 metres becomes 3 pieces of 5. The count is rounded up, so no piece is longer
        // than Piece.
        var (length, count) = (Vector3.Dot(size, along), MathF.Ceiling(Vector3.Dot(size, along) / Piece));
        // Cuts the size down to one piece. All pieces of the row then share one mesh, and for the
        // 15 metres they stand at -5, 0 and 5 from the middle.
        size -= along * (length - length / count);
        var piece = Greenery.HedgeMesh(size);
        for (var i = 0; i < count; i++)
            villa.Add(Solid("Garden hedge", piece, size).Soft(0.25f).At(middle + along * (length * ((i + 0.5f) / count - 0.5f))));
    }

    /// <summary>
    /// The shapes are drawn for size 1 and scaled afterwards. The two numbers in front have to grow
    /// along: at 1.25 they are 0.25 and 2.5.
    /// </summary>
    static TreeKind Tree(Color leaves, float size) => new("Garden tree", 0.2f * size, 2 * size,
        Shapes.Box(0.3f, 2, 0.3f).Standing().Tinted(Palette.Bark).Scaled(size), Leaves.Ball(1.7f, leaves, 0, 3.3f, 0, 6).Scaled(size),
        Leaves.Ball(1, leaves.Lighter(0.07f), 1, 2.9f, 0.5f, 6).Scaled(size),
        Leaves.Ball(0.95f, leaves.Darker(0.05f), -0.9f, 3, -0.6f, 6).Scaled(size),
        Leaves.Ball(0.9f, leaves.Lighter(0.04f), -0.3f, 4.2f, 0.4f, 6).Scaled(size));

    /// <summary>
    /// Drawn one metre high and then scaled. At 7 the trunk ends at 1.4 and the crown reaches from
    /// 0.7 to 7, so it hides the top of the trunk.
    /// </summary>
    static TreeKind Poplar(float height) => new("Poplar", 0.2f, 0.6f * height,
        Shapes.Box(0.035f, 0.2f, 0.035f).Standing().Tinted(Palette.Bark).Scaled(height),
        Shapes.Lathe([new(0, 1), new(0.11f, 0.6f), new(0.125f, 0.3f), new(0.06f, 0.1f), new(0, 0.1f)], 6)
            .Faceted().Graded(Palette.Pine.Darker(0.25f), Palette.Leaf).Yielding().Scaled(height));
}
