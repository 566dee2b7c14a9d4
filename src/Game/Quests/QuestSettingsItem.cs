namespace App.Quests;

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
