using App.Agents;
using App.Traffic;
using Bots;
using Content.City.Plan;

namespace Benchmarks;

/// <summary>Each vehicle that has work to offer, driven with mouse and keys. JOBS names some of them, SEEDS another driver.</summary>
static class JobMinutes
{
    const int Jobs = 2, Shift = 4, Tries = 5, FailedText = 5007;

    /// <summary>Seconds.</summary>
    const float Patience = 900, Slowness = 0.35f;

    static readonly int driver = int.Parse(Environment.GetEnvironmentVariable("SEEDS") ?? "1");

    public static string[] Kinds =>
        (Environment.GetEnvironmentVariable("JOBS") ?? "taxi bus ambulance policeCar fireTruck garbageTruck").Split(' ');

    /// <summary>How many minutes the longest pair of jobs takes.</summary>
    [Benchmark("job_minutes")]
    static double Minutes() => Kinds.Max(static id => Play(id, driver, slowness: 0, static (paid, _) => paid == Jobs).Seconds / 60);

    /// <summary>How often somebody is paid at least who tries each job five times, holds his keys too long and bumps into things.</summary>
    [Benchmark("jobs_paid_of_five")]
    static double Paid() => Kinds.Min(static id => Enumerable.Range(1, Tries).Sum(seed =>
        Play(id, seed, Slowness, static (paid, hasFailed) => paid > 0 || hasFailed).Paid));

    /// <summary>What some jobs pay whoever has learned to be paid well, and the minutes until the last is done.</summary>
    public static (int Coins, double Minutes) PlayWell(string id)
    {
        var (_, seconds, coins) = Play(id, driver, slowness: 0, static (paid, _) => paid == Shift, Learn);
        return (coins, seconds / 60);
    }

    static void Learn()
    {
        const int Level = 5;
        var hero = (PlayerAgent)ServiceLocator.GetPlayerModel().Agent!;
        hero.ExperienceManager.AddExperienceToReachLevel(Level);
        while (hero.SkillsManager.TryUpgrade("goodService", out _)) { }
    }

    static (int Paid, float Seconds, int Coins) Play(string id, int seed, float slowness, Func<int, bool, bool> isOver,
        Action? prepare = null)
    {
        CityPlay.Begin(seed);
        prepare?.Invoke();
        var worker = new Worker();
        var player = new Bot(seed, () => [worker]) { Slowness = slowness };
        var start = CityLayout.Places.First(static place => place.Kind == PlaceKind.Parking);
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(
            start.Position + new Vector3(-3, 0.05f, -14), Maths.Euler(0, start.Yaw));
        player.Hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(vehicle.Find<VehicleComponents>()!);
        var log = new RideLog(vehicle.Find<VehicleComponents>()!);
        var (missions, label) = (World.Find<MissionManager>()!, World.Find<MissionLabel>()!);
        var failed = LocalizationManager.GetLocalizedText(FailedText);
        var (paid, seconds, coins, told) = (0, 0f, 0, "");
        missions.MissionFinished += () =>
        {
            coins += missions.Rewards;
            Console.WriteLine($"    {seconds,5:0} s  job {++paid} pays {missions.Rewards}");
        };
        while (seconds < Patience && !isOver(paid, told == failed || player.Deaths + player.Arrests > 0 || !vehicle.Exists()))
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
            seconds += Time.PhysicsStep;
            log.Watch();
            if (label.Label != told)
                Console.WriteLine($"    {seconds,5:0} s  {told = label.Label}");
        }
        Console.WriteLine($"  {id}: {paid} jobs after {seconds / 60:0.0} min, {player.Deaths} deaths, {player.Arrests} arrests, "
            + $"{(vehicle.Exists() ? $"{vehicle.Find<Health>()!.GetCurrentHealth():0.0} of the vehicle" : "the vehicle is lost")}");
        return (paid, seconds, coins);
    }
}
