namespace App.GUI;

/// <summary>After a mini game: a video brings the same reward again.</summary>
public sealed class DoubledRewardViewController : BaseController<DoubledRewardView, IDoubledRewardContext>
{
    /// <summary>Whichever way the player chose.</summary>
    public event EventHandler? Closed;

    /// <summary>For a window that shows it without the other screens knowing.</summary>
    public void ForceInitialize() => OnInitialize();

    public void ForceRefresh() => OnRefresh(force: true);

    public void SetupRewards()
    {
        context = ServiceLocator.Get<DoubledRewardManager>(showError: true);
        ForceRefresh();
    }

    protected override void OnInitialize() => (view.Close, view.WatchAd) = (OnClose, OnWatchAd);

    protected override void OnShow(bool resume) => SetupRewards();

    protected override void OnRefresh(bool force)
    {
        if (!context.Exists())
            return;
        view.OfferAd(context.IsAdAvailable);
        view.rewardMoney.Value = context.RewardMoneyAmount;
        view.rewardExperience.Value = context.RewardXPAmount;
        view.Message.Value = context.Message;
    }

    void OnClose() => Finish(showAd: false);

    void OnWatchAd() => Finish(showAd: true);

    /// <summary>Play goes on first: whoever pays may open the next screen.</summary>
    void Finish(bool showAd)
    {
        viewsManager.ShowLastGameplayView();
        Closed?.Invoke(this, EventArgs.Empty);
        context.OrNull()?.Finish(showAd);
    }
}
