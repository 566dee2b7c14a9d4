namespace App.Quests;

/// <summary>Leaves out what has to do with loot boxes where the edition has none.</summary>
public sealed class LootSystemGameObjectActivatorManager : GameObjectActivatorManagerBase
{
    static bool IsAllowed => GameConfigProvider.Instance.GameConfig.IsAllowedLoots;

    protected override void Check_Internal() => Object.Active = IsAllowed;

    protected override void OnAwake_Internal() => Check_Internal();

    /// <summary>Whoever is in the vault needs no way there.</summary>
    protected override void OnEnabled_Internal() => Object.Active = IsAllowed && SceneHelper.GetActiveSceneType() != SceneType.LootScene;

    protected override void OnStart_Internal()
    {
        foreach (var other in deactiveObjects)
            other.Active = IsAllowed;
    }
}
