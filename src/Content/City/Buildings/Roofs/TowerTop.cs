/*
 * Offers several ways to finish a tower, as a list of methods with the same signature from which a
 * caller takes one. Each gets the tower, the outline of its roof, the look of its glass and the
 * height of the roof, and adds to the tower both what is seen and what is solid. Machines and
 * LandingPad fill the remaining space through RoofThings, Garden brings in plants and a pool, and
 * Machines and Pyramid can end in a Mast.
 */
using Content.City.Buildings.Fronts;
using Content.City.Buildings.Masonry;
using Content.City.Plan;

namespace Content.City.Buildings.Roofs;

/// <summary>What a tower ends in, so that the skyline has more than one outline.</summary>
static class TowerTop
{
    /// <summary>
    /// Machines come twice, so that more towers end in them; slopes do, since with six <see cref="Neighbourhood.Pick"/> repeats itself.
    /// </summary>
    public static readonly Action<Construction, Footprint, Glass, float>[] All =
        [Machines, LandingPad, Slope, Garden, Machines, Pyramid, Slope];

    static void Machines(Construction tower, Footprint roof, Glass look, float height)
    {
        var house = roof.Shrunk(roof.Width * 0.3f, roof.Width * 0.2f, roof.Depth * 0.4f, roof.Depth * 0.15f);
        tower.Shell.Box(house, height, height + 3.6f, look.Frame);
        // Bands 0.35 metres high, one every 0.7, the last of which ends at 3.05, below the top at
        // 3.6. The outline is widened by 0.05 so that they stand out from the wall.
        for (var slat = 0; slat < 4; slat++)
            tower.Detail.Walls(house.Shrunk(-0.05f), height + 0.6f + slat * 0.7f, height + 0.95f + slat * 0.7f, Palette.Slate);
        tower.Solid(house, height, height + 3.6f);
        if (tower.Random.Next(3) == 0)
            Mast(tower, house.Center with { Y = height + 3.6f }, 12);
        // Leaves a strip of 38 percent of the depth, on the side where the house keeps 40 percent
        // free, so the two do not meet.
        RoofThings.Furnish(tower, roof.Shrunk(0, 0, 0, roof.Depth * 0.62f), height, RoofThings.OnTowers, 0.8f);
    }

    static void LandingPad(Construction tower, Footprint roof, Glass look, float height)
    {
        var pad = Footprint.Round(roof.Center, MathF.Min(roof.Width, roof.Depth) * 0.36f, 12);
        tower.Shell.Box(pad, height, height + 1, Palette.Orange);
        // Each smaller floor lies 0.03 metres above the last and covers its middle. Of the yellow
        // one only a ring remains, between 2 and 2.6 metres from the edge.
        tower.Shell.Floor(pad.Shrunk(0.6f), height + 1.02f, Palette.Slate.Lighter(0.15f));
        tower.Shell.Floor(pad.Shrunk(2), height + 1.05f, Palette.Yellow);
        tower.Shell.Floor(pad.Shrunk(2.6f), height + 1.08f, Palette.Slate.Lighter(0.15f));
        tower.Solid(pad, height, height + 1.02f);
        // Furnish needs at least 6 metres for a row of squares; a narrower strip would stay empty.
        RoofThings.Furnish(tower, roof.Shrunk(0, 0, 0, roof.Depth - 6), height, RoofThings.OnTowers, 0.5f);
        RoofThings.Furnish(tower, roof.Shrunk(0, 0, roof.Depth - 6, 0), height, RoofThings.OnTowers, 0.5f);
    }

