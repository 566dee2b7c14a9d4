namespace App.GUI;

/// <summary>How a clock looks from some part of the time on.</summary>
public sealed class Indication
{
    /// <summary>Below this part of the whole time.</summary>
    public float Value;
    public Color Color;
}
