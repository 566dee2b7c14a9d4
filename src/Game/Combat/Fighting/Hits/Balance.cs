namespace App.Fighting;

/// <summary>Many fists at once don't make the hero helpless for good: whoever has reeled or lain there stands firm for a while.</summary>
sealed class Balance
{
    /// <summary>Seconds of reeling in one go, and of standing firm after it.</summary>
    const float LongestReel = 1, Duration = 2.5f;

    float reelsSince, keptUntil;

    /// <summary>Blows hurt, and nothing more.</summary>
    public bool IsKept => Time.Now < keptUntil;

    public void Update(bool isHelpless)
    {
        if (!isHelpless)
            reelsSince = Time.Now;
        else if (Time.Now > reelsSince + LongestReel)
            keptUntil = Time.Now + Duration;
    }
}
