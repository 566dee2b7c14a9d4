/*
 * Starts the built desktop program as a process of its own with a display that doesn't exist, and
 * expects a readable message and exit code 1. Its home and data folders point to a temporary
 * directory, which is deleted afterwards.
 */
using System.Diagnostics;

namespace Game.Tests.Boot;

public sealed class NoScreenTests : IDisposable
{
    readonly string home = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(home, recursive: true);

    [Fact]
    public void Whoever_has_no_screen_reads_why_the_game_ends()
    {
        // The others always have one.
        if (!OperatingSystem.IsLinux())
            return;
        // Swaps the project's part of the path and keeps the rest, so the desktop program must be
        // built with the same configuration and framework as the tests.
        var game = AppContext.BaseDirectory.Replace("tests/Game.Tests", "src/Desktop") + "Desktop.dll";
        var start = new ProcessStartInfo("dotnet", [game]) { RedirectStandardError = true };
        foreach (var (name, value) in new[] { ("DISPLAY", ":no-such"), ("HOME", home), ("XDG_DATA_HOME", home), ("XDG_CACHE_HOME", home) })
            start.Environment[name] = value;

        using var program = Process.Start(start)!;
        // A game that hangs would keep its error stream open, and the reading below would never
        // end.
        if (!program.WaitForExit(TimeSpan.FromMinutes(1)))
            program.Kill();

        Assert.Contains("The game can't show its picture", program.StandardError.ReadToEnd());
        Assert.Equal(1, program.ExitCode);
    }
}
