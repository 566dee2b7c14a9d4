namespace App.Clothing;

/// <summary>
/// What all items have of which a hero is put together. Shops handle them like clothes that hang on him, though his builder makes the
/// object of one only while he has it on.
/// </summary>
public abstract class CommonBaseItem : Asset, ICustomItem, IClothesItem
{
    /// <summary>Built for it last.</summary>
    SceneObject? meshGameObject;

    public CustomizationItemTypes CustomizationItemType { get; init; }

    public string Id { get; init; } = "";

    /// <summary>A designer's key for sorting.</summary>
    public int Order { get; init; }

    public int Price { get; set; } = 150;

    public bool IsOptional { get; init; }

    public ClothesKind ClothesKind => CustomizationItemType.Translate();

    public Material? Material { get; set; }

    public bool IsBuyed { get; private set; }

    public bool IsWeared { get; private set; }

    public bool IsActiveItem { get; private set; }

    public SceneObject? ItemObject => meshGameObject;

    public bool IsFromResources { get; private set; }

    public ClothingHolderParent? ClothingHolder { get; set; }

    SceneObject IEngineObject.Object => meshGameObject!;

    /// <summary>The item outlives every object that is built for it.</summary>
    bool IEngineObject.IsDestroyed => false;

    /// <summary>It shows with the next build.</summary>
    public void SetActive(bool active, SkinnedMeshRenderer? skin = null) => IsActiveItem = active;

    public void SetIsWeared(bool isWeared) => IsWeared = isWeared;

    public void SetIsBuyed(bool isBuyed) => IsBuyed = isBuyed;

    public void SetIsFromResorces(bool isFromResources) => IsFromResources = isFromResources;

    public void SetPrice(int price) => Price = price;

    public void SetMeshGameObject(SceneObject? built) => meshGameObject = built;
}
