namespace App.Clothing;

/// <summary>The catalogue from which a hero is put together: all items below a folder.</summary>
public sealed class AssetsManager : IAssetsManagerProxy
{
    readonly List<ICustomItem> items = [];

    public AssetsManager(string path) => ReLoadCustomItems(path);

    public void ReLoadCustomItems(string path)
    {
        items.Clear();
        foreach (var item in Resources.LoadAll<CommonBaseItem>(path))
        {
            if (item.Id == "")
                Log.Error($"Item name: {item.Name} has not set Id.");
            item.SetActive(false);
            item.SetIsWeared(false);
            item.SetIsBuyed(false);
            items.Add(item);
        }
        CheckIsOptionalItems();
    }

    public IReadOnlyList<ICustomItem> GetCustomItems() => items;

    public CustomizationItem? FindHead(string id) => FindItem(id) as CustomizationItem;

    public CustomizationItem? FindBody(CustomizationItem.RaceTypes race, CustomizationItem.BodyTypes body)
    {
        var found = FindItems(CustomizationItemTypes.Body).OfType<CustomizationItem>()
            .FirstOrDefault(item => item.raceType == race && item.bodyType == body);
        if (!found.Exists())
            Log.Warning($"[FindBody] Don't find body {body}, race {race}");
        return found;
    }

    public List<ICustomItem> FindItems(CustomizationItemTypes type) => items.FindAll(item => item.CustomizationItemType == type);

    public ICustomItem? FindItem(string id) => items.Find(item => item.Id == id);

    /// <summary>The id of any item of that type, or nothing where there is none.</summary>
    public string GetRandomID(CustomizationItemTypes type) => FindItems(type) is { Count: > 0 } choices ? Chance.Of(choices).Id : "";

    /// <summary>There is one way to wear nothing of a kind.</summary>
    void CheckIsOptionalItems()
    {
        var known = new HashSet<ClothesKind>();
        items.RemoveAll(item => item.IsOptional && !known.Add(item.CustomizationItemType.Translate()));
    }
}
