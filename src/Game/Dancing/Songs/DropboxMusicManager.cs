using System.Collections;
using Engine.Sound.Files;

namespace App.Dancing;

/// <summary>Holds the songs of the list and plays them.</summary>
public sealed class DropboxMusicManager : Component
{
    public Color lockedSongTextColor, finishedSongTextColor, normalSongTextColor;

    /// <summary>Counts for nothing yet.</summary>
    public Color notDownloadedSongTextColor;

    DancingManager game = null!;
    DropboxMusic? nextDance;

    /// <summary>In the order of the list.</summary>
    public List<DropboxMusic> songs { get; } = [];

    /// <summary>Whose row was chosen last.</summary>
    public DropboxMusic? selectedSong { get; set; }

    public void RefreshSongs()
    {
        foreach (var song in songs)
            song.Refresh();
    }

    public void StartDancing()
    {
        if (selectedSong is not { } song)
            return;
        game.mainAudioSource.Stop();
        nextDance = song;
        StartRoutine(Dance(song));
    }

    /// <summary>Whoever has left the floor before the song began.</summary>
    public void CancelDancing()
    {
        CancelInvoke(StartDancing);
        nextDance = null;
    }

    /// <summary>The club doesn't fall silent: its own tune comes back.</summary>
    public void StopPlayingSong()
    {
        if (game.mainAudioSource.clip != game.genericDanceMusic)
            game.PlayGenericMusic(delay: 0);
    }

    /// <summary>To listen into it.</summary>
    public void PlaySong(DropboxMusic song)
    {
        if (!song.Downloaded)
            return;
        if (song.mainAudioClip is null)
            StartRoutine(LoadMusic(song, Listen));
        else
            Listen();

        void Listen()
        {
            // Whoever has clicked on another one meanwhile wants to hear that.
            if (song != selectedSong)
                return;
            game.mainAudioSource.clip = song.mainAudioClip;
            game.mainAudioSource.Play();
        }
    }

    /// <summary>A waiting routine: the file is read beside the game.</summary>
    public static IEnumerator LoadMusic(DropboxMusic song, Action action)
    {
        var path = song.FileLocalPath;
        if (!File.Exists(path))
        {
            Log.Info("Unable to locate converted song file.");
            yield break;
        }
        var problem = "";
        var reading = Task.Run(() => AudioFile.Load(path, out problem));
        yield return new WaitUntil(() => reading.IsCompleted);
        if (reading.Result is not { } clip)
        {
            ServiceLocator.Get<DropboxFileExplorer>().OrNull()?.Refuse(song, problem);
            yield break;
        }
        (song.mainAudioClip, song.hiddenAudioClip) = (clip, clip);
        Log.Info($"Loaded clip {clip.Name}");
        action();
    }

    /// <summary>It stays the player's own.</summary>
    public void DeleteSongFromCache(DropboxMusic song)
    {
        song.ResetSongProgress();
        (song.mainAudioClip, song.hiddenAudioClip) = (null, null);
        File.Delete(song.FileLocalPath);
    }

    protected override void OnFirstFrame() => game = ServiceLocator.Get<DancingManager>(showError: true)!;

    /// <summary>A song that cannot be played is over as soon as it should begin, and the player can choose another one.</summary>
    IEnumerator Dance(DropboxMusic song)
    {
        if (song.mainAudioClip is null)
            yield return LoadMusic(song, static () => { });
        if (nextDance != song)
            yield break;
        game.mainAudioSource.loop = false;
        game.Enabled = true;
        game.InitSong(song);
    }
}
