namespace Game.Tests.Player.Cameras;

/// <summary>
/// Tells when the picture jumps: from one frame to the next the camera goes no further than the hero, the player's look around and a
/// little catching up carry it. Only a wall that comes between brings it close at once, and past a vehicle behind the hero it never goes
/// gently.
/// </summary>
sealed class JumpWatch
{
    /// <summary>Metres in a frame: back out after a wall, and behind steps up and down.</summary>
    const float CatchingUp = 0.45f;

    /// <summary>Metres from the hero to the camera where nothing is in the way, with its shoulder.</summary>
    const float Arm = 5;

    /// <summary>Metres from a vehicle's middle.</summary>
    const float Beside = 1;

    CameraRigController? rig;
    Vector3 place, hero, ahead;
    float free;
    bool isOn;

    public void Begin()
    {
        if (!rig.Exists())
            rig = World.Find<CameraRigController>();
        isOn = IsCarried(rig);
        if (isOn)
            (place, ahead, hero, free) = (rig!.Transform.Position, rig.Transform.Forward, rig.Anchor!.Goal, rig.FreeDistance);
    }

    /// <summary>What it did, if it jumped.</summary>
    public string? Find()
    {
        if (!isOn || !IsCarried(rig))
            return null;
        var way = Vector3.Distance(rig!.Transform.Position, place);
        var carried = Vector3.Distance(rig.Anchor!.Goal, hero) + Vector3.Distance(rig.Transform.Forward, ahead) * Arm
            + MathF.Max(0, free - rig.FreeDistance);
        return way > carried + CatchingUp && !PassesVehicle(place, rig.Transform.Position)
            ? $"Jumps {way:0.00} m from {place} to {rig.Transform.Position}, where {carried:0.00} m would do." : null;
    }

    static bool PassesVehicle(Vector3 from, Vector3 to) => World.FindAll<VehicleComponents>().Exists(vehicle =>
        Vector3.Distance(vehicle.Transform.Position, (from + to) / 2) < Vector3.Distance(from, to) / 2 + Beside);

    /// <summary>Other cameras cut as they like.</summary>
    static bool IsCarried(CameraRigController? rig) => rig.Exists() && rig.IsActiveAndEnabled && rig.Anchor.Exists();
}
