/*
 * Drives vehicles into, over and past street props in a simulated world, then checks how far the
 * vehicle came and what became of the prop. The constructor lays a flat road; a test places props
 * ahead of the origin, spawns a vehicle near it that faces +Z, and lets time run. KeepFootDown
 * settles the vehicle, takes its wheel and holds a key, while some tests set the Body's velocity
 * or call Move themselves. Progress is usually read as Z, so the numbers in the assertions are
 * distances along that axis.
 */
using Content.City.Buildings.Districts;
using Content.City.Plan;
using Content.Things;

namespace Game.Tests.Vehicles;

public sealed class StreetFurnitureTests : GameTest
{
    /// <summary>
    /// xunit builds a new instance for every case, so this runs before each row of a theory as
    /// well.
    /// </summary>
    public StreetFurnitureTests()
    {
        World.Place(new SceneObject("Services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        // The slab is 2 thick and centred at y = -1, so its top is at y = 0, the height at which
        // props are placed. It reaches 100 from the origin along X and Z.
        World.Place(new SceneObject("Road")
        {
            Layer = Layers.Ground, Components = { new BoxCollider { center = new(0, -1, 0), size = new(200, 2, 200) } },
        });
    }

    /// <summary>
    /// The flag is the outcome wanted: true means the car gets past and the prop gives way, false
    /// that the prop stands and stops the car.
    /// </summary>
    [Theory]
    [InlineData("City/Props/Lamp", true)]
    [InlineData("City/Props/Bench", true)]
    [InlineData("City/Props/Bin", true)]
    [InlineData("Plants/Linden", true)]
    [InlineData("City/Props/PosterColumn", true)]
    [InlineData("City/Props/LuggageCarts", true)]
    [InlineData("City/Props/Recycling", true)]
    [InlineData("City/Props/Cone", true)]
    [InlineData("City/Props/TrashBags", true)]
    [InlineData("City/Props/Parasol", true)]
    [InlineData("City/Props/Basket", true)]
    [InlineData("City/Props/Pergola", true)]
    [InlineData("City/Props/Tyres", true)]
    [InlineData("City/Props/SpringHorse", true)]
    [InlineData("City/Props/Slide", true)]
    [InlineData("City/Props/TableTennis", true)]
    [InlineData("City/Props/Windsock", true)]
    [InlineData("Plants/Rock", true)]
    [InlineData("Things/Dumpster", false)]
    public void A_car_breaks_what_stands_by_the_road_and_drives_on(string prop, bool breaks)
    {
        var place = new Vector3(0.2f, 0, 6);
        var thing = Resources.Load<SceneObject>(prop)!.Instantiate(place, Quaternion.Identity);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 0), Quaternion.Identity);
        Run(0.2f);
        // Nobody drives here, so the car has only this push. Unhindered it would cover about 19 in
        // the 1.2 seconds, well past the prop at 6.
        car.Find<Body>()!.Velocity = new(0, 0, 16);
        Run(1.2f);
        Assert.Equal(breaks, car.Transform.Position.Z > 6);
        // Gone, tilted by more than about 26 degrees (cosine 0.9) or moved by over 0.5 counts as
        // broken. Exists must come first, because the other two read the Transform. For a row with
        // false, none of the three may hold.
        Assert.Equal(breaks, !thing.Exists() || thing.Transform.Up.Y < 0.9f || Vector3.Distance(thing.Transform.Position, place) > 0.5f);
    }

    /// <summary>Its pieces lay on the bonnet, or stayed before the nose, for as long as he drove on.</summary>
    [Theory]
    [InlineData("taxi", "Plants/Planter")]
    [InlineData("saloon", "City/Props/IceCreamStand")]
    [InlineData("sportsCar", "City/Props/Pallet")]
    public void Nothing_that_bursts_rides_along(string id, string prop)
    {
        Resources.Load<SceneObject>(prop)!.Instantiate(new(0.1f, 0, 10), Quaternion.Identity);
        var car = Car(id);
        KeepFootDown(car, 5);
        // Pieces are recognised by the object name "Piece", so renaming them would leave this
        // check with nothing to find.
        Assert.DoesNotContain(World.FindAll<Body>(), piece => piece.Object.Name == "Piece"
            && Vector3.Distance(piece.Transform.Position, car.Transform.Position) < 4);
    }

