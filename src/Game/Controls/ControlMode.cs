namespace App.Core;

/// <summary>What the player steers with. Only <see cref="keyboard"/> reads keys instead of the on-screen controls.</summary>
public enum ControlMode
{
    simple = 1,
    touch = 2,
    keyboard = 3,
}
