namespace App.Powers;

/// <summary>Tells a worm hole what touches it: a whole vehicle, a whole person, or a thing. The hero and bosses are too strong.</summary>
public sealed class AbilityWormHoleDetection : Component
{
    public Action<SceneObject>? CollisionHit { get; set; }

    protected override void OnTriggerEnter(Contact contact) => Report(contact.Other);

    protected override void OnCollisionEnter(Collision collision) => Report(collision.Other);

    void Report(Collider touched)
    {
        if (touched.FindAbove<VehicleComponents>().OrNull() is { } vehicle)
            CollisionHit?.Invoke(vehicle.Object);
        else if (touched.FindAbove<CharacterControl>().OrNull() is { } person)
        {
            if (person.Object.Layer != Layers.Player)
                CollisionHit?.Invoke(person.Object);
        }
        else if (touched.Body.Exists() && !WhoIs.Compare(touched, WhoIs.Entities.Boss))
            CollisionHit?.Invoke(touched.Body.Object);
    }
}
