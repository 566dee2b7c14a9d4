/*
 * Turns the buttons of the cash machine into one Result, handed to the Close callback, and shows
 * amounts and notes from bound variables. The controller sets the callback and the variables and
 * decides what a result leads to; nothing here moves money.
 */
namespace App.GUI;

/// <summary>A cash machine: the account, and two ways to more money.</summary>
public sealed class ATMOfferView : BaseView
{
    public enum Result
    {
        Cancel = 0,
        Deposit = 1,
        Withdraw = 2,
        Hack = 3,
        StockExchange = 4,
    }

    public readonly IntVar toDepositMoney = new(), toWithdrawMoney = new();
    public readonly BoolVar isHackAvailable = new(), isStockExchangeAvailable = new();

    public Button? buttonDeposit, buttonWithdraw, buttonHack, buttonStockExchange, buttonClose;
    public Label textToDeposit = null!, textToWithdraw = null!;

    /// <summary>Tell why a button does nothing.</summary>
    public SceneObject? emptyNote, noSavingsNote;

    /// <summary>
    /// Read again at each click, because the button handlers reach it through lambdas. It may
    /// therefore be set after the buttons are wired, and while it is null a click passes nothing
    /// on.
    /// </summary>
    public Action<Result>? Close { get; set; }

    public override PanelType GetViewType() => PanelType.ATMOffer;

    public override bool IsGameplayView() => false;

    protected override void OnInitialize()
    {
        buttonDeposit.AddClickListener(() => Close?.Invoke(Result.Deposit));
        buttonWithdraw.AddClickListener(() => Close?.Invoke(Result.Withdraw));
        buttonHack.AddClickListener(() => Close?.Invoke(Result.Hack));
        buttonStockExchange.AddClickListener(OnStockExchangeClicked);
        buttonClose.AddClickListener(() => Close?.Invoke(Result.Cancel));
        Bind(toDepositMoney, amount => textToDeposit.text = $"${amount}");
        Bind(toWithdrawMoney, amount => textToWithdraw.text = $"${amount}");
        // Each note is the reverse of its flag: no hack available shows emptyNote, no stock
        // exchange available shows noSavingsNote.
        Bind(isHackAvailable, isAvailable => emptyNote.SetActiveSafe(!isAvailable));
        Bind(isStockExchangeAvailable, isAvailable => noSavingsNote.SetActiveSafe(!isAvailable));
    }

    void OnStockExchangeClicked()
    {
        // The text only explains. The result goes out in either case, and the controller's GoOn
        // refuses it with the failed sound and leaves the screen open.
        if (!isStockExchangeAvailable.Value)
            ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.GetLocalizedText(4068));
        Close?.Invoke(Result.StockExchange);
    }
}
