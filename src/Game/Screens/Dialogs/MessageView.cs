namespace App.GUI;

/// <summary>A few words for the player.</summary>
public sealed class MessageView : BaseView
{
    public readonly StringVar Messasge = new();

    public Label text = null!;
    public Button? buttonClose;

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.Message;

    public override bool IsGameplayView() => false;

    protected override void OnShow(bool resume) => buttonClose.AddClickListener(() => Close?.Invoke());

    protected override void OnHide(bool suspend) => buttonClose.RemoveAllListeners();

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(Messasge))
            text.text = Messasge.Value ?? "";
    }
}
