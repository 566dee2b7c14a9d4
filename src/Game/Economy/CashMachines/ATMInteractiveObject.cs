/*
 * Offers deposits, withdrawals, shares and hacking at one terminal, and leaves the money to the
 * ATMManager that Initialize must hand in first. Hack sends a start message with this object as
 * its context, and FinishMinigame takes the result. HackedCount and lastReward then decide the
 * next time limit, the next reward and whether hacking is still offered.
 */
namespace App.Interaction;

/// <summary>A cash machine in the street. What was hacked out of it is forgotten when the city is left.</summary>
public sealed partial class ATMInteractiveObject : InteractiveObject, IATMContext, IHackingMinigameContext
{
    public HackingSettings hackSettings = new();

    ATMManager manager = null!;
    float lastReward;

    /// <summary>How often it was hacked with success.</summary>
    public int HackedCount { get; private set; }

    public bool IsHackAvailable => CanHack;

    public bool CanHack => lastReward < hackSettings.MaxReward;

    public int ToDepositAmount => manager.GetInventoryMoney();

    public int ToWithdrawAmount => manager.GetDeposit();

    public bool IsStockExchageAvailable => CanStockExchage;

    public bool CanStockExchage => manager.GetDeposit() > 0 || manager.HasTransactions();

    public float Penalization => hackSettings.TimePenalizationSeconds;

    /// <summary>
    /// By default 0.5 seconds are lost per success: 20 at first, 11 after 18. MinTime must not
    /// exceed MaxTime, or Math.Clamp throws.
    /// </summary>
    public float TimeLimit => Math.Clamp(
        hackSettings.MaxTime - hackSettings.TimeReductionPerAttempt * HackedCount, hackSettings.MinTime, hackSettings.MaxTime);

    /// <summary>
    /// By default 1000, 1500 and so on, up to 10000 at a HackedCount of 18; once that is paid,
    /// CanHack is false. The long keeps the product from overflowing.
    /// </summary>
    int NextReward => (int)Math.Clamp(
        hackSettings.MinReward + (long)hackSettings.RewardIncreasePerAttempt * HackedCount,
        hackSettings.MinReward, hackSettings.MaxReward);

    public void Initialize(ATMManager manager)
    {
        this.manager = manager;
        Initialize();
    }

    public void Hack() => ServiceLocator.SendMessage(MessageID.Minigame.Start, this);

    public void Deposit() => manager.DepositMoney();

    public void Withdraw() => manager.WithdrawMoney();

    public void StockExchange() => ServiceLocator.SendMessage(MessageID.StockExchange.ShowMarket, this);

    public void FinishMinigame(MinigameResult result)
    {
        if (result == MinigameResult.Failed)
            manager.HackingFailed(this);
        else if (result == MinigameResult.Completed)
        {
            // Read before HackedCount rises, or the first success would pay 1500 instead of 1000.
            var reward = NextReward;
            manager.HackingSucceded(reward);
            lastReward = reward;
            HackedCount++;
        }
    }
}
