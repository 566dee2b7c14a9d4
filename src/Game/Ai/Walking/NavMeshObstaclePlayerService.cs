/*
 * Gives the player a capsule as navigation obstacle on the first frame, unless there is no player
 * or he has one already.
 */
namespace App.AI;

/// <summary>People walk around the player in this scene.</summary>
public sealed class NavMeshObstaclePlayerService : Component
{
    protected override void OnFirstFrame()
    {
        if (ServiceLocator.GetGameObject(Tags.Player, showError: true).OrNull() is not { } player
            || player.Find<NavigationObstacle>().Exists())
            return;
        var obstacle = player.Add<NavigationObstacle>();
        obstacle.shape = NavigationObstacleShape.Capsule;
        // The middle lies one unit above his origin.
        obstacle.center = Vector3.UnitY;
    }
}
