namespace App.Core;

public sealed class StartUpCheckerServiceData
{
    public RewardSystemSettings[] settings = [];

    public RewardSystemSettings[] Settings => settings;
}
