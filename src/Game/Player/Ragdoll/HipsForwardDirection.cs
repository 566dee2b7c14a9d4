namespace App.Player;

/// <summary>The axis of the hips that points out of the belly.</summary>
public enum HipsForwardDirection
{
    Up = 0,
    Down = 1,
    Forward = 2,
}
