/*
 * Keeps one list of vehicles for each category and finds them by category, by id or by both. The
 * indexers hand over to the Get methods, which all read through VehicleMap; its first use runs
 * Initialize, and that also writes the category into each item. Until then an item's Category has
 * not been set from here.
 */
namespace App.Vehicles;

/// <summary>Every vehicle that the game can create.</summary>
public sealed class VehicleSettings : Asset
{
    public VehicleSettingsItem[] commonCars = [];
    public VehicleSettingsItem[] sportCars = [];
    public VehicleSettingsItem[] policeCars = [];
    public VehicleSettingsItem[] taxiCars = [];
    public VehicleSettingsItem[] ambulanceCars = [];
    public VehicleSettingsItem[] firetruckCars = [];
    public VehicleSettingsItem[] garbageTruckCars = [];
    public VehicleSettingsItem[] motorbikes = [];
    public VehicleSettingsItem[] skateboards = [];
    public VehicleSettingsItem[] bicycles = [];
    public VehicleSettingsItem[] gyroboards = [];
    public AirplaneSettingsItem[] airplanes = [];
    public VehicleSettingsItem[] tanks = [];
    public VehicleSettingsItem[] mechs = [];
    public VehicleSettingsItem[] helicopters = [];
    public VehicleSettingsItem[] special = [];
    public VehicleSettingsItem[] tanksAI = [];
    public VehicleSettingsItem[] mechsAI = [];
    public AirplaneSettingsItem[] airplanesAI = [];

    /// <summary>
    /// Holds the same arrays as the fields above, not copies. A field that is given a new array
    /// later goes unnoticed until Initialize runs again.
    /// </summary>
    readonly OrderedDictionary<VehicleCategory, VehicleSettingsItem[]> vehicleMap = [];

    public VehicleSettingsItem? this[string id] => GetSettings(id);

    public VehicleSettingsItem[]? this[VehicleCategory category] => GetCategoryItems(category);

    public VehicleSettingsItem? this[VehicleCategory category, string id] => GetSettingsItem(category, id);

    OrderedDictionary<VehicleCategory, VehicleSettingsItem[]> VehicleMap
    {
        get
        {
            if (vehicleMap.Count == 0)
                Initialize();
            return vehicleMap;
        }
    }

    /// <summary>Sorts the vehicles by category. One that stands in two keeps the later one.</summary>
    public void Initialize()
    {
        // Add throws on a category that is already there, so a second run has to start from an
        // empty map.
        vehicleMap.Clear();
        Add(VehicleCategory.CommonCar, commonCars);
        Add(VehicleCategory.SportCar, sportCars);
        Add(VehicleCategory.PoliceCar, policeCars);
        Add(VehicleCategory.TaxiCar, taxiCars);
        Add(VehicleCategory.AmbulanceCar, ambulanceCars);
        Add(VehicleCategory.FiretruckCar, firetruckCars);
        Add(VehicleCategory.GarbageTruckCar, garbageTruckCars);
        Add(VehicleCategory.Motorbike, motorbikes);
        Add(VehicleCategory.Skateboard, skateboards);
        Add(VehicleCategory.Bicycle, bicycles);
        Add(VehicleCategory.Gyroboard, gyroboards);
        Add(VehicleCategory.Tank, tanks);
        Add(VehicleCategory.Mech, mechs);
        // Passes as an array of the base type but stays one of AirplaneSettingsItem: storing a
        // plain VehicleSettingsItem in it through the map would throw.
        Add(VehicleCategory.Airplane, airplanes);
        Add(VehicleCategory.TankAI, tanksAI);
        Add(VehicleCategory.MechAI, mechsAI);
        Add(VehicleCategory.AirplaneAI, airplanesAI);
        Add(VehicleCategory.Special, special);
        Add(VehicleCategory.Helicopters, helicopters);
    }

    /// <summary>
    /// Goes through the categories in the order in which Initialize adds them, not by their enum
    /// values, and the first match wins. An id used in both tanksAI and special gives the one from
    /// tanksAI. An unknown id gives null without a log entry.
    /// </summary>
    public VehicleSettingsItem? GetSettings(string id)
    {
        foreach (var items in VehicleMap.Values)
            foreach (var item in items)
                if (item.id == id)
                    return item;
        return null;
    }

    /// <summary>
    /// A category without vehicles gives an empty array. Null and the error come only for a value
    /// that Initialize doesn't add, so a new member of VehicleCategory needs its own line there.
    /// </summary>
    public VehicleSettingsItem[]? GetCategoryItems(VehicleCategory category)
    {
        if (VehicleMap.TryGetValue(category, out var items))
            return items;
        Log.Error($"No items found for Vehicle Category {category}");
        return null;
    }

    public VehicleSettingsItem? GetSettingsItem(VehicleCategory category, string id) =>
        GetCategoryItems(category)?.Find(item => item.id == id);

    void Add(VehicleCategory category, VehicleSettingsItem[] items)
    {
        foreach (var item in items)
            item.Category = category;
        vehicleMap.Add(category, items);
    }
}
