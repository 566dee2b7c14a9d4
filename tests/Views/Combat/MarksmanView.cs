/*
 * Gives the player a carbine in the city and takes pictures before, during and after a look
 * through its scope.
 */
using App;
using App.Core;
using App.Save;
using App.Weapons;

namespace Views.Combat;

/// <summary>Through a scope in the streets of the city, and back.</summary>
public sealed class MarksmanView : View
{
    public override string Scene => "SmallCity (Simple)";

    /// <summary>
    /// The carbine is collected before SwitchToGun, so that it is in his possession when he changes
    /// to it.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Wait(3), Do(() => ServiceLocator.Get<CollectServices>()!.Collect(
            SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(GunType.Carbine)!, isSaveEntity: true)),
        Do(() => World.Find<WeaponInventory>()!.SwitchToGun(GunType.Carbine)), Wait(1.5f), Picture("raised"),
        Press(Key.Z), Wait(0.5f), Picture("scope"), Press(Key.Z), Wait(0.5f), Picture("closed"),
    ];
}
