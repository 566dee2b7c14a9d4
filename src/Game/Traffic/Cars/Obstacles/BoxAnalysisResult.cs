namespace App.Traffic;

/// <summary>What a car's sensor found in its way. One list is filled again and again.</summary>
public sealed class BoxAnalysisResult
{
    const int MostVehicles = 4;

    readonly List<SceneObject> vehicles = new(MostVehicles);
    bool hitUnknown;

    public List<SceneObject> Vehicles => vehicles;

    public int VehicleCount => vehicles.Count;

    public void Clear()
    {
        vehicles.Clear();
        hitUnknown = false;
    }

    public void AddVehicle(SceneObject root)
    {
        if (vehicles.Count < MostVehicles)
            vehicles.Add(root);
    }

    /// <summary>Something that is neither a vehicle nor a person.</summary>
    public void MarkUnknown() => hitUnknown = true;

    public bool HitVehicle(SceneObject root) => vehicles.Contains(root);

    /// <summary>Something will not go away by itself.</summary>
    public bool HitImobileObstacle(SceneObject car)
    {
        if (hitUnknown)
            return true;
        foreach (var vehicle in vehicles)
            if (vehicle.Exists() && IsImobile(vehicle, car))
                return true;
        return false;
    }

    /// <summary>Nobody of the city's drives it, it can't move, or it waits for the very car that asks.</summary>
    static bool IsImobile(SceneObject vehicle, SceneObject car) =>
        vehicle.Find<VehicleComponents>().OrNull() is not { } hub || !hub.Driver.Exists() || hub.Driver.Object.Tag == Tags.Player
        || hub.vehicleStuckManager.OrNull() is { } stuck && (stuck.Imobile() || stuck.IsBlockedBy(car));
}
