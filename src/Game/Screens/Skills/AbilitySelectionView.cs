/*
 * Shows the powers in Abilities as rows and reports the id of the chosen one through Selected.
 * Rows are reused from show to show, and get their data anew in OnShow. Abilities must therefore
 * be filled before OnShow runs.
 */
namespace App.GUI;

/// <summary>The learned powers, to put one of them on a button.</summary>
public sealed class AbilitySelectionView : BaseView
{
    public AbilityItemControl template = null!;
    public SceneObject list = null!;
    public SceneObject? textEmptyMessage;
    public Button? buttonClose;

    readonly List<AbilityItemControl> items = new(4);

    public IReadOnlyList<SkillsViewController.AbilityData> Abilities { get; set; } = [];

    public Action<string>? Selected { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.AbilitySelection;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize() => Bind(buttonClose, () => Close);

    protected override void OnShow(bool resume)
    {
        // Rows are added but not removed: after five powers, a list of three leaves two rows empty
        // and hidden.
        while (items.Count < Abilities.Count)
        {
            var row = template.Instantiate(list);
            // The id is read when pressed, because a reused row may hold another power by then.
            row.Initialize(chosen => Selected?.Invoke(chosen.Data!.AbilityID));
            items.Add(row);
        }
        for (var i = 0; i < items.Count; i++)
        {
            items[i].Data = i < Abilities.Count ? Abilities[i] : null;
            items[i].Object.Active = i < Abilities.Count;
        }
        textEmptyMessage.SetActiveSafe(Abilities.Count == 0);
        if (Abilities.Count > 0)
            Selection.Select(items[0].Object);
    }
}
