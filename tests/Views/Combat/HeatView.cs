/*
 * Fires the hero's two rays at people and a car placed before him, turning the view while each ray
 * burns. Quiet comes first, so that the targets are not mixed with spawned traffic and passers-by,
 * and Targets runs once before each ray.
 */
using App.Core;
using App.Player;
using App.Spawn;

namespace Views.Combat;

/// <summary>The two hot rays of the hero, and what they leave of whoever and whatever is in their way.</summary>
public sealed class HeatView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Do(Quiet), Put(new(661, 0.2f, 722)), Face(-10), Do(Targets), Wait(0.8f),
        Hold(Key.Digit1), Wait(0.5f), Picture("hand"), Wait(0.7f), Look(60, -20), Wait(0.3f), Picture("hand-later"), 
        Release(Key.Digit1), Wait(1), Picture("left"),
        Do(Targets), Wait(0.5f), Hold(Key.MouseRight), Wait(0.5f), Picture("eyes"),
        Look(-80, -20), Wait(0.3f), Picture("eyes-later"),
    ];

    static void Quiet()
    {
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = false;
        World.Find<CrimeManager>()!.Enabled = false;
        // Slot 0 is the one fired with Digit1.
        ServiceLocator.GetPlayerModel().Agent!.AbilityManager!.SetAbility("laserEyes", 0);
    }

    static void Targets()
    {
        // Placed in the hero's axes, so he must be put and turned first: three people at 8 m, side
        // by side a metre apart, and the car behind them at 13 m.
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        for (var i = 0; i < 3; i++)
            Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(hero.TransformPoint(new(i - 1, 0, 8)), Maths.Euler(0, i * 77));
        Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(hero.TransformPoint(new(0, 0.2f, 13)), Maths.Euler(0, 60));
    }
}
