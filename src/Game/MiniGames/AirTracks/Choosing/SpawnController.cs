namespace App.AirTracks;

/// <summary>Lines up the cars as they stood when the scene began, wherever a track starts, and the hero beside them.</summary>
public sealed class SpawnController : Component
{
    /// <summary>Where the hero stands beside the cars.</summary>
    public SpawnPoint PlayerSpawnPoint = null!;

    readonly List<CarRelativeSpawnPoint> vehicles = [];
    PlayerModel player = null!;
    Vector3 thisInitPosition;
    Quaternion thisInitRotation;

    public AirTracksGameManager GameManager { get; set; } = null!;

    /// <summary>Upright and at rest, whatever carried it.</summary>
    public static void SetDown(VehicleComponents car, Transform place)
    {
        car.Object.SetParent(null);
        car.Transform.SetPose(place.Position, place.Rotation);
        var body = car.Find<Body>()!;
        body.isKinematic = false;
        body.Velocity = body.AngularVelocity = Vector3.Zero;
    }

    public void SpawnOnTrack(TrackManager track)
    {
        Transform.SetPose(track.TrackSpawnPoint.Position, Maths.LookRotation(track.TrackSpawnPoint.Forward));
        foreach (var (vehicle, _, place) in vehicles)
        {
            SetDown(vehicle, place.Transform);
            vehicle.Object.Active = track.IsMonsterTruckTrack == (vehicle == GameManager.MonsterTruck);
        }
        player.Transform!.SetPose(PlayerSpawnPoint.Position, PlayerSpawnPoint.Transform.Rotation);
        player.Rigidbody!.Velocity = Vector3.Zero;
    }

    /// <summary>Parks the cars where they stood at first, and holds them there.</summary>
    public void DespawnBack()
    {
        Transform.SetPose(thisInitPosition, thisInitRotation);
        foreach (var (vehicle, body, place) in vehicles)
        {
            SetDown(vehicle, place.Transform);
            body.isKinematic = true;
            vehicle.Find<AirTrackVehicle>()!.Park();
        }
        player.Rigidbody!.Velocity = Vector3.Zero;
        player.Health!.ResetHealth(1);
    }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        (thisInitPosition, thisInitRotation) = (Transform.Position, Transform.Rotation);
        foreach (var car in World.FindAllByTag(Tags.Vehicle))
        {
            var place = new SceneObject(car.Name + "_spawnPoint");
            Object.Children.Add(place);
            place.Transform.SetPose(car.Transform.Position, car.Transform.Rotation);
            vehicles.Add(new(car.Find<VehicleComponents>()!, car.Find<Body>()!, place));
        }
    }
}
