/*
 * Checks how many common cars VehiclesLoader keeps in the PrefabsManager, and when it swaps or
 * drops them. The constructor places the settings, the save and the manager; Load then adds a
 * loader with its profiles and runs the world briefly, so that a first batch is in. Held reads
 * back what the manager offers at that moment, and the tests compare it before and after time
 * passes or memory gets short.
 */
namespace Game.Tests.Traffic;

/// <summary>Of the five common cars a device holds as many as it has room for.</summary>
public sealed class VehiclesLoaderTests : GameTest
{
    const int Interval = 20;

    readonly PrefabsManager templates = new();

    public VehiclesLoaderTests()
    {
        Place(new SettingsContainer { settings = [Resources.Load<DogSettings>("Settings/DogSettings")] });
        Place(new SaveEntities());
        Place(templates);
    }

    /// <summary>
    /// Builds a new array on each read, so an earlier result stays a snapshot while the loader
    /// swaps cars.
    /// </summary>
    SettingsItem?[] Held
    {
        get
        {
            var held = new List<PrefabsManager.Data>();
            templates.GetVehicles(VehicleCategory.CommonCar, held);
            return [.. held.Select(static data => data.Settings)];
        }
    }

    [Fact]
    public void Where_half_of_them_find_room_each_batch_takes_the_place_of_the_last()
    {
        Load(batch: 0.33f, most: 0.5f);
        var first = Held;
        Assert.Equal(2, first.Length);

        WarnOfLowMemory();
        // One more than LoadingInterval, so the next batch is due before the check.
        Run(Interval + 1);
        Assert.Equal(2, Held.Length);
        Assert.Empty(first.Intersect(Held));
    }

    [Fact]
    public void Whatever_makes_room_the_streets_go_on_with_what_is_held()
    {
        Place(new SmartPooler());
        var (pool, stock) =
            (Place(new VehiclePool()), Place(new VehicleStock { vehicles = [VehicleCategory.CommonCar, VehicleCategory.CommonCar] }));
        Load(batch: 0.2f, most: 0.2f);
        RunUntil(() => stock.IsFilled);
        for (var batch = 0; batch < 3; batch++)
        {
            // With a share of 0.2 one car of five is held, so what the pool draws must bear its
            // id.
            var drawn = pool.Draw(VehicleCategory.CommonCar);
            Assert.True(drawn.Exists() && Held is [{ } held] && held.id == drawn.Name);
            Run(Interval);
        }
    }

    [Fact]
    public void When_memory_gets_short_a_quarter_stays()
    {
        Load(batch: 1, most: 0);
        Assert.Equal(5, Held.Length);
        WarnOfLowMemory();
        // A quarter of five is 1.25, and two stay: the share is rounded up.
        Assert.Equal(2, Held.Length);
    }

    void WarnOfLowMemory() => ServiceLocator.SendMessage(MessageID.Game.LowMemoryWarning, this, null);

    /// <summary>The first profile is for devices that are smaller than any.</summary>
    static void Load(float batch, float most)
    {
        Place(new VehiclesLoader
        {
            profiles =
            [
                new() { Memory = new(0, 1), DefaultBatchSize = 0 },
                new() { Memory = new(2, 0), LoadingInterval = Interval, DefaultBatchSize = batch, MaxLoadedSize = most },
            ],
        });
        Run(0.1f);
    }
}
