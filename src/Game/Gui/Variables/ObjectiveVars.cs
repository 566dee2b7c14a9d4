/*
 * Turns the current objective into three texts that VarsManager refreshes in game scenes; an
 * absent or inactive objective empties them all.
 */
namespace App.GUI;

/// <summary>The current objective of a quest.</summary>
public sealed class ObjectiveVars
{
    const float SecondsBetweenUpdates = 0.25f;

    public readonly StringVar remainingText = new();
    public readonly StringVar shortDescription = new();
    public readonly StringVar longDescription = new();
    float updateTime;

    public void Refresh(GameplayObjective? objective)
    {
        if (!objective.Exists() || !objective.IsActive)
        {
            Clean();
            return;
        }
        shortDescription.Value = objective.shortDescription;
        longDescription.Value = objective.longDescription;
        // A hidden limit goes in as 0, which empties the remaining time.
        RefreshRemainingTime(objective.hideTimeLimit ? 0 : objective.RemainingTime);
    }

    internal void Clean() => remainingText.Value = shortDescription.Value = longDescription.Value = "";

    /// <summary>In seconds; 0 for no limit.</summary>
    internal void RefreshRemainingTime(float time)
    {
        if (time <= 0)
        {
            remainingText.Value = "";
            return;
        }
        // Counts down to the next rewrite, so the clock text is built about four times a second,
        // not each frame.
        updateTime -= Time.Delta;
        if (updateTime > 0)
            return;
        updateTime = SecondsBetweenUpdates;
        remainingText.Value = ClockText.Minutes(time);
    }
}
