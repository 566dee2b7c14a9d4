/*
 * Fires real shots at bosses, riders, wounded, sitting and rising people and a mech, and checks
 * that whatever is visible can be hit. The points to aim at come from renderer bounds or animated
 * bones, not from colliders, so a collider that has strayed from the picture shows up as a miss.
 * Nearly everything ends in IsHit, which fires one shot along a line and reports whether the
 * target lost health. The crosshair test instead turns the eye and reads the marker's colour.
 */
using App.AI;
using App.Bosses;
using App.Vehicles;
using App.Weapons;
using Content.Weapons;
using Game.Tests.Bosses;

namespace Game.Tests.Combat;

/// <summary>Nothing is between the muzzle and what one sees.</summary>
public sealed class SilhouetteTests : BossTest
{
    /// <summary>
    /// Shared by the tests that place a vehicle, a person or a bench; bosses are placed by Call.
    /// </summary>
    static readonly Vector3 place = new(0, 0.02f, 12);

    /// <summary>
    /// xUnit makes a new instance for each case, so every case has its own manager before any
    /// vehicle appears.
    /// </summary>
    public SilhouetteTests() => World.Place(new SceneObject("Car services") { Components = { new VehiclesManager() } });

    [Theory]
    [InlineData("twinsting", "LizardHead")]
    [InlineData("twinsting", "TailLClaw")]
    [InlineData("karcinomorph", "CrabClawR")]
    [InlineData("gravelKing", "KingHandR")]
    public void No_bullet_flies_through_what_one_sees_of_a_boss(string id, string part)
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var boss = Call(id);

