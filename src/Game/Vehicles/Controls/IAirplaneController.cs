namespace App.Vehicles;

/// <summary>An aeroplane that can be flown.</summary>
public interface IAirplaneController : IEngineObject;
