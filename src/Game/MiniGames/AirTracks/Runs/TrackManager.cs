namespace App.AirTracks;

/// <summary>
/// A stunt track and the run of the car that drives it. All that belongs to the track stands below it, gates and respawn points
/// in driving order.
/// </summary>
public sealed partial class TrackManager : Component, ITrackProgress
{
    /// <summary>Seconds from a gate until its sound has faded and the run may end.</summary>
    const float SecondsToCheck = 0.5f;

    /// <summary>Metres a second behind the finish.</summary>
    const float FinishSpeed = 5;

    /// <summary>Metres by which hidden tracks lie below each other.</summary>
    const float HiddenDepth = 40_000;

    const int FinishedID = 32018;

    public bool IsMonsterTruckTrack;
    public int MoneyReward = 300;
    public int ExperienceReward = 1000;

    readonly List<Renderer> trackRenderers = [];
    CheckPoint[] checkPoints = [];
    MovingPlatform[] movingPlatforms = [];
    RespawnPoint initRespawnPoint = null!;
    PlayerModel player = null!;
    DoubledRewardManager rewardManager = null!;
    int takenCheckpointsCount;
    float initYpos;

    /// <summary>Also the key under which its progress is saved.</summary>
    [Authored] public int TrackNameTextID { get; set; }

    public bool IsFinished { get; set; }

    public float BestTime { get; set; }

    public AirTracksGameManager GameManager { get; set; } = null!;

    public RespawnPoint CurrentRespawnPoint { get; set; } = null!;

    public Finish FinishAnimation { get; private set; } = null!;

    /// <summary>A flight along the track for whoever is choosing one.</summary>
    public CameraAnimationBase TrackPreviewAnimation { get; private set; } = null!;

    /// <summary>Where the cars are lined up.</summary>
    public SpawnPoint TrackSpawnPoint { get; private set; } = null!;

    /// <summary>The car of this run.</summary>
    public VehicleComponents? PlayersCar { get; private set; }

    /// <summary>From getting in until the last gate.</summary>
    public bool IsRunning { get; private set; }

    public bool CanSkipCheckpoint => takenCheckpointsCount > 0 && takenCheckpointsCount < checkPoints.Length;

    bool IsActiveTrack => GameManager.Exists() && GameManager.CurrentTrack == this;

    public void StartTrack(VehicleComponents car)
    {
        (PlayersCar, IsRunning, takenCheckpointsCount, CurrentRespawnPoint) = (car, true, 0, initRespawnPoint);
        foreach (var checkPoint in checkPoints)
            checkPoint.Open(this);
        checkPoints[0].IsNextToTake = true;
        ServiceLocator.SendMessage(MessageID.AirTracks.ShowAirTracksView, this);
        PlayAreYouReadySound();
    }

    /// <summary>The player has gone back to choose a track.</summary>
    public void EndRun()
    {
        (PlayersCar, IsRunning) = (null, false);
        CancelInvoke(CheckFinish);
    }

    public void TakeCheckpoint()
    {
        takenCheckpointsCount++;
        if (takenCheckpointsCount < checkPoints.Length)
            checkPoints[takenCheckpointsCount].IsNextToTake = true;
        PlayCheckpointSound();
        Invoke(CheckFinish, SecondsToCheck);
        GameManager.OnCheckpointTaken();
    }

    /// <summary>Puts a car back onto the road, that of this run if none is named. The clock goes on.</summary>
    public void RespawnCar(VehicleComponents? car = null)
    {
        car = car.OrNull() ?? PlayersCar;
        if (!car.Exists())
            return;
        SpawnController.SetDown(car, CurrentRespawnPoint.Transform);
        GameManager.RepairCar(car);
        GameManager.OnRespawn();
        ResetMovingPlatforms();
        CurrentRespawnPoint.PlayRespawnParticles();
        PlayRespawnSound();
    }

    /// <summary>Takes all gates up to the one that leads to the next respawn point.</summary>
    public void TrySkipRespawnPoint()
    {
        if (!CurrentRespawnPoint.NextRespawnPoint.Exists())
            return;
        foreach (var checkPoint in checkPoints)
        {
            if (!checkPoint.IsOpen)
                continue;
            var isGoal = checkPoint.ChangeRespawnPoint == CurrentRespawnPoint.NextRespawnPoint;
            checkPoint.TakeCheckpoint();
            if (isGoal)
                return;
        }
    }

