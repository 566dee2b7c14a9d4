namespace App.Minigames.HairDressing;

/// <summary>What the player gets after the last level.</summary>
/// <param name="StarsCount">Of all his haircuts, on average.</param>
public sealed record CompletedGameResultDataContext(int StarsCount, int RewardMoney);
