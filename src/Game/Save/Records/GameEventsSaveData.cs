namespace App.Save;

public sealed class GameEventsSaveData
{
    [Authored] List<GameEventSettingsDataBase> m_GameEventsSettingsItems = [];

    public List<GameEventSettingsDataBase> GameEventsSettingsItems => m_GameEventsSettingsItems;
}
