namespace App.Houses;

/// <summary>A room that can be bought.</summary>
public interface IHouseRoomShoppingContext : IEngineObject
{
    HouseSettingsItem.RoomData RoomData { get; }

    bool BuyRoom();

    int GetPrice();
}
