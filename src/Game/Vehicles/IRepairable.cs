namespace App.Vehicles;

/// <summary>A part of a vehicle that a repair restores.</summary>
public interface IRepairable : IEngineObject
{
    void Repair();
}
