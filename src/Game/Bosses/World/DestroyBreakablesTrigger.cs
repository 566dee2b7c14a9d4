namespace App.Bosses;

/// <summary>Knocks over street furniture and blows plants away where somebody heavy goes.</summary>
public sealed class DestroyBreakablesTrigger : Component
{
    const float MassModifier = 0.25f, PlantRadius = 1;

    public float hitForce = 20;

    /// <summary>Plants go up in flames.</summary>
    public bool burnVegetation;

    Body? rigidBody;

    protected override void OnCreated() => rigidBody = Object.Parent.OrNull()?.FindAbove<Body>();

    protected override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Find<IBreakableProp>().OrNull() is { } prop)
        {
            // As soon as it is loose it comes in once more.
            if (!contact.Other.Find<Body>().Exists())
                prop.DestroyByForce(Transform.Forward * (hitForce / Time.PhysicsStep), MassModifier);
        }
        else if (WhoIs.Compare(contact.Other, WhoIs.Entities.DestroyableVegetation))
            Plants.At(contact.Other)
                .OrNull()?.Explode(hitForce * MathF.Max(1, rigidBody.OrNull()?.Velocity.Length() ?? 0), Transform.Position,
                PlantRadius, 0, burnVegetation);
    }
}
