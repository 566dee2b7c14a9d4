namespace App.Vehicles;

public interface IStoppableVehicle : IEngineObject
{
    void ForceBrake(float duration);
}
