/*
 * Turns saved skill levels into Skill objects and registers them as modifiers of the hero's
 * attributes. Initialize does so for each configured skill; afterwards TryUpgrade and ResetSkills
 * change the saved level, the registered changes and the skill points together. A Skill reads its
 * level live from its save, so it must be unregistered before that level changes and registered
 * again after. Both paths then restore the hero's health through StayAsWell.
 */
using System.Diagnostics.CodeAnalysis;

namespace App.RPG.Skills;

/// <summary>What the hero has learned, and how he learns more: each level of a skill costs one skill point.</summary>
public sealed class SkillsManager : IAgentComponent
{
    public const int SKILL_UPGRADE_COST = 1;

    PlayerAgent owner = null!;

    /// <summary>The learned ones only.</summary>
    public List<Skill> Skills { get; } = new(4);

    /// <summary>There are skill points to give back.</summary>
    public bool CanReset => Skills.Exists(skill => GetSkillSave(skill.Data.ID)!.LearnedLevels > 0);

    /// <summary>
    /// Is 0 without a Health, which StayAsWell takes as nothing to restore.
    /// </summary>
    float ShareOfHealth => owner.Health.OrNull()?.GetCurrentHealth() ?? 0;

    public void Initialize(Agent agent)
    {
        owner = (PlayerAgent)agent;
        if (owner.Saves.skillPoints < 0)
        {
            Log.Warning($"The saved skill points are {owner.Saves.skillPoints}; the hero begins with none.");
            owner.Saves.skillPoints = 0;
        }
        foreach (var preset in GameConfigProvider.Instance.GameConfig.Skills.skills)
            if (GetSkillSave(preset.skillID) is { } save)
            {
                // Comes before CreateSkill, which registers the changes of whatever level it
                // finds.
                LimitLevel(save);
                CreateSkill(save, registerAttributes: true);
            }
            else
                Log.Error($"Missing skillSave for ID {preset.skillID}");
        // Needs the finished Skills list, as it picks its candidates from there.
        TryAutoEquipActiveAbilities();
    }

    public Skill? GetSkill(string skillID) => Skills.Find(skill => skill.Settings.ID == skillID);

    public SkillSaveEntity? GetSkillSave(string skillID) => owner.Saves.skills.Find(save => save.SettingsID == skillID);

    /// <summary>
    /// With three levels in the catalogue, a skill at 2 can still rise and one at 3 can't.
    /// </summary>
    public bool CanUpgrade(string skillID) =>
        owner.Saves.skillPoints >= SKILL_UPGRADE_COST
        && GetSkillSave(skillID) is { } save
        && SettingsManager.SkillSettings[skillID] is { } settings
        && save.Level < settings.levels.Length;

    public bool TryUpgrade(string skillID, [NotNullWhen(true)] out Skill? skill)
    {
        skill = CanUpgrade(skillID) ? UpgradeSkill(GetSkillSave(skillID)!) : null;
        if (skill is null)
            return false;
        // Paid only once there is a skill to show for it; a failed upgrade costs nothing.
        owner.Saves.skillPoints -= SKILL_UPGRADE_COST;
        owner.Saves.Save();
        return true;
    }

    /// <summary>One level more, free of charge.</summary>
    public Skill? UpgradeSkill(SkillSaveEntity skillSave)
    {
        var (skill, health) = (GetSkill(skillSave.SettingsID), ShareOfHealth);
        // Still at the old level, so exactly the changes registered before are taken out. For a
        // skill not yet learned this is null and does nothing.
        owner.Attributes!.Unregister(skill);
        skillSave.UpgradeLevel();
        // A first level must be counted before this, since CreateSkill refuses level 0. It doesn't
        // register here because the Register below serves new and old skills alike; otherwise the
        // changes would count twice.
        skill ??= CreateSkill(skillSave, registerAttributes: false);
        skillSave.Save();
        owner.Attributes.Register(skill);
        StayAsWell(health);
        return skill;
    }

