/*
 * Connects the description and the buttons for taking, giving up and closing to what the
 * controller sets. The first two buttons are bound twice: once to an action, once to the variable
 * that says whether that action is on offer.
 */
namespace App.GUI;

/// <summary>What somebody wants done.</summary>
public sealed class QuestOfferView : BaseView
{
    /// <summary>Neither, when there is nothing on offer.</summary>
    public readonly BoolVar canAccept = new(), canAbandon = new();
    public readonly StringVar description = new();

    public Button? buttonAccept, buttonAbandon, buttonClose;
    public Label? textDescription;

    public Action? Accept { get; set; }

    public Action? Abandon { get; set; }

    public Action? Close { get; set; }

    public override PanelType GetViewType() => PanelType.QuestOffer;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonAccept, () => Accept);
        Bind(buttonAbandon, () => Abandon);
        Bind(buttonClose, () => Close);
        Bind(buttonAccept, canAccept);
        Bind(buttonAbandon, canAbandon);
        Bind(textDescription, description);
    }
}
