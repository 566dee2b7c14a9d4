namespace App.Player;

/// <summary>Knows which door handle a person stands at.</summary>
public sealed class VehicleHandleSensor : Component
{
    readonly TriggerMonitor handleTrigger = new();
    readonly TriggerMonitor targetHandleTrigger = new();
    Transform? targetHandle;

    /// <summary>The one door that a person wants to use, whatever others he touches.</summary>
    public void SetTargetHandle(Transform? handle)
    {
        targetHandle = handle;
        targetHandleTrigger.MarkTriggerExit();
    }

    public Transform? GetTargetHandle() => targetHandle.OrNull();

    public Component? GetTrigger() => handleTrigger.GetTrigger();

    public Component? GetTargetTrigger() => targetHandleTrigger.GetTrigger();

    public bool Triggered() => handleTrigger.IsTriggered();

    public bool TargetTriggered() => targetHandleTrigger.IsTriggered();

    protected override void OnPhysicsStep()
    {
        handleTrigger.FixedUpdate();
        targetHandleTrigger.FixedUpdate();
    }

    protected override void OnTriggerStay(Contact contact)
    {
        if (contact.Other.Object.Tag == Tags.HandleTrigger)
            handleTrigger.MarkTrigger(contact.Other);
        if (targetHandle.Exists() && contact.Other.Transform == targetHandle)
            targetHandleTrigger.MarkTrigger(contact.Other);
    }
}