    /// <summary>
    /// There is no run-up in this test: the vehicle has to break the prop by pushing from a
    /// standstill.
    /// </summary>
    [Theory]
    [InlineData("saloon", "City/Props/Lamp")]
    [InlineData("bus", "Plants/Linden")]
    [InlineData("taxi", "Plants/Rock")]
    [InlineData("garbageTruck", "City/Props/CarWreck")]
    public void Whoever_stands_before_it_and_keeps_his_foot_down_gets_through(string id, string prop)
    {
        var car = Car(id);
        // The gap is counted from the front of the collider, not from the origin, so a long bus
        // and a short taxi both start 0.35 away.
        Resources.Load<SceneObject>(prop)!.Instantiate(new(0.2f, 0, car.Find<BoxCollider>()!.Bounds.Max.Z + 0.35f), Quaternion.Identity);
        KeepFootDown(car, 5);
        Assert.InRange(car.Transform.Position.Z, 8, 100);
    }

    /// <summary>Slow or fast, with the middle of his nose or a corner.</summary>
    /// <param name="least">Shares of his speed.</param>
    [Theory]
    [InlineData("taxi", "City/Props/Bin", 0, 0.06f)]
    [InlineData("taxi", "City/Props/Lamp", 0.06f, 0.15f)]
    [InlineData("taxi", "Plants/YoungPalm", 0.1f, 0.2f)]
    [InlineData("taxi", "Plants/Palm", 0.3f, 0.4f)]
    [InlineData("bus", "Plants/Palm", 0.02f, 0.12f)]
    [InlineData("motorbike", "City/Props/StopSign", 0, 0.08f)]
    [InlineData("motorbike", "City/Props/Lamp", 0.12f, 0.24f)]
    public void Whoever_keeps_his_foot_down_knows_what_a_hit_costs(string id, string prop, float least, float most)
    {
        // Three speeds in km/h times two points of impact make six rounds for each row, and one
        // range must hold for all six.
        foreach (var speed in (float[])[20, 40, 70])
            foreach (var corner in (float[])[0, 0.7f])
            {
                var car = Car(id);
                // The car stands at x = 0, so the X of its upper bound is half its width, and a
                // corner of 0.7 puts the prop at 70 percent of that.
                var (body, nose) = (car.Find<Body>()!, car.Find<BoxCollider>()!.Bounds.Max);
                var thing = Resources.Load<SceneObject>(prop)!.Instantiate(new(corner * nose.X, 0, nose.Z + 1.5f), Quaternion.Identity);
                // With 0 seconds this only settles the car, takes the wheel and leaves the key
                // down. The speed is set afterwards, so settling can't eat into it.
                KeepFootDown(car, 0);
                body.Velocity = new(0, 0, speed / Maths.KilometresPerHour);
                var fastest = 0f;
                // The prop gets a Body when it breaks loose, which marks the moment of the hit.
                // The car may still gain speed on the way there, so its peak is recorded instead
                // of relying on the speed it was given.
                RunUntil(() =>
                {
                    fastest = MathF.Max(fastest, body.Velocity.Z);
                    return thing.Find<Body>().Exists();
                }, 3);
                // The loss is a share of the peak: from 12 down to 10.8 gives 1 - 0.9 = 0.1, which
                // fits the taxi at a lamp (0.06 to 0.15).
                Assert.InRange(1 - body.Velocity.Z / fastest, least, most);
                // The rounds share one world and one pair of hands. A key left down or a wreck
                // left on the road would spoil the next measurement.
                Hands.Release(Key.W);
                thing.DestroyNow();
                car.DestroyNow();
            }
    }

    [Fact]
    public void A_taxi_gets_through_the_hedge_around_a_garden()
    {
        var lot = LotIn(District.Villas);
        // The taxi keeps to x = 0, so the sideways shift makes it cross the villa's own x = 1.8 -
        // Width / 2 instead of its middle.
        World.Place(Villa.Build(lot).At(lot.Width / 2 - 1.8f, 0, 6));
        var taxi = Car("taxi");
        KeepFootDown(taxi, 3);
        Assert.InRange(taxi.Transform.Position.Z, 5, 100);
    }

    [Fact]
    public void A_taxi_breaks_the_post_of_a_porch()
    {
        var villa = World.Place(Villa.Build(LotIn(District.Villas)));
        // The post's X is read while the villa still stands where it was placed first. Moving the
        // villa by the negative of it brings the post onto x = 0, in the taxi's line.
        var post = villa.Children.First(static part => part.Name == "Porch post");
        villa.At(-post.Transform.Position.X, 0, 6);
        KeepFootDown(Car("taxi"), 4);
        Assert.False(post.Exists());
    }

