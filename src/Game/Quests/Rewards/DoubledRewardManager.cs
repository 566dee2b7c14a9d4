namespace App.Quests;

/// <summary>Holds what a mini game has brought in until the player has read it, and pays it twice for a video.</summary>
public sealed class DoubledRewardManager : RewardManagerBase, IDoubledRewardContext
{
    public string Message { get; set; } = "";

    public int RewardMoneyAmount { get; private set; }

    public int RewardXPAmount { get; private set; }

    public void SetRewards(int money, int xp) => (RewardMoneyAmount, RewardXPAmount) = (money, xp);

    public void Finish(bool showAd)
    {
        var (money, xp) = (RewardMoneyAmount, RewardXPAmount);
        SetRewards(0, 0);
        PayAndDouble(showAd, () => Pay(money, xp));
        ServiceLocator.SendMessage(MessageID.Reward.DoubledRewardGained, this);
    }

    /// <summary>Whoever goes before he has read it has earned it all the same.</summary>
    protected override void OnInitialize()
    {
        ServiceLocator.SubscribeMessage(MessageID.Game.SceneLoadingStarted, this, PayUnread);
        ServiceLocator.SubscribeMessage(MessageID.Game.Ending, this, PayUnread);
    }

    void PayUnread()
    {
        if (RewardMoneyAmount > 0 || RewardXPAmount > 0)
            Finish(showAd: false);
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
