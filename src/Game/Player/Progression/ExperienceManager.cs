namespace App.RPG;

/// <summary>Pays experience for what the hero does and lifts him from level to level. Levels are never lost.</summary>
public sealed class ExperienceManager : IAgentComponent
{
    PlayerAgent owner = null!;
    ExperienceSettings settings = null!;

    /// <summary>Counted from 0.</summary>
    int level;

    public int Experience => owner.Saves.experience;

    /// <summary>As players see it, the first being 1.</summary>
    public int Level => level + 1;

    static long ExpPerLevel => Math.Max(1, SettingsManager.GameSettings.PlayerExpSettings.ExpPerLevel);

    /// <summary>All the experience that a level needs, as players count levels.</summary>
    public static int GetMinExperienceForLevel(int forLevel) => GetMinExperienceForLevel_Internal(forLevel - 1);

    /// <summary>The same, with levels counted from 0. Each needs one step more than the one before.</summary>
    public static int GetMinExperienceForLevel_Internal(int forLevel) => (int)Math.Min(int.MaxValue, Threshold(forLevel));

    /// <summary>The level, counted from 0.</summary>
    public static int GetLevelFromExperience(int gainedExperience)
    {
        if (gainedExperience < 0)
            return -1;
        // The root comes close; the whole numbers decide.
        var found = (long)((Math.Sqrt(1 + 8.0 * gainedExperience / ExpPerLevel) - 1) / 2);
        while (Threshold(found) > gainedExperience)
            found--;
        while (Threshold(found + 1) <= gainedExperience)
            found++;
        return (int)found;
    }

    public static int GetItemBoughtExperience(int price) =>
        (int)(SettingsManager.GameSettings.PlayerExpSettings.ExpPerOneMoneySpent * price);

    /// <summary>For places where the hero isn't about: the levels bring their points all the same.</summary>
    public static void Book(PlayerSaveEntity save, int experience)
    {
        var before = GetLevelFromExperience(save.experience);
        save.experience = save.experience.PlusSaturated(experience);
        var levels = Math.Max(0, GetLevelFromExperience(save.experience) - before);
        save.skillPoints = save.skillPoints.PlusSaturated(levels * SettingsManager.GameSettings.PlayerExpSettings.SkillPointsPerLevel);
        save.Save();
        if (levels > 0)
            ServiceLocator.SendMessage(MessageID.Player.LevelUp, save, before + levels + 1);
    }

    public void Initialize(Agent owner)
    {
        this.owner = (PlayerAgent)owner;
        settings = SettingsManager.GameSettings.PlayerExpSettings;
        if (Experience < 0)
        {
            Log.Warning($"The saved experience is {Experience}; the hero begins with none.");
            this.owner.Saves.experience = 0;
        }
        level = GetLevelFromExperience(Experience);
        Hear<int>(MessageID.Shop.ItemBought, AddItemBoughtExperience);
        Hear<int>(MessageID.Shop.ItemUpgraded, AddItemBoughtExperience);
        ServiceLocator.SubscribeMessage(MessageID.Agent.Died, this, OnAgentDied);
        Hear<QuestSettingsItem>(MessageID.Quest.Completed, quest => AddMoneyEarnedExperience(quest.FinishReward.Amount));
        Hear<int>(MessageID.Job.Completed, AddMoneyEarnedExperience);
        Hear<int>(MessageID.Reward.HackingRewardGained, AddMoneyEarnedExperience);
    }

    public void AddExperience(int experience)
    {
        owner.Saves.experience = Experience.PlusSaturated(experience);
        ServiceLocator.SendMessage(MessageID.Player.ExperienceGained, this, experience);
        var reached = GetLevelFromExperience(Experience);
        if (reached > level)
        {
            owner.Saves.skillPoints = owner.Saves.skillPoints.PlusSaturated((reached - level) * settings.SkillPointsPerLevel);
            level = reached;
            ServiceLocator.SendMessage(MessageID.Player.LevelUp, this, Level);
        }
        owner.Saves.Save();
    }

    public void AddCustomExperience(int xp) => AddExperience(xp);

    /// <summary>Nothing for a hero who is beyond it.</summary>
    public void AddExperienceToReachLevel(int toLevel)
    {
        var missing = GetMinExperienceForLevel(toLevel) - Experience;
        if (missing >= 0)
            AddExperience(missing);
    }

    public void AddItemBoughtExperience(int price) => AddExperience(GetItemBoughtExperience(price));

    public void AddMoneyEarnedExperience(int amount) => AddExperience((int)(settings.ExpPerOneMoneyEarned * amount));

    static long Threshold(long level) => level <= 0 ? 0 : ExpPerLevel * level * (level + 1) / 2;

    void OnAgentDied(object? sender, object? data)
    {
        if (data != owner)
            AddExperience((int)settings.ExpPerKill);
    }

    void Hear<T>(string message, Action<T> pay) => ServiceLocator.SubscribeMessage(message, this, (_, data) => pay((T)data!));
}
