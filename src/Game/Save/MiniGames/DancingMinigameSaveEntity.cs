namespace App.Save;

/// <summary>The player's songs. Which there are is known only when the dancing game brings its list.</summary>
public sealed class DancingMinigameSaveEntity : CloudSaveEntity<DancingMinigameSaveEntity>
{
    public readonly List<MusicSaveEntity> songs = [];

    public DancingMinigameSaveEntity(string parentKey, string key) => GenerateEntityKey(parentKey, key);

    protected override IEnumerable<AbstractSaveEntity> Children => songs;

    public MusicSaveEntity? GetSongSave(string musicName) => songs.Find(song => song.SettingsID == musicName);

    /// <summary>Loads what is saved of these songs and writes it into them. Songs of an earlier list stay.</summary>
    public void LoadSongs(IReadOnlyList<ISongProgress> library)
    {
        foreach (var song in library)
            if (GetSongSave(song.MusicName) is null)
                songs.Add(new MusicSaveEntity(EntityKey, song.MusicName));
        LoadData();
        foreach (var song in library)
        {
            var saved = GetSongSave(song.MusicName)!;
            if (!string.IsNullOrWhiteSpace(song.FileName))
                song.Locked = !saved.isOwned;
            song.Stars = saved.stars;
            song.HighScore = saved.highScore;
        }
    }

    /// <summary>The songs are saved in any case.</summary>
    public override void SaveData(bool includeChildren) => base.SaveData(includeChildren: true);

    protected override string Describe() => "";

    protected override void OnCloudDataMerge(DancingMinigameSaveEntity cloudData) =>
        MergeChildren(songs, cloudData.songs, (one, other) => one.SettingsID == other.SettingsID);
}
