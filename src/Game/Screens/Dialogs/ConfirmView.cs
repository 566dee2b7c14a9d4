/*
 * Shows a question and the words of its two answers from three variables, which are bound once and
 * can then be set anew for each question. Presses reach whichever handlers are set at the time.
 */
namespace App.GUI;

/// <summary>A question with two answers in words of their own.</summary>
public sealed class ConfirmView : BaseView
{
    public readonly StringVar description = new(), confirmText = new(), refuseText = new();

    public Button? buttonAccept, buttonClose;
    public Label textDescription = null!;

    public Action? Accept { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.ConfirmDialog;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(textDescription, description);
        // The words belong to a label below the button, found even while inactive.
        Bind(buttonAccept.OrNull()?.FindBelow<Label>(includeInactive: true), confirmText);
        Bind(buttonClose.OrNull()?.FindBelow<Label>(includeInactive: true), refuseText);
        Bind(buttonAccept, () => Accept);
        Bind(buttonClose, () => Close);
    }
}
