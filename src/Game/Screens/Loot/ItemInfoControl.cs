namespace App.GUI;

/// <summary>Says what a thing is, below it on the screen.</summary>
public sealed class ItemInfoControl : Component
{
    public Label name = null!, amount = null!;

    const int InGaragesText = 360027, AtAirfieldText = 360028;

    /// <summary>The same for all of them, so that they stand in a line.</summary>
    public float positionY = 200;

    RarityTextColors rarityColors = null!;

    public LootItemSupport? LootItemSupport { get; private set; }

    public bool IsOccupy { get; private set; }

    public void Initialize(LootItemSupport support, RarityTextColors rarityColors) =>
        (LootItemSupport, this.rarityColors, IsOccupy) = (support, rarityColors, true);

    public void Show()
    {
        Object.Active = true;
        var item = LootItemSupport!.CollectableLootItem!.LootItem!;
        Transform.Position = ServiceLocator.GetCamera()!.WorldToScreen(LootItemSupport.Transform.Position) with { Z = 0 };
        var rect = Find<UiRect>()!;
        rect.anchoredPosition = rect.anchoredPosition with { Y = positionY };
        var color = rarityColors.GetRarityColor(item.Rarity);
        name.text = LocalizationManager.Instance.GetColoredText(
            item.Title.HasValue() ? item.Title : LocalizationManager.GetEnumText(item.Category), color);
        amount.text = LocalizationManager.Instance.GetColoredText(AmountOf(item), color);
    }

    public void Restart()
    {
        (LootItemSupport, IsOccupy) = (null, false);
        name.text = "";
        Object.Active = false;
    }

    /// <summary>Of a vehicle there is one, and he has to know where it stands.</summary>
    static string AmountOf(ILootItemSettingsItem item) => item.Category switch
    {
        LootCategory.Airplane => LocalizationManager.GetLocalizedText(AtAirfieldText),
        LootCategory.Car or LootCategory.Motorbike or LootCategory.Skateboard or LootCategory.Tank or LootCategory.Mech =>
            LocalizationManager.GetLocalizedText(InGaragesText),
        _ => $"x{item.Amount}",
    };
}

/// <summary>As many labels as fit beside each other.</summary>
public sealed class ItemInfoControlProvider : Component
{
    public ItemInfoControl[] itemInfoControls = [];

    public ItemInfoControl? GetFreeControl() => Array.Find(itemInfoControls, static label => !label.IsOccupy);

    public void Restart()
    {
        foreach (var label in itemInfoControls)
            label.Restart();
    }
}
