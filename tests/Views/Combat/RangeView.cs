using App.Weapons;

namespace Views.Combat;

/// <summary>The range in the yard: everything that fires, seen as players see it.</summary>
public sealed class RangeView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Wait(1), Picture("start"),
        .. Fire(GunType.Pistol), .. Fire(GunType.Revolver), .. Fire(GunType.Qk47), .. Fire(GunType.Carbine), .. Fire(GunType.Shotgun),
        .. Fire(GunType.Minigun), .. Fire(GunType.Rpg, 0.5f), .. Fire(GunType.SnowGun), .. Fire(GunType.Flamethrower, 1.2f),
        .. Fire(GunType.Chainsaw, 0.4f), .. Fire(GunType.DoubleKatana, 0.4f), .. Fire(GunType.DoubleKnives, 0.2f),
    ];

    /// <summary>Takes a weapon, looks at it from behind, and keeps the trigger pulled for a picture.</summary>
    static Step[] Fire(GunType type, float seconds = 0.06f) =>
    [
        Do(() => World.Find<WeaponInventory>()!.SetControllers(type)), Wait(0.7f), Picture($"{type}"),
        Hold(Key.MouseLeft), Wait(seconds), Picture($"{type}-fires"), Release(Key.MouseLeft), Wait(0.6f),
    ];
}
