namespace App.Traffic;

/// <summary>
/// A fleeing car comes towards one that is to chase it: that one turns before he is there and drives ahead of him, or lets him pass
/// when there is no time left to turn.
/// </summary>
sealed class Reception(Transform car)
{
    /// <summary>Metres along his way in which he is awaited, and beside it.</summary>
    const float Nearest = 7, Farthest = 90, Beside = 11;

    /// <summary>Metres a second: slower, nobody waits for him; and while he passes, or comes.</summary>
    const float Fleeing = 5, Passing = 9, Rolling = 7;

    /// <summary>Seconds that a turn takes.</summary>
    const float TurnDuration = 3.2f;

    /// <summary>Metres in which one gets up to his speed, and from his lane to that beside it.</summary>
    const float GettingOn = 35, LaneWidth = 3.4f;

    Vector3 place, course;
    float speed, ahead;
    bool isTooLate;

    /// <summary>Metres a second.</summary>
    public float SpeedLimit => isTooLate ? Passing : Maths.Lerp(speed, Rolling, ahead / GettingOn);

    public bool IsDue(VehicleComponents quarry)
    {
        (place, speed) = (quarry.Transform.Position, quarry.Speed);
        if (speed < Fleeing)
            return false;
        course = Maths.Flat(quarry.Transform.Forward);
        var way = Maths.Flat(car.Position - place);
        ahead = Vector3.Dot(way, course);
        isTooLate = Vector3.Dot(car.Forward, course) < -0.6f && ahead < speed * TurnDuration;
        return ahead is > Nearest and < Farthest && (way - course * ahead).Length() < Beside;
    }

    /// <summary>The point so many metres on.</summary>
    public Vector3 Ahead(float distance) => isTooLate
        ? place + course * (ahead - distance) - Vector3.Cross(Vector3.UnitY, course) * LaneWidth
        : place + course * (ahead + distance);
}
