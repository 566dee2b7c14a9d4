namespace App.Core;

/// <summary>A length of time as a designer writes it.</summary>
public sealed class DurationSettings
{
    public long duration;
    public DurationType durationType;

    /// <summary>Counts for nothing yet.</summary>
    public TickFormatType durationTextFormat;

    public long Ticks => TickProvider.GetTicks(this);
}
