namespace App.Powers;

/// <summary>A push that follows a second after something has gone off; it hurts nobody.</summary>
public sealed class explosionForce2 : Component
{
    const float Delay = 1, Strength = 85, Upward = 3;

    /// <summary>Metres.</summary>
    public float radius = 5;
    public float power = 200;

    /// <summary>Seconds after the push until the object goes, unless it stays.</summary>
    public float waitTime = 5;
    public bool Timeoff;

    public Vector3 explosionPos { get; private set; }

    public List<Collider> colliders { get; } = [];

    protected override void OnEnabled() => Invoke(Push, Delay);

    protected override void OnDisabled() => CancelInvoke(Push);

    void Push()
    {
        if (!Timeoff)
            Object.Destroy(waitTime);
        explosionPos = Transform.Position;
        PhysicsQuery.OverlapSphere(explosionPos, radius, colliders, Layers.Everything);
        foreach (var collider in colliders)
            if (collider.TryFind(out Body? body))
                body.AddExplosionForce(power * Strength, explosionPos, radius, Upward);
    }
}
