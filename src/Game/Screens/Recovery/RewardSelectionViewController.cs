/*
 * Links the reward manager to the selection view while that is shown. Showing notifies the
 * manager, subscribes to its changes and hands its states to the view; hiding takes all this back,
 * so that the next showing doesn't subscribe twice. The manager's changes and the player's own
 * request both end in RefreshData.
 */
namespace App.GUI;

/// <summary>After a death: three rewards, a video each.</summary>
public sealed class RewardSelectionViewController : BaseController<RewardSelectionView>
{
    RewardManager? manager;

    protected override void OnInitialize()
    {
        manager = ServiceLocator.Get<RewardManager>();
        view.Refreshed = OnRefresh;
        view.Cancel = () => viewsManager.BackNestedView();
        view.SelectReward = index => manager.OrNull()?.RewardRequest(index);
    }

    protected override void OnShow(bool resume)
    {
        shared.scoreSnippet.Active = true;
        if (!manager.Exists())
            return;
        manager.OnRewardSelectionActivated();
        manager.DataChanged += OnDataRewardDataChanged;
        view.Data = manager.RewardData;
        RefreshData();
    }

    protected override void OnHide(bool suspend)
    {
        shared.scoreSnippet.Active = false;
        view.Data = [];
        if (!manager.Exists())
            return;
        manager.OnRewardSelectionDeactivated();
        manager.DataChanged -= OnDataRewardDataChanged;
    }

    /// <summary>The player asks whether there are videos by now.</summary>
    void OnRefresh()
    {
        manager.OrNull()?.OnRewardSelectionRefreshRequest();
        RefreshData();
    }

    void OnDataRewardDataChanged(int index, RewardState state) => RefreshData();

    void RefreshData()
    {
        view.DataChanged = true;
        // A single unavailable reward is enough to bring up the notice and the refresh button; an
        // empty array counts as available.
        view.isAvailable.Value = !view.Data.Contains(RewardState.Unavailable);
    }
}
