using Content.Ui;

namespace Content.Catalogues;

static class Houses
{
    [Asset(SettingsManager.HouseSettingsPath)]
    static HouseSettings Catalogue() => new()
    {
        items = [House("parkFlat", price: 8000), House("harbourLoft", price: 20000), House("hillVilla", price: 30000),
            House("seaVilla", price: 90000)],
    };

    [Asset(SettingsManager.FurnitureSettingsPath)]
    static FurnitureSettings Furniture() => new()
    {
        items =
        [
            Piece("bed", 25100, price: 600, FurnitureSettings.Type.Bed),
            Piece("wardrobe", 25102, price: 400, FurnitureSettings.Type.Closet),
            Piece("kitchenChair", 25104, price: 80, FurnitureSettings.Type.KitchenChair),
            Piece("couch", 25106, price: 500, FurnitureSettings.Type.Couch),
            Piece("kitchen", 25000, price: 900), Piece("television", 350010, price: 700), Piece("bookcase", 350012, price: 350),
            Piece("grandBed", 350014, price: 2400, FurnitureSettings.Type.Bed),
            Piece("cornerCouch", 350016, price: 1800, FurnitureSettings.Type.Couch),
            Piece("kitchenIsland", 350018, price: 1500), Piece("aquarium", 350020, price: 1200), Piece("piano", 350022, price: 4000),
            Piece("billiards", 350024, price: 2500), Piece("arcade", 350026, price: 900), Piece("telescope", 350028, price: 600),
        ],
        categoryData =
        [
            Tip(FurnitureSettings.Type.Bed, 25100, "Bed"), Tip(FurnitureSettings.Type.Closet, 25102, "Shirt"),
            Tip(FurnitureSettings.Type.KitchenChair, 25104, "Meal"), Tip(FurnitureSettings.Type.Couch, 25106, "Couch"),
        ],
    };

    static HouseSettingsItem House(string id, int price) => new()
    {
        id = id,
        price = price,
        rooms =
        [
            new() { Type = RoomType.Kitchen, Price = price / 5, NameID = 25000, DescriptionID = 25001 },
            new() { Type = RoomType.LivingRoom, Price = price / 4, NameID = 25002, DescriptionID = 25003 },
        ],
    };

    static FurnitureSettingsItem Piece(string id, int nameID, int price, FurnitureSettings.Type type = FurnitureSettings.Type.Undefined) =>
        new()
    {
        id = id,
        templatePath = $"Furniture/{id}",
        nameID = nameID,
        descriptionID = nameID + 1,
        price = price,
        type = type,
    };

    static FurnitureSettings.CategoryData Tip(FurnitureSettings.Type type, int titleID, string icon) =>
        new() { FurtnitureType = type, TitleID = titleID, DescriptionID = titleID + 1, Image = UiKit.Icon(icon) };
}
