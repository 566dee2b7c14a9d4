/*
 * Checks the simpler variant of the vehicles, the prefab that the settings name as non-deformable,
 * against the full one and on its own. Plain places that variant at the origin, and the tests then
 * push its body, hand it a driver or reserve its door and read the result from its components. The
 * last test leaves single cars aside and checks that the quality setting decides which variant the
 * prefab manager hands out.
 */
namespace Game.Tests.Vehicles;

/// <summary>What drives in the city of a small computer.</summary>
public sealed class PlainVehicleTests : DrivingTest
{
    static SceneObject Plain(string id) =>
        Resources.Load<SceneObject>(SettingsManager.VehicleSettings[id]!.nonDeformablePrefab)!.Instantiate(new(0, 0.02f, 0),
            Quaternion.Identity);

    /// <summary>
    /// MemberData needs a public static member. Each car id becomes a case of its own.
    /// </summary>
    public static TheoryData<string> Kinds => [.. Every(VehicleType.Car)];

    [Theory]
    [MemberData(nameof(Kinds))]
    public void It_is_the_same_vehicle_of_few_parts_that_take_no_dents(string id)
    {
        // The full vehicle is put 20 m aside so that the two do not touch.
        var (plain, full) = (Plain(id), Vehicle(id, new(20, 0, 0)));
        Run(0.2f);

        Assert.Empty(plain.FindAllBelow<ImpactDeformable>(includeInactive: true));
        Assert.Empty(plain.FindAllBelow<FragmentablePart>(includeInactive: true));
        // Less than half is asked for: 10 parts against 21 pass, 10 against 20 do not.
        Assert.True(Parts(plain) * 2 < Parts(full), $"{Parts(plain)} parts of {Parts(full)}");
        Assert.Equal(Length(full), Length(plain), 0.1f);

        // Joins the bounds of all renderers, starting from an empty box, and takes the extent
        // along Z.
        static float Length(SceneObject vehicle) =>
            vehicle.Find<VehicleComponents>()!.AllRenderers.Aggregate(Bounds.Empty, static (all, part) => all.With(part.Bounds)).Size.Z;
    }

    [Fact]
    public void Crashes_cost_health_while_somebody_drives_until_it_explodes()
    {
        var car = Plain("saloon");
        var (hub, body) = (car.Find<VehicleComponents>()!, car.Find<Body>()!);
        car.Find<CarStopper>()!.Enabled = false;
        // The near face of the wall is at z = 5.5. At 20 m/s that is less than 0.3 s away, well
        // within the second that Crash runs.
        World.Place(new SceneObject("Wall") { Transform = { LocalPosition = new(0, 1, 6) },
            Components = { new BoxCollider { size = new(12, 4, 1) } } });
        Run(0.3f);
        Crash();
        Assert.Equal(1, hub.health!.GetCurrentHealth());

        // A bare object is enough of a driver: the same crash that cost nothing before must now
        // cost between 0.2 and 0.7 of the health.
        hub.Driver = World.Place(new SceneObject("Driver")).Transform;
        Crash();
        Assert.InRange(hub.health.GetCurrentHealth(), 0.3f, 0.8f);

        hub.health.ApplyDamage(9999, 0, null);
        Run(0.1f);
        Assert.True(car.IsDestroyed && World.FindByName("Wreck").Exists());

        // Puts the car back to the start each time, so both crashes happen at the same speed and
        // distance.
        void Crash()
        {
            car.Transform.Position = new(0, 0.02f, 0);
            body.Velocity = new(0, 0, 20);
            Run(1);
        }
    }

    [Fact]
    public void A_tree_that_falls_costs_no_more_than_a_dent()
    {
        var car = Plain("ambulance");
        car.Find<CarStopper>()!.Enabled = false;
        Run(0.3f);
        // Without a driver a crash costs nothing, as the test above shows, and full health would
        // then say nothing about the tree.
        car.Find<VehicleComponents>()!.Driver = World.Place(new SceneObject("Driver")).Transform;
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(new(0.2f, 0, 6), Quaternion.Identity);
        car.Find<Body>()!.Velocity = new(0, 0, 35 / Maths.KilometresPerHour);
        // 35 km/h is about 9.7 m/s, which would cover over 14 m in this time. The car has to get
        // past the tree at z = 6.
        Run(1.5f);
        Assert.True(car.Transform.Position.Z > 6);
        Assert.InRange(car.Find<Health>()!.GetCurrentHealth(), 0.95f, 1);
    }

    [Fact]
    public void Not_all_of_a_kind_have_the_same_number()
    {
        var cars = Enumerable.Range(0, 6).Select(_ => Plain("saloon")).ToArray();
        Run(0.1f);
        // Single throws unless a car has exactly one such part. Its length of 4 to 5 m shows that
        // this one mesh reaches from end to end of the car.
        var plates = cars.Select(car => car.FindAllBelow<MeshRenderer>().Single(part => part.Object.Name == "Plate")).ToArray();
        Assert.All(plates, plate => Assert.InRange(plate.Bounds.Size.Z, 4, 5));
        // Two cars may share a number by chance, so three different ones among six are enough.
        Assert.InRange(plates.Select(plate => plate.mesh).Distinct().Count(), 3, 6);
    }

    [Fact]
    public void Its_door_opens_for_a_driver()
    {
        var car = Plain("hatchback");
        var hub = car.Find<VehicleComponents>()!;
        var whole = car.Find<WholeFromAfar>()!.whole!;
        Run(0.1f);
        Assert.True(whole.Enabled);
        // A reservation alone swaps the one-piece body for the separate parts, and the door must
        // then be drawn by its own renderer.
        hub.doorReservator!.Reserve(World.Place(new SceneObject("Somebody")).Transform);
        Run(0.1f);
        Assert.False(whole.Enabled);
        Assert.True(hub.door!.Find<Renderer>()!.IsActiveAndEnabled);
    }

    [Fact]
    public void The_city_follows_the_quality_that_is_chosen_in_the_options()
    {
        var (saves, prefabs) = (new SaveEntities(), new PrefabsManager());
        World.Place(new SceneObject("Saves") { Components = { saves } });
        World.Place(new SceneObject("Templates") { Components =
            { prefabs, new VehiclesLoader { profiles = [new() { Memory = new(0, 0), DefaultBatchSize = 1 }] } } });
        Choose(3);
        var (full, most) = (prefabs.GetVehicle("saloon")!, MostCars());

        Choose(0);

        // This is the prefab fetched before the change. It must keep its deformable parts, so the
        // lower quality hands out another prefab and does not strip this one.
        Assert.True(full.Find<ImpactDeformable>().Exists());
        Assert.False(prefabs.GetVehicle("saloon")!.Find<ImpactDeformable>().Exists());
        Assert.True(MostCars() < most);

        void Choose(int quality)
        {
            // The setting is stored before the message goes out, so a listener that reads it finds
            // the new value.
            saves.SettingsSave.graphicQuality = quality;
            ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, quality);
            Run(0.1f);
        }

        // Reads the scheme in force at the time of the call, so it has to come after Choose.
        static int MostCars() => ServiceLocator.Get<QualitySchemeManager>()!.GetScheme().vehicleSpawn.maxVehicleCount1;
    }

    /// <summary>
    /// Renderers that are switched off are left out of the count.
    /// </summary>
    static int Parts(SceneObject vehicle) => vehicle.FindAllBelow<MeshRenderer>().Count(part => part.Enabled);
}
