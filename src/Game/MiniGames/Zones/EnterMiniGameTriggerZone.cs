namespace App.Minigames.TriggerZones;

/// <summary>Leads where its teleport says; who comes back arrives here again.</summary>
public class EnterMiniGameTriggerZone : MiniGameTriggerZoneBase
{
    protected override void OnEnter(SceneLoadManager sceneLoadManager) => Travel(teleportData, sceneLoadManager);

    protected static void Travel(TeleportData teleport, SceneLoadManager sceneLoadManager)
    {
        PlayerSpawnPointManager.SaveUsedTeleport(teleport);
        PlayerSpawnPointManager.SetArrivalTeleportData(teleport);
        sceneLoadManager.LoadScene(teleport.to.sceneType);
    }
}
