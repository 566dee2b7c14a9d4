namespace App.Util;

/// <summary>A trigger volume that offers something to the hero for as long as he stands in it himself, not in a vehicle.</summary>
public abstract class PlayerZone : Component
{
    readonly TriggerMonitor playerTrigger = new();

    public bool IsPlayerIn => playerTrigger.IsTriggered();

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
