namespace App.Quests;

/// <summary>Whether a video brings the player one of the rewards after his death.</summary>
public enum RewardState
{
    Unavailable = 0,
    Locked = 1,
    Ready = 2,
    Finished = 3,
}
