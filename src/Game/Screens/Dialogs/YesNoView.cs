/*
 * Shows a question from a bound variable and passes each button's press to its own handler, which
 * the controller sets on showing and clears on hiding.
 */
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

    protected override void OnInitialize()
    {
        Bind(text, Message);
        Bind(buttonYes, () => Yes);
        Bind(buttonNo, () => No);
    }
}
