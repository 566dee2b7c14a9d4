namespace Content.City.Plan;

/// <summary>A named anchor for what the game puts there. Nothing else stands within its free area.</summary>
/// <param name="Number">Counts places of one kind from 0.</param>
/// <param name="Yaw">Where someone looks who stands there: out to the street.</param>
/// <param name="Free">Width and depth around the position, in the place's own frame.</param>
public sealed record Place(PlaceKind Kind, int Number, string Name, Vector3 Position, float Yaw, Vector2 Free);
