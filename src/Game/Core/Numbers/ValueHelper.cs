namespace App.Core;

/// <summary>Changes single parts of vectors and rotations.</summary>
public static class ValueHelper
{
    /// <summary>Given in place of a value, it means "leave this one as it is".</summary>
    public const float Keep = float.MinValue;

    public static float ReplaceValue(float value, float current) => value == Keep ? current : value;

    public static float AddValue(float value, float current) => current + value;
}
