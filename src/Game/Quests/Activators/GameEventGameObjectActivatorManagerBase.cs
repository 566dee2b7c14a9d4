namespace App.Quests;

/// <summary>For an event of which nothing is to be seen before it begins, once the player knows of it.</summary>
public class GameEventGameObjectActivatorManagerBase : GameEventActivatorBase
{
    protected override void Check_Internal() => OnAwake_Internal();

    /// <summary>Whoever hasn't met the event yet meets it by what stands there, be it before its time.</summary>
    protected override bool IsOn(GameEventSettingsItem settings, GameEventSettingsDataBase? record) =>
        IsOpen(settings, record) && (record is null || !settings.IsBefore);

    /// <summary>Before the things go.</summary>
    protected virtual void DeactiveAll_Internal() { }

    protected sealed override void DeactiveAll()
    {
        DeactiveAll_Internal();
        base.DeactiveAll();
    }
}
