namespace App.Vehicles;

/// <summary>
/// Moves the legs of a mech: each foot comes down with the sound of its step and then stays where it is. Whatever else the mech does,
/// it shows by how deep it stands.
/// </summary>
public sealed class MechLegs : Component
{
    /// <summary>Everything that stands on the legs.</summary>
    public Transform upperBody = null!;
    public Transform leftThigh = null!, rightThigh = null!;

    /// <summary>Metres from the sole to the ankle.</summary>
    public float ankleHeight = 0.3f;

    /// <summary>Metres: the longest step, how high a foot goes, how deep a step and a landing press the body down.</summary>
    public float longestStep = 3, stepHeight = 0.6f, stepDepth = 0.14f, landingDepth = 0.9f;

    /// <summary>Metres by which it crouches on its wheels, and by which it draws in its legs in the air.</summary>
    public float rollingDepth = 0.8f, flyingDepth = 0.5f;

    /// <summary>Shares of the way in a second, to a new stance and out of a landing.</summary>
    const float StanceChange = 7, Recovery = 4;

    /// <summary>Metres that the picture shakes beside a foot.</summary>
    const float StepShake = 0.05f, LandingShake = 0.4f;

    /// <summary>Metres from which on nothing is felt of it.</summary>
    const float StepReach = 30, LandingReach = 70;

    static readonly NameHash jetpack = "jetpack", roller = "roller";

    MechController mech = null!;
    MechLeg left, right;
    Vector3 lastPosition;
    float bodyHeight, pace, crouch, shock;
    int lastStep;

    protected override void OnCreated()
    {
        mech = this.GetComponentSafe<MechController>()!;
        (left, right) = (new(leftThigh), new(rightThigh));
        bodyHeight = upperBody.LocalPosition.Y;
        mech.Landed += FeelLanding;
    }

    protected override void OnFirstFrame() => lastPosition = Transform.Position;

    protected override void OnLateFrame()
    {
        var isFlying = mech.Animator!.GetBool(jetpack);
        var isRolling = mech.Animator.GetBool(roller);
        var change = MathF.Min(1, StanceChange * Time.Delta);
        shock = Maths.Lerp(shock, 0, MathF.Min(1, Recovery * Time.Delta));
        crouch = Maths.Lerp(crouch, isFlying ? flyingDepth : isRolling ? rollingDepth : 0, change);
        pace = Maths.Lerp(pace, isFlying || isRolling ? 0 : Pace(), change);
        lastPosition = Transform.Position;
        FeelStep();
        // In the air the feet come up, on the ground the body goes down.
        Pose(bodyLow: (isFlying ? 0 : crouch) + shock, feetHigh: isFlying ? crouch : 0);
    }

    /// <summary>Metres that it moves ahead during a step.</summary>
    float Pace() => Math.Clamp(
        Vector3.Dot(Transform.Position - lastPosition, Transform.Forward) / Time.Delta * mech.StepInterval, -longestStep, longestStep);

    void Pose(float bodyLow, float feetHigh)
    {
        var strength = MathF.Abs(pace) / longestStep;
        var (share, up) = (mech.StepShare, MathF.Sin(mech.StepShare * MathF.PI));
        var sunk = bodyLow + stepDepth * (1 - up) * strength;
        upperBody.LocalPosition = upperBody.LocalPosition with { Y = bodyHeight - sunk };
        var below = bodyHeight + leftThigh.LocalPosition.Y - ankleHeight - sunk - feetHigh;
        var (standing, swinging) = (mech.StepCount % 2 == 0 ? left : right, mech.StepCount % 2 == 0 ? right : left);
        standing.Reach(pace * (0.5f - share), below);
        swinging.Reach(pace * (Maths.SmoothStep(share) - 0.5f), below - up * stepHeight * strength);
    }

    void FeelStep()
    {
        if (mech.StepCount == lastStep)
            return;
        lastStep = mech.StepCount;
        Shake(StepShake, StepReach);
    }

    void FeelLanding()
    {
        shock = landingDepth;
        Shake(LandingShake, LandingReach);
    }

    void Shake(float strength, float reach)
    {
        if (Camera.Main.Exists())
            CameraShake.Begin(strength * (1
                - Maths.InverseLerp(0, reach, Vector3.Distance(Camera.Main.Transform.Position, Transform.Position))));
    }
}
