/*
 * Runs the city's train on its own track and checks its stops, its passengers, whatever stands in
 * its way, and the damage that its cars take. The constructor builds a fresh train for each test.
 * Many tests go through Board, which waits for a stop, brings the eye to a wagon and puts a person
 * into it. Positions along the track are distances on the spline, which the tests turn into places
 * with PositionAt.
 */
using App.Powers;
using App.Vehicles;
using App.Weapons;
using Content.City.Railway;
using Game.Tests.Combat;

namespace Game.Tests.City;

public sealed class TrainTests : CombatTest
{
    readonly SplineTrainManager train;

    public TrainTests() => train = World.Place(CityTrain.Build()).Find<SplineTrainManager>()!;

    [Fact]
    public void Goes_round_through_all_stations_and_turns_back_at_the_first()
    {
        var stations = train.FindBelow<RailroadStationController>(includeInactive: true)!.stations;
        var stops = new List<int>();
        // Two stops more than there are stations leave room for the one after the turn.
        for (var i = 0; i < stations.Length + 2; i++)
        {
            RunUntil(() => train.Speed > 10);
            RunUntil(() => train.Speed == 0, 200);
            // Gives -1 when the train has halted more than two metres from every station, which
            // the first assertion below catches.
            stops.Add(Array.FindIndex(stations, station => Way(station.Distance) < 2));
        }

        Assert.DoesNotContain(-1, stops);
        // With four stations the stops could be 1, 2, 3, 0, 3, 2: the first 0 is at index 3, the
        // four stops up to it are all different, and those on both sides of it are the same
        // station.
        var turn = stops.IndexOf(0);
        Assert.Equal(stations.Length, stops.Take(turn + 1).Distinct().Count());
        Assert.Equal(stops[turn - 1], stops[turn + 1]);
    }

    [Fact]
    public void Takes_along_who_stands_in_it_and_throws_off_who_stands_on_the_rails()
    {
        var (wagon, track) = (train.Cars[1], train.Spline!);
        var rider = Board(wagon);
        RunUntil(() => train.Speed > 10, 30);
        // Long enough at speed for a rider who isn't carried to be left far behind the six metres
        // allowed.
        Run(8);
        Assert.InRange(Vector3.Distance(rider.Transform.Position, wagon.WagonObject.Transform.Position), 0, 6);
        Assert.Equal(1, Of<Health>(rider).GetCurrentHealth(), tolerance: 0.01f);

        var ahead = train.Cars[0].Position + 30;
        // Gives the obstacle something to stand on at the height of the rails.
        Block(track.PositionAt(ahead) - new Vector3(0, 1.2f, 0), new(3, 1, 3));
        var obstacle = Meet(track.PositionAt(ahead));
        RunUntil(() => Of<RagdollHelper>(obstacle).Ragdolled, 5);
        Assert.InRange(Of<Health>(obstacle).GetCurrentHealth(), 0, 0.99f);
    }

    [Fact]
    public void Leaves_whoever_touches_its_nose_where_he_is()
    {
        World.Place(RailwayBuilder.Build());
        var front = train.Cars[0];
        // The eye rides along with the front car, so that the car is near an eye when it stops.
        Eye.SetParent(front.Waggon!.Object);
        Eye.Transform.LocalPosition = new(0, 6, 0);
        RunUntil(() => train.Speed > 10);
        RunUntil(() => train.Speed == 0, 200);
        Run(1.5f);
        // Position is the middle of a car, so half its length further on is the nose, and he
        // stands 45 cm before that.
        var person = Meet(train.Spline!.PositionAt(front.Position + train.CarSize / 2 + 0.45f));
        Run(0.5f);
        // A passenger gets a parent when the train takes him along; somebody who only touches the
        // nose must not.
        Assert.False(person.Parent.Exists());
    }

    [Fact]
    public void A_bullet_finds_whoever_stands_on_its_roof()
    {
        var rider = Board(train.Cars[1]);
        // Lifts him from the inside to the roof; the half second lets him settle before his chest
        // is measured.
        rider.Transform.Position = train.Cars[1].WagonObject.Transform.Position + new Vector3(0, 3.95f, 0);
        Run(0.5f);
        var bullet = rider.FindAllBelow<WeaponLauncher>(includeInactive: true)
            .First(static gun => gun.GetGunType() == GunType.Pistol).Missile!;
        var (chest, hits) = (rider.Transform.Position + Vector3.UnitY * 1.2f, 0);
        Of<Health>(rider).OnDamage += (_, _, _) => hits++;
        // From the side and slightly above, about 14.3 m away, which the bullet has to cover
        // within 0.1 s.
        var from = chest + new Vector3(14, 3, 0);
        bullet.Instantiate(from, Maths.LookRotation(chest - from));
        Run(0.1f);
        // Exactly one: a miss fails, and so does a bullet that counts twice.
        Assert.Equal(1, hits);
    }

