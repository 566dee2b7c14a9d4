namespace App.Minigames.HairDressing;

/// <summary>What all haircuts of a visit are worth together.</summary>
public sealed class LevelCompletedRewardProvider : ProviderBase<LevelCompletedRewardPerStarSettings>
{
    readonly List<ResultViewDataContext> results = new(10);

    /// <summary>On average; halves go to the even number.</summary>
    public int GetStarsCount() =>
        results.Count == 0 ? 0 : (int)MathF.Round(results.Sum(static result => result.StarsCount) / (float)results.Count);

    /// <summary>Hears of a haircut before the levels do, so that the last one counts.</summary>
    protected override void OnCreated() => ServiceLocator.SubscribeMessage(MessageID.HairDressing.ResultAccept, this, OnAcceptResult);

    protected override int GetRewardInt(LevelSettings level, int stars, HairDressingClothesItem? item) =>
        FindPerStarSettings(level, GetStarsCount()) is { } found ? found.RewardFor(found.totalReward) : 0;

    void OnAcceptResult(object? sender, object? data)
    {
        if (data is ResultViewDataContext result)
            results.Add(result);
    }
}
