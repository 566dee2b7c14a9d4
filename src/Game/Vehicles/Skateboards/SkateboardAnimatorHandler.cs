/*
 * Wraps the board's Animator, so that other code sets its flag, triggers, blend and states without
 * knowing their names.
 */
namespace App.Vehicles;

/// <summary>The skateboard's own movements under its rider's feet.</summary>
public sealed class SkateboardAnimatorHandler : Component
{
    static readonly NameHash inAir = "InAir", start = "Start", push = "Push", direction = "Direction";

    public Animator Animator { get; private set; } = null!;

    /// <summary>
    /// Made on first use and then kept, like the states below, so it must not be read before
    /// OnCreated has found the Animator that it is given.
    /// </summary>
    public AutoBlend Direction => field ??= new(direction.Value, speed: 2, Animator);

    public AnimatorState GroundedState => field ??= State("Grounded");
    public AnimatorState GetOnState => field ??= State("GetOn");
    public AnimatorState JumpState => field ??= State("Jump");
    public AnimatorState FallState => field ??= State("Fall");
    public AnimatorState LandState => field ??= State("Land");

    public bool InAir
    {
        get => Animator.GetBool(inAir);
        set => Animator.SetBool(inAir, value);
    }

    protected override void OnCreated() => Animator = this.GetComponentInChildrenSafe<Animator>(includeInactive: true)!;

    public void TriggerStart() => Animator.SetTrigger(start);

    public void TriggerPush() => Animator.SetTrigger(push);

    /// <summary>
    /// The layer belongs to the path: "Jump" becomes "Base Layer.Jump".
    /// </summary>
    AnimatorState State(string name) => new($"Base Layer.{name}", Animator);
}
