namespace App.Fighting;

/// <summary>Hears the strikes in the clips of a simulated figure and lets them pass.</summary>
public sealed class SimulatedCharacter : Component
{
    public void OnSwing() { }

    public void OnStrike(int index) { }
}
