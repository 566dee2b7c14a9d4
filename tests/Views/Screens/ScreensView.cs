using App.Core;
using App.GUI;
using App.Player;
using App.Spawn;

namespace Views.Screens;

/// <summary>Every screen that can come up in the city, once.</summary>
public class ScreensView : View
{
    public override string Scene => SceneNames.GameScene;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1),
        Picture("game"),
        .. Open(PanelType.Pause), .. Open(PanelType.Options), .. Open(PanelType.MusicSelection), .. Open(PanelType.Map),
        Do(() => World.Find<MapViewController>()!.ZoomMap(180)), Wait(0.2f), Picture("map-near"),
        .. Open(PanelType.PlayersGuide),
        .. Open(PanelType.Message, "Your garage is full. Sell a car first, or leave this one where it is."),
        .. Open(PanelType.YesNoView, Question()),
        .. Open(PanelType.Dead), .. Open(PanelType.Busted), .. Open(PanelType.Respawn), .. Open(PanelType.RewardSelection),
        .. Open(PanelType.RestOffer), .. Open(PanelType.Resting),
        .. Open(PanelType.Vehicle), .. Open(PanelType.Helicopter), .. Open(PanelType.Mech), .. Open(PanelType.Flying),
        .. Open(PanelType.Swiming),
    ];

    protected static Step[] Open(PanelType screen, object? context = null) =>
    [
        Do(() => World.Find<ViewsManager>()!.ShowView(screen, context)), Wait(0.6f), Picture(screen.ToString().ToLowerInvariant()),
    ];

    static YesNoViewContext Question()
    {
        var question = new YesNoViewContext();
        question.SetMessage("Leave the race? Your time will be lost.");
        return question;
    }
}
