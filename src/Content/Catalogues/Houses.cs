/*
 * Describes the houses for sale with their two rooms, and the furniture with the guide pages for
 * some of its types. An id is the key to the price in Economy, and for furniture also the
 * template's file name, so renaming one means changing those places as well. House, Piece and Tip
 * fill in whatever follows from the id or from the first text number.
 */
using Content.Money;
using Content.Ui;

namespace Content.Catalogues;

/// <summary>Houses to buy, and what can be put into them.</summary>
static class Houses
{
    [Asset(SettingsManager.HouseSettingsPath)]
    static HouseSettings Catalogue() => new()
    {
        items = [House("parkFlat"), House("harbourLoft"), House("hillVilla"),
            House("seaVilla")],
    };

    /// <summary>
    /// Each guide page borrows the texts of the first piece of its type: 25100 names the bed and
    /// heads the page for beds, which the grandBed shares by its type. Pieces without a type stay
    /// Undefined and have no page.
    /// </summary>
    [Asset(SettingsManager.FurnitureSettingsPath)]
    static FurnitureSettings Furniture() => new()
    {
        items =
        [
            Piece("bed", 25100, FurnitureSettings.Type.Bed),
            Piece("wardrobe", 25102, FurnitureSettings.Type.Closet),
            Piece("kitchenChair", 25104, FurnitureSettings.Type.KitchenChair),
            Piece("couch", 25106, FurnitureSettings.Type.Couch),
            Piece("kitchen", 25000), Piece("television", 350010), Piece("bookcase", 350012),
            Piece("grandBed", 350014, FurnitureSettings.Type.Bed),
            Piece("cornerCouch", 350016, FurnitureSettings.Type.Couch),
            Piece("kitchenIsland", 350018), Piece("aquarium", 350020), Piece("piano", 350022),
            Piece("billiards", 350024), Piece("arcade", 350026), Piece("telescope", 350028),
        ],
        categoryData =
        [
            Tip(FurnitureSettings.Type.Bed, 25100, "Bed"), Tip(FurnitureSettings.Type.Closet, 25102, "Shirt"),
            Tip(FurnitureSettings.Type.KitchenChair, 25104, "Meal"), Tip(FurnitureSettings.Type.Couch, 25106, "Couch"),
        ],
    };

    /// <summary>
    /// Kitchen and living room cost the same within a house, as PriceOfRoom goes by the house
    /// alone.
    /// </summary>
    static HouseSettingsItem House(string id) => new()
    {
        id = id,
        price = Economy.PriceOf(id),
        rooms =
        [
            new() { Type = RoomType.Kitchen, Price = Economy.PriceOfRoom(id), NameID = 25000, DescriptionID = 25001 },
            new() { Type = RoomType.LivingRoom, Price = Economy.PriceOfRoom(id), NameID = 25002, DescriptionID = 25003 },
        ],
    };

    /// <summary>
    /// The description is the text after the name: the piano has 350022 and 350023. New pieces
    /// therefore need two free numbers.
    /// </summary>
    static FurnitureSettingsItem Piece(string id, int nameID, FurnitureSettings.Type type = FurnitureSettings.Type.Undefined) =>
        new()
    {
        id = id,
        templatePath = $"Furniture/{id}",
        nameID = nameID,
        descriptionID = nameID + 1,
        price = Economy.PriceOf(id),
        type = type,
    };

    /// <summary>A page of the guide for whoever comes to a piece of a kind that he has never used.</summary>
    static FurnitureSettings.CategoryData Tip(FurnitureSettings.Type type, int titleID, string icon) =>
        new() { FurtnitureType = type, TitleID = titleID, DescriptionID = titleID + 1, Image = UiKit.Icon(icon) };
}
