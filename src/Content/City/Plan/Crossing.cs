namespace Content.City.Plan;

/// <summary>Where two streets meet, counted from the south-west.</summary>
/// <param name="Northward">The section of the street that runs north, likewise for the other.</param>
public sealed record Crossing(int Column, int Row, Vector3 Position, StreetKind Northward, StreetKind Eastward);
