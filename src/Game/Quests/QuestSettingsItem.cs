namespace App.Quests;

/// <summary>An errand in the catalogue: its names and rewards. What there is to do is told elsewhere, under the same id.</summary>
public sealed class QuestSettingsItem : SettingsItem
{
    public QuestType Type;
    public int NameID;
    public int DescriptionID;
    public QuestReward StartReward = new();
    public QuestReward FinishReward = new();
    public GameTitle[] UnsupportedGames = [];

    public bool IsGameSupported(GameTitle game) => !UnsupportedGames.Contains(game);
}
