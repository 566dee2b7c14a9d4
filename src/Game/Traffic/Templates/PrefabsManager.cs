/*
 * Keeps a list of template entries per prefab type and answers requests from it. A request becomes
 * a settings item, the item a path that suits the graphics quality, and GetOrLoadPrefab returns
 * the entry held for that item or loads a new one. VehiclesLoader steers what is held through
 * preloading, counting, Fetch and UnloadData. Unloaded entries wait in dataCache to be filled
 * again. OnCreated has to run before vehicles are asked for, since it sets vehicleSettings.
 */
namespace App.Spawn;

/// <summary>Lends the templates of vehicles and furniture and keeps them loaded.</summary>
public sealed class PrefabsManager : Component
{
    public bool loadAllVehicles;

    /// <summary>From this graphics quality on, cars can be dented.</summary>
    const int DetailedQuality = 2;

    /// <summary>
    /// A new PrefabType needs its list here too, or map[type] throws. 128 is a starting capacity,
    /// not a limit.
    /// </summary>
    readonly Dictionary<PrefabType, List<Data>> map = new()
    {
        [PrefabType.Vehicle] = new(128), [PrefabType.Furniture] = new(128),
    };

    readonly List<Data> dataCache = new(64), prefabs = new(64);
    VehicleSettings vehicleSettings = null!;
    SettingsSaveEntity? settingsSave;
    /// <summary>
    /// Set by the first warning and not reset, so paths chosen afterwards are the plainer ones for
    /// as long as this component lives.
    /// </summary>
    bool isLowMemoryWarning;

    public enum PrefabType
    {
        Vehicle = 0,
        Furniture = 1,
    }

    public IReadOnlyList<Data> Vehicles => map[PrefabType.Vehicle];

    /// <summary>Only the plainer cars.</summary>
    public bool IsLowQuality => settingsSave is null || isLowMemoryWarning || settingsSave.graphicQuality < DetailedQuality;

    protected override void OnCreated()
    {
        vehicleSettings = SettingsManager.VehicleSettings;
        settingsSave = ServiceLocator.Get<SaveEntities>(showError: true).OrNull()?.SettingsSave;
        ServiceLocator.SubscribeMessage(MessageID.Game.LowMemoryWarning, this, OnLowMemory);
        // Comes last because loading reads vehicleSettings, and because IsLowQuality is true while
        // settingsSave is null.
        if (loadAllVehicles)
            PreLoadAllVehicles();
    }

    public SceneObject? GetVehicle(string id) => GetVehicle(vehicleSettings.GetSettings(id));

    public SceneObject? GetVehicle(VehicleCategory category, string id) => GetVehicle(vehicleSettings[category, id]);

    public SceneObject? GetVehicle(VehicleSettingsItem? item) =>
        item is null ? null : GetOrLoadPrefab(PrefabType.Vehicle, item, GetVehiclePrefabPath(item));

    public SceneObject? GetFurniture(string id) =>
        SettingsManager.FurnitureSettings[id] is { } item
            ? GetOrLoadPrefab(PrefabType.Furniture, item, item.templatePath) : null;

    /// <summary>
    /// The path counts only when an item is loaded: an entry already held keeps its template after
    /// the quality changes, until UnloadData removes it.
    /// </summary>
    public string GetVehiclePrefabPath(VehicleSettingsItem item) =>
        IsLowQuality && item.nonDeformablePrefab != "" ? item.nonDeformablePrefab : item.deformablePrefab;

    /// <summary>Any of the category, but one that is loaded if there is one.</summary>
    public SceneObject? GetRandomVehicle(VehicleCategory category)
    {
        if (vehicleSettings[category] is not { Length: > 0 } items)
            return null;
        prefabs.Clear();
        GetAvailableVehiclesInCategory(category, prefabs);
        // Entries whose load failed stay in the map with a null Prefab, so they are dropped from
        // this scratch list only. With three entries held and one of them empty, the draw is
        // between two.
        prefabs.RemoveAll(static data => !data.Prefab.Exists());
        return prefabs.Count > 0 ? Chance.Of(prefabs).Prefab : GetVehicle(Chance.Of(items));
    }

