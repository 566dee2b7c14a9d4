/*
 * Checks how crimes add up to a wanted level, how it fades, and how it calls war machines and
 * sends them away. Each test places a CrimeManager with the same four thresholds, sets or marks
 * crimes and lets time run. Barracks stands in as the spawner and counts what the manager asks of
 * it; where the value must hold still, its decrease is set to 0.
 */
namespace Game.Tests.Player;

public sealed class CrimeTests : GameTest
{
    static readonly float[] thresholds = [100, 300, 600, 900];

    /// <summary>
    /// The value stops at 1000, and one already above is brought down to it. Reaching a threshold
    /// is enough for its star: 265 becomes 300 and gives two, while 35 stays below 100 and gives
    /// none.
    /// </summary>
    [Theory]
    [InlineData(950, CrimeType.KillPerson, 1000, 4)]
    [InlineData(1200, CrimeType.Offense, 1000, 4)]
    [InlineData(265, CrimeType.StealVehicle, 300, 2)]
    [InlineData(0, CrimeType.KillPersonGanster, 35, 0)]
    public void Crimes_raise_the_wanted_level_up_to_its_limit(float before, CrimeType crime, float after, int stars)
    {
        var manager = Place(new CrimeManager { criminalityTresholds = thresholds, decreaseCriminalitySpeed = 0 });
        manager.SetCrime(before);
        manager.MarkCrime(crime);
        Assert.Equal(after, manager.CriminalityValue);
        Run(Picture);
        Assert.Equal(stars, manager.StarCount);
    }

    [Fact]
    public void Time_forgives()
    {
        // The decrease keeps its default here, about two a second: 101 falls to 99 and loses its
        // star. After another minute the value rests at 0 and does not go below.
        var manager = Place(new CrimeManager { criminalityTresholds = thresholds });
        manager.SetCrime(101);
        Run(1);
        Assert.Equal((99f, 0), (MathF.Round(manager.CriminalityValue), manager.StarCount));
        Run(60);
        Assert.Equal(0, manager.CriminalityValue);
    }

    [Fact]
    public void With_all_stars_one_war_machine_comes_after_the_other()
    {
        var spawner = Place(new Barracks());
        var manager = Place(new CrimeManager { criminalityTresholds = thresholds, decreaseCriminalitySpeed = 0 });
        manager.SetCrime(899);
        Run(1);
        Assert.Equal(0, spawner.Sent);

        manager.SetCrime(900);
        Run(10);
        Assert.Equal(1, spawner.Sent);

        spawner.DespawnAll();
        // Once the first machine is gone, the next is due only after the whole interval: none one
        // second before its end, one a second after it.
        Run(manager.extraForcesSpawnInterval - 1);
        Assert.Equal(1, spawner.Sent);
        Run(2);
        Assert.Equal(2, spawner.Sent);

        manager.ResetStates();
        Assert.Equal((0f, 0), (manager.CriminalityValue, spawner.Alive));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_is_arrested_or_no_longer_wanted_is_no_longer_hunted(bool isArrested)
    {
        Place(new Barracks());
        var manager = Place(new CrimeManager { criminalityTresholds = thresholds, decreaseCriminalitySpeed = 0 });
        manager.SetCrime(900);
        Run(1);
        Assert.True(World.Find<MechAIController>().Exists());
        if (isArrested)
            manager.SetBusted(true);
        else
            manager.SetCrime(0);
        Run(0.1f);
        Assert.False(World.Find<MechAIController>().Exists());
    }

    /// <summary>
    /// Sent only grows, while Alive returns to 0 on DespawnAll, so a reset can be told from a
    /// machine that was never sent.
    /// </summary>
    sealed class Barracks : AIVehicleSpawner
    {
        public int Sent { get; private set; }

        public int Alive { get; private set; }

        protected override VehicleCategory GetCategory() => VehicleCategory.MechAI;

        public override AIController? SpawnRandomAI()
        {
            (Sent, Alive) = (Sent + 1, Alive + 1);
            TellSpawned();
            return Place(new MechAIController());
        }

        public override void DespawnAll()
        {
            Alive = 0;
            TellDespawned();
        }
    }
}
