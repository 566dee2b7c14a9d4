/*
 * Follows a player from the very first screen through the menu into the city, with nothing but
 * keys and time. On the way it checks that the saved volume arrives, that every first filling is
 * done when the loading screen goes, that the hero walks, and that the first loot boxes turn up.
 */
namespace Game.Tests.Boot;

public sealed class FirstMinuteTests : GameTest
{
    [Fact]
    public void The_game_leads_from_its_first_screen_into_a_city_that_answers_the_keys()
    {
        // Written before the first scene loads, so that the start finds it like a setting from an
        // earlier session; the listener must have it in the city.
        Preferences.SetFloat("SaveRoot>settingsSave|Param:soundVolume", 0.4f);
        SceneLoader.Load(0);

        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.MenuScene);
        Run(1);
        Assert.True(World.Find<ScoreSnippet>().Exists());
        Assert.True(Time.Now >= 6, "The guide has to stay long enough to be read.");

        Hands.Hold(Key.Enter);
        // The scene's name alone isn't enough, since the loading screen can still cover a city
        // that is being filled.
        RunUntil(() => SceneLoader.ActiveScene.Name == SceneNames.GameScene && !LoadingScreen.Instance!.Object.Active);
        Assert.All(World.FindAll<IFirstFilling>(), static part => Assert.True(part.IsFilled));
        Assert.True(World.Find<MusicPlayer>()!.IsAutoplay);
        Assert.Equal(0.4f, AudioListener.Volume);

        var start = World.FindByTag(Tags.Player)!.Transform.Position;
        Hands.Hold(Key.W);
        Run(2);
        Assert.True(Vector3.Distance(start, World.FindByTag(Tags.Player)!.Transform.Position) > 4);

        // The first boxes come after some minutes of play.
        World.Find<StartUpCheckerService>()!.GetStartUpChecker<LootRewardStartUpChecker>()!.StartDelay = 10;
        RunUntil(() => World.Find<LootBoxBadge>().Exists());
        Assert.Equal("3", World.Find<LootBoxBadge>()!.FindBelow<Label>()!.text);
        Assert.False(World.FindByName("Boot screen").Exists());
        Assert.Empty(Log.Errors);
    }
}
