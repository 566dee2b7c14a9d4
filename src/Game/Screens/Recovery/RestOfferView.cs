/*
 * Offers lying down, sitting, eating and saving the position at a place to rest. Each of these
 * buttons is bound both to its action and to a variable that says whether the place allows it; the
 * close button has only its action. The controller sets both kinds on showing.
 */
namespace App.GUI;

/// <summary>What one can do at a place to rest.</summary>
public sealed class RestOfferView : BaseView
{
    public readonly BoolVar canSavePosition = new(), canLieDown = new(), canSitDown = new(), canEat = new();
    public readonly StringVar saveButtonText = new();

    public Button? buttonRestLieDown, buttonRestSitDown, buttonRestEat, buttonSavePosition, buttonClose;

    public Action? Close { get; set; }

    public Action? RestLieDown { get; set; }

    public Action? RestSitDown { get; set; }

    public Action? RestEat { get; set; }

    public Action? Save { get; set; }

    public override PanelType GetViewType() => PanelType.RestOffer;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        Bind(buttonRestLieDown, canLieDown);
        Bind(buttonRestSitDown, canSitDown);
        Bind(buttonRestEat, canEat);
        Bind(buttonSavePosition, canSavePosition);
        // The caption is looked up below the button, even if inactive, because no field holds it.
        Bind(buttonSavePosition.OrNull()?.FindBelow<Label>(includeInactive: true), saveButtonText);
        Bind(buttonRestLieDown, () => RestLieDown);
        Bind(buttonRestSitDown, () => RestSitDown);
        Bind(buttonRestEat, () => RestEat);
        Bind(buttonSavePosition, () => Save);
        Bind(buttonClose, () => Close);
    }
}
