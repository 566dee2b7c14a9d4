namespace App.Spawn;

/// <summary>
/// The city's own vehicles, driven, ridden or parked. Those that have left the player's surroundings are mended and wait here for
/// their next use; only what was stolen, burns or has lost a part makes room for a new one.
/// </summary>
public sealed class VehiclePool : Component
{
    /// <summary>Made before the first drives past: some common cars, and of what is seen now and then one or two.</summary>
    public VehicleCategory[] readyFromTheStart =
    [
        .. Enumerable.Repeat(VehicleCategory.CommonCar, 8), VehicleCategory.PoliceCar, VehicleCategory.TaxiCar, VehicleCategory.Motorbike,
        VehicleCategory.Bicycle, VehicleCategory.Gyroboard, VehicleCategory.Skateboard, VehicleCategory.Skateboard,
        VehicleCategory.AmbulanceCar, VehicleCategory.GarbageTruckCar, VehicleCategory.FiretruckCar,
    ];

    readonly List<FragmentablePart> windows = new(16);
    readonly List<Poolable> marks = new(16);
    readonly List<PrefabsManager.Data> choices = new(32);
    readonly Predicate<PrefabsManager.Data> isMissing;
    SmartPooler? pooler;
    PrefabsManager? prefabs;
    int made;

    public VehiclePool() => isMissing = data => !data.Prefab.Exists() || Pooler.OrNull()?.HasWaiting(data.Prefab) != true;

    SmartPooler? Pooler => pooler.OrNull() ?? (pooler = ServiceLocator.Get<SmartPooler>());

    PrefabsManager? Prefabs => prefabs.OrNull() ?? (prefabs = ServiceLocator.Get<PrefabsManager>());

    /// <summary>One a frame, so that none gets long.</summary>
    protected override void OnFrame()
    {
        if (made < readyFromTheStart.Length)
            Chance.Aside(made, MakeReady);
        else
            Enabled = false;
    }

    /// <summary>Any template of the category, but one of which a vehicle waits here if there is such a one.</summary>
    public SceneObject? Draw(VehicleCategory category)
    {
        if (!Prefabs.Exists())
            return null;
        Prefabs.GetVehicles(category, choices);
        choices.RemoveAll(isMissing);
        var drawn = choices.Count > 0 ? Chance.Of(choices).Prefab : Prefabs.GetRandomVehicle(category);
        choices.Clear();
        return drawn;
    }

    /// <summary>A whole one, at rest and without a driver.</summary>
    public SceneObject Take(SceneObject template, Vector3 position, Quaternion rotation)
    {
        if (!Pooler.Exists())
            return template.Instantiate(position, rotation);
        var vehicle = Pooler.Pop(template, position, rotation);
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

    void MakeReady()
    {
        if ((Prefabs.OrNull()?.GetRandomVehicle(readyFromTheStart[made++])).OrNull() is { } template)
            TakeBack(Take(template, Transform.Position, Quaternion.Identity).Find<VehicleComponents>()!);
    }

    static bool IsWorthMending(VehicleComponents vehicle) => vehicle.Object.Name != VehicleComponents.Stolen
        && !vehicle.Driver.Exists() && !vehicle.Passenger.Exists() && vehicle.doorReservator.OrNull()?.Reserved != true
        && vehicle.Find<CrewVehicleAI>().OrNull()?.IsAwaitingCrew != true
        && vehicle.Find<FireManager>().OrNull()?.IsInFire != true
        && vehicle.health.OrNull() is null or { IsSquashed: false } && vehicle.health.OrNull()?.Dead() != true && HasAllPanels(vehicle);

    static bool HasAllPanels(VehicleComponents vehicle)
    {
        if (vehicle.TryFind(out DeformationController? damage))
            foreach (var part in damage.GetDeformables())
                if (!part.Exists() || !part.Object.IsBelow(vehicle.Object))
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
