using System.Collections.Concurrent;
using System.Diagnostics;
using App.Core;

namespace Views;

/// <summary>
/// Plays all views in several processes, each with a window of its own. One that is free is told the name of the next view, so
/// none waits for the others, and the log of a view stays in one piece.
/// </summary>
static class Repertoire
{
    /// <summary>Asks this program to play the views whose names it reads from its input.</summary>
    public const string OnDemand = "--on-demand";

    /// <summary>As many as the script that started this found room for.</summary>
    static readonly int theatres = int.TryParse(Environment.GetEnvironmentVariable("LOOK_AT_ONCE"), out var count) ? count : 1;

    public static int Play(IEnumerable<View> views, string folder)
    {
        // Whoever gets the last view holds up all: those of the city take longest, so they come first.
        var waiting = new ConcurrentQueue<View>(views.OrderByDescending(view => view.Scene == SceneNames.GameScene));
        var (count, failed) = (waiting.Count, 0);
        Parallel.For(0, theatres, new ParallelOptions { MaxDegreeOfParallelism = theatres }, _ =>
        {
            while (!waiting.IsEmpty)
                Interlocked.Add(ref failed, PlayNext(waiting, folder));
        });
        Console.WriteLine($"{count - failed} passed, {failed} failed");
        return failed == 0 ? 0 : 1;
    }

    /// <summary>Until there are no more, or one of them brings the process down with it. Answers how many failed.</summary>
    static int PlayNext(ConcurrentQueue<View> waiting, string folder)
    {
        var failed = 0;
        using var theatre = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [OnDemand, folder])
        {
            RedirectStandardInput = true, RedirectStandardOutput = true,
        })!;
        while (waiting.TryDequeue(out var view))
        {
            theatre.StandardInput.WriteLine(view.Name);
            var (told, isGone) = (new List<string>(), false);
            while (told.LastOrDefault() is not { } last || !Theatre.IsVerdict(last))
            {
                var line = theatre.StandardOutput.ReadLine();
                isGone = line is null;
                told.Add(line ?? $"{Theatre.Failed}: its process broke off");
            }
            Console.WriteLine(string.Join('\n', told));
            if (told[^1] == Theatre.Passed)
                continue;
            failed++;
            if (isGone)
                return failed;
        }
        theatre.StandardInput.Close();
        theatre.WaitForExit();
        return failed;
    }
}
