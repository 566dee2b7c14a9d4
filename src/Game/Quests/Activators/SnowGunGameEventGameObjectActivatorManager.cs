namespace App.Quests;

/// <summary>The event lends the player a snow gun and takes it back in the end, unless he has bought one.</summary>
public sealed class SnowGunGameEventGameObjectActivatorManager : GameEventGameObjectActivatorManagerBase
{
    protected override void DeactiveAll_Internal()
    {
        if (ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave.GetGunSave(GunType.SnowGun) is not { isFromGameEvent: true,
            buyed: false } gun)
            return;
        gun.isFromGameEvent = false;
        gun.ammo = gun.ammoReserve = 0;
        gun.Save();
    }
}
