/*
 * Checks scoring, combos, stars, pay and leaving in the dancing game. The constructor begins the
 * first song and switches its beat detector off, so symbols come only from Send, or hits and
 * misses are reported straight to the game. Send keeps the symbols it has handed out in a list to
 * tell a new one from the older ones. Time passes only through Run, and buttons of the menus are
 * replaced by messages to the ServiceLocator.
 */
using App.Dancing;
using Content.Places.Club.Songs;

namespace Game.Tests.Dancing;

/// <summary>The song stands still here: each test sends its own symbols.</summary>
public sealed class DanceRulesTests : DanceFloor
{
    readonly List<SymbolMover> symbols = [];

    public DanceRulesTests()
    {
        Begin(0);
        Run(2);
        // The song plays on, but without its detector it sends no symbols that would disturb the
        // counts.
        World.Find<RhythmDetector>()!.Enabled = false;
        Run(3.1f);
    }

    /// <summary>So many points for hits without a miss, and how they are rated.</summary>
    [Theory]
    [InlineData(10, 10, 2)]
    [InlineData(40, 100, 3)]
    public void Each_ten_hits_in_a_row_raise_what_the_next_ones_count(int hits, int points, int stars)
    {
        for (var i = 0; i < hits; i++)
            Hit();
        // A hit counts one more than the multiplier reached before it, so 40 hits give 10 * 1 + 10
        // * 2 + 10 * 3 + 10 * 4 = 100. The multiplier itself stops at 3, though 40 / 10 is 4.
        Assert.Equal((points, Math.Min(3, hits / 10)), (Game.Score, Game.ComboMultiplier));

        var cash = Cash;
        Game.SongEnded(manualEnd: false, failure: false);
        Assert.Equal((stars, points), (Library.selectedSong!.Stars, Library.selectedSong.HighScore));
        // The money is compared with what was there just before the end, as the save may already
        // hold some.
        Assert.Equal(stars == 3 ? 67 : 33, Cash - cash);

        // What was won is still there when the player comes back another day.
        Library.songs.ForEach(static song => song.Stars = 0);
        // With the stars in memory set to 0, the right number can only come back from what was
        // saved.
        Game.LoadSongInformations();
        Assert.Equal(stars, Library.selectedSong.Stars);
    }

    /// <summary>The sign of the combo and the way to the next one are there also when the miss comes at once.</summary>
    [Theory]
    [InlineData(10)]
    [InlineData(30)]
    public void Whoever_loses_his_combo_sees_how_he_begins_anew(int hits)
    {
        for (var i = 0; i < hits; i++)
            Game.Success();
        // One picture is too short for the signs of the combo to finish appearing, so the miss
        // falls into the middle of it.
        Run(Picture);
        Game.Failure();
        Run(1);
        var view = Game.dancingView;
        Assert.Equal([true, false, false, false], view.comboSigns.Select(static sign => sign.Object.Active));
        Assert.True(view.comboProgressBar.Object.Active);
    }

    /// <summary>Songs of ninety symbols.</summary>
    [Theory]
    [InlineData(75, 1)]
    [InlineData(85, 2)]
    [InlineData(95, 3)]
    public void Who_hits_most_symbols_gets_his_stars_in_eight_of_ten_songs(int percent, int stars)
    {
        // Luck moves the share of a hundred songs by a few.
        const int Songs = 100, Symbols = 90, Luck = 3;
        var good = 0;
        for (var number = 0; number < Songs; number++)
        {
            Game.InitSong(Library.selectedSong!);
            // Stars of the round before would otherwise count for this one, also when it fails and
            // SongEnded is not called.
            Library.selectedSong!.Stars = 0;
            for (var symbol = 0; symbol < Symbols && !IsOpen("Failed"); symbol++)
                if (Chance.Range(0, 100) < percent)
                    Game.Success();
                else
                    Game.Failure();
            if (!IsOpen("Failed"))
                Game.SongEnded(manualEnd: false, failure: false);
            if (Library.selectedSong.Stars >= stars)
                good++;
            // Takes the game back to the menu. Were the dialog "Failed" still open, the next round
            // would end before its first symbol.
            ServiceLocator.SendMessage(MessageID.DancingMiniGame.BackToMusicMenuPressed, null);
            Run(0.5f);
        }
        // At least 80 - 3 = 77 of the hundred songs must reach the stars. More stars than asked
        // for count as well.
        Assert.InRange(good, Songs * 8 / 10 - Luck, Songs);
    }

    [Fact]
    public void A_wrong_button_costs_the_symbol_that_is_farthest_and_none_costs_nothing()
    {
        Press(Key.Digit1);
        Assert.Equal(0, Game.TotalSymbolCount);

        // Without this the second symbol could come too soon after the first to be let in.
        Game.minDelayBetweenSymbols = 0;
        var (first, second) = (Send(), Send());
        // Stops just short of the middle of the first ring, while both symbols are still on their
        // way.
        Run(Due - 0.1f);
        // A kind that neither symbol has, so that the button can't hit one of them by chance.
        var wrong = Enum.GetValues<DancingSymbol>().First(kind => kind != first.symbol && kind != second.symbol);
        Game.PushButton(wrong);
        // The wrong button ends the older symbol as a miss and leaves the younger to be hit, hence
        // one success and one failure.
        Assert.True(first.ended && !second.ended);
        Game.PushButton(second.symbol);
        Assert.Equal((1, 1), (Game.SuccessSymbolCount, Game.FailedSymbolCount));
    }

