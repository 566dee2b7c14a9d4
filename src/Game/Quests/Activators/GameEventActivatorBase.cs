namespace App.Quests;

/// <summary>Takes what an event brought out of the city when the event is over.</summary>
public abstract class GameEventActivatorBase : GameObjectActivatorManagerBase
{
    [SettingsID(typeof(GameEventItemsSettingsAsset))] public string m_GameEventID = "";

    protected override void OnAwake_Internal()
    {
        var record = new GameEventsSaveEntityManager().FindGameEventsSettingsData(m_GameEventID);
        if (SettingsManager.GameEventItemsSetting[m_GameEventID] is not { } settings || !IsOn(settings, record))
            DeactiveAll();
    }

    protected override void OnStart_Internal() { }

    protected override void OnEnabled_Internal() { }

    /// <param name="record">None for a player who hasn't met the event.</param>
    protected abstract bool IsOn(GameEventSettingsItem settings, GameEventSettingsDataBase? record);

    /// <summary>Whoever met the event in time may take part to his end.</summary>
    protected static bool IsOpen(GameEventSettingsItem settings, GameEventSettingsDataBase? record) =>
        record is null ? !settings.IsAfter : !record.IsTerminated && record.ActivatedTimeStamp.ToLocalTime() <= settings.End;

    protected virtual void DeactiveAll()
    {
        foreach (var thing in deactiveObjects.Reverse())
            if (thing.Exists())
                thing.DestroyNow();
    }
}
