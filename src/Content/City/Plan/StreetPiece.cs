namespace Content.City.Plan;

/// <summary>The part of a street between two crossings. It runs north or east, from one to the other.</summary>
public sealed class StreetPiece(Street street, bool runsNorth, Crossing from, Crossing to)
{
    /// <summary>Between the stop line of a crossing and the kerb of the street that crosses.</summary>
    const float StopsBefore = 7;

    public Street Street => street;
    public bool RunsNorth => runsNorth;
    public Crossing From => from;
    public Crossing To => to;
    public StreetKind Kind => street.Kind;

    public Vector3 Forward => RunsNorth ? Vector3.UnitZ : Vector3.UnitX;

    public Vector3 Right => RunsNorth ? Vector3.UnitX : -Vector3.UnitZ;

    /// <summary>The stop lines at both ends, on the centre line.</summary>
    public Vector3 Start => From.Position + Forward * StopDistance(From);

    public Vector3 End => To.Position - Forward * StopDistance(To);

    /// <summary>The green strip between the stop lines.</summary>
    public Frontage Median =>
        new((Start + End) / 2 - Right * Kind.Median, RunsNorth ? 90 : 180, Vector3.Distance(Start, End), Kind.Median * 2);

    float StopDistance(Crossing crossing) => (RunsNorth ? crossing.Eastward : crossing.Northward).Roadway + StopsBefore;
}
