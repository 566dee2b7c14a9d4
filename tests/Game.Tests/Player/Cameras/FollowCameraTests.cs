/*
 * Checks the follow camera by what it shows: the tests build a small scene around one hero, let
 * the world run, then measure where the lens is, what fills the picture and which renderers carry
 * overrides. The constructor builds hero, rig and manager anew for each case, since xUnit makes an
 * instance per test case. The picture is steered through the rig's Yaw and Pitch, through held
 * keys, and through the manager, which hands the lens to the player, a vehicle or another camera.
 * Positions are often read in the lens's own space, where Z is the depth before it and X the way
 * to the side. Null Overrides stand for a renderer that is drawn whole, a low alpha for one that
 * is seen through.
 */
using App.Bosses;
using Engine.Rendering;

namespace Game.Tests.Player.Cameras;

public sealed class FollowCameraTests : HeroTest
{
    readonly SceneObject hero;
    readonly CameraManager manager;
    /// <summary>
    /// Its FreeDistance is expected at 4.2 on foot, and at the vehicle's own distance at the wheel,
    /// as long as nothing may push the camera in.
    /// </summary>
    readonly CameraRigController rig;

    public FollowCameraTests()
    {
        // The inherited eye makes way for the one that is instantiated below.
        Eye.DestroyNow();
        hero = Meet();
        // Classes take their turns in the order in which they came into the world, and players come from the menu.
        World.Place(new SceneObject("Eye of the menu") { Components = { new RigCamera { Enabled = false } } }).DestroyNow();
        rig = Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate().Find<CameraRigController>()!;
        manager = World.Find<CameraManager>()!;
        // The camera gets a second to settle behind the hero, so that tests start from a picture
        // at rest.
        Run(1);
    }

    /// <summary>
    /// The manager sits on the same object as the Camera, so its transform is the lens, and the
    /// tests reach the Camera through Lens.Object.
    /// </summary>
    Transform Lens => manager.Transform;

