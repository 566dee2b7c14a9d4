namespace App.Houses;

/// <summary>Takes the money for houses and for what belongs into them.</summary>
public interface IHouseManager : IEngineObject
{
    HouseData BuyHouse(House house);

    bool BuyFurniture(House house, FurnitureSpawnPoint spawnPoint);

    bool BuyRoom(House house, RoomType type);

    /// <summary>Introduces a kind of furniture that the player hasn't used yet.</summary>
    void ShowTip(FurnitureInteractiveObject? furniture);

    /// <summary>What the player pays for something of that price.</summary>
    int GetPrice(int basePrice);
}
