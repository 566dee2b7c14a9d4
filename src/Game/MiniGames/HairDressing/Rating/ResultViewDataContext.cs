namespace App.Minigames.HairDressing;

/// <summary>What one haircut has brought.</summary>
/// <param name="rewardMoney">What the salon earns with it.</param>
/// <param name="privateBonus">The tip.</param>
public sealed class ResultViewDataContext(int starsCount, int rewardMoney, int experience, int privateBonus)
{
    public int StarsCount { get; } = starsCount;

    public int RewardMoney { get; private set; } = rewardMoney;

    public int Experience { get; private set; } = experience;

    public int PrivateBonus { get; private set; } = privateBonus;

    public void AddRewards(int amount) => RewardMoney += amount;

    public void AddExperience(int amount) => Experience += amount;

    public void AddPrivateBonus(int amount) => PrivateBonus += amount;
}
