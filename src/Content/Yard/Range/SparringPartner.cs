namespace Content.Yard.Range;

/// <summary>Stands about until somebody hits him; then he fights back for a while. Knocked out, he is himself again soon.</summary>
class SparringPartner : Component
{
    /// <summary>Metres: where he strikes from, from where on he steps back, and how far he comes along.</summary>
    const float Reach = 1.15f, TooClose = 0.85f, Follows = 9;

    const float AngrySeconds = 12;

    /// <summary>Degrees a second.</summary>
    const float TurnSpeed = 300;

    /// <summary>For the animator: 1 is as fast as he can go backwards.</summary>
    const float StepBack = 0.6f;

    /// <summary>Share of the usual damage: one can practise for a while, with all of them at once.</summary>
    const float SoftFists = 0.15f;

    /// <summary>Seconds between two attacks, at least and at most.</summary>
    public float shortestRest = 0.5f, longestRest = 1.6f;

    public float secondsDown = 4;

    readonly DurationTimer anger = new(), rest = new(), sleep = new();
    AdvancedFightController fight = null!;
    CharacterControl legs = null!;
    PlayerAnimatorHandler figure = null!;
    RagdollHelper body = null!;
    Health health = null!;

    public static SceneObject Build(string person) => Dummy.Person(person).With(new SparringPartner());

    static Transform? Hero => ServiceLocator.GetPlayerModel().Transform;

    /// <summary>Some syringes take it for a while.</summary>
    bool HasHead => figure.Animator.GetBone(HumanBone.Head).OrNull() is { Object.Active: true };

    bool IsAwake => !health.Dead() && !body.Ragdolled;

    protected override void OnCreated()
    {
        (fight, legs) = (Find<AdvancedFightController>()!, Find<CharacterControl>()!);
        (body, health) = (Find<RagdollHelper>()!, Find<Health>()!);
        figure = Find<PlayerAnimatorHandler>()!;
        (health.maxHealth, fight.damageMultiplier) = (150, SoftFists);
        health.OnDamage += (_, _, _) => anger.Run(AngrySeconds);
        health.OnDie += (_, _) => sleep.Run(secondsDown);
    }

    protected override void OnFrame()
    {
        if (sleep.Done() && HasHead)
        {
            sleep.Stop();
            health.ResetHealth(1);
            body.Ragdolled = false;
        }
        if (!IsAwake || !anger.InProgress() || !Hero.Exists())
        {
            KeepDistance(isTooClose: false);
            LowerFists();
            return;
        }
        var way = Maths.Flat(Hero.Position - Transform.Position);
        if (!fight.RunningCustomMovement && fight.GetMovementHandler.Definition is null)
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way), TurnSpeed * Time.Delta);
        KeepDistance(way.Length() < TooClose && fight.GetMovementHandler.Definition is null);
        var attacks = way.Length() < Reach && !rest.InProgress();
        if (attacks)
            rest.Run(Chance.Range(shortestRest, longestRest));
        Fight(way.Length() < Reach, attacks);
    }

    protected override void OnPhysicsStep()
    {
        if (!IsAwake)
            return;
        var way = anger.InProgress() && Hero.Exists() ? Maths.Flat(Hero.Position - Transform.Position) : default;
        var stays = way.Length() is < Reach or > Follows;
        legs.Move(stays ? default : Maths.SafeNormalize(way) * 0.5f, false, false, false, Transform.Forward, Time.PhysicsStep);
    }

    protected virtual void LowerFists() => fight.Stop();

    /// <param name="isNear">His blows would land.</param>
    /// <param name="strikes">He begins to strike.</param>
    protected virtual void Fight(bool isNear, bool strikes)
    {
        fight.Run();
        fight.Control(strikes || fight.GetMovementHandler.Definition is not null && isNear, strikes);
    }

    /// <summary>Blows carry both forward; so he goes back in between, with his eyes on the other.</summary>
    void KeepDistance(bool isTooClose)
    {
        figure.WalkTreeBlend.BlendTo(isTooClose ? 1 : 0);
        figure.StrafeY.BlendTo(isTooClose ? -StepBack : 0);
        figure.WalkTreeBlend.Update(Time.Delta);
        figure.StrafeY.Update(Time.Delta);
    }
}
