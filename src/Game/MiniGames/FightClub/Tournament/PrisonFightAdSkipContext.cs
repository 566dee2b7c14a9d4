namespace App.Minigames;

/// <summary>A second chance in the tournament, for a video.</summary>
public interface PrisonFightAdSkipContext : IEngineObject
{
    bool IsAdAvailable { get; }

    void Finish(bool showAd);
}
