namespace Content.Strolling;

/// <summary>Brings a walker back who gets into deep water. One can wade in it, but not swim yet.</summary>
sealed class StaysAshore : Component
{
    /// <summary>Metres above the feet; the water may come up to here.</summary>
    const float Chest = 1.2f;

    /// <summary>He is set down where it is a little shallower, so that his next step is not too deep again.</summary>
    const float Belly = 1.05f;

    readonly Collider[] water = new Collider[1];
    Body body = null!;
    Stroller stroller = null!;
    Vector3 ashore;

    protected override void OnCreated()
    {
        (body, stroller) = (Find<Body>()!, Find<Stroller>()!);
        ashore = Transform.Position;
    }

    protected override void OnPhysicsStep()
    {
        if (IsInWater(Chest))
        {
            Transform.Position = ashore;
            body.Velocity = Vector3.Zero;
        }
        else if (stroller.StandsFirm && !IsInWater(Belly) && HasGroundAhead())
            ashore = Transform.Position;
    }

    /// <summary>Not on the last step before an edge: he would fall from there again.</summary>
    bool HasGroundAhead() => PhysicsQuery.Ray(
        Transform.Position + Maths.Flat(body.Velocity) * 0.1f + Vector3.UnitY, -Vector3.UnitY, out _, 1.5f,
        Layers.Seen & ~Layers.Mask(Layers.Player), Triggers.Ignore);

    bool IsInWater(float height) => PhysicsQuery.OverlapSphere(
        Transform.Position + Vector3.UnitY * height, 0.01f, water, Layers.Mask(Layers.Water)) > 0;
}
