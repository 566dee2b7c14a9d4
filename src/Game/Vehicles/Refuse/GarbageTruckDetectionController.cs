namespace App.Vehicles;

/// <summary>The room before a dumpster in which trucks line up with it.</summary>
public sealed class GarbageTruckDetectionController : GarbageTruckZone
{
    /// <summary>Those that came while the dumpster was full. The city's own truck may stand here beside the player's.</summary>
    readonly List<GarbageTruckManager> trucks = [];

    ContainerParameters containerParameters = null!;

    protected override void OnCreated() => containerParameters = FindAbove<ContainerParameters>()!;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        foreach (var truck in trucks)
            Release(truck);
        trucks.Clear();
    }

    protected override void OnTruckEntered(GarbageTruckManager truck)
    {
        truck.EnterDumpsterArea();
        if (!containerParameters.IsFull || containerParameters.PhysicActivated)
            return;
        trucks.Add(truck);
        truck.Dumpster = containerParameters;
    }

    protected override void OnTruckLeft(GarbageTruckManager truck)
    {
        trucks.Remove(truck);
        Release(truck);
        truck.LeaveDumpsterArea();
    }

    /// <summary>It may already have come to the next one.</summary>
    void Release(GarbageTruckManager truck)
    {
        if (truck.Exists() && truck.Dumpster == containerParameters)
            truck.Dumpster = null;
    }
}
