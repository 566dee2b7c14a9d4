namespace App.AirTracks;

/// <summary>
/// Leads the stunt tracks. While the player chooses a track, the hero and the cars stand still and the camera flies over it; when
/// he drives, they are his.
/// </summary>
public sealed partial class AirTracksGameManager : Component
{
    /// <summary>Metres that one sees up here.</summary>
    const float Sight = 5000;

    const float Indestructible = 9_999_999;

    /// <summary>Company on the car park, there only while somebody plays.</summary>
    public SceneObject? Enviroment;

    /// <summary>Stands on tracks of its own.</summary>
    public VehicleComponents? MonsterTruck;

    SpawnController spawnController = null!;
    TrackManager[] tracks = [];
    StartTrigger[] startTriggers = [];
    VehicleComponents[] cars = [];
    PlayerModel player = null!;
    CameraRigController cameraController = null!;
    AirTrackVehicleCamera loopCamera = null!;
    SaveEntities saveEntities = null!;
    Vector3 playerInitPosition;

    /// <summary>Metres that the player's option lets him see.</summary>
    float initSight;

    public int SelectedTrackID { get; private set; }

    public TrackManager CurrentTrack => tracks[SelectedTrackID];

    public int GetTrackID(TrackManager track) => Array.IndexOf(tracks, track);

    public void OnPlayerEnteredVehicle(VehicleComponents car)
    {
        RepairAllCars();
        CurrentTrack.StartTrack(car);
    }

    public void RepairCar(VehicleComponents car)
    {
        if (!car.Object.ActiveInHierarchy)
            return;
        car.health!.Repair();
        car.Repair();
    }

