using System.Text.Json.Serialization;

namespace App.Dancing;

/// <summary>One song of the list, with what the player has achieved in it. Written and read as it stands here.</summary>
public sealed class DropboxMusic : ISongProgress
{
    /// <summary>Where fetched songs lie. Nothing else does, for songs that no list names any more are deleted.</summary>
    public static string Folder { get; set; } = Path.Combine(Path.GetTempPath(), $"dance-songs.{Environment.ProcessId}");

    /// <summary>In the folder of songs and among the fetched ones; empty for a song without a file.</summary>
    public string FileName { get; set; } = "";
    public string MusicName { get; set; } = "Music";
    public int ScoreToComplete { get; set; } = 1000;

    /// <summary>How easily its beats are heard.</summary>
    public float RhytmSensibility { get; set; } = 46;
    public float DifficultyMultiplier { get; set; } = 1.4f;

    /// <summary>Seconds.</summary>
    public float MinDelayBetweenSymbols { get; set; } = 1;
    public float Price { get; set; }
    public float ScoreMultiplier { get; set; } = 1;

    /// <summary>In megabytes.</summary>
    public float SizeFile { get; set; } = 1;
    public bool Breakdance { get; set; }
    public bool Locked { get; set; } = true;
    public int Stars { get; set; }
    public int HighScore { get; set; }
    public bool isDownloading { get; set; }

    /// <summary>The same samples serve the track that is heard and the silent one.</summary>
    [JsonIgnore] public AudioClip? mainAudioClip { get; set; }

    [JsonIgnore] public AudioClip? hiddenAudioClip { get; set; }

    [JsonIgnore] public MusicSaveEntity? saveEntity { get; set; }

    [JsonIgnore] public Action? downloadSongAction { get; set; }

    [JsonIgnore] public DancingSongGridRow? rowScript { get; set; }

    [JsonIgnore] public string FileLocalPath => Path.Combine(Folder, FileName);

    [JsonIgnore] public bool Downloaded => string.IsNullOrWhiteSpace(FileName) || File.Exists(FileLocalPath);

    [JsonIgnore] public bool Finished => Stars > 0;

    public void SaveMusicSettings()
    {
        if (saveEntity is null)
            return;
        if (saveEntity.name.IsNullOrEmpty())
            saveEntity.name = MusicName;
        (saveEntity.stars, saveEntity.highScore) = (Stars, HighScore);
        saveEntity.Save();
    }

    public void ResetSongProgress()
    {
        (Stars, HighScore) = (0, 0);
        SaveMusicSettings();
    }

    public void Refresh() => rowScript.OrNull()?.Refresh();
}
