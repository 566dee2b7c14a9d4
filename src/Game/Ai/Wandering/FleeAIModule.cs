namespace App.AI;

/// <summary>Runs away from the player, screaming. Whoever gets stuck runs anywhere, also across the road.</summary>
public sealed class FleeAIModule : AbstractAIScript
{
    public AudioClip[] clip = [];

    /// <summary>Metres a second below which somebody is held up.</summary>
    const float SlowSpeed = 4;
    const float StuckDuration = 1;
    const float ArrivedSpeed = 0.1f;

    /// <summary>Seconds that somebody far from the player takes to set out.</summary>
    const float SettingOut = 0.6f;

    readonly DurationTimer stuckTimer = new(useFixedTime: true), settingOutTimer = new();
    NavmeshWalker walker = null!;
    NavigationAgent? agent;
    Transform? player;
    AudioSource? audio;
    int clipNum;
    bool hasScreamed;

    protected override void OnCreated()
    {
        walker = this.GetComponentSafe<NavmeshWalker>()!;
        agent = ComponentsRoot.GetComponentSafe<NavigationAgent>();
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
        if (walker.GetLastVelocity().Length() >= SlowSpeed)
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
            agent.OrNull()?.SetAreaCost(GroundKinds.Road, 0);
            hasScreamed = false;
            RunAnywhere();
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

    void RunAnywhere()
    {
        settingOutTimer.Run(SettingOut);
        walker.GoRandom(this, NavmeshWalkerSpeed.RunFast);
    }

    void Scream()
    {
        if (hasScreamed || clip.Length == 0 || !audio.Exists() || audio.IsPlaying)
            return;
        audio.PlayOneShot(clip[clipNum]);
        hasScreamed = true;
    }
}
