/*
 * Lets a bot play whole careers of crime, from an assault to an escape, an arrest or a long fight.
 * The constructor puts three civilians beside the hero as victims. Plan gives the bot its pastimes
 * in order, and Play runs it until a condition holds, so each test is a row of such waits with the
 * police brought in between them. Arrests end in a common check at the police station.
 */
using App.Traffic;
using Bots;

namespace Game.Tests.Law;

/// <summary>Somebody with nothing but keys and a mouse gets into trouble with the law, from the first blow to its end.</summary>
public sealed class OutlawTests : EmergencyTest
{
    readonly CrimeManager crime;
    readonly HumanSpawner people;

    public OutlawTests()
    {
        (crime, people) = (World.Find<CrimeManager>()!, World.Find<HumanSpawner>()!);
        // They stand 3 metres to his side, at -3, 0 and 3 metres along the street.
        for (var i = -1; i <= 1; i++)
            people.Spawn(EnemyType.Civil, Hero.Transform.Position + new Vector3(-3, 0, 3 * i), isWalking: true, force: true);
    }

    [Fact]
    public void Who_flies_off_over_the_roofs_has_escaped_and_the_police_go_back_to_their_beats()
    {
        var bot = Plan(new Assault(stars: 1), new Linger());
        Play(bot, () => crime.StarCount > 0);
        SendWitnessesAway();
        // No war machine comes for so few.
        Want(stars: 3);
        var officer = Officer(Hero.Transform.Position + new Vector3(0, 0, -25), isArmed: true);
        // However far the hero is.
        officer.Object.BelongsToTraffic = false;
        Play(bot, () => officer.FindBelow<ShotAIModule>()!.Enabled);
        // A new bot takes over, as the old one would linger for good.
        bot = Plan(new Vanish());
        Play(bot, () => bot.Mode == CharacterMode.Fly);
        Play(bot, () => !World.Find<Manhunt>()!.IsOn);
        // Escaping ends the hunt but does not wipe out the stars.
        Assert.NotEqual(0, crime.StarCount);

        // Taken only after the hunt is over, so that the 5 metres are walked on his beat and not
        // in pursuit.
        var corner = officer.Transform.Position;
        Play(bot, () => officer.FindBelow<FreeWalkAIModule>()!.Enabled && Vector3.Distance(officer.Transform.Position, corner) > 5);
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
        Play(bot, () => crime.StarCount > 0);
        Play(bot, () => bot.IsRiding);
        // The police car stands empty until the bot is riding, so that he is not caught before his
        // flight begins.
        Crew(police, EnemyType.Police);
        Play(bot, () => police.policeCarAI!.sirene!.Running);
        Play(bot, () => crime.Busted);
        IsAtTheStation(bot);
    }

    [Fact]
    public void Who_stops_fighting_is_thrown_to_the_ground_and_arrested_unharmed()
    {
        crime.decreaseCriminalitySpeed = 0;
        var bot = Plan(new Assault(stars: 1), new Linger());
        Play(bot, () => crime.StarCount > 0);
        SendWitnessesAway();
        var health = bot.Hero.Health!;
        // Brings him to a known health, against which the lower bound of 0.5 after the arrest is
        // measured.
        health.ResetHealth(1);
        Officer(Hero.Transform.Position + new Vector3(0, 0, -12), isArmed: false);
        Play(bot, () => crime.Busted);
        Assert.InRange(health.GetCurrentHealth(), 0.5f, 1);
        IsAtTheStation(bot);
    }

    [Fact]
    public void Who_defends_himself_against_four_officers_holds_out_for_a_good_while()
    {
        SendWitnessesAway();
        Want(stars: 3);
        // They stand at -5, -2, 1 and 4 metres across, and only the first has a gun.
        for (var i = 0; i < 4; i++)
            Officer(Hero.Transform.Position + new Vector3(3 * i - 5, 0, -14), isArmed: i == 0);
        var bot = Plan(new Brawl());
        var end = Time.Now + 20;
        Play(bot, () => Time.Now > end || crime.Busted || bot.IsDead);
        Assert.Equal((false, false), (crime.Busted, bot.IsDead));
    }

    /// <summary>
    /// Returns to the pool whoever has no parent. People inside something else, such as a driver in
    /// his car, stay.
    /// </summary>
    static void SendWitnessesAway()
    {
        foreach (var witness in World.FindAllByTag(Tags.Enemy))
            if (!witness.Parent.Exists())
                World.Find<EnemyPooler>()!.Push(witness.Transform);
    }

    void IsAtTheStation(Bot bot)
    {
        // The flag falls only when the arrest has run its course, so place and stars are read
        // after that.
        Play(bot, () => !crime.Busted);
        Assert.InRange(Vector3.Distance(bot.Position, World.FindByTag(Tags.PoliceSpawnPosition)!.Transform.Position), 0, 3);
        Assert.Equal((0, false), (crime.StarCount, bot.IsDead));
        Assert.Empty(Log.Errors);
    }

    /// <summary>
    /// Hands out the steps one by one and then repeats the last. With two steps the calls give the
    /// first, the second, the second and so on. The counter belongs to this one bot, and at least
    /// one step is needed.
    /// </summary>
    static Bot Plan(params Pastime[] steps)
    {
        var next = 0;
        return new(seed: 1, () => [steps[Math.Min(next++, steps.Length - 1)]]);
    }
}
