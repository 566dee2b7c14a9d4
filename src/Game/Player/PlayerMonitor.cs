namespace App.Player;

/// <summary>Stands on the hero and answers what others ask about him.</summary>
[CreationOrder(WakeOrder.Hero)]
public sealed class PlayerMonitor : Component
{
    /// <summary>Knows what the interact button acts on.</summary>
    public InteractiveObjectSensor InteractiveObjectSensor { get; } = new();

    protected override void OnCreated() => InteractiveObjectSensor.Initialize(ServiceLocator.GetPlayerModel());

    protected override void OnFrame() => InteractiveObjectSensor.Update();
}
