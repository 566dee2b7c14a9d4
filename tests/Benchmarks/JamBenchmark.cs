using App.Spawn;
using App.Traffic;
using Bots;

namespace Benchmarks;

/// <summary>
/// Somebody leaves cars in the lanes around him, however they come to stand, and watches how the others get past. SEEDS names other places
/// and cars.
/// </summary>
static class JamBenchmark
{
    static readonly int[] seeds = [.. (Environment.GetEnvironmentVariable("SEEDS") ?? "1").Split(' ').Select(int.Parse)];

    /// <summary>Seconds until the streets are full, and for which he watches.</summary>
    const float Arrival = 12, Watching = 120;

    /// <summary>Metres around him within which he leaves them, from one to the next, from the end of a lane, and from others.</summary>
    const float Around = 75, Apart = 45, FromEnd = 20, Free = 9;

    const int Most = 4, Attempts = 300;

    static readonly string[] kinds = ["hatchback", "saloon", "pickup", "van", "taxi"];

    /// <summary>The longest that a driver was held up by one of them, in seconds.</summary>
    [Benchmark("longest_jam_seconds")]
    static double Longest() => seeds.Max(static seed =>
    {
        World.Reset();
        QualityChoice.Make(3);
        Time.IsScripted = true;
        Chance.Seed(seed);
        SceneLoader.Load(SceneNames.GameScene);
        var delays = new List<float>();
        foreach (var (name, place) in StreetCorners.All)
        {
            ServiceLocator.GetPlayerModel().Transform!.Position = place;
            Run(Arrival, static () => { });
            var jams = Block(place);
            Run(Watching, () => jams.ForEach(static jam => jam.Look()));
            foreach (var jam in jams)
            {
                Console.WriteLine($"  {seed} {name}: {jam}");
                delays.AddRange(jam.Delays);
                jam.Clear();
            }
        }
        delays.Sort();
        Console.WriteLine(
            $"  {seed}: {delays.Count} drivers, half of them within {delays[delays.Count / 2]:0} s, nine of ten within {delays[delays.Count * 9 / 10]:0} s");
        return delays[^1];
    });

    static void Run(float seconds, Action look)
    {
        for (var time = 0f; time < seconds; time += Time.PhysicsStep)
        {
            Loop.Frame(Time.PhysicsStep);
            look();
        }
    }

    static List<Jam> Block(Vector3 place)
    {
        var jams = new List<Jam>();
        var lanes = World.FindAll<TrafficRoute>().Where(static lane => lane.road!.Length > FromEnd * 2 + 5).ToArray();
        for (var attempt = 0; attempt < Attempts && jams.Count < Most; attempt++)
        {
            var lane = lanes[Chance.Range(0, lanes.Length)];
            var along = Chance.Range(FromEnd, lane.road!.Length - FromEnd);
            var at = lane.GetPosition(along).Position;
            if (Vector3.Distance(at, place) < Around && jams.TrueForAll(jam => Vector3.Distance(jam.Place, at) > Apart)
                && World.FindAll<VehicleComponents>().All(hub => Vector3.Distance(hub.Transform.Position, at) > Free))
                jams.Add(new(lane, along, kinds[Chance.Range(0, kinds.Length)], aside: Chance.Range(-1f, 1.5f),
                    askew: Chance.Range(0, 110)));
        }
        return jams;
    }
}
