namespace App.Player;

/// <summary>Lets the hero use what his monitor has found.</summary>
public sealed class InteractKey : Component
{
    PlayerMonitor monitor = null!;

    protected override void OnCreated() => monitor = Find<PlayerMonitor>()!;

    protected override void OnFrame()
    {
        if (InputUtils.Interact.IsDown)
            monitor.InteractiveObjectSensor.InteractiveObject.OrNull()?.Interact();
    }
}
