namespace App.AI;

/// <summary>A person's eyes and ears for the hero.</summary>
public sealed class AIScanner : AbstractAIScript, IResetable
{
    /// <summary>Seconds between two looks.</summary>
    public float interval = 0.8f;

    /// <summary>Degrees to each side.</summary>
    public float maxAngle = 30;
    public float hearDistance = 25;
    public AIScannerZonesAsset? zones;

    /// <summary>The eyes, when they aren't above the root.</summary>
    public Transform? raycastOrigin;

    /// <summary>Height of the eyes above the feet.</summary>
    public Vector3 RaycastOffset = new(0, 1.6f, 0);

    const float Never = -1;

    /// <summary>Seconds for which a noise is heard, and for which one knows where it came from.</summary>
    const float NoiseLength = 2, NoiseMemory = 4;

    /// <summary>The look begins in front of the own body.</summary>
    const float Ahead = 0.5f;

    static readonly int sightMask = AIUtils.SightMask, walls = Layers.Mask(Layers.Default, Layers.Climbable);

    /// <summary>Over the roofs of cars.</summary>
    static readonly Vector3 aboveVehicle = new(0, 2, 0);

    readonly DurationTimer checkTimer = new();
    PlayerModel player = null!;
    ITargetManager? targetManager;
    float trackedUntil = Never;

    /// <summary>Game time at which the hero last made a noise.</summary>
    public static float LastNoiseTime { get => Noise.LastTime; set => Noise.LastTime = value; }

    /// <summary>Knows where the hero is.</summary>
    public bool HasTrackToPlayer { get; private set; }

    public bool TrackShootable { get; private set; }

    /// <summary>Nothing stands between the gun and the target.</summary>
    public bool Shootable { get; private set; }

    protected override void OnCreated()
    {
        player = ServiceLocator.GetPlayerModel();
        targetManager = Find<ITargetManager>();
        checkTimer.FakeDone(interval);
    }

    /// <summary>Nothing was forgotten in time while nobody looked.</summary>
    protected override void OnEnabled() => HasTrackToPlayer = trackedUntil >= Time.Now;

    protected override void OnFrame()
    {
        if (!checkTimer.Done() || !player.Transform.Exists())
            return;
        checkTimer.Run(interval);
        Check(player.HeroObject!);
    }

    public void SetTrackShootable(bool isTracked)
    {
        TrackShootable = isTracked;
        Shootable &= isTracked;
    }

    /// <summary>Knows for so many seconds where the hero is, even if he has only been told.</summary>
    public void Track(float duration) => (trackedUntil, HasTrackToPlayer) = (Time.Now + duration, true);

    /// <summary>Learns from somebody who has seen the hero later.</summary>
    public void UpdateByOtherScanner(AIScanner other)
    {
        if (other.HasTrackToPlayer && other.trackedUntil > trackedUntil)
            (HasTrackToPlayer, trackedUntil) = (true, other.trackedUntil);
    }

    /// <summary>Somebody new has never seen the hero.</summary>
    public void ResetStates()
    {
        (HasTrackToPlayer, trackedUntil) = (false, Never);
        SetTrackShootable(false);
    }

    public SceneObject? GetTarget() => targetManager.Exists() ? targetManager.GetTarget() : player.HeroObject;

    void Check(SceneObject hero)
    {
        bool? isClear = null;
        if (TrackShootable)
        {
            isClear = HasClearWay(out var isPlayersVehicle);
            Shootable = isPlayersVehicle ? player.PlayerMonitor.OrNull()?.IsSittingInOpenableVehicle() != true : isClear.Value;
        }
        if (DistanceTo(GetTarget()) < hearDistance && LastNoiseTime >= Time.Now - NoiseLength)
        {
            Track(NoiseMemory);
            return;
        }
        HasTrackToPlayer = trackedUntil >= Time.Now;
        if (zones?.GetZone(DistanceTo(hero)) is { } zone && CanNotice(zone, hero, out var needsClearWay)
            && (!needsClearWay || (isClear ?? HasClearWay(out _))))
            Track(zone.keepTrackDuration);
    }

    bool CanNotice(AIScannerZone zone, SceneObject hero, out bool needsClearWay)
    {
        needsClearWay = HasTrackToPlayer ? zone.useRaycastTracked : zone.useRaycast;
        return HasTrackToPlayer || zone.trackNew
            && (zone.use360Angle || Maths.Angle(ComponentsRoot.Forward, hero.Whereabouts - ComponentsRoot.Position) <= maxAngle);
    }

    float DistanceTo(SceneObject? other) =>
        other.Exists() ? Vector3.Distance(ComponentsRoot.Position, other.Whereabouts) : float.MaxValue;

    /// <summary>Whether nothing is in the way but somebody worth looking at.</summary>
    bool HasClearWay(out bool isPlayersVehicle)
    {
        isPlayersVehicle = false;
        if (GetTarget().OrNull() is not { } target)
            return false;
        var isDriving = player.PlayerMonitor.OrNull()?.GetVehicle().Exists() == true;
        var aim = target.Whereabouts;
        var way = Maths.SafeNormalize(aim - ComponentsRoot.Position);
        var head = ComponentsRoot.Position + (isDriving ? aboveVehicle : RaycastOffset);
        var eyes = raycastOrigin.Exists() ? raycastOrigin.Position : head + way * Ahead;
        // Right before a wall the look would begin inside it, and pass.
        if (!raycastOrigin.Exists() && PhysicsQuery.Line(head, eyes, out var wall, walls, Triggers.Ignore) && !wall.Body.Exists())
            return false;
        // His seat may be high or low.
        if (target == player.HeroObject)
            aim = isDriving && player.PelvisTransform.Exists() ? player.PelvisTransform.Position : aim + RaycastOffset;
        if (PhysicsQuery.Line(eyes, aim, out var hit, sightMask, Triggers.Ignore))
            return AIUtils.IsWorthALook(hit.Collider, player, out isPlayersVehicle);
        // Through an open window, or over his shoulder.
        isPlayersVehicle = isDriving && target == player.HeroObject;
        return true;
    }
}
