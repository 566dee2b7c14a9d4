namespace App.Vehicles;

/// <summary>Stops a train at the stations on its way, as long as its locomotive is the one that drives.</summary>
public sealed class RailroadStationController : Component
{
    /// <summary>Metres around a station in which a train counts as having been there.</summary>
    const float Nearby = 30;

    public RailroadStation[] stations = [];

    /// <summary>Blown before it leaves.</summary>
    public AudioSource? whistle;

    readonly DurationTimer waitTimer = new();
    SplineTrainManager train = null!;
    RailroadTrainController controller = null!;
    RailroadStation? last;

    /// <summary>The train stands in a station.</summary>
    public bool IsWaiting => waitTimer.Running();

    protected override void OnCreated()
    {
        train = FindAbove<SplineTrainManager>(includeInactive: true)!;
        controller = Find<RailroadTrainController>()!;
    }

    protected override void OnFrame()
    {
        // A broken one leaves no more.
        if (train.Stopping)
            return;
        if (IsWaiting)
        {
            if (waitTimer.Done())
                Leave();
            return;
        }
        // Clear of the last station, it may stop there again on its next round.
        if (last is { } left && train.WayTo(left.Distance) is > Nearby and var way && way < train.Spline!.Length - Nearby)
            last = null;
        if (FindNext() is { } next && train.WayTo(next.Distance) <= train.StoppingDistance)
            (controller.acceleration, controller.brake, last) = (0, 1, next);
        else if (controller.brake == 1 && train.Speed == 0)
            waitTimer.Run(last?.Wait ?? 0);
    }

    void Leave()
    {
        waitTimer.Stop();
        (controller.acceleration, controller.brake) = (1, 0);
        whistle.OrNull()?.Play();
        if (last is not { Reverses: true } here)
            return;
        train.ReverseDirection();
        // The other locomotive would stop here again.
        foreach (var other in train.FindAllBelow<RailroadStationController>(includeInactive: true))
            other.last = here;
    }

    RailroadStation? FindNext()
    {
        RailroadStation? next = null;
        foreach (var station in stations)
            if (station != last && (next is not { } nearest || train.WayTo(station.Distance) < train.WayTo(nearest.Distance)))
                next = station;
        return next;
    }
}
