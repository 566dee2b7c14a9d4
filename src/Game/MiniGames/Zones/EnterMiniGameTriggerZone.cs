namespace App.Minigames.TriggerZones;

/// <summary>Leads where its teleport says; who comes back arrives here again.</summary>
public class EnterMiniGameTriggerZone : MiniGameTriggerZoneBase
{
    /// <summary>Metres from its spot to the handle of the farthest door.</summary>
    const float Doorstep = 2.5f;

    /// <summary>On its spot, and from there on up to the door.</summary>
    public override bool IsInReach(Vector3 hero) => base.IsInReach(hero) || base.IsInReach(hero + Transform.Forward * Doorstep);

    protected override void OnEnter(SceneLoadManager sceneLoadManager) => Travel(teleportData, sceneLoadManager);

    protected static void Travel(TeleportData teleport, SceneLoadManager sceneLoadManager)
    {
        PlayerSpawnPointManager.SaveUsedTeleport(teleport);
        PlayerSpawnPointManager.SetArrivalTeleportData(teleport);
        sceneLoadManager.LoadScene(teleport.to.sceneType);
    }
}