    /// <summary>Only one track can be seen; the others lie far below, each for itself.</summary>
    public void SetTrackEnabled(bool isOn)
    {
        foreach (var renderer in trackRenderers)
            renderer.Enabled = isOn;
        Transform.Position = Transform.Position with
        {
            Y = isOn ? initYpos : initYpos - HiddenDepth * (GameManager.GetTrackID(this) + 1),
        };
        if (isOn)
            ResetMovingPlatforms();
    }

    public void ResetMovingPlatforms()
    {
        foreach (var platform in movingPlatforms)
            platform.ResetTransformations();
    }

    protected override void OnCreated()
    {
        initYpos = Transform.Position.Y;
        player = ServiceLocator.GetPlayerModel();
        rewardManager = ServiceLocator.Get<DoubledRewardManager>(showError: true)!;
        checkPoints = [.. FindAllBelow<CheckPoint>()];
        movingPlatforms = [.. FindAllBelow<MovingPlatform>()];
        trackRenderers.AddRange(FindAllBelow<Renderer>().Where(renderer => renderer.Enabled));
        FinishAnimation = FindBelow<Finish>()!;
        TrackPreviewAnimation = FindBelow<CameraAnimationBase>(includeInactive: true)!;
        TrackSpawnPoint = FindBelow<SpawnPoint>()!;
        AssignTrack();
        ChainRespawnPoints();
        PrepareSounds();
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.Respawn, this, OnRespawnClicked);
        ServiceLocator.SubscribeMessage(MessageID.AirTracks.StartCountingTime, this, OnStartCountingTime);
    }

    void AssignTrack()
    {
        foreach (var trigger in FindAllBelow<FallTrigger>())
            trigger.AssignedTrack = this;
        foreach (var trigger in FindAllBelow<CheckpointPassTrigger>())
            trigger.AssignedTrack = this;
        foreach (var platform in movingPlatforms)
            platform.AssignedTrack = this;
    }

    void ChainRespawnPoints()
    {
        var points = FindAllBelow<RespawnPoint>();
        for (var i = 1; i < points.Count; i++)
            points[i - 1].NextRespawnPoint = points[i];
        initRespawnPoint = CurrentRespawnPoint = points[0];
    }

    void OnRespawnClicked()
    {
        if (IsActiveTrack && IsRunning)
            RespawnCar();
    }

    void OnStartCountingTime()
    {
        if (IsActiveTrack)
            PlayLetsGoSound();
    }

    /// <summary>A skip may take several gates at once, but a run ends once.</summary>
    void CheckFinish()
    {
        if (!IsRunning)
            return;
        if (takenCheckpointsCount < checkPoints.Length)
        {
            PlaySuccessSound();
            return;
        }
        IsRunning = false;
        var bonus = player.Agent.GetAttributeValuePercentual(AttributeType.AirTracksReward);
        rewardManager.Message = LocalizationManager.GetLocalizedText(FinishedID);
        rewardManager.SetRewards(MoneyReward + (int)(MoneyReward * bonus), ExperienceReward);
        ServiceLocator.SendMessage(MessageID.AirTracks.GoalReached, this);
        GameManager.RepairAllCars();
        LeaveCar(PlayersCar!);
        FinishAnimation.PlayFinishAnimation(PlayersCar!.Transform);
        PlayEndSound();
    }

    /// <summary>It rolls out, and the hero gets out before the eyes of the player, who has nothing to steer meanwhile.</summary>
    void LeaveCar(VehicleComponents car)
    {
        var body = car.Find<Body>()!;
        if (body.Velocity.Length() > FinishSpeed)
            body.Velocity = Maths.SafeNormalize(body.Velocity) * FinishSpeed;
        car.Find<PlayerCarControl>()!.Enabled = false;
        car.Find<CarController>()!.Move(0, 0, 0, handbrake: 1);
        car.vehicleStuckManager.OrNull()?.MarkSleeping();
        car.GetCurrentDriver().OrNull()?.Stop();
        player.PlayerController!.controlled = false;
    }
}
