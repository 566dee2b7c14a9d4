/*
 * Runs the share market on the player's save: it trades shares, moves prices from day to day and
 * keeps rows for the screens. Buy and Sell change the holdings and the deposit, then leave saving,
 * the message and the new rows to Book. GenerateNextDay moves the prices, saves the market and
 * rebuilds the rows itself. OnCreated has to come first, because it fetches the save and creates
 * the calculation provider on which trades and rows depend.
 */
namespace App.StockExchange;

/// <summary>The market of the city's companies, and the player's shares in them.</summary>
public sealed class StockExchangeManager : Component, IStockExchangeManager
{
    /// <summary>In the order in which they are listed.</summary>
    public StockObject[] defaultStockObjects = [];

    PlayerSaveEntity playerSave = null!;
    /// <summary>
    /// Both lists are null until they are first read or refreshed. RefreshData replaces them as a
    /// whole, so a list handed out earlier keeps its old rows.
    /// </summary>
    List<StockExchangeMarketData>? marketData;
    List<StockExchangeOwnedTransactionData>? ownedTransactions;

    public int BankDeposit => playerSave.bankDeposit;

    public int CurrentDayID => Market.dayID;

    /// <summary>
    /// The cap comes before the cast, because a larger number would wrap round, possibly to a
    /// negative one.
    /// </summary>
    public short AvailableSlotsQuantity => (short)Math.Min(short.MaxValue, SkillBonusProvider.GetResultWithSkillBonus<int>(
        Holdings.SlotsQuantity, AttributeType.InvestmentSlots, isPercentual: false));

    public List<StockExchangeMarketData> MarketData => marketData ??= InitializeMarketData();

    public List<StockExchangeOwnedTransactionData> OwnedTransactionData => ownedTransactions ??= InitializeOwnedTransactions();

    public ReuseActionSaveData ReuseActionSaveData => playerSave.stockExchangeNextDaySaveEntity.ReuseData;

    public IStockExchangeCalculationProvider CalculationProvider { get; private set; } = null!;

    MarketSaveData Market => playerSave.stockExchangeMarketSaveEntity.MarketData;

    OwnedTransactionsSaveData Holdings => playerSave.stockExchangeTransactionsSaveEntity.TransactionsData;

    public bool Buy(TransactionSaveData transaction)
    {
        // Multiplied as long, since 9999 shares at 300000 cost 2999700000, which is more than an
        // int holds. Once the costs are known not to exceed the deposit, the casts to int below
        // lose nothing.
        var costs = (long)transaction.quantity * transaction.netCostPerUnit;
        if (transaction.quantity <= 0 || costs < 0 || costs > BankDeposit)
            return false;
        Holdings.transactions.Add(transaction);
        playerSave.bankDeposit -= (int)costs;
        Book(-(int)costs, TextColor.Red);
        return true;
    }

    /// <summary>At today's price. Whoever has waited a day at least gets what his skills add.</summary>
    public void Sell(TransactionSaveData transaction, int quantity)
    {
        if (!CanSell(transaction, quantity))
            return;
        // CanSell has made sure that deposit and proceeds together fit an int, so with a deposit
        // of 0 or more the cast loses nothing.
        var proceeds = (int)ProceedsOf(transaction, quantity);
        transaction.quantity -= (short)quantity;
        // A purchase that is sold out leaves the list and frees its slot. After a partial sale the
        // rest stays in the same entry, with its old day and cost per share.
        if (transaction.quantity == 0)
            Holdings.transactions.Remove(transaction);
        playerSave.bankDeposit += proceeds;
        Book(proceeds, TextColor.Green);
    }

    public bool CanBuy(int price) => BankDeposit >= price;

    /// <summary>No more than there are, and no more than the account can take.</summary>
    public bool CanSell(TransactionSaveData transaction, int quantity) =>
        quantity >= 0 && quantity <= transaction.quantity && Holdings.transactions.Contains(transaction)
        && BankDeposit + ProceedsOf(transaction, quantity) <= int.MaxValue;

    /// <summary>
    /// Purchases count here, not shares: 500 shares bought at once take one slot.
    /// </summary>
    public bool IsAvailableSlot() => Holdings.transactions.Count < AvailableSlotsQuantity;

