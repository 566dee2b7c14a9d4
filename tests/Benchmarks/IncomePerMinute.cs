using App.StockExchange;
using Bots;
using Content.City.Plan;
using Content.Hud;
using Content.Money;
using Content.Places.AirTracks;
using Content.Places.Club.Songs;

namespace Benchmarks;

/// <summary>
/// What a minute of everything that pays brings, in coins. Errands, jobs, bosses, fights and tracks are played once, by somebody who knows
/// his way; the rest is calculated. INCOME names some of the kinds. The number is the average of what was played.
/// </summary>
static class IncomePerMinute
{
    /// <summary>From where one is to a boss, and out of the street into the ring or onto a track and back.</summary>
    const double MinutesToBoss = 1.5, MinutesAtDoors = 0.3;

    static readonly (string Kind, Func<IEnumerable<Pay>> Play)[] played =
        [("errands", Errands), ("bosses", BossesBeaten), ("jobs", Jobs), ("fights", Fights), ("tracks", Tracks)];

    readonly record struct Pay(string Name, double Coins, double Minutes)
    {
        public double PerMinute => Minutes > 0 ? Coins / Minutes : 0;

        public override string ToString() => $"  {Name,-26}{Coins,8:N0} in {Minutes,5:0.0} min{PerMinute,8:N0}";
    }

    [Benchmark("income_per_minute")]
    static double Value()
    {
        var wanted = Environment.GetEnvironmentVariable("INCOME")?.Split(' ');
        var table = new List<Pay>();
        foreach (var (kind, play) in played.Where(kind => wanted?.Contains(kind.Kind) != false))
        {
            Pay[] all = [.. play()];
            table.AddRange(all);
            table.Add(new(kind.ToUpperInvariant(), all.Sum(static pay => pay.Coins), all.Sum(static pay => pay.Minutes)));
        }
        foreach (var pay in table.Concat(Calculated()))
            Console.WriteLine(pay);
        var kinds = table.Where(static pay => pay.Name == pay.Name.ToUpperInvariant()).ToArray();
        return kinds.Length > 0 ? kinds.Average(static pay => pay.PerMinute) : 0;
    }

    static IEnumerable<Pay> Errands()
    {
        foreach (var quest in SettingsManager.QuestSettings.Quests)
        {
            var (minutes, isDone) = QuestMinutes.Play(quest!.id);
            yield return new(quest.id, isDone ? quest.FinishReward.Amount : 0, minutes);
        }
    }

    /// <summary>Less the rounds that it takes.</summary>
    static IEnumerable<Pay> BossesBeaten()
    {
        var (magazine, price) = Economy.RoundsFor("qk47");
        foreach (var boss in SettingsManager.BossSettings.items)
            yield return new(boss.id, Economy.Boss - BossFights.Rounds / magazine * price, BossFights.Victory(boss.id) + MinutesToBoss);
    }

    static IEnumerable<Pay> Jobs()
    {
        foreach (var id in JobMinutes.Kinds)
        {
            var (coins, minutes) = JobMinutes.PlayWell(id);
            yield return new(id, coins, minutes);
        }
    }

    /// <summary>The three quick ones, won or lost.</summary>
    static IEnumerable<Pay> Fights()
    {
        for (var difficulty = FightDifficulty.Easy; difficulty < FightDifficulty.Pro; difficulty++)
        {
            var bouts = RingBouts.Fight(difficulty);
            yield return new(
                $"{difficulty} fight", bouts.Average(static bout => bout.Coins),
                bouts.Average(static bout => bout.Minutes) + MinutesAtDoors);
        }
    }

    static IEnumerable<Pay> Tracks()
    {
        for (var number = 0; number < TrackList.All.Length; number++)
        {
            var hands = PlacePlay.Begin(SceneNames.AirTracksMinigameScene);
            hands.Press([.. Enumerable.Repeat(Key.D, number), Key.Enter]);
            var car = World.FindAllByTag(Tags.Vehicle).First(static car => car.Active).Find<VehicleComponents>()!;
            World.FindByTag(Tags.Player)!.Find<CarDriver>()!.RunDirectlySitting(car);
            var track = World.Find<AirTracksGameManager>()!.CurrentTrack;
            PlacePlay.Play(10, () => track.IsRunning, static () => { });
            var driver = new HeldKeys(hands, car, track);
            var minutes = PlacePlay.Play(600, () => !track.IsRunning, driver.Play) / 60;
            yield return new(TrackList.All[number].Name, track.IsRunning ? 0 : track.MoneyReward, minutes + MinutesAtDoors);
        }
    }

    static IEnumerable<Pay> Calculated()
    {
        // By car from one machine to the next, and half a minute before it.
        const float MetresPerMinute = 700;
        Vector3[] machines =
            [.. CityLayout.Places.Where(static place => place.Kind == PlaceKind.CashMachine).Select(static place => place.Position)];
        var way = machines.Average(here => machines.Where(there => there != here).Min(there => Vector3.Distance(here, there)));
        yield return new("cash machines", Economy.HackedMachine, way / MetresPerMinute + 0.5);
        yield return new("videos", Economy.Video, VideoSupply.Next.TotalMinutes);
        // A fight in which one falls every twenty seconds.
        yield return new("gunmen",
            Economy.GunmenWithMoney / 100.0 * (Economy.LeastOnGunman + Economy.MostOnGunman) / 2, 1 / 3.0);
        yield return new("things on roofs", Economy.RoofFind, 1);
        // Three stars for each song, all of which were heard.
        yield return new("dancing",
            Repertoire.All.Sum(static song =>
                (int)(song.Terms.DifficultyMultiplier * Economy.Dance[^1] * (2 - song.Terms.MinDelayBetweenSymbols))),
            Repertoire.All.Sum(static song => song.Score.Length / 60 + MinutesAtDoors));
        // Thirty-three haircuts with five stars, as fast as they can be had.
        int[] haircuts = [4, 7, 10, 12];
        yield return new("salon", haircuts.Zip(Economy.Tips, static (cuts, tips) => cuts * tips[^1]).Sum() + Economy.SalonCompleted, 12);
        // As many of the cheapest shares as a flat costs, bought when they can't fall any more and sold a day later.
        var rise = Enumerable.Range(0, 10000).Average(static _ => Math.Max(0, (int)StockRandomizer.ReturnRandom));
        yield return new("shares", rise * Economy.PriceOf("parkFlat") / Companies.All.Min(static company => company.minPrice), 10);
    }
}
