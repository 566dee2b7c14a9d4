namespace App.Util;

/// <summary>A trigger volume that offers something to the hero for as long as he stands in it himself, not in a vehicle.</summary>
public abstract class PlayerZone : Component
{
    readonly TriggerMonitor playerTrigger = new();

    public bool IsPlayerIn => playerTrigger.IsTriggered();

    /// <summary>What he comes for: a door, or a counter. It is as long as the zone is wide.</summary>
    protected virtual Transform Counter => Transform;

    /// <summary>The place at it that lies straight before or behind somebody in the zone.</summary>
    public Vector3 OfferTo(Vector3 person) =>
        person + Transform.Forward * Vector3.Dot(Counter.Position - person, Transform.Forward);

    protected abstract void OnPlayerEntered();

    protected override void OnPhysicsStep() => playerTrigger.FixedUpdate();

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag != Tags.Player)
            return;
        var isNew = !IsPlayerIn;
        playerTrigger.MarkTrigger(contact.Other);
        if (isNew)
            OnPlayerEntered();
    }

    protected override void OnDisabled() => playerTrigger.MarkTriggerExit();
}
