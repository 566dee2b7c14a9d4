/*
 * Holds what the skills screen shows as variables, and binds them in OnInitialize to labels,
 * buttons and images, so whoever sets a value needn't touch the controls. Presses run the actions
 * in the properties, and the ability slots report through OnAbilitySelected. The icon has no
 * binding: OnRefresh draws it when its variable is dirty.
 */
namespace App.GUI;

/// <summary>What the hero has learned, what he could learn next, and which powers are on his buttons.</summary>
public sealed class SkillsView : BaseView
{
    public static readonly Color Chosen = UiStyle.Good;

    public readonly StringVar Name = new(), Description = new(), AttributesDescription = new();
    public readonly IntVar SkillPoints = new(), LevelCurrent = new(), LevelNext = new(), ResetCost = new();

    /// <summary>From this level to the next, 0 to 1.</summary>
    public readonly FloatVar Progress = new();
    public readonly ObjectVar<Picture> Icon = new();
    public readonly BoolVar IsTabSkillsSelected = new(), IsTabAbilitiesSelected = new(), CanResetSkills = new(), IsAnythingToForget = new();

    public Button? buttonClose, buttonResetSkills, buttonTabSkills, buttonTabAbilities;
    public Label? textName, textDescription, textAttributesDescription, textSkillPoints, textLevelCurrent, textLevelNext, textResetCost;
    public Image? skillImage, imageProgress;
    public SceneObject abilitiesContainer = null!;

    /// <summary>
    /// The look of a tab that isn't chosen, used for both tabs.
    /// </summary>
    Color colorTabNormal;

    public Action? Close { get; set; }

    public Action? ResetSkills { get; set; }

    public Action? SkillsTabSelected { get; set; }

    public Action? AbilitiesTabSelected { get; set; }

    public Action<AbilitySlotControl>? OnAbilitySelected { get; set; }

    /// <summary>One for each power that can be ready.</summary>
    public List<AbilitySlotControl> AbilitySlots { get; } = new(AbilitySettings.MaxAbilities);

    public override PanelType GetViewType() => PanelType.Skills;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        // The slots come from the scene, hidden ones too, and their place in the list becomes
        // their index, so their order matters. MaxAbilities only sets the list's first capacity
        // and doesn't limit how many are found.
        abilitiesContainer.FindAllBelow(AbilitySlots, includeInactive: true);
        for (var i = 0; i < AbilitySlots.Count; i++)
            AbilitySlots[i].Initialize(i, slot => OnAbilitySelected?.Invoke(slot));
        // Read before the tab bindings below, because MarkTab paints over this colour. Without the
        // button or its image it is the default colour.
        colorTabNormal = buttonTabAbilities.OrNull()?.Find<Image>().OrNull()?.color ?? default;
        Bind(buttonClose, () => Close);
        Bind(buttonResetSkills, () => ResetSkills);
        Bind(buttonTabSkills, () => SkillsTabSelected);
        Bind(buttonTabAbilities, () => AbilitiesTabSelected);
        Bind(textName, Name);
        Bind(textDescription, Description);
        Bind(textAttributesDescription, AttributesDescription);
        Bind(textSkillPoints, SkillPoints);
        Bind(textLevelCurrent, LevelCurrent);
        Bind(textLevelNext, LevelNext);
        // The share is passed on as it is, so keeping it within 0 to 1 is up to whoever sets it;
        // 0.25 fills a quarter.
        Bind(Progress, share => imageProgress!.fillAmount = share);
        Bind(IsTabSkillsSelected, isSelected => MarkTab(buttonTabSkills, isSelected));
        Bind(IsTabAbilitiesSelected, isSelected => MarkTab(buttonTabAbilities, isSelected));
        Bind(ResetCost, cost => textResetCost!.text = $"${cost}");
        Bind(IsAnythingToForget, isAnything => buttonResetSkills!.interactable = isAnything);
        // This only colours the cost. The button depends on IsAnythingToForget alone, so
        // ResetSkills can be called while CanResetSkills is false.
        Bind(CanResetSkills, canReset => textResetCost!.color = canReset ? Chosen : UiStyle.Danger);
    }

    protected override void OnRefresh(bool force)
    {
        // Without a picture the image is switched off as well, and comes back with the next
        // picture.
        if (VarIsDirty(Icon))
            (skillImage!.picture, skillImage.Enabled) = (Icon.Value, Icon.Value is not null);
    }

    /// <summary>
    /// Writes a number into a label as plain digits. The label may be declared nullable, but must
    /// be there when a value arrives.
    /// </summary>
    void Bind(Label? label, IntVar number) => Bind(number, (int value) => label!.text = value.ToString());

    /// <summary>
    /// The tab needs an Image that Find can reach, as neither it nor the button is checked for
    /// null.
    /// </summary>
    void MarkTab(Button? tab, bool isSelected) => tab!.Find<Image>()!.color = isSelected ? Chosen : colorTabNormal;
}
