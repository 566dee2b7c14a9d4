/*
 * Fires the dart gun first at a car and then at a sparring partner, both set before the hero in
 * his own axes. The second part is seen from near: Approach takes the camera off its rig and
 * leaves it so, which is why it comes last.
 */
using App.Player;
using App.Weapons;

namespace Views.Combat;

/// <summary>The dart gun at the range: the wheels of a car that swell until they burst, and a head.</summary>
public sealed class DartGunView : View
{
    /// <summary>
    /// Null until the step that makes the partner has run; Approach reads it afterwards.
    /// </summary>
    SceneObject victim = null!;

    public override string Scene => "Yard";

    static Transform Hero => World.FindByTag("Player")!.Transform;

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Wait(1), Do(() => Hero.Find<ShotController>()!.gunType = GunType.HeadCracker),
        Do(() => Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(Hero.TransformPoint(new(1, 0, 8)), Maths.Euler(0, 90))),
        Wait(1), Press(Key.MouseLeft, 0.5f), Wait(1.5f), Film("wheels", frames: 6, secondsBetween: 0.4f),
        Do(() => victim =
            Resources.Load<SceneObject>("Yard/Sparring")!.Instantiate(Hero.TransformPoint(new(0.6f, 0, 4.5f)), Hero.Rotation)),
        Wait(0.5f), Press(Key.MouseLeft, 0.4f), Do(Approach), Film("head", frames: 9, secondsBetween: 0.75f),
    ];

    void Approach()
    {
        // The rig goes off first, or it could move the camera away from the pose set below.
        World.Find<CameraRigController>()!.Enabled = false;
        var eye = Camera.Main!.Transform;
        eye.Position = victim.Transform.TransformPoint(new(1.3f, 1.8f, 2.2f));
        eye.LookAt(victim.Transform.TransformPoint(new(0, 1.2f, 0)));
    }
}
