/*
 * Adds up what accepted haircuts earn and moves the player on once a level's goals are met.
 * LoadLevel has to run with isFirst set before any result is accepted, since it fetches the save
 * that payments and levels are written to. After that, ResultAccept messages drive everything:
 * OnAcceptResult books a haircut, and CheckLevel then loads the next level or announces the end of
 * the game. LevelProgress covers the running level only.
 */
namespace App.Minigames.HairDressing;

/// <summary>Books each haircut, and leads from level to level.</summary>
public sealed class LevelManager : SalonPart, IOnStartChildsInitialize
{
    const int LevelUpText = 12001;

    public LevelProvider levelProvider = null!;
    public CustomerRequirementProvider customerRequirementProvider = null!;

    /// <summary>Else there is always another level.</summary>
    public bool isEndGameOnLastLevel = true;
    public AudioClip? levelUpClip;

    PlayerSaveEntity playerSaveEntity = null!;
    bool isGameCompleted;
    HUDLevelUpDataContext? hudLevelUpDataContext;

    public LevelSettings? LevelSettings { get; private set; }

    public LevelProgress LevelProgress { get; private set; } = new();

    public override bool IsOnStartInitialized => base.IsOnStartInitialized && IsChildsInitialized;

    /// <summary>
    /// The saved level can only be looked up once the provider is ready, so both helpers count
    /// towards this manager's own start.
    /// </summary>
    public bool IsChildsInitialized => levelProvider.IsOnStartInitialized && customerRequirementProvider.IsOnStartInitialized;

    HairDresserLevelSkillData Skill => playerSaveEntity.playerSkillSaveEntity.PlayerSkillData.hairDresserLevelSkillData;

    protected override void OnStart() =>
        ServiceLocator.SubscribeMessage(MessageID.HairDressing.ResultAccept, this, OnAcceptResult);

    public void LoadLevel(bool isFirst)
    {
        if (isFirst)
            playerSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        LevelSettings = isFirst ? levelProvider.GetLevel(Skill.levelID, isEndGameOnLastLevel, isFirst)
            : levelProvider.GetNextLevel(isEndGameOnLastLevel);
        // A new object for each level: whatever was earned beyond the goals is not carried over.
        LevelProgress = new();
        // LevelSettings is already set here, so listeners can read it from this manager as well as
        // from the message.
        ServiceLocator.SendMessage(MessageID.HairDressing.LoadLevel, this, LevelSettings);
        ServiceLocator.SendMessage(MessageID.HairDressing.ProgressDataChange, this, LevelProgress);
    }

    void OnAcceptResult(object? sender, object? data)
    {
        if (data is CompletedGameResultDataContext completed)
        {
            PayCash(completed.RewardMoney);
            ServiceLocator.SendMessage(MessageID.HairDressing.ExitGameOnCompleted, this);
        }
        else if (data is ResultViewDataContext haircut)
            Book(haircut);
    }

    /// <summary>The price is the shop's; the tip is the player's.</summary>
    void Book(ResultViewDataContext haircut)
    {
        // A haircut with a RewardMoney of 30 and a PrivateBonus of 5 brings the level 30 closer to
        // its costs, but puts only 5 into the player's save.
        LevelProgress.AddCostsEarnerd(haircut.RewardMoney);
        LevelProgress.AddLevelExp(haircut.Experience);
        LevelProgress.Check(LevelSettings!);
        PayCash(haircut.PrivateBonus);
        // Sent before CheckLevel, which may replace LevelProgress; otherwise the haircut that
        // completes a level would never show in its totals.
        ServiceLocator.SendMessage(MessageID.HairDressing.ProgressDataChange, this, LevelProgress);
        CheckLevel();
    }

    void PayCash(int amount)
    {
        // Without a tip there is nothing to earn and no save to write.
        if (amount > 0)
            playerSaveEntity.Earn(amount, autoSave: true);
    }

    /// <summary>Whoever cuts on after the last level, before he is taken home, doesn't complete it again.</summary>
    void CheckLevel()
    {
        // Both goals have to be met, and meeting them exactly is enough.
        var isReached = LevelProgress.Experience >= LevelSettings!.requiredExperience
            && LevelProgress.CostsEarned >= LevelSettings.requiredCosts;
        if (isGameCompleted || !isReached)
            return;
        ShowLevelUp();
        // Has to be read while LevelSettings is still the finished level, as LoadLevel replaces
        // it.
        isGameCompleted = isEndGameOnLastLevel && LevelSettings.IsLastLevel;
        if (isGameCompleted)
            ServiceLocator.SendMessage(MessageID.HairDressing.GameCompleted, this);
        else
            LoadLevel(isFirst: false);
        // After LoadLevel this is the new level: whoever finishes 3 and goes on to 4 has 4 saved.
        // On completing the game, it is still the last level.
        Skill.levelID = LevelSettings.levelID;
        playerSaveEntity.playerSkillSaveEntity.Save();
    }

    void ShowLevelUp()
    {
        // Made at the first level-up and used again for later ones.
        hudLevelUpDataContext ??= new(LocalizationManager.GetLocalizedText(LevelUpText));
        ServiceLocator.SendMessage(MessageID.PlayerSkillLevelUp.HairDresser, this, hudLevelUpDataContext);
        ServiceLocator.Get<CameraSounds>(showError: true).OrNull()?.PlayOneShot(levelUpClip);
    }
}
