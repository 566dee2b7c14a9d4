namespace Engine.Physics;

/// <summary>What a kinematic body does to others on its way.</summary>
public sealed partial class Body
{
    GuidedMotion guided;
    bool movedInStep;

    /// <summary>
    /// The other one moves freely and carries it, or is a part of what does: a driver touches neither his car nor its door.
    /// </summary>
    internal bool Rides(Body? other)
    {
        if (!isKinematic || !other.Exists() || other.isKinematic)
            return false;
        for (var above = Object.Parent; above.Exists(); above = above.Parent)
            if (above.Transform.Watcher is PhysicsNode node && node.Body.OrNull() is { isKinematic: false }
                && other.Object.IsBelow(above))
                return true;
        return false;
    }

    /// <summary>Its transform was written, or one above it.</summary>
    internal void NoteMove() => movedInStep = Time.InPhysicsStep;

    void Guide()
    {
        // Bodies of bones and sensors are many, and nobody runs into them.
        if (!FirstSolid().Exists())
        {
            if (guided.IsMoving)
                Rigid!.Velocity = Rigid.AngularVelocity = default;
            guided = default;
            return;
        }
        var moved = guided.IsMoving;
        if (PhysicsNode.BodyOver(Object.Parent).OrNull() is { isKinematic: false } carrier)
            guided.GoWith(carrier, seenPosition, seenRotation);
        else
            guided.Measure(seenPosition, seenRotation, movedInStep);
        if (!moved && !guided.IsMoving)
            return;
        guided.Begin(Rigid!, ExactCenter, seenRotation);
        foreach (var collider in Colliders)
            if (collider.OwnHolder is { } part)
                guided.Begin(part, collider.Place.Position, collider.Place.Rotation);
    }

    /// <summary>Null for what nobody can touch.</summary>
    Collider? FirstSolid()
    {
        foreach (var collider in Colliders)
            if (!collider.isTrigger)
                return collider;
        return null;
    }

    void Arrive()
    {
        if (!guided.IsMoving)
            return;
        guided.Finish(Rigid!, ExactCenter, seenRotation);
        foreach (var collider in Colliders)
            if (collider.OwnHolder is { } part)
                guided.Finish(part, collider.Place.Position, collider.Place.Rotation);
    }

    Vector3 ExactCenter => seenPosition + Vector3.Transform(massCenter, seenRotation);
}
