/*
 * Turns the hits and misses that symbols report into points, a combo and a record of recent
 * results. A hit is paid first, then moves the combo, whose rises start a timed praise; a miss
 * throws the combo away. Too many recent misses end the song through SongEnded, which stops the
 * praise and rates Score against TotalSymbolCount. CleanupSymbols has to fill the record before
 * the first result arrives.
 */
using System.Collections;

namespace App.Dancing;

/// <summary>What hits and misses count.</summary>
public sealed partial class DancingManager
{
    const int HighestMultiplier = 3, ResultsRemembered = 20;
    const float ProgressOfHit = 0.1f;

    /// <summary>Points of a hit without a combo; the song's own.</summary>
    public float baseScoreMultiplier = 1;

    /// <summary>So many misses among the last results end the song.</summary>
    public int maxWrongSymbolsCount = 10;

    /// <summary>The first three greet each rise of the multiplier.</summary>
    public AnnouncerEffect[] announcerEffects = [];

    readonly Queue<bool> symbolsSuccessMemory = new();
    Routine? praise;

    public int Score { get; private set; }

    /// <summary>0 to 3.</summary>
    public int ComboMultiplier { get; private set; }

    /// <summary>0 to 1, the way to the next multiplier.</summary>
    public float CurrentComboProgress { get; private set; }

    public int SuccessSymbolCount { get; private set; }

    public int FailedSymbolCount { get; private set; }

    public int TotalSymbolCount { get; private set; }

    public void AddScore(int points)
    {
        Score += points;
        dancingView.UpdateScore(Score);
    }

    public void Success()
    {
        // Paid before the combo moves, so the hit that raises the multiplier still earns the old
        // rate. Fractions are cut off: 1.5 at multiplier 2 makes 4.5, so 4 points.
        AddScore((int)(baseScoreMultiplier * (ComboMultiplier + 1)));
        AddComboProgress(ProgressOfHit);
        AddSymbolSuccessToMemory(true);
        SuccessSymbolCount++;
        TotalSymbolCount++;
    }

    public void Failure()
    {
        ClearComboMultipler();
        dancingView.StartFailEffect();
        failSoundEffect.Play();
        FailedSymbolCount++;
        TotalSymbolCount++;
        // Comes last because it can end the song, and the rating there needs this miss in
        // TotalSymbolCount.
        AddSymbolSuccessToMemory(false);
    }

    /// <summary>Ten hits come to a little more than 1, so the tenth raises the multiplier.</summary>
    public void AddComboProgress(float progress)
    {
        CurrentComboProgress += progress;
        if (CurrentComboProgress > 1)
        {
            // What exceeds 1 is dropped. At the highest multiplier the bar still fills and
            // empties, each time for another praise.
            CurrentComboProgress = 0;
            AddComboMultiplier();
            comboUpSound.Play();
        }
        dancingView.UpdateComboProgress(CurrentComboProgress);
    }

    public void AddComboMultiplier()
    {
        if (ComboMultiplier >= HighestMultiplier)
        {
            praise = StartRoutine(Announce(Chance.Of(announcerEffects)));
            return;
        }
        ComboMultiplier++;
        // The multiplier is 1 to 3 here, so the array needs at least three effects.
        praise = StartRoutine(Announce(announcerEffects[ComboMultiplier - 1]));
        dancingView.ChangeComboSign(ComboMultiplier);
        dancingView.StartComboMultiplierEffect();
        if (ComboMultiplier == HighestMultiplier)
            dancingView.StartScoreOnFireEffect();
    }

    public void ClearComboMultipler()
    {
        (ComboMultiplier, CurrentComboProgress) = (0, 0);
        dancingView.ChangeComboSign(0);
        dancingView.UpdateComboProgress(0);
        dancingView.StopScoreOnFireEffect();
    }

    public void AddSymbolSuccessToMemory(bool isHit)
    {
        // One out, one in keeps the length; on an empty queue Dequeue would throw. It starts full
        // of hits, so with a limit of 10 the tenth miss within 20 results ends the song.
        symbolsSuccessMemory.Dequeue();
        symbolsSuccessMemory.Enqueue(isHit);
        if (symbolsSuccessMemory.Count(static result => !result) >= maxWrongSymbolsCount)
            SongEnded(manualEnd: false, failure: true);
    }

    void EndPraise()
    {
        // A stopped routine doesn't reach its own last line, so the effects are hidden here.
        StopRoutine(praise);
        foreach (var effect in announcerEffects)
            effect.effectObject.Object.Active = false;
    }

    static IEnumerator Announce(AnnouncerEffect effect)
    {
        yield return new WaitSeconds(0.5f);
        effect.effectObject.Object.Active = true;
        effect.effectSound.Play();
        yield return new WaitSeconds(1);
        effect.boomEffect.StartBoom();
        yield return new WaitSeconds(1);
        effect.effectObject.PlayOutro();
        yield return new WaitSeconds(1);
        effect.effectObject.Object.Active = false;
    }
}
