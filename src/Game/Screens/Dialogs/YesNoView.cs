namespace App.GUI;

/// <summary>A question that is answered with yes or no.</summary>
public sealed class YesNoView : BaseView
{
    public readonly StringVar Message = new();

    public Label text = null!;
    public Button? buttonYes, buttonNo;

    public Action? Yes { get; set; }

    public Action? No { get; set; }

    public override PanelType GetViewType() => PanelType.YesNoView;

    public override bool IsGameplayView() => false;

    protected override void OnShow(bool resume)
    {
        buttonNo.AddClickListener(() => No?.Invoke());
        buttonYes.AddClickListener(() => Yes?.Invoke());
    }

    protected override void OnHide(bool suspend)
    {
        buttonNo.RemoveAllListeners();
        buttonYes.RemoveAllListeners();
    }

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(Message))
            text.text = Message.Value!;
    }
}
