namespace App.Vehicles;

/// <summary>What an engine's sound follows.</summary>
public interface ISoundableCar : IEngineObject
{
    /// <summary>0 to 1.</summary>
    float GetRevs();

    float GetAccelerationInput();
}