    public void RepairAllCars() => Array.ForEach(cars, RepairCar);

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        cameraController = ServiceLocator.Get<CameraRigController>(showError: true)!;
        loopCamera = ServiceLocator.Get<AirTrackVehicleCamera>(showError: true)!;
        saveEntities = ServiceLocator.Get<SaveEntities>(showError: true)!;
        spawnController = FindBelow<SpawnController>()!;
        spawnController.GameManager = this;
        cars = [.. World.FindAllByTag(Tags.Vehicle).Select(car => car.Find<VehicleComponents>()!)];
        Array.ForEach(cars, PrepareCar);
        tracks = [.. FindAllBelow<TrackManager>(includeInactive: true)];
        startTriggers = [.. FindAllBelow<StartTrigger>(includeInactive: true)];
        foreach (var track in tracks)
            track.GameManager = this;
        SubscribeScreens();
        saveEntities.AirTracksMinigameSaveEntity.LoadAirTracks(tracks);
    }

    /// <summary>The hero has arrived by now, and the camera sees.</summary>
    protected override void OnFirstFrame()
    {
        // His dog would run after him over every edge.
        player.HeroObject!.Find<DogManager>().OrNull()?.SendHome();
        (playerInitPosition, initSight) = (player.Transform!.Position, ServiceLocator.GetCamera()!.farClip);
        FreezePlayer();
        Enviroment.SetActiveSafe(false);
        SwitchTrack(0);
        ServiceLocator.SendMessage(MessageID.AirTracks.ShowAirTracksSelectionView, this);
        ServiceLocator.SendMessage(MessageID.AirTracks.SelectionChanged, this);
    }

    /// <summary>The player may change his mind in the pause.</summary>
    protected override void OnFrame()
    {
        if (ServiceLocator.GetCamera()!.farClip is var wanted and not Sight)
            See(initSight = wanted);
    }

    void SubscribeScreens()
    {
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.NextClicked, this, OnSelectNextTrack);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.PreviousClicked, this, OnSelectPreviousTrack);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.StartClicked, this, OnTrackSelected);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.BackClicked, this, OnReturnToMenu);
        ServiceLocator.SubscribeMessage(MessageID.Reward.DoubledRewardGained, this, OnReturnToMenu);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.SaveTime, this, (_, time) => SaveRun((float)time!));
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.CheckpointSkipped, this, OnCheckpointSkipped);
    }

    /// <summary>It stays whole, nobody is thrown out of it, and what nobody can climb doesn't stop it.</summary>
    void PrepareCar(VehicleComponents car)
    {
        car.Object.Components.Add(new AirTrackVehicle { CurrentGameManager = this });
        car.Object.BelongsToTraffic = false;
        car.health!.maxHealth = Indestructible;
        car.health.Repair();
        // Dents cost a share of its health, however much that is.
        if (car.TryFind(out Deformation? dents))
            (dents.wheelDropLimit, dents.healthSensitivity) = (float.MaxValue, 0);
        car.driverKickable = false;
        foreach (var barrier in World.FindAllByTag(Tags.NotClimb))
            if (barrier.TryFind(out Collider? solid))
                foreach (var part in car.FindAllBelow<Collider>(includeInactive: true))
                    part.IgnoreCollision(solid);
    }

    void FreezePlayer()
    {
        // In a loop it would give the camera back only when the car has left that, in the middle of the flight.
        loopCamera.StopController();
        cameraController.Enabled = false;
        TakeOutOfCar();
        player.Transform!.Position = playerInitPosition;
        player.PlayerController!.controlled = false;
        player.HeroObject!.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        See(Sight);
    }

    /// <summary>The horizon is always there.</summary>
    static void See(float metres)
    {
        var camera = ServiceLocator.GetCamera()!;
        camera.farClip = Sight;
        Array.Fill(camera.layerCullDistances, metres);
        camera.layerCullDistances[Layers.Horizon] = Sight;
    }

    void ReleasePlayer()
    {
        player.HeroObject!.Find<RigidbodyHelper>()!.SetKinematic(false, this);
        player.PlayerController!.controlled = true;
        cameraController.Enabled = true;
        player.PlayerAnimatorHandler!.ResetStates();
    }

    /// <summary>He may still be busy with the door.</summary>
    void TakeOutOfCar()
    {
        foreach (var driver in player.HeroObject!.FindAll<AbstractVehicleDriver>())
            if (driver.Running())
                driver.ResetStates();
    }

    void SwitchTrack(int index)
    {
        foreach (var track in tracks)
        {
            track.SetTrackEnabled(false);
            track.TrackPreviewAnimation.Stop();
        }
        SelectedTrackID = index;
        CurrentTrack.SetTrackEnabled(true);
        CurrentTrack.TrackPreviewAnimation.Play();
        ServiceLocator.SendMessage(MessageID.AirTracks.SelectionChanged, this);
    }

    void OnSelectNextTrack() => SwitchTrack((SelectedTrackID + 1) % tracks.Length);

    void OnSelectPreviousTrack() => SwitchTrack((SelectedTrackID + tracks.Length - 1) % tracks.Length);

    void OnTrackSelected()
    {
        CurrentTrack.TrackPreviewAnimation.Stop();
        ReleasePlayer();
        spawnController.SpawnOnTrack(CurrentTrack);
        cameraController.LookAhead(player.Transform!);
        RepairAllCars();
        See(initSight);
        Enviroment.SetActiveSafe(true);
        Array.ForEach(startTriggers, trigger => trigger.ResetTrigger());
        ServiceLocator.SendMessage(MessageID.AirTracks.ResetTime, this);
        player.Health!.ResetHealth(1);
    }

    void OnReturnToMenu()
    {
        CurrentTrack.EndRun();
        TakeOutOfCar();
        spawnController.DespawnBack();
        FreezePlayer();
        Enviroment.SetActiveSafe(false);
        RepairAllCars();
        ServiceLocator.SendMessage(MessageID.AirTracks.ShowAirTracksSelectionView, this);
        SwitchTrack(SelectedTrackID);
    }

    void SaveRun(float time)
    {
        (CurrentTrack.IsFinished, CurrentTrack.BestTime) = (true, time);
        saveEntities.AirTracksMinigameSaveEntity.SaveAirTracks(tracks);
    }
}
