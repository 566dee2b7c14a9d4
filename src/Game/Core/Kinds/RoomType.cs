namespace App.Core;

/// <summary>Rooms that can be bought for a house. Saved by name.</summary>
public enum RoomType
{
    None = 0,
    Kitchen = 1,
    LivingRoom = 2,
}
