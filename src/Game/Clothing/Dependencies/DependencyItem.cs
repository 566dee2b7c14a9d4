namespace App.Clothing;

/// <summary>A variant of a part of somebody's look, for when he wears certain things of another kind with it.</summary>
public sealed class DependencyItem : Component
{
    public string itemID = "";
    public DependencyItemType itemType = DependencyItemType.Clothes;

    /// <summary>Of the variants with the same one below one item, one is shown.</summary>
    public ClothesKind clothesKind;

    /// <summary>Whose shown item decides.</summary>
    public ClothesKind dependencyKind;
    public string[] dependencyIds = [];

    /// <summary>In place of ids of its own.</summary>
    public DependencyItemDefinition? dependencyItemDefinition;

    public SceneObject Item => Object;

    public string ItemID => itemID;

    public DependencyItemType ItemType => itemType;

    public ClothesKind ClothesKind => clothesKind;

    public ClothesKind DependencyKind => dependencyKind;

    public string[] DependencyIds => dependencyIds.Length > 0 ? dependencyIds : dependencyItemDefinition?.dependencyItemIDs ?? [];
}
