namespace App.Player;

/// <summary>
/// Sets each foot onto the stair or slope below it, and lets the hips down until the lower one gets there. Whatever he does, no foot
/// goes into the ground.
/// </summary>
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

    protected override void OnCreated()
    {
        animatorHandler = this.GetComponentSafe<PlayerAnimatorHandler>()!;
        legs = this.GetComponentSafe<CharacterControl>()!;
        body = this.GetComponentSafe<Body>()!;
        var animator = animatorHandler.Animator;
        hips = animator.GetBone(HumanBone.Hips)!;
        (left.Ankle, left.Toes) = (animator.GetBone(HumanBone.LeftFoot)!, animator.GetBone(HumanBone.LeftToes)!);
        (right.Ankle, right.Toes) = (animator.GetBone(HumanBone.RightFoot)!, animator.GetBone(HumanBone.RightToes)!);
    }

    protected override void OnAnimatorGoals(int layer)
    {
        // Somebody whom nobody sees keeps his last pose, in which the feet are in place already.
        if (layer != 0 || !animatorHandler.Animator.IsFreshlyPosed || body.isKinematic || legs.IsSwimming)
            return;
        var stands = legs.Grounded && body.useGravity && animatorHandler.GroundedState.Running;
        Feel(left, stands);
        Feel(right, stands);
        var sinks = MathF.Min(0, MathF.Min(left.Lift, right.Lift));
        hips.LocalPosition += Vector3.UnitY * sinks;
        Lead(left, sinks);
        Lead(right, sinks);
    }

    void Feel(Foot foot, bool stands)
    {
        const float reach = Footing.StepHeight;
        var (lift, slope) = (0f, Vector3.UnitY);
        var above = foot.Ankle.Position with { Y = Transform.Position.Y + reach };
        foot.Ground = float.NegativeInfinity;
        if (PhysicsQuery.Ray(above, -Vector3.UnitY, out var ground, reach * 2, legs.groundRaycastMask, Triggers.Ignore))
        {
            foot.Ground = ground.Point.Y;
            if (stands)
                (lift, slope) = (reach - ground.Distance, ground.Normal);
        }
        var share = 1 - MathF.Exp(-Settling * Time.Delta);
        foot.Lift = Maths.Lerp(foot.Lift, lift, share);
        foot.Slope = Vector3.Lerp(foot.Slope, slope, share);
    }

    /// <param name="hipsMoved">Metres by which the foot has gone up with the hips since the clips set it.</param>
    void Lead(Foot foot, float hipsMoved)
    {
        var lift = foot.Lift - hipsMoved;
        var dips = foot.Ground - foot.Sole - lift;
        if (MathF.Abs(lift) < Level && dips < Level)
            return;
        var animator = animatorHandler.Animator;
        animator.SetGoal(foot.Goal, foot.Ankle.Position + Vector3.UnitY * (lift + MathF.Max(0, dips)));
        animator.SetGoalRotation(foot.Goal, Maths.FromTo(Vector3.UnitY, foot.Slope) * foot.Ankle.Rotation);
    }

    /// <summary>Where the ground is for one foot, against the ground below the middle of the body.</summary>
    sealed class Foot(BodyGoal goal)
    {
        static readonly Vector3 heel = new(0, -HumanSkeleton.AnkleHeight, -0.06f), ball = new(0, -0.025f, 0), tip = new(0, -0.02f, 0.08f);

        public BodyGoal Goal => goal;

        public Transform Ankle = null!, Toes = null!;
        public float Lift, Ground;
        public Vector3 Slope = Vector3.UnitY;

        /// <summary>Its lowest point, as the clips have it.</summary>
        public float Sole => MathF.Min(Ankle.TransformPoint(heel).Y, MathF.Min(Toes.TransformPoint(ball).Y, Toes.TransformPoint(tip).Y));
    }
}