    public void PreLoadVehicle(VehicleSettingsItem? item) => GetVehicle(item);

    public void PreLoadAllVehicles()
    {
        foreach (var category in Enum.GetValues<VehicleCategory>())
            foreach (var item in vehicleSettings[category] ?? [])
                PreLoadVehicle(item);
    }

    public bool IsPrefabLoaded(PrefabType type, SettingsItem? settings) => settings is not null && Contains(type, settings);

    public bool Contains(PrefabType type, SettingsItem settings) => Find(type, settings) is not null;

    /// <summary>False for what was loaded once and has made room since.</summary>
    public bool IsVehicleLoaded(SceneObject template)
    {
        foreach (var data in map[PrefabType.Vehicle])
            if (data.Prefab == template)
                return true;
        return false;
    }

    public int GetVehiclesCount(VehicleCategory category)
    {
        var count = 0;
        foreach (var data in map[PrefabType.Vehicle])
            if (IsOf(data, category))
                count++;
        return count;
    }

    /// <summary>
    /// Appends without clearing. The caller gets a list of its own and can call UnloadData while
    /// going through it, which would break a foreach over the map's list.
    /// </summary>
    public void GetVehicles(VehicleCategory category, List<Data> into)
    {
        foreach (var data in map[PrefabType.Vehicle])
            if (IsOf(data, category))
                into.Add(data);
    }

    public void GetAvailableVehiclesInCategory(VehicleCategory category, List<Data>? into)
    {
        if (into is null)
            Log.Error("Results collection is  NULL!");
        else
            GetVehicles(category, into);
    }

    /// <summary>The next request loads it anew.</summary>
    public void UnloadData(PrefabType type, Data data)
    {
        // An entry that isn't in the map is left alone, so calling twice in a row can't put one
        // object into dataCache twice, where two later loads would share it.
        if (!map[type].Remove(data))
            return;
        (data.Settings, data.Prefab) = (null, null);
        dataCache.Add(data);
    }

    /// <summary>Takes over what another scene's service had loaded.</summary>
    public void Fetch(PrefabType type, List<Data> loaded)
    {
        // The Data objects are shared, not copied, so UnloadData here also empties them for
        // whoever still holds the list. Emptied entries have null Settings and are skipped, as are
        // items already held.
        foreach (var data in loaded)
            if (data.Settings is { } settings && !Contains(type, settings))
                map[type].Add(data);
    }

    public void Clear()
    {
        foreach (var list in map.Values)
            list.Clear();
    }

    static bool IsOf(Data data, VehicleCategory category) =>
        data.Settings is VehicleSettingsItem settings && settings.Category == category;

    void OnLowMemory() => isLowMemoryWarning = true;

    Data? Find(PrefabType type, SettingsItem settings)
    {
        foreach (var data in map[type])
            if (data.Settings == settings)
                return data;
        return null;
    }

    /// <summary>What can't be loaded isn't tried again. The catalogue names vehicles that are still to be built.</summary>
    SceneObject? GetOrLoadPrefab(PrefabType type, SettingsItem settings, string path)
    {
        if (Find(type, settings) is { } known)
            return known.Prefab;
        var data = dataCache.Count > 0 ? dataCache.GetAndRemoveAt(dataCache.Count - 1)! : new Data();
        (data.Settings, data.Prefab) = (settings, Resources.Knows(path) ? Resources.Load<SceneObject>(path) : null);
        // Failed loads are added too and GetVehiclesCount counts them, so VehiclesLoader takes a
        // category as complete once each item has been tried.
        map[type].Add(data);
        return data.Prefab;
    }

    /// <summary>One loaded template.</summary>
    public sealed class Data
    {
        public SettingsItem? Settings { get; internal set; }
        public SceneObject? Prefab { get; internal set; }

        public override string ToString() => Settings?.id ?? base.ToString()!;
    }
}
