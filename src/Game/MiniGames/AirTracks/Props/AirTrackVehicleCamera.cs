namespace App.AirTracks;

/// <summary>Hangs behind a car in a loop, upside down with it, where the usual camera would lose it.</summary>
[CreationOrder(WakeOrder.Cameras)]
public sealed class AirTrackVehicleCamera : Component
{
    /// <summary>The share of the way to a wall at which it stays, so that it doesn't see into it.</summary>
    const float BeforeWall = 0.9f;

    public int CollisionLayers;

    CameraRigController rigCamera = null!;

    public VehicleComponents? AssignedVehicle { get; private set; }

    public bool IsUsed { get; private set; }

    public void StartController(VehicleComponents vehicle)
    {
        (AssignedVehicle, IsUsed) = (vehicle, true);
        rigCamera.Enabled = false;
    }

    public void StopController()
    {
        if (!IsUsed)
            return;
        (AssignedVehicle, IsUsed) = (null, false);
        rigCamera.Enabled = true;
    }

    protected override void OnCreated() => rigCamera = ServiceLocator.Get<CameraRigController>(showError: true)!;

    protected override void OnLateFrame()
    {
        if (!AssignedVehicle.Exists())
            return;
        var (car, view) = (AssignedVehicle.Transform, AssignedVehicle.cameraViewSetting);
        var pivot = car.Position + car.Up * view.height;
        var place = pivot - car.Forward * view.distance;
        if (PhysicsQuery.Line(pivot, place, out var wall, CollisionLayers, Triggers.Ignore))
            place = Vector3.Lerp(pivot, wall.Point, BeforeWall);
        rigCamera.Transform.SetPose(place, Maths.LookRotation(pivot - place, car.Up));
    }
}
