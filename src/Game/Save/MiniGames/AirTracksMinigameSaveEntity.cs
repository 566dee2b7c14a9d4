namespace App.Save;

/// <summary>The player's stunt tracks. Which there are is known only when the mini game brings them.</summary>
public sealed class AirTracksMinigameSaveEntity : CloudSaveEntity<AirTracksMinigameSaveEntity>
{
    public readonly List<AirTrackSaveEntity> airTracks = [];

    public AirTracksMinigameSaveEntity(string parentKey, string key) => GenerateEntityKey(parentKey, key);

    protected override IEnumerable<AbstractSaveEntity> Children => airTracks;

    /// <summary>Loads what is saved of these tracks and writes it into them.</summary>
    public void LoadAirTracks(IReadOnlyList<ITrackProgress> tracks)
    {
        foreach (var track in tracks)
            if (Find(track) is null)
                airTracks.Add(new AirTrackSaveEntity(EntityKey, track.TrackNameTextID.ToString()));
        LoadData();
        foreach (var track in tracks)
        {
            var saved = Find(track)!;
            track.IsFinished = saved.isFinished;
            track.BestTime = saved.bestTime;
        }
    }

    public void SaveAirTracks(IReadOnlyList<ITrackProgress> tracks)
    {
        foreach (var track in tracks)
            if (Find(track) is { } saved)
                (saved.isFinished, saved.bestTime) = (track.IsFinished, track.BestTime);
        Save();
    }

    /// <summary>The tracks are saved in any case.</summary>
    public override void SaveData(bool includeChildren) => base.SaveData(includeChildren: true);

    protected override string Describe() => "";

    protected override void OnCloudDataMerge(AirTracksMinigameSaveEntity cloudData) =>
        MergeChildren(airTracks, cloudData.airTracks, (one, other) => one.SettingsID == other.SettingsID);

    AirTrackSaveEntity? Find(ITrackProgress track) =>
        airTracks.Find(saved => saved.SettingsID == track.TrackNameTextID.ToString());
}
