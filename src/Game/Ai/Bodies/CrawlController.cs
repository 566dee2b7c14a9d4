namespace App.AI;

/// <summary>A wounded person drops, crawls for a few seconds and dies.</summary>
public sealed class CrawlController : Component, ICharacterModule, IResetable
{
    /// <summary>Seconds.</summary>
    public float minCrawlDuration = 7;
    public float maxCrawlDuration = 10;
    public float waitMaxCrawlForwardStart = 4;

    const float ScreamInterval = 2;

    /// <summary>Metres that a lying body needs before and behind its middle, on either side, and above the ground.</summary>
    const float Ahead = 1.1f, Behind = 0.85f, Girth = 0.15f, Height = 0.35f;

    /// <summary>Degrees between the ways that he tries, and a second.</summary>
    const float Turn = 20, TurnSpeed = 240;

    static readonly int walls = Layers.Mask(Layers.Default, Layers.Climbable);
    static readonly Collider[] inTheWay = new Collider[1];

    readonly DurationTimer crawlTimer = new(useFixedTime: true), crawlForwardTimer = new(useFixedTime: true);
    PlayerAnimatorHandler? animatorHandler;
    AdvancedFightController? fightController;
    AggressionTracker? aggressionTracker;
    ThrowOutVictimSounds? sounds;
    Health health = null!;
    bool isRunning;
    float lastScreamTime;

    protected override void OnCreated()
    {
        Initialize();
        Find<Resetor>().OrNull()?.Add(this);
    }

    protected override void OnFrame()
    {
        if (!isRunning || health.Dead())
        {
            Stop();
            return;
        }
        if (crawlTimer.Done())
        {
            Die();
            return;
        }
        KeepOutOfWalls();
        if (crawlForwardTimer.Done() && !animatorHandler!.CrawlForward)
            animatorHandler.CrawlForward = true;
        if (fightController.Exists() && fightController.Running())
        {
            aggressionTracker.OrNull()?.ClearAggresion();
            fightController.Stop();
        }
        if (Time.PhysicsNow > lastScreamTime + ScreamInterval)
            Scream();
    }

    public void Run()
    {
        Initialize();
        crawlTimer.Run(Chance.Range(minCrawlDuration, maxCrawlDuration));
        crawlForwardTimer.Run(Chance.Range(0, waitMaxCrawlForwardStart));
        isRunning = true;
        animatorHandler!.Crawl = true;
        animatorHandler.CrawlForward = false;
        sounds = FindBelow<ThrowOutVictimSounds>();
        Enabled = true;
    }

    public bool Running() => isRunning;

    /// <summary>Ends the crawl without killing.</summary>
    public void Stop()
    {
        Initialize();
        crawlTimer.Stop();
        crawlForwardTimer.Stop();
        if (isRunning)
            animatorHandler!.Crawl = animatorHandler.CrawlForward = false;
        isRunning = false;
        Enabled = false;
    }

    public void Death() => Stop();

    /// <summary>Gets up again and fights back.</summary>
    public void Fight()
    {
        Stop();
        aggressionTracker.OrNull()?.SetAggresion();
    }

    /// <summary>A new life begins on two feet.</summary>
    public void ResetStates() => Stop();

    void Initialize()
    {
        if (animatorHandler.Exists())
            return;
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>();
        health = this.GetComponentSafe<Health>()!;
        fightController = Find<AdvancedFightController>();
        aggressionTracker = FindBelow<AggressionTracker>(includeInactive: true);
    }

    /// <summary>A wall stops only his middle, so he turns the shortest way to where his head and his feet have room, too.</summary>
    void KeepOutOfWalls()
    {
        // In a corner nobody can stretch out before he has crawled away from it: his head comes first.
        if (!TurnToRoom(Behind))
            TurnToRoom(0);
    }

    bool TurnToRoom(float behind)
    {
        // Straight on, then ever farther to the right and to the left.
        for (var turn = 0f; turn <= 180; turn = turn > 0 ? -turn : Turn - turn)
        {
            var goal = Maths.Euler(0, turn) * Transform.Rotation;
            if (!HasRoom(Vector3.Transform(Vector3.UnitZ, goal), behind))
                continue;
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, goal, TurnSpeed * Time.Delta);
            return true;
        }
        return false;
    }

    bool HasRoom(Vector3 way, float behind)
    {
        var middle = Transform.Position + Vector3.UnitY * Height;
        return PhysicsQuery.OverlapCapsule(middle - way * behind, middle + way * Ahead, Girth, inTheWay, walls, Triggers.Ignore) == 0;
    }

    void Die()
    {
        if (TryFind(out RagdollHelper? ragdoll) && Find<RagdollInteractor>().Exists())
        {
            ragdoll.Ragdolled = true;
            health.ApplyDamage(health.MaxHealth, 0, ServiceLocator.GetPlayerModel().HeroObject);
        }
        Scream();
        Stop();
    }

    void Scream()
    {
        lastScreamTime = Time.PhysicsNow;
        if (sounds.Exists() && !sounds.IsScreaming())
            sounds.Play();
    }
}
