/*
 * Runs the skills screen, where the hero spends skill points, resets skills and assigns powers to
 * his buttons. The first OnShow builds one row per configured skill; RefreshAll then copies the
 * player's state into the view, and ShowTab filters the rows and selects the first that fits. Row
 * events lead to OnSkillSelected and OnSkillUpgrade, view actions to the other handlers. Pressing
 * a power button stores its slot and opens a nested selection view with this controller as
 * context, which answers through GetAbilityData and Select.
 */
using System.Text;

namespace App.GUI;

/// <summary>Where the hero learns: his skills, the next levels, and the powers on his buttons.</summary>
public sealed class SkillsViewController : BaseController<SkillsView>, IAbilitySelectionContext
{
    const int CurrentLevelText = 4110, NextLevelText = 4111, UnlocksText = 300088;

    /// <summary>A row, and where the rows go.</summary>
    public SkillItemControl template = null!;
    public SceneObject list = null!;

    /// <summary>
    /// Filled on the first fresh show and kept for later ones; the tabs merely switch these rows on
    /// and off.
    /// </summary>
    readonly List<SkillItemControl> items = new(8);
    readonly StringBuilder strBuilder = new();
    SkillItemControl? selectedItem;
    /// <summary>
    /// The slot whose power is being chosen. It is set before the nested view opens, read by
    /// Select, and cleared once OnShow has given it the focus back.
    /// </summary>
    AbilitySlotControl? lastSelectedControl;

    static PlayerAgent Player => ServiceLocator.GetPlayerModel().Agent!;

    static PlayerSaveEntity Saves => Player.Saves;

    static SkillsManager Skills => Player.SkillsManager;

    /// <summary>
    /// Adds to the caller's list without clearing it. Several skills may share one abilityID, so an
    /// ID already listed is skipped and the first skill gives the name.
    /// </summary>
    public void GetAbilityData(List<AbilityData> list)
    {
        foreach (var skill in Skills.Skills)
            if (skill.Settings.isAbility && !list.Exists(known => known.AbilityID == skill.Settings.abilityID))
                list.Add(new(skill.Settings.abilityID, SettingsManager.AbilitySettings[skill.Settings.abilityID]?.icon,
                    LocalizationManager.GetLocalizedText(skill.Settings.nameID)));
    }

    /// <summary>
    /// Without a remembered slot nothing is assigned, and the icons are just redrawn.
    /// </summary>
    public void Select(string abilityID)
    {
        if (lastSelectedControl.Exists())
            Player.AbilityManager.OrNull()?.SetAbility(abilityID, lastSelectedControl.Index);
        RefreshSlots();
    }

    protected override void OnInitialize()
    {
        view.Close = OnClose;
        view.ResetSkills = OnResetSkills;
        view.SkillsTabSelected = OnSkillsTabSelected;
        view.AbilitiesTabSelected = OnAbilitiesTabSelected;
        view.OnAbilitySelected = OnAbilitySelected;
    }

    protected override void OnShow(bool resume)
    {
        if (!resume && items.Count == 0)
            foreach (var preset in GameConfigProvider.Instance.GameConfig.Skills.skills)
                MakeRow(SettingsManager.SkillSettings[preset.skillID]!);
        ShowExperience();
        RefreshAll();
        // A fresh show starts on the skills tab. A resume keeps tab and selection and puts the
        // focus back on the slot that was pressed.
        if (!resume)
            OnSkillsTabSelected();
        else if (lastSelectedControl.Exists())
            Selection.Select(lastSelectedControl.Object);
        lastSelectedControl = null;
    }

    /// <summary>Whoever comes back from putting a power on a button finds the list as he left it.</summary>
    protected override void OnHide(bool suspend) =>
        list.FindAbove<ScrollView>()!.FindBelow<AutomaticScrollToTop>(includeInactive: true)!.Enabled = !suspend;

    void MakeRow(SkillSettingsItem skill)
    {
        var row = template.Instantiate(list);
        row.Initialize(skill, LocalizationManager.GetLocalizedText(skill.nameID));
        row.Selected += OnSkillSelected;
        row.Upgrade += OnSkillUpgrade;
        row.Object.Active = true;
        items.Add(row);
    }

    /// <summary>
    /// Progress is the share of the present level already covered: if this level began at 200 and
    /// the next begins at 300, 250 experience gives 0.5.
    /// </summary>
    void ShowExperience()
    {
        var experience = Player.ExperienceManager;
        var (from, to) =
            (ExperienceManager.GetMinExperienceForLevel(experience.Level),
                ExperienceManager.GetMinExperienceForLevel(experience.Level + 1));
        (view.LevelCurrent.Value, view.LevelNext.Value) = (experience.Level, experience.Level + 1);
        view.Progress.Value = Maths.InverseLerp(from, to, experience.Experience);
    }

    void RefreshAll()
    {
        var cost = SettingsManager.GameSettings.GetSkillsResetCost(Saves.skillResetHistory);
        (view.ResetCost.Value, view.CanResetSkills.Value) = (cost, Saves.score >= cost);
        view.IsAnythingToForget.Value = Skills.CanReset;
        view.SkillPoints.Value = Saves.skillPoints;
        RefreshSlots();
        // A skill without a save counts as level 0, so its row still gets a level and an upgrade
        // state.
        foreach (var row in items)
            (row.Level, row.CanUpgrade) = (Skills.GetSkillSave(row.ID)?.Level ?? 0, Skills.CanUpgrade(row.ID));
        if (selectedItem.Exists())
            view.AttributesDescription.Value = DescribeLevels(selectedItem.Settings);
    }

