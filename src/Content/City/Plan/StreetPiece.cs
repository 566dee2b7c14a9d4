namespace Content.City.Plan;

/// <summary>The part of a street between two crossings. It runs north or east, from one to the other.</summary>
public sealed record StreetPiece(Street Street, bool RunsNorth, Crossing From, Crossing To)
{
    /// <summary>Between the stop line of a crossing and the kerb of the street that crosses.</summary>
    const float StopsBefore = 7;

    public StreetKind Kind => Street.Kind;

    public Vector3 Forward => RunsNorth ? Vector3.UnitZ : Vector3.UnitX;

    public Vector3 Right => RunsNorth ? Vector3.UnitX : -Vector3.UnitZ;

    /// <summary>On the centre line, where the kerbs of the crossing streets would meet it.</summary>
    public Vector3 StartKerb => From.Position + Forward * HalfWidth(From);

    public Vector3 EndKerb => To.Position - Forward * HalfWidth(To);

    /// <summary>The ends of the lanes, on the centre line.</summary>
    public Vector3 Start => StartKerb + Forward * StopsBefore;

    public Vector3 End => EndKerb - Forward * StopsBefore;

    /// <summary>The green strip between the stop lines.</summary>
    public Frontage Median =>
        new((Start + End) / 2 - Right * Kind.Median, RunsNorth ? 90 : 180, Vector3.Distance(Start, End), Kind.Median * 2);

    float HalfWidth(Crossing crossing) => (RunsNorth ? crossing.Eastward : crossing.Northward).Roadway;
}
