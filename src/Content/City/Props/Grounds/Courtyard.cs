/*
 * Fills the inner court of a block with one of several layouts. Build makes the Plot and, if the
 * court is large enough, lets the plot's Random pick a method from the list for its district; that
 * method draws on the plot, and Build finishes it. Smaller courts get only scattered plants.
 * Layouts put down floors and fixed things first and scatter the rest afterwards, and the housing
 * layouts end with Green for their shared planting. Coordinates count from the centre of the
 * court.
 */
using Content.City.Plan;
using Content.City.Props.Street;
using Content.Plants;

namespace Content.City.Props.Grounds;

/// <summary>The free ground behind the houses: gardens of housing blocks, paved yards of the old town.</summary>
static class Courtyard
{
    /// <summary>
    /// A new layout only needs to take a Plot and be named here. It must cope with courts little
    /// more than 25 wide or deep, as Build checks nothing else.
    /// </summary>
    static readonly Action<Plot>[] oldTown = [Market, OldGarden, Workshops], housing = [PlayingGround, Orchard, BallCourt];

    static readonly Color stone = Palette.Sand.Lighter(0.1f);

    public static SceneObject Build(Block block, Area court)
    {
        var plot = new Plot($"Court {block.Name}", court);
        // The shorter side decides: a court of 60 by 25 still gets the plain planting, as exactly
        // 25 is not enough.
        if (MathF.Min(court.Width, court.Depth) > 25)
            plot.Random.Pick(block.District == District.OldTown ? oldTown : housing)(plot);
        else
            plot.Scatter(
                6, 1.5f, new(3 - plot.HalfWidth, 2 - plot.HalfDepth, plot.HalfWidth - 3, plot.HalfDepth - 2), Greenery.Bush,
                Greenery.FlowerBush, Trees.Blossom);
        return plot.Finish();
    }

    /// <summary>
    /// The court less a margin on each edge: a half width of 20 and a margin of 4 give -16 to 16.
    /// Only the layouts call this, so a half side is above 12.5 and even the largest margin in use,
    /// 8, leaves more than 9 between the bounds.
    /// </summary>
    static Area Inside(Plot plot, float margin = 4) =>
        new(margin - plot.HalfWidth, margin - plot.HalfDepth, plot.HalfWidth - margin, plot.HalfDepth - margin);

    /// <summary>
    /// Two strips through the centre, each ending 2 short of the edges.
    /// </summary>
    static void Cross(Plot plot, Color color, float width) => plot
        .Pave(color, width, new(2 - plot.HalfWidth, 0), new(plot.HalfWidth - 2, 0))
        .Pave(color, width, new(0, 2 - plot.HalfDepth), new(0, plot.HalfDepth - 2));

