namespace App.Save;

using static GameTitle;

/// <summary>
/// Keeps a copy of the player's progress and options in the cloud. Nobody makes one yet: whoever switches cloud saving on gives it to
/// the scene's <see cref="SaveEntities"/>.
/// </summary>
public sealed class CloudSaveSynchronizer
{
    /// <summary>Real seconds without a change, after which it writes.</summary>
    const float SAVE_INTERVAL = 0.25f;

    readonly SaveEntities saveEntities;
    readonly CloudSaveManager saveManager;
    readonly string saveName;
    readonly bool autoSync, isOfflineSimulation;
    readonly DurationTimer saveTimer = new(TimeType.Unscaled);

    /// <param name="loadDataImmediately">Else the cloud's copy is written over.</param>
    /// <param name="autoSync">Writes whenever somebody asks for it with a message.</param>
    /// <param name="offlineFolder">A file there stands for the cloud.</param>
    public CloudSaveSynchronizer(
        SaveEntities saveEntities, GameTitle gameTitle, bool loadDataImmediately, bool autoSync, string? offlineFolder = null)
    {
        (this.saveEntities, saveName, this.autoSync) = (saveEntities, GetSaveName(gameTitle), autoSync);
        isOfflineSimulation = offlineFolder is not null;
        saveManager = new(offlineFolder ?? "");
        saveManager.DataLoaded += OnCloudDataLoaded;
        saveManager.DataSaved += OnCloudDataSaved;
        saveManager.Error += OnCloudDataError;
        Subscribe();
        if (loadDataImmediately)
            Load();
        else
            OnCloudDataLoaded("");
    }

    PlayerSaveEntity Player => saveEntities.PlayerSave;

    SettingsSaveEntity Settings => saveEntities.SettingsSave;

    /// <summary>Of the slot. What lies under a name is found by no other, so an odd word stays, and so does one that some share.</summary>
    public static string GetSaveName(GameTitle gameTitle) => gameTitle switch
    {
        Valdrun => "Tadrel",
        Unspecified or Altrevon or Grombel => "Game",
        _ => Enum.IsDefined(gameTitle) ? gameTitle.ToString() : "Game",
    };

    public void Load() => saveManager.Load(saveName, isOfflineSimulation);

    public void SetIsDirty() => saveTimer.Run(SAVE_INTERVAL);

    public void Save(bool force)
    {
        if (force)
            SaveCloudData();
        else
            SetIsDirty();
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (!saveTimer.TryFinish())
            return;
        if (saveManager.IsLoading)
            SetIsDirty();
        else
            SaveCloudData();
    }

    public void Deinitialize()
    {
        if (!autoSync)
            return;
        Unsubscribe();
        ServiceLocator.SendMessage(MessageID.Cloud.Deactivated, this);
    }

    void Subscribe()
    {
        if (autoSync)
            ServiceLocator.SubscribeMessage(MessageID.Cloud.SynchronizeData, this, OnSynchronizeCloud);
    }

    void Unsubscribe() => ServiceLocator.UnsubscribeMessage(MessageID.Cloud.SynchronizeData, this, OnSynchronizeCloud);

    void OnSynchronizeCloud(object? sender, object? data) => SetIsDirty();

    void SaveCloudData()
    {
        var cloudSave = new CloudSave { Name = saveName, Player = EntityValues.Of(Player), Settings = EntityValues.Of(Settings) };
        saveManager.Save(saveName, RecordJson.Write(cloudSave), isOfflineSimulation);
    }

    void OnCloudDataLoaded(string text)
    {
        if (text == "")
            SetIsDirty();
        var cloudSave = RecordJson.Read<CloudSave>(text);
        if (cloudSave is not null)
            TakeOver(cloudSave);
        ServiceLocator.SendMessage(MessageID.Cloud.DataLoaded, this, cloudSave is not null);
    }

    /// <summary>What was never in this cloud is merged with what is there; from then on the cloud is right.</summary>
    void TakeOver(CloudSave cloudSave)
    {
        if (Settings.cloudDataMerged)
        {
            cloudSave.Player.GiveTo(Player);
            cloudSave.Settings.GiveTo(Settings);
        }
        else
        {
            Merge(cloudSave);
            SetIsDirty();
        }
        Settings.cloudDataMerged = true;
        // Whoever sees them saved may ask for the cloud to be written, which has just been read.
        Unsubscribe();
        Player.Save();
        Settings.Save();
        Subscribe();
    }

    void Merge(CloudSave cloudSave)
    {
        const string Aside = "Cloud";
        var player = new PlayerSaveEntity(Aside, "player", GameConfigProvider.Instance.GameConfig);
        var settings = new SettingsSaveEntity(Aside, "settings");
        cloudSave.Player.GiveTo(player);
        cloudSave.Settings.GiveTo(settings);
        Player.MergeCloudData(player);
        Settings.MergeCloudData(settings);
        foreach (var key in Preferences.KeysWithPrefix(Aside + ">"))
            Preferences.Delete(key);
    }

    /// <summary>Now the cloud holds what is here. To merge the two later would double the money.</summary>
    void OnCloudDataSaved()
    {
        if (Settings.cloudDataMerged)
            return;
        Settings.cloudDataMerged = true;
        Settings.Save();
    }

    void OnCloudDataError(string error)
    {
        if (error != "")
            ServiceLocator.SendMessage(MessageID.Game.Message, this, error);
    }
}
