namespace App.Player;

/// <summary>Walks the hero to a vehicle's door by himself.</summary>
public sealed class PlayerNavigator : Component
{
    public event Action? OnReachTargetHandle;

    public bool Navigating { get; private set; }

    public void NavigateTo(Transform target) => OnReachTargetHandle?.Invoke(); // open

    public void NavigateToVehicle() { } // open

    public void Interrupt(bool force = false) { } // open
}
