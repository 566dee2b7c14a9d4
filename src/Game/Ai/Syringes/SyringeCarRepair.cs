namespace App.AI;

/// <summary>Its wheels have burst. They do so only once, and are whole again when the car goes.</summary>
public sealed class SyringeCarRepair : Component
{
    CarExplosion? carExplosion;

    public void SetWheelExplosionController(CarExplosion burst) => carExplosion = burst;

    protected override void OnDestroyed() => carExplosion.OrNull()?.RepairWheelsAndDestroy();
}
