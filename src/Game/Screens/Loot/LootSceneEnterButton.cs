namespace App.GUI;

using App.GUI.Effects;

/// <summary>
/// Leads into the loot room from wherever the player is. It shows the best box that waits for him or that he could buy, and pulses
/// when there is a new one.
/// </summary>
public sealed class LootSceneEnterButton : Component, IPointerClick
{
    public LootBoxTextures textures = null!;
    public Image face = null!;

    const int BoxesArrivedText = 4114;

    /// <summary>From the first boxes, or the end of an errand, to the question whether to open them.</summary>
    const float SecondsToQuestion = 2;

    /// <summary>Metres from which somebody who comes to fight is there before the question is answered.</summary>
    const float FightDistance = 25;

    readonly DurationTimer receiveBoxTimer = new();
    readonly List<LootBoxPrice> lootBoxPrices = new(4);
    UIScaleEffect pulse = null!;
    LootRoomQuestion question = null!;
    ViewsManager views = null!;
    PlayerSaveEntity playerSave = null!;
    LootRewardStartUpChecker? firstBoxes;
    LootBoxPrice? shown;
    int ownedBoxes;
    bool isStartInitialize;

    /// <summary>From the first step to its door until the last one away from it.</summary>
    static bool UsesVehicle => (ServiceLocator.GetPlayerModel().PlayerMonitor.OrNull()?.GetVehicle()).Exists();

    static bool IsDown => ServiceLocator.Get<PlayerRespawner>().OrNull()?.IsPlayerDown == true;

    /// <summary>His next jump or blow would be the answer.</summary>
    static bool IsOnTheMove =>
        InputUtils.Joystick.GetAxes() != Vector2.Zero || InputUtils.Jump.IsPressed || InputUtils.Attack.IsPressed;

    /// <summary>Death and arrest come first.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (!IsDown)
            question.Ask(LootRoomQuestion.PlainText);
    }

    protected override void OnCreated()
    {
        pulse = Find<UIScaleEffect>()!;
        question = new(FindBelow<ImmediateEnterTriggerZone>()!, pulse.Deactivate);
    }

    protected override void OnFrame()
    {
        // Whoever gives the first boxes is ready after the first frame has begun.
        if (!isStartInitialize)
            Initialize();
        // Whatever was going on, he catches his breath first.
        if (receiveBoxTimer.Running() && (IsBusy() || receiveBoxTimer.Done() && IsFoughtWith()))
            receiveBoxTimer.Run(SecondsToQuestion);
        if (receiveBoxTimer.TryFinish())
            question.Ask(BoxesArrivedText, comesByItself: true);
    }

    /// <summary>
    /// Nobody is disturbed at the wheel, when he has just died, or with the police or a boss after him. Whoever has done something for
    /// somebody reads about that first, and a new hero follows whoever calls him. At a car's door he presses a key that would answer.
    /// </summary>
    bool IsBusy() => UsesVehicle || IsOnTheMove || !views.CompareActiveViewType(PanelType.Game)
        || ServiceLocator.Get<QuestManager>().OrNull() is { } quests
            && (quests.CurrentQuest.OrNull() is { } quest && (quest.HasBegun || playerSave.experience == 0) || quests.IsEndOnShow)
        || IsDown
        || ServiceLocator.Get<CrimeManager>().OrNull()?.StarCount > 0
        || ServiceLocator.Get<BossManager>().OrNull()?.IsNear == true;

    /// <summary>Somebody is after him with his fists, or he has just been hurt.</summary>
    static bool IsFoughtWith()
    {
        var hero = ServiceLocator.GetPlayerModel();
        return hero.Health.OrNull()?.AttackedRecently(SecondsToQuestion) == true || World.FindAll<FightAIModule>().Exists(
            module => module.Enabled && Vector3.Distance(module.ComponentsRoot.Position, hero.Transform!.Position) < FightDistance);
    }

    protected override void OnDestroyed()
    {
        if (!isStartInitialize)
            return;
        playerSave.OnSave -= OnPlayerSaved;
        firstBoxes?.OnExecuted -= OnFirstBoxes;
    }

    void Initialize()
    {
        isStartInitialize = true;
        views = ServiceLocator.Get<ViewsManager>(showError: true)!;
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        playerSave.OnSave += OnPlayerSaved;
        firstBoxes = ServiceLocator.Get<StartUpCheckerService>().OrNull()?.GetStartUpChecker<LootRewardStartUpChecker>();
        firstBoxes?.OnExecuted += OnFirstBoxes;
        foreach (var box in SettingsManager.LootBoxSettings.items)
            if (box.BoxByUse == BoxByUse.Shop)
                lootBoxPrices.Add(new(textures.GetLootBoxTexture(box.Rarity), box.Price));
        ShowBox();
    }

    void ShowBox()
    {
        var (chosen, owned) = (ChooseBox(), playerSave.lootSystemSaveEntity.Record.ownedLootBoxesSaveData.boxes.Count);
        var hasNew = owned > ownedBoxes;
        ownedBoxes = owned;
        if (chosen == shown && !hasNew)
            return;
        shown = chosen;
        if (chosen is not { LootBoxTextureByType: { } look })
            return;
        face.picture = look.Texture;
        if (!chosen.IsDefaultBox)
            pulse.Activate(isActiveCountRepeat: true);
    }

    /// <summary>His best one; else the dearest that he can pay; else a common one.</summary>
    LootBoxPrice? ChooseBox()
    {
        if (playerSave.lootSystemSaveEntity.Record.ownedLootBoxesSaveData.GetTopBox() is { } owned)
            return Find(owned.rarityType);
        var affordable = lootBoxPrices.FindAll(box => box.Price <= playerSave.score);
        return affordable.Count > 0 ? affordable.FindLast(box => box.Price == affordable.Max(static other => other.Price))
            : Find(RarityType.Common) is { } common ? common with { IsDefaultBox = true } : null;
    }

    LootBoxPrice? Find(RarityType rarity) => lootBoxPrices.FindLast(box => box.LootBoxTextureByType?.RarityType == rarity);

    void OnPlayerSaved(AbstractSaveEntity save) => ShowBox();

    void OnFirstBoxes(object? sender, EventArgs e)
    {
        ShowBox();
        receiveBoxTimer.Run(SecondsToQuestion);
    }
}
