using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Engine.Physics;

/// <summary>Lets a body swing to all sides within a cone and twist about its own axis, like a shoulder or a neck.</summary>
public sealed class BallJoint : Joint
{
    /// <summary>The direction of the limb, in the own body's space.</summary>
    [Authored] public Vector3 axis { get; set { field = value; Changed(); } } = Vector3.UnitY;

    /// <summary>Where the limb points in the middle of its cone, in the own body's space at rest; unset, as it rests.</summary>
    [Authored] public Vector3? middle { get; set { field = value; Changed(); } }

    /// <summary>Degrees away from the middle; 180 leaves it free.</summary>
    [Authored] public float swing { get; set { field = value; Changed(); } } = 180;

    /// <summary>Degrees to either side; 180 leaves it free.</summary>
    [Authored] public float twist { get; set { field = value; Changed(); } } = 180;

    private protected override void Constrain(RigidBody own, RigidBody other, Vector3 point)
    {
        Make<BallSocket>(own, other).Initialize(point);
        var limb = Vector3.Transform(axis, own.Orientation);
        if (swing < 180)
            Make<ConeLimit>(own, other).Initialize(
                limb, Vector3.Transform(middle ?? axis, own.Orientation), AngularLimit.FromDegree(0, MathF.Max(swing, 1)));
        if (twist < 180)
            Make<TwistAngle>(own, other).Initialize(limb, limb, AngularLimit.FromDegree(-twist, twist));
    }
}
