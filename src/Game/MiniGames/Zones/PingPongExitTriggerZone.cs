namespace App.Minigames.TriggerZones;

/// <summary>Leads back to the very spot from which the player came, wherever that was.</summary>
public sealed class PingPongExitTriggerZone : EnterMiniGameTriggerZone
{
    protected override void OnEnter(SceneLoadManager sceneLoadManager) =>
        Travel(PlayerSpawnPointManager.GetLastUsedTeleport()?.WayBack() ?? teleportData, sceneLoadManager);
}
