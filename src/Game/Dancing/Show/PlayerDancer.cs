/*
 * Chooses the hero's dances. When the time of the last one is up and a song is chosen, OnFrame
 * lets Wanted turn the number of active symbols into a kind of dance, then shows it and starts the
 * timer again. Idle lasts until other code sets another kind, except in a breakdance song.
 */
namespace App.Dancing;

/// <summary>The hero. The more symbols are on their way, the wilder he gets.</summary>
public sealed class PlayerDancer : AbstractDancer
{
    public DancingManager dancingManager = null!;

    public PlayerDancer() => (minDanceAnimChangeDelay, maxDanceAnimChangeDelay) = (2, 4);

    public RhytmType CurrentRhytmType { get; set; } = RhytmType.Idle;

    protected override void OnFirstFrame()
    {
        // Finds the animator that Show needs.
        base.OnFirstFrame();
        Show(RhytmType.Idle);
    }

    protected override void OnFrame()
    {
        if (!IsTired || dancingManager.dropboxMusicManager.selectedSong is not { } song)
            return;
        if (CurrentRhytmType != RhytmType.Idle || song.Breakdance)
            CurrentRhytmType = Wanted(song.Breakdance, dancingManager.activeSymbolObjects.Count);
        Show(CurrentRhytmType);
        ChangeDance(CurrentRhytmType);
    }

    /// <summary>
    /// The order of the cases counts: no symbols means very slow even in a breakdance song.
    /// </summary>
    static RhytmType Wanted(bool breaks, int symbols) => (breaks, symbols) switch
    {
        (_, 0) => RhytmType.VerySlowRhytm,
        (true, _) => RhytmType.BreakdanceRhytm,
        (_, <= 2) => RhytmType.SlowRhytm,
        (_, 3) => RhytmType.MidRhytm,
        _ => RhytmType.FastRhytm,
    };
}
