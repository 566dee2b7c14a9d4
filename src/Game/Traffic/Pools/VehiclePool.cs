namespace App.Spawn;

/// <summary>
/// The traffic's own vehicles. Those that have left the player's surroundings in one piece wait here for their next drive; only
/// what was damaged or stolen makes room for a new one.
/// </summary>
public sealed class VehiclePool : Component
{
    /// <summary>Of common cars, ready before the first drives past.</summary>
    public int readyFromTheStart = 8;

    readonly List<FragmentablePart> windows = new(16);
    SmartPooler? pooler;
    PrefabsManager? prefabs;
    int made;

    protected override void OnFirstFrame()
    {
        pooler = ServiceLocator.Get<SmartPooler>(showError: true);
        prefabs = ServiceLocator.Get<PrefabsManager>();
    }

    /// <summary>One a frame, so that none gets long.</summary>
    protected override void OnFrame()
    {
        if (made < readyFromTheStart)
            Chance.Aside(made++, MakeReady);
        else
            Enabled = false;
    }

    /// <summary>A whole one, at rest and without a driver.</summary>
    public SceneObject Take(SceneObject template, Vector3 position, Quaternion rotation)
    {
        if (!pooler.Exists())
            return template.Instantiate(position, rotation);
        var vehicle = pooler.Pop(template, position, rotation);
        if (vehicle.TryFind(out Body? body))
            body.Velocity = body.AngularVelocity = default;
        return vehicle;
    }

    /// <summary>False when it can't be used again, or is nobody's from here.</summary>
    public bool TakeBack(VehicleComponents vehicle)
    {
        if (!vehicle.TryFind(out Poolable? poolable) || !IsAsNew(vehicle))
            return false;
        poolable.Push();
        return true;
    }

    void MakeReady()
    {
        if ((prefabs.OrNull()?.GetRandomVehicle(VehicleCategory.CommonCar)).OrNull() is { } template)
            TakeBack(Take(template, Transform.Position, Quaternion.Identity).Find<VehicleComponents>()!);
    }

    bool IsAsNew(VehicleComponents vehicle) => vehicle.Object.Name != VehicleComponents.Stolen
        && !vehicle.Driver.Exists() && !vehicle.Passenger.Exists() && vehicle.doorReservator.OrNull()?.Reserved != true
        && vehicle.Find<CrewVehicleAI>().OrNull()?.IsAwaitingCrew != true
        && vehicle.health.OrNull()?.GetCurrentHealth() >= 1 && HasAllPanels(vehicle) && HasAllWindows(vehicle);

    static bool HasAllPanels(VehicleComponents vehicle)
    {
        foreach (var part in vehicle.Find<DeformationController>().OrNull()?.GetDeformables() ?? [])
            if (!part.Exists() || part.StructuralDamage > 0 || !part.Object.IsBelow(vehicle.Object))
                return false;
        return true;
    }

    bool HasAllWindows(VehicleComponents vehicle)
    {
        vehicle.FindAllBelow(windows, includeInactive: true);
        var areWhole = windows.TrueForAll(static window => window.IsWhole);
        windows.Clear();
        return areWhole;
    }
}
