namespace App.Dancing;

/// <summary>Somebody in the crowd, who keeps to one kind of dances.</summary>
public sealed class BackgroundDancer : AbstractDancer
{
    /// <summary>What his animator plays, and of which kind the dances are counted.</summary>
    public int rhytmType;
    public RhytmType CurrentRhytmType;

    public BackgroundDancer() => (minDanceAnimChangeDelay, maxDanceAnimChangeDelay) = (4, 10);

    protected override void OnFrame()
    {
        if (!IsTired)
            return;
        Show((RhytmType)rhytmType);
        ChangeDance(CurrentRhytmType);
    }
}
