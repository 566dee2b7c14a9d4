namespace App.Player;

/// <summary>What the camera follows.</summary>
public enum RigCameraMode
{
    Player = 0,
    Vehicle = 1,
    Wreck = 2,
}
