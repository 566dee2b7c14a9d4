using App.Shop.Slider;

namespace App.Shop;

/// <summary>Before a stand with skateboards. What is bought stands at one of the places below it at once.</summary>
public sealed class SkateShoppingZone : ShoppingZone
{
    /// <summary>Room that a place needs, in metres around it.</summary>
    const float Room = 1;

    /// <summary>Where the new board is to be found.</summary>
    const int BoughtText = 270011;

    static readonly int layerMask = Layers.Mask(Layers.Player, Layers.Impact);

    readonly List<Transform> spawnpoints = new(16);
    VehicleSpawner? spawner;
    PlayerSaveEntity playerSave = null!;
    PrefabsManager? prefabs;

    public override PanelType GetPanelType() => PanelType.SkateShop;

    /// <summary>False, and nothing is paid, for what can't be had.</summary>
    public bool BuyItem(SkateShopItem? item)
    {
        if (!item.Exists())
            return false;
        if (item.ID == "")
        {
            Log.Error($"TID not assigned for SkateShopItem {Object.Name}");
            return false;
        }
        var price = item.Price;
        if (!playerSave.CanPay(price))
            return false;
        if ((prefabs.OrNull()?.GetVehicle(item.ID)).OrNull() is not { } template)
        {
            Log.Error($"Unknown Skateboard prefab with ID {item.ID}");
            return false;
        }
        if (!Spawn(template))
            return false;
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(BoughtText));
        return playerSave.Pay(price, autoSave: true);
    }

    protected override string GetShoppingMessageID() => MessageID.InputSignal.SkateShopClicked;

    protected override void OnAwake()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        prefabs = ServiceLocator.Get<PrefabsManager>(showError: true);
        spawner = ServiceLocator.Get<VehicleSpawner>(showError: true);
        spawnpoints.AddRange(Object.Children.Where(child => child.Active).Select(child => child.Transform));
        foreach (var item in sliderControl.OrNull()?.FindAllBelow<SkateShopItem>() ?? [])
            item.Initialize(this);
    }

    /// <summary>On the first free place; on any when all are taken, and nowhere without places.</summary>
    bool Spawn(SceneObject template)
    {
        if (spawnpoints.Count == 0)
        {
            Log.Error($"The shop '{Object.Name}' has no place for what it sells.");
            return false;
        }
        var place = Chance.Of(spawnpoints);
        foreach (var point in spawnpoints)
            if (PhysicsUtils.IsValidPosition(point.Position, Room, layerMask))
            {
                place = point;
                break;
            }
        if ((spawner.OrNull()?.SpawnVehicle(place.Position, template)).OrNull() is not { } vehicle)
            return false;
        vehicle.Transform.Forward = place.Forward;
        vehicle.Find<VehiclePaint>().OrNull()?.PaintAsOwned();
        return true;
    }
}
