namespace App.Bosses;

/// <summary>The bottom of a hole. Whoever lies there is thrown back into the street after a moment.</summary>
public sealed class SpitsOut : Component
{
    public float seconds = 1.2f;

    /// <summary>What the fall costs.</summary>
    public float damage = 30;

    /// <summary>Metres a second.</summary>
    public float up = 15, aside = 6;

    Health? caught;

    protected override void OnTriggerEnter(Contact contact)
    {
        if (caught.Exists() || contact.Other.isTrigger
            || contact.Other.FindAbove<Health>().OrNull() is not { Object.Tag: Tags.Player } player)
            return;
        caught = player;
        Invoke(Throw, seconds);
    }

    protected override void OnDisabled()
    {
        CancelInvoke(Throw);
        caught = null;
    }

    void Throw()
    {
        if (!caught.Exists())
            return;
        var velocity = Vector3.UnitY * up + Transform.Forward * aside;
        if (caught.TryFind(out RagdollHelper? ragdoll) && ragdoll.VeryRagdolled)
            ragdoll.SetRagdollVelocity(velocity);
        else if (caught.TryFind(out CharacterControl? walker))
            walker.Leap(velocity);
        caught.ApplyDamage(damage, 0, null);
        caught = null;
    }
}
