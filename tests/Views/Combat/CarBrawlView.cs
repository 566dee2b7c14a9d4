using App;
using App.Core;
using App.Player;
using App.Save;
using App.Weapons;

namespace Views.Combat;

/// <summary>What the hero does to a parked car: dents from his fists, then rockets on its side that lift it and go off.</summary>
public sealed class CarBrawlView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Wait(0.3f), Put(new(10.55f, 0, -49.55f), -20),
        Do(() => World.Find<CameraRigController>()!.Yaw = -60), Wait(0.6f),
        Hold(Key.MouseLeft), Film("blows", 12, 0.1f), Wait(3), Release(Key.MouseLeft), Wait(0.5f),
        Put(new(13, 0, -51.5f), -40), Do(() => World.Find<CameraRigController>()!.Yaw = -42), Wait(0.6f), Picture("dents"),
        Do(() => ServiceLocator.Get<CollectServices>()!.Collect(
            SettingsManager.WeaponSettings.FindWeaponSettingsItemByGunType(GunType.StickyRocket)!, isSaveEntity: true)),
        Wait(0.1f), Picture("aimed"), Press(Key.R), Wait(1), Press(Key.R), Wait(1), Picture("stuck"),
        Press(Key.T), Film("launch", 12, 0.3f),
    ];
}
