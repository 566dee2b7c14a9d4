namespace App.Util;

/// <summary>The player's choice, as the settings store it.</summary>
public enum GraphicsQuality
{
    Low,
    Medium,
    High,
    VeryHigh,
}