    /// <summary>
    /// The second value is how far the prop is shifted aside, so with 2 the taxi passes through the
    /// prop's own x = -2, where it meets a post and not the middle.
    /// </summary>
    [Theory]
    [InlineData("City/Props/Swing", 2)]
    [InlineData("City/Props/WashingLine", 2.5f)]
    public void A_taxi_that_meets_only_a_post_of_it_breaks_the_whole_thing(string prop, float post)
    {
        var thing = Resources.Load<SceneObject>(prop)!.Instantiate(new(post, 0, 6), Quaternion.Identity);
        KeepFootDown(Car("taxi"), 3);
        Assert.False(thing.Exists());
    }

    /// <summary>It would stick through the car.</summary>
    [Theory]
    [InlineData("City/Props/VegetableBed")]
    [InlineData("Plants/FlowerBed")]
    public void What_grows_in_a_bed_lies_flat_under_a_car(string prop)
    {
        var bed = Resources.Load<SceneObject>(prop)!.Instantiate(new(0, 0, 8), Quaternion.Identity);
        KeepFootDown(Car("sportsCar"), 3);
        // The highest point of what is left must be no more than 0.2 above the road. At least one
        // renderer has to remain, as Max throws on an empty sequence of numbers.
        Assert.InRange(bed.FindAllBelow<MeshRenderer>().Max(static part => part.Bounds.Max.Y), 0, 0.2f);
    }

    [Fact]
    public void A_taxi_gets_through_the_boxes_along_a_warehouse()
    {
        var lot = LotIn(District.Warehouses);
        // The turn by 90 degrees lays the lot's width along the taxi's way, and half the width
        // plus 4 moves it ahead of the start. The distance asked for below is the lot's width too,
        // so it grows with the lot that is picked.
        World.Place(Warehouse.Build(lot).At(-2.6f, 0, lot.Width / 2 + 4, yaw: 90));
        var taxi = Car("taxi");
        KeepFootDown(taxi, 7);
        Assert.InRange(taxi.Transform.Position.Z, lot.Width, 200);
    }

    /// <summary>
    /// A negative distance puts the bench behind the tank, which then has to reverse over it.
    /// </summary>
    [Theory]
    [InlineData("City/Props/Bench", 0, 5)]
    [InlineData("City/Props/Bench", 0, 20)]
    [InlineData("City/Props/Bench", 1.5f, 12)]
    [InlineData("City/Props/StoneBench", 0, 20)]
    [InlineData("City/Props/StoneBench", -2, 12)]
    [InlineData("City/Props/StoneBench", 1.5f, -12)]
    public void A_tank_leaves_no_bench_standing_in_its_way(string prop, float aside, float away)
    {
        var bench = Resources.Load<SceneObject>(prop)!.Instantiate(new(aside, 0, away), Quaternion.Identity);
        var tank = Car("tank");
        KeepFootDown(tank, 5, away > 0 ? Key.W : Key.S);
        // Dividing by the signed distance covers both directions: -15 / -12 = 1.25 passes, while
        // driving the wrong way gives a negative number and fails.
        Assert.True(tank.Transform.Position.Z / away > 1 && !bench.Exists());
    }

    /// <summary>Also over what stands behind a kerb.</summary>
    [Theory]
    [InlineData("Plants/Rock", 0)]
    [InlineData("Plants/Rock", 0.15f)]
    [InlineData("City/Props/MooringBollard", 0)]
    [InlineData("City/Props/RowingBoat", 0)]
    [InlineData("City/Props/RowingBoat", 0.1f)]
    public void A_tank_rolls_over_whatever_is_no_higher_than_its_tracks(string thing, float height)
    {
        Resources.Load<SceneObject>(thing)!.Instantiate(new(0, height, 12), Quaternion.Identity);
        var tank = Car("tank");
        KeepFootDown(tank, 5);
        // The obstacle is at 12, so reaching 25 means that the tank got over it and kept going,
        // not that it climbed up and stuck.
        Assert.InRange(tank.Transform.Position.Z, 25, 100);
    }

