namespace App.GUI;

/// <summary>Something that a box can hold, and its chance, in the colour of its rarity.</summary>
public sealed class LootItemRowHolder : RowViewHolderBase<LootItemDataRowHolder>
{
    public Label name = null!, chance = null!;
    public RarityTextColors rarityColors = null!;

    protected override void OnRefresh()
    {
        if (HolderItem is not { } item)
            return;
        var color = rarityColors.GetRarityColor(item.Rarity);
        name.text = LocalizationManager.Instance.GetColoredText(item.Name, color);
        chance.text = LocalizationManager.Instance.GetColoredText(item.Chance.ToString("n2"), color);
    }

    /// <summary>For tables whose texts have no colour of their own.</summary>
    public void ChangeTextColor()
    {
        if (HolderItem is { } item)
            name.color = chance.color = rarityColors.GetRarityColor(item.Rarity);
    }

    protected override void OnSetBackgroudColor(Color color) => Find<Image>()!.color = color;
}

/// <summary>Above the list.</summary>
public sealed class LootItemHeaderRowHolder : StockHeaderRowHolder;