    [Fact]
    public void It_stands_behind_the_hero_and_sees_him()
    {
        // Taken a metre above his feet. Z is then how far he stands before the lens, and an X
        // between -1 and 0 puts him left of the middle.
        var way = Lens.InverseTransformPoint(hero.Transform.Position + Vector3.UnitY);
        Assert.InRange(way.Z, 3.5f, 5);
        Assert.InRange(way.X, -1, 0);
        Assert.InRange(Lens.Position.Y, 1, 3);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void A_lorry_right_behind_him_makes_the_hero_fade_until_he_has_gone_on()
    {
        // Centred at -3.6 and 6 deep, the box reaches from 0.6 to 6.6 metres behind him. The usual
        // place of the camera lies inside it, and before it there is hardly any room, so the hero
        // himself has to fade.
        Block(new(0, 0, -3.6f), new(20, 10, 6), Layers.Impact);
        Run(1);
        Assert.InRange(hero.FindBelow<SkinnedMeshRenderer>()!.Overrides!.color.A, 0, 0.9f);
        Assert.InRange(hero.FindBelow<LineRenderer>()!.Overrides!.color.A, 0, 0.9f);

        // Now more than 10 metres are free behind him. The override must be gone altogether; an
        // alpha of 1 would not do.
        hero.Transform.Position = new(0, 0, 10);
        Run(2);
        Assert.Null(hero.FindBelow<SkinnedMeshRenderer>()!.Overrides);
    }

    [Fact]
    public void It_comes_along_when_he_climbs_around_the_corner_of_a_house()
    {
        // The house fills x from -2 to 2 and z from 2 to 16. W takes him to its front and up, and
        // above 6 metres D takes him sideways until he looks along -X, which means that he hangs
        // on the side at x = 2.
        Block(new(0, 0, 9), new(4, 30, 14), Layers.Climbable);
        Hands.Hold(Key.W);
        RunUntil(() => hero.Transform.Position.Y > 6);
        Hands.Release(Key.W);
        Hands.Hold(Key.D);
        RunUntil(() => hero.Transform.Forward.X < -0.99f, 4);
        Run(1.5f);
        // DeltaAngle takes the short way round, so 350 against 10 degrees counts as 20 and not as
        // 340.
        Assert.InRange(Maths.DeltaAngle(rig.Yaw, hero.Transform.EulerAngles.Y), -30, 30);
    }

    [Fact]
    public void Whoever_rides_a_board_with_a_wall_at_his_back_is_seen()
    {
        var board = Resources.Load<SceneObject>("Vehicles/gyroboard")!.Instantiate(new(0, 0.1f, 0), Quaternion.Identity);
        Run(0.1f);
        var hub = board.Find<VehicleComponents>()!;
        // The driver is picked by the type that the board itself names, so the test needn't know
        // which class rides it.
        hero.FindAll<AbstractVehicleDriver>().Find(driver => driver.DriverType == hub.type)!.RunDirectlySitting(hub);
        Block(new(0, 0, -0.8f), new(20, 10, 0.5f));
        Run(1.5f);
        AssertInPicture(hero.Transform.Position + Vector3.UnitY * 1.3f);
        // No override counts as an alpha of 1. A slight fade is allowed, down to one half.
        Assert.InRange(hero.FindBelow<SkinnedMeshRenderer>()!.Overrides?.color.A ?? 1, 0.5f, 1);
    }

    [Fact]
    public void Between_two_walls_a_swimmer_is_seen_from_above_and_stays_there()
    {
        // The water box is 20 high and centred 10 below this height, so its top lies exactly here.
        const float surface = 60;
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, surface - 10, 0), size = new(90, 20, 90) }, new Water() },
        });
        // The walls are half a metre thick, which leaves free water from z = -0.55 to 0.95. The
        // camera can't keep its distance behind him in there and has to go up.
        foreach (var side in (float[])[-0.8f, 1.2f])
            Block(new(0, surface - 10, side), new(20, 20, 0.5f));
        hero.Transform.Position = new(0, surface - 1.5f, 0);
        RunUntil(Of<SwimController>(hero).Running);
        Run(2);
        AssertInPicture(hero.Transform.Position + Vector3.UnitY * 1.6f);
        Hands.Hold(Key.W);
        // Swimming ahead must not take him under while the picture looks down on him. He is
        // checked after each second, not only at the end.
        for (var second = 0; second < 3; second++)
        {
            Run(1);
            Assert.False(Of<SwimController>(hero).IsUnderwater());
        }
    }

    [Fact]
    public void Beside_a_facade_it_looks_past_what_stands_out_from_it()
    {
        // The facade begins at x = 0.4, close to his right, and runs from 30 metres behind him to
        // 10 before him.
        Block(new(0.9f, 0, -10), new(1, 10, 40), Layers.Climbable);
        Run(1);
        // This allows a lens X from -0.6 to 0: straight behind him or a little away from the wall,
        // but not towards it.
        Assert.InRange(0.4f - Lens.Position.X, 0.4f, 1);
    }

    /// <param name="layer">A house can be climbed, a kiosk can't.</param>
    /// <param name="gap">Metres from him to the wall on his right.</param>
    /// <param name="past">Metres since its corner.</param>
    /// <param name="turned">Degrees that he looks away from it.</param>
    [Theory]
    [InlineData(Layers.Climbable, 0.4f, 3.8f, 0)]
    [InlineData(Layers.Default, 0.4f, 3.8f, 0)]
    [InlineData(Layers.Climbable, 1, 1.5f, 20)]
    public void Past_the_corner_of_a_house_it_shows_the_street_and_not_the_wall(int layer, float gap, float past, float turned)
    {
        // Its near side is at x = gap and its corner at z = -past. With 0.4 and 3.8 the wall ends
        // just short of the 4.2 metres at which the camera likes to stand.
        Block(new(gap + 5, 0, 10 - past), new(10, 8, 20), layer);
        // The wall is on his right, so a negative yaw turns the picture away from it.
        rig.Yaw = -turned;
        Run(1);
        Assert.InRange(NearWalls(), 0, 0.25f);
    }

    [Theory]
    [InlineData(0.5f)]
    [InlineData(0.75f)]
    public void A_wall_that_comes_up_beside_it_in_a_fast_turn_is_avoided_at_once(float gap)
    {
        Block(new(gap + 5, 0, 0), new(10, 8, 40), Layers.Climbable);
        // Looking straight at the wall, the camera has free space behind it. Going back to 0
        // brings it beside the wall in one step.
        rig.Yaw = 90;
        Run(1);
        rig.Yaw = 0;
        // Only one frame passes. A camera that drew aside little by little would still show too
        // much of the wall here.
        Run(Picture);
        Assert.InRange(NearWalls(), 0, 0.25f);
    }

    /// <param name="gap">Metres from him to the house on his left, whose corner is right behind him.</param>
    [Theory]
    [InlineData(0.6f)]
    [InlineData(1)]
    public void Whoever_turns_quickly_at_the_corner_of_a_house_sees_the_picture_go_aside_and_not_jump(float gap)
    {
        const float turn = 4;
        // The house fills the left from x = -gap outwards, and its corner lies 1.2 metres behind
        // him.
        Block(new(-gap - 5, 0, -11.2f), new(10, 8, 20), Layers.Climbable);
        Run(1);
        var (before, farthest) = (Aside(), 0f);
        // At 4 degrees a picture these are 40 pictures: 20 that turn by 80 degrees and 20 that
        // turn back to where it began.
        for (var turned = 0f; turned < 160; turned += turn)
        {
            rig.Yaw += turned < 80 ? turn : -turn;
            Run(Picture);
            farthest = MathF.Max(farthest, MathF.Abs(Aside() - before));
            before = Aside();
        }
        // What counts is the largest change between two neighbouring pictures. The whole way aside
        // may be longer, provided that it is spread over several of them.
        Assert.InRange(farthest, 0, 0.5f);

        // Measured in the lens's space, so a turn that leaves him at the same place in the picture
        // adds nothing.
        float Aside() => Lens.InverseTransformPoint(hero.Transform.Position).X;
    }

    /// <summary>How much of the picture they fill from less than a metre.</summary>
    static float NearWalls()
    {
        var (near, all) = (0, 0);
        // One ray for every 40 pixels along the middle row, a metre long and only against walls. A
        // screen 1280 wide gets 32 rays, so 8 hits make 0.25, the most that the tests accept.
        for (var x = 20; x < Screen.Width; x += 40, all++)
            if (PhysicsQuery.Ray(Camera.Main!.SightRay(new(x, Screen.Height / 2)), out _, 1, CameraObstacles.Walls))
                near++;
        // Without the cast this would be a division of whole numbers, and any share below 1 would
        // come out as 0.
        return (float)near / all;
    }

    [Fact]
    public void It_looks_through_the_crown_of_a_tree()
    {
        rig.Pitch = 45;
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(0, 0, -3), Quaternion.Identity);
        Run(2);
        // The last argument is the tolerance. The full distance shows that the crown, though it
        // stands in the way, is not taken for a wall.
        Assert.Equal(4.2f, rig.FreeDistance, 0.1f);
        // Leaves on the way there open up.
        Assert.InRange(Vector3.Distance(Lens.Object.Find<Camera>()!.Subject!.Value, hero.Transform.Position), 0.5f, 1.5f);
    }

    [Fact]
    public void It_goes_past_lamp_posts_instead_of_jumping_before_them()
    {
        // The post stands almost on the line to the camera. If it counted as a wall, the distance
        // would shrink to about 1.5.
        Resources.Load<SceneObject>("City/Props/Lamp")!.Instantiate(new(0.2f, 0, -1.5f), Quaternion.Identity);
        Run(1);
        Assert.Equal(4.2f, rig.FreeDistance, 0.1f);
    }

    [Fact]
    public void Pieces_of_a_broken_kiosk_behind_him_do_not_push_it_into_his_back()
    {
        var piece = Block(new(0, 1.7f, -0.7f), new(1.2f, 0.1f, 1));
        (piece.Tag, piece.Transform.Rotation) = (Tags.FragmentableObject, Maths.Euler(-40, 0));
        // A kinematic body doesn't fall, so the tilted plate stays at the height of his back for
        // the whole second.
        piece.Add<Body>().isKinematic = true;
        Run(1);
        Assert.InRange(Lens.InverseTransformPoint(hero.Transform.Position).Z, 3.5f, 5);
    }

    [Fact]
    public void A_van_that_stops_between_is_seen_through_until_it_is_gone()
    {
        // Turned by 90 degrees, it stands across the line between him and the camera.
        var van = Resources.Load<SceneObject>("Vehicles/ambulance")!.Instantiate(new(0, 0, -2.2f), Maths.Euler(0, 90));
        var side = van.FindAllBelow<MeshRenderer>();
        Run(0.6f);
        // Each part has to fade, since a single one left whole would still hide him. The lower
        // bound keeps a trace of the van visible.
        Assert.All(side, part => Assert.InRange(part.Overrides!.color.A, 0.02f, 0.4f));

        van.Transform.Position = new(30, 0, -2.2f);
        Run(1);
        Assert.All(side, static part => Assert.Null(part.Overrides));
    }

    /// <summary>Before its body the picture stops as before a wall.</summary>
    [Fact]
    public void A_monster_whose_leg_stands_between_is_seen_through_until_it_has_gone()
    {
        var monster = Resources.Load<SceneObject>("Bosses/Twinsting")!.Copy();
        // The copy is changed before it is placed, so the boss enters the world with its AI
        // already off and doesn't walk out of the way.
        monster.Find<BossAIController>()!.Enabled = false;
        monster.Transform.LocalPosition = new(1.2f, 0, -2.5f);
        World.Place(monster);
        var skin = monster.FindBelow<MeshRenderer>()!;
        Run(1.2f);
        Assert.InRange(skin.Overrides!.color.A, 0.02f, 0.4f);

        monster.Transform.Position = new(0, 0, 9);
        Run(1.5f);
        Assert.Null(skin.Overrides);
    }

    /// <summary>
    /// The hero stands at the door. With a yaw of 0 the camera is on his side of the car, with 180
    /// it is beyond, and the car is between them.
    /// </summary>
    [Theory, InlineData(0, false), InlineData(180, true)]
    public void The_car_that_he_gets_into_turns_to_glass_only_where_it_stands_before_him(float yaw, bool isBetween)
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.05f, 2), Maths.Euler(0, -90));
        var parts = car.FindAllBelow<MeshRenderer>();
        hero.Transform.Position = Maths.Flat(car.Find<VehicleComponents>()!.handleTrigger!.Position);
        rig.Yaw = yaw;
        Run(1);
        var driver = Of<CarDriver>(hero);
        // This goes through the whole act of getting in, unlike RunDirectlySitting, because the
        // parts are watched during that time.
        driver.Run(onlyThrowOutDriver: false, useTargetTrigger: false, isPassenger: false);
        RunUntil(() =>
        {
            // The check sits inside the condition, so it is made whenever RunUntil asks, up to the
            // moment at which he is getting in.
            Assert.All(parts, part => Assert.Equal(isBetween, part.Overrides is not null));
            return Of<PlayerAnimatorHandler>(hero).GetInCarState.Running;
        });
        RunUntil(() => driver.SittingInVehicle);
        Run(1);
        // Once he sits, the car is whole in both cases, also where it was glass before.
        Assert.All(parts, static part => Assert.Null(part.Overrides));
    }

    [Theory, InlineData(0.25f), InlineData(-0.15f)]
    public void Whoever_stands_before_the_hero_is_seen_through_but_for_his_sign_and_whoever_walks_past_is_not(float aside)
    {
        var other = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new(aside, 0, -2), Quaternion.Identity);
        var sign = Resources.Load<SceneObject>("Effects/EnemyMark")!.Instantiate(other.Transform.Position, Quaternion.Identity, other);
        // He now hangs below another object and is no longer the root of his hierarchy. The fade
        // must still find him, and must still leave out the sign that hangs below him.
        other.SetParent(World.Place(new SceneObject("Errand")), keepWorldPose: true);
        var skin = other.FindBelow<SkinnedMeshRenderer>()!;
        // After 0.2 seconds he might be somebody who only walks past, so nothing may have changed.
        // After a full second in the way he has to be almost gone.
        Run(0.2f);
        Assert.Null(skin.Overrides);
        Run(0.8f);
        Assert.InRange(skin.Overrides!.color.A, 0.01f, 0.12f);
        Assert.Null(sign.FindBelow<MeshRenderer>()!.Overrides);
    }

    [Fact]
    public void In_the_ring_the_picture_steps_aside_for_an_opponent_who_stays_whole()
    {
        manager.rigCamera!.keepsPeopleWhole = true;
        var other = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new(0.25f, 0, -2), Quaternion.Identity);
        // Kept from before the camera moves, to show below that it shifts without turning by more
        // than a degree.
        var ahead = Lens.Forward;
        Run(2);
        Assert.Null(other.FindBelow<SkinnedMeshRenderer>()!.Overrides);
        // Either side will do, so only the size of the shift counts.
        Assert.InRange(MathF.Abs(Lens.LocalPosition.X), 0.4f, 1);
        Assert.InRange(Maths.Angle(ahead, Lens.Forward), 0, 1);
        // The mask is made from the layer's number and holds only that layer. A free line to a
        // metre above his feet means that the opponent no longer covers him.
        Assert.False(PhysicsQuery.Line(Lens.Position, hero.Transform.Position + Vector3.UnitY, out _, 1 << Layers.Enemy));
    }

    [Fact]
    public void Whomever_he_fights_in_the_street_stays_whole_too()
    {
        var skin = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new(0.25f, 0, -1), Quaternion.Identity)
            .FindBelow<SkinnedMeshRenderer>()!;
        Hands.Hold(Key.MouseLeft);
        // Ten looks in two seconds, because a single one at the end would miss a fade that came
        // and went during the fight.
        for (var i = 0; i < 10; i++)
        {
            Run(0.2f);
            Assert.Null(skin.Overrides);
        }
    }

    /// <summary>One of them doesn't hide all of him; several do.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    public void Whoever_beats_him_stays_whole_as_long_as_he_can_be_seen_behind_him(int count)
    {
        var officer = Resources.Load<SceneObject>("Citizens/Officer")!;
        // They stand in rows of two, at x = -0.2 and 0.4. The division i / 2 is one of whole
        // numbers, so 0 and 1 stand at z = -0.8, and 2 and 3 at -1.5.
        var others = Enumerable.Range(0, count)
            .Select(i => officer.Instantiate(new(i % 2 * 0.6f - 0.2f, 0, -0.8f - i / 2 * 0.7f), Quaternion.Identity)).ToArray();
        for (var i = 0; i < 10; i++)
        {
            // A blow every 0.2 seconds keeps the first of them his attacker all the time. The
            // others only stand there.
            hero.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, others[0]);
            Run(0.2f);
        }
        // Alone he must be whole, and with three more around him he must have an override.
        Assert.Equal(count == 1, others[0].FindBelow<SkinnedMeshRenderer>()!.Overrides is null);
    }

    [Theory]
    [InlineData(0.25f)]
    [InlineData(0.02f)]
    public void Whoever_stands_before_him_at_the_door_of_his_car_is_seen_through_too(float part)
    {
        var car = Place(new VehicleComponents { cameraViewSetting = new() { distance = 5, height = 1.4f } });
        hero.Transform.Position = new(1.6f, 0, 0);
        manager.SetVehicleCamera(car);
        Run(2);
        // A quarter of the way from him to the lens, or, with 0.02, almost where he stands
        // himself. Flat brings the point down to the ground.
        var between = Maths.Flat(Vector3.Lerp(hero.Transform.Position, Lens.Position, part));
        var other = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(between, Quaternion.Identity);
        Run(1);
        Assert.InRange(other.FindBelow<SkinnedMeshRenderer>()!.Overrides!.color.A, 0.01f, 0.12f);
    }

    [Fact]
    public void Whoever_walks_into_the_camera_does_not_fill_the_picture()
    {
        // The spot below the lens is kept now, as the lens may move once somebody stands there.
        var (place, officer) = (Maths.Flat(Lens.Position), Resources.Load<SceneObject>("Citizens/Officer")!);
        var friend = officer.Instantiate(place - Lens.Right * 0.3f, Quaternion.Identity);
        var other = officer.Instantiate(place, Quaternion.Identity);
        var skin = other.FindBelow<SkinnedMeshRenderer>()!;
        // At the lens there is no waiting: a tenth of a second has to be enough, both for fading
        // and for becoming whole again.
        Run(0.1f);
        Assert.InRange(skin.Overrides!.color.A, 0, 0.5f);
        // The one beside him must fade as well, not just the nearest.
        Assert.InRange(friend.FindBelow<SkinnedMeshRenderer>()!.Overrides!.color.A, 0, 0.5f);

        other.Transform.Position += new Vector3(3, 0, -3);
        Run(0.1f);
        Assert.Null(skin.Overrides);
    }

    [Theory]
    [InlineData("Karcinomorph")]
    [InlineData("GravelKing")]
    [InlineData("Twinsting")]
    public void A_boss_at_the_lens_keeps_nobody_else_from_fading(string name)
    {
        // The boss stands a metre behind the lens, so it is near without being in the picture.
        Resources.Load<SceneObject>("Bosses/" + name)!.Instantiate(Maths.Flat(Lens.Position) - Vector3.UnitZ, Quaternion.Identity);
        Run(0.1f);
        // The whole other test runs in this same world, with the boss still in place, so all its
        // checks apply unchanged.
        Whoever_walks_into_the_camera_does_not_fill_the_picture();
    }

    /// <summary>
    /// An otherAt of 0 means that no bystander is placed. The last case starts the hero 2.4 metres
    /// up, where he has hardly begun to fall when time all but stops.
    /// </summary>
    [Theory]
    [InlineData(0, 2.7f, 0)]
    [InlineData(0.65f, 3.5f, 0)]
    [InlineData(-0.65f, 3.5f, 0)]
    [InlineData(0, 1.2f, 2.4f)]
    public void While_somebody_talks_nobody_hides_his_face_and_it_is_not_seen_from_above(float otherAt, float distance, float height)
    {
        hero.Transform.Position = new(0, height, 0);
        var speaker = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, distance), Maths.Euler(0, 180));
        if (otherAt != 0)
            Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new(otherAt, 0, 0.2f), Quaternion.Identity);
        Run(0.1f);
        // The world now advances by only a ten-thousandth of a second in the second that follows,
        // so the camera has to reach the speaker without relying on scaled time.
        Time.Scale = 0.0001f;
        manager.rigCamera!.ListenTo(speaker);
        Run(1);

        var (camera, head) = (Lens.Object.Find<Camera>()!, speaker.Find<Animator>()!.GetBone(HumanBone.Head)!.Position);
        // The head bone serves as the chin, and a point 0.24 metres above it as the crown. Screen
        // Y grows upwards, so their difference is the height of the face.
        var (chin, crown) = (camera.WorldToScreen(head), camera.WorldToScreen(head + Vector3.UnitY * 0.24f));
        Assert.True(crown.Y - chin.Y > 40, $"His face is {crown.Y - chin.Y} pixels high.");
        Assert.InRange(Lens.Position.Y - head.Y, -0.5f, 0.8f);
        Assert.InRange(chin.Y, Screen.Height * 0.4f, Screen.Height * 0.8f);
        Assert.InRange(chin.X, Screen.Width * 0.3f, Screen.Width * 0.7f);
        // The line has to hit something, and the first thing that it hits must belong to the
        // speaker. A hit on a bystander or on the hero fails.
        Assert.True(PhysicsQuery.Line(Lens.Position, head, out var seen) && seen.Collider.Object.IsBelow(speaker));
        // Posts and leaves open before it.
        Assert.InRange(Vector3.Distance(camera.Subject!.Value, head), 0, 0.3f);

        Time.Scale = 1;
        // Null ends the listening, after which the usual place behind the hero has to come back.
        manager.rigCamera.ListenTo(null);
        Run(1);
        Assert.InRange(Lens.InverseTransformPoint(hero.Transform.Position).Z, 3.5f, 5);
    }

    [Fact]
    public void Whoever_rides_past_before_somebody_who_talks_does_not_fill_the_picture()
    {
        var speaker = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 2.7f), Maths.Euler(0, 180));
        var rider = Resources.Load<SceneObject>("Citizens/Officer")!.Instantiate(new(5, 0, 0), Quaternion.Identity);
        // The bicycle stands across the space between hero and speaker. With time almost stopped
        // the rider stays there, so it is for the camera to find a place from which he is out of
        // the way.
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new(-0.4f, 0, 0.9f), Maths.Euler(0, 90));
        rider.Find<BicycleDriver>()!.RunDirectlySitting(bicycle.Find<VehicleComponents>()!);
        Run(0.1f);
        Time.Scale = 0.0001f;
        manager.rigCamera!.ListenTo(speaker);
        Run(1);
        var chest = Lens.InverseTransformPoint(rider.Find<Animator>()!.GetBone(HumanBone.Chest)!.Position);
        // Only the way to the side counts. However near he is, half a metre or more beside the
        // axis is accepted.
        Assert.True(MathF.Abs(chest.X) > 0.5f, $"He rides {chest} before the lens.");
    }

    [Fact]
    public void Whoever_jumps_up_to_somebody_who_talks_does_not_hang_in_the_picture_meanwhile()
    {
        var speaker = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0, 0, 2.7f), Maths.Euler(0, 180));
        var skin = hero.FindBelow<SkinnedMeshRenderer>()!;
        Hands.Hold(Key.Space);
        // Long enough to get him off the ground. Then time almost stops and he would hang in the
        // air for as long as the talk lasts.
        Run(0.1f);
        Hands.Release(Key.Space);
        Time.Scale = 0.0001f;
        manager.rigCamera!.ListenTo(speaker);
        Run(1);
        // Exactly 0: he must not be there even as a faint shape.
        Assert.Equal(0, skin.Overrides!.color.A);

        Time.Scale = 1;
        manager.rigCamera.ListenTo(null);
        Run(1);
        Assert.Null(skin.Overrides);
    }

    [Fact]
    public void Whoever_was_seen_through_is_whole_when_he_talks()
    {
        var speaker = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(0.1f, 0, -2), Quaternion.Identity);
        var skin = speaker.FindBelow<SkinnedMeshRenderer>()!;
        Run(1);
        // Makes sure that the speaker really had faded. Otherwise the last check would hold
        // without proving anything.
        Assert.NotNull(skin.Overrides);
        Time.Scale = 0.0001f;
        manager.rigCamera!.ListenTo(speaker);
        Run(1);
        Assert.Null(skin.Overrides);
    }

    [Fact]
    public void Whoever_rides_past_on_a_bicycle_does_not_turn_into_a_ghost()
    {
        rig.Pitch = -20;
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new(0, 0, -2), Maths.Euler(0, 90));
        Run(0.6f);
        // A van across the same way turns to glass, but a bicycle has to stay whole in each part.
        Assert.All(bicycle.FindAllBelow<MeshRenderer>(), static part => Assert.Null(part.Overrides));
    }

    [Fact]
    public void It_sees_a_swimmer_from_above_the_water_and_a_diver_from_below()
    {
        const float surface = 60;
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, surface - 10, 0), size = new(90, 20, 90) }, new Water() },
        });
        hero.Transform.Position = new(0, surface + 1, 0);
        RunUntil(Of<SwimController>(hero).Running);
        Run(4);
        // One ordinary pitch and two steep ones, upwards and downwards, since the lens must keep
        // clear of the surface with any of these.
        foreach (var pitch in (float[])[8, -30, 30])
        {
            rig.Pitch = pitch;
            Run(1);
            Assert.True(Lens.Position.Y > surface + 0.18f, $"With a pitch of {pitch} it is at {Lens.Position.Y - surface}.");
            // Keeps the camera from staying above the water merely by being drawn into his head.
            Assert.True(rig.FreeDistance > 1.2f, $"With a pitch of {pitch} it is {rig.FreeDistance} away.");
        }

        Hands.Hold(Key.C);
        RunUntil(Of<SwimController>(hero).IsUnderwater);
        // The camera has to follow him down within 0.4 seconds, and on the way up, below, within
        // 0.1.
        Run(0.4f);
        Assert.True(Lens.Position.Y < surface, "It stayed above.");
        // He goes deeper first, so that he has some way to rise.
        Run(2);
        Hands.Release(Key.C);
        Hands.Hold(Key.Space);
        RunUntil(() => !Of<SwimController>(hero).IsUnderwater());
        Run(0.1f);
        Assert.True(Lens.Position.Y > surface + 0.18f, "It stayed below.");
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(-2, true)]
    [InlineData(-2, false, Tags.UnderwaterBlocker)]
    public void It_goes_under_with_a_vehicle_that_sinks(float height, bool isUnder, string around = "")
    {
        // This box reaches from 53 to 63 and the sea up to 60. A car at 58 is inside both, so
        // between the last two cases the tag of this box alone decides whether the camera goes
        // under.
        World.Place(new SceneObject("Tunnel")
        {
            Tag = around, Components = { new BoxCollider { isTrigger = true, center = new(0, 58, 0), size = new(30, 10, 30) } },
        });
        World.Place(new SceneObject("Sea")
        {
            Tag = Tags.Water, Layer = Layers.Water,
            Components = { new BoxCollider { isTrigger = true, center = new(0, 50, 0), size = new(90, 20, 90) }, new Water() },
        });
        var car = Place(new VehicleComponents { cameraViewSetting = new() { distance = 7, height = 2.5f } });
        hero.SetParent(car.Object);
        // Kinematic, so that the car stays at the height it is given and the result depends on
        // that height alone.
        car.Object.AddUniqueComponent<Body>().isKinematic = true;
        car.Transform.Position = new(0, 60 + height, 0);
        manager.SetVehicleCamera(car);
        Run(2);
        Assert.Equal(isUnder, Lens.Position.Y < 60);
    }

    [Fact]
    public void It_does_not_look_out_of_a_lorry_that_stops_behind_him()
    {
        // The lorry reaches from 2 to 8 metres behind him. That leaves room before it, and the
        // camera has to stay there instead of going inside or beyond.
        Block(new(0, 0, -5), new(8, 10, 6), Layers.Impact);
        Run(2);
        Assert.InRange(Lens.Position.Z, -2, 0);
    }

    [Fact]
    public void Past_a_bonnet_behind_him_it_hops_no_farther_than_it_must()
    {
        var lorry = Block(new(0, 0, -5), new(8, 10, 6), Layers.Impact);
        Run(2);
        lorry.DestroyNow();
        // The lorry held the camera within 2 metres of him. What replaces it is a thin plate from
        // -2.4 to -2.6, with free space beyond.
        Block(new(0, 0, -2.5f), new(8, 10, 0.2f), Layers.Impact);
        // At least 0.3 shows that the camera crosses the plate in one step, and at most 1.2 that
        // it doesn't leap all the way to its usual place.
        Assert.InRange(FarthestHop(), 0.3f, 1.2f);
        Assert.InRange(Lens.Position.Z, -5, -3.5f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.6f)]
    public void Between_two_vehicles_behind_him_it_stands_still_as_he_does(float gap)
    {
        Block(new(0, 0, -2), new(8, 10, 0.6f), Layers.Impact);
        // The first box ends at -2.3 and this one begins at -2.3 - gap, so the free slot between
        // them is exactly gap wide.
        Block(new(0, 0, -5.3f - gap), new(8, 10, 6), Layers.Impact);
        Run(2);
        // A camera that went back and forth between two possible places would show up here as a
        // large hop.
        Assert.InRange(FarthestHop(), 0, 0.1f);
        Assert.InRange(Lens.Position.Z, -2.3f - gap, -2.3f);
    }

    [Fact]
    public void It_swings_behind_a_vehicle_unless_the_player_looks_around()
    {
        var car = Place(new VehicleComponents { cameraViewSetting = new() { distance = 7, height = 1 } });
        car.Transform.SetPose(new(50, 0, 0), Maths.Euler(0, 90));
        manager.SetVehicleCamera(car);
        Run(2);
        // The car is turned by 90 degrees while the rig still looked along 0, so the yaw shows
        // that the camera has swung round by itself.
        Assert.Equal(("3rd Person Follow", 90f), (rig.ActiveMotor.Name, MathF.Round(rig.Yaw)));
        Assert.Equal(7, rig.FreeDistance, 0.1f);

        manager.SetPlayerCamera();
        Run(2);
        // On foot another motor takes over, one that doesn't swing along.
        Assert.Equal("3rd Person Fixed", rig.ActiveMotor.Name);
        Assert.InRange(Lens.InverseTransformPoint(hero.Transform.Position).Z, 3, 5);
    }

    [Fact]
    public void Backed_up_to_a_wall_it_looks_over_the_roof_until_he_has_got_out()
    {
        // The bus ends at -5.5 and the wall begins at -5.75, so the 12 metres that the bus asks
        // for can't be had behind it. The roof is at 3, and the camera has to look from above it.
        Block(new(0, 0, -6), new(40, 12, 0.5f));
        var bus = Bus(new(0, 0, 0));
        hero.SetParent(bus.Object);
        manager.SetVehicleCamera(bus);
        Run(3);
        Assert.InRange(Lens.Position.Y, 4, 6);
        Assert.InRange(Lens.Position.Z, -6, -3);
        rig.Pitch = -7;
        // A change of pitch must not lose the bus even for a moment, so only a tenth of a second
        // is allowed.
        Run(0.1f);
        AssertInPicture(bus.Transform.Position + Vector3.UnitY * 2);
        rig.Pitch = 8;
        Run(1);

        // Still between the seats.
        hero.SetParent(null);
        manager.SetPlayerCamera();
        Run(0.1f);
        // He counts as on foot again but is still inside the box of the bus. Until he has left it,
        // the camera has to stay above the roof.
        Assert.True(Lens.Position.Y > 3, $"It looks out of the inside, from {Lens.Position}.");

        // The bus is 1.3 metres wide to each side, so at x = 3 he is out of it and the ordinary
        // view must return.
        hero.Transform.Position = new(3, 0, 0);
        Run(3);
        Assert.InRange(Lens.Position.Y, 0.5f, 3);
    }

    [Fact]
    public void It_sees_him_before_it_from_over_the_roof_of_his_bus()
    {
        var bus = Bus(new(0, 0, 0));
        hero.SetParent(bus.Object);
        manager.SetVehicleCamera(bus);
        Run(1);
        // He is about to be set down at z = 4, and the bus reaches to 5.5. With its collider on,
        // he would be inside it.
        bus.Find<BoxCollider>()!.Enabled = false;
        hero.SetParent(null);
        hero.Transform.Position = new(0, 0, 4);
        manager.SetPlayerCamera();
        rig.Pitch = 0;
        Run(2);
        AssertInPicture(hero.Transform.Position + Vector3.UnitY / 2);
    }

    [Fact]
    public void Out_of_a_mech_he_is_seen_from_behind_and_not_from_over_its_head()
    {
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        var mech = Resources.Load<SceneObject>("Vehicles/mech")!.Instantiate(new Vector3(0, 0.1f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        Of<MechDriver>(hero).RunDirectlySitting(mech);
        manager.SetVehicleCamera(mech);
        Run(1);
        Of<MechDriver>(hero).Stop();
        // Getting out takes some time. The player's camera is asked for only when the driver has
        // finished.
        RunUntil(() => !Of<MechDriver>(hero).Running());
        manager.SetPlayerCamera();
        Run(4);
        // The height of an ordinary view on foot. A camera left over from the mech would be
        // higher.
        Assert.InRange(Lens.Position.Y, 0.5f, 3);
    }

    [Theory]
    [InlineData("bus")]
    [InlineData("fireTruck")]
    [InlineData("garbageTruck")]
    public void At_the_door_of_a_high_vehicle_it_sees_him_from_behind_and_not_out_of_the_cab(string id)
    {
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(20, 0.05f, 0), Quaternion.Identity);
        Run(1);
        // Flat puts him on the ground below the door handle, close to the high side of the
        // vehicle.
        hero.Transform.Position = Maths.Flat(vehicle.Find<VehicleComponents>()!.handleTrigger!.Position);
        // Turns the rig the way he looks, so that the view starts from behind him.
        rig.LookAhead(hero.Transform);
        Run(2);
        Assert.InRange(Lens.InverseTransformPoint(hero.Transform.Position).Z, 3.5f, 5);

        // He turns to the street, with the vehicle at his back.
        for (; rig.Yaw > -90; rig.Yaw--)
            Run(Picture);
        // The picture has come round by one degree a frame, which brings the vehicle into the
        // camera's way. The full distance must hold here too.
        Run(0.5f);
        Assert.InRange(Lens.InverseTransformPoint(hero.Transform.Position).Z, 3.5f, 5);
    }

    [Fact]
    public void At_the_wheel_it_does_not_look_out_of_the_lorry_behind_him()
    {
        var car = Place(new VehicleComponents { cameraViewSetting = new() { distance = 7, height = 1 } });
        hero.SetParent(car.Object);
        manager.SetVehicleCamera(car);
        // The lorry begins 4 metres behind, closer than the 7 that the car asks for, so the camera
        // has to stop short of it.
        Block(new(0, 0, -8), new(8, 10, 8), Layers.Impact);
        Run(2);
        Assert.InRange(Lens.Position.Z, -4, -2);
    }

    [Fact]
    public void Only_one_way_of_moving_works_at_a_time()
    {
        var chair = new Vector3(3, 1, 3);
        manager.SetHairDressingSaloonCamera();
        World.Find<HairDressingSaloonCamera>()!.SetCamera(chair, Quaternion.Identity);
        Run(1);
        // The saloon camera has to stand exactly at the given spot. Had the rig still moved the
        // lens as well, it would be drawn away from there.
        Assert.Equal(0, Vector3.Distance(chair, Lens.Position), 0.001f);
        Assert.False(rig.Enabled);

        manager.SetPlayerCamera();
        Run(0.1f);
        Assert.True(rig.Enabled);
        // The change works both ways: whichever takes over, the other is switched off.
        Assert.False(World.Find<HairDressingSaloonCamera>()!.Enabled);
    }

    [Fact]
    public void A_shot_takes_the_camera_and_brings_it_back()
    {
        var (from, to) = (Marker(new(0, 5, 0)), Marker(new(10, 5, 0)));
        // Remembered because the shot zooms and has to leave the lens as it found it.
        var fieldOfView = Lens.Object.Find<Camera>()!.fieldOfView;
        var shot = Place(new CameraSimpleLerp
        {
            pointA = from, pointB = to, Duration = 2, LookAtTarget = hero.Transform, dynamicZooming = true,
        });
        Run(1);
        // The shot starts without a call to Play. After one of its two seconds it is halfway along
        // the 10 metres.
        Assert.Equal(5, Lens.Position.X, 0.5f);

        // Started again in the middle, it runs its whole time once more.
        shot.Play();
        // By now 2.5 seconds have passed since the first start, more than the duration, but only
        // 1.5 since the second. It still plays only if Play has set its time back.
        Run(1.5f);
        Assert.True(shot.IsPlaying);
        Run(1);
        Assert.False(shot.IsPlaying);
        Assert.Equal(fieldOfView, Lens.Object.Find<Camera>()!.fieldOfView, 0.1f);
        Assert.InRange(Lens.InverseTransformPoint(hero.Transform.Position).Z, 3, 5);

        static Transform Marker(Vector3 at) => World.Place(new SceneObject("Marker") { Transform = { LocalPosition = at } }).Transform;
    }

    /// <summary>Metres from one picture to the next, at most, within two seconds.</summary>
    float FarthestHop()
    {
        // Runs the world for these two seconds itself, so whatever a caller checks afterwards is
        // the state at their end.
        var farthest = 0f;
        for (var time = 0f; time < 2; time += Picture)
        {
            var before = Lens.Position;
            Run(Picture);
            farthest = MathF.Max(farthest, Vector3.Distance(before, Lens.Position));
        }
        return farthest;
    }

    void AssertInPicture(Vector3 point)
    {
        // Z is the depth before the lens. Asking for more than 0.8 rules out points behind it,
        // which could otherwise land inside the screen, and points too close to be seen well.
        var pixel = Lens.Object.Find<Camera>()!.WorldToScreen(point);
        Assert.True(pixel.Z > 0.8f && pixel.X > 0 && pixel.X < Screen.Width && pixel.Y > 0 && pixel.Y < Screen.Height,
            $"It is at {pixel}.");
    }

    /// <summary>
    /// Stands with its floor at the given height and its roof 3 metres above, and reaches 1.3
    /// metres to each side and 5.5 to front and back. Collider and mesh have the same shape, so
    /// what blocks the camera is also what is drawn. The body is kinematic and stays where it is
    /// put.
    /// </summary>
    static VehicleComponents Bus(Vector3 at) => World.Place(new SceneObject("Bus")
    {
        Layer = Layers.Impact, Transform = { LocalPosition = at },
        Components =
        {
            new BoxCollider { center = new(0, 1.5f, 0), size = new(2.6f, 3, 11) }, new Body { isKinematic = true },
            new MeshRenderer { mesh = Shapes.Box(2.6f, 3, 11).Moved(0, 1.5f, 0) },
            new VehicleComponents { cameraViewSetting = new() { distance = 12, height = 2 } },
        },
    }).Find<VehicleComponents>()!;
}
