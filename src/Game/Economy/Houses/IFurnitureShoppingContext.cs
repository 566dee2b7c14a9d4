namespace App.Houses;

/// <summary>Sells what can stand in a house.</summary>
public interface IFurnitureShoppingContext : IEngineObject
{
    bool BuyFurniture(FurnitureSpawnPoint spawnPoint);

    int GetPrice(FurnitureSpawnPoint spawnPoint);
}
