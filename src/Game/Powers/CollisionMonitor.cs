namespace App.Powers;

/// <summary>Reports what a part of a power runs into to the power.</summary>
public sealed class CollisionMonitor : Component
{
    /// <summary>One bit a layer.</summary>
    public int layerMask;

    public int LayerMask { get; set; }

    public Action<Collision>? Collision { get; set; }

    public Action<SceneObject, ParticleSystem>? ParticleCollision { get; set; }

    /// <summary>Where the particle hit that is being told of.</summary>
    public Vector3 ParticlePoint { get; private set; }

    protected override void OnCreated() => LayerMask = layerMask;

    protected override void OnCollisionEnter(Collision collision)
    {
        if (IsWanted(collision.OtherObject))
            Collision?.Invoke(collision);
    }

    protected override void OnParticleCollision(ParticleCollision collision)
    {
        if (collision.System.Object != Object || !IsWanted(collision.Collider.Object))
            return;
        ParticlePoint = collision.Point;
        ParticleCollision?.Invoke(collision.Collider.Object, collision.System);
    }

    bool IsWanted(SceneObject other) => (LayerMask & 1 << other.Layer) != 0;
}
