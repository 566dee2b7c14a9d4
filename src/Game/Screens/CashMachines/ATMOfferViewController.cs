/*
 * Carries out what the player chose at the cash machine given as context. OnShow copies the
 * machine's amounts and flags into the view, and the view's buttons come back through Close.
 * Deposits and withdrawals keep the screen open and refresh the amounts; hacking and the stock
 * exchange close it first and then go on at the machine.
 */
using Result = App.GUI.ATMOfferView.Result;

namespace App.GUI;

/// <summary>At a cash machine: money in and out, or an attempt to hack it.</summary>
public sealed class ATMOfferViewController : BaseController<ATMOfferView, IATMContext>
{
    public AudioClip? clickSound, failedSound;

    CameraSounds? sounds;

    protected override void OnInitialize()
    {
        sounds = ServiceLocator.Get<CameraSounds>();
        view.Close = Close;
    }

    protected override void OnShow(bool resume) => ShowAmounts();

    void ShowAmounts()
    {
        if (!context.Exists())
            return;
        view.toDepositMoney.Value = context.ToDepositAmount;
        view.toWithdrawMoney.Value = context.ToWithdrawAmount;
        view.isHackAvailable.Value = context.IsHackAvailable;
        view.isStockExchangeAvailable.Value = context.IsStockExchageAvailable;
    }

    void Close(Result result)
    {
        sounds.OrNull()?.PlayOneShot(clickSound);
        // The screens that follow show others, and this one's machine with them.
        var machine = context;
        // A machine that is gone is treated like Cancel, so no later branch touches it.
        if (result == Result.Cancel || !machine.Exists())
            viewsManager.ShowLastGameplayView();
        else if (result == Result.Deposit)
            Move(machine.Deposit, () => machine.ToDepositAmount);
        else if (result == Result.Withdraw)
            Move(machine.Withdraw, () => machine.ToWithdrawAmount);
        else if (result == Result.Hack)
            GoOn(machine.IsHackAvailable, machine.Hack);
        else
            GoOn(machine.IsStockExchageAvailable, machine.StockExchange);
    }

    /// <summary>The bank refuses what the other side cannot hold.</summary>
    void Move(Action move, Func<int> left)
    {
        // The amount is passed as a function so that it is read after the move: if 500 were to be
        // deposited and 200 are still left, the failed sound plays and the screen shows $200.
        move();
        if (left() > 0)
            sounds.OrNull()?.PlayOneShot(failedSound);
        ShowAmounts();
    }

    void GoOn(bool isAvailable, Action next)
    {
        if (!isAvailable)
        {
            sounds.OrNull()?.PlayOneShot(failedSound);
            return;
        }
        // Must come before next, which may open a screen of its own; the other way round, the
        // gameplay view would take that screen's place.
        viewsManager.ShowLastGameplayView();
        next();
    }
}
