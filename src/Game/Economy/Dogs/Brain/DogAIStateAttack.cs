/*
 * Stands still and bites on the timer's ticks while the target is alive to it and within weapon
 * range. OnUpdate turns the dog and leaves the field target set only when the dog faces him, and a
 * tick bites only then.
 */
namespace App.Dogs;

/// <summary>Bites whoever is before its teeth.</summary>
sealed class DogAIStateAttack : DogAIState
{
    /// <summary>The cosine of the angle within which it need not turn first.</summary>
    const float Facing = 0.8f;

    SceneObject? target;

    public DogAIStateAttack(DogAIController dog) : base(dog) => TimerInterval = 1;

    public override AIState? GetNextState() => IsValid() ? this : Duty ?? GetFollower<DogAIStateFollow>();

    protected override bool OnIsValid() => AIEntity.Health > 0 && Target.OrNull() is { } found && IsInRange(found);

    protected override void OnEnter()
    {
        target = null;
        Halt(true);
    }

    protected override void OnUpdate(float deltaTime)
    {
        target = Target;
        if (!target.Exists())
            return;
        var place = target.Whereabouts;
        var way = Maths.SafeNormalize(Maths.Flat(place - Position));
        // 0.8 is about 37 degrees to either side. A target straight above or below has no flat
        // direction and counts as faced.
        if (way == Vector3.Zero || Vector3.Dot(Dog.Forward, way) >= Facing)
            return;
        AIEntity.RotateTo(place);
        // Cleared so that a tick during the turn doesn't bite.
        target = null;
    }

    protected override void OnTimerTick()
    {
        if (target.Exists())
            AIEntity.Attack(target);
        else
            TickAgain();
    }

    protected override void OnExit() => Halt(false);
}
