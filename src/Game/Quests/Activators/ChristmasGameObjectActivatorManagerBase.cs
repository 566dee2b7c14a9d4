namespace App.Quests;

/// <summary>For the gift tree, which stands there some days before it gives anything, and for as long as gifts lie under it.</summary>
public sealed class ChristmasGameObjectActivatorManagerBase : GameEventActivatorBase
{
    /// <summary>It is only taken away when a scene begins.</summary>
    protected override void Check_Internal() { }

    protected override bool IsOn(GameEventSettingsItem settings, GameEventSettingsDataBase? record) =>
        IsOpen(settings, record) || ServiceLocator.Get<SaveEntities>(showError: true)!.PlayerSave.untakenGifts.Count > 0;
}
