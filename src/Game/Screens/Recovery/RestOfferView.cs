namespace App.GUI;

/// <summary>What one can do at a place to rest.</summary>
public sealed class RestOfferView : BaseView
{
    public readonly BoolVar canSavePosition = new(), canLieDown = new(), canSitDown = new(), canEat = new();
    public readonly StringVar saveButtonText = new();

    public Button? buttonRestLieDown, buttonRestSitDown, buttonRestEat, buttonSavePosition, buttonClose;

    Label? textSaveButton;

    public Action? Close { get; set; }

    public Action? RestLieDown { get; set; }

    public Action? RestSitDown { get; set; }

    public Action? RestEat { get; set; }

    public Action? Save { get; set; }

    public override PanelType GetViewType() => PanelType.RestOffer;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize() => textSaveButton = buttonSavePosition.OrNull()?.FindBelow<Label>(includeInactive: true);

    protected override void OnShow(bool resume)
    {
        buttonRestLieDown.AddClickListener(() => RestLieDown?.Invoke());
        buttonRestSitDown.AddClickListener(() => RestSitDown?.Invoke());
        buttonRestEat.AddClickListener(() => RestEat?.Invoke());
        buttonSavePosition.AddClickListener(() => Save?.Invoke());
        buttonClose.AddClickListener(() => Close?.Invoke());
    }

    protected override void OnHide(bool suspend)
    {
        foreach (var button in new[] { buttonRestLieDown, buttonRestSitDown, buttonRestEat, buttonSavePosition, buttonClose })
            button.RemoveAllListeners();
    }

    protected override void OnRefresh(bool force)
    {
        if (VarIsDirty(canSavePosition))
            buttonSavePosition.SetActiveSafe(canSavePosition.Value);
        if (textSaveButton.Exists() && VarIsDirty(saveButtonText))
            textSaveButton.text = saveButtonText.Value!;
        if (VarIsDirty(canLieDown))
            buttonRestLieDown.SetActiveSafe(canLieDown.Value);
        if (VarIsDirty(canSitDown))
            buttonRestSitDown.SetActiveSafe(canSitDown.Value);
        if (VarIsDirty(canEat))
            buttonRestEat.SetActiveSafe(canEat.Value);
    }
}
