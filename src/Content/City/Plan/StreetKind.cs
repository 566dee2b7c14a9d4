namespace Content.City.Plan;

/// <summary>The cross-section of a street, the same on both sides. Metres.</summary>
/// <param name="Roadway">From the centre line to the kerb.</param>
/// <param name="Pavement">From the kerb to the building line.</param>
/// <param name="Lane">From the centre line to the middle of the lane.</param>
/// <param name="Median">Half the width of the green strip in the middle.</param>
/// <param name="Speed">Metres a second.</param>
public sealed record StreetKind(float Roadway, float Pavement, float Lane, float Median, float Speed)
{
    public static readonly StreetKind Street = new(5, 4, 2.5f, 0, 11);

    /// <summary>Cars park along its kerbs.</summary>
    public static readonly StreetKind Avenue = new(10, 5, 4.25f, 1.5f, 14);

    public static readonly StreetKind CoastRoad = new(6, 5, 2.5f, 0, 14);

    /// <summary>From the centre line to the building line.</summary>
    public float Half => Roadway + Pavement;
}
