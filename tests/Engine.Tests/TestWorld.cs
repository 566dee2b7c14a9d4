/*
 * Gives a test a reset world with scripted time and a fixed seed, and moves it on frame by frame.
 * World, Time and Chance are static and shared by the tests, which is why these may not run in
 * parallel.
 */
using System.Runtime.CompilerServices;

[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Engine.Tests;

/// <summary>A fresh world that a test moves on by hand, one physics step a frame.</summary>
public sealed class TestWorld : IDisposable
{
    public TestWorld()
    {
        World.Reset();
        Time.IsScripted = true;
        Chance.Seed(1);
    }

    public LogRecorder Log { get; } = new();

    public void Frames(int count = 1)
    {
        for (var i = 0; i < count; i++)
            Loop.Frame(Time.PhysicsStep);
    }

    /// <summary>
    /// Rounded, as a quotient just below a whole number would otherwise lose a frame.
    /// </summary>
    public void Seconds(float seconds) => Frames((int)MathF.Round(seconds / Time.PhysicsStep));

    public void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string awaited = "") =>
        Patience.Play(condition, () => Frames(), awaited);

    public void Dispose()
    {
        Log.Dispose();
        World.Reset();
    }
}
