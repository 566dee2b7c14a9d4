using Content.City.Plan;
using Content.Plants;

namespace Content.City.Props.Street;

/// <summary>What belongs along the kerbs of a district.</summary>
/// <param name="Trees">One kind a street, chosen by its place.</param>
/// <param name="Things">Between the trees, at random.</param>
/// <param name="Furnished">Share of the gaps that hold a thing.</param>
sealed record Streetscape(Func<SceneObject> Lamp, Func<SceneObject>[] Trees, Func<SceneObject>[] Things, float Furnished)
{
    static readonly Streetscape downtown = new(Lamps.Column, [Plants.Trees.Plane, Plants.Trees.Linden],
        [
            Seats.StoneBench, Greenery.Planter, Utilities.Bin, Utilities.NewsBoxes, Utilities.Hydrant, Utilities.Bicycles,
            Utilities.Mailbox, Stands.PosterColumn, Greenery.Planter, Utilities.Bollard],
        0.65f);

    static readonly Streetscape oldTown = new(Lamps.FlowerLantern,
        [Plants.Trees.Blossom, Plants.Trees.Linden, Plants.Trees.Jacaranda], [
            Seats.Bistro, Greenery.FlowerTub, Seats.Bench, Seats.Bistro, Utilities.Mailbox, Utilities.Bin, Greenery.FlowerTub,
            Utilities.Bicycles, Utilities.Hydrant],
        0.7f);

    static readonly Streetscape housing = new(Lamps.Lamp, [Plants.Trees.Linden, Plants.Trees.Plane, Plants.Trees.Birch],
        [
            Utilities.Recycling, Seats.Bench, Greenery.Bush, Utilities.Bin, Utilities.Hydrant, Utilities.Bicycles,
            Greenery.FlowerBush, Utilities.SwitchBox, Utilities.Mailbox],
        0.55f);

    static readonly Streetscape villas = new(Lamps.Lantern, [Plants.Trees.Jacaranda, Plants.Trees.Blossom, Plants.Trees.Pine],
        [Greenery.FlowerBush, Utilities.Mailbox, Greenery.Bush, Utilities.Hydrant, Greenery.FlowerTub, Seats.Bench], 0.5f);

    static readonly Streetscape warehouses = new(Lamps.Lamp, [Plants.Trees.Birch, Plants.Trees.Linden],
        [
            Utilities.Pallet, Utilities.Barrel, Utilities.Bollard, Utilities.SwitchBox, Utilities.Barrier, Utilities.Hydrant,
            Utilities.Bags, Utilities.Pallet],
        0.55f);

    static readonly Streetscape coast = new(Lamps.Lamp, [Plants.Trees.Palm],
        [Seats.Bench, Utilities.Bin, Greenery.Planter, Stands.IceCream, Greenery.FlowerTub, Utilities.Bicycles], 0.55f);

    static readonly Streetscape park = new(Lamps.Lantern, [Plants.Trees.Linden],
        [Seats.Bench, Greenery.FlowerTub, Utilities.Bin, Seats.Bench, Utilities.Hydrant, Stands.IceCream], 0.5f);

    static readonly Streetscape open = new(Lamps.Lamp, [Plants.Trees.Pine, Plants.Trees.Birch, Plants.Trees.Linden],
        [Greenery.Bush, Greenery.Rock, Greenery.GrassTuft, Utilities.Hydrant], 0.5f);

    public static Streetscape Of(Pavement pavement) => pavement.Borders switch
    {
        _ when pavement.Street == StreetKind.CoastRoad => coast,
        District.Downtown => downtown,
        District.OldTown => oldTown,
        District.Housing => housing,
        District.Villas => villas,
        District.Warehouses or District.Landfill => warehouses,
        District.Park => park,
        null or District.Airfield => open,
        _ => downtown,
    };
}
