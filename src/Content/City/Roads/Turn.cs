namespace Content.City.Roads;

/// <summary>One way across a crossing.</summary>
sealed record Turn(LaneEnd From, LaneEnd To, TrafficRoute Route)
{
    /// <summary>Metres from the centre line to the lane of a street that is wide enough for two buses in the bend.</summary>
    const float RoomToSwing = 3;

    /// <summary>Cars on both at once could touch: they start or end at one place, or cross.</summary>
    public bool Meets(Turn other) =>
        other != this
            && (From == other.From || To == other.To || Crosses(other) || Faces(other) || SwingsTowards(other)
                || other.SwingsTowards(this));

    /// <summary>Side streets let the wider street go first; within one street, whoever turns left waits.</summary>
    public bool YieldsTo(Turn other)
    {
        if (From == other.From)
            return false;
        if (From.Street.RunsNorth != other.From.Street.RunsNorth)
            return Rank < other.Rank;
        return TurnsLeft && !other.TurnsLeft;
    }

    /// <summary>Among equals, streets to the north go first.</summary>
    float Rank => From.Street.Kind.Roadway + (From.Street.RunsNorth ? 0.1f : 0);

    bool TurnsLeft => Vector3.Cross(From.Heading, To.Heading).Y < -0.5f;

    bool TurnsRight => Vector3.Cross(From.Heading, To.Heading).Y > 0.5f;

    /// <summary>Both turn left, towards each other: there is no room for two buses in the middle.</summary>
    bool Faces(Turn other) => TurnsLeft && other.TurnsLeft && Vector3.Dot(From.Heading, other.From.Heading) < -0.9f;

    /// <summary>
    /// It turns right, and a bus swings out for that, into a narrow street out of which the other turns left, around the same corner.
    /// </summary>
    bool SwingsTowards(Turn other) => TurnsRight && other.TurnsLeft && To.Street == other.From.Street && From.Street == other.To.Street
        && To.Street.Kind.Lane < RoomToSwing && From.Street.Kind.Lane < RoomToSwing;

    /// <summary>Their straight connections cut each other on the ground.</summary>
    bool Crosses(Turn other) =>
        LiesBetween(From.Position, To.Position, other) && LiesBetween(other.From.Position, other.To.Position, this);

    static bool LiesBetween(Vector3 from, Vector3 to, Turn turn) =>
        Side(from, to, turn.From.Position) * Side(from, to, turn.To.Position) <= 0;

    static float Side(Vector3 from, Vector3 to, Vector3 point) => Vector3.Cross(to - from, point - from).Y;
}
