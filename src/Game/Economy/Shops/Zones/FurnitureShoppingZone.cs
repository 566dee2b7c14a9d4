namespace App.Shop;

/// <summary>Where a piece of furniture could stand.</summary>
public sealed class FurnitureShoppingZone : InteractiveShoppingZone
{
    IFurnitureShoppingContext? _context;

    public FurnitureSpawnPoint? SpawnPoint { get; private set; }

    public void Initialize(IFurnitureShoppingContext context, FurnitureSpawnPoint spawnPoint)
    {
        Initialize();
        (_context, SpawnPoint) = (context, spawnPoint);
    }

    public bool BuyFurniture() => _context.Exists() && SpawnPoint.Exists() && _context.BuyFurniture(SpawnPoint);

    public int GetPrice() => _context.Exists() && SpawnPoint.Exists() ? _context.GetPrice(SpawnPoint) : 0;

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Register();
    }

    protected override void OnDeinitialized()
    {
        base.OnDeinitialized();
        Unregister();
    }
}
