namespace App;

/// <summary>Carries whoever stands on it: the floor of a train.</summary>
public sealed class MovingPlatformGeneric : Component
{
    static readonly string[] carriedTags =
    [
        Tags.Player, Tags.Enemy, Tags.RagdollPart, Tags.Dog, Tags.Skateboard, Tags.SkateboardCollider, Tags.Bicycle,
    ];

    /// <summary>Must not push its own passengers.</summary>
    public TrainBumper? assignedHumanBumper;

    /// <summary>Those who ride.</summary>
    public List<Health> attachedHealths { get; } = [];

    /// <summary>Whoever has sat down in a vehicle or left the world on board may still be listed.</summary>
    public bool Carries(Health rider) => rider.Exists() && attachedHealths.Contains(rider) && rider.Object.Parent == Object;

    protected override void OnTriggerEnter(Contact contact) => Carry(contact.Other);

    protected override void OnTriggerStay(Contact contact) => Carry(contact.Other);

    protected override void OnTriggerExit(Contact contact)
    {
        var other = contact.Other;
        if (!carriedTags.Contains(other.Object.Tag))
            return;
        // Others only pass by, in a seat of their own.
        if (other.TryFindAbove(out Health? rider) && attachedHealths.Remove(rider) && rider.Object.Parent == Object)
            rider.Object.SetParent(null);
        if (!assignedHumanBumper.Exists())
            return;
        assignedHumanBumper.SetCollisionIgnore(other, false);
        if (rider.Exists() && rider.Object == ServiceLocator.GetPlayerModel().HeroObject)
            assignedHumanBumper.ResetPlayer();
    }

    void Carry(Collider other)
    {
        if (!carriedTags.Contains(other.Object.Tag) || !other.TryFindAbove(out Health? rider) || Carries(rider)
            || !WhoIs.Compare(other, WhoIs.Masks.AllHumans))
            return;
        attachedHealths.AddUnique(rider);
        rider.Object.SetParent(Object);
        assignedHumanBumper.OrNull()?.SetCollisionIgnore(other, true);
    }
}
