namespace App.Clothing;

/// <summary>What everything has that can be worn, be it a whole item or a part of one.</summary>
public abstract class ClothesItemBase : Component, IClothesItem
{
    public int price;

    /// <summary>A designer's key for sorting.</summary>
    public int order;

    /// <summary>For the body, while this is shown.</summary>
    public Material? material;

    public abstract string Id { get; }

    public abstract ClothesKind ClothesKind { get; }

    public int Price => price;

    public int Order => order;

    public Material? Material => material;

    public bool IsBuyed { get; private set; }

    public bool IsWeared { get; private set; }

    public bool IsActiveItem => Object.Active;

    public SceneObject ItemObject => Object;

    public bool IsFromResources { get; private set; }

    public ClothingHolderParent? ClothingHolder { get; set; }

    /// <summary>The body keeps the material of the last one that brought one.</summary>
    public void SetActive(bool active, SkinnedMeshRenderer? skin)
    {
        if (active && skin.Exists() && material is not null)
            skin.material = material;
        Object.Active = active;
    }

    public void SetIsWeared(bool isWeared) => IsWeared = isWeared;

    public void SetIsBuyed(bool isBuyed) => IsBuyed = isBuyed;

    public void SetIsFromResorces(bool isFromResources) => IsFromResources = isFromResources;

    public void SetPrice(int price) => this.price = price;
}
