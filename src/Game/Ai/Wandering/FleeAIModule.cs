namespace App.AI;

/// <summary>
/// Runs away from the player, screaming. Whoever gets stuck or comes to deep water runs anywhere else, also across the road.
/// </summary>
public sealed class FleeAIModule : AbstractAIScript
{
    public AudioClip[] clip = [];

    /// <summary>Metres a second below which somebody of the common pace is held up.</summary>
    const float SlowSpeed = 4;
    const float StuckDuration = 1;
    const float ArrivedSpeed = 0.1f;

    /// <summary>Seconds that somebody far from the player takes to set out.</summary>
    const float SettingOut = 0.6f;

    /// <summary>Metres ahead at which he sees the water, and of water through which he would still wade.</summary>
    const float WaterAhead = 3.5f, Wading = 0.8f;

    /// <summary>Metres below his chest at which water is looked for: beyond a quay it lies that deep.</summary>
    const float BelowQuay = 3;

    /// <summary>Degrees from the player within which nobody runs who can go elsewhere, and places among which he chooses.</summary>
    const float Towards = 60;
    const int Choices = 8;

    static readonly int ground = Layers.Mask(Layers.Ground, Layers.Default, Layers.Climbable);

    readonly DurationTimer stuckTimer = new(useFixedTime: true), settingOutTimer = new();
    NavmeshWalker walker = null!;
    NavigationAgent? agent;
    CharacterControl? body;
    RandomPositionFinder? places;
    Transform? player;
    AudioSource? audio;
    int clipNum;
    bool hasScreamed;

    protected override void OnCreated()
    {
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
        body = ComponentsRoot.Find<CharacterControl>();
        places = ServiceLocator.Get<RandomPositionFinder>();
        player = ServiceLocator.GetGameObject(Tags.Player).OrNull()?.Transform;
        audio = Find<AudioSource>();
        clipNum = Chance.Range(0, clip.Length);
    }

    protected override void OnEnabled()
    {
        stuckTimer.Stop();
        if (player.Exists())
            walker.Flee(this, player);
    }

    protected override void OnPhysicsStep()
    {
        if (!walker.ChaserTransform.Exists())
            return;
        if (LeadsIntoWater())
        {
            ChangeCourse();
        }
        else if (walker.GetLastVelocity().Length() >= SlowSpeed * (body.OrNull()?.m_AnimSpeedMultiplier ?? 1))
        {
            stuckTimer.Stop();
        }
        else if (!stuckTimer.Running())
        {
            stuckTimer.Run(StuckDuration);
            Scream();
        }
        else if (stuckTimer.TryFinish())
        {
            ChangeCourse();
        }
    }

    protected override void OnFrame()
    {
        if (!walker.ChaserTransform.Exists() && !settingOutTimer.InProgress() && agent.Exists() && !agent.PathPending
            && agent.DesiredVelocity.Length() < ArrivedSpeed)
            RunAnywhere();
    }

    protected override void OnDisabled()
    {
        walker.Stop();
        agent.OrNull()?.SetAreaCost(GroundKinds.Road, GroundKinds.RoadCost);
        hasScreamed = false;
    }

    /// <summary>Most people can't swim, nor get back onto a quay. From a beach they still wade.</summary>
    bool LeadsIntoWater()
    {
        var way = Maths.SafeNormalize(Maths.Flat(walker.Course)) * WaterAhead;
        var ahead = ComponentsRoot.Position + way + Vector3.UnitY;
        return WaterManager.At(ahead with { Y = ahead.Y - BelowQuay }).OrNull() is { } water
            && (!PhysicsQuery.Ray(ahead, -Vector3.UnitY, out _, ahead.Y - water.WaterSurfaceYpos + Wading, ground, Triggers.Ignore)
                || body.OrNull()?.TestWay(way) == false);
    }

    void ChangeCourse()
    {
        agent.OrNull()?.SetAreaCost(GroundKinds.Road, 0);
        hasScreamed = false;
        RunAnywhere();
    }

    void RunAnywhere()
    {
        settingOutTimer.Run(SettingOut);
        var goal = Vector3.Zero;
        for (var choice = 0; choice < Choices && places.Exists(); choice++)
        {
            goal = places.GetRandomTargetPoint(ComponentsRoot);
            if (!player.Exists() || Maths.Angle(Maths.Flat(goal - ComponentsRoot.Position),
                Maths.Flat(player.Position - ComponentsRoot.Position)) > Towards)
                break;
        }
        walker.GoToPosition(this, goal, NavmeshWalkerSpeed.RunFast);
    }

    void Scream()
    {
        if (hasScreamed || clip.Length == 0 || !audio.Exists() || audio.IsPlaying)
            return;
        audio.PlayOneShot(clip[clipNum]);
        hasScreamed = true;
    }
}