    static void Market(Plot plot)
    {
        // Over comes between layers that overlap. The ring and the disc inside it need none,
        // because they meet at 7.5.
        plot.Bands(stone.Darker(0.1f), 6, Inside(plot, 1)).Over().Disc(Palette.Terracotta.Lighter(0.3f), 0, 0, 9, inner: 7.5f)
            .Disc(Palette.Plaster, 0, 0, 7.5f).Put(YardThings.Well(), 0, 0, radius: 2);
        // Six stalls on a circle of radius 11 round the well, the two kinds in turn. The yaw grows
        // by the same 60 degrees as the position, so each stall keeps the same side to the well.
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            plot.Put(i % 2 == 0 ? YardThings.Stall() : YardThings.FruitStall(), sin * 11, cos * 11, i * 60 + 180, 2);
        }
        foreach (var (x, z) in new[] { (-1, -1), (-1, 1), (1, -1), (1, 1) })
            Bed(plot, x * (plot.HalfWidth - 8), z * (plot.HalfDepth - 8), 5);
        plot.Scatter(5, 2.5f, Inside(plot), Seats.Parasol, Trees.Blossom)
            .Scatter(8, 1.2f, Inside(plot, 2), Greenery.FlowerTub, Kerbside.Pallet, Seats.Bench);
    }

    static void OldGarden(Plot plot)
    {
        // Path is half the width of a path, so Cross gets twice as much, 3.
        const float Path = 1.5f, Middle = 6;
        var (east, north) = (plot.HalfWidth - 6, plot.HalfDepth - 6);
        // Softens the lawn in four quarters that leave out the strips of the two paths.
        // HardenRound has to follow, since it takes the round middle back out of quarters already
        // softened.
        plot.Floor(Palette.Grass, -east, -north, east, north)
            .Soften(-east, Path, -Path, north).Soften(Path, Path, east, north)
            .Soften(-east, -north, -Path, -Path).Soften(Path, -north, east, -Path).HardenRound(0, 0, Middle);
        Cross(plot.Over(), stone, Path * 2);
        plot.Disc(stone, 0, 0, Middle).Put(YardThings.Pergola(), 0, 0, radius: 4);
        foreach (var (x, z) in new[] { (-9f, 4f), (9, 4), (-9, -4), (9, -4) })
            plot.Put(Greenery.LavenderBed(), x, z * 0.65f, 0, 1);
        // The margins keep trees and bushes on the lawn, which begins 6 from the edge, while tubs
        // and benches may also stand outside it.
        plot.Scatter(13, 3, Inside(plot, 8), Trees.Blossom, Trees.Jacaranda, Trees.Cypress)
            .Scatter(8, 1.2f, Inside(plot, 7), Greenery.FlowerBush, Greenery.Bush)
            .Scatter(8, 1.2f, Inside(plot, 2), Greenery.FlowerTub, Seats.Bench);
    }

    static void Workshops(Plot plot)
    {
        plot.Bands(stone.Darker(0.1f), 7, Inside(plot, 1)).Over().Put(YardThings.Shed(), -12, 10, 90, 3)
            .Put(YardThings.Shed(), 13, -8, 250, 3)
            .Put(YardThings.Shed(), 14, 12, 200, 3).Put(YardThings.Well(), 2, 4, radius: 2);
        // A radius above 6 makes Bed add two more trees.
        Bed(plot, -12, -10, 7);
        plot.Scatter(6, 3, Inside(plot, 5), Trees.Linden, Trees.Cypress)
            .Scatter(
                16, 1.5f, Inside(plot, 2), Kerbside.Pallet, Kerbside.Barrel, Kerbside.Bags, Kerbside.Bicycles,
                YardThings.WoodPile, Playthings.WashingLine, Greenery.FlowerTub);
    }

    /// <summary>A round lawn with a tree or two.</summary>
    static void Bed(Plot plot, float x, float z, float radius)
    {
        // Rim and grass use the same 12 sides and meet at radius - 0.35, so they fit without
        // overlapping. Pick chooses among functions, and only the chosen tree is built by the call
        // after it.
        plot.Disc(Palette.Chalk, x, z, radius, 12, inner: radius - 0.35f).Disc(Palette.Grass, x, z, radius - 0.35f, 12)
            .SoftenRound(x, z, radius - 0.35f)
            .Put(plot.Random.Pick<Func<SceneObject>>(Trees.Linden, Trees.Blossom, Trees.Jacaranda)(), x, z, plot.Random.Next(360),
                1)
            .Put(Greenery.FlowerBush(), x + 2.2f, z - 1.4f).Put(Greenery.Bush(), x - 2, z + 1.7f);
        // These two stand about 4.5 from the centre, which would be right at the rim of the
        // market's beds of 5; the bed of 7 in Workshops has room for them.
        if (radius > 6)
            plot.Put(Trees.Cypress(), x + 2, z + 4, radius: 1).Put(Trees.Blossom(), x - 4, z - 2, 50, 1);
    }

    static void PlayingGround(Plot plot)
    {
        Cross(plot, Palette.Concrete, 2.4f);
        plot.Disc(Palette.Butter.Darker(0.05f), 10, 10, 7.5f).Put(Playthings.Swing(), 8, 13, 40, 2)
            .Put(Playthings.Slide(), 14, 8, 200, 2.5f)
            .Put(Playthings.SandPit(), 7.5f, 7, radius: 2.5f)
            .Put(Playthings.TableTennis(), -9, -9, 30, 2).Put(Playthings.WashingLine(), -13, 9, 15, 3)
            .Put(Playthings.WashingLine(), -12, 12, 15, 3);
        Green(plot);
    }

    static void Orchard(Plot plot)
    {
        plot.Path(Palette.Sand, 2.2f, new(2 - plot.HalfWidth, -4), new(-8, 2), new(6, -3), new(plot.HalfWidth - 2, 5));
        plot.Put(YardThings.Shed(), -14, 12, 160, 3).Put(YardThings.VegetableBed(), -6, 13, radius: 2)
            .Put(YardThings.VegetableBed(), 0, 13, radius: 2).Put(YardThings.VegetableBed(), 6, 13, radius: 2)
            .Put(Seats.Picnic(), 10, 6, 20, 1.5f);
        plot.Scatter(8, 3, Inside(plot), Trees.Blossom);
        Green(plot);
    }

    static void BallCourt(Plot plot)
    {
        // The field is 1.4 smaller than its surround on each edge, and the ring from 1.88 to 2 is
        // as thick as the centre line, 0.12. The two Keep circles span x from -17 to 17 and are
        // set before Green scatters its trees.
        plot.Floor(Palette.Teal.Lighter(0.1f), -15, -9, 15, 9).Over()
            .Floor(Palette.Terracotta.Lighter(0.1f), -13.6f, -7.6f, 13.6f, 7.6f)
            .Over().Pave(Palette.Chalk, 0.12f, new(0, -7.6f), new(0, 7.6f)).Disc(Palette.Chalk, 0, 0, 2, inner: 1.88f)
            .Keep(-8, 0, 9).Keep(8, 0, 9)
            .Put(YardThings.Basket(), -13.8f, 0, 90, 1).Put(YardThings.Basket(), 13.8f, 0, -90, 1)
            .Put(Seats.Bench(), -5, 10.5f, 0)
            .Put(Seats.Bench(), 5, 10.5f, 0).Put(Kerbside.Bin(), 0, 10.6f);
        Green(plot);
    }

    /// <summary>
    /// Called last by the housing layouts, once their fixed things have taken their places. Trees
    /// keep 4 from the edge, bushes and benches only 2.
    /// </summary>
    static void Green(Plot plot) => plot.Mottle(8, 6, Inside(plot, 8), Palette.Grass.Darker(0.04f), Palette.Grass.Lighter(0.04f))
        .Scatter(12, 3, Inside(plot), Trees.Linden, Trees.Birch, Trees.Plane)
        .Scatter(8, 1.2f, Inside(plot, 2), Greenery.Bush, Greenery.FlowerBush, Seats.Bench);
}
