namespace App.Vehicles;

/// <summary>An aeroplane as its sound and its exhaust see it, whoever flies it.</summary>
public interface IAirplaneController : IEngineObject
{
    bool IsActive { get; }
    float EnginePower { get; }
    float MaxEnginePower { get; }

    /// <summary>Metres a second.</summary>
    float ForwardSpeed { get; }

    /// <summary>0 to 1.</summary>
    float Throttle { get; }
}
