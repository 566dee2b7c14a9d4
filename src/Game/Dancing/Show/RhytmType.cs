namespace App.Dancing;

/// <summary>How lively somebody dances.</summary>
public enum RhytmType
{
    Idle = -1,
    VerySlowRhytm = 0,
    SlowRhytm = 1,
    MidRhytm = 2,
    FastRhytm = 3,
    BreakdanceRhytm = 4,
}
