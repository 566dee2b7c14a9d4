using App.Shop.Slider;

namespace App.Quests;

/// <summary>Buy a thing, or more of it for whoever has it already.</summary>
public sealed class ObjectiveBuy : GameplayObjective
{
    public AbstractShopItem? itemToBuy;

    /// <summary>The name of one that another part of the scene has on show.</summary>
    public string itemName = "";

    protected override void OnActivated()
    {
        itemToBuy = itemToBuy.OrNull() ?? World.FindAll<AbstractShopItem>().Find(item => item.Object.Name == itemName);
        if (!itemToBuy.Exists())
            return;
        itemToBuy.OnBuy += OnBought;
        itemToBuy.OnUpgrade += OnBought;
    }

    /// <summary>Whoever has it already, and can't have more of it, needn't lose it first.</summary>
    protected override void OnUpdate(float deltaTime)
    {
        if (itemToBuy.Exists() && itemToBuy.IsBuyed() && !itemToBuy.IsUpgradable())
            Finish();
    }

    protected override void OnDeactivated()
    {
        if (!itemToBuy.Exists())
            return;
        itemToBuy.OnBuy -= OnBought;
        itemToBuy.OnUpgrade -= OnBought;
    }

    protected override bool OnValidate() => base.OnValidate() && (itemToBuy.Exists() || itemName != "");

    void OnBought(AbstractShopItem item) => Finish();
}
