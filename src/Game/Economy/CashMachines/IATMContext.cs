namespace App.Interaction;

/// <summary>What a cash machine offers.</summary>
public interface IATMContext : IEngineObject
{
    bool IsHackAvailable { get; }

    /// <summary>All cash.</summary>
    int ToDepositAmount { get; }

    /// <summary>All savings.</summary>
    int ToWithdrawAmount { get; }

    /// <summary>With savings or shares.</summary>
    bool IsStockExchageAvailable { get; }

    void Hack();

    void Deposit();

    void Withdraw();

    void StockExchange();
}
