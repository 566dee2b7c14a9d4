namespace App.Vehicles;

/// <summary>Remembers the ramp that a skateboard touched last.</summary>
public sealed class RampTracker : Component
{
    /// <summary>Metres in front of the ramp's edge in which a jump along the wall is held.</summary>
    public float minVertOffset = 0.2f, maxVertOffset = 0.5f;

    /// <summary>Metres a second towards the wall at which <see cref="minVertY"/> counts fully.</summary>
    public float maxSpeed = 25;

    /// <summary>Height above the ramp's foot.</summary>
    public float minVertY;

    Body body = null!;
    VertRamp? ramp;
    Collider? touched;

    public bool RampTracked => ramp.Exists();

    public bool IsAboveRamp => ramp.Exists() && Transform.Position.Y > ramp.TranslateCopingPosition().Y;

    protected override void OnCreated() => body = this.GetComponentSafe<Body>()!;

    public void MarkHit(in WheelHit hit)
    {
        if (hit.Collider == touched)
            return;
        touched = hit.Collider;
        ramp = touched.OrNull()?.Find<VertRamp>();
    }

    public VertJumpData ResolveJump()
    {
        if (!ramp.Exists())
            return default;
        var normal = ramp.TranslateVertNormal();
        var outwards = Vector3.Dot(body.Velocity, normal);
        var threshold = Maths.Lerp(ramp.TranslateMinVertY(), ramp.TranslateVertY(minVertY), -outwards / maxSpeed);
        return new(Transform.Position.Y > threshold, normal, Maths.SafeNormalize(body.Velocity - normal * outwards),
            ramp.rampData.isCorner);
    }

    /// <summary>The nearest place from which the board comes back onto the wall.</summary>
    public Vector3 GetVertAirPosition()
    {
        if (!ramp.Exists())
            return Transform.Position;
        var normal = ramp.TranslateVertNormal();
        var ahead = Vector3.Dot(Transform.Position - ramp.TranslateCopingPosition(), normal);
        return Transform.Position + normal * (Math.Clamp(ahead, minVertOffset, maxVertOffset) - ahead);
    }

    public void Clear() => (ramp, touched) = (null, null);
}
