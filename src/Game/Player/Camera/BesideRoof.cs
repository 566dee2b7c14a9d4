using App.Vehicles;

namespace App.Player;

/// <summary>
/// Whoever has got out of a high vehicle is seen from farther away until he is clear of it, or its roof would fill half the picture. Then
/// that looks ahead, as on foot, unless he has turned it himself.
/// </summary>
sealed class BesideRoof(CameraRigController rig, RigMotor main)
{
    /// <summary>Metres behind him, from the vehicle to where he is clear of it, and by which it then comes nearer in a second.</summary>
    const float Distance = 8, Clear = 4.5f, Nearing = 4;

    /// <summary>Degrees that it looks down in the end, and by which it rises in a second.</summary>
    const float Pitch = 8, Rising = 20;

    readonly float usual = main.Distance;
    Transform? vehicle;
    bool hasLooked;

    public void Begin(VehicleComponents? left)
    {
        (vehicle, hasLooked) = (left.OrNull()?.cameraViewSetting is { rise: > 0 } ? left!.Transform : null, false);
        main.Distance = vehicle.Exists() ? Distance : usual;
    }

    public void Update(Vector3 hero, bool looksAround)
    {
        hasLooked |= looksAround;
        if (vehicle.Exists() && Vector3.Distance(vehicle.Position, hero) > Clear)
        {
            vehicle = null;
            if (!hasLooked)
                main.SetTarget(rig.Yaw, Pitch, Rising);
        }
        if (!vehicle.Exists())
            main.Distance = Maths.MoveTowards(main.Distance, usual, Nearing * Time.Delta);
    }
}
