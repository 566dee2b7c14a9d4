/*
 * Shows the name of a failed quest, the task it failed at and the way back to it, from variables
 * that the controller fills; Close goes through a getter, as it is set on showing and nulled on
 * hiding.
 */
namespace App.GUI;

/// <summary>Not this time.</summary>
public sealed class QuestFailedView : BaseView
{
    public readonly StringVar header = new(), task = new(), wayBack = new();

    public Label? textName, textTask, textWayBack;
    public Button? buttonClose;

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.QuestFailed;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        ComesByItself = true;
        Bind(buttonClose, () => Close);
        Bind(textName, header);
        Bind(textTask, task);
        // An empty line would leave a gap.
        Bind(task, text => textTask.SetActiveSafe(text != ""));
        Bind(textWayBack, wayBack);
    }
}
