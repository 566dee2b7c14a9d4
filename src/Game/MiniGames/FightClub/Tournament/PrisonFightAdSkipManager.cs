namespace App.Minigames;

/// <summary>The second chance has been granted by then; the video is all that it takes.</summary>
public sealed class PrisonFightAdSkipManager : RewardManagerBase, PrisonFightAdSkipContext
{
    public void Finish(bool showAd)
    {
        if (showAd)
            ShowAd();
    }
}
