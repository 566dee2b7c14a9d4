namespace App.Spawn;

/// <summary>
/// The city's own vehicles, driven, ridden or parked. Those that have left the player's surroundings are mended and wait here for
/// their next use; only what was stolen, burns or has lost a part makes room for a new one.
/// </summary>
public sealed class VehiclePool : Component, IFirstFilling
{
    /// <summary>
    /// Made before the first drives past: as many as are ever out at the same time, and some for those that are lost. Small computers
    /// make the first of them only.
    /// </summary>
    public VehicleCategory[] readyFromTheStart =
    [
        .. Enumerable.Repeat<VehicleCategory[]>(
        [
            .. Enumerable.Repeat(VehicleCategory.CommonCar, 6), .. Enumerable.Repeat(VehicleCategory.SportCar, 3),
            VehicleCategory.TaxiCar, VehicleCategory.TaxiCar, VehicleCategory.PoliceCar, VehicleCategory.Motorbike,
            VehicleCategory.Bicycle, VehicleCategory.Gyroboard, VehicleCategory.Skateboard, VehicleCategory.AmbulanceCar,
            VehicleCategory.GarbageTruckCar, VehicleCategory.FiretruckCar,
        ], 6).SelectMany(static round => round),
    ];

    /// <summary>The traffic for which all of them are made.</summary>
    const float FullTraffic = 22;

    /// <summary>Frames for which a new one is out, so that it finds all that it needs.</summary>
    const int FirstOuting = 3;

    /// <summary>Vehicles a frame while nobody sees the world.</summary>
    const int Haste = 3;

    /// <summary>Most that are out at a time.</summary>
    const int Birthplaces = (FirstOuting + 1) * Haste + 1;

    /// <summary>Out at sea, high above the water, where nobody is.</summary>
    static readonly Vector3 birthplace = new(-1300, 400, -1300);

    readonly Queue<VehicleComponents> outside = new(Birthplaces);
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

    public bool IsFilled => !Enabled;

    /// <summary>One a frame once the player looks, so that none gets long.</summary>
    protected override void OnFrame()
    {
        var atOnce = LoadingScreen.CoversWorld ? Haste : 1;
        for (var i = 0; i < atOnce && Enabled; i++)
            Fill(FirstOuting * atOnce);
    }

    void Fill(int mostOutside)
    {
        var isDone = made >= readyFromTheStart.Length * TrafficShare();
        if (!isDone)
            Chance.Aside(made, MakeReady);
        if (outside.Count > (isDone ? 0 : mostOutside))
            TakeBack(outside.Dequeue());
        Enabled = !isDone || outside.Count > 0;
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

    /// <summary>One that waits, of the first of these categories that has any; else a new one of the first.</summary>
    public SceneObject? DrawAny(ReadOnlySpan<VehicleCategory> categories)
    {
        foreach (var category in categories)
            if (Draw(category).OrNull() is { } drawn && Pooler.OrNull()?.HasWaiting(drawn) == true)
                return drawn;
        return Draw(categories[0]);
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

    static float TrafficShare() =>
        ServiceLocator.Get<QualitySchemeManager>().OrNull()?.GetScheme().vehicleSpawn.maxVehicleCount1 / FullTraffic ?? 1;

    void MakeReady()
    {
        var category = readyFromTheStart[made++];
        if ((Prefabs.OrNull()?.GetRandomVehicle(category)).OrNull() is not { } template)
            return;
        var vehicle = Take(template, birthplace + Vector3.UnitX * (made % Birthplaces * 20), Quaternion.Identity);
        outside.Enqueue(vehicle.Find<VehicleComponents>()!);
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
