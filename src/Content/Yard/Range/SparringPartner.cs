using Content.People;

namespace Content.Yard.Range;

/// <summary>Stands about until somebody hits him; then he fights back for a while. Knocked out, he is himself again soon.</summary>
sealed class SparringPartner : Component
{
    const float Reach = 1.15f, Follows = 9, AngrySeconds = 12, TurnSpeed = 300;

    /// <summary>Seconds between two attacks, at least and at most.</summary>
    public float shortestRest = 0.5f, longestRest = 1.6f;

    public float secondsDown = 4;

    readonly DurationTimer anger = new(), rest = new(), sleep = new();
    AdvancedFightController fight = null!;
    CharacterControl legs = null!;
    RagdollHelper body = null!;
    Health health = null!;

    public static SceneObject Build(string person) => Resources.Load<SceneObject>($"People/{person}")!.Copy().Acting().With(new SparringPartner());

    static Transform? Hero => ServiceLocator.GetPlayerModel().Transform;

    bool IsAwake => !health.Dead() && !body.Ragdolled;

    protected override void OnCreated()
    {
        (fight, legs) = (Find<AdvancedFightController>()!, Find<CharacterControl>()!);
        (body, health) = (Find<RagdollHelper>()!, Find<Health>()!);
        health.maxHealth = 150;
        health.OnDamage += (_, _, _) => anger.Run(AngrySeconds);
        health.OnDie += (_, _) => sleep.Run(secondsDown);
    }

    protected override void OnFrame()
    {
        if (sleep.Done())
        {
            sleep.Stop();
            health.ResetHealth(1);
            body.Ragdolled = false;
        }
        if (!IsAwake || !anger.InProgress() || !Hero.Exists())
        {
            fight.Stop();
            return;
        }
        fight.Run();
        var way = Maths.Flat(Hero.Position - Transform.Position);
        if (!fight.RunningCustomMovement && fight.GetMovementHandler.Definition is null)
            Transform.Rotation = Maths.RotateTowards(Transform.Rotation, Maths.LookRotation(way), TurnSpeed * Time.Delta);
        var attacks = way.Length() < Reach && !rest.InProgress();
        if (attacks)
            rest.Run(Chance.Range(shortestRest, longestRest));
        fight.Control(attacks || fight.GetMovementHandler.Definition is not null && way.Length() < Reach, attacks);
    }

    protected override void OnPhysicsStep()
    {
        if (!IsAwake)
            return;
        var way = anger.InProgress() && Hero.Exists() ? Maths.Flat(Hero.Position - Transform.Position) : default;
        var isNear = way.Length() is < Reach or > Follows;
        legs.Move(isNear ? default : Maths.SafeNormalize(way) * 0.5f, false, false, false, Transform.Forward, Time.PhysicsStep);
    }
}
