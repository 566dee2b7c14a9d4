namespace Content.Strolling;

/// <summary>Brings a walker back who gets into deep water. One can wade in it, but not swim yet.</summary>
sealed class StaysAshore : Component
{
    /// <summary>Metres above the feet; the water may come up to here.</summary>
    const float Chest = 1.2f;

    readonly Collider[] water = new Collider[1];
    Body body = null!;
    Animator animator = null!;
    Vector3 ashore;

    protected override void OnCreated()
    {
        (body, animator) = (Find<Body>()!, Find<Animator>()!);
        ashore = Transform.Position;
    }

    protected override void OnPhysicsStep()
    {
        var chest = Transform.Position + Vector3.UnitY * Chest;
        if (PhysicsQuery.OverlapSphere(chest, 0.01f, water, Layers.Mask(Layers.Water)) > 0)
        {
            Transform.Position = ashore;
            body.Velocity = Vector3.Zero;
        }
        else if (animator.GetBool("OnGround"))
            ashore = Transform.Position;
    }
}
