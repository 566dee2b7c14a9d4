namespace App.Core;

/// <summary>Colours of gains and losses.</summary>
public sealed class ColorTypes : Asset
{
    public Color neutralColor;
    public Color positiveColor;
    public Color negativeColor;
}
