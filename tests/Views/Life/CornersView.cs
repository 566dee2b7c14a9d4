/*
 * Visits corners of the city, looks in four directions at each and prints how many people were in
 * sight. One Company gathers what Watch sees at all corners, so Report comes last.
 */
using Bots;

namespace Views.Life;

/// <summary>Somebody stands at a few corners and turns his head: pictures to all sides, and how much there was to see.</summary>
public sealed class CornersView : View
{
    /// <summary>
    /// Names are split at commas without trimming and must match a corner exactly.
    /// </summary>
    static readonly string[] wanted = (Environment.GetEnvironmentVariable("CORNERS") ?? "Market,Towers,Homes,Park gate").Split(',');

    readonly Company company = new();

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps => [Wait(3), .. wanted.SelectMany(At), Do(Report)];

    /// <summary>
    /// The corner "Park gate" gives pictures such as "park-gate-90".
    /// </summary>
    IEnumerable<Step> At(string corner) =>
    [
        Put(Array.Find(StreetCorners.All, at => at.Name == corner).Place), Wait(6),
        .. ((int[])[0, 90, 180, 270]).SelectMany(yaw => (Step[])[Face(yaw), Watch(8),
            Picture($"{corner.ToLowerInvariant().Replace(' ', '-')}-{yaw}")]),
    ];

    /// <summary>
    /// Looks after each tenth of a second, about eighty times in eight seconds.
    /// </summary>
    Step Watch(float seconds) => stage =>
    {
        for (var time = 0f; time < seconds; time += 0.1f)
        {
            stage.Play(0.1f);
            company.Look();
        }
    };

    void Report() =>
        Console.WriteLine(
            $"  {company.Mean:0.0} people in sight; something new every {company.Pause:0.0} s, {company.LongestPause:0} s at most");
}
