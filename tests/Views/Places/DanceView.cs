/*
 * Takes a song from the list to its result and dances it by reading the symbols that are due.
 * Until steps hold the script back while the list and the song are fetched, since those take no
 * fixed time. Dance does the tapping, and one symbol is played by hand so that its hit can be
 * filmed.
 */
using App.Dancing;
using App.Save;
using Bots;

namespace Views.Places;

/// <summary>A song from the list to its stars: fetched, taken, and danced without a miss.</summary>
public sealed class DanceView : View
{
    public override string Scene => "DancingMiniGameScene";

    /// <summary>
    /// Null until the list has yielded a song, so the first Until has to pass before Downloaded is
    /// read.
    /// </summary>
    static DropboxMusic? Song => World.Find<DropboxMusicManager>()!.selectedSong;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("welcome"),
        Wait(5),
        Until(() => Song is not null, "the list of songs"),
        Picture("songs"),
        Press(Key.E),
        Wait(0.4f),
        Picture("fetching"),
        Until(() => Song!.Downloaded, "the song"),
        Wait(1),
        Press(Key.E),
        Wait(0.5f),
        Press(Key.E),
        Wait(0.5f),
        Picture("here"),
        Press(Key.E),
        Wait(4),
        Picture("ready"),
        Dance(14),
        Picture("dance"),
        Dance(20),
        stage =>
        {
            stage.PlayUntil(() => SymbolReader.Due() is not null, "a symbol");
            stage.Hands.Tap(SymbolReader.Due()!.Value);
            // One step lets the game take in the tap before the film begins.
            stage.Play(Time.PhysicsStep);
            stage.TakeFilm("hit", frames: 6, secondsBetween: 0.04f);
        },
        Dance(75),
        Wait(2.5f),
        Picture("stars"),
        Press(Key.E),
        Wait(1.5f),
        Picture("best"),
        Press(Key.E),
        Wait(1),
        Picture("again"),
    ];

    static Step Until(Func<bool> condition, string awaited) => stage => stage.PlayUntil(condition, awaited);

    /// <summary>Without a miss.</summary>
    public static Step Dance(float seconds) => stage =>
    {
        for (var time = 0f; time < seconds; time += Time.PhysicsStep)
        {
            // Asked before each physics step, so a key is tapped in the very step in which it
            // falls due.
            if (SymbolReader.Due() is { } key)
                stage.Hands.Tap(key);
            stage.Play(Time.PhysicsStep);
        }
    };
}
