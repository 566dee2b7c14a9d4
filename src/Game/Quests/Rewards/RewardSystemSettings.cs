namespace App.Quests;

/// <summary>What a start-up checker works with.</summary>
public abstract class RewardSystemSettings : Asset;