    [Theory]
    [InlineData("saloon")]
    [InlineData("motorbike")]
    public void Pushes_vehicles_off_its_rails_and_hurts_them(string id)
    {
        RunUntil(() => train.Speed > 10, 30);
        var (track, ahead) = (train.Spline!, train.Cars[0].Position + 40);
        var place = track.PositionAt(ahead);
        // Wide enough to carry the vehicle while it is being pushed aside.
        Block(place - new Vector3(0, 1, 0), new(20, 1, 20));
        // Turned by 90 degrees, it stands across the rails.
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(place + new Vector3(0, 0.1f, 0),
            track.RotationAt(ahead) * Maths.Euler(0, 90));
        Eye.Transform.Position = place + new Vector3(0, 6, 0);
        RunUntil(() => Vector3.Distance(vehicle.Transform.Position, place) > 5, 8);
        Assert.InRange(vehicle.Find<Health>()!.GetCurrentHealth(), 0, 0.99f);
        var front = train.Cars[0].WagonObject.Transform;
        // In the front car's own space positive Z is ahead of its middle, so a vehicle that ended
        // up behind has been run through.
        Assert.True(front.InverseTransformPoint(vehicle.Transform.Position).Z > 0, "The train runs through it.");
    }

    [Fact]
    public void A_broken_car_stops_the_train_for_good_and_kills_who_rides_in_it()
    {
        var rider = Board(train.Cars[2]);
        RunUntil(() => train.Speed > 10, 30);

        train.Cars[2].Health.Kill(0, null);

        // No frame runs in between, so the rider has to die within the call of Kill itself.
        Assert.True(Of<Health>(rider).Dead());
        Run(15);
        Assert.Equal(0, train.Speed);
        var whistles = train.FindAllBelow<RailroadStationController>(includeInactive: true).ConvertAll(static stops => stops.whistle!);
        // Looks after each picture, so that even a short whistle in these 30 seconds is noticed.
        for (var time = 0f; time < 30; time += Picture)
        {
            Run(Picture);
            Assert.DoesNotContain(whistles, static whistle => whistle.IsPlaying);
        }
        // Checked again after the wait, as the train might have set off once more.
        Assert.Equal(0, train.Speed);
    }

    [Fact]
    public void A_car_that_breaks_in_a_station_stays_on_the_rails()
    {
        var wagon = train.Cars[1];
        Board(wagon);
        // Both are noted before the car breaks: the body and the axle could come off the rails
        // separately.
        var (place, axle) = (wagon.WagonObject.Transform.Position, wagon.FrontAxis!.Transform.Position);
        wagon.Health.Kill(0, null);
        Run(0.5f);
        Assert.Equal(0, Vector3.Distance(place, wagon.WagonObject.Transform.Position), 0.1f);
        Assert.Equal(0, Vector3.Distance(axle, wagon.FrontAxis.Transform.Position), 0.1f);
    }

    [Theory]
    [InlineData(GunType.Pistol)]
    [InlineData(GunType.Rpg)]
    public void Shots_and_rockets_wear_a_car_down(GunType kind)
    {
        var wagon = train.Cars[1];
        // The passenger's gun only lends its missile, which is launched below without him.
        var gun = Board(wagon).FindAllBelow<WeaponLauncher>(includeInactive: true).First(gun => gun.GetGunType() == kind);
        var place = wagon.WagonObject.Transform;
        // Given in the wagon's own space, so the shot comes squarely from 12 m to its side
        // whichever way the track runs.
        var from = place.TransformPoint(new(12, 1.3f, 4.5f));
        gun.Missile!.Instantiate(from, Maths.LookRotation(place.TransformPoint(new(0, 1.3f, 4.5f)) - from));
        Run(1.5f);
        // The bound is so close to 1 that even a scratch from a pistol counts.
        Assert.InRange(wagon.Health.GetCurrentHealth(), 0, 0.9999f);
    }

    [Fact]
    public void A_blast_wears_a_car_down()
    {
        var wagon = train.Cars[1];
        Board(wagon);
        // Four metres to the side of the wagon's middle and thus well within the radius of six.
        Place(new ProgressiveExplosion { Radius = 6, Damage = 200 }).Explode(
            wagon.WagonObject.Transform.TransformPoint(new(4, 1.3f, 4)), null);
        Run(1);
        Assert.InRange(wagon.Health.GetCurrentHealth(), 0, 0.9999f);
    }

