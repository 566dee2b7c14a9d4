namespace App.Player;

/// <summary>Turns a body upright after climbs, falls and flips, about a point that stays where it is.</summary>
public sealed class CharacterRotator : Component
{
    /// <summary>Degrees a second.</summary>
    public float flipRotationSpeed = 350, standUpRotationSpeed = 350, commonRotationSpeed = 180;

    /// <summary>Brings a flip down sooner.</summary>
    public float flipDownForce = 1000;

    /// <summary>Degrees from its goal at which a turn is over, and a flip.</summary>
    const float Exact = 1, FlipEnd = 15;

    /// <summary>Degrees; whoever isn't upright by then gets up the shortest way.</summary>
    const float LongestFlip = 360;

    Body body = null!;
    float rotationSpeed, flipped;

    /// <summary>Of a flip, in the body's own space: its feet may turn it meanwhile.</summary>
    Vector3 rotationAxis;

    public bool FixingRotation { get; private set; }

    public CharacterRotationType RotationType { get; private set; }

    public Transform? RotationPoint { get; private set; }

    public Quaternion TargetRotation { get; private set; }

    /// <summary>Faster for somebody who hangs head down, like the turn below: he has farther to go.</summary>
    public void StandUp(Quaternion targetRotation, Transform rotationPoint)
    {
        Begin(CharacterRotationType.StandUp, rotationPoint, standUpRotationSpeed * (Transform.Up.Y < -0.1f ? 1.5f : 1));
        TargetRotation = targetRotation;
    }

    public void CommonRotate(Quaternion targetRotation, Transform rotationPoint)
    {
        Begin(CharacterRotationType.LostWall, rotationPoint, commonRotationSpeed * (Transform.Up.Y < 0 ? 2 : 1));
        TargetRotation = targetRotation;
    }

    public void Flip(Transform rotationPoint)
    {
        Begin(CharacterRotationType.Flip, rotationPoint, flipRotationSpeed);
        var right = rotationPoint.Right;
        rotationAxis = Vector3.Transform(
            Maths.SafeNormalize(right + Maths.SafeNormalize(Maths.Flat(right))), Quaternion.Inverse(Transform.Rotation));
        flipped = 0;
    }

    public void Interrupt() => FixingRotation = false;

    protected override void OnCreated() => body = this.GetComponentSafe<Body>()!;

    protected override void OnPhysicsStep()
    {
        if (!FixingRotation)
            return;
        if (RotationType == CharacterRotationType.Flip)
            GoOnFlipping();
        else
            TurnAbout(RotationPoint.OrNull() ?? Transform);
    }

    /// <summary>Turns a body at most so far about a point of its own. Answers whether it has got there.</summary>
    public static bool Turn(Transform body, Transform pivot, Quaternion target, float mostDegrees)
    {
        var fixedPoint = pivot.Position;
        var isThere = Maths.Angle(body.Rotation, target) <= mostDegrees + Exact;
        body.Rotation = isThere ? target : Maths.RotateTowards(body.Rotation, target, mostDegrees);
        body.Position += fixedPoint - pivot.Position;
        return isThere;
    }

    void Begin(CharacterRotationType type, Transform pivot, float degreesASecond)
    {
        (RotationType, RotationPoint, rotationSpeed) = (type, pivot, degreesASecond);
        FixingRotation = true;
    }

    void TurnAbout(Transform pivot)
    {
        if (Turn(Transform, pivot, TargetRotation, rotationSpeed * Time.PhysicsStep))
            FixingRotation = false;
    }

    void GoOnFlipping()
    {
        var degrees = rotationSpeed * Time.PhysicsStep;
        Transform.Rotation = Quaternion.Normalize(
            Transform.Rotation * Quaternion.CreateFromAxisAngle(rotationAxis, -degrees * Maths.DegreesToRadians));
        flipped += degrees;
        var upright = Maths.LookRotation(Maths.Flat(Transform.Forward));
        if (Maths.Angle(Transform.Rotation, upright) < FlipEnd)
        {
            Transform.Rotation = upright;
            FixingRotation = false;
        }
        else if (flipped > LongestFlip)
        {
            StandUp(upright, RotationPoint!);
        }
        body.AddForce(-Vector3.UnitY * flipDownForce);
    }
}
