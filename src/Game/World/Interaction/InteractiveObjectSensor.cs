namespace App.Interaction;

/// <summary>Finds what the player can use now: of all things in his reach the one straightest ahead of the camera.</summary>
public sealed class InteractiveObjectSensor
{
    /// <summary>Seconds.</summary>
    public const float SCAN_INTERVAL = 0.33f;

    /// <summary>Metres, for whatever has no reach of its own.</summary>
    public const float SCAN_DISTANCE = 3;

    readonly List<InteractiveObject> list = new(32);
    readonly List<InteractiveObject> candidates = new(8);
    PlayerModel? player;
    float scanTimer;

    /// <summary>As of the last look around. What was sold or taken away since is no longer it.</summary>
    public InteractiveObject? InteractiveObject
    {
        get => field.OrNull() is { Object.ActiveInHierarchy: true } there ? there : null;
        private set;
    }

    /// <summary>Needs the hero. Things with the tag are known from now on, others as soon as they register.</summary>
    public void Initialize(PlayerModel player)
    {
        foreach (var tagged in ServiceLocator.GetGameObjects(Tags.Interaction))
            if (tagged.TryFind(out InteractiveObject? known))
                Register(known);
        ServiceLocator.SubscribeMessage(MessageID.InteractiveObject.Registered, this, OnInteractiveObjectRegistered);
        ServiceLocator.SubscribeMessage(MessageID.InteractiveObject.Unregistered, this, OnInteractiveObjectUnregistered);
        this.player = player;
    }

    /// <summary>Each frame.</summary>
    public void Update()
    {
        scanTimer -= Time.Delta;
        if (player is null || scanTimer > 0)
            return;
        scanTimer = SCAN_INTERVAL;
        Scan();
    }

    public void Register(InteractiveObject known) => list.AddUnique(known);

    public void Unregister(InteractiveObject known) => list.Remove(known);

    /// <summary>Adds what the player can reach to the list.</summary>
    public void GetAvailableInteractiveObjects(List<InteractiveObject> available)
    {
        var hero = player?.Transform;
        if (!hero.Exists())
            return;
        foreach (var known in list)
            if (known.Exists() && known.Object.Active && known.IsInReach(hero.Position))
                available.Add(known);
    }

    void Scan()
    {
        InteractiveObject = null;
        candidates.Clear();
        var camera = ServiceLocator.GetCamera();
        if (!camera.Exists())
            return;
        GetAvailableInteractiveObjects(candidates);
        var eye = camera.Transform;
        var best = -1f;
        foreach (var candidate in candidates)
        {
            var straightness = Vector3.Dot(eye.Forward, Maths.SafeNormalize(candidate.Transform.Position - eye.Position));
            if (straightness > best)
                (InteractiveObject, best) = (candidate, straightness);
        }
    }

    void OnInteractiveObjectRegistered(object? sender, object? data)
    {
        if (sender is InteractiveObject known)
            Register(known);
    }

    void OnInteractiveObjectUnregistered(object? sender, object? data)
    {
        if (sender is InteractiveObject known)
            Unregister(known);
    }
}
