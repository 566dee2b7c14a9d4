/*
 * Sets the player camera on showing and, at each refresh, reads the object that the player's
 * sensor reports, to switch the view's interaction button and icon.
 */
namespace App.GUI;

/// <summary>Offers what the hero can use.</summary>
public abstract class WalkedPlaceControllerBase<ViewType> : BaseController<ViewType> where ViewType : WalkedPlaceViewBase
{
    CameraManager? cameraManager;
    PlayerModel player = null!;
    Picture? defaultInteractionIcon;

    protected override void OnInitialize()
    {
        cameraManager = ServiceLocator.Get<CameraManager>();
        player = ServiceLocator.GetPlayerModel();
        defaultInteractionIcon = SettingsManager.GameSettings.Interactions.DefaultIcon;
    }

    protected override void OnShow(bool resume) => cameraManager.OrNull()?.SetPlayerCamera();

    protected override void OnRefresh(bool force)
    {
        var offered = player.PlayerMonitor.OrNull()?.InteractiveObjectSensor.InteractiveObject;
        view.InteractionButton.Active = offered.Exists();
        // An object without an icon of its own gets the default one from the settings; with
        // nothing on offer the old picture stays.
        if (offered.Exists() && view.InteractionIcon.Exists())
            view.InteractionIcon.picture = (offered.icon ?? defaultInteractionIcon)?.Rimmed;
    }
}
