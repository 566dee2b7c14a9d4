/*
 * Stages two bosses one after the other in the arena, each held to a chosen special attack while
 * the camera films what it does to the player. Begin sets up player, camera and boss, and Only
 * picks the attack, also on its own when the same boss goes on to another. The waits between them
 * give the attack time to start.
 */
using App;
using App.Bosses;
using App.Core;
using App.Player;
using App.Spawn;

namespace Views.Combat;

/// <summary>What the other bosses do to the player, as he sees it: the ground opens under him,
/// and tails grab people and throw a car.</summary>
public sealed class BossAttacksView : View
{
    public override string Scene => "BossArena";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Picture("spots"), Do(static () => Begin("gravelKing", "Volley")), Wait(8.4f), Press(Key.C), Picture("panel"),
        Press(Key.C), Film("volley", 4, 0.5f),
        Do(static () => World.Find<CameraRigController>()!.Yaw = 40), Wait(0.3f), Picture("behind"),
        Do(static () => World.Find<CameraRigController>()!.Yaw = 180),
        Do(static () => Only("Hole")), AwaitFall, Film("hole", 8, 0.3f),
        Do(static () => Begin("twinsting", "Tails")), Wait(7.5f), Do(Victims), Film("tails", 12, 0.3f), Do(static () => Only("Acid")),
        Wait(2), Film("acid", 4, 0.6f),
    ];

    /// <summary>
    /// Asked of the manager each time, so that steps after the second Begin reach the new boss.
    /// </summary>
    static Boss Boss => World.Find<BossManager>()!.Boss!;

    /// <summary>
    /// Below -0.3 the player has dropped under the ground he stood on.
    /// </summary>
    static Step AwaitFall => Await(static () => ServiceLocator.GetPlayerModel().Transform!.Position.Y < -0.3f, 15);

    static void Begin(string boss, string attack)
    {
        var player = ServiceLocator.GetPlayerModel();
        player.Health!.ResetHealth(1);
        player.Transform!.Position = new(0, 0.1f, 17);
        (World.Find<CameraRigController>()!.Yaw, World.Find<CameraRigController>()!.Pitch) = (180, 5);
        // The boss must be there before Only, which works on the manager's current one.
        World.Find<BossManager>()!.SpawnBoss(boss);
        Only(attack);
    }

    /// <summary>
    /// Attacks are matched by their ToString. A name that fits none gives null, without an error.
    /// </summary>
    static void Only(string attack) =>
        Boss.Find<BossAIController>()!.SpecialAttacksManager.debugSpecialAttack =
            Array.Find(Boss.SpecialAttacks, one => one.ToString() == attack);

    static void Victims()
    {
        // Offsets in the boss's own axes, so taxi and person stand ahead of it to either side,
        // whichever way it faces.
        var place = Boss.Transform;
        Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(place.TransformPoint(new(6, 0.1f, 4)), Quaternion.Identity);
        var person = Resources.Load<SceneObject>("Yard/Sparring")!.Instantiate(place.TransformPoint(new(-5, 0.1f, 5)), Quaternion.Identity);
        person.Find<Health>()!.MaxHealth = 100;
    }
}
