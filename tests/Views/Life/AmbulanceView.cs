using App;
using App.AI;
using App.Core;
using App.Player;
using App.Spawn;
using App.Traffic;
using App.Util;
using App.Vehicles;
using Views.Effects;

namespace Views.Life;

/// <summary>Somebody lies on the avenue's pavement, before the park: an ambulance comes, its paramedic kneels
/// down, and both go on. Nobody else drives.</summary>
public sealed class AmbulanceView : View
{
    /// <summary>The hero stays at the gate, out of the picture.</summary>
    static readonly Vector3 fromGate = new(7.6f, 0, -34);

    Health? victim;
    SceneObject? medic, ambulance;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(2), Do(Prepare), Wait(1), Do(Strike), Await(() => medic.Exists() && !medic.Parent.Exists()), Do(Look), Wait(0.1f),
        Film("way", 6, 0.8f),
        Await(() => medic.Exists() && medic.Find<PlayerAnimatorHandler>()!.Rescue), Wait(1), Picture("kneels"), Film("rescue", 8, 1.8f),
    ];

    /// <summary>The pictures show what came of it.</summary>
    static Step Await(Func<bool> condition) => stage =>
    {
        for (var waited = 0f; !condition() && waited < 60; waited += 0.2f)
            stage.Play(0.2f);
    };

    void Prepare()
    {
        var place = World.FindByTag(Tags.Player)!.Transform.Position + fromGate;
        World.Find<VehicleSpawner>()!.Enabled = false;
        victim = World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, place, isWalking: true, force: true).OrNull()?.Find<Health>();
        if (NearestLane.Find(place, 60) is not var (_, lane)
            || World.Find<EnemyPooler>()!.Pop(EnemyType.Rescuer).OrNull() is not { } rescuer)
            return;
        var ((start, segment), (next, _)) = (lane.GetPosition(5), lane.GetPosition(6));
        var ambulance = Resources.Load<SceneObject>("Vehicles/ambulance")!.Instantiate(start, Maths.LookRotation(next - start))
            .Find<VehicleComponents>()!;
        this.ambulance = ambulance.Object;
        ambulance.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
        rescuer.Find<NavigationAgent>()!.Enabled = false;
        rescuer.FindBelow<CrewAIModule>(includeInactive: true)!.MyVehicle = ambulance;
        rescuer.Find<CarDriver>()!.RunDirectlySitting(ambulance);
        ambulance.vehicleModesHandler!.SetMode(VehicleMode.AI);
        medic = rescuer.Object;
    }

    void Strike()
    {
        victim.OrNull()?.Kill(DamageTypes.Punch, null);
        // Nobody takes the hero for the one who did it.
        Want(stars: 0);
    }

    /// <summary>Over the victim towards the ambulance.</summary>
    void Look()
    {
        if (!victim.Exists() || !ambulance.Exists())
            return;
        var lying = victim.GetTargetBone().Position;
        var way = Maths.SafeNormalize(Maths.Flat(ambulance.Transform.Position - lying));
        Watching.From(lying - way * 5.5f + Vector3.Cross(Vector3.UnitY, way) * 1.5f + new Vector3(0, 2.2f, 0),
            MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees - 6, 11);
    }
}
