namespace App.GUI;

/// <summary>One kind of clothes at a time: what the shown piece costs, or that it is worn.</summary>
public sealed class ClothesShopView : BaseView
{
    const int BuyText = 105, WearText = 110;

    public readonly StringVar clothesKind = new("~Clothes kind~");
    public readonly BoolVar itemBought = new(), itemEquiped = new();
    public readonly IntVar itemPrice = new(1999);

    public Label? clothesKindLabel, buyButtonLabel;
    public SceneObject? equipedLabel, buyButton;

    public override PanelType GetViewType() => PanelType.ClothesShop;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() => Bind(clothesKindLabel, clothesKind);

    /// <summary>No way to the pause: its key leads out of the shop.</summary>
    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);

    protected override void OnRefresh(bool force)
    {
        if (!VarIsDirty(itemBought, itemEquiped, itemPrice))
            return;
        equipedLabel.SetActiveSafe(itemEquiped.Value);
        buyButton.SetActiveSafe(!itemEquiped.Value);
        if (!itemEquiped.Value && buyButtonLabel.Exists())
            buyButtonLabel.text = itemBought.Value ? LocalizationManager.GetLocalizedText(WearText)
                : $"{LocalizationManager.GetLocalizedText(BuyText)} ${itemPrice.Value:N0}";
    }
}
