namespace App.AirTracks;

/// <summary>Goes from point to point, and from the last one back to the first.</summary>
public sealed class LerpPositionPlatform : MovingPlatform
{
    /// <summary>Metres. Longer ways take no more time.</summary>
    const float LongestWay = 5;

    /// <summary>The time for a long way is 5 seconds over its square.</summary>
    public float MovingSpeed = 2;

    /// <summary>Seconds at the first point and at the last.</summary>
    public float StopDelay = 2;
    public Transform[] movePoints = [];

    /// <summary>Waits at the first point for a car.</summary>
    public bool StartMovingOnCollision;

    Vector3[] path = [];
    int iteratedPointIt, lastPointIt;
    float distanceMultiplier = 1, t;
    bool isWaiting;

    public override void ResetTransformations()
    {
        base.ResetTransformations();
        OnPlayerRespawn();
    }

    protected override void Initialize()
    {
        base.Initialize();
        // They don't go along when the track is hidden.
        path = [.. movePoints.Select(point => point.Position)];
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.Respawn, this, OnPlayerRespawn);
    }

    protected override void OnEnabled() => OnPlayerRespawn();

    protected override void OnFrame()
    {
        if (isWaiting)
            return;
        Transform.Position = Vector3.Lerp(path[lastPointIt], path[iteratedPointIt], t);
        t = Math.Clamp(t + Time.Delta * distanceMultiplier * MovingSpeed, 0, 1);
        if (t >= 1)
            SwitchToNextPoint();
    }

    protected override void OnColisionStarted()
    {
        if (!isWaiting || !StartMovingOnCollision || IsInvoking(EndWait))
            return;
        t = 0;
        SwitchToNextPoint();
    }

    void OnPlayerRespawn()
    {
        CancelInvoke(EndWait);
        Transform.Position = path[0];
        iteratedPointIt = lastPointIt = 0;
        t = 0;
        isWaiting = StartMovingOnCollision;
        if (!isWaiting)
            SwitchToNextPoint();
    }

    void SwitchToNextPoint()
    {
        lastPointIt = iteratedPointIt;
        iteratedPointIt = (iteratedPointIt + 1) % path.Length;
        // The way leads to the second point, so this is the first one; or to the first, so this is the last.
        if (iteratedPointIt <= 1)
        {
            isWaiting = true;
            Invoke(EndWait, StopDelay);
        }
        var way = Vector3.Distance(path[lastPointIt], path[iteratedPointIt]);
        distanceMultiplier = MovingSpeed / Math.Clamp(way, 0.01f, LongestWay);
        t = 0;
    }

    void EndWait() => isWaiting = false;
}
