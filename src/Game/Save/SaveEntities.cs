namespace App.Save;

/// <summary>
/// A scene's saved progress, loaded when first asked for. Every scene has its own: what was changed and not saved ends
/// with the scene.
/// </summary>
[CreationOrder(WakeOrder.Saves)]
public sealed class SaveEntities : Component, IConfirmViewContext
{
    const string RootKeyPrefix = "SaveRoot";

    Roots? roots;

    public PlayerSaveEntity PlayerSave => Loaded.Player;

    /// <summary>Shared by all editions on the device.</summary>
    public SettingsSaveEntity SettingsSave => Loaded.Settings;

    public HistorySaveEntity HistorySave => Loaded.History;

    public DancingMinigameSaveEntity DancingMinigameSave => Loaded.Dancing;

    public AirTracksMinigameSaveEntity AirTracksMinigameSaveEntity => Loaded.AirTracks;

    public PrisonFightSaveEntity PrisonFightMinigameSaveEntity => Loaded.PrisonFight;

    string IConfirmViewContext.Description => LocalizationManager.GetLocalizedText(1022);
    int IConfirmViewContext.ConfirmTextID => 1023;
    int IConfirmViewContext.RefuseTextID => 3002;

    /// <summary>None: cloud saving is switched off.</summary>
    public CloudSaveSynchronizer? CloudSynchronizer { get; set; }

    Roots Loaded => roots ?? Init();

    /// <summary>The first two editions came before progress was kept apart, so they share it.</summary>
    public static string GetRootKey(GameTitle edition) =>
        RootKeyPrefix + (edition > GameTitle.Valdrun && Enum.IsDefined(edition) ? edition.ToString() : "");

    /// <summary>The player's options before there is a scene with progress of its own.</summary>
    public static SettingsSaveEntity ReadSettings()
    {
        var settings = NewSettings();
        settings.Load();
        return settings;
    }

    public void Dump()
    {
        foreach (var root in Loaded.All)
            root.Dump();
    }

    /// <summary>There is no cloud to save to.</summary>
    public bool ActivateCloudSave(bool activate) => false;

    public void TryRequestCloudSavePermission() { }

    public void InitializeCloudSaves(bool loadDataImmediately) { }

    void IConfirmViewContext.OnClose(bool isAccept)
    {
        if (!isAccept)
            return;
        SettingsSave.cloudSaveEnabled = true;
        SettingsSave.Save();
    }

    protected override void OnCreated() => _ = Loaded;

    static SettingsSaveEntity NewSettings() => new(RootKeyPrefix, "settingsSave");

    protected override void OnFrame() => CloudSynchronizer?.Update();

    Roots Init()
    {
        var config = GameConfigProvider.Instance.GameConfig;
        var key = GetRootKey(config.GameTitle);
        roots = new Roots(
            new(key, "playerSave", config),
            NewSettings(),
            new(key, "historySave"),
            new(key, "dancingMinigameSave"),
            new(key, "airTracksMinigameSave"),
            new(key, "prisonFight"));
        foreach (var root in roots.All)
            root.Load();
        return roots;
    }

    sealed record Roots(
        PlayerSaveEntity Player,
        SettingsSaveEntity Settings,
        HistorySaveEntity History,
        DancingMinigameSaveEntity Dancing,
        AirTracksMinigameSaveEntity AirTracks,
        PrisonFightSaveEntity PrisonFight)
    {
        public AbstractSaveEntity[] All => [Player, Settings, History, Dancing, AirTracks, PrisonFight];
    }
}
