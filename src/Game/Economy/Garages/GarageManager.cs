namespace App.Garages;

/// <summary>
/// Keeps the vehicles that the player leaves in it: when its door has closed they stand in the save and no longer in the world,
/// until he takes them out again. What he owns outside any garage can be had from each.
/// </summary>
public sealed class GarageManager : Component, IGarageManagerContext
{
    const int StoredText = 4057;

    /// <summary>Seconds from one look at what stands behind an open door to the next.</summary>
    const float LookInterval = 0.5f;

    /// <summary>Metres.</summary>
    const float BeforeDoor = 2;

    /// <summary>Of its entry in the save.</summary>
    public int garageNum;

    /// <summary>It is a wall with a door painted on.</summary>
    public bool isDisabled;
    public float closeDoorDistance = 20;

    readonly DurationTimer lookTimer = new();
    GarageDoors? doors;
    GarageInterior? interior;
    GarageExterior? exterior;
    GarageControlZone? controlZone;
    PrefabsManager? prefabsManager;
    PlayerModel player = null!;
    PlayerSaveEntity playerSave = null!;
    ParkingPlaces places = new([]);

    /// <summary>For each that is kept.</summary>
    public event Action<VehicleComponents>? VehicleGaraged;

    public float CloseDoorsDistance => closeDoorDistance;

    public List<VehicleSettingsItem> StoredVehicles { get; } = new(8);

    GarageSaveEntity? Save => playerSave.GetGarageSave(garageNum);

    public bool CanWithdrawVehicle(VehicleSettingsItem settings) => places.FindFor(settings).Exists();

    public void PrepareVehicleWithdraw(VehicleSettingsItem settings) => places.FindFor(settings).OrNull()?.ReservedVehicle = settings;

    public void CancelVehicleWithdraw(VehicleSettingsItem settings) => places.ReservedFor(settings).OrNull()?.Clean();

    public void StartDeposit() => doors.OrNull()?.Open();

    public void SpawnVehicles()
    {
        foreach (var place in places.All)
        {
            // What can't be built stays in the garage, and what another garage gave out is gone.
            if (place.ReservedVehicle is { } vehicle && GetAvailableVehicleIDs().Contains(vehicle.ID)
                && (prefabsManager.OrNull()?.GetVehicle(vehicle)).OrNull() is { } template)
            {
                template.Instantiate(place.PlaceFor(template), place.Transform.Rotation).Find<VehiclePaint>().OrNull()?.PaintAsOwned();
                Release(vehicle.ID);
            }
        }
        doors.OrNull()?.Open();
        // What he owns outside any garage is gone from the others, too.
        ServiceLocator.SendMessage(MessageID.Garage.ReloadStoredVehicles, this);
    }

    /// <summary>What was chosen from the old list may be gone.</summary>
    public void LoadStoredVehicles()
    {
        places.Clean();
        StoredVehicles.Clear();
        foreach (var id in GetAvailableVehicleIDs())
            if (SettingsManager.VehicleSettings[id] is { } vehicle)
                StoredVehicles.Add(vehicle);
        StoredVehicles.Sort((one, other) => one.type.CompareTo(other.type));
    }

    public IEnumerable<string> GetAvailableVehicleIDs() =>
        (Save?.Vehicles ?? []).Concat(OwnedItemsManager.Instance.GetSharedVehicleIDs());

    /// <summary>It stands behind the open door: should the player leave the city now, it is in the save.</summary>
    public bool Keeps(VehicleComponents vehicle)
    {
        if (!doors.Exists() || doors.State == GarageDoorsState.Closed)
            return false;
        LookInside();
        return IsUnlocked(vehicle) && GetVehicles().Contains(vehicle);
    }

