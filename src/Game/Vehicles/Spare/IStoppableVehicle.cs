namespace App.Vehicles;

/// <summary>A vehicle that others can bring to a halt for so many seconds.</summary>
public interface IStoppableVehicle : IEngineObject
{
    void ForceBrake(float duration);
}
