namespace App.Vehicles;

/// <summary>A turret that can be told who aims it.</summary>
public interface ITankTowerControl : IEngineObject
{
    TankTowerState CurrentTankTowerState { get; }

    void SetState(TankTowerState state);
}
