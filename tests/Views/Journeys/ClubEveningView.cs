/*
 * Picks a song, waits until it is fetched, dances for a while and leaves through the list of
 * songs. The two PlayUntil steps keep the keys from coming before the game can use them.
 */
using App.Core;
using App.Dancing;
using App.Save;
using Views.Places;

namespace Views.Journeys;

/// <summary>The beginning of a song, with a few misses, and back to the street.</summary>
public sealed class ClubEveningView : EveningOutView
{
    protected override SceneType Behind => SceneType.DancingMiniGame;

    protected override IReadOnlyList<Step> Evening =>
    [
        Wait(4), stage => stage.PlayUntil(static () => Song is not null, "the list of songs"), Wait(0.5f), Picture("songs"),
        Press(Key.E), Press(Key.E), stage => stage.PlayUntil(static () => Song!.Downloaded, "the song"), Wait(1), Picture("fetched"),
        Press(Key.E), Wait(0.6f), Press(Key.E), Wait(0.6f), Press(Key.E), Wait(5), Picture("start"),
        DanceView.Dance(10), Press(Key.Digit1), Press(Key.Digit1), Press(Key.Digit2), Picture("missed"),
        Press(Key.Escape), Wait(1), Picture("songs again"), Press(Key.Escape),
    ];

    /// <summary>
    /// Null until a song is selected. The first wait in Evening checks for that, and only then may
    /// the second read Downloaded.
    /// </summary>
    static DropboxMusic? Song => World.Find<DropboxMusicManager>()!.selectedSong;
}
