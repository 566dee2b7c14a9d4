namespace App.Save;

public sealed class GameEventsSaveData
{
    public List<GameEventSettingsDataBase> m_GameEventsSettingsItems = [];

    public List<GameEventSettingsDataBase> GameEventsSettingsItems => m_GameEventsSettingsItems;
}
