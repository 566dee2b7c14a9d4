/*
 * Checks the main camera's far clip after the app starts: option 0 still gives 50 metres, and the
 * menu keeps the camera's own 2000.
 */
namespace Game.Tests.Journeys;

public sealed class AppTests : GameTest
{
    [Theory]
    [InlineData(SceneType.Game, 0, 50)]
    [InlineData(SceneType.Game, 0.5f, 250)]
    [InlineData(SceneType.Game, 1, 500)]
    [InlineData(SceneType.Menu, 1, 2000)]
    public void The_options_decide_how_far_one_sees_but_not_in_the_menu(SceneType scene, float option, float metres)
    {
        Place(new SaveEntities()).SettingsSave.sightSetting = option;
        var eye = Place(new Camera { farClip = 2000 }, Tags.MainCamera);
        // Placed last, so that setting and camera exist already.
        Place(new MvcApp { sceneType = scene });
        Assert.Equal(metres, eye.farClip);
    }
}
