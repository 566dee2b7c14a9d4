namespace App.GUI;

/// <summary>A question with two answers in words of their own.</summary>
public sealed class ConfirmView : BaseView
{
    public readonly StringVar description = new(), confirmText = new(), refuseText = new();

    public Button? buttonAccept, buttonClose;
    public Label textDescription = null!;

    Label? textAccept, textRefuse;

    public Action? Accept { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.ConfirmDialog;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        textAccept = buttonAccept.OrNull()?.FindBelow<Label>(includeInactive: true);
        textRefuse = buttonClose.OrNull()?.FindBelow<Label>(includeInactive: true);
    }

    protected override void OnShow(bool resume)
    {
        buttonAccept.AddClickListener(() => Accept?.Invoke());
        buttonClose.AddClickListener(() => Close?.Invoke());
    }

    protected override void OnHide(bool suspend)
    {
        buttonAccept.RemoveAllListeners();
        buttonClose.RemoveAllListeners();
    }

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(description))
            textDescription.text = description.Value!;
        if (textAccept.Exists() && VarIsDirty(confirmText))
            textAccept.text = confirmText.Value!;
        if (textRefuse.Exists() && VarIsDirty(refuseText))
            textRefuse.text = refuseText.Value!;
    }
}
