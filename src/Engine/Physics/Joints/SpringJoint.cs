using Jitter2.Dynamics;

namespace Engine.Physics;

/// <summary>Pulls a body towards a point of another one, or of the world, while the two are too far apart or too near.</summary>
public sealed class SpringJoint : Joint
{
    /// <summary>Newtons a metre.</summary>
    public float spring = 10;

    /// <summary>Newtons a metre a second, against the movement along the spring.</summary>
    public float damper = 0.2f;

    public float minDistance;
    public float maxDistance;

    /// <summary>In the connected body's space, or the place in the world; may move all the time.</summary>
    public Vector3 connectedAnchor;

    internal override void BeforeStep()
    {
        FindOwn();
        if (Own.OrNull() is not { Rigid: not null } own)
            return;
        var other = connected;
        var point = Transform.TransformPoint(anchor);
        var far = other.Exists() ? other.Transform.TransformPoint(connectedAnchor) : connectedAnchor;
        var way = far - point;
        var length = way.Length();
        var stretch = length - Math.Clamp(length, minDistance, MathF.Max(minDistance, maxDistance));
        if (stretch == 0)
            return;

        var direction = way / length;
        var closing = Vector3.Dot(own.VelocityAt(point) - (other.OrNull()?.VelocityAt(far) ?? default), direction);
        var lightness = Lightness(own) + (!other.Exists() ? 0 : Lightness(other));
        // Worked out for the end of the step, so that the stiffest spring does not fly apart.
        const float step = Time.PhysicsStep;
        var push = (spring * (stretch - closing * step) - damper * closing) * step
            / (1 + lightness * step * (damper + spring * step));
        own.AddForceAt(direction * push, point, ForceMode.Impulse);
        other.OrNull()?.AddForceAt(direction * -push, far, ForceMode.Impulse);
    }

    private protected override void Constrain(RigidBody own, RigidBody other, Vector3 point) { }

    static float Lightness(Body body) => body.isKinematic ? 0 : 1 / body.mass;
}
