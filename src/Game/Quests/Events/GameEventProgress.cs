namespace App.Quests;

/// <summary>One event and how far the player has come with it: when it pays out next, and how often it has.</summary>
sealed class GameEventProgress
{
    const int NextPayoutID = 4145, NoRoomID = 4146, BeginsInID = 4147;

    readonly GameEventsSaveEntityManager saves = new();
    readonly ReuseActionController timer = new();
    readonly GameEventSettingsItem settings;
    readonly GameEventSettingsDataBase record;

    /// <param name="onDue">A payout falls due. Answers whether there was anything to pay; else the player keeps his claim.</param>
    public GameEventProgress(GameEventSettingsItem settings, DurationSettings period, Func<bool> onDue)
    {
        this.settings = settings;
        record = saves.FindGameEventsSettingsData(settings.id) ?? Begin(settings.id);
        timer.Initialize(record.ReuseActionSaveData, period);
        timer.ReuseCompleted = result =>
        {
            if (onDue())
                SetRepeatedCount(result);
        };
    }

    public bool HasBegun => !settings.IsBefore;

    public bool IsTerminated => record.IsTerminated;

    /// <summary>Whether the limit, if there is one, leaves no payout.</summary>
    public bool IsMaxRepeatedExceeded => settings.IsMaxRepeatLimitExceeded(record.RepeatedCount);

    public bool HasPayoutsLeft => record.RepeatedCount < settings.MaxRepeated;

    /// <summary>The first payout is due at once.</summary>
    public ReuseActionResult Check() => timer.Check(isFirst: record.RepeatedCount == 0);

    public void Terminate()
    {
        record.SetIsTerminated(true);
        saves.Save();
    }

    /// <summary>Tells the player what is in the way of a payout, if anything is.</summary>
    public bool IsHindered(int freePositions, int requiredPositions)
    {
        if (freePositions < requiredPositions)
            Tell(Text(NoRoomID));
        else if (!HasBegun)
            Tell($"{Text(BeginsInID)} {Format((settings.Start - settings.GetDateTimeNow).Ticks, TickFormatType.DayHoursMinutesSeconds)}.");
        else
            return false;
        return true;
    }

    public static void ShowTimeToRespawnItems(ReuseActionResult result) =>
        Tell($"{Text(NextPayoutID)} {Format(result.TargetReceivedInTicks, TickFormatType.HoursMinutesSeconds)}");

    GameEventSettingsDataBase Begin(string eventID)
    {
        var begun = new GameEventSettingsDataBase();
        begun.Initialize(eventID, Clock.UtcNow);
        saves.Add(begun);
        saves.Save();
        return begun;
    }

    /// <summary>Whoever was away for long has missed the payouts in between.</summary>
    void SetRepeatedCount(ReuseActionResult result)
    {
        timer.RestartData(record.ReuseActionSaveData, result);
        record.SetRepeated(record.RepeatedCount.PlusSaturated(result.TargetReceivedCount));
        saves.Save();
    }

    static string Text(int id) => LocalizationManager.GetLocalizedText(id);

    static string Format(long ticks, TickFormatType format) => TickProvider.GetFormatText(ticks, format);

    static void Tell(string text) => ServiceLocator.SendMessage(
        MessageID.GUI.ShowText, null, LocalizationManager.Instance.GetColoredText(text, TextColor.Red));
}
