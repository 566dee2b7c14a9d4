namespace App.Core;

/// <summary>
/// Watches a cycle on the wall clock, which also runs while the game is closed. When cycles have ended, its owner gives
/// what they bring and starts the next one with <see cref="RestartData"/>.
/// </summary>
public sealed class ReuseActionController
{
    readonly ReuseActionResult result = new();
    ReuseActionSaveData? data;
    DurationSettings cycle = new();
    ReuseActionSetting? setting;

    public Action<ReuseActionResult>? ReuseCompleted { get; set; }

    static long Now => Clock.UtcNow.Ticks;

    public void Initialize(ReuseActionSaveData data, DurationSettings cycle)
    {
        this.data = data;
        this.cycle = cycle;
        if (data.StartTimeStamp == 0 && data.TargetTimeStamp == 0)
            data.Initialize(Now, Now + cycle.Ticks);
    }

    public void Initialize(ReuseActionSaveData data, ReuseActionSetting setting)
    {
        this.setting = setting;
        Initialize(data, setting.reuseSetting);
    }

    /// <summary>The very first look of a player always finds the cycle ended.</summary>
    public ReuseActionResult Check(bool isFirst)
    {
        if (data is null)
            throw new InvalidOperationException("Object is not initialized");
        // Some ticks after its end: any moment then will do.
        var now = isFirst ? data.TargetTimeStamp + 100 : Now;
        var left = data.TargetTimeStamp - now;
        if (left > 0)
            return result.Set(0, left);

        var length = cycle.Ticks;
        var count = left == 0 || length == 0 ? 1 : -left / length + 1;
        result.Set((int)Math.Min(count, int.MaxValue), left == 0 ? 0 : left + length * count);
        ReuseCompleted?.Invoke(result);
        return result;
    }

    /// <summary>Shortens the running cycle by the reward; when that ends it, the next one is a full one.</summary>
    public void Reduce()
    {
        if (data is null || setting?.rewardSetting is not { } reward)
            return;
        data.ReduceTargetTime(reward.Ticks);
        if (data.TargetTimeStamp < Now)
            ReuseCompleted?.Invoke(result.Set(1, cycle.Ticks));
    }

    /// <summary>Starts the next cycle so that the rhythm of the first one goes on.</summary>
    public void RestartData(ReuseActionSaveData data, ReuseActionResult result)
    {
        this.data = data;
        data.Initialize(Now, Now + result.TargetReceivedInTicks);
    }

    public string GetRewardValueTextFormat(TickFormatType format, bool isMinusSign) =>
        (isMinusSign ? "- " : "") + TickProvider.GetFormatText(setting?.rewardSetting?.Ticks ?? 0, format);

    public string GetDurationToTargetTextFormat(long ticks, TickFormatType format) => TickProvider.GetFormatText(ticks, format);
}
