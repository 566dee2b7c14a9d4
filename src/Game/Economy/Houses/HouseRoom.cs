namespace App.Houses;

/// <summary>A room that is sold apart from its house. The furniture that comes with it stands at the points directly below.</summary>
public sealed class HouseRoom : Component, IHouseRoomShoppingContext
{
    public RoomType type;

    House? house;
    HouseRoomShoppingZone? shoppingZone;

    public bool IsBought { get; private set; }

    public HouseSettingsItem.RoomData RoomData { get; private set; } = new();

    public void Initialize(House house, HouseSettingsItem.RoomData data, bool isBought)
    {
        (this.house, RoomData) = (house, data);
        // It waits switched off, for nobody can buy a room of a house that isn't his.
        shoppingZone = FindBelow<HouseRoomShoppingZone>(includeInactive: true);
        if (!shoppingZone.Exists())
        {
            Log.Error($"House [{house.HouseID}] Room [{type}] : Room Shopping Zone is missing!");
            return;
        }
        SetIsBought(isBought);
        if (!isBought)
            shoppingZone.Initialize(this);
    }

    public void SetIsBought(bool bought)
    {
        IsBought = bought;
        if (!shoppingZone.Exists())
            return;
        if (bought)
            shoppingZone.Unregister();
        shoppingZone.Object.Active = !bought;
    }

    public bool Contains(FurnitureSpawnPoint point) => point.Object.Parent == Object;

    public bool BuyRoom() => house.Exists() && house.BuyRoom(type);

    public int GetPrice() => house.OrNull()?.GetRoomPrice(RoomData) ?? 0;
}
