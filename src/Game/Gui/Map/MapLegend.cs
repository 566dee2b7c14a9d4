namespace App.GUI;

/// <summary>Names the signs that the great map shows now, a row each, and leaves the rest of the map free.</summary>
public sealed class MapLegend : Component
{
    public MapWindow map = null!;

    /// <summary>In each row a sign stands first, as it looks on the map.</summary>
    protected override void OnLateFrame()
    {
        var isNeeded = false;
        foreach (var row in Object.Children)
        {
            var sign = row.Children[0].Find<Image>()!;
            row.Active = map.Shows(sign.picture, sign.color);
            isNeeded |= row.Active;
        }
        Find<Image>()!.Enabled = isNeeded;
    }
}
