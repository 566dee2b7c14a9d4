namespace App.GUI.Effects;

/// <summary>To which of its two ends an effect moves.</summary>
public enum Direction
{
    Up = 0,
    Down = 1,
}
