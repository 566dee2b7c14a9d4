/*
 * Checks which vehicles the real city offers and drives: how many kinds there are, how simple they
 * are at a lower quality, and whether parking uses them up. Quality is changed by writing the
 * setting and then sending the message about it. Some tests look at cars in the street through
 * Driven(), others at the templates of PrefabsManager, which they look up anew after each change
 * of scene.
 */
namespace Game.Tests.Traffic;

/// <summary>The vehicles of the real city.</summary>
public sealed class VehicleStockTests : GameTest
{
    /// <summary>
    /// Refilled by each call of Driven(), whose results read from it lazily.
    /// </summary>
    readonly List<SceneObject> vehicles = [];

    /// <summary>Fewer, simpler ones, and no farther away.</summary>
    [Fact]
    public void Whoever_chooses_a_lower_quality_meets_other_cars_soon()
    {
        LoadQuietCity();
        World.Find<VehicleSpawner>()!.Enabled = true;
        Run(9);
        Assert.NotEmpty(Driven());
        // Copied into a set, because the next call of Driven() refills the list behind this
        // result.
        var before = Driven().ToHashSet();

        World.Find<SaveEntities>()!.SettingsSave.graphicQuality = 0;
        ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, 0);
        // Read after the message, so these are the limits of the lower quality. A maximum of 10
        // would demand 5 to 10 driven cars below.
        var low = World.Find<QualitySchemeManager>()!.GetScheme().vehicleSpawn;
        World.FindByTag(Tags.Player)!.Transform.Position =
            Array.Find(Bots.StreetCorners.All, static corner => corner.Name == "Museum").Place;
        Run(12);

        Assert.InRange(Driven().Count(), low.maxVehicleCount1 / 2, low.maxVehicleCount1);
        // Cars from before the change may still be around and keep their dents; only newcomers
        // have to be the simpler kind.
        Assert.All(Driven().Where(car => !before.Contains(car)),
            car => Assert.False(car.TryFind(out DeformationController? _), $"{car.Name} can still be dented."));
        var hero = World.FindByTag(Tags.Player)!.Transform;
        Assert.All(Driven(), car => Assert.InRange(Vector3.Distance(car.Transform.Position, hero.Position), 0, low.destroyDistance + 1));
    }

    [Fact]
    public void Whoever_comes_back_to_the_city_meets_as_many_kinds_of_cars_as_before()
    {
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        var before = KindsOfCars();
        Assert.InRange(before, 3, 20);
        foreach (var elsewhere in (string[])[SceneNames.DancingMinigameScene, SceneNames.MenuScene])
        {
            SceneLoader.Load(elsewhere);
            Run(0.1f);
            SceneLoader.Load(SceneNames.GameScene);
            Run(0.1f);
            // Compared after each return, so kinds lost or doubled by a single reload show up.
            Assert.Equal(before, KindsOfCars());
        }

        static int KindsOfCars() => World.Find<PrefabsManager>()!.GetVehiclesCount(VehicleCategory.CommonCar);
    }

    /// <summary>In the club, say, where no car is.</summary>
    [Fact]
    public void Whoever_chooses_a_lower_quality_behind_a_door_comes_back_to_simpler_cars()
    {
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        // The cars must be the elaborate ones at first, or the check at the end would prove
        // nothing.
        Assert.True(CanBeDented());

        SceneLoader.Load(SceneNames.DancingMinigameScene);
        Run(0.1f);
        var settings = World.Find<SaveEntities>()!.SettingsSave;
        settings.graphicQuality = 0;
        // Saved as well as set, since the game scene is loaded anew before the choice is tested.
        settings.Save();
        ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, 0);
        SceneLoader.Load(SceneNames.GameScene);
        Run(0.1f);
        Assert.False(CanBeDented());

        static bool CanBeDented() => World.Find<PrefabsManager>()!.GetVehicle("saloon")!.TryFind(out DeformationController? _);
    }

    [Fact]
    public void However_many_cars_park_some_of_every_kind_are_left_to_drive()
    {
        LoadQuietCity();
        RunUntil(static () => World.Find<VehicleStock>()!.IsFilled);
        // Once the stock is filled, 8 more seconds give parked and driven cars time to draw on it.
        Run(8);
        var (pool, templates) = (World.Find<VehiclePool>()!, World.Find<PrefabsManager>()!);
        // Collects the kinds of which no car waits in the pool, so that a failure names them.
        var usedUp =
            SettingsManager.VehicleSettings[VehicleCategory.CommonCar]!.Where(kind => !pool.HasWaiting(templates.GetVehicle(kind)!));
        Assert.Empty(usedUp.Select(static kind => kind.id));
    }

    IEnumerable<SceneObject> Driven()
    {
        // The search runs at the call, but the filter only when the result is read. Read or copy
        // it before calling again.
        World.FindAllByTag(Tags.Vehicle, vehicles);
        return vehicles.Where(static vehicle => vehicle.Find<VehicleComponents>()!.Driver.Exists());
    }
}