        // The muzzle is 9 in front of the boss and 1.4 above his root, so the shot comes from
        // where somebody facing him would stand.
        var muzzle = boss.Transform.Position + boss.Transform.Forward * 9 + Vector3.UnitY * 1.4f;
        Assert.True(IsHit(boss.Object, muzzle, Shown(boss.Object, part).Center));
    }

    [Theory]
    [InlineData("LizardHead")]
    [InlineData("TailLClaw")]
    public void Rockets_burst_at_whatever_one_sees_of_a_boss(string part)
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var boss = Call("twinsting").Object;

        var muzzle = boss.Transform.Position + boss.Transform.Forward * 9 + Vector3.UnitY * 1.4f;
        Assert.True(IsHit(boss, muzzle, Shown(boss, part).Center, by: Hero, Shots.Rocket(50)));
    }

    [Fact]
    public void The_crosshair_turns_red_on_the_claws_of_a_boss_as_on_himself()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var boss = Call("karcinomorph").Object;
        Save.GetGunSave(GunType.Pistol)!.buyed = true;
        Hero.Find<WeaponInventory>()!.SetControllers(GunType.Pistol);
        var (eye, sign) = (Camera.Main!, World.Find<AimMarker>()!);
        // The marker's own place on the screen is used, because the crosshair need not be in the
        // middle of the view.
        var cross = new Vector2(sign.Transform.Position.X, sign.Transform.Position.Y);

        // The elements are evaluated in order, and each call turns the eye and lets time pass. A
        // point 12 above the boss must give the free colour; one 3 above his root and one on the
        // claw must both give the target colour.
        Assert.Equal([sign.free, sign.onTarget, sign.onTarget], new[]
        {
            LookAt(boss.Transform.Position + Vector3.UnitY * 12), LookAt(boss.Transform.Position + Vector3.UnitY * 3),
            LookAt(Shown(boss, "CrabClawR").Center),
        });

        Color LookAt(Vector3 point)
        {
            // This is the turn from the present ray through the crosshair to the wanted direction.
            // It is multiplied from the left because both directions are in world space, and it
            // brings the crosshair, not the view's centre, on to the point.
            var turn = Maths.FromTo(eye.SightRay(cross).Direction, Vector3.Normalize(point - eye.Transform.Position));
            eye.Transform.Rotation = turn * eye.Transform.Rotation;
            Run(0.04f);
            return sign.image.color;
        }
    }

    [Theory]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    [InlineData("gyroboard")]
    [InlineData("skateboard")]
    public void A_bullet_hits_the_head_of_a_rider_and_nothing_where_none_sits(string id)
    {
        var ride = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(place, Quaternion.Identity);
        var hub = ride.Find<VehicleComponents>()!;
        var rider = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(place, Quaternion.Identity);
        Run(0.1f);
        new VehicleDrivers(rider).For(hub.type)!.RunDirectlySitting(hub);
        // Not every vehicle need have this helper; OrNull lets the call be skipped where there is
        // none.
        hub.streetVehicleModesHelper.OrNull()?.SetAIState();
        Run(0.3f);
        // Taken after the rider has been seated for 0.3 s, since the pose moves the head. The same
        // point serves both shots.
        var face = rider.Find<Animator>()!.GetBone(HumanBone.Head)!.Position + Vector3.UnitY * 0.1f;

        Assert.True(IsHit(ride, face + Vector3.UnitX * 6, face));
        hub.KickOffCurrentDriver(relocateCharacter: false, relocateForward: false);
        rider.Active = false;
        // With the rider gone, the same line must find nothing. This catches a hit area that stays
        // on the empty vehicle.
        Assert.False(IsHit(ride, face + Vector3.UnitX * 6, face));
    }

    [Theory]
    [InlineData(HumanBone.Head)]
    [InlineData(HumanBone.Chest)]
    [InlineData(HumanBone.RightLowerLeg)]
    public void No_bullet_flies_through_somebody_who_crawls_away_wounded(HumanBone part)
    {
        var man = Citizen("Civilian", place);
        // Losing the lower leg is what brings him down; the three seconds let him get into his
        // crawl before the bone is read.
        man.Find<LimbController>()!.CutBonePart(HumanBone.LeftLowerLeg, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        Run(3);

        AssertIsHitFromTheSide(man, part);
    }

    [Fact]
    public void Whoever_bends_over_his_gun_does_not_shoot_himself()
    {
        var man = Citizen("Gangster", place);
        man.Find<PlayerAnimatorHandler>()!.Crawl = true;
        Run(1);
        var chest = man.Find<Animator>()!.GetBone(HumanBone.Chest)!.Position;

        // The two shots differ only in their owner. The second must hurt, which proves that the
        // line does cross his body and that the first spared him only because it was his own.
        Assert.False(IsHit(man, chest + man.Transform.Right, chest, by: man));
        Assert.True(IsHit(man, chest + man.Transform.Right, chest, by: Hero));
    }

    [Theory]
    [InlineData(HumanBone.Head)]
    [InlineData(HumanBone.Chest)]
    public void No_bullet_flies_through_somebody_who_sits_on_a_bench(HumanBone part) => AssertIsHitFromTheSide(OnBench(), part);

    [Fact]
    public void A_snowball_bursts_at_somebody_who_sits_on_a_bench() =>
        AssertIsHitFromTheSide(OnBench(), HumanBone.Head, Shots.Snowball());

    [Fact]
    public void No_bullet_flies_over_somebody_who_gets_up()
    {
        var man = Citizen("Civilian", place);
        var body = man.Find<RagdollHelper>()!;
        body.Ragdolled = true;
        Run(2);
        // He has lain for two seconds; 0.3 s after this he is still between lying and standing,
        // where body and colliders can easily part.
        body.Ragdolled = false;
        Run(0.3f);

        AssertIsHitFromTheSide(man, HumanBone.Head);
    }

    [Theory]
    [InlineData("Left arm")]
    [InlineData("Right arm")]
    [InlineData("Foot")]
    public void No_bullet_flies_through_the_limbs_of_a_mech(string part)
    {
        var mech = Resources.Load<SceneObject>("Vehicles/enemyMech")!.Instantiate(place, Quaternion.Identity);
        Run(0.1f);
        var limb = Shown(mech, part);
        // Aims near the end of the limb and not at its middle: 0.4 of the depth is four fifths of
        // the way from centre to edge. For a limb 2 deep that is 0.8 out, with 0.2 to spare.
        var aim = limb.Center + Vector3.UnitZ * (limb.Size.Z * 0.4f);

        Assert.True(IsHit(mech, aim + Vector3.UnitX * 6, aim));
    }

    /// <summary>
    /// The man starts 3 away from the bench and is told to settle there; four seconds pass so that
    /// callers get him seated.
    /// </summary>
    static SceneObject OnBench()
    {
        var bench = Resources.Load<SceneObject>("City/Props/Bench")!.Instantiate(place, Quaternion.Identity);
        var man = Citizen("Civilian", place + Vector3.UnitZ * 3);
        man.FindBelow<PastimeAIModule>()!.Settle(bench.FindBelow<RestingPlace>()!);
        Run(4);
        return man;
    }

    /// <summary>
    /// Picks the renderer by the exact name of its object. A misspelt part ends in an exception
    /// here, not in a missed shot.
    /// </summary>
    static Bounds Shown(SceneObject thing, string part) =>
        thing.FindAllBelow<MeshRenderer>().Find(shown => shown.Object.Name == part)!.Bounds;

    /// <summary>
    /// The muzzle is 6 to the man's own right, so the line follows however he has turned.
    /// </summary>
    static void AssertIsHitFromTheSide(SceneObject man, HumanBone part, SceneObject? shot = null)
    {
        var aim = man.Find<Animator>()!.GetBone(part)!.Position;
        Assert.True(IsHit(man, aim + man.Transform.Right * 6, aim, shot: shot));
    }

    /// <param name="shot">A bullet, unless it says something else.</param>
    static bool IsHit(SceneObject target, Vector3 muzzle, Vector3 aim, SceneObject? by = null, SceneObject? shot = null)
    {
        // The result is the loss of health between two readings, so hits from earlier calls do not
        // count, though their damage stays. The muzzle and the aim must differ, because their
        // difference gives the direction.
        var health = target.Find<Health>()!;
        var whole = health.GetCurrentHealthNumeric();
        var fired = (shot.OrNull() ?? Resources.Load<SceneObject>("Weapons/HastyShot")!)
            .Instantiate(muzzle, Maths.LookRotation(aim - muzzle));
        // Set before time runs on, so the shot already knows its owner when it first moves.
        fired.Find<DamageBase>()!.Owner = by;
        // A shot that is handed in gets 0.6 s to arrive, the default bullet 0.1 s. Whatever needs
        // longer for the distance counts as a miss.
        Run(shot.Exists() ? 0.6f : 0.1f);
        return health.GetCurrentHealthNumeric() < whole;
    }
}
