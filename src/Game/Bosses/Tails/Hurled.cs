/*
 * Hands a walker over to physics: on creation it keeps the body's settings, lets it fall freely
 * without turning, and switches the navigation agent off. Each physics step then waits while he
 * has a parent or is falling. Once he is down, or something else has enabled the agent, it
 * restores the settings and destroys itself.
 */
namespace App.Bosses;

/// <summary>Whoever walks by himself hangs and falls like a thing until he is down again, or has been called away.</summary>
sealed class Hurled : Component
{
    /// <summary>Metres between his feet and the ground.</summary>
    const float Near = 0.2f;

    static readonly int solid = Layers.Seen & ~Layers.Mask(Layers.Player, Layers.Enemy, Layers.Water);

    Body body = null!;
    Collider trunk = null!;
    NavigationAgent legs = null!;
    (FrozenAxes Frozen, bool UseGravity, float Drag) usual;

    bool IsFalling
    {
        get
        {
            // The ray starts at the trunk's middle, so its length includes the way to the feet: a
            // middle 1 metre above them gives 1.2. Whoever still rises counts as falling.
            var middle = trunk.Bounds.Center;
            return body.Velocity.Y > 0 || !PhysicsQuery.Ray(
                middle, -Vector3.UnitY, out _, middle.Y - Transform.Position.Y + Near, solid, Triggers.Ignore);
        }
    }

    protected override void OnCreated()
    {
        (body, trunk, legs) = (Find<Body>()!, Find<Collider>()!, Find<NavigationAgent>()!);
        usual = (body.frozen, body.useGravity, body.drag);
        (body.frozen, body.useGravity, body.drag) = (FrozenAxes.Rotation, true, 0);
        legs.Enabled = false;
    }

    protected override void OnPhysicsStep()
    {
        var isCalled = legs.Enabled;
        if (!isCalled && (Object.Parent.Exists() || IsFalling))
            return;
        Object.SetParent(null);
        body.Velocity = Vector3.Zero;
        (body.frozen, body.useGravity, body.drag) = usual;
        legs.Enabled = true;
        if (!isCalled)
            legs.Warp(Transform.Position);
        this.Destroy();
    }
}
