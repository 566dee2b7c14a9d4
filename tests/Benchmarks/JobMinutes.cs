using App.Traffic;
using Bots;
using Content.City.Plan;

namespace Benchmarks;

/// <summary>
/// Each vehicle that has work to offer, driven with mouse and keys until two jobs are paid. JOBS names some of them. The number is how
/// many minutes the longest pair takes.
/// </summary>
static class JobMinutes
{
    const int Jobs = 2;

    /// <summary>Seconds.</summary>
    const float Patience = 900;

    [Benchmark("job_minutes")]
    static double Value() =>
        (Environment.GetEnvironmentVariable("JOBS") ?? "taxi bus ambulance policeCar fireTruck garbageTruck").Split(' ').Max(Play);

    static double Play(string id)
    {
        CityPlay.Begin(seed: 1);
        var player = new Bot(1, static () => [new Worker()]);
        var start = CityLayout.Places.First(static place => place.Kind == PlaceKind.Parking);
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(
            start.Position + new Vector3(-3, 0.05f, -14), Maths.Euler(0, start.Yaw));
        player.Hero.HeroObject!.Find<CarDriver>()!.RunDirectlySitting(vehicle.Find<VehicleComponents>()!);
        var (missions, label) = (World.Find<MissionManager>()!, World.Find<MissionLabel>()!);
        var (paid, seconds, told) = (0, 0f, "");
        missions.MissionFinished += () => Console.WriteLine($"    {seconds,5:0} s  job {++paid} pays {missions.Rewards}");
        for (; paid < Jobs && seconds < Patience; seconds += Time.PhysicsStep)
        {
            player.Play();
            Loop.Frame(Time.PhysicsStep);
            if (label.Label != told)
                Console.WriteLine($"    {seconds,5:0} s  {told = label.Label}");
        }
        Console.WriteLine($"  {id}: {paid} jobs after {seconds / 60:0.0} min, {player.Deaths} deaths");
        return seconds / 60;
    }
}