    /// <summary>Somebody may wait for it to come, or for it to go.</summary>
    [Fact]
    public void A_low_zone_that_a_tank_rolls_over_feels_its_hull()
    {
        var (zone, isFelt) = (new TriggerStaySensor(), false);
        // Triggers on the tank don't count, only a solid collider does. The |= keeps the first
        // hit, since later calls may bring triggers again.
        zone.Stay += thing => isFelt |= !thing.isTrigger;
        World.Place(new SceneObject("Zone")
        {
            Transform = { LocalPosition = new(0, 0.3f, 12) },
            Components = { new BoxCollider { isTrigger = true, size = new(2, 0.6f, 2) }, zone },
        });
        KeepFootDown(Car("tank"), 5);
        Assert.True(isFelt);
    }

    /// <summary>It used to fly off faster than he drove, and for half a block.</summary>
    [Theory]
    [InlineData("taxi")]
    [InlineData("sportsCar")]
    public void A_boulder_rolls_out_of_the_way_as_heavily_as_it_looks(string id)
    {
        var rock = Resources.Load<SceneObject>("Plants/Rock")!.Instantiate(new(0.3f, 0, 8), Quaternion.Identity);
        var car = Car(id);
        Run(0.2f);
        // The speed is set before KeepFootDown, whose first 0.2 seconds run without a key. At
        // about 19.4 m/s the car rolls nearly 4 of the 8 metres in that time.
        car.Find<Body>()!.Velocity = new(0, 0, 70 / Maths.KilometresPerHour);
        KeepFootDown(car, 4);
        Assert.InRange(car.Transform.Position.Z, 40, 200);
        // The lower bound wants the rock moved out of the way, the upper one keeps it from being
        // shot off like a ball.
        Assert.InRange(Vector3.Distance(rock.Transform.Position, new(0, 0, 8)), 3, 33);
    }

    /// <summary>He touches the first with a corner of his car; behind a second one it has nowhere to go but with that.</summary>
    [Theory]
    [InlineData("saloon", "Vehicles/sportsCar", 1)]
    [InlineData("saloon", "Vehicles/sportsCar", 2)]
    [InlineData("hatchback", "Vehicles/pickup", 1)]
    [InlineData("saloon", "Things/Dumpster", 1)]
    [InlineData("hatchback", "Things/Dumpster", 1)]
    public void What_is_parked_at_the_kerb_slides_aside_for_whoever_keeps_his_foot_down(string id, string obstacle, int count)
    {
        // An object with the player's tag is in the world here. The test in which a parked car
        // holds its place has none, only an untagged driver.
        World.Place(new SceneObject("Hero") { Tag = Tags.Player });
        // The obstacles stand at z = 5.5 and, if there are two, 10.5. At x = -1.2 they overlap
        // only one side of the car's path.
        for (var i = 0; i < count; i++)
            Resources.Load<SceneObject>(obstacle)!.Instantiate(new(-1.2f, 0.05f, 5.5f + i * 5), Quaternion.Identity);
        var car = Car(id);
        // The parked ones come to rest.
        Run(1);
        KeepFootDown(car, 5);
        Assert.InRange(car.Transform.Position.Z, 5, 80);
    }

    /// <summary>
    /// Three stand in a row: the pickup at 0 pushes the hatchback at 5, and that one meets the
    /// obstacle at 8.5.
    /// </summary>
    [Theory]
    [InlineData("City/Props/LightColumn")]
    [InlineData("City/Props/StopSign")]
    [InlineData("Things/Dumpster")]
    public void A_parked_car_that_the_player_pushes_breaks_or_moves_what_stands_before_it(string obstacle)
    {
        World.Place(new SceneObject("Hero") { Tag = Tags.Player });
        Car("hatchback", z: 5);
        Resources.Load<SceneObject>(obstacle)!.Instantiate(new(0.3f, 0, 8.5f), Quaternion.Identity);
        var car = Car("pickup");
        // The parked one comes to rest.
        Run(1);
        KeepFootDown(car, 6);
        // The pickup has to pass the place where the hatchback was parked, which it can't do
        // unless the hatchback moves on and the obstacle gives way.
        Assert.InRange(car.Transform.Position.Z, 8, 100);
    }

