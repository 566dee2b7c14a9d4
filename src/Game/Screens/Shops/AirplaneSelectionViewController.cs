/*
 * Gives the hangar screen its list and the delegates behind its buttons. Purchases go through Pay,
 * which also plays the sound and reports a lack of money; the spawner brings the aeroplanes. Owned
 * ids are kept in the player's save. After a purchase or a respawn DataChanged is set, so that the
 * view draws prices and colours for the money that is left.
 */
namespace App.GUI;

/// <summary>Sells aeroplanes, and has them brought to the dock.</summary>
public sealed class AirplaneSelectionViewController : BaseController<AirplaneSelectionView>
{
    public AudioClip? clickSound;

    PlayerSaveEntity playerSave = null!;
    AirplaneSpawner? spawner;
    ShopSounds? shopSounds;

    protected override void OnInitialize()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        spawner = ServiceLocator.Get<AirplaneSpawner>();
        shopSounds = ServiceLocator.Get<ShopSounds>();
        view.Data = spawner.OrNull()?.Settings ?? [];
        (view.Close, view.Buy, view.Spawn, view.Respawn) = (Close, Buy, Spawn, Respawn);
        (view.CanBuy, view.IsOwned, view.GetPrice) = (CanBuy, playerSave.buyedAirplanes.Contains, GetPrice);
    }

    protected override void OnShow(bool resume) => view.DataChanged = true;

    /// <summary>With the discount that the hero has earned, a share below zero.</summary>
    static int GetPrice(AirplaneSettingsItem item) => item.price
        + (int)(ServiceLocator.GetPlayerModel().Agent.GetAttributeValuePercentual(AttributeType.AirplaneCost) * item.price);

    bool CanBuy(int price) => playerSave.score >= price;

    bool Buy(string id)
    {
        Click();
        if (Find(id) is not { } item)
            return false;
        // Taken once, so the payment and the message carry the same sum. With a list price of 999
        // and an attribute of -0.25, the discount of -249.75 is cut to -249, and 750 is left to
        // pay.
        var price = GetPrice(item);
        if (!Pay(price))
            return false;
        // The id is added only after the payment, so the list needs a save of its own.
        playerSave.buyedAirplanes.Add(id);
        playerSave.Save();
        ServiceLocator.SendMessage(MessageID.Shop.ItemBought, item, price);
        view.DataChanged = true;
        return true;
    }

    bool Spawn(string id)
    {
        Click();
        return spawner.Exists() && spawner.Spawn(id);
    }

    /// <summary>Whoever can't pay is told so; whoever can pays for what has come.</summary>
    void Respawn(string id)
    {
        // If the money is short, the spawner isn't asked and Pay fails, which brings the sound and
        // the message. If there is enough, Pay runs only when the spawner answers true, so a
        // failed respawn costs nothing.
        if (Find(id) is { } item && (!CanBuy(item.respawnPrice) || spawner.OrNull()?.Respawn(id) == true))
            Pay(item.respawnPrice);
        view.DataChanged = true;
    }

    void Close()
    {
        Click();
        viewsManager.ShowLastGameplayView();
    }

    bool Pay(int price)
    {
        if (!playerSave.Pay(price, autoSave: true))
        {
            shopSounds.OrNull()?.PlayNoMoneySound();
            ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this);
            return false;
        }
        shopSounds.OrNull()?.PlayBuySound();
        return true;
    }

    void Click() => shopSounds.OrNull()?.Play(clickSound);

    /// <summary>
    /// Entries of the list may be null and are passed over; an unknown id gives null, on which Buy
    /// and Respawn charge nothing.
    /// </summary>
    AirplaneSettingsItem? Find(string id)
    {
        foreach (var item in view.Data)
            if (item?.id == id)
                return item;
        return null;
    }
}
