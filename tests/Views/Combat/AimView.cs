/*
 * Shows weapons at the range, first the scope in daylight, then explosives in low light. Dusk
 * changes the scene for good, so the scope pictures have to come before it. Take and Throw return
 * several steps, which are spread into the list.
 */
using App.Player;
using App.Weapons;

namespace Views.Combat;

/// <summary>Scopes by day; a rocket, a grenade and a fire bottle at dusk.</summary>
public sealed class AimView : View
{
    /// <summary>
    /// The point the view turns to before the rocket is fired.
    /// </summary>
    static readonly Vector3 car = new(10, 0.6f, -48);

    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Wait(0.5f),
        Do(() => TurnTo(new(0, 0, -62))), .. Take(GunType.Carbine),
        Press(Key.Z), Wait(0.5f), Picture("scope"), Hold(Key.MouseLeft), Wait(0.06f), Picture("scope-fires"), Release(Key.MouseLeft),
        Press(Key.Z), Wait(0.5f), Picture("scope-closed"),

        Do(Dusk), Do(() => TurnTo(car)), .. Take(GunType.Rpg), Picture("dusk"),
        Hold(Key.MouseLeft), Wait(0.1f), Release(Key.MouseLeft), Film("rocket", 4, 0.15f), Wait(0.2f), Film("rocket-hit", 12, 0.1f),
        Wait(1), .. Throw("grenade", GunType.Grenade, 1.6f), .. Throw("firebottle", GunType.Molotov, 1),
    ];

    static Step[] Take(GunType type) => [Do(() => World.Find<WeaponInventory>()!.SetControllers(type)), Wait(0.8f)];

    /// <summary>
    /// The flight is counted from the key press. The first film already takes about 0.8 s of it, so
    /// 1.6 leaves a wait of 0.8 and 1 leaves 0.2; a flight under 0.8 would make the wait negative.
    /// </summary>
    static Step[] Throw(string name, GunType type, float flight) =>
    [
        .. Take(GunType.Unknown), Do(() => World.Find<WeaponInventory>()!.SwitchToGranade(type)),
        Press(Key.G), Film(name + "-throw", 8, 0.1f), Wait(flight - 0.8f), Film(name, 8, 0.15f), Wait(1),
    ];

    static void TurnTo(Vector3 point) => World.Find<CameraRigController>()!.TurnTo(point);

    static void Dusk()
    {
        // First throws if the scene has no light marked as the sun.
        var sun = World.FindAll<Light>().First(light => light.isSun);
        sun.Transform.LocalEulerAngles = new(6, 300, 0);
        (sun.color, sun.intensity) = (Palette.Orange, 0.35f);
        var sky = Sky.Current;
        (sky.zenith, sky.horizon, sky.ambient) = (Palette.Violet.Darker(0.72f), Palette.Orange.Darker(0.35f), 0.35f);
    }
}