    /// <summary>Null for a skill that is not learned.</summary>
    public Skill? CreateSkill(ISkillData data, bool registerAttributes)
    {
        if (data.Level <= 0)
            return null;
        if (SettingsManager.SkillSettings[data.ID] is not { } settings)
        {
            Log.Error($"There is no skill '{data.ID}' in the catalogue; the hero does without it.");
            return null;
        }
        var skill = new Skill(settings, data);
        Skills.Add(skill);
        if (registerAttributes)
            owner.Attributes!.Register(skill);
        return skill;
    }

    /// <summary>Appends the powers that learned skills unlock.</summary>
    public void GetLearnedAbilities(List<AbilitySettingsItem> abilities)
    {
        foreach (var skill in Skills)
            if (PowerOf(skill) is { } power)
                abilities.Add(power);
    }

    /// <summary>Gives back all points and leaves what the edition gives for free.</summary>
    public void ResetSkills()
    {
        var (refund, health) = (0, ShareOfHealth);
        // Runs backwards so that RemoveAt doesn't shift skills still to be visited.
        for (var i = Skills.Count - 1; i >= 0; i--)
        {
            var skill = Skills[i];
            owner.Attributes!.Unregister(skill);
            // Levels are refunded one to one, which holds as long as SKILL_UPGRADE_COST is 1. A
            // free level 1 raised to 3 gives back 2 points and stays at 1.
            refund += GetSkillSave(skill.Data.ID)!.ResetLevel();
            if (skill.Data.IsAlwaysLearned)
                owner.Attributes.Register(skill);
            else
                Skills.RemoveAt(i);
        }
        StayAsWell(health);
        // Only after the loop does Skills hold just what is still learned.
        owner.AbilityManager.OrNull()?.ClearUnlearnedAbilities(Skills);
        owner.Saves.skillPoints = owner.Saves.skillPoints.PlusSaturated(refund);
        owner.Saves.Save();
    }

    /// <summary>Puts the powers that the edition gives for free into free slots.</summary>
    public void TryAutoEquipActiveAbilities()
    {
        var slots = owner.Saves.selectedAbilities;
        // Powers already in a slot are left out, so a repeated call doesn't equip them twice.
        // Passive ones are not put into slots here.
        var candidates = new Queue<string>(Skills
            .Where(skill => skill.Data.IsAlwaysLearned && PowerOf(skill) is { isPassive: false })
            .Select(skill => skill.Settings.abilityID)
            .Where(power => !slots.Contains(power)));
        if (candidates.Count == 0 || !slots.Contains(""))
            return;
        // A candidate is dequeued only for a free slot; those left over when the slots run out
        // stay unequipped.
        for (var i = 0; i < slots.Length; i++)
            if (slots[i] == "" && candidates.TryDequeue(out var power))
                slots[i] = power;
        owner.Saves.Save();
    }

    /// <summary>Whoever is unhurt is so also with more health than before, or with less.</summary>
    void StayAsWell(float share)
    {
        // The sums would otherwise wait for the next Update, and health would be reset against the
        // old ones.
        owner.Attributes!.RecalculateDirtyAttributes();
        if (share > 0)
            owner.Health.OrNull()?.ResetHealth(share);
    }

    /// <summary>A level that the skill does not have would do nothing at all.</summary>
    static void LimitLevel(SkillSaveEntity save)
    {
        // Beyond the last level GetAttributesData answers null: a saved 7 of 5 levels becomes 5. A
        // skill missing from the catalogue is left as it is, and CreateSkill reports it.
        if (SettingsManager.SkillSettings[save.SettingsID] is not { } settings || save.Level <= settings.levels.Length)
            return;
        Log.Warning($"The saved level of '{save.SettingsID}' is {save.Level}; {settings.levels.Length} is its highest.");
        save.Level = settings.levels.Length;
    }

    /// <summary>
    /// Null also when the catalogue has no such power, so callers skip the skill.
    /// </summary>
    static AbilitySettingsItem? PowerOf(Skill skill) =>
        skill.Settings.isAbility ? SettingsManager.AbilitySettings[skill.Settings.abilityID] : null;
}
