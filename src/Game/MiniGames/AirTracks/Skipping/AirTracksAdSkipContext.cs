namespace App.AirTracks.Rewards;

/// <summary>A way past a difficult stretch, for a video.</summary>
public interface AirTracksAdSkipContext : IEngineObject
{
    string Message { get; set; }

    bool IsAdAvailable { get; }

    void Finish(bool showAd);
}
