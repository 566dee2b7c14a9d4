namespace App.GUI;

/// <summary>The mouse wheel goes through the hero's weapons, wherever the button beside it does.</summary>
public sealed class WeaponWheel : Component
{
    protected override void OnFrame()
    {
        // On the map, it zooms.
        var turn = InputUtils.GetIsGamePaused() ? 0 : Input.Axis("Mouse ScrollWheel");
        var player = ServiceLocator.GetPlayerModel();
        if (turn != 0 && player.PlayerController.OrNull()?.Controlled == true)
            player.WeaponInventory.OrNull()?.SwitchGun(forward: turn > 0);
    }
}
