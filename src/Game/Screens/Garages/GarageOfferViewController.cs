namespace App.GUI;

/// <summary>Before a garage: bring a vehicle, or go on to those in it.</summary>
public sealed class GarageOfferViewController : BaseController<GarageOfferView, IGarageManagerContext>
{
    protected override void OnInitialize()
    {
        view.Close = () => viewsManager.ShowLastGameplayView();
        view.Withdraw = () => viewsManager.ShowNestedView(PanelType.GarageWithdraw, context);
        view.Deposit = Deposit;
    }

    protected override void OnShow(bool resume) => view.canWithdraw.Value = context.OrNull() is { StoredVehicles.Count: > 0 };

    void Deposit()
    {
        context.OrNull()?.StartDeposit();
        viewsManager.ShowLastGameplayView();
    }
}