    /// <summary>
    /// Slots and active abilities are matched by index, so there must be at least as many abilities
    /// entries as slots. An empty entry, or a missing ability manager, clears the icon.
    /// </summary>
    void RefreshSlots()
    {
        var powers = Player.AbilityManager.OrNull()?.ActiveAbilities;
        for (var i = 0; i < view.AbilitySlots.Count; i++)
            view.AbilitySlots[i].Icon = powers?[i].OrNull()?.Settings.icon;
    }

    void OnSkillsTabSelected() => ShowTab(abilities: false);

    void OnAbilitiesTabSelected() => ShowTab(abilities: true);

    void ShowTab(bool abilities)
    {
        (view.IsTabSkillsSelected.Value, view.IsTabAbilitiesSelected.Value) = (!abilities, abilities);
        foreach (var row in items)
            row.Object.Active = row.Settings.isAbility == abilities;
        list.FindAbove<ScrollView>().OrNull()?.Position = new(0, 1);
        // Goes by the Active flags set in the loop above, so it has to come after it. If the tab
        // has no rows, the earlier selection stays.
        items.Find(static row => row.Object.Active).OrNull()?.Select();
    }

    void OnSkillSelected(SkillItemControl row)
    {
        // Remembered so that RefreshAll can rewrite the level texts after an upgrade or a reset.
        selectedItem = row;
        view.Icon.Value = row.Settings.icon;
        view.Name.Value = LocalizationManager.GetLocalizedText(row.Settings.nameID);
        view.Description.Value = LocalizationManager.GetLocalizedText(row.Settings.descriptionID);
        view.AttributesDescription.Value = DescribeLevels(row.Settings);
        foreach (var other in items)
            other.Mark(other == row);
    }

    void OnSkillUpgrade(SkillItemControl row)
    {
        if (Skills.TryUpgrade(row.ID, out var skill) && skill.Settings.isAbility)
            PutOnFreeButton(skill.Settings.abilityID);
        RefreshAll();
    }

    /// <summary>
    /// Leaves the buttons alone if the power is already on one, as when it is upgraded again.
    /// Otherwise it takes the first empty place: with places 0 and 2 taken, that is 1. When all are
    /// full FindIndex gives -1 and nothing is replaced.
    /// </summary>
    static void PutOnFreeButton(string abilityID)
    {
        if (Player.AbilityManager.OrNull() is not { } powers
            || powers.ActiveAbilities.Exists(power => power.OrNull()?.Settings.id == abilityID))
            return;
        var free = powers.ActiveAbilities.FindIndex(static power => !power.Exists());
        if (free >= 0)
            powers.SetAbility(abilityID, free);
    }

    /// <summary>What it gives now, and what one more point would give.</summary>
    string DescribeLevels(SkillSettingsItem skill)
    {
        // An unlearned skill counts as level 0, so the two parts then describe levels 0 and 1.
        var level = Skills.GetSkill(skill.ID)?.Level ?? 0;
        strBuilder.Clear();
        Describe(CurrentLevelText, skill.GetAttributesData(level));
        Describe(NextLevelText, skill.GetAttributesData(level + 1));
        return strBuilder.ToString().TrimEnd();
    }

    /// <summary>
    /// Appends to the shared builder, which DescribeLevels clears first. Null leaves out the
    /// heading too, while an empty array keeps it. A percentual change of 5 ends in "+5 %"; one of
    /// -2 brings its own minus sign.
    /// </summary>
    void Describe(int heading, AttributeData[]? changes)
    {
        if (changes is null)
            return;
        strBuilder.Append(LocalizationManager.GetLocalizedText(heading)).Append('\n');
        // The first level of a power only makes it the hero's own.
        if (changes.Length == 0)
            strBuilder.Append(LocalizationManager.GetLocalizedText(UnlocksText)).Append('\n');
        foreach (var change in changes)
            strBuilder.Append(
                $"{LocalizationManager.GetEnumText(change.Attribute)}  {(change.Value > 0 ? "+" : "")}{change.Value} {(change.IsPercentual ? "%" : "")}\n");
        strBuilder.Append('\n');
    }

    void OnResetSkills()
    {
        // Checked before paying, so that no money goes when there is nothing to reset.
        if (!Skills.CanReset)
            return;
        var sounds = SettingsManager.SoundSettings.ShopSettings;
        var cost = SettingsManager.GameSettings.GetSkillsResetCost(Saves.skillResetHistory);
        if (!Saves.Pay(cost, autoSave: false))
        {
            Play(sounds.NoMoney);
            return;
        }
        // The cost depends on this count, so it rises after the payment; RefreshAll then shows the
        // price of the following reset.
        Saves.skillResetHistory++;
        Skills.ResetSkills();
        RefreshAll();
        Play(sounds.Buy);
    }

    static void Play(AudioClip? clip) => ServiceLocator.Get<CameraSounds>().OrNull()?.PlayOneShot(clip);

    void OnAbilitySelected(AbilitySlotControl slot)
    {
        lastSelectedControl = slot;
        viewsManager.ShowNestedView(PanelType.AbilitySelection, this);
    }

    void OnClose()
    {
        // With no selection, RefreshAll skips the level texts on the next show until ShowTab
        // selects a row.
        selectedItem = null;
        viewsManager.ShowLastGameplayView();
    }

    /// <summary>A power that can be put on a button.</summary>
    public sealed record AbilityData(string AbilityID, Picture? Icon, string Name);
}
