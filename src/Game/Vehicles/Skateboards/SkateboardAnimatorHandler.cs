namespace App.Vehicles;

/// <summary>The skateboard's own movements under its rider's feet.</summary>
public sealed class SkateboardAnimatorHandler : Component
{
    public bool InAir { get; set; } // open
    public void TriggerStart() { } // open
    public void TriggerPush() { } // open
}
