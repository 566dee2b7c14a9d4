namespace App.Minigames.TriggerZones;

/// <summary>For a button that works anywhere: the trip begins where the player stands.</summary>
public sealed class ImmediateEnterTriggerZone : EnterMiniGameTriggerZone
{
    protected override void OnEnter(SceneLoadManager sceneLoadManager)
    {
        var player = ServiceLocator.GetGameObject(Tags.Player).OrNull() ?? Object;
        teleportData.from = new()
        {
            position = player.Transform.Position,
            miniGameSpawnPointType = teleportData.from.miniGameSpawnPointType,
            sceneType = SceneHelper.GetActiveSceneType(),
            id = teleportData.from.id,
        };
        base.OnEnter(sceneLoadManager);
    }
}
