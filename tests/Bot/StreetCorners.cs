using Content.City.Plan;

namespace Bots;

/// <summary>Corners and squares spread over the city, at which somebody may stop and look.</summary>
public static class StreetCorners
{
    /// <summary>By the names of their streets, counted from the south-west.</summary>
    static readonly (string Name, int Column, int Row)[] crossings =
    [
        ("Old town", 1, 2), ("Market", 3, 2), ("Avenue", 4, 3), ("Downtown", 5, 2), ("Towers", 6, 4), ("Museum", 5, 5), ("Coast", 2, 0),
        ("Homes", 1, 4), ("Villas", 2, 5), ("Warehouses", 7, 1), ("Ridge", 7, 5),
    ];

    /// <summary>Where one stands there, on the pavement.</summary>
    public static readonly (string Name, Vector3 Place)[] All =
    [
        .. crossings.Select(at => (at.Name,
            OnPavement(Array.Find(CityLayout.Crossings, crossing => (crossing.Column, crossing.Row) == (at.Column, at.Row))!))),
        ("Park gate", CityLayout.Place(PlaceKind.HeroStart).Position with { Y = 0.2f }),
    ];

    static Vector3 OnPavement(Crossing crossing) => crossing.Position + new Vector3(
        crossing.Northward.Roadway + crossing.Northward.Pavement / 2, 0.2f, crossing.Eastward.Roadway + crossing.Eastward.Pavement / 2);
}
