/*
 * Connects the houses below one container with the catalogue and the player's save, and carries
 * out their purchases. OnCreated initializes each house that the catalogue knows. A purchase first
 * checks that it is possible, then takes the money through Pay, writes what was bought to the save
 * and announces it. Tips about new furniture gather in a list, which OnFrame sends to the guide
 * once a short timer has run out.
 */
namespace App.Houses;

/// <summary>Sells the houses of the city, their rooms and their furniture.</summary>
public sealed class HouseManager : Component, IHouseManager, IPlayersGuideContext
{
    /// <summary>Seconds in the game from a purchase to the tip about it.</summary>
    const float TipDelay = 0.5f;

    public SceneObject? housesContainer;

    readonly List<IPlayersGuidePage> tipsPages = [];
    readonly DurationTimer tipsTimer = new();
    /// <summary>
    /// Set in OnCreated; nothing can be sold before that.
    /// </summary>
    PlayerSaveEntity playerSave = null!;

    public bool IsMinorGuide => true;

    public List<IPlayersGuidePage> Pages => tipsPages;

    public HouseData BuyHouse(House house)
    {
        var data = house.Data!;
        var price = GetPrice(data.Settings.price);
        // A house without a save or already owned costs nothing, because Pay is tried last. The
        // caller gets the same data in each case and has to look at IsOwned.
        if (data.Save is not { IsOwned: false } save || !Pay(price))
            return data;
        save.IsOwned = true;
        save.Save();
        Tell(data.Settings, price);
        return data;
    }

    public bool BuyRoom(House house, RoomType type)
    {
        if (house.Data is not { Save: { } save } data || data.Settings.GetRoomData(type) is not { } room)
            return false;
        var price = GetPrice(room.Price);
        // The order matters: a room already owned is refused before any money is taken.
        if (save.ContainsRoom(type) || !Pay(price))
            return false;
        save.AddAndSaveRoom(type);
        Tell(room, price);
        return true;
    }

    public bool BuyFurniture(House house, FurnitureSpawnPoint spawnPoint)
    {
        if (house.Data?.Save is not { } save || save.ContainsFurniture(spawnPoint.itemID, spawnPoint.spawnPointID))
            return false;
        // Looked up before paying, so that the player doesn't pay for a piece that the catalogue
        // lacks.
        if (SettingsManager.FurnitureSettings[spawnPoint.itemID] is not { } furniture)
        {
            Log.Error($"Missing Settings for ID {spawnPoint.itemID}");
            return false;
        }
        // Asks the house and not the catalogue, because the point may have a price of its own.
        var price = house.GetPrice(spawnPoint);
        if (!Pay(price))
            return false;
        save.AddAndSaveFurniture(spawnPoint.itemID, spawnPoint.spawnPointID);
        Tell(furniture, price);
        return true;
    }

    public void ShowTip(FurnitureInteractiveObject? furniture)
    {
        if (!furniture.Exists() || furniture.IsKnownToPlayer || furniture.Settings is not { } settings
            || SettingsManager.FurnitureSettings.GetCategoryData(settings.type) is not { } page)
            return;
        // Pieces that appear together, as when a room is bought, share one guide, and two beds add
        // only one page.
        tipsPages.AddUnique(page);
        tipsTimer.Run(TipDelay);
    }

    /// <summary>What the hero's skill adds is less than nothing.</summary>
    public int GetPrice(int basePrice) =>
        basePrice + (int)(basePrice * ServiceLocator.GetPlayerModel().Agent.GetAttributeValuePercentual(AttributeType.HouseholdCost));

    protected override void OnCreated()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        foreach (var house in housesContainer.OrNull()?.FindAllBelow<House>() ?? [])
            if (SettingsManager.HouseSettings[house.HouseID] is { } settings)
                house.Initialize(new(settings) { Save = playerSave.GetHouseSave(house.HouseID) }, this);
            else
                Log.Error($"The catalogue has no house '{house.HouseID}': it stays shut.");
    }

    protected override void OnFrame()
    {
        if (!tipsTimer.TryFinish())
            return;
        ServiceLocator.SendMessage(MessageID.Game.ShowPlayersGuide, this);
        // Cleared only after the message, which hands over this manager and with it the pages.
        tipsPages.Clear();
    }

    /// <summary>
    /// Nothing here gives money back, so callers make all other checks first. The balance is saved
    /// here and the bought thing by the caller afterwards. On failure, the player is told that he
    /// lacks the money.
    /// </summary>
    bool Pay(int price)
    {
        if (!playerSave.Pay(price, autoSave: false))
        {
            ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this);
            return false;
        }
        playerSave.SaveData(includeChildren: true);
        return true;
    }

    static void Tell(object bought, int price) => ServiceLocator.SendMessage(MessageID.Shop.ItemBought, bought, price);
}
