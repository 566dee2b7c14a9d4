namespace App.Player;

/// <summary>Knows which door handle a person stands at: of several the one he has come for, or else that of the vehicle he means.</summary>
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
        var marked = handleTrigger.GetMarketTrigger();
        if (contact.Other.Object.Tag == Tags.HandleTrigger && !(marked.Exists() && WayTo(marked) < WayTo(contact.Other)))
            handleTrigger.MarkTrigger(contact.Other);
        if (targetHandle.Exists() && contact.Other.Transform == targetHandle)
            targetHandleTrigger.MarkTrigger(contact.Other);
    }

    float WayTo(Component handle) => handle.Transform == targetHandle ? 0
        : handle.Object.Root.TryFind(out VehicleComponents? vehicle) ? Transform.WayTo(vehicle, handle.Transform)
        : Vector3.Distance(handle.Transform.Position, Transform.Position);
}
