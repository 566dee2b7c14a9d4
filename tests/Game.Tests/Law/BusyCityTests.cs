using Bots;

namespace Game.Tests.Law;

/// <summary>Somebody with nothing but keys and a mouse has the police after him while the streets are full.</summary>
public sealed class BusyCityTests : GameTest
{
    readonly CrimeManager crime;

    public BusyCityTests()
    {
        SceneLoader.Load(SceneNames.GameScene);
        // His dog would bite the officers.
        World.Find<DogManager>()!.disableDogSpawn = true;
        Run(10);
        crime = World.Find<CrimeManager>()!;
    }

    /// <summary>Nobody looks for him any more.</summary>
    bool HasEscaped => !World.Find<Manhunt>()!.IsOn;

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whoever_gives_up_is_arrested_alive(int stars)
    {
        var bot = new Bot(seed: 1, () => [new Linger()]);
        Offend(stars);
        Play(bot, () => crime.Busted || bot.IsDead);
        Assert.False(bot.IsDead);
        Assert.Empty(Log.Errors);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void Whoever_takes_a_car_to_flee_and_gives_up_is_dragged_out_and_arrested(int stars)
    {
        var bot = new Bot(seed: 1, () => [new Getaway { flight = 40 }]);
        Play(bot, () => bot.IsRiding);
        Offend(stars);
        Play(bot, () => crime.Busted || bot.IsDead || HasEscaped);
        if (HasEscaped)
        {
            // The traffic may let him through and hold up the police. Then his next crime brings them back.
            Want(stars: 0);
            Run(Picture);
            Offend(stars);
            Play(bot, () => crime.Busted || bot.IsDead);
        }
        Assert.False(bot.IsDead);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Whoever_flies_off_escapes()
    {
        var bot = new Bot(seed: 1, () => [new Vanish()]);
        Offend(stars: 2);
        Play(bot, () => HasEscaped);
        Assert.Equal((false, false), (crime.Busted, bot.IsDead));
        Assert.Empty(Log.Errors);
    }

    static void Offend(int stars)
    {
        Want(stars);
        // From now on he is looked for.
        Run(Picture);
    }
}
