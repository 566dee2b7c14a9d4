namespace App.Clothing;

/// <summary>Which way the player leafs through a shop's clothes, so that the next ones are loaded before he sees them.</summary>
public enum BrowseDirection
{
    Left,
    Right,
    None,
}
