namespace App.Vehicles;

/// <summary>What a vehicle has been through and how it is painted, for another one of its kind that takes its place.</summary>
public sealed class VehicleWear
{
    readonly float health;
    readonly (Material? Paint, Mesh? Number) look;

    /// <summary>Of an aeroplane, which nothing dents: its paint is part of it.</summary>
    readonly Mesh? hull;
    readonly Vector3[]?[] dents;
    readonly bool[] brokenWindows;

    public VehicleWear(VehicleComponents vehicle)
    {
        health = vehicle.health.OrNull()?.GetCurrentHealth() ?? 1;
        look = vehicle.FindBelow<VehiclePaint>().OrNull()?.Look ?? default;
        hull = vehicle.type == VehicleType.Airplane ? vehicle.Find<MeshRenderer>().OrNull()?.mesh : null;
        dents = [.. PartsOf(vehicle).Select(static part => part.Exists() ? part.Dents : null)];
        brokenWindows = [.. WindowsOf(vehicle).Select(static window => !window.Object.Active)];
    }

    /// <summary>After its first frame: what the dents bend further is compared with the whole vehicle.</summary>
    public void PutOn(VehicleComponents vehicle)
    {
        vehicle.health.OrNull()?.ResetHealth(health);
        vehicle.FindBelow<VehiclePaint>().OrNull()?.Look = look;
        if (hull is not null)
            vehicle.Find<MeshRenderer>().OrNull()?.mesh = hull;
        // At another quality it has other parts.
        foreach (var (part, form) in PartsOf(vehicle).Zip(dents))
            if (form is not null)
                part.Dents = form;
        // Those on a lost door are lost with it, and nobody can tell which the others were.
        var windows = WindowsOf(vehicle);
        if (windows.Count != brokenWindows.Length)
            return;
        for (var i = 0; i < windows.Count; i++)
            if (brokenWindows[i])
                windows[i].Disintegrate();
    }

    static List<ImpactDeformable> PartsOf(VehicleComponents vehicle) =>
        vehicle.Find<DeformationController>().OrNull()?.GetDeformables() ?? [];

    static List<FragmentablePart> WindowsOf(VehicleComponents vehicle) =>
        vehicle.FindAllBelow<FragmentablePart>(includeInactive: true);
}
