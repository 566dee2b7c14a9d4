using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Engine.Physics;

/// <summary>Holds two bodies together as if they were one.</summary>
public sealed class FixedJoint : Joint
{
    private protected override void Constrain(RigidBody own, RigidBody other, Vector3 point)
    {
        Make<BallSocket>(own, other).Initialize(point);
        var angle = Make<FixedAngle>(own, other);
        angle.Initialize();
        angle.Softness = Softness;
    }
}
