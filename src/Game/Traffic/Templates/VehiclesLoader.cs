namespace App.Spawn;

/// <summary>
/// Keeps a changing choice of vehicle templates loaded, as many as the device can hold. One loader lives as long as the game; it
/// hands what it loaded in a menu over to the city.
/// </summary>
public sealed class VehiclesLoader : Component
{
    public LoadingProfile[] profiles = [];

    /// <summary>Share of each category that stays when memory is short; 0 or less for one batch.</summary>
    public float lowMemoryBatchSize = 0.25f;

    /// <summary>A product that should be whole may lie this much above it.</summary>
    const float Rounding = 0.0001f;

    readonly List<BatchInfo> batchDefinitions = new(16);
    readonly List<PrefabsManager.Data> backup = new(128), vehiclesData = new(128);
    readonly List<VehicleSettingsItem> newBatchSettingsItems = new(64);
    readonly DurationTimer timer = new();
    LoadingProfile profile = null!;
    bool isInitialized;

    /// <summary>Menus and the places behind doors have none.</summary>
    static PrefabsManager? Templates => ServiceLocator.Get<PrefabsManager>();

    protected override void OnFirstFrame()
    {
        if (World.FindAll<VehiclesLoader>().Count > 1)
        {
            Object.Destroy();
            return;
        }
        Object.SetParent(null);
        SceneLoader.KeepAcrossScenes(Object);
        profile = Array.Find(profiles, static one => one.Memory.IsInRange(DeviceMemory.Size)) ?? profiles[0];
        foreach (var category in Enum.GetValues<VehicleCategory>())
            batchDefinitions.Add(new(category, Array.Find(profile.CustomBatch, custom => custom.Category == category) is { } own
                ? Math.Clamp(own.BatchSize, 0, 1) : profile.DefaultBatchSize));
        PreloadAndStore();
        SceneLoader.SceneLoaded += OnSceneLoaded;
        Listen();
        isInitialized = true;
        if (SceneLoadManager.GetSceneType() == SceneType.Game)
            timer.Run(profile.LoadingInterval);
    }

    protected override void OnFrame()
    {
        if (!isInitialized || !timer.Done() || Templates.OrNull() is not { } templates)
            return;
        LoadBatches(templates);
        timer.Run(profile.LoadingInterval);
    }

    protected override void OnDestroyed() => SceneLoader.SceneLoaded -= OnSceneLoaded;

    static int CountOf(VehicleCategory category) => SettingsManager.VehicleSettings[category]?.Length ?? 0;

    static int ShareOf(float share, int count) => (int)MathF.Ceiling(share * count - Rounding);

    void OnSceneLoaded(SceneInfo scene)
    {
        var type = SceneLoadManager.GetSceneType();
        switch (type)
        {
            case SceneType.Game:
                HandOver();
                timer.Run(profile.LoadingInterval);
                break;
            case SceneType.Menu or SceneType.MenuAndroid or SceneType.MenuHuawei:
                timer.Stop();
                PreloadAndStore();
                break;
            case SceneType.HairDressingMiniGame or SceneType.RouletteMiniGame or SceneType.CasinoMiniGame or SceneType.BlackJackMiniGame
                or SceneType.LootScene or SceneType.DancingMiniGame or SceneType.AirTracksMinigame or SceneType.PrisonFightClub:
                timer.Stop();
                break;
            default:
                Log.Error(EnumErrors.GetEnumNotDefinedError(type));
                break;
        }
        Listen();
    }

    /// <summary>Every scene has messages of its own.</summary>
    void Listen()
    {
        ServiceLocator.Begin();
        ServiceLocator.SubscribeMessage(MessageID.Game.LowMemoryWarning, this, OnLowMemory);
        ServiceLocator.SubscribeMessage(MessageID.Game.QuealitySettingsChanged, this, OnQualityChanged);
    }

    void OnLowMemory()
    {
        if (Templates.OrNull() is not { } templates)
            return;
        foreach (var batch in batchDefinitions)
            UnloadBatch(templates, batch.Category,
                ShareOf(lowMemoryBatchSize > 0 ? lowMemoryBatchSize : batch.BatchSize, CountOf(batch.Category)));
        timer.Run(profile.LoadingInterval);
    }

    /// <summary>Other templates belong to another quality, also those that wait for the player behind a door to come back.</summary>
    void OnQualityChanged()
    {
        if (Templates.OrNull() is { } templates)
            foreach (var batch in batchDefinitions)
                UnloadBatch(templates, batch.Category, 0);
        PreloadAndStore();
    }

    void PreloadAndStore()
    {
        backup.Clear();
        if (Templates.OrNull() is not { } templates)
            return;
        LoadBatches(templates);
        backup.AddRange(templates.Vehicles);
    }

    /// <summary>For whoever comes back once more nothing waits: he gets new ones, or all his cars would
    /// be of the first kind that is asked for.</summary>
    void HandOver()
    {
        if (Templates.OrNull() is not { } templates)
            return;
        templates.Fetch(PrefabsManager.PrefabType.Vehicle, backup);
        if (backup.Count == 0)
            LoadBatches(templates);
        backup.Clear();
    }

    void LoadBatches(PrefabsManager templates)
    {
        foreach (var batch in batchDefinitions)
            LoadBatch(templates, batch);
    }

    /// <summary>A few new ones, and as many old ones less if there would be too many.</summary>
    internal void LoadBatch(PrefabsManager templates, BatchInfo batch)
    {
        var (count, held) = (CountOf(batch.Category), templates.GetVehiclesCount(batch.Category));
        if (batch.BatchSize <= 0 || held == count)
            return;
        newBatchSettingsItems.Clear();
        foreach (var item in SettingsManager.VehicleSettings[batch.Category]!)
            if (!templates.IsPrefabLoaded(PrefabsManager.PrefabType.Vehicle, item))
                newBatchSettingsItems.Add(item);
        var wanted = Math.Min(newBatchSettingsItems.Count, ShareOf(batch.BatchSize, count));
        var allowed = profile.MaxLoadedSize <= 0 ? count : ShareOf(profile.MaxLoadedSize, count);
        if (held + wanted > allowed)
            UnloadBatch(templates, batch.Category, Math.Max(0, held - wanted));
        for (var i = 0; i < wanted; i++)
            templates.PreLoadVehicle(newBatchSettingsItems.GetAndRemoveAt(Chance.Range(0, newBatchSettingsItems.Count)));
    }

    void UnloadBatch(PrefabsManager templates, VehicleCategory category, int left)
    {
        vehiclesData.Clear();
        templates.GetVehicles(category, vehiclesData);
        while (vehiclesData.Count > left)
        {
            var data = vehiclesData.GetAndRemoveAt(Chance.Range(0, vehiclesData.Count))!;
            backup.Remove(data);
            templates.UnloadData(PrefabsManager.PrefabType.Vehicle, data);
        }
    }
}
