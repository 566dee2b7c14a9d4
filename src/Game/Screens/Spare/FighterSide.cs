namespace App.GUI;

/// <summary>On which side of the ring somebody fights.</summary>
public enum FighterSide
{
    Left = 0,
    Right = 1,
}
