namespace App.Spawn;

/// <summary>
/// The city's own vehicles, driven, ridden or parked. Those that have left the player's surroundings are mended and wait here for
/// their next use; only what was stolen, burns or has lost a part makes room for a new one.
/// </summary>
public sealed class VehiclePool : Component
{
    /// <summary>So many of each kind never park. Else only buses would drive, for which there is no place at the kerb.</summary>
    const int KeptForTraffic = 2;

    readonly List<FragmentablePart> windows = new(16);
    readonly List<Poolable> marks = new(16);
    readonly List<PrefabsManager.Data> choices = new(32);
    SmartPooler? pooler;
    PrefabsManager? prefabs;
    VehicleStock? stock;

    SmartPooler? Pooler => pooler.OrNull() ?? (pooler = ServiceLocator.Get<SmartPooler>());

    PrefabsManager? Prefabs => prefabs.OrNull() ?? (prefabs = ServiceLocator.Get<PrefabsManager>());

    protected override void OnCreated() => stock = ServiceLocator.Get<VehicleStock>();

    /// <summary>
    /// Any template of the category of which a vehicle waits here. Without such a one, null for whoever can do without, as long as
    /// the city has its stock.
    /// </summary>
    /// <param name="kept">So many of each kind have to stay.</param>
    public SceneObject? Draw(VehicleCategory category, bool isNeeded = false, int kept = 0)
    {
        if (!Prefabs.Exists())
            return null;
        Prefabs.GetVehicles(category, choices);
        for (var i = choices.Count - 1; i >= 0; i--)
            if (!choices[i].Prefab.Exists() || Pooler.OrNull()?.HasWaiting(choices[i].Prefab!, kept + 1) != true)
                choices.RemoveAt(i);
        var drawn = choices.Count > 0 ? Chance.Of(choices).Prefab
            : isNeeded || stock.OrNull()?.Covers(category) != true ? Prefabs.GetRandomVehicle(category) : null;
        choices.Clear();
        return drawn;
    }

    /// <summary>One would not have to be made.</summary>
    public bool HasWaiting(SceneObject template) => Pooler.OrNull()?.HasWaiting(template) == true;

    /// <summary>To park: of the category, or of the first of these others of which the traffic can spare one.</summary>
    public SceneObject? DrawSpare(VehicleCategory category, ReadOnlySpan<VehicleCategory> others)
    {
        var wanted = Draw(category, kept: KeptForTraffic);
        if (wanted.Exists() && HasWaiting(wanted))
            return wanted;
        foreach (var other in others)
            if (Draw(other, kept: KeptForTraffic).OrNull() is { } drawn && HasWaiting(drawn))
                return drawn;
        return wanted;
    }

    /// <summary>A whole one, at rest and without a driver.</summary>
    public SceneObject Take(SceneObject template, Vector3 position, Quaternion rotation)
    {
        if (!Pooler.Exists())
            return template.Instantiate(position, rotation);
        var isNew = !Pooler.HasWaiting(template);
        var vehicle = Pooler.Pop(template, position, rotation);
        if (isNew && vehicle.TryFind(out VehicleComponents? hub))
            MakeRoomForPeople(hub);
        if (vehicle.TryFind(out Body? body))
            body.Velocity = body.AngularVelocity = default;
        return vehicle;
    }

    /// <summary>False when it can't be used again, or is nobody's from here.</summary>
    public bool TakeBack(VehicleComponents vehicle)
    {
        if (!vehicle.TryFind(out Poolable? poolable) || !IsWorthMending(vehicle))
            return false;
        Mend(vehicle);
        poolable.Push();
        return true;
    }

    /// <summary>A new one that is only parked at first may be driven later, in the middle of the traffic.</summary>
    internal static void MakeRoomForPeople(VehicleComponents vehicle)
    {
        PhysicsRehearsal.Meet(vehicle.Object);
        vehicle.Object.ExpectChildren(4);
        vehicle.sitPoint.OrNull()?.Object.ExpectChildren(1);
        vehicle.passengerSitPoint.OrNull()?.Object.ExpectChildren(1);
        // Its other colliders and whoever steers it then are known, too.
        if (vehicle.streetVehicleModesHelper.OrNull() is not { } modes)
            return;
        modes.SetAIState();
        PhysicsRehearsal.Meet(vehicle.Object);
        modes.SetEmptyStanding();
    }

    static bool IsWorthMending(VehicleComponents vehicle) => !vehicle.IsStolen
        && !vehicle.Driver.Exists() && !vehicle.Passenger.Exists() && vehicle.doorReservator.OrNull()?.Reserved != true
        && vehicle.Find<CrewVehicleAI>().OrNull()?.IsAwaitingCrew != true
        && vehicle.Find<FireManager>().OrNull()?.IsInFire != true
        && vehicle.health.OrNull() is null or { IsSquashed: false } && vehicle.health.OrNull()?.Dead() != true && HasAllPanels(vehicle);

    /// <summary>Or can have them back: nobody sees those that lie in the street go.</summary>
    static bool HasAllPanels(VehicleComponents vehicle)
    {
        if (vehicle.TryFind(out DeformationController? damage))
            foreach (var part in damage.GetDeformables())
                if (!part.Exists() || part.Object.ActiveInHierarchy && !part.Object.IsBelow(vehicle.Object)
                    && PlayerView.Sees(part.Transform.Position))
                    return false;
        return true;
    }

    void Mend(VehicleComponents vehicle)
    {
        vehicle.Repair();
        vehicle.FindAllBelow(windows, includeInactive: true);
        foreach (var window in windows)
            window.Renew();
        windows.Clear();
        // Bullet holes, cracks, what sticks to it.
        vehicle.FindAllBelow(marks);
        foreach (var mark in marks)
            if (mark.Object != vehicle.Object)
                mark.Push();
        marks.Clear();
    }
}
