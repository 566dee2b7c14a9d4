namespace App.Save;

/// <summary>One stunt track, under the text id of its name.</summary>
public sealed class AirTrackSaveEntity : CloudSaveEntity<AirTrackSaveEntity>
{
    public bool isFinished;

    /// <summary>Seconds.</summary>
    public float bestTime;
    public int trackNameTextID;

    public AirTrackSaveEntity(string parentKey, string key)
    {
        GenerateEntityKey(parentKey, key);
        SettingsID = key;
    }

    public string SettingsID { get; }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("isFinished", ref isFinished);
        values.Value("bestTime", ref bestTime);
        values.Value("trackNameTextID", ref trackNameTextID);
    }

    protected override string Describe() =>
        $"EntityKey: {EntityKey} SettingsID {SettingsID}  isFinished: {isFinished}  bestTime: {bestTime}"
        + $"  trackNameTextID: {trackNameTextID}";

    protected override void OnCloudDataMerge(AirTrackSaveEntity cloudData)
    {
        if (cloudData.SettingsID != SettingsID)
            return;
        isFinished = cloudData.isFinished;
        bestTime = cloudData.bestTime;
        trackNameTextID = cloudData.trackNameTextID;
    }
}
