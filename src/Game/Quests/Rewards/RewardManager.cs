namespace App.Quests;

/// <summary>Offers rewards after a return to life.</summary>
public sealed class RewardManager : Component
{
    public void ResetRewardStates() { } // open
}
