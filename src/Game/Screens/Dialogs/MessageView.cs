/*
 * Binds its label to a variable once, so a new message only needs a new value, and passes the
 * button's press to Close.
 */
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

    protected override void OnInitialize()
    {
        Bind(text, Messasge);
        Bind(buttonClose, () => Close);
    }
}
