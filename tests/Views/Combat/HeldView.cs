/*
 * Puts each weapon of the list in the hero's hands and takes three pictures of it, 39 in all. The
 * camera is moved by hand, so the rig and two parts of the screen are switched off once at the
 * start and stay off.
 */
using App.Player;
using App.Weapons;

namespace Views.Combat;

/// <summary>How the hero holds each weapon: from the side, from ahead, and from behind as players see it.</summary>
public sealed class HeldView : View
{
    static readonly GunType[] weapons =
    [
        GunType.Pistol, GunType.Revolver, GunType.Cq16, GunType.Qk47, GunType.Carbine, GunType.Shotgun, GunType.Minigun, GunType.Rpg,
        GunType.Flamethrower, GunType.SnowGun, GunType.Chainsaw, GunType.DoubleKatana, GunType.DoubleKnives,
    ];

    public override string Scene => "Yard";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(0.5f), Press(Key.Enter), Wait(0.5f),
        Do(() =>
        {
            World.Find<CameraRigController>()!.Enabled = false;
            World.FindByName("Controls")!.Active = World.FindByName("Aim")!.Active = false;
        }),
        .. weapons.SelectMany(Look),
    ];

    /// <summary>
    /// The wait gives the hero time to raise the weapon before the first picture.
    /// </summary>
    static Step[] Look(GunType type) =>
    [
        Do(() => World.Find<WeaponInventory>()!.SetControllers(type)), Wait(0.7f),
        stage =>
        {
            var hero = World.FindByTag("Player")!.Transform;
            // Eyes in the hero's own axes, where positive Z is ahead of him.
            foreach (var (name, eye) in new[] { ("side", new Vector3(2.4f, 1.35f, 0.5f)), ("ahead", new(-1, 1.5f, 2.3f)),
                ("behind", new(0.6f, 1.9f, -2.6f)) })
            {
                var camera = Camera.Main!.Transform;
                camera.Position = hero.TransformPoint(eye);
                camera.LookAt(hero.TransformPoint(new(0, 1.15f, 0.2f)));
                // The moved camera shows only with the next frame, so each pose gets a physics
                // step.
                stage.Play(Time.PhysicsStep);
                stage.TakePicture($"{type}-{name}");
            }
        },
    ];
}
