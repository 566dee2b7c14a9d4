using Content.City.Plan;
using Content.City.Props.Plants;
using Content.City.Props.Street;
using static Content.Yard.Placing;

namespace Content.City.Props.Grounds;

/// <summary>The free ground behind the houses: gardens of housing blocks, paved yards of the old town.</summary>
static class Courtyard
{
    public static SceneObject Build(Block block, Area court)
    {
        var plot = new Plot($"Court {block.Name}", court);
        if (MathF.Min(court.Width, court.Depth) > 25)
            (block.District == District.OldTown ? plot.Random.Pick<Action<Plot>>(Market, OldGarden, Workshops) : plot.Random.Pick<Action<Plot>>(PlayingGround, Orchard, BallCourt))(plot);
        else
            plot.Scatter(6, 1.5f, new(3 - plot.HalfWidth, 2 - plot.HalfDepth, plot.HalfWidth - 3, plot.HalfDepth - 2), Greenery.Bush, Greenery.FlowerBush, Trees.Blossom);
        return plot.Finish();
    }

    static Area Inside(Plot plot, float margin = 4) => new(margin - plot.HalfWidth, margin - plot.HalfDepth, plot.HalfWidth - margin, plot.HalfDepth - margin);

    static void Cross(Plot plot, Color color, float width) => plot
        .Pave(color, width, new(2 - plot.HalfWidth, 0), new(plot.HalfWidth - 2, 0)).Pave(color, width, new(0, 2 - plot.HalfDepth), new(0, plot.HalfDepth - 2));

    static void Market(Plot plot)
    {
        plot.Disc(Palette.Terracotta.Lighter(0.35f), 0, 0, 9).Disc(Palette.Plaster, 0, 0, 7.5f).Put(YardThings.Well(), 0, 0, radius: 2);
        for (var i = 0; i < 6; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 6);
            plot.Put(i % 2 == 0 ? YardThings.Stall() : YardThings.FruitStall(), sin * 11, cos * 11, i * 60, 2);
        }
        plot.Scatter(9, 3, Inside(plot), Trees.Linden, Trees.Blossom, Seats.Parasol).Scatter(12, 1.2f, Inside(plot, 2), Greenery.FlowerTub, Utilities.Pallet, Seats.Bench);
    }

    static void OldGarden(Plot plot)
    {
        plot.Floor(Palette.Grass, 6 - plot.HalfWidth, 6 - plot.HalfDepth, plot.HalfWidth - 6, plot.HalfDepth - 6);
        Cross(plot, Palette.Sand.Lighter(0.15f), 3);
        plot.Disc(Palette.Sand.Lighter(0.15f), 0, 0, 5).Put(YardThings.Pergola(), 0, 0, radius: 4);
        plot.Scatter(9, 3.5f, Inside(plot, 8), Trees.Blossom, Trees.Jacaranda, Trees.Cypress).Scatter(10, 1.2f, Inside(plot, 7), Greenery.FlowerBush, Greenery.Bush).Scatter(10, 1.2f, Inside(plot, 2), Greenery.FlowerTub, Seats.Bench, Seats.Parasol);
    }

    static void Workshops(Plot plot) => plot
        .Put(YardThings.Shed(), -12, 10, 90, 3).Put(YardThings.Shed(), 13, -8, 250, 3).Put(YardThings.Well(), 2, 4, radius: 2)
        .Scatter(4, 3.5f, Inside(plot, 6), Trees.Linden, Trees.Cypress)
        .Scatter(22, 1.5f, Inside(plot, 2), Utilities.Pallet, Utilities.Barrel, Utilities.Bags, Utilities.Bicycles, YardThings.WoodPile, Playthings.WashingLine, Greenery.FlowerTub);

    static void PlayingGround(Plot plot)
    {
        Cross(plot, Palette.Concrete, 2.4f);
        plot.Disc(Palette.Butter.Darker(0.05f), 10, 10, 7.5f).Put(Playthings.Swing(), 8, 13, 40, 2).Put(Playthings.Slide(), 14, 8, 200, 2.5f).Put(Playthings.SandPit(), 7.5f, 7, radius: 2.5f)
            .Put(Playthings.TableTennis(), -9, -9, 30, 2).Put(Playthings.WashingLine(), -13, 9, 15, 3).Put(Playthings.WashingLine(), -12, 12, 15, 3);
        Green(plot);
    }

    static void Orchard(Plot plot)
    {
        plot.Pave(Palette.Sand, 2.2f, new(2 - plot.HalfWidth, -4), new(-8, 2), new(6, -3), new(plot.HalfWidth - 2, 5));
        plot.Put(YardThings.Shed(), -14, 12, 160, 3).Put(YardThings.VegetableBed(), -6, 13, radius: 2).Put(YardThings.VegetableBed(), 0, 13, radius: 2).Put(YardThings.VegetableBed(), 6, 13, radius: 2).Put(Seats.Picnic(), 10, 6, 20, 1.5f);
        plot.Scatter(8, 3, Inside(plot), Trees.Blossom);
        Green(plot);
    }

    static void BallCourt(Plot plot)
    {
        plot.Floor(Palette.Teal.Lighter(0.1f), -15, -9, 15, 9).Floor(Palette.Terracotta.Lighter(0.1f), -13.6f, -7.6f, 13.6f, 7.6f)
            .Pave(Palette.Chalk, 0.12f, new(0, -7.6f), new(0, 7.6f)).Disc(Palette.Chalk, 0, 0, 2, inner: 1.88f).Keep(-8, 0, 9).Keep(8, 0, 9)
            .Put(YardThings.Basket(), -13.8f, 0, 90, 1).Put(YardThings.Basket(), 13.8f, 0, -90, 1).Put(Seats.Bench(), -5, 10.5f, 0).Put(Seats.Bench(), 5, 10.5f, 0).Put(Utilities.Bin(), 0, 10.6f);
        Green(plot);
    }

    static void Green(Plot plot) => plot.Mottle(8, 6, Inside(plot, 8), Palette.Grass.Darker(0.04f), Palette.Grass.Lighter(0.04f)).Scatter(9, 3.2f, Inside(plot), Trees.Linden, Trees.Birch, Trees.Plane)
        .Scatter(10, 1.2f, Inside(plot, 2), Greenery.Bush, Greenery.FlowerBush, Seats.Bench).Scatter(6, 0.5f, Inside(plot, 2), Greenery.GrassTuft);
}
