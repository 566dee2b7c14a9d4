using App.Core;
using App.Player;
using App.Weapons;

namespace Views.Combat;

/// <summary>What the hero's body does by itself: lightning in a dense crowd, ice when he is almost
/// dead, frost behind a sprint; and his eyes.</summary>
public sealed class BuiltInPowersView : View
{
    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Wait(0.5f), Put(new(0, 0.1f, -43)), Do(() => World.Find<CameraRigController>()!.Yaw = 0),
        Do(Surround),
        Do(() => World.Find<WeaponInventory>()!.SetControllers(GunType.Unknown)), Wait(0.8f),
        // Lightning spares his first fight.
        Hold(Key.MouseLeft), Wait(2), Release(Key.MouseLeft), Wait(150), Do(Surround),
        Hold(Key.MouseLeft), Film("lightning", 8, 0.5f), Release(Key.MouseLeft), Wait(2),
        Do(Surround), Do(() => ServiceLocator.GetPlayerModel().Health!.ResetHealth(0.08f)), Film("spikes", 8, 0.25f), Wait(1),
        Do(() => ServiceLocator.GetPlayerModel().Health!.ResetHealth(1)), Hold(Key.MouseRight), Film("eyes", 4, 0.3f),
        Release(Key.MouseRight),
        Hold(Key.W), Hold(Key.LeftShift), Wait(1.5f), Film("road", 8, 0.2f),
    ];

    static void Surround()
    {
        var hero = ServiceLocator.GetPlayerModel().Transform!.Position;
        for (var i = 0; i < 7; i++)
            Resources.Load<SceneObject>("Yard/Sparring")!.Instantiate(hero + Vector3.Transform(new(0, 0, 2.2f), Maths.Euler(0, i * 51)),
                Maths.Euler(0, i * 51 + 180));
    }
}