    [Fact]
    public void A_parked_car_holds_its_place_against_everybody_but_the_player()
    {
        var parked = Car("saloon", z: 5.5f).Transform;
        var car = Car("saloon");
        // The driver is an object without the player's tag, and KeepFootDown is not used, because
        // it would take the wheel for the test's own hands.
        car.Find<VehicleComponents>()!.Driver = World.Place(new SceneObject("Driver")).Transform;
        Run(1);
        for (var time = 0f; time < 4; time += 0.1f)
        {
            car.Find<CarController>()!.Move(0, 1, 0, 0);
            Run(0.1f);
        }
        // From 5.5 the parked car may be nudged forward by 1.5 at the most.
        Assert.InRange(parked.Position.Z, 5, 7);
    }

    /// <summary>Its nose touches the house, and one of its rear corners the trunk.</summary>
    [Fact]
    public void A_car_between_a_tree_and_a_house_gets_out_at_full_throttle()
    {
        // The box is 20 wide around x = -11.46, so the wall that faces the car is at x = -1.46.
        // The car's yaw of -15 turns its nose towards it.
        World.Place(new SceneObject("House")
        {
            Layer = Layers.Climbable, Components = { new BoxCollider { center = new(-11.46f, 5, 0), size = new(20, 10, 100) } },
        });
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(1.71f, 0, -2), Quaternion.Identity);
        var car = Car("saloon", yaw: -15);
        KeepFootDown(car, 2);
        // Any direction will do, forward or sideways, so the plain distance from the start is
        // measured instead of Z.
        Assert.InRange(car.Transform.Position.Length(), 2, 40);
    }

    [Fact]
    public void A_fallen_lamp_that_is_wedged_before_two_posts_holds_no_car_at_full_throttle()
    {
        foreach (var side in (float[])[-1.7f, 1.7f])
            Resources.Load<SceneObject>("City/Props/Floodlight")!.Instantiate(new(side, 0, 5), Quaternion.Identity);
        // The roll of -90 degrees lays the lamp along +X from x = -2.8, at 0.8 above the road and
        // half a metre before the two posts, so that it bars the gap between them.
        var lamp = Resources.Load<SceneObject>("City/Props/Lamp")!.Instantiate(new(-2.8f, 0.8f, 4.5f), Maths.Euler(0, 0, -90));
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 1.6f), Quaternion.Identity);
        car.Find<Body>()!.Velocity = new(0, 0, 8);
        // DynamicState sets the lamp loose with a push along the car's way, as if it had just been
        // hit.
        lamp.Find<BreakableItem>()!.DynamicState(Vector3.UnitZ, 1000);
        for (var time = 0f; time < 4; time += Picture)
        {
            car.Find<CarController>()!.Move(0, 1, 0, 0);
            Run(Picture);
        }
        Assert.InRange(car.Transform.Position.Z, 8, 60);
    }

    [Theory]
    [InlineData("City/Props/BusStop", 0.7f)]
    [InlineData("City/Props/StoneBench", 0)]
    public void The_pieces_of_two_things_in_a_row_hold_nobody_who_keeps_his_foot_down(string prop, float aside)
    {
        // The second stands 0.8 nearer and 0.6 further aside, so the pieces of both get into the
        // same heap.
        foreach (var place in (Vector3[])[new(aside, 0, 8), new(aside + 0.6f, 0, 7.2f)])
            Resources.Load<SceneObject>(prop)!.Instantiate(place, Quaternion.Identity);
        var taxi = Car("taxi");
        taxi.Find<Body>()!.Velocity = new(0, 0, 11);
        KeepFootDown(taxi, 5);
        Assert.InRange(taxi.Transform.Position.Z, 12, 100);
    }

    /// <summary>Without them he gets past in a second and a half.</summary>
    [Theory]
    [InlineData("taxi", "City/Props/StoneBench")]
    [InlineData("sportsCar", "City/Props/BusStop")]
    [InlineData("pickup", "Things/Dumpster")]
    [InlineData("motorbike", "City/Props/BusStop")]
    public void What_lies_between_a_post_and_whoever_keeps_his_foot_down_holds_him_no_second_longer(string id, string prop)
    {
        var car = Car(id);
        Run(0.2f);
        // Measured after settling and without triggers, since a trigger that reaches out ahead
        // would move the post and the props too far from the real nose.
        var nose = car.FindAllBelow<BoxCollider>().Where(static part => !part.isTrigger).Max(static part => part.Bounds.Max.Z);
        World.Place(new SceneObject("Post")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = new(0.6f, 2, nose + 1.5f) },
            Components = { new BoxCollider { size = new(0.4f, 4, 0.4f) } },
        });
        // The three stand side by side in the gap of 1.5 before the post, with yaws of -140, 20
        // and 140 degrees.
        foreach (var aside in (float[])[-0.7f, 0.1f, 0.7f])
        {
            var thing = Resources.Load<SceneObject>(prop)!.Instantiate(new(aside, 0, nose + 0.8f), Maths.Euler(0, aside * 200));
            // A prop without a BreakableItem stays whole. The others are broken with a force of 0,
            // so their pieces drop on the spot.
            thing.Find<BreakableItem>().OrNull()?.DestroyByForce(Vector3.UnitY, 0);
        }
        Run(1);
        KeepFootDown(car, 2.6f);
        // Getting away sideways counts as well, so the distance is measured in all directions.
        Assert.InRange(car.Transform.Position.Length(), 2.5f, 60);
    }

    /// <summary>The tree is thrown against what stands behind it, and would stop there with the car.</summary>
    [Theory]
    [InlineData("City/Props/Hydrant")]
    [InlineData("City/Props/Bench")]
    [InlineData("City/Props/Bin")]
    public void A_car_that_breaks_one_thing_does_not_stop_at_the_next(string next)
    {
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(0.3f, 0, 8), Quaternion.Identity);
        Resources.Load<SceneObject>(next)!.Instantiate(new(0.3f, 0, 12.5f), Quaternion.Identity);
        var car = Car("taxi");
        car.Find<Body>()!.Velocity = new(0, 0, 9);
        // Zero seconds, because the loop below has to watch every picture from the moment the key
        // goes down.
        KeepFootDown(car, 0);
        var slowest = float.MaxValue;
        for (var time = 0f; time < 2.5f; time += Picture)
        {
            Run(Picture);
            slowest = MathF.Min(slowest, car.Find<Body>()!.Velocity.Z);
        }
        // The lowest speed is what matters: a car that stopped briefly at the second thing could
        // still make up the distance by the end.
        Assert.InRange(slowest, 3, 9);
        Assert.InRange(car.Transform.Position.Z, 15, 60);
    }

    /// <summary>It used to slip off the trunk, across the pavement and into a house.</summary>
    [Theory]
    [InlineData("taxi", 0)]
    [InlineData("taxi", 4)]
    [InlineData("ambulance", 2)]
    public void A_slow_car_fells_a_tree_at_once_and_keeps_its_way(string id, float speed)
    {
        var car = Car(id);
        var nose = car.Find<BoxCollider>()!.Bounds.Max.Z;
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(0.4f, 0, nose + 1), Quaternion.Identity);
        car.Find<Body>()!.Velocity = new(0, 0, speed);
        KeepFootDown(car, 2.5f);
        Assert.InRange(car.Transform.Position.Z, 7, 30);
        // The trunk is 0.4 off the middle and would turn the car, so its sideways drift is limited
        // as well.
        Assert.InRange(car.Transform.Position.X, -0.5f, 0.5f);
    }

    [Fact]
    public void A_dumpster_that_was_knocked_away_comes_back_when_the_car_that_is_parked_there_has_left()
    {
        var hero = World.Place(new SceneObject("Hero") { Tag = Tags.Player });
        ServiceLocator.GetPlayerModel().SetPlayer(hero);
        var dumpster = Resources.Load<SceneObject>("Things/Dumpster")!.Instantiate(Vector3.Zero, Quaternion.Identity)
            .FindBelow<ContainerParameters>()!;
        Run(0.1f);
        // This sets the dumpster loose. In the following 3 seconds it moves off the origin, where
        // the car is then put.
        dumpster.ActivatePhysic();
        Run(3);
        var car = Car("saloon");
        hero.Transform.Position = new(60, 0, 0);
        Run(2);
        Assert.InRange(car.Transform.Position.Y, -0.1f, 0.1f);
        // It must still be away after 2 seconds with the hero 60 off. Between this check and the
        // last one only the car is removed, so it is the car that held the dumpster back. The
        // height of the car shows that nothing was pushed in under it.
        Assert.InRange(dumpster.Transform.Position.Length(), 2, 50);

        car.DestroyNow();
        Run(0.1f);
        Assert.Equal(0, dumpster.Transform.Position.Length(), 0.1f);
    }

    [Theory]
    [InlineData("Plants/Linden")]
    [InlineData("Plants/Pine")]
    [InlineData("Plants/Palm")]
    public void A_felled_tree_has_lost_its_leaves_and_comes_to_rest_where_nobody_stumbles_over_it(string kind)
    {
        var tree = Resources.Load<SceneObject>(kind)!.Instantiate(new(0, 0, 5), Quaternion.Identity);
        Run(0.1f);
        tree.Find<BreakableItem>()!.DynamicState(Vector3.UnitZ, 12000);
        Run(0.1f);
        // Single fails unless exactly one renderer is left below the tree, so the leaves have to
        // be gone and not just hidden behind the bare trunk.
        Assert.Equal("Bare", Assert.Single(tree.FindAllBelow<MeshRenderer>()).Object.Name);
        // The Body turns kinematic once the tree has come to rest. What follows is only meaningful
        // from then on.
        RunUntil(() => tree.Find<Body>()!.isKinematic, 8);
        // Up.Y within 0.2 of zero means that the trunk lies within about 12 degrees of level.
        Assert.InRange(tree.Transform.Up.Y, -0.2f, 0.2f);
        Assert.DoesNotContain(tree.FindAllBelow<Collider>(), static part => part.Enabled && !part.isTrigger);
    }

    /// <summary>Most of it stays under the tracks.</summary>
    [Theory]
    [InlineData("tank", "Plants/FlowerTub")]
    [InlineData("bus", "Plants/FlowerTub")]
    [InlineData("bus", "City/Props/ParkingMeter")]
    public void What_is_run_over_stays_in_its_street(string id, string prop)
    {
        var thing = Resources.Load<SceneObject>(prop)!.Instantiate(new(0, 0, 10), Quaternion.Identity);
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 0.1f, 2), Quaternion.Identity);
        Run(0.1f);
        vehicle.Find<Body>()!.Velocity = new(0, 0, 12);
        // FarthestPiece also runs the clock, so the vehicle reaches the prop during this call.
        Assert.InRange(FarthestPiece(new(0, 0, 10), thing), 0, 40);
    }

    /// <summary>
    /// The blast goes off 2 metres to the side of the bush, and how far the pieces fly is measured
    /// over the ground from the bush.
    /// </summary>
    [Theory]
    [InlineData("Plants/Bush")]
    [InlineData("Plants/FlowerBush")]
    public void What_a_blast_leaves_of_a_bush_falls_near_by(string kind)
    {
        var bush = Resources.Load<SceneObject>(kind)!.Instantiate(new(0, 0, 10), Quaternion.Identity);
        Run(0.1f);
        bush.Find<DestroyableVegetation>()!.Explode(1200, new(2, 0.4f, 10), 8, 0, isBurning: false);
        Assert.InRange(FarthestPiece(new(0, 0, 10), bush), 0, 15);
    }

    /// <summary>
    /// Lots that have a Site are passed over. First throws if the district has no other lot.
    /// </summary>
    static Lot LotIn(District district) => CityLayout.Lots.First(lot => lot.Site is null && lot.District == district);

    /// <summary>
    /// Spawned 0.05 above the road so that it drops onto its wheels. Callers let it settle before
    /// they measure or drive.
    /// </summary>
    static SceneObject Car(string id, float z = 0, float yaw = 0) =>
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 0.05f, z), Maths.Euler(0, yaw));

    /// <summary>
    /// The key is still down on return, so the car drives on in whatever the test runs next.
    /// Whoever wants a second car in the same test must release it first.
    /// </summary>
    void KeepFootDown(SceneObject car, float seconds, Key key = Key.W)
    {
        Run(0.2f);
        TakeTheWheel(car);
        Hands.Hold(key);
        Run(seconds);
    }

    /// <summary>In metres, within the first seconds.</summary>
    static float FarthestPiece(Vector3 from, SceneObject thing)
    {
        var far = 0f;
        for (var time = 0f; time < 4; time += 0.1f)
        {
            Run(0.1f);
            // Pieces are looked for below a FragmentableObject first. If there is none, the prop's
            // own bodies count, and a prop that is gone without pieces adds nothing.
            var pieces = World.Find<FragmentableObject>().OrNull()?.FindAllBelow<Body>() ?? (thing.Exists() ? thing.FindAll<Body>() : []);
            foreach (var piece in pieces)
                far = MathF.Max(far, Maths.Flat(piece.Transform.Position - from).Length());
        }
        // Zero would mean that nothing broke off or moved. Without this check such a run would
        // pass the callers' ranges, which begin at 0.
        Assert.NotEqual(0, far);
        return far;
    }
}
