/*
 * Copies the template of a catalogue entry into the scene and hangs it on a person. Initialize has
 * to supply the holders first; until then the array is empty and no entry finds one.
 * CreateAndAddClothingItem looks up the holder for the entry's category, copies the template and
 * puts the copy under a place named after that category.
 */
namespace App.Clothing;

/// <summary>Knows where on a person things from the catalogue are hung.</summary>
public sealed class ClothesKindHolderParentProvider
{
    ClothingHolderParent[] holders = [];

    public bool IsInitialized { get; private set; }

    public bool HasClothingHolders => holders.Length > 0;

    public void Initialize(ClothingHolderParent[] holders) => (this.holders, IsInitialized) = (holders, true);

    public ClothingHolderParent? FindHolder(CharacterClothingItemSettingsItem entry) =>
        Array.Find(holders, holder => holder.clothesKinds.Contains(entry.category));

    /// <summary>Each kind hangs on an object of its own.</summary>
    public static SceneObject GetOrCreateClothingHolderParent(CharacterClothingItemSettingsItem entry, ClothingHolderParent holder)
    {
        // This name is the key by which later items of the category find the place again; another
        // format would miss places that already bear it.
        var name = $"{entry.category}_{nameof(ClothingHolderParent)}";
        if (holder.Object.Name == name)
            return holder.Object;
        foreach (var child in holder.Object.Children)
            if (child.Name == name)
                return child;
        var place = new SceneObject(name);
        place.SetParent(holder.Object, keepWorldPose: false);
        return place;
    }

    /// <summary>Null for what has no holder or no template.</summary>
    public SceneObject? CreateAndAddClothingItem(CharacterClothingItemSettingsItem entry)
    {
        var holder = FindHolder(entry);
        if (!holder.Exists() || entry.ClothingItemSettingsItem is not { } shared
            || Resources.Load<SceneObject>(shared.resourcePath).OrNull() is not { } template)
            return null;
        var (item, pose) = (template.Copy(), entry.transformSetting);
        // The pose is local, and as the parent is set without keepWorldPose, these numbers count
        // from the category's place.
        item.Transform.SetLocalPose(pose.position, Maths.Euler(pose.rotation));
        item.Transform.LocalScale = pose.scale;
        item.SetParent(GetOrCreateClothingHolderParent(entry, holder), keepWorldPose: false);
        return item;
    }
}
