/*
 * Turns an order into a timed mission around one crime. Order starts the mission, lets
 * CrimeObjectives draw a task, then fills in text, map target and time. The task's end returns
 * through OnObjectiveFinished, and OnMissionEnd puts away a task that is still active.
 */
namespace App.Quests;

/// <summary>Sends the player after suspects and stolen cars.</summary>
public sealed class PoliceCarDispatching : VehicleDispatching
{
    /// <summary>Seconds.</summary>
    public const float TIME_LIMIT = 180;

    CrimeObjectives? crimeObjectives;

    protected override void OnCreated()
    {
        base.OnCreated();
        crimeObjectives = ServiceLocator.Get<CrimeObjectives>();
    }

    public string GetObjectiveText() => crimeObjectives.OrNull()?.CurrentObjective.OrNull()?.ShortDecription ?? "";

    public void SetMapTarget(int missionKey)
    {
        if (crimeObjectives.OrNull()?.CurrentObjective.OrNull() is INavigationItem task)
            MissionManager.OrNull()?.SetMapTarget(missionKey, task.Position, TargetCursorType.Police);
    }

    public void OnObjectiveFinished(bool success) => FinishMission(success);

    public void OnMissionEnd() => crimeObjectives.OrNull()?.DeactivateObjective();

    protected override void Order(MissionManager missions)
    {
        if (!crimeObjectives.Exists())
            return;
        // First of all this ends what another police car was called to: they share the calls.
        MissionKey = missions.StartMission("", OnMissionEnd);
        // Stands after StartMission, since ending the older mission would put this new task away,
        // and before the text and target, which are read from it.
        crimeObjectives.ActivateRandomObjective(OnObjectiveFinished);
        missions.SetJobText(MissionKey, GetObjectiveText());
        SetMapTarget(MissionKey);
        missions.SetRemainTime(MissionKey, TIME_LIMIT);
    }

    void FinishMission(bool isSuccess)
    {
        // Read before the mission is finished: once the task is cleared, GetRaward answers
        // rewardDestroyVehicle even for a killed target.
        if (isSuccess)
            MissionManager!.SetRewards(MissionKey, crimeObjectives!.GetRaward());
        MissionManager!.FinishMission(MissionKey, isSuccess);
    }
}
