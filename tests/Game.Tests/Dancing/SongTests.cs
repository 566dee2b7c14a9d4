/*
 * Plays songs from beginning to end and checks that they can be won by listening and not by luck.
 * Dance runs a song picture by picture, asks SymbolReader which key is due and leaves it to its
 * caller to tap or not. Afterwards it goes back to the menu, so that one test can dance several
 * times. Stars are set to 0 between the dances, as those of the last would hide the result of the
 * next.
 */
using App.Dancing;
using Bots;
using Content.Places.Club.Songs;

namespace Game.Tests.Dancing;

/// <summary>Every song as three kinds of players dance to it.</summary>
public sealed class SongTests : DanceFloor
{
    public static TheoryData<int> Songs => [.. Enumerable.Range(0, Repertoire.All.Length)];

    [Theory]
    [MemberData(nameof(Songs))]
    public void Symbols_are_in_their_rings_on_the_beat_and_stars_go_to_those_who_hear_it(int number)
    {
        var beat = 60 / Repertoire.All[number].Score.Tempo;
        var late = new List<float>();

        Dance(number, key =>
        {
            var time = Game.mainAudioSource.Time;
            // The distance to the nearest beat. With beats of 0.5 seconds, a time of 10.04 is
            // nearest to beat 20 at 10.0 and so 0.04 off.
            late.Add(MathF.Abs(time - MathF.Round(time / beat) * beat));
            Hands.Tap(key);
        });
        Assert.True(Library.songs[number].Stars == 3, $"{late.Count} symbols, {Game.Score} points.");
        Assert.True(late.Count >= 60, $"Only {late.Count} symbols came.");
        // One symbol in twenty may be off, and a picture is added because the key is noticed only
        // once in each.
        Assert.True(late.Count(static seconds => seconds <= 0.06f + Picture) >= late.Count * 0.95f,
            $"Off the beat: {string.Join(", ", late.Where(static seconds => seconds > 0.06f + Picture))}");

        Library.songs[number].Stars = 0;
        var symbol = 0;
        Dance(number, key =>
        {
            // Leaves out every 25th symbol, which makes 96 percent hits.
            if (++symbol % 25 > 0)
                Hands.Tap(key);
        });
        Assert.InRange(Library.songs[number].Stars, 1, 3);

        Library.songs[number].Stars = 0;
        // Taps random number keys without looking at the symbols, which must earn no star.
        Dance(number, static _ => { }, () => Hands.Tap(Key.Digit1 + Chance.Range(0, 4)));
        Assert.Equal(0, Library.songs[number].Stars);
    }

    [Fact]
    public void Whoever_has_listened_into_a_song_dances_to_it_without_waiting_for_it_again()
    {
        var decoded = 0;
        var song = Library.selectedSong = Library.songs[0];
        song.FileName = "";
        // The clip counts how often it is decoded, and both sources share it. A second decoding,
        // for the dance after the listening, would make the count 2.
        song.mainAudioClip = song.hiddenAudioClip = new("Own", Mixer.Rate * 20, 1, Mixer.Rate, _ => decoded++, onDemand: true);
        Library.PlaySong(song);
        Await(() => song.mainAudioClip.IsReady);
        World.Find<DancingUITransitionsManager>()!.PanelManager!.OpenPanel(PanelType.DancingMiniGame, playOutro: false);
        Library.StartDancing();
        Run(1);
        Await(static () => Game.mainAudioSource.IsPlaying);
        Assert.Equal(1, decoded);
    }

    [Fact]
    public void The_hero_dances_lively_to_a_fast_song()
    {
        Begin(Array.FindIndex(Repertoire.All, static song => song.Score.Name == "Red Shift"));
        RunUntil(() =>
        {
            // The symbols are hit on the way, so that misses don't end the song before the fast
            // dance comes.
            if (SymbolReader.Due() is { } key)
                Hands.Tap(key);
            return World.Find<PlayerDancer>()!.CurrentRhytmType == RhytmType.FastRhytm;
        }, 100);
    }

    /// <param name="due">Told of each symbol once, in the middle of its ring.</param>
    /// <param name="now">Done three times a second.</param>
    static void Dance(int number, Action<Key> due, Action? now = null)
    {
        Begin(number);
        Key? last = null;
        for (var frame = 0; !IsOpen("Success") && !IsOpen("Failed"); frame++)
        {
            // Stops a song that reaches neither dialog after 200 seconds instead of running for
            // ever.
            Assert.True(frame < 200 / Picture, "The song never ends.");
            var key = SymbolReader.Due();
            // A key stays due for several pictures, so only the change from none to one is
            // reported.
            if (key is not null && last is null)
                due(key.Value);
            last = key;
            if (frame % 17 == 0)
                now?.Invoke();
            Run(Picture);
        }
        ServiceLocator.SendMessage(MessageID.DancingMiniGame.ExitDancingPressed, null);
        Run(1);
        ServiceLocator.SendMessage(MessageID.DancingMiniGame.BackToMusicMenuPressed, null);
        Run(1);
    }
}
