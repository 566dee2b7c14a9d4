using Bots;

namespace Benchmarks;

/// <summary>Somebody stands at one corner after the other and turns his head: how many people has he before him?</summary>
static class PeopleInSight
{
    /// <summary>Seconds at each corner, of which the first don't count.</summary>
    static readonly float stay = float.Parse(Environment.GetEnvironmentVariable("SECONDS_EACH") ?? "75");
    const float Arrival = 15;

    static readonly (string Name, Vector3 Place)[] corners =
        Environment.GetEnvironmentVariable("CORNERS") is { } names
            ? Array.FindAll(StreetCorners.All, at => names.Contains(at.Name)) : StreetCorners.All;

    /// <summary>Asked for at the lowest quality but one, and at the highest.</summary>
    const int FewAtLow = 3, FewAtBest = 6;

    [Benchmark("people_in_sight")]
    static double AtBest() => Measure(quality: 3, FewAtBest);

    [Benchmark("people_in_sight_low")]
    static double AtLow() => Measure(quality: 1, FewAtLow);

    /// <summary>How often a minute one of them does what nobody would.</summary>
    [Benchmark("odd_manners")]
    static double OddManners()
    {
        var manners = new MannersWatch();
        Visit(quality: 3, (_, _) => manners.Look());
        foreach (var fault in manners.Faults)
            Console.WriteLine($"  {fault}");
        Console.WriteLine($"  somebody was watched for {manners.Minutes:0} minutes");
        return manners.Count / manners.Minutes;
    }

    static double Measure(int quality, int wanted)
    {
        var means = new List<float>();
        Company? company = null;
        Visit(quality, (name, time) =>
        {
            if (time > Arrival)
                (company ??= new()).Look();
            if (company is null || time + Time.PhysicsStep < stay)
                return;
            Console.WriteLine($"  {name}: {company.Mean:0.0} people, {wanted} or more for {company.ShareWith(wanted):P0} of the time; "
                + $"something new every {company.Pause:0.0} s, {company.LongestPause:0} s at most");
            means.Add(company.Mean);
            company = null;
        });
        return means.Average();
    }

    /// <param name="look">Is told the corner and the seconds there, after every frame.</param>
    static void Visit(int quality, Action<string, float> look)
    {
        QualityChoice.Make(quality);
        SceneLoader.Load(SceneNames.GameScene);
        for (var frame = 0; frame < 10; frame++)
            Loop.Frame(Time.PhysicsStep);
        var bot = new Bot(1, static () => [new Linger()]);
        foreach (var (name, place) in corners)
        {
            bot.Travel(place);
            for (var time = 0f; time < stay; time += Time.PhysicsStep)
            {
                bot.Play();
                Loop.Frame(Time.PhysicsStep);
                look(name, time);
            }
        }
    }
}
