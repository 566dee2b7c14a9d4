/*
 * Joins a house's doors, garage, rooms and furniture to its ownership and to the hero's presence.
 * HouseManager calls Initialize once the house is found in the catalogue, and Data stays null
 * until then. Purchases go through the manager, which takes the money and writes the save; the
 * house then changes what stands in the scene. Entering a trigger makes the hero the owner inside
 * and spawns the furniture, and OnFrame removes it once he is too far away. SpawnFurniture decides
 * for each point whether it gets furniture, an offer to buy, or nothing.
 */
namespace App.Houses;

/// <summary>
/// A house that can be bought. Then its doors and its garage open to the hero, and its furniture stands there while he is near.
/// </summary>
public sealed class House : Component, IHouseShoppingContext, IFurnitureShoppingContext
{
    /// <summary>Metres from the house at which the hero has left it.</summary>
    public const float DESPAWN_DISTANCE = 50;

    const int GarageClosedText = 4052;

    /// <summary>Of the catalogue and of the save.</summary>
    [SettingsID(typeof(HouseSettings))] public string houseID = "";

    /// <summary>Offers a piece of furniture where it could stand.</summary>
    public SceneObject? buyFurnitureTemplate;

    /// <summary>There the hero begins who has made this his home.</summary>
    public SpawnPoint? playerSpawnPoint;

    /// <summary>Before the garage, for those who don't own it.</summary>
    public Trigger? garageInfoTrigger;

    /// <summary>
    /// Offers now standing, at most one for each point. They stay when the hero leaves, since only
    /// the furniture is despawned.
    /// </summary>
    readonly List<FurnitureShoppingZone> furnitureZones = new(4);
    IHouseManager? manager;
    HouseFurniture? furniture;
    HouseForSaleMark? saleMark;
    HouseShoppingZone? shoppingZone;
    List<FurnitureSpawnPoint> spawnPoints = [];
    List<HouseDoors> doors = [];
    List<Trigger> triggers = [];
    List<GarageControlZone> garageControls = [];
    List<HouseRoom> rooms = [];

    /// <summary>The hero while he is at home.</summary>
    SceneObject? owner;

    public string HouseID => houseID;

    public HouseData? Data { get; private set; }

    public bool IsOwned => Data is { IsOwned: true };

    public Transform? Parent => Object.Parent.OrNull()?.Transform;

    public HouseSettingsItem Settings => Data!.Settings;

    public void Initialize(HouseData data, IHouseManager manager)
    {
        (Data, this.manager) = (data, manager);
        furniture = new(this);
        saleMark = FindBelow<HouseForSaleMark>(includeInactive: true);
        shoppingZone = FindBelow<HouseShoppingZone>(includeInactive: true);
        spawnPoints = FindAllBelow<FurnitureSpawnPoint>();
        doors = FindAllBelow<HouseDoors>();
        triggers = FindAllBelow<Trigger>();
        // The garage trigger has its own handler. Left in this list, it would get the one for
        // coming home instead, and standing before the garage would count as being inside.
        triggers.RemoveAll(trigger => trigger == garageInfoTrigger);
        garageControls = FindAllBelow<GarageControlZone>();
        rooms = FindAllBelow<HouseRoom>();
        shoppingZone.OrNull()?.Initialize(this);
        SetOwnedState(data.IsOwned);
    }

    /// <summary>Whoever buys it stands there already: nothing will tell that he comes in.</summary>
    public bool BuyHouse()
    {
        // The manager returns the data whether or not it could sell, so success is read from the
        // ownership afterwards.
        Data = manager!.BuyHouse(this);
        if (!IsOwned)
            return false;
        // The rooms learn here whether they are bought. That has to come before the furniture is
        // spawned, because SpawnFurniture leaves out the points of unbought rooms.
        SetOwnedState(true);
        SetOwnerInside(ServiceLocator.GetPlayerModel().HeroObject);
        return true;
    }

    public bool BuyRoom(RoomType type)
    {
        if (!manager!.BuyRoom(this, type))
            return false;
        // The room is paid for and saved by now, so the purchase counts even if no such room
        // stands in the scene.
        if (rooms.Find(room => room.type == type).OrNull() is not { } bought)
            return true;
        // Must come before the loop, or SpawnFurniture would still take the room for unbought and
        // put nothing into it.
        bought.SetIsBought(true);
        foreach (var point in spawnPoints)
            if (bought.Contains(point))
                manager.ShowTip(SpawnFurniture(point));
        return true;
    }

    public bool BuyFurniture(FurnitureSpawnPoint spawnPoint)
    {
        if (!manager!.BuyFurniture(this, spawnPoint))
            return false;
        // The manager has already saved the purchase, so SpawnFurniture now finds the piece in the
        // save and places it instead of offering it again.
        manager.ShowTip(SpawnFurniture(spawnPoint));
        if (ZoneOf(spawnPoint).OrNull() is { } zone)
        {
            // Taken off the list before it is destroyed, so that ZoneOf can't return a dead zone
            // later.
            furnitureZones.Remove(zone);
            zone.Deinitialize();
            zone.Object.DestroyNow();
        }
        return true;
    }

