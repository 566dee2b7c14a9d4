/*
 * Shows the game's title, which MainMenuViewController sets on show, and places the gap among the
 * smaller buttons once, at initialization.
 */
namespace App.GUI;

/// <summary>The first screen.</summary>
public sealed class MainMenuView : BaseView
{
    public readonly StringVar title = new();

    public Label? textTitle;

    /// <summary>Holds the smaller buttons, and a gap named "Padding" that stays in their middle.</summary>
    public SceneObject? otherButtons;

    public override PanelType GetViewType() => PanelType.MainMenu;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        if (!otherButtons.Exists() || otherButtons.Children.FirstOrDefault(child => child.Name == "Padding").OrNull() is not { } gap)
            return;
        var count = otherButtons.FindAllBelow<Button>().Count;
        // An odd count has a button in the middle, so the gap is switched off. With six buttons it
        // takes index 3, behind the first three.
        if (count % 2 == 1)
            gap.Active = false;
        else
            gap.SiblingIndex = count / 2;
    }

    protected override void OnShow(bool resume) => shared.scoreSnippet.Active = true;

    protected override void OnRefresh(bool force)
    {
        if (textTitle.Exists() && VarIsDirty(title))
            textTitle.text = title.Value!;
    }
}
