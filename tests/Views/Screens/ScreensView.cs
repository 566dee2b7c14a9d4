using App.Core;
using App.GUI;
using App.Houses;
using App.Save;
using App.Spawn;
using App.Weapons;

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
        .. Open(PanelType.YesNoView, Question()), .. Open(PanelType.ConfirmDialog, new Exchange()),
        .. Open(PanelType.Dead), .. Open(PanelType.Busted), Do(Lose), .. Open(PanelType.Respawn), .. Open(PanelType.RewardSelection),
        .. Open(PanelType.RestOffer, new Bed()), .. Open(PanelType.Resting),
        .. Open(PanelType.Vehicle), Do(() => World.Find<VehicleView>()!.isRadioVisible.Value = true), Wait(0.2f), Picture("radio"),
        .. Open(PanelType.Helicopter), .. Open(PanelType.Mech), .. Open(PanelType.Tank), .. Open(PanelType.Bicycle),
        .. Open(PanelType.Airplane), Do(LeaveCity), Wait(0.2f), Picture("border"), .. Open(PanelType.Flying),
        .. Open(PanelType.Swiming),
        Size(1920, 1080), .. Open(PanelType.Pause, name: "pause-large"), .. Open(PanelType.Map, name: "map-large"),
        Size(1024, 768), .. Open(PanelType.Pause, name: "pause-old-screen"), .. Open(PanelType.Options, name: "options-old-screen"),
    ];

    /// <summary>
    /// Without a name the picture is called after the enum value in lower case: MusicSelection
    /// gives "musicselection". A screen that is opened a second time in another window size needs a
    /// name of its own, or both pictures would share one.
    /// </summary>
    static Step[] Open(PanelType screen, object? context = null, string? name = null) =>
    [
        Do(() => World.Find<ViewsManager>()!.ShowView(screen, context)), Wait(0.6f), Picture(name ?? screen.ToString().ToLowerInvariant()),
    ];

    static YesNoViewContext Question()
    {
        var question = new YesNoViewContext();
        question.SetMessage("Leave the race? Your time will be lost.");
        return question;
    }

    /// <summary>
    /// Runs just before the respawn screen opens, to give it a reason and losses to tell of.
    /// Without a respawner nothing is set.
    /// </summary>
    static void Lose()
    {
        if (World.Find<PlayerRespawner>().OrNull() is { } respawner)
            (respawner.RespawnReason, respawner.LostMoney, respawner.LostArmor) = (PlayerRespawner.RespawnType.Dead, 200, 0.4f);
    }

    /// <summary>
    /// The message goes out while the aeroplane's screen is open, so this step has to stay right
    /// behind that Open.
    /// </summary>
    static void LeaveCity() => ServiceLocator.SendMessage(MessageID.Airplane.BorderLeave, World.Find<ViewsManager>(), 10f);

    /// <summary>
    /// Supplies the question and the ids of its two answers. OnClose is empty, so the dialog leaves
    /// the game as it was, however it ends.
    /// </summary>
    sealed class Exchange : IConfirmViewContext
    {
        public string Description => "You have a job already. Give it up for this one?";

        public int ConfirmTextID => 31220;

        public int RefuseTextID => 31221;

        public void OnClose(bool isAccept) { }
    }

    /// <summary>Everything that a place to rest can offer.</summary>
    sealed class Bed : IRestContext
    {
        /// <summary>
        /// Placed in the world as soon as the Bed is constructed, which happens while the steps are
        /// listed and not when the screen opens.
        /// </summary>
        public SceneObject Object { get; } = World.Place(new SceneObject("Bed"));

        public bool IsDestroyed => false;

        public bool IsSpawnPositionSet => false;

        public bool IsResting => false;

        /// <summary>
        /// Together with IsSpawnPositionSet being false, this describes a place that may become the
        /// spawn position but is not yet.
        /// </summary>
        public bool CanSaveSpawnPosition => true;

        public void Rest(RestType type) { }

        public void StopRest() { }

        public void SetSpawnPosition() { }

        public void CleanSpawnPosition() { }

        /// <summary>
        /// Adds to the caller's list and does not clear it first.
        /// </summary>
        public void GetRestTypes(List<RestType> result) => result.AddRange([RestType.SitDown, RestType.LieDown, RestType.Eat]);
    }
}
