namespace App.Quests;

/// <summary>Runs one job mission at a time.</summary>
public sealed class MissionManager : Component
{
    /// <summary>Whether this job is the running one.</summary>
    public bool CompareMission(int missionKey) => false; // open

    public void FinishMission(int missionKey, bool success) { } // open
}
