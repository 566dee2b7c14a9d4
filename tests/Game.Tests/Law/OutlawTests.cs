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
        var bot = Plan(new Assault(stars: 1), new Brawl(), new Vanish());
        Play(bot, () => crime.StarCount > 0, "a star");
        var officer = people.Spawn(EnemyType.Police, Hero.Transform.Position + new Vector3(0, 0, -25), isWalking: true, force: true)!;
        // However far the hero is.
        officer.Find<DestroyGameObject>()!.Enabled = false;
        Play(bot, () => officer.FindBelow<ShotAIModule>()!.Enabled, "an officer who shoots");
        // Enough for his stars to outlast the search.
        crime.SetCrime(crime.criminalityTresholds[2]);
        Play(bot, () => bot.Mode == CharacterMode.Fly, "the flight");
        Play(bot, () => !World.Find<Manhunt>()!.IsOn, "the end of the search");
        Assert.NotEqual(0, crime.StarCount);

        var corner = officer.Transform.Position;
        Play(bot, () => officer.FindBelow<FreeWalkAIModule>()!.Enabled && Vector3.Distance(officer.Transform.Position, corner) > 5, "a calm officer");
        Assert.False(bot.IsDead);
        Assert.Empty(Log.Errors);
    }

    static Bot Plan(params Pastime[] steps)
    {
        var next = 0;
        return new(seed: 1, () => [steps[Math.Min(next++, steps.Length - 1)]]);
    }

    static void Play(Bot bot, Func<bool> condition, string awaited)
    {
        for (var end = Time.Now + Patience; !condition(); Loop.Frame(Time.PhysicsStep))
        {
            Assert.True(Time.Now < end, $"Waited in vain for {awaited}; he was {bot.Doing} at {bot.Position}.");
            bot.Play();
        }
    }
}
