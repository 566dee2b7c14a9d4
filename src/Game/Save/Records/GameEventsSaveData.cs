namespace App.Save;

/// <summary>What is kept on disk of festivals.</summary>
public sealed class GameEventsSaveData
{
    [Authored] List<GameEventSettingsDataBase> m_GameEventsSettingsItems = [];

    public List<GameEventSettingsDataBase> GameEventsSettingsItems => m_GameEventsSettingsItems;
}
