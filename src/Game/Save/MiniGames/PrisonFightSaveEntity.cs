namespace App.Save;

/// <summary>How far the player has come in the fight club.</summary>
public sealed class PrisonFightSaveEntity(string parentKey, string id) : ItemSaveEntity<PrisonFightSaveEntity>(parentKey, id)
{
    public int tournamentProgress;

    /// <summary>They make the rank, and are saved under that word.</summary>
    public int wins;

    protected override void Exchange(ValueExchange values)
    {
        values.Value("tournamentProgress", ref tournamentProgress);
        values.Value("rank", ref wins);
    }

    protected override string Describe() => $"TournamentProgress: {tournamentProgress}";

    protected override void OnSameItemMerge(PrisonFightSaveEntity cloudData)
    {
        tournamentProgress = cloudData.tournamentProgress;
        wins = cloudData.wins;
    }
}
