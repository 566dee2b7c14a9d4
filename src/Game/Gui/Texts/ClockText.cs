namespace App.GUI;

/// <summary>Spans of time as the HUD writes them.</summary>
static class ClockText
{
    /// <summary>Each second of an hour, written once: clocks run on the screen for minutes and need no new memory for it.</summary>
    static readonly string[] hour = [.. Enumerable.Range(0, 60 * 60).Select(static second => $"{second / 60:00}:{second % 60:00}")];

    /// <summary>"1:05"; parts of a second are left out.</summary>
    public static string Minutes(float seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    /// <summary>"01:05"; whole hours are left out.</summary>
    public static string Padded(TimeSpan time) => hour[Math.Max(0, time.Minutes * 60 + time.Seconds)];
}
