namespace App.Core;

/// <summary>What players are given when they start the game.</summary>
public sealed class StartUpCheckerServiceData
{
    public RewardSystemSettings[] settings = [];

    public RewardSystemSettings[] Settings => settings;
}
