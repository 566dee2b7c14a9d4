/*
 * Runs the garbage round as a state machine driven from OnFrame. When the player first drives,
 * SitDown gathers dumpsters and dumps and starts a delay, after which Begin opens a job with the
 * mission manager. Guide then acts on actualMissionPiece, which goes from Collecting over Landfill
 * to Done. Done, a lost truck, a timeout or a spoilt load all lead to End, which clears the
 * targets and starts the next delay. The manager may end the job by itself, so OnFrame compares
 * the key to notice it.
 */
namespace App.Traffic;

/// <summary>Sends the player to four dumpsters, one after the other, and with the load to the landfill.</summary>
public sealed class GarbageTruckDispatching : Component
{
    /// <summary>For the whole round.</summary>
    public int reward;

    const int CollectTextID = 5014, LandfillTextID = 5015, LostTextID = 320925;

    /// <summary>Seconds: to the first job, between two, after a load that was spoilt, and for each way.</summary>
    const float FirstDelay = 5, NextDelay = 10, SpoiltDelay = 5, LegTime = 120;

    /// <summary>Seconds for which he reads that he has to go to another dumpster.</summary>
    const float LostTime = 5;

    /// <summary>Metres from the truck at which the player has given up.</summary>
    const float LostDistance = 30;

    readonly DurationTimer NewMissionTimer = new(), lostTimer = new();
    readonly List<SceneObject> dumpsters = [], dumps = [];
    PlayerCarControl? wheel;
    MissionManager? missionManager;
    GarbageTruckManager targetGarbageTruckManager = null!;
    ContainerParameters? nearestContainer;
    SceneObject? nearestDump;
    int missionKey = -1;

    /// <summary>What was loaded when he was sent to the present dumpster. With another load he needs the next one; -1 for none.</summary>
    int actualDumpster = -1;

    /// <summary>
    /// isTargeted stands for a round under way and stays true after the manager has ended the job,
    /// until End runs. firstSit turns true once and is not reset, so the lists are gathered a
    /// single time.
    /// </summary>
    bool isTargeted, goToDump, firstSit;

    /// <summary>Whoever is getting out has let go of the wheel.</summary>
    bool IsDriven => wheel.OrNull()?.Enabled == true;

    protected override void OnCreated()
    {
        wheel = Find<PlayerCarControl>();
        missionManager = ServiceLocator.Get<MissionManager>();
        targetGarbageTruckManager = this.GetComponentSafe<GarbageTruckManager>()!;
        targetGarbageTruckManager.LoadSpoilt += () => MissionFailedInTruck(SpoiltDelay);
    }

    /// <summary>Also when it bursts.</summary>
    protected override void OnDisabled()
    {
        if (!isTargeted)
            return;
        // The reason has to come first: FailMission uses up the key, so the FinishMission inside
        // MissionFailed finds no running job and cannot overwrite the text.
        LoseTruck();
        MissionFailed();
    }

    protected override void OnFrame()
    {
        if (!firstSit && IsDriven)
            SitDown();
        // LoseTruck ends the job only at the manager. HasGivenUp then finds that the key no longer
        // runs, so AbortMission tidies up in the same frame.
        if (isTargeted && IsLeftBehind())
            LoseTruck();
        if (isTargeted && HasGivenUp())
            AbortMission();
        // Stands below the checks for giving up, which have to work while nobody is at the wheel.
        if (!IsDriven || !missionManager.Exists() || dumpsters.Count == 0)
            return;
        if (NewMissionTimer.Done())
            Begin(missionManager);
        if (isTargeted)
            Guide(missionManager);
    }

    public void AbortMission()
    {
        missionManager.OrNull()?.FinishMission(missionKey, success: false);
        targetGarbageTruckManager.actualMissionPiece = MissionPiece.Empty;
        End();
    }

    public void MissionFailed()
    {
        AbortMission();
        GarbageCapacity.Instance.Deactivate();
    }

    public void MissionFailedInTruck(float nextMissionDelay)
    {
        // End, called within, starts the timer with NextDelay; the delay given here has to be set
        // afterwards to replace it.
        AbortMission();
        NewMissionTimer.Run(nextMissionDelay);
    }

    void SitDown()
    {
        firstSit = true;
        NewMissionTimer.Run(FirstDelay);
        foreach (var thing in World.FindAllByTag(Tags.Dumpster))
            if (thing.Name == GarbageSettings.ReallyDumpsterName)
                dumpsters.Add(thing);
        dumps.AddRange(World.FindAllByTag(Tags.Dump));
    }

    bool IsLeftBehind() => ServiceLocator.GetPlayerModel().Health.OrNull() is { } hero
        && Vector3.Distance(hero.Transform.Position, Transform.Position) > LostDistance;

    void LoseTruck() => missionManager.OrNull()?.FailMission(missionKey, JobFailure.VehicleLost);

    /// <summary>Arrested or dead; or the job is over, or something else took his time.</summary>
    bool HasGivenUp() => ServiceLocator.GetPlayerModel() is var player
        && (player.Health.OrNull() is not { } hero || hero.Dead()
            || (player.HeroObject.OrNull()?.Find<RagdollInteractor>()).OrNull() is { standUpBlocked: true })
        || missionManager.OrNull()?.CompareMission(missionKey) != true;

    void Begin(MissionManager missions)
    {
        NewMissionTimer.Stop();
        (isTargeted, goToDump, actualDumpster) = (true, false, -1);
        // Has to precede StartMission, since CollectText subtracts the present load.
        targetGarbageTruckManager.ResetCapacity();
        missionKey = missions.StartMission(CollectText, null);
        targetGarbageTruckManager.actualMissionPiece = MissionPiece.Collecting;
    }

