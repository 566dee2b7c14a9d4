using App.Dancing;
using Content.Music;
using Content.Places.Club.Songs;
using Key = Engine.Inputs.Key;

namespace Game.Tests.Dancing;

/// <summary>The club with nobody in it but the hero, so that songs go by quickly.</summary>
public abstract class DanceFloor : GameTest
{
    /// <summary>A song takes seconds to record, and many tests dance to the first.</summary>
    static readonly Lazy<AudioClip>[] recordings = Array.ConvertAll(Repertoire.All, static song => new Lazy<AudioClip>(() =>
        new(song.Score.Name, (int)(song.Score.Length * Mixer.Rate), 2, Mixer.Rate, into => Studio.Record(song.Score, into))));

    protected SceneObject Crowd { get; }

    protected DanceFloor()
    {
        SceneLoader.Load(SceneNames.DancingMinigameScene);
        Crowd = World.FindByName("Dancers")!;
        foreach (var part in new[] { "Dancers", "Bar", "Lounge", "Lights", "Meteor wall" }.Select(World.FindByName))
            part!.Active = false;
        Await(static () => World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.DancingMiniGameMenu) && Library.songs.Count > 0);
    }

    protected static DancingManager Game => World.Find<DancingManager>()!;

    protected static DropboxMusicManager Library => World.Find<DropboxMusicManager>()!;

    protected static bool IsOpen(string dialog) => World.FindByName("Dialogs")!.Children.Any(child => child.Name == dialog && child.Active);

    /// <summary>For what comes from the song folder, at a speed of its own.</summary>
    protected static void Await(Func<bool> condition) => Patience.Until(condition, static () => Run(Picture));

    /// <summary>Begins a song as its button does.</summary>
    protected static void Begin(int number)
    {
        var song = Library.selectedSong = Library.songs[number];
        song.mainAudioClip = song.hiddenAudioClip = recordings[number].Value;
        // Waits until it is recorded.
        song.mainAudioClip.Read(0, new float[1]);
        World.Find<DancingUITransitionsManager>()!.PanelManager!.OpenPanel(PanelType.DancingMiniGame, playOutro: false);
        Library.StartDancing();
    }

    public override void Dispose()
    {
        base.Dispose();
        ForgetSongs();
    }

    /// <summary>Those on the disk.</summary>
    internal static void ForgetSongs()
    {
        foreach (var folder in new[] { SongFolder.Place, DropboxMusic.Folder })
            if (Directory.Exists(folder))
                Directory.Delete(folder, recursive: true);
    }
}
