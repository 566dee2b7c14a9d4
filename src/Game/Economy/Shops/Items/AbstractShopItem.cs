namespace App.Shop.Slider;

public delegate void ShopItemEventHandler(AbstractShopItem item);

/// <summary>A thing on show in a shop, one at a time. Each kind knows what it costs and what the player gets.</summary>
public abstract class AbstractShopItem : Component
{
    public string itemName = "";

    /// <summary>The name that players read.</summary>
    public string itemLabel = "";

    /// <summary>Counts for nothing yet.</summary>
    public int minLevel;

    /// <summary>One a step.</summary>
    public int[] upgradePrices = [];
    public int price;

    protected ShopSounds? shopSounds;

    readonly DurationTimer pressTimer = new(TimeType.Unscaled);

    public event ShopItemEventHandler? OnSelect;

    public event ShopItemEventHandler? OnBuy;

    public event ShopItemEventHandler? OnUpgrade;

    /// <summary>It is the one in front.</summary>
    public bool Focused { get; set; }

    /// <summary>What this hero pays.</summary>
    public int Price => GetFinalPrice();

    public abstract bool IsBuyed();

    public abstract bool IsSelected();

    public abstract bool IsLocked();

    public bool IsUpgradable() => GetUpgradeLevel() < upgradePrices.Length && IsBuyed();

    public int GetUpgradePrice() => IsUpgradable() ? upgradePrices[GetUpgradeLevel()] : 0;

    public void Select()
    {
        if (SelectItem())
            OnSelect?.Invoke(this);
    }

    public void Buy()
    {
        if (!IsPaid(BuyItem()))
            return;
        IgnoreHammering();
        OnBuy?.Invoke(this);
        ServiceLocator.SendMessage(MessageID.Shop.ItemBought, this, price);
    }

    public void Upgrade()
    {
        if (!IsUpgradable())
        {
            Log.Warning("Shop item is not upgradable.");
            return;
        }
        if (!IsPaid(UpgradeItem()))
            return;
        OnUpgrade?.Invoke(this);
        ServiceLocator.SendMessage(MessageID.Shop.ItemUpgraded, this, GetUpgradePrice());
    }

    /// <summary>Presses that follow each other quickly are still about what has just happened, until he pauses.</summary>
    public void IgnoreHammering() => pressTimer.Run(InputUtils.DoubleClick);

    /// <summary>One press too many would pay for ammunition as well, or for a second board, and so would each that follows.</summary>
    public bool IsPressedTooOften()
    {
        if (!pressTimer.InProgress())
            return false;
        IgnoreHammering();
        return true;
    }

    protected abstract int GetUpgradeLevel();

    protected abstract bool SelectItem();

    /// <summary>Takes the money and hands the thing over; false, and nothing changes, when it can't be had.</summary>
    protected abstract bool BuyItem();

    /// <summary>As <see cref="BuyItem"/>, for what comes on top.</summary>
    protected abstract bool UpgradeItem();

    protected override void OnCreated() => shopSounds = ServiceLocator.Get<ShopSounds>();

    protected virtual int GetFinalPrice() => price;

    bool IsPaid(bool isDone)
    {
        if (isDone)
            shopSounds.OrNull()?.PlayBuySound();
        else
        {
            shopSounds.OrNull()?.PlayNoMoneySound();
            ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this);
        }
        return isDone;
    }
}
