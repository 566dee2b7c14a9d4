namespace App.Quests;

/// <summary>How far the player has come with each event, in the saved progress of the present scene.</summary>
public sealed class GameEventsSaveEntityManager
{
    readonly PlayerSaveEntity playerSaveEntity = ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave;

    public GameEventsSaveEntity GameEventsSaveEntity => playerSaveEntity.giftsSaveEntity;

    List<GameEventSettingsDataBase> Records => GameEventsSaveEntity.Record.GameEventsSettingsItems;

    /// <summary>None before the player has met the event.</summary>
    public GameEventSettingsDataBase? FindGameEventsSettingsData(string eventID) => Records.Find(record => record.GameEventID == eventID);

    public void Add(GameEventSettingsDataBase record)
    {
        if (!Records.Contains(record))
            Records.Add(record);
    }

    public void Save() => playerSaveEntity.Save();
}
