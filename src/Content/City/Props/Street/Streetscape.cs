/*
 * Keeps, for each sort of district, the lamp, the trees and the smaller things that line its
 * pavements, and picks the right set for a pavement. StreetFurniture asks Of for the set, draws
 * one kind of tree for the whole pavement and fills the gaps from Things as often as Furnished
 * says. The sets hold factories rather than objects, so every place gets a new one. Draws come
 * from a random source seeded by the pavement, so a longer, shorter or reordered list changes what
 * stands in existing streets.
 */
using Content.City.Plan;
using Content.Plants;

namespace Content.City.Props.Street;

/// <summary>What belongs along the kerbs of a district.</summary>
/// <param name="Trees">One kind a street, chosen by its place.</param>
/// <param name="Things">Between the trees, at random.</param>
/// <param name="Furnished">Share of the gaps that hold a thing.</param>
sealed record Streetscape(Func<SceneObject> Lamp, Func<SceneObject>[] Trees, Func<SceneObject>[] Things, float Furnished)
{
    /// <summary>
    /// The planter is listed twice among ten, which gives it two of the ten positions a draw can
    /// hit. Listing a thing again is the way to make it more frequent.
    /// </summary>
    static readonly Streetscape downtown = new(Lamps.Column, [Plants.Trees.Plane, Plants.Trees.Linden],
        [
            Seats.StoneBench, Greenery.Planter, Kerbside.Bin, Kerbside.NewsBoxes, Kerbside.Hydrant, Kerbside.Bicycles,
            Kerbside.Mailbox, Stands.PosterColumn, Greenery.Planter, Kerbside.Bollard],
        0.65f);

    static readonly Streetscape oldTown = new(Lamps.FlowerLantern,
        [Plants.Trees.Blossom, Plants.Trees.Linden, Plants.Trees.Jacaranda], [
            Seats.Bistro, Greenery.FlowerTub, Seats.Bench, Seats.Bistro, Kerbside.Mailbox, Kerbside.Bin, Greenery.FlowerTub,
            Kerbside.Bicycles, Kerbside.Hydrant],
        0.7f);

    static readonly Streetscape housing = new(Lamps.Lamp, [Plants.Trees.Linden, Plants.Trees.Plane, Plants.Trees.Birch],
        [
            Kerbside.Recycling, Seats.Bench, Greenery.Bush, Kerbside.Bin, Kerbside.Hydrant, Kerbside.Bicycles,
            Greenery.FlowerBush, Kerbside.SwitchBox, Kerbside.Mailbox],
        0.55f);

    static readonly Streetscape villas = new(Lamps.Lantern, [Plants.Trees.Jacaranda, Plants.Trees.Blossom, Plants.Trees.Pine],
        [Greenery.FlowerBush, Kerbside.Mailbox, Greenery.Bush, Kerbside.Hydrant, Greenery.FlowerTub, Seats.Bench], 0.5f);

    static readonly Streetscape warehouses = new(Lamps.Lamp, [Plants.Trees.Birch, Plants.Trees.Linden],
        [
            Kerbside.Pallet, Kerbside.Barrel, Kerbside.Bollard, Kerbside.SwitchBox, Kerbside.Barrier, Kerbside.Hydrant,
            Kerbside.Bags, Kerbside.Pallet],
        0.55f);

    /// <summary>
    /// With a single kind of tree, every pavement of the coast road gets palms.
    /// </summary>
    static readonly Streetscape coast = new(Lamps.Lamp, [Plants.Trees.Palm],
        [Seats.Bench, Kerbside.Bin, Greenery.Planter, Stands.IceCream, Greenery.FlowerTub, Kerbside.Bicycles], 0.55f);

    static readonly Streetscape park = new(Lamps.Lantern, [Plants.Trees.Linden],
        [Seats.Bench, Greenery.FlowerTub, Kerbside.Bin, Seats.Bench, Kerbside.Hydrant, Stands.IceCream], 0.5f);

    /// <summary>
    /// Also for pavements that border no district.
    /// </summary>
    static readonly Streetscape open = new(Lamps.Lamp, [Plants.Trees.Pine, Plants.Trees.Birch, Plants.Trees.Linden],
        [Greenery.Bush, Greenery.Rock, Greenery.GrassTuft, Kerbside.Hydrant], 0.5f);

    /// <summary>
    /// The coast road comes first and wins over any district beside it. A district without a line
    /// of its own, such as the beach, gets downtown's set from the last arm; no district at all is
    /// a case of its own and gets the open one.
    /// </summary>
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
