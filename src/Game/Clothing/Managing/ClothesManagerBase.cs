namespace App.Clothing;

/// <summary>
/// What a person wears and could wear, kind by kind, and how he looks through it and buys. A method whose name ends in "Int" does the
/// work of the one without.
/// </summary>
public abstract class ClothesManagerBase : Component, IClothesManager
{
    /// <summary>Kinds of which he may wear nothing.</summary>
    public ClothesKind[] optionableClothesKinds = [ClothesKind.Hat, ClothesKind.Glasses, ClothesKind.Mask];

    /// <summary>How many things from the catalogue are at hand on each side of the one that is shown.</summary>
    public byte batchSizeInDirection = 1;

    /// <summary>He shows, bought or put on something else.</summary>
    public event Action? OnAction;

    /// <summary>With the discount that the hero has earned, a share below zero.</summary>
    public static int GetFinalClothesPrice(IClothesItem item) =>
        SkillBonusProvider.GetResultWithSkillBonus(item.Price, AttributeType.ClothesCost, isPercentual: true);

    public virtual void StartShopping(ClothesKind kind) => StartShoppingInt(kind);

    public virtual void EndShopping() => EndShoppingInt();

    public virtual void RevertItem(ClothesKind kind) => RevertItemInt(kind);

    public virtual void MoveLeft(ClothesKind kind) => MoveLeftInt(kind);

    public virtual void MoveRight(ClothesKind kind) => MoveRightInt(kind);

    public virtual void TryBuyCurrentItem(ClothesKind kind) => TryBuyCurrentItemInt(kind);

    public virtual void TryWearCurrentItem(ClothesKind kind) => TryWearCurrentItemInt(kind);

    /// <summary>The one that is shown, be it worn or only tried on.</summary>
    public virtual IClothesItem? GetActiveItem(ClothesKind kind) => GetActiveItemInt(kind);

    public virtual IClothesItem? GetWearedItem(ClothesKind kind) => GetWearedItemInt(kind);

    public virtual bool ContainsKind(ClothesKind kind) => false;

    public bool IsBuyedClothes(int price, string id) => IsBuyedClothesInt(price, id);

    public bool IsWearedClothes(string id) => IsWearedClothesInt(id);

    /// <summary>What everybody wears at first, until he changes it.</summary>
    public bool IsRemovedDefaultWearedClothes(string id) => IsRemovedDefaultWearedClothesInt(id);

    public T? GetClothesItemComponent<T>(SceneObject item) where T : class => GetClothesItemComponentInt<T>(item);

    public void ChangeClothesKindInShop(ClothesKind kind) => LoadClothesFromResourcesInt(LoadType.InShop, kind, BrowseDirection.None);

    protected void RaiseOnAction() => OnAction?.Invoke();

    protected abstract IClothesItem? GetActiveItemInt(ClothesKind kind);

    protected abstract IClothesItem? GetWearedItemInt(ClothesKind kind);

    protected abstract void MoveLeftInt(ClothesKind kind);

    protected abstract void MoveRightInt(ClothesKind kind);

    protected abstract void RevertItemInt(ClothesKind kind);

    protected abstract void TryBuyCurrentItemInt(ClothesKind kind);

    protected abstract void TryWearCurrentItemInt(ClothesKind kind);

    protected abstract void StartShoppingInt(ClothesKind kind);

    protected abstract void EndShoppingInt();

    protected abstract void LoadClothesFromResourcesInt(LoadType loadType, ClothesKind kind, BrowseDirection direction);

    protected abstract void SetIsBuyedInLoadClothesInt(IClothesItem item);

    protected abstract void SetIsWearedInLoadClothesInt(IClothesItem item);

    protected abstract bool IsBuyedClothesInt(int price, string id);

    protected abstract bool IsWearedClothesInt(string id);

    protected abstract bool IsRemovedDefaultWearedClothesInt(string id);

    protected abstract T? GetClothesItemComponentInt<T>(SceneObject item) where T : class;
}
