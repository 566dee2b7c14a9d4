namespace App.GUI;

/// <summary>Spans of time as the HUD writes them.</summary>
static class ClockText
{
    /// <summary>"1:05"; parts of a second are left out.</summary>
    public static string Minutes(float seconds) => $"{(int)seconds / 60}:{(int)seconds % 60:00}";

    /// <summary>"01:05"; whole hours are left out.</summary>
    public static string Padded(TimeSpan time) => $"{time.Minutes:00}:{time.Seconds:00}";
}
