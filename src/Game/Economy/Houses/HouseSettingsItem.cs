namespace App.Houses;

public sealed class HouseSettingsItem : SettingsItem
{
    public int price;
    public RoomData?[] rooms = [];

    public RoomData? GetRoomData(RoomType type) => Array.Find(rooms, room => room?.Type == type);

    /// <summary>A room that is bought apart from the house.</summary>
    public sealed class RoomData
    {
        public RoomType Type;
        public int Price;
        public int NameID;
        public int DescriptionID;
    }
}
