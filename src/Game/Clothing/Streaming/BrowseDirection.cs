namespace App.Clothing;

public enum BrowseDirection
{
    Left,
    Right,
    None,
}
