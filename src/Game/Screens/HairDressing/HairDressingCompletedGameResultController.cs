/*
 * Works out the salon's total result itself when shown, instead of taking a context from the
 * caller, and leaves the rest of the window to the base class.
 */
using App.Minigames.HairDressing;

namespace App.GUI;

/// <summary>After the last level of the salon.</summary>
public sealed class HairDressingCompletedGameResultController
    : HairDressingResultControllerBase<HairDressingCompletedGameResultView, CompletedGameResultDataContext>
{
    protected override void OnShow(bool resume)
    {
        // Must come before ShowResult and the first refresh, which both read from this context.
        context = ServiceLocator.Get<HairCutResultManager>(showError: true)!.CheckTotalResult();
        ShowResult(context.StarsCount);
    }

    protected override void OnRefresh(bool force) => view.rewardTextValue.text = valueFormat.FormatWith(context!.RewardMoney);

    protected override void GiveReward() => rewards!.AssignReward(new(context!.RewardMoney, CurrencyType.GameMoney));
}
