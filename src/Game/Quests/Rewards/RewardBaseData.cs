namespace App.Quests;

/// <summary>An amount of one currency that the player is about to get.</summary>
public class RewardBaseData
{
    public int money;
    public CurrencyType currencyType;

    public void Initialize(int money, CurrencyType currencyType)
    {
        this.money = money;
        this.currencyType = currencyType;
    }
}
