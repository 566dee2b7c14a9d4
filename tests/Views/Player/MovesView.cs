/*
 * Films the hero's moves one block at a time, in a scene furnished with a wall and a raised pool.
 * Furnish must run first, since the water and wall blocks use what it places, and Companion then
 * supplies the side view for all films. Each block puts the hero at its own starting place, except
 * the armed one, which goes on where he is. Each also lets go of the keys it holds and turns its
 * looks back, so that the next begins with free hands.
 */
using App;
using App.Core;
using App.Player;
using App.Util;
using App.Weapons;

namespace Views.Player;

/// <summary>Everything that a new player does with his hero, as films from the side that go along with him.</summary>
public sealed class MovesView : View
{
    /// <summary>
    /// Heights in metres of the wall's top and of the water; the steps and Furnish share them, so
    /// that the swimmer stays at the surface when it is moved.
    /// </summary>
    const float Roof = 12, Surface = 60;

    public override string Scene => "ProvingGround";

    /// <summary>
    /// Armed comes last, because no step takes the weapon away again and the earlier blocks show
    /// him with empty hands.
    /// </summary>
    public override IReadOnlyList<Step> Steps =>
    [
        Size(480, 540), Wait(0.5f), Do(Furnish), Do(Companion.Begin),
        .. InTheWater, .. InTheAir, .. OnFoot, .. Jumps, .. OnTheWall, .. Fists, .. Armed,
    ];

    /// <summary>
    /// A film takes time itself, and held keys go on acting through it: "start" covers 16 × 0.04 =
    /// 0.64 seconds of running.
    /// </summary>
    static Step[] OnFoot =>
    [
        Put(new(0, 0, -100)), Wait(1), Hold(Key.W), Film("start", 16, 0.04f), Wait(0.5f), Film("run", 16, 0.04f), Release(Key.W),
        Film("stop", 16, 0.04f),
        Hold(Key.W), Wait(1), Release(Key.W), Hold(Key.S), Film("turn", 16, 0.05f), Release(Key.S), Wait(1),
        Hold(Key.W), Hold(Key.LeftShift), Film("sprint", 16, 0.07f), Release(Key.LeftShift), Release(Key.W),
        Film("brake", 16, 0.05f), Wait(1),
    ];

    /// <summary>
    /// For "drop" he is put 9 m up with no wait, so that the film catches the fall from its
    /// beginning.
    /// </summary>
    static Step[] Jumps =>
    [
        Put(new(0, 0, -100)), Wait(1), Press(Key.Space, 0.02f), Film("jump", 16, 0.09f), Wait(1),
        Hold(Key.W), Wait(1), Press(Key.Space, 0.02f), Film("leap", 16, 0.09f), Release(Key.W), Wait(1),
        Put(new(0, 9, -100)), Film("drop", 16, 0.12f), Wait(1),
        Hold(Key.W), Hold(Key.LeftShift), Wait(1), Press(Key.Space, 0.02f), Film("flip", 16, 0.12f), Release(Key.LeftShift), Release(Key.W),
        Wait(1.5f),
    ];

    /// <summary>
    /// The wall's face lies at z 0, so he starts 3 m before it for climbing and 30 m before it for
    /// the rope. The upward look for the rope is taken back afterwards.
    /// </summary>
    static Step[] OnTheWall =>
    [
        Put(new(40, 0, -3)), Wait(1), Hold(Key.W), Film("ontowall", 16, 0.08f), Film("climb", 16, 0.08f), Wait(0.2f),
        Film("edge", 16, 0.12f), Release(Key.W), Wait(1),
        Put(new(40, 0, -3)), Wait(0.5f), Hold(Key.W), Wait(2), Release(Key.W), Film("hang", 9, 0.1f), Press(Key.Space, 0.02f),
        Film("pushoff", 16, 0.09f), Wait(1),
        Put(new(40, 0, -30)), Look(0, 60), Wait(1), Press(Key.Q, 0.02f), Film("rope", 16, 0.12f), Look(0, -60), Wait(1),
    ];

    /// <summary>
    /// The glide starts at 60 m over z -100, outside the pool, which ends at z -200.
    /// </summary>
    static Step[] InTheAir =>
    [
        Put(new(0, 0, -100)), Wait(1), Press(Key.F, 0.02f), Film("takeoff", 16, 0.05f), Wait(0.5f), Hold(Key.W), Film("fly", 16, 0.09f),
        Release(Key.W), Film("halt", 16, 0.08f),
        Hold(Key.C), Film("land", 16, 0.12f), Release(Key.C), Wait(1),
        Put(new(0, 60, -100)), Hold(Key.W), Wait(2), Film("glide", 16, 0.1f), Wait(0.6f), Film("roll", 16, 0.12f), Release(Key.W), Wait(1),
    ];

