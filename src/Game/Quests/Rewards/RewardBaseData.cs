namespace App.Quests;

/// <summary>An amount of one currency that the player is about to get.</summary>
public class RewardBaseData
{
    public int money;
    public CurrencyType currencyType;

    public RewardBaseData() { }

    public RewardBaseData(int money, CurrencyType currencyType) => Initialize(money, currencyType);

    public int Money => money;

    public CurrencyType CurrencyType => currencyType;

    public void Initialize(int money, CurrencyType currencyType)
    {
        this.money = money;
        this.currencyType = currencyType;
    }
}
