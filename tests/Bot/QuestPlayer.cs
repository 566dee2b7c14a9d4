using App.Interaction;

namespace Bots;

/// <summary>
/// Does what a quest wants, whatever it is: each moment he is where something is to be done, and does it with his own hands, his
/// car or whatever is at hand. He doesn't tire and doesn't get lost.
/// </summary>
public sealed class QuestPlayer
{
    /// <summary>Beside somebody or something, in metres.</summary>
    const float Beside = 1.3f;

    static QuestManager Manager => World.Find<QuestManager>()!;

    static PlayerModel Hero => ServiceLocator.GetPlayerModel();

    static SceneObject Self => Hero.HeroObject!;

    static ObjectiveData Shared => Manager.CurrentQuest!.ObjectiveData;

    /// <summary>Where the game shows him the way.</summary>
    public static Vector3 Goal => ((INavigationItem)Manager.CurrentQuest!.CurrentObjective!).Position;

    /// <summary>Where something is to be done. What lies on a roof has its sign on the ground below, in the middle of the house.</summary>
    public static Vector3 Place =>
        Manager.CurrentQuest!.CurrentObjective!.FindBelow<CollectableItem>().OrNull()?.Transform.Position ?? Goal;

    /// <summary>One moment of it; a quarter of a second is a good one.</summary>
    public static void Play()
    {
        Hero.Health!.ResetHealth(1);
        var step = Manager.CurrentQuest.OrNull()?.CurrentObjective;
        if (Read() || !step.Exists() || !step.IsActive)
            return;
        switch (step)
        {
            case ObjectiveTalkTo: Talk(); break;
            case ObjectiveCollect: Stand(Place); break;
            case ObjectiveDestroyBreakableItems breaking: breaking.targetsContainer!.FindAllBelow<BreakableItem>()
                .Find(static thing => !thing.Find<Body>().Exists()).OrNull()
                ?.DestroyByForce(Vector3.UnitY * 300, 0); break;
            case ObjectiveNPCAttack fight: Beat(fight.npc.Select(static person => person.OrNull()?.Find<Health>())); break;
            case ObjectiveKillTarget: Beat(World.FindAll<AITransitions>().Where(mind => mind.Blackboard.AssignedObjective == step)
                .Select(static mind => mind.Object.Root.Find<Health>())); break;
            case ObjectiveKillBoss: Beat([World.Find<BossManager>()!.Boss.OrNull() is { Object.Active: true } boss ? boss.Health : null]);
            break;
            case ObjectiveUseVehicle: GetIn(Shared.Vehicle); break;
            case ObjectiveDestroyVehicle: Beat(World.FindAll<VehicleComponents>()
                .Where(static vehicle => Vector3.Distance(vehicle.Transform.Position, Goal) < 1)
                .Select(static vehicle => vehicle.health)); break;
            case ObjectiveBuy purchase: purchase.itemToBuy!.Buy(); break;
            case ObjectiveEarnMoney: Work(); break;
            case ObjectiveGarage storing: Store(storing.garage!.Transform); break;
            case ObjectiveDeliverVehicle delivery: Deliver(delivery); break;
            case ObjectiveFollowVehicle: Stand(Goal - Shared.Vehicle!.Transform.Forward * 12); break;
            case ObjectiveDriveTo or ObjectivePickupPassenger or ObjectiveDropOffPassenger when Shared.Vehicle.Exists(): Drive(); break;
            case ObjectiveWaitForSeconds: break;
            default: Stand(Goal); break;
        }
    }

    /// <summary>Goes through what stands on the screen; answers whether there was something.</summary>
    static bool Read()
    {
        if (!InputUtils.GetIsGamePaused())
            return false;
        World.Find<ViewsManager>()!.ShowLastGameplayView();
        return true;
    }

    static void Talk()
    {
        if (!Shared.NPC.Exists())
            return;
        var person = Shared.NPC.Transform;
        if (Vector3.Distance(person.Position, Hero.Transform!.Position) > Beside * 1.5f)
            Stand(person.Position + person.Forward * Beside);
        else if (Hero.PlayerMonitor!.InteractiveObjectSensor.InteractiveObject.OrNull() is { } near && near.Object == person.Object)
            near.Interact();
    }

