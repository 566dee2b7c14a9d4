/*
 * Finds the methods marked with BenchmarkAttribute by reflection and runs them in order of their
 * type's name. Content is registered first, and each benchmark starts with an empty world and the
 * same seed, so that its result doesn't hang on which ones ran before.
 */
using System.Reflection;

namespace Benchmarks;

/// <summary>Runs the benchmarks whose names are given, or all; each prints lines "name: value".</summary>
static class Program
{
    static void Main(string[] wanted)
    {
        Resources.Register(Assembly.Load("Content"));
        foreach (var type in Assembly.GetExecutingAssembly().GetTypes().OrderBy(type => type.Name, StringComparer.Ordinal))
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.NonPublic | BindingFlags.Public))
                if (method.GetCustomAttribute<BenchmarkAttribute>() is { } benchmark
                    && (wanted.Length == 0 || wanted.Contains(benchmark.Name)))
                {
                    World.Reset();
                    Chance.Seed(1);
                    // Throws unless the method is without parameters and returns a double.
                    var value = method.CreateDelegate<Func<double>>()();
                    Console.WriteLine($"{benchmark.Name}: {value:0.###}");
                }
        World.Reset();
    }
}
