namespace App.Spawn;

/// <summary>What a place in a scene is for. So far one only arrives.</summary>
public enum TeleportDirectionType
{
    Arrival = 0,
}
