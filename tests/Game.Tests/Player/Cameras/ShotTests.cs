/*
 * Checks that the camera returns to a helicopter seat after a boss's entrance has drawn it away.
 * The test settles the view at the seat, spawns the boss and then follows only the distance
 * between the two.
 */
using App.Bosses;
using Game.Tests.Combat;

namespace Game.Tests.Player.Cameras;

public sealed class ShotTests : CombatTest
{
    /// <summary>The seat of a helicopter far above.</summary>
    [Fact]
    public void After_a_bosss_entrance_a_pilot_sees_again_what_he_saw_before()
    {
        Eye.DestroyNow();
        Meet();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        Resources.Load<SceneObject>("Scenes/BossGround")!.Instantiate(new Vector3(0, 0, 15), Maths.Euler(0, 180));
        Run(0.2f);
        var seat = World.Place(new SceneObject("Seat") { Transform = { LocalPosition = new(0, 40, -30) } }).Transform;
        var (manager, view) = (World.Find<CameraManager>()!, Camera.Main!.Transform);
        manager.SetHelicopterCamera(seat);
        Run(2);

        World.Find<BossSpawnPoint>()!.SpawnBossNow();
        // The view has to leave first: without this wait the next one would end at once, since the
        // view still sits at the seat.
        RunUntil(() => Away() > 20);
        RunUntil(() => Away() < 20);

        for (var step = 0; step < 10; step++)
        {
            Assert.InRange(Away(), 0, 0.5f);
            Run(Picture);
        }

        float Away() => Vector3.Distance(view.Position, seat.Position);
    }
}
