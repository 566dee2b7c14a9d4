using System.Diagnostics;

namespace Engine.Tests.Storage;

/// <summary>
/// This test assembly started as a program of its own, which does nothing but save: over and over, all values the same
/// number. It exists to be killed.
/// </summary>
static class SavingProcess
{
    public const int Values = 2000;

    static void Main(string[] arguments)
    {
        for (var round = 1; ; round++)
        {
            using var store = new PreferencesStore(arguments[0]);
            for (var value = 0; value < Values; value++)
                store.Set($"value {value}", round);
        }
    }

    public static Process Start(string file) =>
        Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [typeof(SavingProcess).Assembly.Location, file]))!;
}
