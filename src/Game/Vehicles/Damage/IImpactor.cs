namespace App.Vehicles;

/// <summary>On objects tagged as impactors: how hard they dent what they touch, whatever their speed.</summary>
public interface IImpactor : IEngineObject
{
    Vector3 Force { get; }
}
