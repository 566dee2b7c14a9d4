namespace App.Save;

/// <summary>How far one timed event has come. Its fields carry the names under which they are saved.</summary>
public sealed class GameEventSettingsDataBase
{
    [Authored] string m_GameEventID = "";
    [Authored] ReuseActionSaveData m_ReuseActionSaveData = new();
    [Authored] bool m_IsTerminated;
    [Authored] int m_RepeatedCount;

    public string GameEventID => m_GameEventID;

    public ReuseActionSaveData ReuseActionSaveData => m_ReuseActionSaveData;

    public bool IsTerminated => m_IsTerminated;

    public int RepeatedCount => m_RepeatedCount;

    /// <summary>Known only until the scene ends.</summary>
    public DateTime ActivatedTimeStamp { get; private set; }

    public void Initialize(string gameEventID, DateTime activatedTimeStamp)
    {
        m_ReuseActionSaveData = new ReuseActionSaveData();
        m_GameEventID = gameEventID;
        ActivatedTimeStamp = activatedTimeStamp;
    }

    public void SetIsTerminated(bool isTerminated) => m_IsTerminated = isTerminated;

    public void SetRepeated(int repeatedCount) => m_RepeatedCount = repeatedCount;
}
