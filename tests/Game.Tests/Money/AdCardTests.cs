/*
 * Tests the two kinds of advertising, the video for a reward and the interruption, against a small
 * scene instead of the city. Each test calls Adverts, then lets game time run and looks whether a
 * Card exists in the world. They cover when a card may open, what it holds back while it is open,
 * and how the stock of videos fills and empties.
 */
namespace Game.Tests.Money;

public sealed class AdCardTests : AdScene
{
    int watched;

    /// <summary>
    /// Counts the calls and ignores their argument. A video closed early therefore passes only if
    /// Result isn't called at all.
    /// </summary>
    public AdCardTests() => Adverts.Result = _ => watched++;

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 0)]
    public void Only_a_video_watched_to_its_end_counts(bool toTheEnd, int told)
    {
        Adverts.reward();
        if (toTheEnd)
            WatchToTheEnd();
        else
            CloseEarly();
        // Leaves time for a result that comes late, which would matter most in the case that
        // expects none.
        Run(6);

        Assert.Equal(told, watched);
    }

    /// <summary>
    /// The small scale is that of a game already held by a menu. It has to come back exactly, not
    /// as 1.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(0.0001f)]
    public void Holds_world_sounds_and_keys_and_gives_them_back(float scale)
    {
        (Time.Scale, Input.CursorCaptured) = (scale, true);
        InputMap.Buttons["Back"] = [Key.Escape];
        Adverts.reward();
        Hands.Hold(Key.W);
        Run(0.2f);
        Assert.True(Time.Scale < 0.001f && AudioListener.Paused && !Input.CursorCaptured && !Input.Held(Key.W));

        // Escape closes the card, but the game below must not take it for its own "Back". A press
        // may last a single picture, so each one is looked at.
        var pressedBelow = false;
        Hands.Hold(Key.Escape);
        for (var time = 0f; time < 0.4f; time += Picture)
        {
            Run(Picture);
            pressedBelow |= Input.Pressed("Back");
        }
        Hands.Release(Key.Escape);
        Run(0.1f);

        Assert.False(pressedBelow || Card.Exists());
        // W was never let go, so it has to count as held again once the card is gone.
        Assert.True(Time.Scale == scale && !AudioListener.Paused && Input.CursorCaptured && Input.Held(Key.W));
        Assert.Same(Hands, Input.Source);
    }

    [Fact]
    public void A_screen_that_has_opened_meanwhile_still_holds_the_world()
    {
        const float Menu = 0.0001f;
        Adverts.reward();
        Run(0.2f);
        Time.Scale = Menu;
        WatchToTheEnd();
        // The card must not put back the scale it found when it opened, or the menu would lose its
        // hold.
        Assert.Equal(Menu, Time.Scale);
    }

    [Fact]
    public void Interruptions_keep_their_distance_and_those_who_paid_have_none()
    {
        Adverts.Reklam();
        Assert.True(Card.Exists());
        WatchToTheEnd();
        Adverts.Reklam();
        Assert.False(Card.Exists());
        Run(71);
        // Switches off interruptions only: the video for a reward still opens further down.
        ServiceLocator.Get<SaveEntities>()!.SettingsSave.reklamy = 1;
        Adverts.Reklam();
        Assert.False(Card.Exists());
        Adverts.reward();
        Assert.True(Card.Exists());
    }

    [Fact]
    public void A_countdown_comes_first_also_over_menus()
    {
        var countdown = World.Find<timeRekl>()!;
        Time.Scale = 0.0001f;
        countdown.ShowAdsWithCountDown();
        var seen = new List<string>();
        RunUntil(() =>
        {
            // Notes a text only when it changes. The last "in 3" shows that the text is set back
            // by the time the card appears.
            if (seen.LastOrDefault() != countdown.text.text)
                seen.Add(countdown.text.text);
            return Card.Exists();
        });

        Assert.Equal(["A short break in 3", "A short break in 2", "A short break in 1", "A short break in 3"], seen);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(9, 1)]
    [InlineData(11, 2)]
    [InlineData(600, 3)]
    public void A_video_is_there_from_the_first_start_then_they_come_slowly_and_only_a_few_are_kept(int minutes, int count)
    {
        // Each VideoSupply below is a new object, so the stock has to outlive it in storage, which
        // is emptied here. After 9 minutes there is still one video, after 11 there are two, and
        // after 600 only three.
        Preferences.DeleteAll();
        var clock = (SetClock)Clock.Source;
        new VideoSupply().Begin();
        clock.Now += TimeSpan.FromMinutes(minutes);
        new VideoSupply().Begin();
        Assert.Equal(count, new VideoSupply().Count);
        for (var video = count; video > 0; video--)
        {
            // The count offered here is 1 as long as any video is left, even when the stock holds
            // three.
            Assert.Equal(1, Adverts.GetLoadedVideoRewardsCount());
            Adverts.reward();
            WatchToTheEnd();
        }

        Assert.Equal(0, Adverts.GetLoadedVideoRewardsCount());
        Adverts.reward();
        Assert.False(Card.Exists());
    }

    [Fact]
    public void Without_a_network_nothing_is_offered()
    {
        PlennixSDK.GetInstance()!.IsAdsEnabled = false;
        Assert.Equal((0, null), (Adverts.GetLoadedVideoRewardsCount(), Adverts.GetFirstReadyAdItemLoadingInfo(AdType.Interstitial)));
        Adverts.reward();
        Adverts.Reklam();
        Assert.False(Card.Exists());
    }
}
