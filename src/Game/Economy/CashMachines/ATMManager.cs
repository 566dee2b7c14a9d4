namespace App.Interaction;

/// <summary>All cash machines of the city, which stand below it, and the bank behind them.</summary>
public sealed class ATMManager : Component
{
    /// <summary>A failed hack is worth so much of the first star.</summary>
    const float AlarmWeight = 1.2f;

    PlayerSaveEntity playerSave = null!;
    CrimeManager? crimeManager;
    RewardManager? rewardManager;

    public ATMInteractiveObject[] Terminals { get; private set; } = [];

    public int GetInventoryMoney() => playerSave.score;

    public int GetDeposit() => playerSave.bankDeposit;

    /// <summary>The player holds shares.</summary>
    public bool HasTransactions() => playerSave.stockExchangeTransactionsSaveEntity.TransactionsData.transactions.Count > 0;

    /// <summary>All cash, or nothing when the account cannot hold it.</summary>
    public void DepositMoney()
    {
        var cash = playerSave.score;
        if (CanHold(playerSave.bankDeposit, cash) && playerSave.Pay(cash, autoSave: false))
            playerSave.bankDeposit += cash;
        playerSave.Save();
    }

    /// <summary>All savings, or nothing when the purse cannot hold them.</summary>
    public void WithdrawMoney()
    {
        if (CanHold(playerSave.score, playerSave.bankDeposit))
        {
            playerSave.Earn(playerSave.bankDeposit, autoSave: false);
            playerSave.bankDeposit = 0;
        }
        playerSave.Save();
    }

    public void HackingFailed(ATMInteractiveObject terminal)
    {
        if (crimeManager.Exists())
            crimeManager.criminalityValue += AlarmWeight * crimeManager.criminalityTresholds[0];
    }

    public void HackingSucceded(int reward) => rewardManager.OrNull()?.AssignHackingReward(reward);

    protected override void OnCreated()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        crimeManager = ServiceLocator.Get<CrimeManager>(showError: true);
        rewardManager = ServiceLocator.Get<RewardManager>(showError: true);
        Terminals = [.. FindAllBelow<ATMInteractiveObject>()];
        foreach (var terminal in Terminals)
        {
            terminal.Initialize(this);
            terminal.Register();
        }
    }

    static bool CanHold(int balance, int more) => (long)balance + more <= int.MaxValue;
}