    protected override void OnCreated()
    {
        doors = FindPart<GarageDoors>();
        interior = FindPart<GarageInterior>();
        controlZone = FindPart<GarageControlZone>();
        exterior = FindBelow<GarageExterior>();
        if (isDisabled)
        {
            doors.OrNull()?.Enabled = false;
            interior.OrNull()?.Enabled = false;
            controlZone.OrNull()?.IsDisabled = true;
            Enabled = false;
            return;
        }
        prefabsManager = ServiceLocator.Get<PrefabsManager>(showError: true);
        player = ServiceLocator.GetPlayerModel();
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        places = new(FindAllBelow<GarageSpawnPoint>());
        controlZone.OrNull()?.GarageManager = this;
        if (doors.Exists())
            doors.OnClosed += StoreVehicles;
        LoadStoredVehicles();
        ServiceLocator.SubscribeMessage(MessageID.Garage.ReloadStoredVehicles, this, ReloadGarage);
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, OnSceneLeft);
    }

    protected override void OnFrame()
    {
        if (!doors.Exists())
            return;
        if (doors.State != GarageDoorsState.Closed && !lookTimer.InProgress())
            LookInside();
        if (interior.Exists() && interior.IsPlayerInside)
            doors.Open();
        else if (doors.State == GarageDoorsState.Opened && player.Transform.Exists()
            && Vector3.Distance(player.Transform.Position, Transform.Position) > closeDoorDistance)
            doors.Close();
    }

    protected override void OnDestroyed()
    {
        if (doors.Exists())
            doors.OnClosed -= StoreVehicles;
    }

    T? FindPart<T>() where T : Component
    {
        var part = FindBelow<T>();
        if (!part.Exists())
            Log.Error($"Component '{typeof(T).Name}' not found in children of game object with name '{Object.Name}'.");
        return part;
    }

    void ReloadGarage() => LoadStoredVehicles();

    /// <summary>Cars roll on behind the loading screen, in or out. Where each stays was decided when the player left.</summary>
    void OnSceneLeft()
    {
        Enabled = false;
        doors.OrNull()?.Enabled = false;
    }

    /// <summary>Once for each vehicle, also for one that stands half inside.</summary>
    IEnumerable<VehicleComponents> GetVehicles() =>
        (interior.OrNull()?.FindVehicles() ?? []).Union(exterior.OrNull()?.FindVehicles() ?? []);

    /// <summary>The game may end at any moment without a last word.</summary>
    void LookInside()
    {
        lookTimer.Run(LookInterval);
        if (Save is not { } save)
            return;
        save.Unlocked.Clear();
        save.Unlocked.AddRange(GetVehicles().Where(IsUnlocked).Select(static vehicle => vehicle.Settings!.ID));
        save.Save();
    }

    bool IsUnlocked(VehicleComponents vehicle) => vehicle.Settings is { } kind && places.CanHold(kind) && !vehicle.IsLocked
        && (!vehicle.Driver.Exists() || vehicle.Driver == player.Transform);

    void StoreVehicles()
    {
        Save?.Unlocked.Clear();
        var hasStored = false;
        foreach (var vehicle in GetVehicles())
        {
            // What would never come out again stays where it is, and so does what he is just getting into.
            if (vehicle.Driver.Exists() || player.HeroObject.OrNull()?.IsBelow(vehicle.Object) == true
                || vehicle.Settings is { } kind && !places.CanHold(kind))
                continue;
            if (vehicle.Settings is { } settings && Save is { } save && !vehicle.IsLocked)
            {
                save.AddVehicleID(settings.ID);
                VehicleGaraged?.Invoke(vehicle);
                hasStored = true;
            }
            LetOut(vehicle);
            vehicle.Object.Destroy();
        }
        Save?.Save();
        LoadStoredVehicles();
        if (hasStored)
            ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(StoredText));
    }

    /// <summary>Whoever still sits in it, waiting to be driven on, stands before the door.</summary>
    void LetOut(VehicleComponents vehicle)
    {
        foreach (var person in vehicle.FindAllBelow<AbstractVehicleDriver>())
            if (person.Running())
            {
                person.ResetStates();
                person.Transform.Position = Transform.TransformPoint(new(0, 0.1f, -BeforeDoor));
            }
    }

    /// <summary>It stands behind the door now.</summary>
    void Release(string vehicleID)
    {
        if (OwnedItemsManager.Instance.RemoveSharedVehicleID(vehicleID))
            playerSave.ownedItemsSaveEntity.Save();
        else
            Save?.RemoveVehicleID(vehicleID);
        Save?.Unlocked.Add(vehicleID);
        Save?.Save();
    }
}
