using EasyButton = App.GUI.InputHandling.EasyButton;

namespace Game.Tests.Places;

public sealed class PlaceButtonsTests : GameTest
{
    [Theory]
    [InlineData(SceneNames.AirTracksMinigameScene, "Sprint Jump")]
    [InlineData(SceneNames.PrisonFightClubScene, "Sprint Jump Attack")]
    public void Behind_doors_only_those_buttons_are_left_that_make_sense(string place, string buttons)
    {
        SceneLoader.Load(place);
        // The place first shows what can be chosen there.
        Run(0.5f);
        World.Find<ViewsManager>()!.ShowView(PanelType.Game);
        Run(0.1f);

        Assert.Equal(buttons, string.Join(' ', World.Find<GameView>()!.FindAllBelow<EasyButton>().Select(button => button.axisName)));
        // Nor does anybody explain why the others do nothing.
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, static (_, text) => Assert.Fail($"Told: {text}"));
        Press(Key.R, Key.T);
    }
}
