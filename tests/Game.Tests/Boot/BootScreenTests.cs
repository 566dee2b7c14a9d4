/*
 * Covers what happens before the menu: which edition's screen is shown, how consent to video
 * advertisements is given, and that a muted game starts in silence. The first two tests build a
 * starter object with GameInitializationManager by hand, the last loads the real first scene.
 */
using Content;

namespace Game.Tests.Boot;

public sealed class BootScreenTests : GameTest
{
    [Theory]
    [InlineData(GameTitle.Vexmoor, 1, 0)]
    [InlineData(GameTitle.Grombel, 0, 1)] // none for the running edition: better the wrong one than a black screen
    public void The_running_editions_screen_is_shown(GameTitle second, int shown, int errors)
    {
        var screens = new[] { BootScreen(GameTitle.Kestrom), BootScreen(second) };
        World.Place(new SceneObject("Starter") { Components = { new GameInitializationManager() }, Children = { screens } });

        Assert.True(Screen.StaysAwake);
        // Gives the place of the first active screen: 1 when the second belongs to the running
        // edition, 0 when neither does and the first has to stand in, which is logged as one
        // error.
        Assert.Equal(shown, Array.FindIndex(screens, screen => screen.Active));
        Assert.Equal(errors, Log.Errors.Count());
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 60)]
    public void Consent_is_given_by_the_button_or_by_waiting(bool isPressed, float seconds)
    {
        // The switch is static and would reach into other tests, hence the finally that turns it
        // off even when an assertion fails.
        AdsUtils.IsVideoAdsEnabled = true;
        try
        {
            var accept = new Button();
            var consent = new SceneObject("Consent")
            {
                Components = { new VideoAdsConsentContents { GameTitle = GameTitle.Vexmoor } },
                Children = { new SceneObject("Panel") { Components = { new Canvas(), accept } } },
            };
            var screen = BootScreen(GameTitle.Vexmoor);
            World.Place(new SceneObject("Starter")
            {
                Components = { new GameInitializationManager() },
                Children = { screen, consent },
            });
            // Stops just short of the moment when waiting counts as consent: 60 gives 59 seconds
            // here and 1.1 more below, 60.1 in all. For the button, 0 would give -1, so at least
            // 0.1 is run.
            Run(Math.Max(0.1f, seconds - 1));
            Assert.False(screen.Find<InitialGameControl>()!.IsConsentReady);

            if (isPressed)
                accept.Clicked.Raise();
            else
                Run(1.1f);
            Assert.Equal(1, Preferences.GetInt("Contens"));
            Assert.False(consent.Children[0].Active);
        }
        finally
        {
            AdsUtils.IsVideoAdsEnabled = false;
        }
    }

    [Fact]
    public void Whoever_has_turned_the_sounds_off_hears_none_while_the_game_starts()
    {
        var settings = SaveEntities.ReadSettings();
        settings.soundVolume = 0;
        // Saved before the scene is loaded, so the volume has to be taken from the stored settings
        // on the way up.
        settings.Save();
        SceneLoader.Load(GameContent.FirstScene);
        var heard = new float[Mixer.Rate / 25];
        // Ends when the first scene gives way to the next, or after ten seconds at the latest. The
        // sound is rendered after every picture, so that a short noise at the very start is caught
        // too.
        for (var time = 0f; time < 10 && SceneLoader.ActiveScene.Name == GameContent.FirstScene; time += Picture)
        {
            Run(Picture);
            SoundWorld.Mixer.Render(heard);
            // The largest magnitude in the buffer; negative samples count as sound as well.
            Assert.Equal(0, heard.Max(MathF.Abs));
        }
    }

    static SceneObject BootScreen(GameTitle edition) =>
        new("Boot screen") { Components = { new InitialGameControl { gameTitle = edition } } };
}
