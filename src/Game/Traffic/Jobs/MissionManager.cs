namespace App.Traffic;

/// <summary>
/// Runs one job at a time: what is to be done, where, until when, and what it pays. Whoever started a job holds its key; an old key
/// changes nothing any more.
/// </summary>
public sealed class MissionManager : Component
{
    const int DoneTextID = 5006, FailedTextID = 5007;

    /// <summary>Seconds.</summary>
    const float ResultDuration = 5;

    MissionLabel? missionLabel;
    MissionTimer? missionTimer;
    PlayerSaveEntity? playerSave;
    Action? afterStop;
    int counter, missionKey;

    /// <summary>A job was done and paid.</summary>
    public event Action? MissionFinished;

    /// <summary>The place on the map is another one, or there is none any more.</summary>
    public event Action? TargetChanged;

    /// <summary>What the running job pays, the hero's bonus included.</summary>
    public int Rewards { get; private set; }

    public (Vector3 Position, TargetCursorType Cursor)? Target { get; private set; }

    protected override void OnCreated()
    {
        missionLabel = ServiceLocator.Get<MissionLabel>();
        missionTimer = ServiceLocator.Get<MissionTimer>();
        playerSave = ServiceLocator.Get<SaveEntities>().OrNull()?.PlayerSave;
    }

    /// <summary>Ends the one that runs, if any, and answers the key of the new one.</summary>
    /// <param name="afterStopMissionCallback">Cleans up after it, however it ends.</param>
    public int StartMission(string jobText, Action? afterStopMissionCallback)
    {
        CleanUp();
        afterStop = afterStopMissionCallback;
        missionKey = ++counter;
        missionLabel.OrNull()?.Show(jobText);
        return missionKey;
    }

    /// <summary>Whether this job is the running one.</summary>
    public bool CompareMission(int missionKey) => missionKey > 0 && missionKey == this.missionKey;

    public bool SetMapTarget(int missionKey, Vector3 position, TargetCursorType cursorType)
    {
        if (!CompareMission(missionKey))
            return false;
        PointTo((position, cursorType));
        return true;
    }

    public bool SetJobText(int missionKey, string jobText)
    {
        if (!CompareMission(missionKey))
            return false;
        missionLabel.OrNull()?.Show(jobText);
        return true;
    }

    public bool SetRewards(int missionKey, int rewards)
    {
        if (!CompareMission(missionKey))
            return false;
        Rewards = SkillBonusProvider.GetResultWithSkillBonus(rewards, AttributeType.JobReward, isPercentual: true);
        return true;
    }

    /// <summary>Seconds until it has failed.</summary>
    public bool SetRemainTime(int missionKey, float remainTime)
    {
        if (!CompareMission(missionKey))
            return false;
        missionTimer.OrNull()?.StartCountdown(remainTime, () => FinishMission(missionKey, success: false));
        return true;
    }

    public bool FinishMission(int missionKey, bool success) =>
        Finish(missionKey, success, LocalizationManager.GetLocalizedText(success ? DoneTextID : FailedTextID));

    /// <summary>Ends it without pay, and says why.</summary>
    public bool FailMission(int missionKey, int reasonTextID) => Finish(missionKey, success: false,
        $"{LocalizationManager.GetLocalizedText(reasonTextID)}\n{LocalizationManager.GetLocalizedText(FailedTextID)}");

    bool Finish(int missionKey, bool success, string result)
    {
        if (!CompareMission(missionKey))
            return false;
        missionLabel.OrNull()?.Show(result, ResultDuration);
        // Nobody can end it a second time.
        this.missionKey = 0;
        if (success)
            Pay();
        CleanUp();
        return true;
    }

    void Pay()
    {
        if (Rewards > 0 && playerSave is not null)
            playerSave.Earn(Rewards, autoSave: true);
        MissionFinished?.Invoke();
        ServiceLocator.SendMessage(MessageID.Job.Completed, this, Rewards);
    }

    /// <summary>The callback may already begin something new.</summary>
    void CleanUp()
    {
        missionTimer.OrNull()?.AbortCountdown();
        PointTo(null);
        var callback = afterStop;
        (missionKey, Rewards, afterStop) = (0, 0, null);
        callback?.Invoke();
    }

    void PointTo((Vector3, TargetCursorType)? target)
    {
        Target = target;
        TargetChanged?.Invoke();
    }
}
