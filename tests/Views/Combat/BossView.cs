/*
 * Plays a boss fight in the city from the trigger zone to the death of the boss. StandAtTheSpot
 * has to come before E is pressed, and Officers and Aside need the boss that this calls up, since
 * both place things around it. These three take a Stage and so stand in the list as steps
 * themselves.
 */
using App;
using App.AI;
using App.Bosses;
using App.Core;
using App.Minigames.TriggerZones;
using App.Player;
using Views.Effects;

namespace Views.Combat;

/// <summary>The player wakes the boss in the meadow: its entrance, how it comes for him, policemen who shoot at it, and its end.</summary>
public sealed class BossView : View
{
    public override string Scene => "SmallCity (Simple)";

    static Boss Boss => World.Find<BossManager>()!.Boss!;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), StandAtTheSpot, Wait(1), Picture("spot"), Press(Key.E), Film("entrance", 8, 1), Wait(1.5f), Picture("fight"),
        Film("attack", 8, 0.4f),
        Officers, Wait(3), Aside, Film("officers", 4, 0.5f), Do(() => Boss.Health!.ApplyDamage(1e6f, DamageTypes.Shot, null)),
        Film("end", 8, 0.55f),
    ];

    static void StandAtTheSpot(Stage stage)
    {
        var zone = World.Find<SpawnBossTriggerZone>()!.Transform;
        var player = ServiceLocator.GetPlayerModel();
        // One metre out along the zone's forward and turned back to it: a zone at yaw 90 gives the
        // player 270.
        Put(zone.Position + zone.Forward, zone.EulerAngles.Y + 180)(stage);
        (World.Find<CameraRigController>()!.Yaw, World.Find<CameraRigController>()!.Pitch) = (zone.EulerAngles.Y + 180, 8);
    }

    static void Officers(Stage stage)
    {
        // The fight has been going on for a while, so the player gets his full health back.
        ServiceLocator.GetPlayerModel().Health!.ResetHealth(1);
        for (var i = 0; i < 4; i++)
        {
            // Four officers on an arc 13 m from the boss, at 0, 35, 70 and 105 degrees.
            var officer = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(
                Boss.Transform.Position + Vector3.Transform(new(0, 0.2f, 13), Maths.Euler(0, i * 35)), Quaternion.Identity);
            officer.Find<Resetor>()!.ResetStates();
            officer.FindBelow<FreeWalkAIModule>()!.Enabled = true;
        }
    }

    static void Aside(Stage stage)
    {
        var place = Boss.Transform.Position;
        // From 14 m along X and -14 m along Z, a yaw of -45 points back at the boss.
        Watching.From(place + new Vector3(14, 6, -14), -45, 12);
        stage.Play(0.02f);
    }
}
