namespace App.GUI;

/// <summary>Not this time.</summary>
public sealed class QuestFailedView : BaseView
{
    public readonly StringVar header = new(), wayBack = new();

    public Label? textName, textWayBack;
    public Button? buttonClose;

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.QuestFailed;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonClose, () => Close);
        Bind(textName, header);
        Bind(textWayBack, wayBack);
    }
}
