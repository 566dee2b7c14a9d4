namespace App.Shop;

/// <summary>Before a house that is for sale.</summary>
public sealed class HouseShoppingZone : InteractiveShoppingZone
{
    public IHouseShoppingContext? Context { get; private set; }

    public void Initialize(IHouseShoppingContext context)
    {
        Initialize();
        Context = context;
    }
}
