/*
 * Seats the hero in a vehicle or on a board, lets game time pass, and checks where the main camera
 * stands and what it shows. A test usually builds its obstacles, calls Take(Put(...)), runs until
 * the picture has settled, keeps a first measurement, and then presses keys, sets velocities or
 * removes things before it measures again. That order matters, because the later checks are
 * relative to the settled value. Positions on the screen are mostly taken as shares of its size,
 * and places often in the vehicle's own coordinates, so that driving alone does not change them.
 */
using App.Fighting;
using Content.City.Plan;
using Content.City.Railway;
using Game.Tests.Vehicles;

namespace Game.Tests.Player.Cameras;

/// <summary>What the player sees from boards, from aircraft and at the wheel, and after that.</summary>
public sealed class RidersViewTests : YardTest
{
    /// <summary>
    /// Asks for the main camera anew at each use, so after a switch of cameras it gives the one
    /// that is main by then.
    /// </summary>
    static Transform Eye => Camera.Main!.Transform;

    /// <param name="pitch">Degrees; 90 is straight down, as above a ramp: then he looks where the hero does.</param>
    [Theory]
    [InlineData("skateboard", 0)]
    [InlineData("skateboard", 90)]
    [InlineData("helicopter", 0)]
    [InlineData("propellerPlane", 0)]
    public void Whoever_gets_off_goes_on_looking_where_he_looked(string id, float pitch)
    {
        var ride = Take(Put(id, new(0, 0, 20)));
        Run(2);
        // Turns the ride after it has settled, so that the heading to be kept is not the one he
        // started with. The next three seconds let the camera come round behind it.
        ride.Transform.Rotation = Maths.Euler(0, 120);
        Run(3);
        // Has to be read before the eye is tilted: Euler(90, 0) also sets the yaw to 0, and the
        // old heading would be lost.
        var before = Eye.EulerAngles.Y;
        if (pitch != 0)
            Eye.Rotation = Maths.Euler(pitch, 0);

        // With a pitch the cameras are switched directly and no frame runs in between, so the new
        // one takes over from an eye that looks straight down. Otherwise he gets off through the
        // hero's own handler.
        if (pitch != 0)
            World.Find<CameraManager>()!.SetPlayerCamera();
        else
            Hero.Find<CharacterModesHandler>()!.StopRunningVehicleDrivers();
        RunUntil(() => World.Find<RigCamera>()!.Enabled);
        // A tenth of a second is too short for a slow turn to hide a wrong start: what counts is
        // how the new camera begins.
        Run(0.1f);

        // DeltaAngle goes the short way round, so 350 and 10 degrees are 20 apart and not 340.
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(before, Eye.EulerAngles.Y)), 0, 25);
        Assert.InRange(Maths.DeltaAngle(0, Eye.EulerAngles.X), -10, 25);
    }

    /// <param name="width">Metres; 0 for a post.</param>
    [Theory]
    [InlineData(0, 4, 1.4f)]
    [InlineData(3, 0.9f, 1.4f)]
    [InlineData(6, 5, 1.4f)]
    [InlineData(6, 5, 0.7f)]
    public void A_skater_sees_more_than_his_own_legs_whatever_stands_behind_him(float width, float height, float away)
    {
        var place = new Vector3(60, 0, 0);
        // A width of 0 chooses a post with a radius of 0.2 m, anything else a wall 0.3 m thick.
        Collider shape = width == 0 ? new CapsuleCollider { radius = 0.2f, height = height }
            : new BoxCollider { size = new(width, height, 0.3f) };
        // The shape is centred on its object, so half its height lifts its foot to the ground: 4 m
        // high, it is placed at 2 m. It stands behind him, towards negative Z.
        World.Place(new SceneObject("Behind") { Layer = Layers.Climbable, Components = { shape } }).Transform.Position =
            place + new Vector3(0, height / 2, -away);
        Take(Put("skateboard", place));
        Run(2);

        var head = Hero.Find<Animator>()!.GetBone(HumanBone.Head)!.Position;
        var way = head - Eye.Position;

        // Both vectors have length 1, so 0.9 is the cosine of about 26 degrees: his head is that
        // near to the middle of the picture.
        Assert.True(Vector3.Dot(Maths.SafeNormalize(way), Eye.Forward) > 0.9f,
            $"His head is {way} from the eye, which looks to {Eye.Forward}.");
        // Checked for walls alone, as a width of 0 ends the condition before the ray. The ray
        // begins at SightStart and not at the eye, so what the camera leaves out in front does not
        // count.
        Assert.False(width > 0 && PhysicsQuery.Line(Camera.Main!.SightStart(head), head, out _, 1 << Layers.Climbable),
            "A wall hides him.");
    }

    [Fact]
    public void Whoever_stands_on_his_board_before_a_car_sees_himself_through_it()
    {
        Take(Put("skateboard", new(0, 0, 20)));
        Run(2);
        // The car goes to the spot where the eye has just been, and so gets into the view of the
        // board.
        var car = Put("saloon", Maths.Flat(Eye.Position));
        Run(1);
        Assert.Contains(car.AllRenderers, static part => part.Overrides is not null);
    }

    [Theory]
    [InlineData("helicopter", 12)]
    [InlineData("propellerPlane", 0)]
    public void A_pilot_with_a_house_behind_him_does_not_look_out_of_its_walls(string id, float height)
    {
        Take(Put(id, new(0, height, 20)));
        Run(3);
        // Kept while nothing is behind him; it serves as the middle of the house and, later, as
        // the place to come back to.
        var free = Eye.Position;
        // The box reaches 10 m to the sides, 30 m up and down and 3 m before and behind the old
        // place of the eye. Rising a little does not get it out.
        var house = World.Place(new SceneObject("House") { Layer = Layers.Climbable, Transform = { LocalPosition = free },
            Components = { new BoxCollider { size = new(20, 60, 6) } } });
        Run(1);
        Assert.False(house.Find<Collider>()!.Bounds.Contains(Eye.Position));

        // Without the house the eye has to return to within half a metre, so giving way must leave
        // nothing behind.
        house.Destroy();
        Run(2);
        Assert.Equal(0, Vector3.Distance(free, Eye.Position), 0.5f);
    }

    /// <param name="height">Metres from the ground up to a board over the vehicle's tail.</param>
    [Theory]
    [InlineData("garbageTruck", 3.5f)]
    [InlineData("taxi", 1.6f)]
    public void A_driver_with_a_board_right_behind_him_sees_the_street_and_not_only_his_roof(string id, float height)
    {
        var vehicle = Take(Put(id, new(0, 0, 20))).Transform;
        // The box is 4 m high and its middle 2 m above the given height, so that height is its
        // lower edge: 3.5 gives a board from 3.5 to 7.5 m. It hangs 1 m behind the vehicle's
        // middle.
        World.Place(new SceneObject("Board")
            { Components = { new BoxCollider { center = new(0, height + 2, 19), size = new(6, 4, 0.4f) } } });
        Run(2);
        // A point close ahead and one far ahead both have to be between the lower and the upper
        // edge. A picture that looks down at the roof would lose the far one.
        foreach (var ahead in (float[])[4, 30])
            Assert.InRange(Camera.Main!.WorldToScreen(vehicle.TransformPoint(new(0, 0, ahead))).Y, 0, Screen.Height);
    }

    [Theory]
    [InlineData("taxi")]
    [InlineData("motorbike")]
    public void Whoever_looks_around_at_a_stop_goes_on_until_he_drives(string id)
    {
        Take(Put(id, new(0, 0, 20)));
        Run(2);
        Hands.MoveMouse(new(600, 0));
        // Nothing is pressed for four seconds, in which a camera that swings back by itself would
        // have done so.
        Run(4);
        Assert.InRange(MathF.Abs(Maths.DeltaAngle(0, Eye.EulerAngles.Y)), 45, 180);

        // Driving is what ends the look around: the eye has four seconds to come within 5 degrees
        // of straight ahead.
        Hands.Hold(Key.W);
        RunUntil(static () => MathF.Abs(Maths.DeltaAngle(0, Eye.EulerAngles.Y)) < 5, seconds: 4);
    }

    [Fact]
    public void A_pillar_of_the_railway_does_not_press_the_picture_onto_whoever_rides_past()
    {
        var bike = Take(Put("motorbike", new(0, 0, 20))).Transform;
        Run(2);
        var free = Vector3.Distance(Eye.Position, bike.Position);
        // The pillar is put halfway between eye and bike, after the free distance has been
        // measured. Pulling the eye in before it would cost about half of that distance.
        World.Place(RailwayPosts.Build(new(Maths.Flat(Vector3.Lerp(Eye.Position, bike.Position, 0.5f)), 0, 0)));
        Run(1);
        Assert.Equal(free, Vector3.Distance(Eye.Position, bike.Position), 0.5f);
    }

    [Fact]
    public void Under_a_beam_of_the_railway_the_picture_does_not_leap_onto_the_lorry()
    {
        World.Place(RailwayPosts.Build(new(new(0, 0, 40), 0, 5.7f)));
        var lorry = Take(Put("garbageTruck", new(0, 0, 25))).Transform;
        Run(2);
        // The smallest distance starts at the greatest float, so the first sample replaces it.
        var (free, nearest) = (Away(), float.MaxValue);
        lorry.Object.Find<Body>()!.Velocity = new(0, 0, 14);
        // The condition also takes the samples, so the distance is followed all the way until the
        // eye is 4 m past the posts at 40. A short leap on the way stays in the minimum.
        RunUntil(() =>
        {
            nearest = MathF.Min(nearest, Away());
            return Eye.Position.Z > 44;
        });
        Assert.Equal(free, nearest, 1f);

        float Away() => Vector3.Distance(Eye.Position, lorry.Position);
    }

    /// <param name="yaw">Degrees from the street to the railway above it.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(90)]
    public void Below_the_railway_the_driver_of_a_lorry_sees_as_much_as_anywhere_and_never_its_gravel(float yaw)
    {
        var lorry = Take(Put("garbageTruck", new(0, 0, 5))).Transform;
        Run(2);
        var (free, nearest, highest) = (Away(), float.MaxValue, 0f);
        // Way has length 1 and runs along the street at 0 degrees, across it at 90. The bed
        // reaches 60 m to both sides of the middle, so at 0 degrees it covers Z from -20 to 100,
        // with the lorry already below it.
        var (middle, way) = (new Vector3(0, RailwayLayout.Height, 40), Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, yaw)));
        World.Place(TrackBed.Build(new(middle - way * 60, way), new(middle + way * 60, way)));
        // It appears above him, and the picture has to come down first.
        Run(4);
        Hands.Hold(Key.W);
        // Watch returns true and stands first, so it samples on each question; behind the position
        // test, && would skip it until the end.
        RunUntil(() => Watch() && Eye.Position.Z > 46);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        RunUntil(() => Watch() && lorry.Position.Z < 35);
        // There it is lower, and so nearer to his wheels.
        Assert.Equal(free, nearest, 2.5f);
        // The highest value starts at 0, so the lower bound also fails if the eye never was below
        // the track. The upper one keeps it 0.2 m under the track's height.
        Assert.InRange(highest, 6, RailwayLayout.Height - 0.2f);

        // Takes a sample for both extremes. As way is level and has length 1, the Y of the cross
        // product is the distance sideways from the middle of the track: at 0 degrees, an eye 3 m
        // to the side gives 3 or -3. Heights beyond the half width are not counted.
        bool Watch()
        {
            nearest = MathF.Min(nearest, Away());
            // Backwards it may look past it.
            if (Vector3.Cross(Eye.Position - middle, way) is var aside && MathF.Abs(aside.Y) < TrackBed.HalfWidth)
                highest = MathF.Max(highest, Eye.Position.Y);
            return true;
        }

        float Away() => Vector3.Distance(Eye.Position, lorry.Position);
    }

    /// <param name="tail">Metres from its middle.</param>
    [Theory]
    [InlineData("ambulance", 2.7f)]
    [InlineData("bus", 4.1f)]
    [InlineData("garbageTruck", 3.9f)]
    public void The_driver_of_a_high_vehicle_sees_all_of_it_and_the_horizon_at_any_speed(string id, float tail)
    {
        // The speeds add up to 49 m/s, each held for 2 s, so he drives about 98 m from here.
        var vehicle = Take(Put(id, new(0, 0, -100)));
        Run(3);
        // The list ends with 0 after 22, so a dead stop is checked as well as setting off.
        foreach (var speed in (float[])[0, 3, 8, 16, 22, 0])
        {
            for (var time = 0f; time < 2; time += Picture)
            {
                // Set again before each picture, so that neither friction nor brakes change the
                // speed between two checks.
                vehicle.Find<Body>()!.Velocity = Vector3.UnitZ * speed;
                Run(Picture);
                // The point lies on the ground 0.4 m behind the tail. It has to be in the picture,
                // but in its lowest fifth, so the whole vehicle is seen and little is wasted below
                // it.
                Assert.InRange(HeightOf(vehicle.Transform.TransformPoint(new(0, 0, -tail - 0.4f))), 0.01f, 0.2f);
                // A point 5 km off at the eye's own height stands for the horizon.
                Assert.InRange(HeightOf(Eye.Position + Vector3.UnitZ * 5000), 0.7f, 0.9f);
            }
        }

        static float HeightOf(Vector3 point) => Camera.Main!.WorldToScreen(point).Y / Screen.Height;
    }

    /// <summary>Over his roof or through it he sees the rear window of a car, and doesn't run into it when he sets off.</summary>
    /// <param name="nose">Metres from its middle.</param>
    [Theory]
    [InlineData("bus", 4.1f)]
    [InlineData("garbageTruck", 3.6f)]
    public void Whoever_stands_with_a_high_vehicle_sees_what_is_right_before_it(string id, float nose)
    {
        var vehicle = Take(Put(id)).Transform;
        // For a nose of 4.1 m the window is 7.4 m before the middle and 1.3 m up; the car's middle
        // is another 1.4 m on.
        var window = vehicle.TransformPoint(new(0, 1.3f, nose + 3.3f));
        var car = Put("saloon", Maths.Flat(window) + Vector3.UnitZ * 1.4f);
        Run(4);
        // Any of three results will do: the line to the window is free, the car itself is hit
        // first, or the roof is open there. For the last, IsOpenBefore takes the cross product
        // with a direction of length 1, which gives the window's distance from the line through
        // the middle of the opening, and compares it with the radius.
        Assert.True(!PhysicsQuery.Line(Eye.Position, window, out var before, 1 << Layers.Impact)
            || before.Collider.Object.IsBelow(car.Object) || IsOpenBefore(window), $"{before.Collider} hides it.");
    }

    /// <summary>The roof of his vehicle would hide it.</summary>
    internal static bool IsOpenBefore(Vector3 point) => Camera.Main!.Hidden is { } hidden
        && Vector3.Cross(Maths.SafeNormalize(hidden.Middle - Eye.Position), point - Eye.Position).Length() < hidden.Radius;

    /// <param name="tail">Metres from its middle.</param>
    [Theory]
    [InlineData("taxi", 2.4f)]
    [InlineData("bus", 4.2f)]
    [InlineData("garbageTruck", 3.9f)]
    public void Whoever_backs_off_sees_his_vehicle_and_what_is_behind_it_and_whoever_brakes_keeps_his_picture(string id, float tail)
    {
        var vehicle = Take(Put(id)).Transform;
        Run(3);
        // Both are taken relative to the vehicle, so they can be compared after it has moved.
        var (usual, size) = (Place(), Size());
        Hands.Hold(Key.W);
        Run(2);
        Hands.Release(Key.W);
        Hands.Hold(Key.S);
        // While it still rolls forward, S brakes. The loop ends as it comes to a stop, and 0.3 s
        // later the picture must still be the usual one.
        RunUntil(() => vehicle.Object.Find<Body>()!.Velocity.Z < 0.1f);
        Run(0.3f);
        Assert.Equal(0, Vector3.Distance(usual, Place()), 0.8f);

        // By now he really backs off, and the picture may change. The point checked is on the
        // ground 3 m behind the tail.
        Run(2.5f);
        var behind = Camera.Main!.WorldToScreen(vehicle.TransformPoint(new(0, 0, -tail - 3)));
        // A positive Z means before the camera; a point behind it could otherwise get a Y that
        // looks right.
        Assert.True(behind is { Y: > 0, Z: > 0 }, $"It is at {behind}.");
        // The vehicle has to appear above what is behind it, yet below six tenths of the height,
        // which leaves room for the view ahead.
        Assert.InRange(Camera.Main.WorldToScreen(vehicle.Position).Y, behind.Y, Screen.Height * 0.6f);
        // It may look smaller than before, by a third at most, and not larger.
        Assert.InRange(Size() / size, 0.67f, 1);
        // A tree that he may back into has a foot.
        Assert.InRange(Camera.Main.KeptHeight, 0.4f, 1.2f);

        // Changing from S to W has to bring the usual place back within 1.2 s.
        Hands.Release(Key.S);
        Hands.Hold(Key.W);
        Run(1.2f);
        Assert.Equal(0, Vector3.Distance(usual, Place()), 1f);
        // From high up he sees past bridges and leaves into the street.
        Assert.Equal(id != "taxi", Camera.Main.Goal is not null);
        // Forwards the kept height is -1 or less, while it was between 0.4 and 1.2 in reverse.
        Assert.InRange(Camera.Main.KeptHeight, float.MinValue, -1);

        Vector3 Place() => vehicle.InverseTransformPoint(Eye.Position);

        // Pixels between the middle and a point 1 m to its right, which shrink as the eye goes
        // away. Only the ratio of two such values is used.
        float Size() =>
            Camera.Main!.WorldToScreen(vehicle.TransformPoint(Vector3.UnitX)).X - Camera.Main.WorldToScreen(vehicle.Position).X;
    }

    [Theory]
    [InlineData("taxi")]
    [InlineData("bus")]
    public void Whoever_parks_by_short_presses_keeps_his_picture_and_whoever_has_backed_off_soon_gets_it_back(string id)
    {
        var vehicle = Take(Put(id)).Transform;
        Run(3);
        var (usual, farthest) = (Away(), 0f);
        // No press of S lasts longer than 1 s, and W follows in between. The 3 s further down are
        // what makes it backing off.
        foreach (var (key, seconds) in ((Key, float)[])[(Key.S, 0.5f), (Key.W, 0.7f), (Key.S, 1), (Key.W, 0.7f), (Key.S, 1)])
        {
            Hands.Hold(key);
            for (var time = 0f; time < seconds; time += Picture)
            {
                Run(Picture);
                // Sampled in each picture, since a short move away between two presses would be
                // gone at the end.
                farthest = MathF.Max(farthest, Away());
            }
            Hands.Release(key);
        }
        Assert.InRange(farthest, 0, usual + 1);

        Hands.Hold(Key.S);
        Run(3);
        Hands.Release(Key.S);
        // Shows that the long press does move the eye, by 1.5 to 4 m; without that, the return
        // checked below would prove nothing.
        Assert.InRange(Away(), usual + 1.5f, usual + 4);
        Run(2);
        Assert.Equal(usual, Away(), 0.3f);

        float Away() => Vector3.Distance(Eye.Position, vehicle.Position);
    }

    [Fact]
    public void What_a_driver_has_torn_out_and_left_behind_him_does_not_hide_his_car()
    {
        var kiosk = Resources.Load<SceneObject>("City/Props/Kiosk")!.Instantiate(new(0, 0, -3.6f), Quaternion.Identity);
        Take(Put("taxi"));
        Run(1);
        // Whole, the kiosk is drawn as usual although it stands behind the car. So the fading
        // below comes from its being torn out and not from its place.
        Assert.Null(kiosk.FindAllBelow<MeshRenderer>()[0].Overrides);
        // Without momentum it stays about where it was, between the car and the eye.
        kiosk.Find<BreakableItem>()!.DynamicState(-Vector3.UnitZ, momentum: 0);
        Run(0.5f);
        Assert.InRange(kiosk.FindAllBelow<MeshRenderer>()[0].Overrides!.color.A, 0, 0.5f);
    }

    /// <summary>Of the wall its foot is left: it stands between him and the eye, which neither rises nor turns aside.</summary>
    /// <param name="tail">Metres from its middle.</param>
    [Theory]
    [InlineData("taxi", 2.3f)]
    [InlineData("sportsCar", 2.2f)]
    public void Whoever_backs_up_to_a_house_sees_his_vehicle_from_behind_its_wall(string id, float tail)
    {
        // The box is 20 m deep around Z -20, so its front wall is at -10.
        World.Place(new SceneObject("House") { Layer = Layers.Climbable,
            Components = { new BoxCollider { center = new(0, 10, -20), size = new(60, 20, 20) } } });
        var vehicle = Take(Put(id)).Transform;
        Run(1);
        Hands.Hold(Key.S);
        Run(3);
        // He has backed until his tail touches the wall: with a tail of 2.3 m the middle stops at
        // -7.7. This makes sure that the checks below are made at the wall.
        Assert.Equal(tail - 10, vehicle.Position.Z, 0.6f);
        // Both rear corners, 0.6 m above the ground, have to be in the lower four fifths of the
        // picture.
        foreach (var aside in (float[])[-0.8f, 0.8f])
            Assert.InRange(Camera.Main!.WorldToScreen(vehicle.TransformPoint(new(aside, 0.6f, -tail))).Y, 0, Screen.Height * 0.8f);
        Assert.InRange(Maths.DeltaAngle(0, Eye.EulerAngles.X), 8, 30);
        Assert.Equal(0, Maths.DeltaAngle(0, Eye.EulerAngles.Y), 1f);
        Assert.InRange(Camera.Main!.Cut!.Value.Floor, 0.3f, 0.8f);
        // The house looks cut through, from its wall on.
        Assert.Equal(-10, -Camera.Main.Foot!.Value.Wall.D, 0.01f);

        // Once he has driven away, the cut and the foot must both be gone, or the house would stay
        // open.
        Hands.Release(Key.S);
        Hands.Hold(Key.W);
        Run(3);
        Assert.Null(Camera.Main.Cut);
        Assert.Null(Camera.Main.Foot);
    }

    /// <summary>Its wall would fill half of the picture, and hide the street into which he wants.</summary>
    /// <param name="wall">Metres from his middle to the right.</param>
    [Theory]
    [InlineData("taxi", -1.3f)]
    [InlineData("taxi", 1.3f)]
    [InlineData("motorbike", 0.9f)]
    [InlineData("bus", 1.6f)]
    public void Whoever_drives_along_a_house_front_sees_more_of_the_street_than_of_its_wall(string id, float wall)
    {
        var vehicle = Take(Put(id, new(0, 0, -20)));
        // CopySign moves the middle 10 m further to the wall's own side, so the near face is at
        // the given distance: -1.3 gives a box from -21.3 to -1.3.
        var house = World.Place(new SceneObject("House") { Layer = Layers.Climbable,
            Components = { new BoxCollider { center = new(wall + MathF.CopySign(10, wall), 10, 0), size = new(20, 20, 400) } } });
        Run(2);
        var horizon = Camera.Main!.WorldToScreen(new(0, Eye.Position.Y, 5000)).X / Screen.Width;
        // For a wall on the left the share is mirrored, so one range serves both sides. At 0.53 or
        // more, the point straight ahead is moved towards the wall, and the open side gets the
        // larger part.
        Assert.InRange(wall > 0 ? horizon : 1 - horizon, 0.53f, 0.65f);
        Assert.InRange(Camera.Main.WorldToScreen(vehicle.Transform.Position).X / Screen.Width, 0.4f, 0.6f);

        // Without the wall the vehicle has to return to the middle, so the shift lasts no longer
        // than its cause.
        house.Destroy();
        Run(2);
        Assert.Equal(0.5f, Camera.Main.WorldToScreen(vehicle.Transform.Position).X / Screen.Width, 0.02f);
    }

    /// <summary>The eye is above the roof, whose edge would hide whatever is below.</summary>
    [Theory]
    [InlineData("ambulance", 4.4f)]
    [InlineData("garbageTruck", 5.5f)]
    public void Whoever_backs_up_to_a_low_shop_at_a_slant_sees_his_vehicle(string id, float roof)
    {
        // The shop reaches from X -25 to -5 and up to the given roof.
        World.Place(new SceneObject("Shop")
            { Layer = Layers.Climbable, Components = { new BoxCollider { center = new(-15, roof / 2, 0), size = new(20, roof, 120) } } });
        // Turned by 60 degrees, he moves mostly towards negative X when he backs off, and so meets
        // the shop at a slant.
        var vehicle = Take(Put(id, new(2, 0, 12), yaw: 60)).Transform;
        Run(1.5f);
        Hands.Hold(Key.S);
        Run(2);
        foreach (var aside in (float[])[-0.9f, 0.9f])
        {
            var corner = vehicle.TransformPoint(new(aside, 1.2f, -2));
            Assert.False(PhysicsQuery.Line(Camera.Main!.SightStart(corner), corner, out var before, 1 << Layers.Climbable),
                $"{before.Collider} hides it.");
        }
    }

    /// <summary>In the turn the eye would swing over the shop's roof, which would hide it.</summary>
    [Theory]
    [InlineData("bus", 1)]
    [InlineData("garbageTruck", -1)]
    public void Whoever_steers_a_high_vehicle_away_from_a_low_shop_sees_it_all_the_time(string id, int side)
    {
        // The near face is 1.6 m from his middle, on the right for 1 and on the left for -1, and
        // the roof is 6.6 m high.
        World.Place(new SceneObject("Shop")
        {
            Layer = Layers.Climbable,
            Components = { new BoxCollider { center = new(side * 11.6f, 3.3f, 0), size = new(20, 6.6f, 120) } },
        });
        var vehicle = Take(Put(id, new(0, 0, -30))).Transform;
        Run(2);
        Hands.Hold(Key.W);
        Run(2);
        // W stays held, and he steers to the side away from the shop, so his tail swings towards
        // it.
        Hands.Hold(side > 0 ? Key.A : Key.D);
        for (var time = 0f; time < 2; time += Picture)
        {
            var before = Eye.Position;
            Run(Picture);
            var tail = vehicle.TransformPoint(new(0, 1.8f, -3));
            Assert.False(PhysicsQuery.Line(Eye.Position, tail, out _, 1 << Layers.Climbable), $"Its roof hides him after {time} s.");
            // The way of one picture divided by its time gives metres a second. A jump that avoids
            // the roof at once would go over 25.
            Assert.InRange(Vector3.Distance(before, Eye.Position) / Picture, 0, 25);
        }
    }

    /// <param name="thing">Right before his bumper, if anything.</param>
    /// <param name="isHidden">Else he sees enough of it.</param>
    [Theory]
    [InlineData("garbageTruck", "Vehicles/saloon", true)]
    [InlineData("ambulance", "Vehicles/saloon", true)]
    [InlineData("bus", "Things/Dumpster", true)]
    [InlineData("bus", "City/Props/Lamp", false)]
    [InlineData("bus", "City/Props/Bin", false)]
    [InlineData("bus", null, false)]
    [InlineData("taxi", "Vehicles/saloon", false)]
    public void A_high_roof_opens_before_what_it_hides_from_its_driver(string id, string? thing, bool isHidden)
    {
        var vehicle = Take(Put(id));
        // The foremost solid part counts. Triggers are left out, as they may reach beyond the
        // body.
        var bumper = vehicle.Object.FindAllBelow<Collider>().Where(static part => !part.isTrigger).Max(static part => part.Bounds.Max.Z);
        var place = new Vector3(0, 0.05f, bumper + 2.7f);
        // Without a thing an empty object takes its place, so the removal below works the same in
        // each case.
        var before = thing is null ? new SceneObject() : Resources.Load<SceneObject>(thing)!.Instantiate(place, Quaternion.Identity);
        Run(1);
        // False stands for no opening as well as for one more than 1 m from the thing.
        Assert.Equal(isHidden, Camera.Main!.Hidden is { } hidden && MathF.Abs(hidden.Middle.Z - place.Z) < 1);

        before.DestroyNow();
        Run(1);
        Assert.Null(Camera.Main.Hidden);
    }

    /// <param name="yaw">Degrees by which the house is not straight behind him.</param>
    [Theory]
    [InlineData("taxi", 65)]
    [InlineData("taxi", 35)]
    [InlineData("sportsCar", -50)]
    [InlineData("motorbike", 50)]
    [InlineData("bus", 50)]
    public void Whoever_backs_up_to_a_house_at_a_slant_sees_the_street_beside_it_and_his_picture_never_leaps(string id, float yaw)
    {
        World.Place(new SceneObject("House") { Layer = Layers.Climbable,
            Components = { new BoxCollider { center = new(0, 10, -20), size = new(200, 20, 20) } } });
        var vehicle = Take(Put(id, new(0, 0, -2), yaw)).Transform;
        Run(1);
        Hands.Hold(Key.S);
        // The eye is followed in the vehicle's coordinates, so its speed counts relative to the
        // vehicle and driving at an even pace adds nothing.
        var (last, fastest) = (vehicle.InverseTransformPoint(Eye.Position), 0f);
        for (var time = 0f; time < 4; time += Picture)
        {
            Run(Picture);
            var now = vehicle.InverseTransformPoint(Eye.Position);
            (last, fastest) = (now, MathF.Max(fastest, Vector3.Distance(now, last) / Picture));
        }
        // Metres a second.
        Assert.InRange(fastest, 0, 45);
        // At a slant the wall is not cut: the eye stays before its front at Z -10, where the next
        // check keeps it.
        Assert.Null(Camera.Main!.Cut);
        Assert.InRange(Eye.Position.Z, -10, 20);
        Assert.InRange(Camera.Main.WorldToScreen(vehicle.Position).X / Screen.Width, 0.25f, 0.75f);
    }

    [Fact]
    public void Whoever_backs_up_to_one_house_of_a_row_sees_its_neighbours_cut_through_as_well()
    {
        // Each house is 15 m wide and they stand 16 m apart, which leaves gaps of 1 m. The row
        // reaches from -23.5 to 23.5, so the 47 m expected below take in all three.
        foreach (var place in (float[])[-16, 0, 16])
            World.Place(new SceneObject("House") { Layer = Layers.Climbable,
                Components = { new BoxCollider { center = new(place, 10, -20), size = new(15, 20, 20) } } });
        Take(Put("taxi"));
        Hands.Hold(Key.S);
        Run(3);
        Assert.InRange(Camera.Main!.Foot!.Value.House.Size.X, 46, 48);
    }

    [Fact]
    public void Whoever_backs_off_between_house_fronts_and_a_column_keeps_his_picture()
    {
        // Three boxes of 16 m each join without a gap from Z -36 to 12, with their fronts at X
        // 0.45. Together with the column at -1.2 they leave a narrow lane.
        foreach (var place in (float[])[4, -12, -28])
            World.Place(new SceneObject("House") { Layer = Layers.Climbable,
                Components = { new BoxCollider { center = new(10.45f, 10, place), size = new(20, 20, 16) } } });
        Resources.Load<SceneObject>("City/Props/PosterColumn")!.Instantiate(new(-1.2f, 0, -9), Quaternion.Identity);
        var bike = Take(Put("motorbike")).Transform;
        Hands.Hold(Key.S);
        Run(2.5f);
        var away = Away();
        // The condition checks the distance each time it is asked, until the bike is 3 m past the
        // column at -9.
        RunUntil(() =>
        {
            Assert.Equal(away, Away(), 0.5f);
            return bike.Position.Z < -12;
        });

        float Away() => Vector3.Distance(Eye.Position, bike.Position);
    }

    /// <summary>From as near as elsewhere, its roof would fill half the picture.</summary>
    [Fact]
    public void Whoever_gets_out_of_a_high_vehicle_is_seen_from_farther_away_until_he_leaves_it()
    {
        Take(Put("fireTruck"));
        Run(2);
        Hero.Find<CharacterModesHandler>()!.StopRunningVehicleDrivers();
        Run(4);
        Assert.InRange(Away(), 6, 10);

        // Moves him 6 m aside at once; the eye then has 3 s to come back to its usual distance and
        // a flatter look.
        Hero.Transform.Position -= Vector3.UnitX * 6;
        Run(3);
        Assert.InRange(Away(), 3, 5);
        Assert.InRange(Maths.DeltaAngle(0, Eye.EulerAngles.X), 0, 12);

        float Away() => Vector3.Distance(Eye.Position, Hero.Transform.Position);
    }

    /// <summary>A hole that comes and goes at every bump looks like a fault.</summary>
    /// <param name="speed">Metres a second, of both.</param>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, true)]
    [InlineData(8, false)]
    public void A_high_roof_opens_softly_and_only_for_a_driver_who_has_time_to_look(float speed, bool opens)
    {
        var (van, car) = (Take(Put("ambulance")), Put("saloon", new(0, 0, 5.6f)));
        Run(0.5f);
        var open = Openness();
        for (var time = 0f; time < 2; time += Picture)
        {
            // Both get the same speed, so the gap between them stays and only the speed decides.
            foreach (var one in (VehicleComponents[])[van, car])
                one.Find<Body>()!.Velocity = Vector3.UnitZ * speed;
            Run(Picture);
            // Arguments are evaluated from left to right: the first is the old value, then the
            // second stores the new one for the next round. With steps of 0.08 at most, opening
            // fully takes 13 pictures or more.
            Assert.Equal(open, open = Openness(), 0.08f);
        }
        Assert.Equal(opens ? 1 : 0, open);

        // No opening at all counts as 0, so it can be compared with one that is just beginning.
        static float Openness() => Camera.Main!.Hidden?.Openness ?? 0;
    }

    /// <summary>The picture is taken through that house, and there is no vehicle any more.</summary>
    [Fact]
    public void Whose_vehicle_bursts_while_he_backs_up_to_a_house_sees_the_house_whole_again()
    {
        World.Place(new SceneObject("House") { Layer = Layers.Climbable,
            Components = { new BoxCollider { center = new(0, 10, -20), size = new(60, 20, 20) } } });
        var taxi = Take(Put("taxi"));
        Hands.Hold(Key.S);
        Run(3);
        // Makes sure that the house is cut when the vehicle goes; otherwise the check below would
        // pass without any cleaning up.
        Assert.NotNull(Camera.Main!.Foot);
        taxi.Object.DestroyNow();
        Run(1);
        Assert.Null(Camera.Main.Foot);
        Assert.Empty(Log.Errors);
    }

    /// <summary>The picture still looks down from high above, and there is no vehicle any more.</summary>
    [Fact]
    public void Whoever_is_thrown_out_while_he_backs_off_is_seen_all_the_same()
    {
        var taxi = Take(Put("taxi"));
        Hands.Hold(Key.S);
        Run(3);
        taxi.ThrowOffDriver(relocateCharacter: true);
        for (var time = 0f; time < 1; time += Picture)
        {
            // Checked picture by picture, since one frame aimed at the lost vehicle would be over
            // by the end of the second.
            Run(Picture);
            Assert.InRange(Vector3.Distance(Eye.Position, Hero.Find<RagdollHelper>()!.Whereabouts), 0.3f, 14);
        }
        Assert.Empty(Log.Errors);
    }

    /// <param name="slope">Degrees, uphill.</param>
    [Theory]
    [InlineData("taxi", 25)]
    [InlineData("motorbike", 25)]
    [InlineData("taxi", -25)]
    public void On_a_slope_the_driver_sees_where_he_is_going(string id, float slope)
    {
        var ride = DriveOnSlope(id, slope);
        // From the eye to a point 30 m on along the slope. It may be 20 degrees from the middle of
        // the picture, sideways or up and down.
        var ahead = ride.TransformPoint(new(0, 0, 30)) - Eye.Position;
        Assert.InRange(Maths.Angle(Maths.LookRotation(ahead), Eye.Rotation), 0, 20);
    }

    [Theory]
    [InlineData("taxi", 38)]
    [InlineData("garbageTruck", 25)]
    public void On_a_steep_heap_his_vehicle_is_not_at_the_edge_of_the_picture(string id, float slope) =>
        Assert.InRange(Camera.Main!.WorldToScreen(DriveOnSlope(id, slope).TransformPoint(Vector3.UnitY)).Y / Screen.Height, 0.22f, 0.5f);

    /// <summary>
    /// Lays a slab 200 m long at the given angle, sets the vehicle on it, drives for 4 s with W and
    /// returns the vehicle while W is still held.
    /// </summary>
    Transform DriveOnSlope(string id, float slope)
    {
        // A negative pitch lifts the nose, so a positive slope goes uphill. Slab and vehicle get
        // the same rotation, and he starts flat on the ground.
        var way = Maths.Euler(-slope, 0);
        World.Place(new SceneObject("Hill") { Layer = Layers.Ground, Components = { new BoxCollider { size = new(20, 1, 200) } } })
            .Transform.SetPose(new(0, 60, 0), way);
        var ride = Take(Put(id, new(0, 61, 0))).Transform;
        ride.Rotation = way;
        Hands.Hold(Key.W);
        Run(4);
        return ride;
    }

    [Fact]
    public void Where_a_ceiling_ends_behind_a_mech_the_picture_does_not_leap_up()
    {
        Take(Put("mech", new(0, 0, 20)));
        World.Place(new SceneObject("House") { Components = { new BoxCollider { center = new(0, 10, 15), size = new(20, 20, 2) } } });
        // The ceiling is between 7 and 8 m high and reaches from Z 14.5 to 19.5, right behind the
        // mech at 20.
        var ceiling = World.Place(new SceneObject("Ceiling")
            { Components = { new BoxCollider { center = new(0, 7.5f, 17), size = new(20, 1, 5) } } });
        Run(2);
        var below = Eye.Position.Y;
        ceiling.DestroyNow();
        // Just after the ceiling has gone the eye may have risen by half a metre at most. Two
        // seconds later it must be over a metre higher, so it does rise, but gently.
        Run(0.04f);
        Assert.InRange(Eye.Position.Y - below, 0, 0.5f);
        Run(2);
        Assert.True(Eye.Position.Y > below + 1);
    }

    [Theory]
    [InlineData("mech")]
    [InlineData("garbageTruck")]
    public void A_canopy_over_a_high_vehicle_opens_before_its_middle_and_not_above_its_roof(string id)
    {
        Take(Put(id));
        Run(1);
        Assert.InRange(Camera.Main!.Subject!.Value.Y, 1, 3);
    }

    [Fact]
    public void Whoever_walks_back_with_a_mech_gets_away_and_does_not_go_round_in_circles()
    {
        var mech = Take(Put("mech")).Transform;
        Run(2);
        Hands.Hold(Key.S);
        Run(4);
        Hands.Release(Key.S);
        Run(1);
        // Going in circles would leave it short of 15 m, or turn the eye away from its first
        // direction.
        Assert.InRange(mech.Position.Z, -60, -15);
        Assert.Equal(0, Maths.DeltaAngle(0, Eye.EulerAngles.Y), 5f);
    }

    [Fact]
    public void Whoever_sits_in_a_car_that_a_monsters_tail_takes_still_sees_the_car_and_not_the_sky_above_the_monster()
    {
        var car = Take(Put("saloon", new(0, 0, 20)));
        var monster = Resources.Load<SceneObject>("Bosses/Twinsting")!.Instantiate(new(0, 0, 26), Maths.Euler(0, 180));
        Run(0.1f);
        // Kinematic, the car stays where it is put and does not fall from 4 m up.
        car.Find<Body>()!.isKinematic = true;
        car.Transform.Position = monster.Transform.TransformPoint(new(0, 4, -6));
        Run(2);
        var above = Above();
        // Place and surroundings stay as they were; the car just becomes part of the monster. A
        // change in height can therefore only come from what the camera takes for its vehicle.
        car.Object.SetParent(monster);
        Run(2);
        Assert.Equal(above, Above(), 0.5f);

        float Above() => Eye.Position.Y - car.Transform.Position.Y;
    }

    [Fact]
    public void After_a_passengers_words_the_driver_looks_ahead_again_at_once()
    {
        var car = Take(Put("saloon", new(0, 0, 20)));
        var passenger = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(5, 0, 20), Quaternion.Identity);
        Run(1);
        // Without its world pose the passenger moves onto the seat; kinematic, it then rides along
        // without pushing the car.
        passenger.SetParent(car.passengerSitPoint!.Object, keepWorldPose: false);
        passenger.Find<Body>()!.isKinematic = true;
        Run(2);
        var picture = World.Find<CameraManager>()!.rigCamera!;
        // Game time almost stands still while he listens, so the turn to the passenger must not
        // depend on it.
        Time.Scale = 0.0001f;
        picture.ListenTo(passenger);
        Run(2);
        Assert.InRange(Aside(), 90, 180);

        Time.Scale = 1;
        picture.ListenTo(null);
        // With a tenth of a second there is no time for a slow swing back from 90 degrees or more.
        Run(0.1f);
        Assert.InRange(Aside(), 0, 20);

        float Aside() => MathF.Abs(Maths.DeltaAngle(Eye.EulerAngles.Y, car.Transform.EulerAngles.Y));
    }

    [Theory]
    [InlineData("mech", Key.MouseLeft)]
    [InlineData("fireTruck", Key.MouseLeft)]
    public void Whoever_shoots_from_a_vehicle_goes_on_looking_at_his_target_while_the_mouse_rests(string id, Key trigger)
    {
        var vehicle = Take(Put(id));
        Run(2);
        // The target is fixed once, 25 m to the right and 18 m ahead, which is about 54 degrees
        // aside. It does not move along with the eye.
        var target = Eye.Position + new Vector3(25, 0, 18);
        Aim(() => target, 1);
        // Read after aiming, so it holds the direction to the target and not that of the vehicle.
        var before = Eye.EulerAngles.Y;
        Hands.Hold(trigger);
        Run(3);
        Assert.Equal(0, Maths.DeltaAngle(before, Eye.EulerAngles.Y), 1f);

        Hands.Release(trigger);
        Hands.Hold(Key.W);
        // As soon as he drives without shooting, the eye has 5 s to turn back to the vehicle's
        // heading.
        RunUntil(() => MathF.Abs(Maths.DeltaAngle(vehicle.Transform.EulerAngles.Y, Eye.EulerAngles.Y)) < 5, seconds: 5);
    }

    [Fact]
    public void Whoever_is_thrown_off_his_board_by_a_blast_sees_a_level_horizon_afterwards()
    {
        // The switch comes 1 to 7 pictures after the shake begins, so the camera is left at
        // different tilts, any of which could remain in the next one.
        for (var pictures = 1; pictures < 8; pictures++)
        {
            var board = Take(Put("skateboard", new(0, 0, 20)));
            Run(1);
            CameraShake.Begin(0.5f);
            Run(pictures * Picture);
            World.Find<CameraManager>()!.SetPlayerCamera();
            Run(1);
            Assert.Equal(0, Maths.DeltaAngle(Eye.EulerAngles.Z, 0), 0.1f);
            // The hero has to be off and the board gone before the next round puts a new one on
            // the same spot.
            board.KickOffEverybody();
            board.Object.Destroy();
            Run(1);
        }
    }
}
