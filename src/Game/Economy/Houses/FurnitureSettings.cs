/*
 * Holds the furniture catalogue together with one guide page for each kind of furniture, which
 * HouseManager looks up to show a tip.
 */
namespace App.Houses;

public sealed class FurnitureSettings : SettingsAsset<FurnitureSettingsItem>
{
    public CategoryData?[] categoryData = [];

    /// <summary>
    /// Empty slots are skipped and the first match wins; without one there is no tip.
    /// </summary>
    public CategoryData? GetCategoryData(Type type) => Array.Find(categoryData, category => category?.FurtnitureType == type);

    /// <summary>
    /// Saves keep these numbers, so existing ones must not change.
    /// </summary>
    public enum Type
    {
        Undefined = 0,
        Bed = 1,
        Closet = 2,
        KitchenChair = 3,
        Couch = 4,
    }

    /// <summary>The tip that introduces a kind of furniture.</summary>
    public sealed class CategoryData : IPlayersGuidePage
    {
        public Type FurtnitureType { get; init; }
        public int TitleID { get; init; }
        public int DescriptionID { get; init; }
        public Picture? Image { get; init; }

        GameTitle[] IPlayersGuidePage.UnsuportedGames => [];
    }
}
