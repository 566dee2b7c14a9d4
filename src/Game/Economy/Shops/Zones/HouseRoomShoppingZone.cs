namespace App.Shop;

/// <summary>In the door of a room that is sold apart from its house.</summary>
public sealed class HouseRoomShoppingZone : InteractiveShoppingZone
{
    public IHouseRoomShoppingContext? Room { get; private set; }

    public void Initialize(IHouseRoomShoppingContext room)
    {
        Initialize();
        Room = room;
    }

    protected override void OnInitialized()
    {
        base.OnInitialized();
        Register();
    }
}
