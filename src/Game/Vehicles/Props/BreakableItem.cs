namespace App.Vehicles;

/// <summary>Street furniture that falls when a vehicle hits it hard enough.</summary>
public class BreakableItem : Component
{
    public event Action<BreakableItem>? Broken;

    public void DestroyByForce(Vector3 force, float massModifier) { } // open
    public void OnLaserDamage() { } // open
    public void DynamicState(Vector3 direction, float momentum) => Broken?.Invoke(this); // open
}
