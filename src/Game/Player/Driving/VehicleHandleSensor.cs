namespace App.Player;

/// <summary>Knows which door handle a person stands at: of several the one he has come for, or else the nearest that stands.</summary>
public sealed class VehicleHandleSensor : Component
{
    /// <summary>Metres that count for whatever drives past.</summary>
    const float DrivesPast = 100;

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
        var marked = handleTrigger.GetMarketTrigger();
        if (contact.Other.Object.Tag == Tags.HandleTrigger && !(marked.Exists() && WayTo(marked) < WayTo(contact.Other)))
            handleTrigger.MarkTrigger(contact.Other);
        if (targetHandle.Exists() && contact.Other.Transform == targetHandle)
            targetHandleTrigger.MarkTrigger(contact.Other);
    }

    float WayTo(Component handle) => handle.Transform == targetHandle ? 0 : Vector3.Distance(handle.Transform.Position, Transform.Position)
        + (handle.Object.Root.Find<VehicleComponents>().OrNull() is { OpenableVelocity: false } ? DrivesPast : 0);
}
