using System.Diagnostics;

namespace Benchmarks;

/// <summary>When pictures came, as somebody before the screen notices it.</summary>
sealed class PictureLog
{
    readonly long start = Stopwatch.GetTimestamp();
    readonly List<double> times = [0];

    public double Seconds => times[^1];

    /// <summary>A picture has come; answers the seconds since the last.</summary>
    public float Add()
    {
        times.Add(Stopwatch.GetElapsedTime(start).TotalSeconds);
        return (float)(times[^1] - times[^2]);
    }

    /// <summary>The fewest pictures within any second.</summary>
    public int PrintedWorstSecond()
    {
        var lengths = times.Zip(times.Skip(1), static (last, next) => (next - last) * 1000).Order().ToArray();
        Console.WriteLine(
            $"  half of the pictures take {Within(0.5):0.0} ms, 95 of 100 {Within(0.95):0.0}, 99 {Within(0.99):0.0}, the longest {lengths[^1]:0.0}");
        var (fewest, first) = (int.MaxValue, 0);
        for (var next = 0; next < times.Count; next++)
        {
            while (times[next] - times[first] > 1)
                fewest = Math.Min(fewest, next - ++first);
        }
        return fewest;

        double Within(double share) => lengths[(int)(share * (lengths.Length - 1))];
    }
}
