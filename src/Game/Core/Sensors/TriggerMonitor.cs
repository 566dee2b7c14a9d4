namespace App.Core;

/// <summary>
/// Turns "still inside" calls, which simply stop when the touch ends, into a state. Its owner marks what it meets and calls
/// <see cref="FixedUpdate"/> at the start of every physics step.
/// </summary>
public sealed class TriggerMonitor
{
    Component? trigger;
    Component? markedTrigger;

    public void MarkTrigger(Component? trigger) => this.trigger = markedTrigger = trigger;

    public void MarkTriggerExit() => trigger = markedTrigger = null;

    public Component? GetTrigger() => trigger.OrNull();

    /// <summary>What was marked since the last physics step.</summary>
    public Component? GetMarketTrigger() => markedTrigger.OrNull();

    public bool IsTriggered() => trigger.Exists();

    public void FixedUpdate()
    {
        if (!markedTrigger.Exists())
            trigger = null;
        markedTrigger = null;
    }
}
