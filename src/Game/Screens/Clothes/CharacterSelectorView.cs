/*
 * Shows or hides the two arrows by bound flags, which start as true and are set by the controller.
 * Clicks don't pass through here; they reach the controller as input messages.
 */
namespace App.GUI;

/// <summary>One hero at a time, and the ways to the others.</summary>
public sealed class CharacterSelectorView : BaseView
{
    public readonly BoolVar IsNextButtonVisible = new(true), IsPrevButtonVisible = new(true);

    public SceneObject? buttonNext, buttonPrev;

    public override PanelType GetViewType() => PanelType.CharacterSelector;

    public override bool IsGameplayView() => true;

    protected override void OnInitialize()
    {
        Bind(buttonNext, IsNextButtonVisible);
        Bind(buttonPrev, IsPrevButtonVisible);
    }

    protected override void OnShow(bool resume) => shared.Show(shared.scoreSnippet);
}
