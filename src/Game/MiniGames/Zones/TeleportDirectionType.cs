namespace App.Spawn;

public enum TeleportDirectionType
{
    Arrival = 0,
}
