namespace Engine.Sound;

/// <summary>How a sound fades between its minimum and maximum distance.</summary>
public enum Rolloff
{
    /// <summary>Halves with every doubling of the distance, as outdoors.</summary>
    Logarithmic,
    Linear,
}
