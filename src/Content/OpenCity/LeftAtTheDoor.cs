using App.Minigames.TriggerZones;
using Content.City.Plan;
using Content.Vehicles.Aircraft;

namespace Content.OpenCity;

/// <summary>
/// What the hero leaves in the city while he is elsewhere: the vehicle that he came in, as it was, and how much he is wanted.
/// It is set down after him, and before the parking places fill. Whoever went off from its wheel, or would stand in it, comes out
/// beside it.
/// </summary>
[CreationOrder(WakeOrder.Arrivals)]
sealed class LeftAtTheDoor : Component
{
    /// <summary>Metres from the door up to which he sees it there.</summary>
    const float InSight = 80;

    /// <summary>Metres from its own place: farther off, the city fills that anew, and the two stand clear of each other.</summary>
    const float Near = 30;

    /// <summary>Seconds until it stands on its wheels and can be dented.</summary>
    const float Settling = 0.2f;

    /// <summary>Metres from the vehicle's door to where he stands.</summary>
    const float FewSteps = 8;

    sealed record Ride(VehicleSettingsItem Kind, Vector3 Position, Quaternion Rotation, VehicleWear Wear, bool WasDriven);

    static readonly Kept<(float Crime, Ride? Ride)> left = new(static () => default);

    VehicleComponents? last;

    static CrimeManager? Law => ServiceLocator.Get<CrimeManager>();

    protected override void OnCreated()
    {
        ServiceLocator.SubscribeMessage(MessageID.Player.VehicleEnter, this, (_, vehicle) => last = vehicle as VehicleComponents);
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, Remember);
    }

    protected override void OnFirstFrame()
    {
        var (crime, ride) = left.Value;
        left.Value = default;
        // Whoever comes from the menu begins anew.
        if (SaveEnterPoint.LastUsedTeleport?.to.sceneType != SceneType.Game)
            return;
        Law.OrNull()?.SetCrime(crime);
        if (ride is not null)
            SetDown(ride);
    }

    void Remember() => left.Value = (Law.OrNull()?.CriminalityValue ?? 0,
        last.Exists() && last.Settings is { } kind && StaysHere(last)
            ? new(kind, last.Transform.Position, last.Transform.Rotation, new(last), IsDriven(last)) : null);

    static bool IsDriven(VehicleComponents vehicle) => vehicle.Driver == ServiceLocator.GetPlayerModel().Transform;

    /// <summary>
    /// Not what burns or drives off or was lent for an errand, nor what would stand there twice, as it has a place of its own.
    /// </summary>
    bool StaysHere(VehicleComponents vehicle)
    {
        var place = vehicle.Transform.Position;
        var isDriven = IsDriven(vehicle);
        return vehicle.type != VehicleType.Train
            && Vector3.Distance(place, ServiceLocator.GetPlayerModel().Transform!.Position) < InSight
            && (isDriven || !vehicle.Driver.Exists()) && vehicle.health.OrNull()?.Dead() != true
            && !(vehicle.TryFind(out VehicleExplosion? fire) && fire.IsInFire)
            && !vehicle.IsAskedFor
            && !World.FindAll<GarageManager>().Exists(garage => garage.Keeps(vehicle))
            && (isDriven || !World.FindAll<CarSpawnPoint>().Exists(
                point => point.Vehicle == vehicle.Object && point.VehicleID != "" && Vector3.Distance(place, point.Position) < Near));
    }

    void SetDown(Ride ride)
    {
        var (place, rotation) = PoseOf(ride);
        if (ride.Kind.type == VehicleType.Airplane)
            AirplaneController.ClearStand(place);
        // The city would park another tank beside the one that he has moved a little.
        if (ride.Kind.type == VehicleType.Tank)
            foreach (var stand in World.FindAll<TankSpawnPoint>().Where(stand => Vector3.Distance(stand.Position, place) < Near))
                stand.Object.Active = false;
        var template = ServiceLocator.Get<PrefabsManager>(showError: true)!.GetVehicle(ride.Kind);
        if (ServiceLocator.Get<VehicleSpawner>(showError: true)!.SpawnVehicle(place, template).OrNull() is not { } vehicle)
            return;
        last = vehicle.Find<VehicleComponents>();
        last!.MarkStolen();
        ClearAway(last, rotation);
        vehicle.Transform.Rotation = rotation;
        foreach (var resident in World.FindAll<ComesRound>())
            resident.TakePlace();
        var way = ride.WasDriven && last.handleTrigger.Exists() ? last.handleTrigger : ServiceLocator.GetPlayerModel().Transform!;
        // Rather away from the vehicle than past it.
        PlayerSpawnPointManager.Instance.SetPlayerPosition(PhysicsUtils.RoomToStand(way.Position,
            Maths.SafeNormalize(Maths.Flat(way.Position - place)), FewSteps, Layers.Mask(Layers.Enemy)));
        Invoke(() => ride.Wear.PutOn(last), Settling);
    }

    /// <summary>What he has driven down stands again, as all of the city does, and would throw his vehicle off its place.</summary>
    /// <param name="vehicle">Not turned yet, so that the boxes around its parts are tight.</param>
    /// <param name="rotation">That it will have.</param>
    static void ClearAway(VehicleComponents vehicle, Quaternion rotation)
    {
        // Metres. What it only leans on stays.
        const float Touch = 0.02f;
        var (place, found) = (vehicle.Transform.Position, new List<Collider>());
        foreach (var part in vehicle.FindAllBelow<Collider>().Where(static part => part.Enabled && !part.isTrigger))
        {
            PhysicsQuery.OverlapBox(place + Vector3.Transform(part.Bounds.Center - place, rotation),
                part.Bounds.Extents - new Vector3(Touch), rotation, found, triggers: Triggers.Ignore);
            foreach (var thing in found)
                if (thing.Find<ContainerParameters>().OrNull() is { } dumpster)
                    dumpster.Object.Active = false;
                else if (thing.Find<IBreakableProp>().Exists() || thing.Find<DestroyableVegetation>().Exists())
                    thing.Object.DestroyNow();
        }
    }

    /// <summary>Nobody holds an aircraft in the air any more: it stands on what lies below, or on the next shore.</summary>
    static (Vector3 Place, Quaternion Rotation) PoseOf(Ride ride)
    {
        // Metres.
        const float Step = 10, Clearance = 0.3f;
        if (ride.Kind.type is not (VehicleType.Helicopter or VehicleType.Airplane))
            return (ride.Position, ride.Rotation);
        var above = ride.Position with { Y = MathF.Max(ride.Position.Y, 0) + 1 };
        var inland = CityLayout.Place(PlaceKind.HeroStart).Position with { Y = above.Y };
        RayHit ground;
        while (!PhysicsQuery.Ray(above, -Vector3.UnitY, out ground, above.Y - CityPlan.SeaLevel,
            Layers.Mask(Layers.Ground, Layers.Climbable), Triggers.Ignore) || ground.Point.Y < CityPlan.SeaLevel / 2)
            above = Maths.MoveTowards(above, inland, Step);
        // An empty helicopter stays where it is put.
        var height = ride.Kind.type == VehicleType.Airplane ? Clearance - PlaneModel.Ground : 0;
        return (ground.Point + Vector3.UnitY * height, Maths.LookRotation(Maths.Flat(Vector3.Transform(Vector3.UnitZ, ride.Rotation))));
    }
}
