using Content.City.Plan;

namespace Game.Tests.Vehicles;

/// <summary>In the real city he catches something firm with a part of his nose, and keeps his foot down.</summary>
public sealed class GlancingOffTests : GameTest
{
    /// <summary>Seconds from the hit, and the metres a second that he drives again by then.</summary>
    const float Soon = 1, Driving = 3;

    /// <summary>Degrees.</summary>
    const float SameStreet = 30;

    /// <summary>Also dead centre, and with a kerb under one side of the vehicle.</summary>
    [Fact]
    public void Whoever_clips_a_post_of_the_railway_drives_on_within_a_second()
    {
        LoadQuietCity();
        foreach (var near in (Vector3[])[new(366, 0, 578), new(849, 0, 773), new(562, 0, 886)])
        {
            var post = RailwayLayout.Posts.Where(static post => post.Reach > 0).MinBy(post => Vector3.Distance(post.Position, near));
            var along = Maths.Euler(0, post.Yaw);
            foreach (var (id, speed, aside) in ((string, float, float)[])
                [("taxi", 60, 0), ("taxi", 20, 0.9f), ("sportsCar", 60, 0.5f), ("bus", 40, 0.5f), ("garbageTruck", 40, 0.9f)])
                Clip(id, speed, post.Feet[0] + Vector3.Transform(new(aside, 0, -0.3f), along), along);
        }
    }

    /// <summary>Between the houses and the posts of the railway, whether he steers on against the wall or not.</summary>
    [Fact]
    public void Whoever_has_turned_into_a_house_does_not_creep_along_it_for_long()
    {
        LoadQuietCity();
        foreach (var (id, z, yaw, key) in ((string, float, float, Key?)[])
            [("van", 410, 40, Key.D), ("van", 410, 60, null), ("bus", 405, 60, null), ("bus", 420, 60, null)])
        {
            var ride = Resources.Load<SceneObject>("Vehicles/" + id)!.Instantiate(new(362.5f, 0.1f, z), Maths.Euler(0, yaw));
            TakeTheWheel(ride);
            Run(0.3f);
            Hands.Hold(Key.W);
            Run(1.5f);
            if (key is { } side)
                Hands.Hold(side);
            var creeping = 0f;
            for (var time = 0f; time < 4; time += Picture)
            {
                Run(Picture);
                creeping += ride.Find<Body>()!.Velocity.Length() < 3 ? Picture : 0;
            }
            Assert.True(creeping < (key is null ? 1.2f : 2), $"The {id} at {z} creeps for {creeping:0.0} s.");
            Hands.Release(Key.W);
            Hands.Release(Key.D);
            ride.DestroyNow();
        }
    }

    /// <summary>With a third of the vehicle and with two thirds.</summary>
    [Fact]
    public void Whoever_clips_the_porch_of_the_ring_hall_drives_on_within_a_second()
    {
        LoadQuietCity();
        var hall = World.FindByName("Ring hall")!.Transform;
        foreach (var (id, speed, aside) in ((string, float, float)[])[("taxi", 40, 0.3f), ("taxi", 60, -0.3f), ("bus", 20, 0.4f)])
            Clip(id, speed, hall.TransformPoint(new(-34 - aside, 0, -10)), hall.Rotation);
    }

    /// <summary>Also where all of it has run into the wall, and where the corner is that of a skip.</summary>
    [Fact]
    public void A_motorbike_that_catches_the_corner_of_a_house_gets_round_it_within_a_second()
    {
        LoadQuietCity();
        foreach (var inside in (float[])[0, 0.3f, 0.6f])
            Clip("motorbike", 30, new(769 + inside, 0, 889), Quaternion.Identity);
        var skip = World.FindByName("Skip")!.Find<Collider>()!.Bounds;
        Clip("taxi", 30, new(skip.Min.X, 0, skip.Min.Z), Quaternion.Identity);
    }

    /// <summary>Square to it, with his foot down.</summary>
    [Theory]
    [InlineData("motorbike")]
    [InlineData("taxi")]
    public void Whoever_stands_before_a_house_turns_away_as_soon_as_he_steers(string id)
    {
        LoadQuietCity();
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new(664, 0.3f, 820), Maths.Euler(0, 90));
        var hub = ride.Find<VehicleComponents>()!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.RunDirectlySitting(hub);
        Run(0.3f);
        Hands.Hold(Key.W);
        var body = ride.Find<Body>()!;
        RunUntil(() => body.Velocity.Length() > 1, 2);
        RunUntil(() => body.Velocity.Length() < 0.3f, 2);
        Hands.Hold(Key.D);
        RunUntil(() => Maths.DeltaAngle(90, ride.Transform.EulerAngles.Y) > 60, 1.8f);
    }

    /// <summary>He wants to turn in before it, and leans on its side.</summary>
    [Theory]
    [InlineData("taxi", 1.1f)]
    [InlineData("motorbike", 0.5f)]
    public void Whoever_steers_against_a_lorry_beside_him_gets_past_it(string id, float aside)
    {
        LoadQuietCity();
        var street = new Vector3(659.25f, 0.3f, 730);
        var lorry = Resources.Load<SceneObject>("Vehicles/fireTruck")!.Instantiate(street, Quaternion.Identity);
        var ride = Resources.Load<SceneObject>($"Vehicles/{id}")!
            .Instantiate(street - new Vector3(1.3f + aside, 0, 3), Quaternion.Identity);
        var hub = ride.Find<VehicleComponents>()!;
        VehicleDrivers.Of(World.FindByTag(Tags.Player)!, hub.type)!.RunDirectlySitting(hub);
        Run(0.4f);
        Hands.Hold(Key.W);
        Hands.Hold(Key.D);
        RunUntil(() => ride.Transform.Position.Z > lorry.Transform.Position.Z + 4, 3);
    }

    /// <param name="speed">Kilometres an hour.</param>
    /// <param name="at">Where the middle of its nose would be.</param>
    /// <param name="way">As it looks.</param>
    void Clip(string id, float speed, Vector3 at, Quaternion way)
    {
        var ahead = Vector3.Transform(Vector3.UnitZ, way);
        // With more time it would get back to its lane before.
        var start = at - ahead * MathF.Max(5, speed / 6);
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(start + Vector3.UnitY * 0.3f, way);
        var (body, driver) = (car.Find<Body>()!, World.FindByTag(Tags.Player)!.Find<CarDriver>()!);
        driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(0.5f);
        Hands.Hold(Key.W);
        body.Velocity = ahead * (speed / Maths.KilometresPerHour);
        RunUntil(() => Speed() < speed / Maths.KilometresPerHour / 2, 3, $"{id} at {speed} km/h hits it");
        var hit = car.Transform.Position;
        RunUntil(() => Speed() > Driving && Vector3.Dot(car.Transform.Position - hit, ahead) > 0.5f, Soon, $"{id} at {speed} km/h");
        Run(0.5f);
        Assert.InRange(Maths.Angle(way, Maths.LookRotation(Maths.Flat(car.Transform.Forward))), 0, SameStreet);
        Hands.Release(Key.W);
        driver.ResetStates();
        car.DestroyNow();
        Run(0.5f);

        float Speed() => Vector3.Dot(body.Velocity, car.Transform.Forward);
    }
}
