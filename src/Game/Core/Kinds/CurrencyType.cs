namespace App.CurrencyExchange.Enums;

/// <summary>What the player can own and pay with.</summary>
public enum CurrencyType
{
    /// <summary>Cash.</summary>
    [LocalizedEnumValue(12501)] GameMoney = 0,
    /// <summary>The bank deposit, from which stocks are bought.</summary>
    [LocalizedEnumValue(12502)] GameDepositMoney = 1,
    [LocalizedEnumValue(12503)] RouletteMoney = 2,
    [LocalizedEnumValue(12504)] BlackJackMoney = 3,
    [LocalizedEnumValue(12505)] Q_Coin = 4,
}