    void Guide(MissionManager missions)
    {
        var truck = targetGarbageTruckManager;
        switch (truck.actualMissionPiece)
        {
            case MissionPiece.Done:
                missions.FinishMission(missionKey, success: true);
                End();
                break;
            // Changes state and text only; goToDump is still false, so the next call of Guide
            // picks the landfill.
            case MissionPiece.Collecting when truck.IsFull:
                truck.actualMissionPiece = MissionPiece.Landfill;
                GarbageCapacity.Instance.SetValue(truck.AllCapacity);
                missions.SetJobText(missionKey, LocalizationManager.GetLocalizedText(LandfillTextID));
                break;
            // A load has got lost on the way.
            case MissionPiece.Landfill when !truck.IsFull && !truck.InLandfill:
                (truck.actualMissionPiece, goToDump, actualDumpster) = (MissionPiece.Collecting, false, -1);
                // At -1 the next call picks a dumpster afresh and, as the load differs from it,
                // shows no text about a lost one.
                break;
            case MissionPiece.Landfill when !goToDump:
                SendToLandfill(missions);
                break;
            // The next one, also when somebody knocked this one over, or the city's own truck was faster.
            case MissionPiece.Collecting when actualDumpster != truck.AllCapacity
                || nearestContainer.OrNull() is { PhysicActivated: true } or { InMission: false } or { Object.ActiveInHierarchy: false }:
                var isLost = actualDumpster == truck.AllCapacity;
                // isLost is taken before this call, which sets actualDumpster to the present load.
                // Sent with load 1 and still at 1, the dumpster was lost; at 2 the load has grown,
                // and no such text follows.
                SendToNextDumpster(missions);
                if (isLost)
                    TellLost(missions);
                break;
            case MissionPiece.Collecting when lostTimer.TryFinish():
                missions.SetJobText(missionKey, CollectText);
                break;
        }
    }

    void SendToNextDumpster(MissionManager missions)
    {
        actualDumpster = targetGarbageTruckManager.AllCapacity;
        nearestContainer.OrNull()?.DeactivateMissionDumpster();
        nearestContainer = Nearest(dumpsters, static dumpster => dumpster.ActiveInHierarchy
            && dumpster.Find<ContainerParameters>().OrNull() is { IsFull: true, PhysicActivated: false } container
            && !container.CheckAI()).OrNull()
            ?.Find<ContainerParameters>();
        if (nearestContainer.Exists())
        {
            nearestContainer.SetAsMissionDumpster();
            Send(missions, nearestContainer.Transform.Position, TargetCursorType.Container);
            // Sets the pay and does not add to it, so the round pays this once, on success.
            missions.SetRewards(missionKey, reward);
        }
        missions.SetJobText(missionKey, CollectText);
        GarbageCapacity.Instance.SetValue(actualDumpster);
    }

    void TellLost(MissionManager missions)
    {
        missions.SetJobText(missionKey, LocalizationManager.GetLocalizedText(LostTextID));
        lostTimer.Run(LostTime);
    }

    void SendToLandfill(MissionManager missions)
    {
        // Set before the search, so Guide comes here once per full load even when no dump is
        // found.
        goToDump = true;
        nearestContainer.OrNull()?.DeactivateMissionDumpster();
        nearestContainer = null;
        nearestDump = Nearest(dumps, static dump => dump.ActiveInHierarchy);
        if (!nearestDump.Exists())
            return;
        Send(missions, nearestDump.Transform.Position, TargetCursorType.Landfill);
        nearestDump.Find<LandfillController>().OrNull()?.ActivateEffect();
    }

    void Send(MissionManager missions, Vector3 place, TargetCursorType sign)
    {
        missions.SetMapTarget(missionKey, place, sign);
        // Replaces the countdown under way: each way gets its full LegTime, and seconds left over
        // are not carried along.
        missions.SetRemainTime(missionKey, LegTime);
    }

    /// <summary>
    /// Shared way out of a round, done or given up. Dumpster and landfill are switched off before
    /// their references are cleared, or they would stay marked.
    /// </summary>
    void End()
    {
        nearestContainer.OrNull()?.DeactivateMissionDumpster();
        nearestDump.OrNull()?.Find<LandfillController>().OrNull()?.DeactivateEffect();
        targetGarbageTruckManager.InLandfill = isTargeted = false;
        (nearestContainer, nearestDump) = (null, null);
        NewMissionTimer.Run(NextDelay);
    }

    /// <summary>
    /// Tells how many are still missing: with a MaxContainerCapacity of 4 and an AllCapacity of 1
    /// it puts in 3.
    /// </summary>
    string CollectText => string.Format(LocalizationManager.GetLocalizedText(CollectTextID),
        targetGarbageTruckManager.MaxContainerCapacity - targetGarbageTruckManager.AllCapacity);

    /// <summary>
    /// Measures straight from the truck and answers null when nothing fits. The lists are gathered
    /// once, so a thing may be gone by now; Exists is asked before fits touches it.
    /// </summary>
    SceneObject? Nearest(List<SceneObject> things, Predicate<SceneObject> fits)
    {
        SceneObject? nearest = null;
        var shortest = float.MaxValue;
        foreach (var thing in things)
            if (thing.Exists() && fits(thing) && Vector3.Distance(thing.Transform.Position, Transform.Position) is var distance
                && distance < shortest)
                (nearest, shortest) = (thing, distance);
        return nearest;
    }
}
