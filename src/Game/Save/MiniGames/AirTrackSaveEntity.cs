/*
 * Keeps the finished flag, best time and name text id of one track, which Exchange ties to their
 * saved key words and a merge overwrites from the cloud copy.
 */
namespace App.Save;

/// <summary>One stunt track, under the text id of its name.</summary>
public sealed class AirTrackSaveEntity(string parentKey, string id) : ItemSaveEntity<AirTrackSaveEntity>(parentKey, id)
{
    public bool isFinished;

    /// <summary>Seconds.</summary>
    public float bestTime;
    public int trackNameTextID;

    protected override void Exchange(ValueExchange values)
    {
        values.Value("isFinished", ref isFinished);
        values.Value("bestTime", ref bestTime);
        values.Value("trackNameTextID", ref trackNameTextID);
    }

    protected override string Describe() =>
        $"EntityKey: {EntityKey} SettingsID {SettingsID}  isFinished: {isFinished}  bestTime: {bestTime}"
        + $"  trackNameTextID: {trackNameTextID}";

    /// <summary>
    /// Runs only once the base class has found equal ids. The cloud values replace the local ones
    /// without a comparison.
    /// </summary>
    protected override void OnSameItemMerge(AirTrackSaveEntity cloudData)
    {
        isFinished = cloudData.isFinished;
        bestTime = cloudData.bestTime;
        trackNameTextID = cloudData.trackNameTextID;
    }
}
