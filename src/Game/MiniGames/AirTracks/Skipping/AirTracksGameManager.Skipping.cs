namespace App.AirTracks;

/// <summary>Whoever falls again and again on one stretch is offered a way past it.</summary>
public sealed partial class AirTracksGameManager
{
    const int NUM_FAILS_TO_SKIP = 5;

    /// <summary>Seconds from one offer to the next.</summary>
    const float OfferPause = 5;

    readonly DurationTimer failDetectionTimer = new();
    int currentFailCount;

    public void OnCheckpointTaken() => currentFailCount = 0;

    public void OnRespawn()
    {
        // Until it is stopped, one that is done counts as running.
        failDetectionTimer.TryFinish();
        currentFailCount++;
        if (currentFailCount != NUM_FAILS_TO_SKIP || !CurrentTrack.CanSkipCheckpoint || failDetectionTimer.Running()
            || !CurrentTrack.CurrentRespawnPoint.NextRespawnPoint.Exists())
            return;
        currentFailCount = 0;
        ServiceLocator.SendMessage(MessageID.AirTracks.ShowCheckpointSkip, this);
        failDetectionTimer.Run(OfferPause);
    }

    void OnCheckpointSkipped()
    {
        CurrentTrack.TrySkipRespawnPoint();
        CurrentTrack.RespawnCar();
    }
}
