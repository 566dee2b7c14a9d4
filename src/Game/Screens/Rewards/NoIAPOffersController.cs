namespace App.GUI;

/// <summary>Ways to money for a player who has too little.</summary>
public sealed class NoIAPOffersController : BaseController<NoIAPOffersView, RewardBaseData>
{
    protected override void OnShow(bool resume)
    {
        view.CloseAction = OnButtonCloseClicked;
        var reward = context ?? ServiceLocator.Get<RewardManagerBase>().OrNull()?.DefaultReward;
        view.reward.Value = reward?.currencyType.GetFormat(reward.money);
    }

    void OnButtonCloseClicked() => viewsManager.BackNestedView();
}
