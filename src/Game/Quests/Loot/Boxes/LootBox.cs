using System.Collections;

namespace App.Quests;

/// <summary>A box on show: it pops up, is looked at, and opens.</summary>
public sealed class LootBox : LootSystemEffectProvider
{
    /// <summary>The box that it is when the player owns none of its rarity.</summary>
    [SettingsID(typeof(LootBoxSettingsAsset))] public string lootBoxID = "";
    public LootBoxModel? model;
    public RarityType rarityType;

    /// <summary>From where it is looked at.</summary>
    public Transform? cameraShopPosition;

    readonly ILootGenerator lootGenerator = new RandomDropLootGenerator();
    LootBoxActionType currentActionType;
    Vector3 originalScale, startPosition;
    bool isInitialized;
    TimedStep step;

    public string LootBoxID => lootBoxID;

    /// <summary>What it is sold or opened as.</summary>
    public ILootBoxSettingsItem? LootBoxSettings { get; set; }

    /// <summary>The player's own box for which it stands.</summary>
    public LootBoxSaveData? CurrentLootBoxSaveData { get; set; }

    /// <summary>Gives what was in it; nothing when it can't be opened, and then it isn't used up.</summary>
    public List<ILootTableItem>? Open()
    {
        if (!isInitialized)
        {
            Log.Error("Is not initialized.");
            return null;
        }
        if (LootBoxSettings?.LootTable is null)
        {
            Log.Error($"The loot box '{CurrentLootBoxSaveData?.lootBoxID ?? lootBoxID}' has no table in the catalogue; it stays shut.");
            return null;
        }
        model.OrNull()?.PlayOpenAnimation();
        SetActionType(LootBoxActionType.Opening);
        return lootGenerator.GetLoots(LootBoxSettings, isTestMode: false);
    }

    public void Spawn() => SetActionType(LootBoxActionType.Spawning);

    /// <summary>Back at its place, shut and not to be seen yet.</summary>
    public void Restart()
    {
        Object.Active = true;
        step.Break();
        ClearParticles(force: true);
        Transform.LocalScale = Vector3.Zero;
        Transform.Position = startPosition;
        model.OrNull()?.Restart();
        SetActionType(LootBoxActionType.Restart);
        LootBoxSettings = SettingsManager.LootBoxSettings[lootBoxID];
    }

    public void ChangeSettings(LootBoxSaveData owned)
    {
        CurrentLootBoxSaveData = owned;
        LootBoxSettings = SettingsManager.LootBoxSettings[owned.lootBoxID];
    }

    public void Active(CameraManager cameraManager) => cameraManager.SetLootCamera(cameraShopPosition);

    public void SetActionType(LootBoxActionType action) => currentActionType = action;

    protected override void OnFirstFrame()
    {
        (originalScale, startPosition) = (Transform.LocalScale, Transform.Position);
        LootBoxSettings = SettingsManager.LootBoxSettings[lootBoxID];
        RarityType = rarityType;
        // In the vault it stays unseen until the manager there lets it pop up.
        if (SceneHelper.GetActiveSceneType() != SceneType.LootScene)
            SetActionType(LootBoxActionType.Default);
        isInitialized = true;
    }

    protected override void OnFrame()
    {
        if (currentActionType == LootBoxActionType.Invisible)
            Transform.LocalScale = Vector3.Zero;
        else if (currentActionType == LootBoxActionType.Spawned)
            ClearParticles(force: false);
        else if (step.IsDone && GetStep() is { } next)
            step.Begin(this, next);
    }

    protected override void OnDisabled() => ClearParticles(force: true);

    IEnumerator? GetStep() => currentActionType switch
    {
        LootBoxActionType.Spawning => Play(LootBoxActionType.Spawned, () => Transform.LocalScale = originalScale),
        LootBoxActionType.Opening => Play(LootBoxActionType.Opened),
        LootBoxActionType.Opened => Play(LootBoxActionType.Default),
        _ => null,
    };

    IEnumerator Play(LootBoxActionType next, Action? onBegun = null)
    {
        yield return PlayEffect(currentActionType, onBegun);
        SetActionType(next);
    }
}