    /// <summary>The last storeys are cut off slantwise.</summary>
    static void Slope(Construction tower, Footprint roof, Glass look, float height)
    {
        const float Rise = 10;
        var walls = roof.Shrunk(1);
        var (front, right, back, left) = (walls.Wall(0), walls.Wall(1), walls.Wall(2), walls.Wall(3));
        var into = tower.Shell;
        into.Color = look.Pane.Lighter(0.2f);
        into.Quad(front.At(0, height), back.At(back.Length, height + Rise), back.At(0, height + Rise),
            front.At(front.Length, height));
        into.Color = look.Frame;
        into.Triangle(right.At(0, height), right.At(right.Length, height + Rise), right.At(right.Length, height));
        into.Triangle(left.At(0, height), left.At(0, height + Rise), left.At(left.Length, height));
        into.Panel(back, 0, back.Length, height, height + Rise, look.Frame);
        // The slanted face and the floor already hold all six corners of the wedge, so the hull
        // leaves out the sides and bars.
        var hull = new MeshBuilder();
        hull.Quad(front.At(0, height), back.At(back.Length, height + Rise), back.At(0, height + Rise),
            front.At(front.Length, height));
        hull.Floor(walls, height, Color.White);
        tower.Solid(hull.Build("Slope"));
        into.Color = look.Frame;
        for (var bar = 1; bar < 5; bar++)
        {
            // The back wall runs the opposite way, so x has to be counted from its end: on a front
            // of 20 metres the first bar goes from 4 to 16 on the back. The bars lie 0.06 above
            // the pane to be seen.
            var (x, y) = (front.Length * bar / 5, 0.06f);
            into.Quad(front.At(x - 0.2f, height + y), back.At(back.Length - x + 0.2f, height + Rise + y),
                back.At(back.Length - x - 0.2f, height + Rise + y), front.At(x + 0.2f, height + y));
        }
        into.Color = Color.White;
    }

    static void Garden(Construction tower, Footprint roof, Glass look, float height)
    {
        tower.Shell.Floor(roof.Shrunk(1.5f), height + 0.05f, Palette.Grass);
        Planting.Around(tower, roof.Shrunk(0.8f), height + 0.05f);
        // The pool takes from 20 to 55 percent of the width, which leaves room for the stair
        // house, whose middle is at 80 percent.
        var pool = roof.Shrunk(roof.Width * 0.2f, roof.Width * 0.45f, roof.Depth * 0.3f, roof.Depth * 0.3f);
        tower.Shell.Floor(pool.Shrunk(-1), height + 0.09f, Palette.Chalk);
        Pool.Build(tower, pool, height);
        RoofThings.StairHouse(tower, new(roof.Right - roof.Width * 0.2f, height, roof.Center.Z), look.Frame);
        for (var table = 0; table < 2; table++)
            tower.Detail.Add(RoofThings.Parasol,
                Matrix4x4.CreateTranslation(pool.Left + 2 + table * 3.5f, height + 0.05f, pool.Front - 3));
    }

    static void Pyramid(Construction tower, Footprint roof, Glass look, float height)
    {
        const float Step = 3;
        var walls = roof.Shrunk(1.8f);
        // Each step is 4.8 metres narrower than the one below. A square roof of 20 metres gives
        // steps of 16.4, 11.6 and 6.8; the next would be 2, so it ends after three. The height
        // grows along, and the mast stands on the last step, or on the roof itself if there was
        // none.
        for (var step = 0; step < 4 && MathF.Min(walls.Width, walls.Depth) > 4; step++)
        {
            tower.Shell.Box(walls, height, height + Step, step % 2 == 0 ? look.Frame : look.Pane.Lighter(0.15f));
            tower.Solid(walls, height, height + Step);
            (walls, height) = (walls.Shrunk(2.4f), height + Step);
        }
        Mast(tower, roof.Center with { Y = height }, 8);
    }

    /// <summary>
    /// Takes up room but adds nothing solid. Its four pieces are equally high and get thinner
    /// upwards, from 0.35 to 0.17 metres.
    /// </summary>
    public static void Mast(Construction tower, Vector3 foot, float height)
    {
        tower.Occupy(Bounds.Around(foot + Vector3.UnitY * (height / 2), new(0.35f, height, 0.35f)));
        for (var piece = 0; piece < 4; piece++)
            tower.Shell.Box(foot + new Vector3(0, piece * height / 4, 0),
                new(0.35f - piece * 0.06f, height / 4, 0.35f - piece * 0.06f), piece % 2 == 0 ? Palette.Red : Palette.Chalk);
    }
}