    public int GetHousePrice() => manager!.GetPrice(Settings.price);

    public int GetRoomPrice(HouseSettingsItem.RoomData room) => manager!.GetPrice(room.Price);

    /// <summary>
    /// With an override of 300 and a catalogue price of 500, the base is 300. An attribute value of
    /// -0.25 then makes it 225. A piece without override or catalogue entry has a base of 0.
    /// </summary>
    public int GetPrice(FurnitureSpawnPoint spawnPoint) => manager!.GetPrice(
        spawnPoint.priceOverride > 0 ? spawnPoint.priceOverride : SettingsManager.FurnitureSettings[spawnPoint.itemID]?.price ?? 0);

    protected override void OnFrame()
    {
        // Leaving is measured by distance and not by a trigger, so walking in and out of the doors
        // doesn't despawn the furniture.
        if (owner.Exists() && Vector3.Distance(owner.Transform.Position, Transform.Position) > DESPAWN_DISTANCE)
            SetOwnerInside(null);
    }

    void SetOwnedState(bool isOwned)
    {
        saleMark.OrNull()?.IsSold = isOwned;
        shoppingZone.OrNull()?.Object.Active = !isOwned;
        SetDoors(isOwned);
        if (garageInfoTrigger.Exists())
        {
            garageInfoTrigger.Object.Active = !isOwned;
            garageInfoTrigger.Enter = ExplainGarage;
        }
        foreach (var control in garageControls)
            control.IsDisabled = !isOwned;
        // The rest needs a save: an owned house surely has one, while Save may be null for others.
        if (!isOwned)
            return;
        foreach (var trigger in triggers)
            trigger.Enter = OnTriggerEnterCallback;
        // A room that the catalogue doesn't list is not initialized. It stays unbought, and the
        // points in it stay empty.
        foreach (var room in rooms)
            if (Settings.GetRoomData(room.type) is { } data)
                room.Initialize(this, data, Data!.Save!.ContainsRoom(room.type));
    }

    void SetDoors(bool areOpen)
    {
        foreach (var door in doors)
            if (areOpen)
                door.Open();
            else
                door.Close();
    }

    void ExplainGarage(Collider other)
    {
        if (HeroOf(other).Exists())
            ServiceLocator.SendMessage(MessageID.GUI.ShowStaticText, this, LocalizationManager.GetLocalizedText(GarageClosedText));
    }

    void OnTriggerEnterCallback(Collider other)
    {
        if (HeroOf(other).OrNull() is { } hero)
            SetOwnerInside(hero);
    }

    /// <summary>
    /// Only a human on the player's layer counts. Passers-by give null, and the triggers ignore
    /// them.
    /// </summary>
    static SceneObject? HeroOf(Collider other) =>
        WhoIs.Resolve(other, WhoIs.Masks.AllHumans) is { IsEmpty: false } human && human.Transform!.Object.Layer == Layers.Player
            ? human.Transform.Object : null;

    void SetOwnerInside(SceneObject? hero)
    {
        // Several triggers can report the same hero. Without this check, each would spawn all the
        // furniture once more.
        if (owner == hero)
            return;
        owner = hero;
        SetDoors(hero.Exists());
        if (hero.Exists())
            foreach (var point in spawnPoints)
                SpawnFurniture(point);
        else
            furniture!.DespawnItems();
    }

    /// <summary>None for what has to be bought first, and for what is only looked at.</summary>
    FurnitureInteractiveObject? SpawnFurniture(FurnitureSpawnPoint point)
    {
        // A point without an item, or in a room not yet bought, gets neither furniture nor an
        // offer.
        if (point.itemID == "" || rooms.Exists(room => !room.IsBought && room.Contains(point)))
            return null;
        if (!point.isPremium || Data!.Save!.ContainsFurniture(point.itemID, point.spawnPointID))
            return furniture!.Spawn(point);
        Offer(point);
        return null;
    }

    void Offer(FurnitureSpawnPoint point)
    {
        // Called again each time the hero comes home, while older offers still stand, so a point
        // that has one is skipped.
        if (ZoneOf(point).Exists() || !buyFurnitureTemplate.Exists())
            return;
        var stand = buyFurnitureTemplate.Instantiate(point.ShoppingZonePosition, point.Transform.Rotation, Object);
        var zone = stand.Find<FurnitureShoppingZone>()!;
        // The zone gets its house and its point before the stand is switched on.
        zone.Initialize(this, point);
        stand.Active = true;
        furnitureZones.Add(zone);
    }

    FurnitureShoppingZone? ZoneOf(FurnitureSpawnPoint point) => furnitureZones.Find(zone => zone.SpawnPoint == point);
}
