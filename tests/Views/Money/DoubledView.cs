/*
 * Shows the reward screen without any race being run. The message and the amounts are set first,
 * because the reward manager itself is handed to the screen as its context.
 */
using App.Core;
using App.GUI;

namespace Views.Money;

/// <summary>What a finished race has brought in.</summary>
public class DoubledView : View
{
    public override string Scene => SceneNames.AirTracksMinigameScene;

    public override IReadOnlyList<Step> Steps => [Wait(1), Do(Finish), Wait(0.6f), Picture("reward")];

    static void Finish()
    {
        var rewards = World.Find<DoubledRewardManager>()!;
        rewards.Message = "Track finished!";
        rewards.SetRewards(500, 20);
        World.Find<ViewsManager>()!.ShowView(PanelType.DoubledRewardView, rewards);
    }
}