    public void GenerateNextDay()
    {
        Market.dayID = Market.dayID.PlusSaturated(1);
        // A saved company that is no longer listed in defaultStockObjects keeps its price.
        foreach (var saved in Market.StockExchangeData)
            if (Array.Find(defaultStockObjects, stock => stock.stockId == saved.stockID) is { } stock)
                ChangePrice(saved, stock);
        playerSave.stockExchangeMarketSaveEntity.Save();
        RefreshData();
    }

    public void SaveReuseTime() => playerSave.stockExchangeNextDaySaveEntity.Save();

    public void AddSlots(short increment)
    {
        Holdings.AddAvailableSlots(increment);
        playerSave.stockExchangeTransactionsSaveEntity.Save();
    }

    /// <summary>
    /// Needs CalculationProvider, which counts the owned shares and values each purchase.
    /// </summary>
    public void RefreshData() => (marketData, ownedTransactions) = (InitializeMarketData(), InitializeOwnedTransactions());

    protected override void OnCreated()
    {
        playerSave = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;
        CalculationProvider = new StockExchangeCalculationProvider(playerSave);
        // A day above 0 means that the save already has a running market; its rows are then built
        // when they are first read.
        if (CurrentDayID > 0)
            return;
        // Has to come before the next day is generated: building the rows puts the companies and
        // their first prices into the save, and without them there would be no price to move.
        RefreshData();
        GenerateNextDay();
    }

    static void ChangePrice(StockExchangeSaveData saved, StockObject stock)
    {
        // The cast drops the fraction, so a draw of -7.9 turns 100 into 93. The change is taken
        // from the bounded price: with a minPrice of 95 the result is 95 and the change -5.
        var price = Math.Max(0, stock.Bounded(saved.marketPrice.PlusSaturated((int)StockRandomizer.ReturnRandom)));
        (saved.marketPrice, saved.changePrice) = (price, price - saved.marketPrice);
    }

    /// <summary>
    /// Rows keep the order of defaultStockObjects. Building them can also add to the save, through
    /// SavedOf.
    /// </summary>
    List<StockExchangeMarketData> InitializeMarketData() => [.. defaultStockObjects.Select(stock =>
        new StockExchangeMarketData(stock, SavedOf(stock), CalculationProvider.GetOwnedQuantity(stock.stockId)))];

    /// <summary>
    /// Sorted by company in listed order, then by the order of the saved purchases. A purchase
    /// whose company is not listed gets no row.
    /// </summary>
    List<StockExchangeOwnedTransactionData> InitializeOwnedTransactions() => [.. defaultStockObjects.SelectMany(stock =>
        Holdings.transactions.Where(held => held.stockID == stock.stockId)
            .Select(held => new StockExchangeOwnedTransactionData(stock, held, CalculationProvider)))];

    /// <summary>A company that is new to the market gets its first price.</summary>
    StockExchangeSaveData SavedOf(StockObject stock)
    {
        if (Market.StockExchangeData.Find(saved => saved.stockID == stock.stockId) is { } known)
            return known;
        var price = Chance.Range(stock.minStartPrice, stock.maxStartPrice);
        var added = new StockExchangeSaveData { stockID = stock.stockId, marketPrice = price };
        // Kept in the save's list, so that the next lookup finds it and the first price is drawn
        // only once.
        Market.StockExchangeData.Add(added);
        return added;
    }

    /// <summary>
    /// Shares sold on the day they were bought bring the plain market price; on any other day the
    /// InvestmentReward bonus is added as a percentage. The result is a long so that CanSell can
    /// compare sums beyond the range of int.
    /// </summary>
    long ProceedsOf(TransactionSaveData transaction, int quantity)
    {
        var worth = (long)CalculationProvider.GetMarketPrice(quantity, transaction.stockID);
        return transaction.dayID == CurrentDayID ? worth
            : SkillBonusProvider.GetResultWithSkillBonus(worth, AttributeType.InvestmentReward, isPercentual: true);
    }

    /// <summary>
    /// Call it only after holdings and deposit have changed, because it saves them and rebuilds the
    /// rows from them. The sign is written separately, hence the absolute amount.
    /// </summary>
    void Book(int amount, TextColor color)
    {
        playerSave.Save();
        var sum = (amount < 0 ? "-" : "+") + CurrencyType.GameDepositMoney.GetFormat(Math.Abs(amount));
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this, LocalizationManager.Instance.GetColoredText(sum, color));
        RefreshData();
    }
}
