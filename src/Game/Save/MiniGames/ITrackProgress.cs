namespace App.Save;

/// <summary>A stunt track, with what the player achieved on it.</summary>
public interface ITrackProgress
{
    /// <summary>Text id of its name; also the key of its saved progress.</summary>
    int TrackNameTextID { get; }

    bool IsFinished { get; set; }

    /// <summary>Seconds.</summary>
    float BestTime { get; set; }
}
