namespace App.Spawn;

/// <summary>
/// A corner of the city that some think is theirs. They stand there before the player comes by, and others have taken their place when
/// he comes back.
/// </summary>
public sealed class Turf : Component
{
    /// <summary>The patterns for all that come, asleep below this object where they shall stand.</summary>
    public SceneObject[] men = [];

    /// <summary>Metres from the player at which they come, and from where on he has left.</summary>
    public float comesAt = 100, leavesAt = 140;

    /// <summary>Seconds between two looks.</summary>
    const float Interval = 0.5f;

    readonly List<SceneObject> here = [];
    Transform? player;

    protected override void OnFirstFrame()
    {
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        Invoke(Look, Interval, Interval);
    }

    /// <summary>One at a time: it is work to make somebody.</summary>
    void Look()
    {
        if (!player.Exists())
            return;
        var distance = Vector3.Distance(player.Position, Transform.Position);
        if (distance > leavesAt)
            Leave();
        else if (distance < comesAt && here.Count < men.Length && PlayerView.Overlooks(men[here.Count].Transform.Position))
            here.Add(Post(men[here.Count]));
    }

    static SceneObject Post(SceneObject pattern)
    {
        var man = pattern.Instantiate(pattern.Transform.Position, pattern.Transform.Rotation);
        man.Active = true;
        man.Find<Resetor>()!.ResetStates();
        var mind = man.FindBelow<AITransitions>()!;
        (mind.Blackboard.GuardPosition, mind.Blackboard.IgnoreDistanceDespawn) = (pattern.Transform, true);
        // Whoever began it can't call the police.
        mind.AggressionTracker.IgnoreCrimeReporting = true;
        return man;
    }

    void Leave()
    {
        foreach (var man in here)
            man.OrNull()?.Find<DestroyGameObject>()!.Remove();
        here.Clear();
    }
}
