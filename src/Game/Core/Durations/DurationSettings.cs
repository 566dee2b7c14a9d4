namespace App.Core;

/// <summary>A length of time as a designer writes it.</summary>
public sealed class DurationSettings
{
    public long m_Duration;
    public DurationType m_DurationType;
    public TickFormatType m_DurationTextFormat;

    public long Duration => m_Duration;
    public DurationType DurationType => m_DurationType;
    public TickFormatType DurationTextFormat => m_DurationTextFormat;
    public long Ticks => TickProvider.GetTicks(this);

    public void Initialize(long duration, DurationType durationType, TickFormatType durationTextFormat) =>
        (m_Duration, m_DurationType, m_DurationTextFormat) = (duration, durationType, durationTextFormat);
}
