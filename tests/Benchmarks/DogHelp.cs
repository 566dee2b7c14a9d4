/*
 * Plays the busy city with a bot for eight seeds and measures two things: how much of the harm in
 * a fight comes from a dog, and how many stars a killer gathers by standing still. Both benchmarks
 * start each seed from a fresh city through Begin and hand the frames to Play, which lets the bot
 * act before each simulated step. Health events collect the harm and the attackers meanwhile, so
 * the handlers must be attached before Play runs.
 */
using App.AI;
using App.Dogs;
using App.Spawn;
using App.Traffic;
using Bots;

namespace Benchmarks;

/// <summary>What the dog that everybody has does at its first level.</summary>
static class DogHelp
{
    const int Players = 8;

    /// <summary>Opponents of one fight, and seconds after which nobody waits for its end.</summary>
    const int Opponents = 3;

    const float Patience = 60;

    /// <summary>
    /// Percent of all harm that comes to those whom the player fights with. A third is help; with more the dog fights alone.
    /// </summary>
    [Benchmark("dog_percent_of_fights")]
    static double Share()
    {
        var (all, bites, dead, bittenToDeath) = (0f, 0f, 0, 0);
        for (var seed = 1; seed <= Players; seed++)
        {
            Begin(seed);
            // With the spawners off and those already there hidden below, nobody but the three
            // opponents is left to join the fight.
            World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = World.Find<Regulars>()!.Enabled = false;
            Play(new(seed, static () => [new Linger()]), 2, static () => false);
            foreach (var passerBy in World.FindAllByTag(Tags.Enemy))
                passerBy.Active = false;
            var hero = ServiceLocator.GetPlayerModel().Transform!;
            // They stand four metres ahead, side by side: the numbers 0, 1 and 2 give -2, 0 and 2
            // metres to the right. The first is an officer, the others are civilians.
            var opponents = Enumerable.Range(0, Opponents).Select(number => World.Find<HumanSpawner>()!.Spawn(
                number == 0 ? EnemyType.Police : EnemyType.Civil, hero.Position + hero.Forward * 4 + hero.Right * (number * 2 - 2),
                isWalking: true, force: true)!.Find<Health>()!).ToArray();
            var (harm, bitten) = (0f, 0f);
            foreach (var opponent in opponents)
                opponent.OnDamage += (damage, _, from) =>
                {
                    harm += damage;
                    bitten += IsDog(from) ? damage : 0;
                };
            // Ends as soon as all three are dead, otherwise after a minute; harm done until then
            // counts in either case.
            var seconds = Play(
                new(seed, static () => [new Brawl()]), Patience, () => Array.TrueForAll(opponents, static one => one.Dead()));
            Console.WriteLine($"  {seed}: {bitten:0} of {harm:0} in {seconds:0} s");
            (all, bites) = (all + harm, bites + bitten);
            dead += opponents.Count(static one => one.Dead());
            bittenToDeath += opponents.Count(DiedOfBite);
        }
        Console.WriteLine($"  {bittenToDeath} of {dead} died of a bite");
        // Harm is summed over all seeds before dividing, so a long fight weighs more than a short
        // one.
        return bites / all * 100;
    }

    /// <summary>The most stars of somebody who stands still for a minute after he has killed a passer-by, in the busy city.</summary>
    [Benchmark("stars_of_who_stands_still")]
    static double Stars()
    {
        var worst = 0;
        for (var seed = 1; seed <= Players; seed++)
        {
            Begin(seed);
            var (crime, hero, most, officers) = (World.Find<CrimeManager>()!, ServiceLocator.GetPlayerModel(), 0, new HashSet<Health>());
            // A set, because one officer hits many times but is to be counted once. Harm without a
            // living source, or from something without Health, is passed over.
            hero.Health!.OnDamage += (_, _, from) =>
            {
                if (from.Exists() && from.TryFind(out Health? officer))
                    officers.Add(officer);
            };
            crime.MarkCrime(CrimeType.KillPerson);
            // The condition doubles as the sampler: Play asks it before each frame and once more
            // after the last, so a peak that fades again is still kept.
            var seconds = Play(new(seed, static () => [new Linger()]), Patience, () =>
            {
                most = Math.Max(most, crime.StarCount);
                return crime.Busted || hero.Health.Dead();
            });
            Console.WriteLine($"  {seed}: {most} stars, {officers.Count} attacked him, {officers.Count(DiedOfBite)} died of a bite; "
                + $"{(crime.Busted ? "arrested" : hero.Health.Dead() ? "dead" : "free")} after {seconds:0} s");
            worst = Math.Max(worst, most);
        }
        return worst;
    }

    static void Begin(int seed)
    {
        CityPlay.Begin(seed);
        // Ten frames for the scene to get going before anything is looked up or changed.
        for (var frame = 0; frame < 10; frame++)
            Loop.Frame(Time.PhysicsStep);
    }

    static bool DiedOfBite(Health one) => one.Dead() && one.DeathDamageType == DamageTypes.Bite;

    /// <summary>
    /// No attacker at all gives null, which is not true and so counts as no dog.
    /// </summary>
    static bool IsDog(SceneObject? one) => one.OrNull()?.TryFind<Dog>(out _) == true;

    /// <summary>Answers how many seconds it took.</summary>
    static float Play(Bot player, float longest, Func<bool> isOver)
    {
        var begin = Time.Now;
        for (var frame = 0; !isOver() && frame < longest / Time.PhysicsStep; frame++)
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
        }
        return Time.Now - begin;
    }
}
