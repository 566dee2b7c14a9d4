using System.Diagnostics.CodeAnalysis;

namespace Engine.Splines;

/// <summary>Moves its object along a spline at a steady speed.</summary>
public sealed class SplineFollower : Component
{
    [Authored] public Spline? spline { get; set { field = value; distance = 0; } }

    /// <summary>Metres a second.</summary>
    public float speed = 5;

    /// <summary>Against the spline's own direction.</summary>
    public bool reversed;

    public SplineEnd atEnd = SplineEnd.Loop;

    public SplineTurn atJunctions = SplineTurn.Stay;

    /// <summary>Turns the object along the spline, in the direction in which it moves.</summary>
    public bool orients = true;

    /// <summary>It never turns round: going back, it moves backwards like a train.</summary>
    public bool keepsHeading;

    [Authored] float distance;

    /// <summary>Each control point on the way, in order, before a junction there is taken.</summary>
    public event Action<SplineFollower, SplinePoint>? PointReached;

    /// <summary>Metres from the spline's start. Setting it puts the object there at once.</summary>
    public float Distance
    {
        get => distance;
        set
        {
            distance = value;
            Place();
        }
    }

    /// <summary>Stands at the end of an open spline and goes no further.</summary>
    public bool IsAtEnd =>
        spline.Exists() && !spline.closed && atEnd == SplineEnd.Stop && distance == (IsBackwards ? 0 : spline.Length);

    bool IsBackwards => reversed != speed < 0;

    protected override void OnFirstFrame() => Place();

    protected override void OnFrame()
    {
        if (!spline.Exists() || speed == 0 || IsAtEnd)
            return;
        Advance(MathF.Abs(speed) * Time.Delta);
        Place();
    }

    void Place()
    {
        if (!spline.Exists() || Stage == LifeStage.Dormant)
            return;
        if (!orients)
        {
            Transform.Position = spline.PositionAt(distance);
            return;
        }
        var rotation = spline.RotationAt(distance);
        Transform.SetPose(spline.PositionAt(distance), IsBackwards && !keepsHeading ? rotation * Maths.Euler(0, 180) : rotation);
    }

    /// <summary>Goes from point to point, since each may change the way.</summary>
    void Advance(float way)
    {
        while (way > 0 && spline.Exists() && spline.Length > 0)
        {
            if (!TryFindNext(spline, out var next, out var stop))
            {
                if (!PassEnd(spline.Length))
                    return;
                continue;
            }
            var ahead = MathF.Abs(stop - distance);
            if (ahead > way)
            {
                distance += IsBackwards ? -way : way;
                return;
            }
            way -= ahead;
            distance = stop;
            PointReached?.Invoke(this, next);
            TakeTurn(next);
        }
    }

    /// <summary>The next control point ahead; on a closed spline the first one follows the last.</summary>
    bool TryFindNext(Spline on, [NotNullWhen(true)] out SplinePoint? next, out float stop)
    {
        if (on.closed && distance == (IsBackwards ? 0 : on.Length))
            distance = on.Length - distance;
        next = null;
        stop = IsBackwards ? float.MinValue : float.MaxValue;
        foreach (var point in on.points)
            if (IsBackwards
                ? point.Distance < distance && point.Distance > stop
                : point.Distance > distance && point.Distance < stop)
                (next, stop) = (point, point.Distance);
        if (next is null && on.closed)
            (next, stop) = (on.points[0], on.Length);
        return next is not null;
    }

    bool PassEnd(float length)
    {
        if (atEnd == SplineEnd.PingPong)
            reversed = !reversed;
        else if (atEnd == SplineEnd.Loop)
            distance = length - distance;
        return atEnd != SplineEnd.Stop;
    }

    void TakeTurn(SplinePoint at)
    {
        if (atJunctions == SplineTurn.Stay || !at.usesJunction || at.Junction is not { Points.Count: > 1 } junction)
            return;
        var other = junction.Points[Chance.Range(0, junction.Points.Count - 1)];
        if (other == at)
            other = junction.Points[^1];
        if (!other.Spline.Exists())
            return;

        var heading = spline!.DirectionAt(distance) * (IsBackwards ? -1 : 1);
        spline = other.Spline;
        distance = other.Distance;
        var leadsOn = distance == 0 || distance < spline.Length && Vector3.Dot(heading, spline.DirectionAt(distance)) >= 0;
        reversed = leadsOn == speed < 0;
    }
}

public enum SplineEnd
{
    Loop,
    Stop,
    PingPong,
}

public enum SplineTurn
{
    Stay,

    /// <summary>Goes on along any of the splines that meet there.</summary>
    Random,
}
