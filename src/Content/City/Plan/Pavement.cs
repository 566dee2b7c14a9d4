namespace Content.City.Plan;

/// <summary>
/// The pavement along one side of a block, without the corners. In its own frame z 0 is the kerb and z Width the building
/// line; x runs to the right of someone who looks from the street.
/// </summary>
/// <param name="Borders">What lies behind it; null for open land.</param>
public sealed record Pavement(Frontage Strip, StreetKind Street, District? Borders, int Seed)
{
    public float Length => Strip.Width;

    public float Width => Strip.Depth;

    /// <summary>False near a named place, where nothing may stand.</summary>
    public bool IsFree(float x, float z, float radius = 0.5f) => CityLayout.IsFree(Strip.Point(x, z), radius);
}
