using App.Spawn;
using Views.Effects;

namespace Views.Vehicles;

/// <summary>Where tanks and mechs wait for somebody, as one comes upon them.</summary>
public sealed class MachinesView : View
{
    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps => [Wait(6.5f), .. At<TankSpawnPoint>("tank"), .. At<MechSpawnPoint>("mech")];

    static Step[] At<T>(string name) where T : RandomVehicleSpawnPoint =>
    [
        Do(() => World.FindByTag(Tags.Player)!.Transform.Position = Point<T>().Position + new Vector3(4, 0.2f, 9)), Wait(2.5f),
        Do(() => Watching.From(Point<T>().Position + new Vector3(7, 4, 13), 208, 10)), Wait(0.1f), Picture(name),
    ];

    static Transform Point<T>() where T : RandomVehicleSpawnPoint => World.Find<T>()!.Transform;
}
