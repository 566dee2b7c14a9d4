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

    /// <summary>Not through the wall from the street, unless it stands on a terrace itself.</summary>
    public override bool IsInReach(Vector3 hero) =>
        base.IsInReach(hero) && (OpenRoom.Covers(hero) || !OpenRoom.Covers(Transform.Position));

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
