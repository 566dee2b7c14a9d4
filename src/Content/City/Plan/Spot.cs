namespace Content.City.Plan;

/// <summary>A free flat place without a building of its own.</summary>
/// <param name="Along">Metres to the right of the middle of the block's side, as seen from the street.</param>
/// <param name="Inset">Metres from the building line into the block; negative on the pavement and the road.</param>
/// <param name="Turn">Degrees; 0 looks out to the street.</param>
public sealed record Spot(PlaceKind Kind, string Name, string Block, Side Side, float Along, float Inset, float Turn = 0);
