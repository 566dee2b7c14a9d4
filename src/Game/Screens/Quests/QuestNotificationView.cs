/*
 * Binds a header, a text and two buttons to what the controller sets; the text variable is
 * rewritten as letters appear, so the label follows the typing without knowing of it.
 */
namespace App.GUI;

/// <summary>Somebody says what is to be done next.</summary>
public sealed class QuestNotificationView : BaseView
{
    public readonly StringVar header = new(), content = new();

    public Button? buttonContinue, buttonExit;
    public Label? textHeader, textContent;

    public Action? Close { get; set; }

    public Action? Continue { get; set; }

    public override PanelType GetViewType() => PanelType.QuestNotification;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonContinue, () => Continue);
        Bind(buttonExit, () => Close);
        Bind(textHeader, header);
        Bind(textContent, content);
    }
}
