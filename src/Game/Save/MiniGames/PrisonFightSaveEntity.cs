namespace App.Save;

/// <summary>How far the player has come in the fight club.</summary>
public sealed class PrisonFightSaveEntity : CloudSaveEntity<PrisonFightSaveEntity>
{
    public int tournamentProgress;
    public int wins;

    public PrisonFightSaveEntity(string parentKey, string key)
    {
        GenerateEntityKey(parentKey, key);
        SettingsID = key;
    }

    public string SettingsID { get; }

    protected override void Exchange(ValueExchange values)
    {
        values.Value("tournamentProgress", ref tournamentProgress);
        values.Value("rank", ref wins);
    }

    protected override string Describe() => $"TournamentProgress: {tournamentProgress}";

    protected override void OnCloudDataMerge(PrisonFightSaveEntity cloudData)
    {
        if (cloudData.SettingsID != SettingsID)
            return;
        tournamentProgress = cloudData.tournamentProgress;
        wins = cloudData.wins;
    }
}
