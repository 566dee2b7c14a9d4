namespace App.Powers;

/// <summary>Tells a worm hole what touches it: a whole vehicle, a whole person, or a thing. The hero and bosses are too strong.</summary>
public sealed class AbilityWormHoleDetection : Component
{
    public Action<SceneObject>? CollisionHit { get; set; }

    protected override void OnTriggerEnter(Contact contact) => Report(contact.Other);

    protected override void OnCollisionEnter(Collision collision) => Report(collision.Other);

    void Report(Collider touched)
    {
        if (IsOfBoss(touched.Object))
            return;
        if (touched.FindAbove<VehicleComponents>().OrNull() is { } vehicle)
            CollisionHit?.Invoke(vehicle.Object);
        else if (touched.FindAbove<RagdollHelper>().OrNull() is { } person)
        {
            // The senses of whoever was thrown away stay behind.
            if (person.Object.Layer != Layers.Player && !(touched.isTrigger && person.VeryRagdolled))
                CollisionHit?.Invoke(person.Object);
        }
        // Doors and other parts of buildings move, but nothing moves them.
        else if (touched.Body.OrNull() is { isKinematic: false } thing)
            CollisionHit?.Invoke(thing.Object);
    }

    /// <summary>Also his tails, and the fear around him.</summary>
    static bool IsOfBoss(SceneObject part)
    {
        for (var at = part; at.Exists(); at = at.Parent)
            if (at.Tag == Tags.Boss)
                return true;
        return false;
    }
}
