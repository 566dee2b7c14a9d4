/*
 * Loads the game's scenes and checks how they hang together and how they look. The first test
 * walks the net of doors from the city, breadth first: it loads a place, reads the goals from its
 * trigger zones and queues the new ones, without ever passing through a door. The second saves the
 * option for image effects, loads a scene afresh and then flips the option through the options
 * view, where there is one.
 */
namespace Game.Tests.Journeys;

public sealed class EveryPlaceTests : GameTest
{
    [Fact]
    public void Every_place_can_be_reached_from_the_city_and_left_again()
    {
        var built = Enum.GetValues<SceneType>().Where(type => SceneLoader.Knows(type.GetSceneName()!) && !type.IsMenuScene());
        var reached = new List<SceneType> { SceneType.Game };
        // The list grows while the loop runs, so each place found gets its turn; Except keeps out
        // what is listed already, and so the loop ends.
        for (var i = 0; i < reached.Count; i++)
        {
            SceneLoader.Load(reached[i].GetSceneName()!);
            Run(0.3f);
            var hero = World.FindByTag(Tags.Player);
            Assert.True(!hero.Exists() || hero.Transform.Position.Y > -0.2f, $"There is no floor in {reached[i]}.");
            var goals = World.FindAll<MiniGameTriggerZoneBase>().Select(way => way.TeleportData.to.sceneType)
                .Where(goal => !goal.IsMenuScene()).ToArray();
            // A way to any earlier place will do. That one was held to the same rule, so step by
            // step the way leads back to the city.
            Assert.True(i == 0 || goals.Intersect(reached[..i]).Any(), $"No way leads back from {reached[i]}.");
            reached.AddRange(goals.Except(reached).Where(goal => SceneLoader.Knows(goal.GetSceneName()!)).ToArray());
        }
        Assert.Equal(built.Order(), reached.Order());
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(SceneNames.HairdressingSaloonScene)]
    [InlineData(SceneNames.PrisonFightClubScene)]
    [InlineData(SceneNames.AirTracksMinigameScene)]
    [InlineData(SceneNames.DancingMinigameScene)]
    [InlineData(SceneNames.Casino)]
    [InlineData(SceneNames.RouletteScene)]
    [InlineData(SceneNames.BlackJackScene)]
    [InlineData(SceneNames.LootScene)]
    public void The_option_for_light_effects_counts_behind_every_door(string scene)
    {
        var options = Place(new SaveEntities()).SettingsSave;
        options.enableImageEffecs = true;
        options.Save();
        ChangeScene();
        SceneLoader.Load(scene);
        Run(0.5f);
        Assert.True(IsColoured());
        // Two places have no screen for options.
        if (World.Find<ViewsManager>().OrNull()?.ShowView(PanelType.Options) != true || !World.Find<OptionsView>().Exists())
            return;
        // False comes first because the effects are on by now; so both turns change something.
        foreach (var isOn in (bool[])[false, true])
        {
            World.Find<OptionsView>()!.ToggleImageEffecsValueChanged!(isOn);
            Assert.Equal(isOn, IsColoured());
        }

        static bool IsColoured() => Camera.Main!.Object.FindAll<ImageEffects>().Exists(static look => look.Enabled);
    }
}
