using App.Player;
using App.Vehicles;

namespace Views.Vehicles;

/// <summary>The mech on wheels and the tank that spits acid: driven with held keys, and seen from the side.</summary>
public sealed class RollersView : VehicleView
{
    SceneObject machine = null!;

    public override IReadOnlyList<Step> Steps =>
    [
        Do(() => Vehicle("bus", new(0, 0.05f, 26), 90)), .. Mount<MechDriver>("rollerMech", 0),
        Hold(Key.MouseLeft), Wait(0.3f), Film("guns", frames: 3, secondsBetween: 0.05f), Release(Key.MouseLeft),
        Press(Key.R), Wait(1.2f), Hold(Key.D), Film("rolling", frames: 6, secondsBetween: 0.3f), Release(Key.D), Press(Key.R), Wait(1.2f),
        Beside(() => machine, new(-9, 4, 6), new(0, 2.5f, 3)), Wait(0.1f), Picture("mech"),
        Do(() => World.FindByTag(Tags.Player)!.Find<MechDriver>()!.Stop()), Wait(1),
        .. Mount<TankDriver>("acidTank", 60), Beside(() => machine, new(9, 4, 6), new(0, 1.5f, 3)),
        Hold(Key.MouseLeft), Wait(1.2f), Picture("tank"),
    ];

    Step[] Mount<T>(string id, float x) where T : AbstractVehicleDriver =>
    [
        Do(() => machine = Vehicle(id, new(x, 0.1f, 0))), Wait(1),
        Do(() => World.FindByTag(Tags.Player)!.Find<T>()!.RunDirectlySitting(machine.Find<VehicleComponents>()!)), Wait(1.5f),
    ];
}
