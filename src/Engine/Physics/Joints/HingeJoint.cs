using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;

namespace Engine.Physics;

/// <summary>Lets a body swing about one axis, like a door or a knee.</summary>
public sealed class HingeJoint : Joint
{
    /// <summary>In the own body's space.</summary>
    [Authored] public Vector3 axis { get; set { field = value; Changed(); } } = Vector3.UnitX;

    /// <summary>How far it turns back from its rest pose, in degrees; -180 and 180 leave it free.</summary>
    [Authored] public float from { get; set { field = value; Changed(); } } = -180;

    [Authored] public float to { get; set { field = value; Changed(); } } = 180;

    private protected override void Constrain(RigidBody own, RigidBody other, Vector3 point)
    {
        Make<BallSocket>(own, other).Initialize(point);
        var limit = from <= -180 && to >= 180 ? AngularLimit.Full : AngularLimit.FromDegree(from, to);
        // The simulation turns its second body by the positive angle.
        var angle = Make<HingeAngle>(other, own);
        angle.Initialize(Vector3.Transform(axis, own.Orientation), limit);
        angle.Softness = angle.LimitSoftness = Softness;
    }
}
