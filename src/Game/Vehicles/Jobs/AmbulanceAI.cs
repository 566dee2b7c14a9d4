namespace App.Vehicles;

/// <summary>Brings a paramedic to those who can be revived.</summary>
public sealed class AmbulanceAI : CrewVehicleAI
{
    protected override float FirstCheck => 6;

    protected override float CheckInterval => 6;

    protected override float StopDistance => 18.5f;

    protected override DeathTarget FindTarget() => Monitor.OrNull()?.FindHealthTarget(Transform.Position, SearchDistance) ?? default;
}
