namespace App.Vehicles;

/// <summary>The room before a dumpster in which trucks line up with it.</summary>
public sealed class GarbageTruckDetectionController : GarbageTruckZone
{
    ContainerParameters containerParameters = null!;
    GarbageTruckManager? garbagetruckManager;

    protected override void OnCreated() => containerParameters = FindAbove<ContainerParameters>()!;

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Release();
    }

    protected override void OnTruckEntered(GarbageTruckManager truck)
    {
        truck.EnterDumpsterArea();
        if (containerParameters.IsFull && !containerParameters.PhysicActivated)
            (garbagetruckManager, truck.InDumpsterArea) = (truck, true);
    }

    protected override void OnTruckLeft(GarbageTruckManager truck)
    {
        if (garbagetruckManager == truck)
            Release();
        truck.LeaveDumpsterArea();
    }

    void Release()
    {
        if (garbagetruckManager.Exists())
            garbagetruckManager.InDumpsterArea = false;
        garbagetruckManager = null;
    }
}
