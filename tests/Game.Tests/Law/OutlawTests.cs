using App.Traffic;
using Bots;

namespace Game.Tests.Law;

/// <summary>Somebody with nothing but keys and a mouse gets into trouble with the law, from the first blow to its end.</summary>
public sealed class OutlawTests : EmergencyTest
{
    /// <summary>How much a player bears who doesn't defend himself.</summary>
    const float Patience = 120;

    readonly CrimeManager crime;
    readonly HumanSpawner people;

    public OutlawTests()
    {
        (crime, people) = (World.Find<CrimeManager>()!, World.Find<HumanSpawner>()!);
        for (var i = -1; i <= 1; i++)
            people.Spawn(EnemyType.Civil, Hero.Transform.Position + new Vector3(-3, 0, 3 * i), isWalking: true, force: true);
    }

    [Fact]
    public void Who_flies_off_over_the_roofs_has_escaped_and_the_police_go_back_to_their_beats()
    {
        var bot = Plan(new Assault(stars: 1), new Linger());
        Play(bot, () => crime.StarCount > 0, "a star");
        SendWitnessesAway();
        // Enough to outlast the search, and no war machine yet.
        crime.SetCrime(crime.criminalityTresholds[3] - 50);
        var officer = Officer(Hero.Transform.Position + new Vector3(0, 0, -25), isArmed: true);
        // However far the hero is.
        officer.Object.BelongsToTraffic = false;
        Play(bot, () => officer.FindBelow<ShotAIModule>()!.Enabled, "an officer who shoots");
        bot = Plan(new Vanish());
        Play(bot, () => bot.Mode == CharacterMode.Fly, "the flight");
        Play(bot, () => !World.Find<Manhunt>()!.IsOn, "the end of the search");
        Assert.NotEqual(0, crime.StarCount);

        var corner = officer.Transform.Position;
        Play(bot, () => officer.FindBelow<FreeWalkAIModule>()!.Enabled && Vector3.Distance(officer.Transform.Position, corner) > 5,
            "a calm officer");
        Assert.False(bot.IsDead);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void Who_flees_by_car_and_gives_up_is_dragged_out_and_wakes_at_the_police_station()
    {
        crime.decreaseCriminalitySpeed = 0;
        Put("saloon", 45);
        var police = Put("policeCar", 15);
        var bot = Plan(new Assault(stars: 1), new Getaway());
        Play(bot, () => crime.StarCount > 0, "a star");
        Play(bot, () => bot.IsRiding, "a car");
        Crew(police, EnemyType.Police);
        Play(bot, () => police.policeCarAI!.sirene!.Running, "the siren");
        Play(bot, () => crime.Busted, "the arrest");
        IsAtTheStation(bot);
    }

    [Fact]
    public void Who_stops_fighting_is_thrown_to_the_ground_and_arrested_unharmed()
    {
        crime.decreaseCriminalitySpeed = 0;
        var bot = Plan(new Assault(stars: 1), new Linger());
        Play(bot, () => crime.StarCount > 0, "a star");
        SendWitnessesAway();
        var health = bot.Hero.Health!;
        health.ResetHealth(1);
        Officer(Hero.Transform.Position + new Vector3(0, 0, -12), isArmed: false);
        Play(bot, () => crime.Busted, "the arrest");
        Assert.InRange(health.GetCurrentHealth(), 0.5f, 1);
        IsAtTheStation(bot);
    }

    [Fact]
    public void Who_defends_himself_against_four_officers_holds_out_for_a_good_while()
    {
        SendWitnessesAway();
        Want(stars: 3);
        for (var i = 0; i < 4; i++)
            Officer(Hero.Transform.Position + new Vector3(3 * i - 5, 0, -14), isArmed: i == 0);
        var bot = Plan(new Brawl());
        var end = Time.Now + 30;
        Play(bot, () => Time.Now > end || crime.Busted || bot.IsDead, "the end of the fight");
        Assert.Equal((false, false), (crime.Busted, bot.IsDead));
    }

    static void SendWitnessesAway()
    {
        foreach (var witness in World.FindAllByTag(Tags.Enemy))
            if (!witness.Parent.Exists())
                World.Find<EnemyPooler>()!.Push(witness.Transform);
    }

    void IsAtTheStation(Bot bot)
    {
        Play(bot, () => !crime.Busted, "his release");
        Assert.InRange(Vector3.Distance(bot.Position, World.FindByTag(Tags.PoliceSpawnPosition)!.Transform.Position), 0, 3);
        Assert.Equal((0, false), (crime.StarCount, bot.IsDead));
        Assert.Empty(Log.Errors);
    }

    static Bot Plan(params Pastime[] steps)
    {
        var next = 0;
        return new(seed: 1, () => [steps[Math.Min(next++, steps.Length - 1)]]);
    }

    static void Play(Bot bot, Func<bool> condition, string awaited)
    {
        // The game's own clock rests while a screen is open.
        for (var frame = 0; !condition(); frame++, Loop.Frame(Time.PhysicsStep))
        {
            Assert.True(frame * Time.PhysicsStep < Patience, $"Waited in vain for {awaited}; he was {bot.Doing} at {bot.Position}.");
            bot.Play();
        }
    }
}
