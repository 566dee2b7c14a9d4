namespace App.Vehicles;

/// <summary>A prop that is exchanged for a broken one.</summary>
public sealed class BreakableItemInstantiate : Component
{
    public event Action<BreakableItemInstantiate>? Breaked;

    public void DestroyByForce(Vector3 force, float massModifier) { } // open
    public void OnLaserDamage() { } // open
    public void DynamicState() => Breaked?.Invoke(this); // open
}
