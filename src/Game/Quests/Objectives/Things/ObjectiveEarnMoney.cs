/*
 * Adds up the rewards of missions finished while this step is active, and finishes once the sum
 * reaches the goal.
 */
namespace App.Quests;

/// <summary>Earn so much with work at the wheel, whatever the vehicle.</summary>
public sealed class ObjectiveEarnMoney : GameplayObjective
{
    public int earnAmount;

    MissionManager? missionManager;
    int currentReward;

    protected override void OnInitialized() => missionManager = ServiceLocator.Get<MissionManager>();

    protected override void OnActivated()
    {
        if (missionManager.Exists())
            missionManager.MissionFinished += OnMissionFinished;
        ShowEarnings();
    }

    protected override void OnDeactivated() => Forget();

    protected override void OnReset() => Forget();

    protected override bool OnValidate() => base.OnValidate() && earnAmount > 0;

    void OnMissionFinished()
    {
        // Called only through the subscription, so the manager is there. With 500 to earn, rewards
        // of 300 and 250 make 550, which is enough.
        currentReward += missionManager!.Rewards;
        ShowEarnings();
        if (currentReward >= earnAmount)
            Finish();
    }

    void ShowEarnings() => ShowCount(currentReward, earnAmount);

    /// <summary>
    /// Runs on deactivation too, so each activation counts from zero.
    /// </summary>
    void Forget()
    {
        currentReward = 0;
        if (missionManager.Exists())
            missionManager.MissionFinished -= OnMissionFinished;
    }
}
