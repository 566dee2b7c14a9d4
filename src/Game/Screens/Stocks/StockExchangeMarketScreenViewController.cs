/*
 * Runs the market screen: prices, savings, and the clock that brings new trading days.
 * OnInitialize ties the reuse timer to the manager's saved data; OnRefresh checks it and shows the
 * time left, and OnDaysPassed generates the days that are due and restarts it. A completed video
 * shortens the wait through Reduce. Both changes to the timer are followed by SaveReuseTime.
 */
namespace App.GUI;

/// <summary>Lets the days pass that have gone by since the player was here last.</summary>
public sealed class StockExchangeMarketScreenViewController : StockExchangeScreenController<StockExchangeMarketScreenView, object>
{
    /// <summary>After so many days prices are as good as any others; a wrong clock must not stop the game.</summary>
    const int MostDaysAtOnce = 1000;

    /// <summary>The length of a day, and what a video takes off.</summary>
    public ReuseActionSetting reuseActionSetting = new();
    public ColorTypes colorTypes = new();
    public AudioClip? reduceTimeSound;

    readonly ReuseActionController reuseActionController = new();
    IRewardedAdsContext? rewardManager;

    bool IsAdAvailable => rewardManager.OrNull()?.IsAdAvailable == true;

    protected override void OnInitialize()
    {
        // Must come first: it sets the manager whose saved timer data is used below.
        base.OnInitialize();
        rewardManager = ServiceLocator.Get<RewardManager>();
        reuseActionController.Initialize(manager.ReuseActionSaveData, reuseActionSetting);
        // The first visit ever begins the first day.
        manager.SaveReuseTime();
        // Set during initialization, before OnRefresh checks the timer, so that days which are
        // already due find their handler.
        reuseActionController.ReuseCompleted = OnDaysPassed;
        view.Close = () =>
        {
            Play(clickSound);
            viewsManager.ShowLastGameplayView();
        };
        view.ReduceTime = ReduceTime;
        view.NextDay = manager.GenerateNextDay;
        view.ShowOwnedTransactions = () => GoTo(PanelType.StockExchageOwnedTransactions);
    }

    protected override void OnShow(bool resume)
    {
        view.RowsContainerView.SetData(manager.MarketData);
        view.textRewardTimeValue.text = reuseActionController.GetRewardValueTextFormat(TickFormatType.Minutes, isMinusSign: true);
        Caption(view.textNextDayText, 4078);
        // The effect is decided on show, from whether the player owns any purchases at that time.
        if (manager.OwnedTransactionData.Count > 0)
            view.transactionEffect.OrNull()?.Activate();
        else
            view.transactionEffect.OrNull()?.Deactivate();
    }

    protected override void OnRefresh(bool force)
    {
        // Checks the timer on each refresh; the ticks still left feed the countdown.
        var left = reuseActionController.Check(isFirst: false).TargetReceivedInTicks;
        view.textNextDayValue.text =
            reuseActionController.GetDurationToTargetTextFormat(left, TickFormatType.HoursMinutesSeconds);
        view.textDay.text = manager.CurrentDayID.ToString();
        Amount(view.textDeposit, 4101, manager.BankDeposit);
        Amount(view.textBalance, 4063, manager.CalculationProvider.GetTotalMarketPrice());
        Amount(view.textGainLoss, 4064, manager.CalculationProvider.GetTotalGainLoss());
        view.textGainLoss.color = colorTypes.ColorOf(manager.CalculationProvider.GetTotalGainLoss());
        view.RowsContainerView.Refresh();
        view.buttonReduceTime.SetActiveSafe(IsAdAvailable);
    }

    static void Amount(Label label, int textID, int amount) => label.text = $"{Text(textID)}: {amount}$";

    void OnDaysPassed(ReuseActionResult result)
    {
        // One call makes one day: 3 days due give 3 calls, while 2500 are cut to 1000.
        for (var day = 0; day < Math.Min(result.TargetReceivedCount, MostDaysAtOnce); day++)
            manager.GenerateNextDay();
        // Restarts after the days are generated, and with the whole result rather than the capped
        // count; the new state is then saved.
        reuseActionController.RestartData(manager.ReuseActionSaveData, result);
        manager.SaveReuseTime();
    }

    void ReduceTime()
    {
        // Asked again at the click, since the button's visibility dates from the last refresh.
        if (!IsAdAvailable)
            return;
        rewardManager!.OnAdCompleted = OnAdCompleted;
        rewardManager.ShowAd();
    }

    void OnAdCompleted(AdsShowResultType result)
    {
        // Cleared whatever the result, so that this handler doesn't stay on the reward manager for
        // a later video.
        rewardManager!.OnAdCompleted = null;
        if (result != AdsShowResultType.Completed)
            return;
        reuseActionController.Reduce();
        manager.SaveReuseTime();
        Play(reduceTimeSound);
        // Used for the message alone; Reduce has already changed the timer. 18,000,000,000 ticks
        // make 30 minutes, and a missing reward setting makes 0.
        var minutes = TimeSpan.FromTicks(reuseActionSetting.rewardSetting?.Ticks ?? 0).TotalMinutes;
        ServiceLocator.SendMessage(MessageID.GUI.ShowText, this,
            LocalizationManager.Instance.GetColoredText(Text(4091).FormatWith(minutes), TextColor.Green));
    }
}
