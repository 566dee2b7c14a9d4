namespace App.Player;

public enum RigCameraMode
{
    Player = 0,
    Vehicle = 1,
    Wreck = 2,
}
