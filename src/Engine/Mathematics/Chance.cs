namespace Engine.Mathematics;

/// <summary>The game's one source of luck. The same seed gives the same luck.</summary>
public static class Chance
{
    static Random source = new();

    /// <summary>0 to 1, both included.</summary>
    public static float Value => source.Next(1 << 24) / (float)((1 << 24) - 1);

    public static void Seed(int seed) => source = new Random(seed);

    /// <summary>Does something with luck of its own: what comes afterwards is as if it had not happened.</summary>
    public static void Aside(int seed, Action work)
    {
        var present = source;
        source = new(seed);
        try
        {
            work();
        }
        finally
        {
            source = present;
        }
    }

    /// <summary>The upper end is not included; an empty range gives its start.</summary>
    public static int Range(int from, int end) => end > from ? source.Next(from, end) : from;

    /// <summary>Both ends are included.</summary>
    public static float Range(float from, float to) => from + (to - from) * Value;

    public static bool OneIn(int many) => Range(0, many) == 0;

    public static T Of<T>(IReadOnlyList<T> choices) => choices[Range(0, choices.Count)];

    public static Vector3 OnSphere()
    {
        var height = Range(-1f, 1f);
        var angle = Range(0f, MathF.Tau);
        var ring = MathF.Sqrt(1 - height * height);
        return new Vector3(MathF.Cos(angle) * ring, height, MathF.Sin(angle) * ring);
    }

    public static Vector3 InsideSphere() => OnSphere() * MathF.Cbrt(Value);
}
