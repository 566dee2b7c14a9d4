namespace App.Quests;

/// <summary>Pays what a mini game has brought in, tells the player of it, and pays it once more for a video.</summary>
public sealed class DoubledRewardManager : RewardManagerBase, IDoubledRewardContext
{
    public string Message { get; set; } = "";

    public int RewardMoneyAmount { get; private set; }

    public int RewardXPAmount { get; private set; }

    /// <summary>Pays them, too: nobody waits for what is his until he has read of it.</summary>
    public void SetRewards(int money, int xp)
    {
        (RewardMoneyAmount, RewardXPAmount) = (money, xp);
        Pay(money, xp);
    }

    public void Finish(bool showAd)
    {
        var (money, xp) = (RewardMoneyAmount, RewardXPAmount);
        (RewardMoneyAmount, RewardXPAmount) = (0, 0);
        PayAgain(showAd, () => Pay(money, xp));
        ServiceLocator.SendMessage(MessageID.Reward.DoubledRewardGained, this);
    }

    static void Pay(int money, int xp)
    {
        PlayerSave.Earn(money, autoSave: true);
        if (ServiceLocator.GetPlayerModel().Agent.OrNull() is { } hero)
            hero.ExperienceManager.AddExperience(xp);
        else
            ExperienceManager.Book(PlayerSave, xp);
    }
}
