using App.Player;
using App.Weapons;

namespace Views.Combat;

/// <summary>The hero against a sparring partner at the range: blows, grabs, and what comes back.</summary>
public sealed class BrawlView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Do(() => World.Find<WeaponInventory>()!.SetControllers(GunType.Unknown)),
        Put(new(-9.4f, 0, -28.2f)),
        // From the side, so that both are seen.
        Do(() => World.Find<CameraRigController>()!.Yaw = -80),
        Wait(0.6f), Picture("ring"),
        Hold(Key.MouseLeft), Film("blows", 12, 0.12f), Film("more", 12, 0.25f), Release(Key.MouseLeft), Film("answer", 12, 0.25f),
    ];
}
