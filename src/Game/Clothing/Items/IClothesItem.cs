namespace App.Clothing;

/// <summary>One thing to wear: a component on an object of its own below the person.</summary>
public interface IClothesItem : IEngineObject
{
    /// <summary>The same in the catalogue and in what is stored.</summary>
    string Id { get; }
    ClothesKind ClothesKind { get; }
    int Price { get; }
    int Order { get; }

    /// <summary>For the body, while the item is shown.</summary>
    Material? Material { get; }
    bool IsBuyed { get; }
    bool IsWeared { get; }

    /// <summary>Shown now, be it worn or just tried on.</summary>
    bool IsActiveItem { get; }
    SceneObject? ItemObject { get; }

    /// <summary>Comes from a catalogue, not with the person.</summary>
    bool IsFromResources { get; }
    ClothingHolderParent? ClothingHolder { get; set; }

    void SetActive(bool active, SkinnedMeshRenderer? skin);
    void SetIsWeared(bool isWeared);
    void SetIsBuyed(bool isBuyed);
    void SetIsFromResorces(bool isFromResources);
    void SetPrice(int price);
}
