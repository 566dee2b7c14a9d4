/*
 * Tests how earned money and experience reach the save, and how a watched video adds to them. Each
 * test sends a reward through RewardManager or DoubledRewardManager, then ends the video with
 * WatchToTheEnd or CloseEarly and compares the balances. The tests on messages subscribe first and
 * count or collect what is sent.
 */
namespace Game.Tests.Money;

public sealed class RewardTests : AdScene
{
    readonly RewardManager rewards;

    public RewardTests() => rewards = Place(new RewardManager());

    /// <summary>
    /// Without a reward the manager pays 1000 in cash. The second reward of int.MaxValue must stop
    /// at the largest number, because a plain sum such as 500 + int.MaxValue would wrap to a
    /// negative balance.
    /// </summary>
    [Theory]
    [InlineData(null, CurrencyType.GameMoney, 1000, 0)]
    [InlineData(500, CurrencyType.GameMoney, 500, 0)]
    [InlineData(500, CurrencyType.GameDepositMoney, 0, 500)]
    [InlineData(int.MaxValue, CurrencyType.GameMoney, int.MaxValue, 0)]
    public void A_reward_goes_where_its_currency_belongs(int? amount, CurrencyType currency, int cash, int deposit)
    {
        rewards.AssignReward(amount is { } money ? new(money, currency) : null);
        Assert.Equal((cash, deposit), (Save.score, Save.bankDeposit));
        rewards.AssignReward(new(int.MaxValue, currency));
        Assert.Equal((cash > 0 ? int.MaxValue : 0, deposit > 0 ? int.MaxValue : 0), (Save.score, Save.bankDeposit));
    }

    /// <summary>
    /// The 500 are paid in each row. They double to 1000 only if the player asks for the video, one
    /// is to be had, and he watches it to its end.
    /// </summary>
    [Theory]
    [InlineData(false, true, true, 500)]
    [InlineData(true, true, true, 1000)]
    [InlineData(true, false, true, 500)]
    [InlineData(true, true, false, 500)]
    public void What_was_earned_is_paid_once_and_a_whole_video_pays_it_again(bool asks, bool toTheEnd, bool hasVideo, int paid)
    {
        PlennixSDK.GetInstance()!.IsAdsEnabled = hasVideo;
        rewards.AssignHackingReward(500);
        // Before he has read of it.
        Assert.Equal(500, new SaveEntities().PlayerSave.score);
        ((IHackingRewardContext)rewards).FinishHacking(asks);
        if (toTheEnd)
            WatchToTheEnd();
        else
            CloseEarly();
        // A second finish with another whole video must pay nothing more, and RewardAmount must be
        // back at 0.
        rewards.FinishHacking(asks);
        WatchToTheEnd();

        Assert.Equal((paid, 0), (Save.score, rewards.RewardAmount));
    }

    /// <summary>
    /// A video closed early neither pays nor runs the closing callback, so the offer stands. The
    /// second offer's function returns null, which pays the 1000 of a missing reward and not the
    /// 200 offered before.
    /// </summary>
    [Fact]
    public void An_offer_stays_until_a_video_was_watched_to_its_end()
    {
        var closed = 0;
        rewards.EarnWithVideo(() => new(200, CurrencyType.GameMoney), () => closed++);
        CloseEarly();
        Assert.Equal((0, 0), (Save.score, closed));
        rewards.EarnWithVideo(() => null, () => closed++);
        WatchToTheEnd();

        Assert.Equal((1000, 1), (Save.score, closed));
    }

    /// <summary>
    /// The single reward is paid by SetRewards. Finish sends its message before the video has
    /// ended, and the end of the video pays 300 and 40 once more without a second message.
    /// </summary>
    [Fact]
    public void A_doubled_reward_counts_money_and_experience()
    {
        var hero = Place(new PlayerAgent(), Tags.Player);
        var doubled = Place(new DoubledRewardManager());
        var told = 0;
        ServiceLocator.SubscribeMessage(MessageID.Reward.DoubledRewardGained, this, (_, _) => told++);
        doubled.SetRewards(300, 40);
        Assert.Equal((300, 40, 0), (Save.score, Save.experience, told));
        doubled.Finish(showAd: true);
        Assert.Equal((300, 40, 1), (Save.score, Save.experience, told));
        WatchToTheEnd();

        Assert.Equal((600, 80, 1), (Save.score, Save.experience, told));
        doubled.SetRewards(0, ExperienceManager.GetMinExperienceForLevel(hero.ExperienceManager.Level + 1));
        Assert.True(Save.skillPoints > 0);
    }

    /// <summary>
    /// No PlayerAgent is placed here, so the points must come from the experience in the save.
    /// Reaching level 3 from level 1 is two steps, hence twice SkillPointsPerLevel.
    /// </summary>
    [Fact]
    public void Levels_bring_their_points_also_where_the_hero_is_not_about()
    {
        Place(new DoubledRewardManager()).SetRewards(0, ExperienceManager.GetMinExperienceForLevel(3));
        Assert.Equal(2 * SettingsManager.GameSettings.PlayerExpSettings.SkillPointsPerLevel, Save.skillPoints);
    }

    /// <summary>
    /// The reward sent along is passed on as the offer, and anything else, such as a text, becomes
    /// null. The third message comes with ads switched off and must add no offer, so the list ends
    /// at two.
    /// </summary>
    [Fact]
    public void Who_cannot_pay_is_offered_a_video_if_there_is_one()
    {
        var offers = new List<object?>();
        ServiceLocator.SubscribeMessage(MessageID.Reward.OfferRewardedAd, this, (_, reward) => offers.Add(reward));
        var reward = new RewardBaseData(200, CurrencyType.GameMoney);
        ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this, reward);
        ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this, "a skateboard");
        PlennixSDK.GetInstance()!.IsAdsEnabled = false;
        ServiceLocator.SendMessage(MessageID.Shop.InsufficientFunds, this, reward);

        Assert.Equal([reward, null], offers);
    }
}
