namespace App.Player;

/// <summary>Sets each foot onto the stair or slope below it, and lets the hips down until the lower one gets there.</summary>
public sealed class FeetOnGround : Component
{
    /// <summary>So soon, so to speak in a second, a foot has found its new height.</summary>
    const float Settling = 16;

    /// <summary>Metres that nobody sees.</summary>
    const float Level = 0.004f;

    readonly Foot left = new(BodyGoal.LeftFoot), right = new(BodyGoal.RightFoot);
    PlayerAnimatorHandler animatorHandler = null!;
    CharacterControl legs = null!;
    Body body = null!;
    Transform hips = null!;
    Vector3 settledHips;

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        legs = this.GetComponentSafe<CharacterControl>()!;
        body = this.GetComponentSafe<Body>()!;
        var animator = animatorHandler.Animator;
        hips = animator.GetBone(HumanBone.Hips)!;
        left.Bone = animator.GetBone(HumanBone.LeftFoot)!;
        right.Bone = animator.GetBone(HumanBone.RightFoot)!;
    }

    protected override void OnAnimatorGoals(int layer)
    {
        // Somebody whom nobody sees keeps his last pose, in which the hips are down already.
        if (layer != 0 || hips.LocalPosition == settledHips)
            return;
        var stands = legs.Grounded && !body.isKinematic && body.useGravity && animatorHandler.GroundedState.Running;
        Feel(left, stands);
        Feel(right, stands);
        if (MathF.Abs(left.Lift) < Level && MathF.Abs(right.Lift) < Level)
            return;
        Lead(left);
        Lead(right);
        hips.LocalPosition += Vector3.UnitY * MathF.Min(0, MathF.Min(left.Lift, right.Lift));
        settledHips = hips.LocalPosition;
    }

    void Feel(Foot foot, bool stands)
    {
        const float reach = Footing.StepHeight;
        var (lift, slope) = (0f, Vector3.UnitY);
        var above = foot.Bone.Position with { Y = Transform.Position.Y + reach };
        if (stands && PhysicsQuery.Ray(above, -Vector3.UnitY, out var ground, reach * 2, legs.groundRaycastMask, Triggers.Ignore))
            (lift, slope) = (reach - ground.Distance, ground.Normal);
        var share = 1 - MathF.Exp(-Settling * Time.Delta);
        foot.Lift = Maths.Lerp(foot.Lift, lift, share);
        foot.Slope = Vector3.Lerp(foot.Slope, slope, share);
    }

    void Lead(Foot foot)
    {
        var animator = animatorHandler.Animator;
        animator.SetGoal(foot.Goal, foot.Bone.Position + Vector3.UnitY * foot.Lift);
        animator.SetGoalRotation(foot.Goal, Maths.FromTo(Vector3.UnitY, foot.Slope) * foot.Bone.Rotation);
    }

    /// <summary>Where the ground is for one foot, against the ground below the middle of the body.</summary>
    sealed class Foot(BodyGoal goal)
    {
        public BodyGoal Goal => goal;

        public Transform Bone = null!;
        public float Lift;
        public Vector3 Slope = Vector3.UnitY;
    }
}
