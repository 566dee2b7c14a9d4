namespace App.Vehicles;

public interface ITankTowerControl : IEngineObject
{
    TankTowerState CurrentTankTowerState { get; }

    void SetState(TankTowerState state);
}
