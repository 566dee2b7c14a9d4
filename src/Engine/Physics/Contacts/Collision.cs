namespace Engine.Physics;

/// <summary>Two solid things hit, seen from one of them. The other body is null for static things.</summary>
public readonly record struct Collision(Collider Own, Collider Other, Body? OtherBody)
{
    /// <summary>Where they touch, in the world.</summary>
    public ContactPoints Points { get; init; }

    /// <summary>Points from the other one into this one.</summary>
    public Vector3 Normal { get; init; }

    /// <summary>The other's velocity minus the own one, before the hit.</summary>
    public Vector3 RelativeVelocity { get; init; }

    /// <summary>The other body's turning before the hit, in radians a second about the world's axes.</summary>
    public Vector3 OtherSpin { get; } = OtherBody.OrNull()?.FormerSpin ?? default;

    /// <summary>How hard they pressed in this step, in newton seconds.</summary>
    public float Impulse { get; init; }

    /// <summary>The object that was hit: the other body's, or the static collider's.</summary>
    public SceneObject OtherObject => OtherBody.Exists() ? OtherBody.Object : Other.Object;
}