    static void Beat(IEnumerable<Health?> enemies)
    {
        if (enemies.FirstOrDefault(static enemy => enemy.OrNull()?.Dead() == false).OrNull() is { } enemy)
            enemy.ApplyDamage(enemy.MaxHealth, DamageTypes.Explosion, Self);
    }

    static void GetIn(VehicleComponents? vehicle)
    {
        if (vehicle.Exists() && !vehicle.Driver.Exists())
            VehicleDrivers.Of(Hero.Transform!, vehicle.type)!.RunDirectlySitting(vehicle);
    }

    /// <summary>Stops where he is wanted, and waits there for whoever gets in or out.</summary>
    static void Drive()
    {
        const float Reach = 5, Length = 2.5f;
        var vehicle = Shared.Vehicle!;
        GetIn(vehicle);
        var pickup = Manager.CurrentQuest!.CurrentObjective as ObjectivePickupPassenger;
        if (!vehicle.TryFind(out Body? body)
            || Vector3.Distance(Maths.Flat(vehicle.Transform.Position), Maths.Flat(Goal)) < (pickup.OrNull()?.stopDistance ?? Reach))
            return;
        // Neither on top of whoever waits there nor of what stands beside him.
        var place = !pickup.Exists() ? Goal : PhysicsUtils.GetValidSpherePosition(Goal, vehicle.Transform.Forward, Length,
            startDistance: Length + 1, pickup.stopDistance, scanAngle: 30, Layers.Seen & ~Layers.Mask(Layers.Ground, Layers.Road));
        vehicle.Transform.Position = place + Vector3.UnitY * 0.4f;
        body.Velocity = body.AngularVelocity = Vector3.Zero;
    }

    /// <summary>Leaves it in the middle of the garage and goes away, so that the door closes.</summary>
    static void Store(Transform garage)
    {
        var (vehicle, inside) = (Shared.Vehicle!, garage.TransformPoint(new(0, 0.3f, 5.3f)));
        if (Vector3.Distance(vehicle.Transform.Position, inside) > 2)
        {
            GetIn(vehicle);
            vehicle.Transform.Position = inside;
        }
        else if (garage.FindBelow<GarageDoors>()!.State == GarageDoorsState.Opened)
            Stand(garage.TransformPoint(new(0, 0, -40)));
    }

    /// <summary>In the zone he gets out, outside he gets in.</summary>
    static void Deliver(ObjectiveDeliverVehicle delivery)
    {
        if ((Hero.PlayerMonitor!.GetVehicle()).OrNull() is { } driven)
        {
            driven.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
            return;
        }
        Hero.RagdollHelper!.Ragdolled = false;
        var wanted = delivery.ShortDecription.Contains("Car") ? "saloon" : "motorbike";
        var place = Goal + Vector3.UnitY * 0.5f;
        var vehicle = World.Find<VehicleSpawner>()!.SpawnVehicle(place, World.Find<PrefabsManager>()!.GetVehicle(wanted))!;
        GetIn(vehicle.Find<VehicleComponents>());
    }

    /// <summary>Brings home what the dispatcher wants.</summary>
    static void Work()
    {
        var jobs = World.Find<MissionManager>()!;
        var key = jobs.StartMission("", null);
        jobs.SetRewards(key, 90);
        jobs.FinishMission(key, success: true);
    }

    static void Stand(Vector3 at)
    {
        if (Vector3.Distance(at, Hero.Transform!.Position) < Beside)
            return;
        if ((Hero.PlayerMonitor!.GetVehicle()).OrNull() is { } vehicle)
            vehicle.KickOffCurrentDriver(relocateCharacter: true, relocateForward: false);
        Hero.RagdollHelper!.Ragdolled = false;
        Hero.Rigidbody!.Velocity = Vector3.Zero;
        Hero.Transform.Position = at + Vector3.UnitY * 0.1f;
    }
}
