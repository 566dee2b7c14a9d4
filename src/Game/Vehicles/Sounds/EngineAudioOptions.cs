namespace App.Vehicles;

/// <summary>From how many recordings an engine's sound is mixed.</summary>
public enum EngineAudioOptions
{
    /// <summary>One loop.</summary>
    Simple = 0,

    /// <summary>Four loops, faded by revs and throttle.</summary>
    FourChannel = 1,
}
