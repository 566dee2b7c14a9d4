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

    /// <summary>Lorries cross it there, on their way through a gate with its name above it.</summary>
    public bool LeadsToGate(float x)
    {
        const float HalfWidth = 8.5f;
        var (place, reach) = (Strip.Point(x, Width), HalfWidth * HalfWidth);
        return Array.Exists(CityPlan.YardGates, gate => Vector3.DistanceSquared(gate, place) < reach);
    }
}
