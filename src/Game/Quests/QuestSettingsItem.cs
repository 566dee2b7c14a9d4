namespace App.Quests;

/// <summary>An errand in the catalogue: its names and rewards. What there is to do is told elsewhere, under the same id.</summary>
public sealed class QuestSettingsItem : SettingsItem
{
    public QuestType Type;
    public int NameID;
    public int DescriptionID;

    /// <summary>Where somebody gets it again who has failed.</summary>
    public int WayBackID;
    public QuestReward StartReward = new();
    public QuestReward FinishReward = new();
    public GameTitle[] UnsupportedGames = [];

    public bool IsGameSupported(GameTitle game) => !UnsupportedGames.Contains(game);
}