    /// <summary>
    /// He starts 1 m under the surface, in the middle of the pool. W stays down from "crawl" to the
    /// end, so the dive comes from looking down and the rise from Space.
    /// </summary>
    static Step[] InTheWater =>
    [
        Put(new(0, Surface - 1, -300)), Wait(2), Film("tread", 9, 0.1f), Hold(Key.W), Wait(1), Film("crawl", 9, 0.1f),
        Look(0, -150), Wait(0.5f), Film("dive", 16, 0.12f), Look(0, 150), Wait(1), Hold(Key.C), Film("deeper", 9, 0.12f), Release(Key.C),
        Hold(Key.Space), Film("surface", 16, 0.19f), Release(Key.Space), Release(Key.W), Wait(0.5f),
    ];

    /// <summary>
    /// The velocity, in world axes, throws him up and back just before he goes limp. No step sets
    /// Ragdolled back to false, so "getup" depends on the game raising him by itself within the
    /// time of "fall" and the wait.
    /// </summary>
    static Step[] Fists =>
    [
        Put(new(0, 0, -100)), Wait(1), Press(Key.MouseLeft, 0.04f), Film("jab", 16, 0.04f), Wait(1),
        Hold(Key.MouseLeft), Film("combo", 16, 0.11f), Release(Key.MouseLeft), Film("guard", 16, 0.06f), Wait(1),
        Do(() => World.FindByTag(Tags.Player)!.Find<Body>()!.Velocity = new(0, 3, -6)), Do(Fall), Film("fall", 16, 0.16f), Wait(0.4f),
        Film("getup", 16, 0.19f), Wait(1),
    ];

    /// <summary>
    /// The inventory is set directly, without any pickup, and the half second before filming gives
    /// the hero time to take up the weapon.
    /// </summary>
    static Step[] Armed =>
    [
        Do(() => World.Find<WeaponInventory>()!.SetControllers(GunType.Pistol)), Wait(0.5f), Film("pistol", 9, 0.05f),
        Hold(Key.W), Film("pistolrun", 16, 0.05f), Hold(Key.MouseLeft), Film("pistolfire", 16, 0.05f), Release(Key.W),
        Film("pistolstand", 16, 0.06f), Release(Key.MouseLeft),
        Hold(Key.A), Hold(Key.MouseLeft), Film("strafe", 16, 0.05f), Release(Key.A), Release(Key.MouseLeft), Wait(1),
        Do(() => World.Find<WeaponInventory>()!.SetControllers(GunType.Carbine)), Wait(0.5f), Hold(Key.W), Film("rifle", 16, 0.05f),
        Hold(Key.MouseLeft), Film("riflefire", 16, 0.05f), Release(Key.MouseLeft), Release(Key.W),
    ];

    static void Fall() => World.FindByTag(Tags.Player)!.Find<RagdollHelper>()!.Ragdolled = true;

    /// <summary>A wall to climb, and a pool above the ground.</summary>
    static void Furnish()
    {
        // The box is centred on its foot, so a depth of 10 at z 5 reaches from z 0 to 10. The
        // pool's box hangs below Surface in the same way: its centre at 45 and height of 30 give
        // water from 30 up to 60.
        House(new(40, 0, 5), new(1.2f, Roof, 10));
        World.Place(new SceneObject("Pool")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components =
            {
                new BoxCollider { isTrigger = true, center = new(0, Surface - 15, -300), size = new(90, 30, 200) }, new Water()
            },
        });
    }

    /// <summary>
    /// The collider's centre is raised by half its height, so that the wall stands on foot instead
    /// of sinking halfway into the ground: 12 m high gives a centre at 6.
    /// </summary>
    static void House(Vector3 foot, Vector3 size) => World.Place(new SceneObject("House")
    {
        Layer = Layers.Climbable, Transform = { LocalPosition = foot },
        Components =
        {
            new BoxCollider { center = new(0, size.Y / 2, 0), size = size },
            new MeshRenderer { mesh = Shapes.Box(size.X, size.Y, size.Z).Standing(), material = Palette.Plaster },
        },
    });
}
