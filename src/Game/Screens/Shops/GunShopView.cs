namespace App.GUI;

/// <summary>The weapon in front, what it costs, and a way to the next.</summary>
public sealed class GunShopView : BaseView
{
    const int AmmunitionText = 310000, PiecesText = 310001;

    public readonly StringVar itemName = new("~Name~"), buyText = new();
    public readonly IntVar price = new(1999), upgradePrice = new(999), ammo = new(199);
    public readonly BoolVar itemBuyed = new(), itemIsUpgradable = new(), itemIsGun = new(), itemIsArmor = new();

    public Label? nameLabel, priceLabel, buyLabel;

    public override PanelType GetViewType() => PanelType.GunShop;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize() => Bind(buyLabel, buyText);

    /// <summary>No way to the pause: its key leads out of the shop.</summary>
    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);

    protected override void OnRefresh(bool force)
    {
        if (nameLabel.Exists() && VarIsDirty(itemName, itemBuyed, itemIsUpgradable, itemIsGun, itemIsArmor, ammo))
            nameLabel.text = GetName();
        if (!priceLabel.Exists() || !VarIsDirty(itemName, itemBuyed, itemIsUpgradable, upgradePrice))
            return;
        var (hasPrice, amount) = itemBuyed.Value ? (itemIsUpgradable.Value, upgradePrice.Value) : (true, price.Value);
        priceLabel.Object.Active = hasPrice;
        if (hasPrice)
            priceLabel.text = $"${amount:N0}";
    }

    /// <summary>Whoever owns a weapon reads what he would get for it.</summary>
    string GetName() => !itemBuyed.Value || !itemIsUpgradable.Value || itemIsArmor.Value ? itemName.Value ?? ""
        : LocalizationManager.GetLocalizedText(itemIsGun.Value ? AmmunitionText : PiecesText).FormatWith(ammo.Value, itemName.Value);
}