    [Fact]
    public void Ten_misses_end_the_song_kindly_and_without_pay()
    {
        var cash = Cash;
        for (var miss = 0; miss < 10; miss++)
        {
            Assert.False(IsOpen("Failed"));
            Send();
            // Goes half a second past the middle of the ring, so the symbol is missed without a
            // button being pressed.
            Run(Due + 0.5f);
            Assert.Equal(miss + 1, Game.FailedSymbolCount);
        }
        Assert.True(IsOpen("Failed"));
        Assert.Equal((cash, 0), (Cash, Library.selectedSong!.Stars));
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(3)]
    public void Who_leaves_early_hears_nothing_of_the_song_in_the_menu(float after)
    {
        Leave();
        Run(6);
        Library.StartDancing();
        // Leaves once soon after the start and once later, to meet different stages of the song's
        // beginning.
        Run(after);
        Leave();
        // Six seconds are enough for a start that was still pending to show itself by changing the
        // clip or by playing the hidden source.
        Run(6);
        Assert.Equal("Meteor Shower", Game.mainAudioSource.clip!.Name);
        Assert.False(Game.hiddenAudioSource.IsPlaying);
        Assert.True(World.Find<ViewsManager>()!.CompareActiveViewType(PanelType.DancingMiniGameMenu));
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(1)]
    public void Whoever_has_left_a_song_is_no_longer_praised(float after)
    {
        for (var hit = 0; hit < 10; hit++)
            Game.Success();
        Run(after);
        // Praise follows ten hits with a delay: it is not there after 0.2 seconds but is after 1.
        // So the player leaves once before it comes and once while it is shown.
        Assert.Equal(after > 0.5f, IsPraised());
        Leave();
        // Looks every tenth of a second, because praise that came and went would escape a single
        // look at the end.
        for (var time = 0f; time < 4; time += 0.1f)
        {
            Run(0.1f);
            Assert.False(IsPraised());
        }

        static bool IsPraised() => Array.Exists(Game.announcerEffects, static effect => effect.effectObject.Object.Active);
    }

    [Fact]
    public void The_hero_and_the_crowd_dance_to_the_beat_of_the_song()
    {
        // The base class has switched the dancers off.
        Crowd.Active = true;
        Run(2);
        var song = Repertoire.All[0].Score;
        var (inTime, all) = (0, 0);
        // Whoever has just begun another dance needs a moment.
        for (var picture = 0; picture < 10 / Picture; picture++)
        {
            Run(Picture);
            foreach (var dancer in World.FindAll<AbstractDancer>())
            {
                var animator = dancer.Find<Animator>()!;
                // During a transition the dance that is coming counts, not the one that fades out.
                var state = animator.IsInTransition() ? animator.GetNextState() : animator.GetState();
                Assert.Contains("DanceMachine", state.Path);
                // Seconds into the clip, turned into beats by the tempo the dances were made for.
                var danced = state.NormalizedTime * state.Length * Content.Clips.Dancing.Tempo / 60;
                var heard = Game.mainAudioSource.Time * song.Tempo / 60;
                all++;
                // Only the place within a beat matters, not which beat it is. With 7.95 danced and
                // 3.05 heard the difference is 4.9, which wraps to -0.1 and is in time.
                if (MathF.Abs(Maths.Repeat(danced - heard + 0.5f, 1) - 0.5f) < 0.15f)
                    inTime++;
            }
        }
        Assert.InRange(inTime, all * 0.8f, all);
    }

    static int Cash => World.Find<SaveEntities>()!.PlayerSave.score;

    /// <summary>Seconds to the middle of its ring.</summary>
    static float Due => 0.9f * Game.symbolAppearingSpeed / Game.globalSpeedMultiplier;

    static void Leave() => ServiceLocator.SendMessage(MessageID.DancingMiniGame.LeaveDancingPressed, null);

    /// <summary>
    /// CreateRandomSymbol hands nothing back here, so the new symbol is found as the one that
    /// hasn't ended and isn't in the list yet.
    /// </summary>
    SymbolMover Send()
    {
        Game.CreateRandomSymbol();
        symbols.Add(World.FindAll<SymbolMover>().Find(symbol => !symbol.ended && !symbols.Contains(symbol))!);
        return symbols[^1];
    }

    void Hit()
    {
        var symbol = Send();
        symbol.Success();
        // Taken out of the list, the same mover can be recognised as new should it come back for a
        // later symbol.
        symbols.Remove(symbol);
        // Keeps the hits 1.1 seconds apart, since symbols that follow too closely are held back by
        // the least delay.
        Run(1.1f);
    }
}
