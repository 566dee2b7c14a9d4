namespace App.GUI;

/// <summary>The mouse wheel goes through the hero's weapons, wherever the button beside it does.</summary>
public sealed class WeaponWheel : Component
{
    protected override void OnFrame()
    {
        // On the map, it zooms.
        var turn = InputUtils.GetIsGamePaused() ? 0 : Input.Axis("Mouse ScrollWheel");
        if (turn != 0)
            ServiceLocator.GetPlayerModel().WeaponInventory.OrNull()?.SwitchGun(forward: turn > 0);
    }
}
