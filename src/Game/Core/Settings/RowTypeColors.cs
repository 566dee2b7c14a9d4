namespace App.Core;

/// <summary>Colours of the rows of a table.</summary>
public sealed class RowTypeColors : Asset
{
    public Color headerRowColor;
    public Color oddRowColor;
    public Color evenRowColor;
}
