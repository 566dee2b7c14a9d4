/*
 * Checks what opening an `MvcApp` does to the camera and which messages switch its screens.
 * Whatever a case needs is placed before `Open`, which builds the root with its managers and the
 * given screens. Messages then go through `ServiceLocator`, and the active view tells what came of
 * them.
 */
namespace Game.Tests.Screens;

public sealed class MvcAppTests : ScreenTest
{
    /// <summary>
    /// The middle option gives 250 metres and not 275, so the distance isn't a straight line
    /// between 50 and 500. In the menu the camera keeps its own 2000.
    /// </summary>
    [Theory]
    [InlineData(SceneType.AirTracksMinigame, 0, 50)]
    [InlineData(SceneType.AirTracksMinigame, 0.5f, 250)]
    [InlineData(SceneType.AirTracksMinigame, 1, 500)]
    [InlineData(SceneType.Menu, 1, 2000)]
    public void The_options_decide_how_far_one_sees_but_not_in_the_menu(SceneType scene, float option, float metres)
    {
        // `Open` places a new `SaveEntities` only when it finds none, so this one with the chosen
        // option stays in use.
        Place(new SaveEntities()).SettingsSave.sightSetting = option;
        var eye = Place(new Camera { farClip = 2000 }, Tags.MainCamera);
        Open(scene, PanelType.Unknown);
        Assert.Equal(metres, eye.farClip);
    }

    [Theory]
    [InlineData(MessageID.InputSignal.PauseClicked, PanelType.Pause)]
    [InlineData(MessageID.InputSignal.ShowMapClicked, PanelType.Map)]
    [InlineData(MessageID.Player.DiedLate, PanelType.Dead)]
    [InlineData(MessageID.Player.Busted, PanelType.Busted)]
    [InlineData(MessageID.Player.SwimingStarted, PanelType.Swiming)]
    [InlineData(MessageID.Player.FlyingStopped, PanelType.Game)]
    [InlineData(MessageID.GUI.ShowSkills, PanelType.Game)]
    public void Messages_open_the_screens_that_the_scene_has(string message, PanelType expected)
    {
        PanelType[] types = [PanelType.Game, PanelType.Pause, PanelType.Map, PanelType.Dead, PanelType.Busted, PanelType.Swiming];
        // There is no skills screen among these, so `ShowSkills` has to leave the game's screen
        // standing.
        Open(SceneType.Menu, PanelType.Game, [.. types.Select(type => Screen(new NotedView { type = type }))]);
        ServiceLocator.SendMessage(message, this);
        Assert.Equal(expected, Views.GetActiveView()!.GetViewType());
    }

    [Fact]
    public void In_the_fight_club_death_switches_no_screens()
    {
        Open(SceneType.Menu, PanelType.Game, Screen(new NotedView { type = PanelType.Game }),
            Screen(new NotedView { type = PanelType.Dead }));
        // Without this message `DiedLate` would open the dead screen, as the theory above shows.
        ServiceLocator.SendMessage(MessageID.PrisonFightClub.UnsubscribeRespawn, this);
        ServiceLocator.SendMessage(MessageID.Player.DiedLate, this);
        Assert.True(Views.CompareActiveViewType(PanelType.Game));
    }
}