    [Fact]
    public void Has_its_wheels_below_it_when_it_comes_back_into_sight()
    {
        RunUntil(() => train.Speed > 10, 30);
        // Near, far and near again: the middle call takes the eye 1000 m up, and the last one
        // brings the train back into sight while it is moving.
        LookFrom(new(0, 6, 0));
        LookFrom(new(0, 1000, 0));
        LookFrom(new(0, 6, 0));

        // Wheels that were left behind or not moved along would be farther than 6 m from their
        // car, and ones drawn into its middle nearer than 2 m.
        foreach (var car in train.Cars)
            foreach (var axle in new[] { car.FrontAxis!, car.BackAxis! })
                Assert.InRange(Vector3.Distance(axle.Transform.Position, car.Waggon!.Transform.Position), 2, 6);
    }

    [Fact]
    public void The_rocket_that_a_passenger_fires_at_its_floor_goes_off_there()
    {
        var wagon = train.Cars[1];
        var hero = Board(wagon);
        Run(0.5f);
        // He must already be riding, or the shot would not be that of a passenger.
        Assert.True(hero.Parent.Exists());
        // Starts 1.2 m above his feet and falls 0.8 m for each metre forward, so it meets the
        // floor about 1.5 m ahead of him.
        var shot = hero.FindAllBelow<WeaponLauncher>(includeInactive: true).First(static gun => gun.GetGunType() == GunType.Rpg)
            .Missile!.Instantiate(hero.Transform.Position + Vector3.UnitY * 1.2f,
                Maths.LookRotation(wagon.WagonObject.Transform.Forward - Vector3.UnitY * 0.8f));
        shot.Find<DamageBase>()!.Owner = hero;

        Run(0.5f);

        Assert.InRange(wagon.Health.GetCurrentHealth(), 0, 0.9999f);
    }

    /// <summary>Its first car is the last one then.</summary>
    /// <param name="away">Metres.</param>
    [Theory]
    [InlineData(150)]
    [InlineData(155)]
    [InlineData(160)]
    [InlineData(165)]
    public void On_its_way_back_it_knocks_over_whoever_stands_on_the_rails_with_the_plainest_graphics_too(float away)
    {
        World.Find<SaveEntities>()!.SettingsSave.graphicQuality = 0;
        // The constructor has built its train before the quality was changed, so that one goes and
        // another is built under the new setting.
        train.Object.DestroyNow();
        var plain = World.Place(CityTrain.Build()).Find<SplineTrainManager>()!;
        RunUntil(() => plain.Speed > 18);
        plain.ReverseDirection();
        // After turning round the last car leads and distances shrink, hence the minus.
        var place = plain.Spline!.PositionAt(plain.Cars[^1].Position - away);
        Block(place - Vector3.UnitY, new(6, 1, 6));
        var hero = Meet(place);
        Eye.Transform.Position = place + new Vector3(0, 3, -5);
        // Waits until something has moved him; a tenth of a second later he must have fallen, not
        // merely been shoved.
        RunUntil(() => Vector3.Distance(hero.Transform.Position, place) > 0.5f, 15);
        Run(0.1f);
        Assert.True(Of<RagdollHelper>(hero).Ragdolled, "It pushes him along.");
    }

    /// <param name="place">From the train's front car, which it follows.</param>
    void LookFrom(Vector3 place)
    {
        Eye.SetParent(train.Cars[0].Waggon!.Object);
        Eye.Transform.LocalPosition = place;
        Run(3);
    }

    /// <summary>In a station.</summary>
    SceneObject Board(SplineTrainCarManager wagon)
    {
        // Speed has to pass 10 first, or a train that hasn't left yet would count as having
        // arrived.
        RunUntil(() => train.Speed > 10);
        RunUntil(() => train.Speed == 0, 200);
        // Far from every eye the train has no looks to stand on.
        Eye.SetParent(wagon.Object.Children[0]);
        Eye.Transform.LocalPosition = new(0, 6, 0);
        Run(1.5f);
        return Meet(wagon.WagonObject.Transform.Position + new Vector3(0, 1.1f, 0));
    }

    /// <summary>
    /// The shorter way round the closed track. On 1000 m, a way of 990 becomes 1490, wraps to 490
    /// and ends as 10, so a stop just past a station counts as near.
    /// </summary>
    float Way(float distance) =>
        MathF.Abs(Maths.Repeat(train.WayTo(distance) + train.Spline!.Length / 2, train.Spline.Length) - train.Spline.Length / 2);
}
