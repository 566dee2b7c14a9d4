namespace Content.City.Plan;

/// <summary>A building with a purpose at the edge of a block. The named place is its forecourt, which stays free.</summary>
/// <param name="Block">Letter and number as on a map: A1 is the south-west corner.</param>
/// <param name="Along">Middle of the lot, in metres to the right of the middle of the side, as seen from the street.</param>
public sealed record Site(
    PlaceKind Kind, string Name, string Block, Side Side, float Along, float Width, float Forecourt = 4);
