/*
 * Picks a colour by the sign of a change: 5 is positive, -5 negative, 0 neutral.
 */
namespace App.Core;

/// <summary>Colours of gains and losses.</summary>
public sealed class ColorTypes : Asset
{
    public Color neutralColor;
    public Color positiveColor;
    public Color negativeColor;

    public Color ColorOf(int change) => change > 0 ? positiveColor : change < 0 ? negativeColor : neutralColor;
}
