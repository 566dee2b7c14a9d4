namespace App.Houses;

/// <summary>A house, as those see it who want to buy it.</summary>
public interface IHouseShoppingContext : IEngineObject
{
    HouseSettingsItem Settings { get; }

    bool BuyHouse();

    int GetHousePrice();

    int GetRoomPrice(HouseSettingsItem.RoomData room);
}
