namespace App.Vehicles;

public enum EngineAudioOptions
{
    /// <summary>One loop.</summary>
    Simple = 0,

    /// <summary>Four loops, faded by revs and throttle.</summary>
    FourChannel = 1,
}
