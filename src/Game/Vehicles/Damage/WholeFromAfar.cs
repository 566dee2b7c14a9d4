namespace App.Vehicles;

/// <summary>
/// From some metres on, a vehicle is seen in one piece, which is drawn much sooner than its many parts. While somebody uses a door,
/// and from the first dent to its repair, it shows its parts at any distance.
/// </summary>
public sealed class WholeFromAfar : Component, IRepairable
{
    public LodGroup? levels;
    public MeshRenderer? whole;

    VehicleComponents? vehicle;
    bool isDented;

    bool IsDoorUsed => vehicle.Exists()
        && (vehicle.doorReservator.OrNull()?.Reserved == true || vehicle.passengerDoorReservator.OrNull()?.Reserved == true);

    protected override void OnCreated()
    {
        vehicle = Find<VehicleComponents>();
        foreach (var part in Find<DeformationController>().OrNull()?.GetDeformables() ?? [])
            part.OnDeform += NoteDent;
    }

    protected override void OnFrame()
    {
        var isWhole = !isDented && !IsDoorUsed;
        if (whole.Exists() && levels.Exists() && whole.Enabled != isWhole)
            whole.Enabled = levels.Enabled = isWhole;
    }

    public void Repair() => isDented = false;

    void NoteDent(ImpactDeformable part) => isDented |= part.StructuralDamage > 0;
}
