/*
 * Compares the mean frame time before and after each AIVehicleSpawner has spawned its machine, and
 * returns the largest difference. Cost clears the spawner again, so that the next one starts from
 * a street without machines.
 */
using System.Diagnostics;
using App.Traffic;

namespace Benchmarks;

/// <summary>What an enemy mech and an enemy tank add to a frame while they hunt the hero: the dearer of the two.</summary>
static class WarMachineMilliseconds
{
    const int Frames = 500;

    [Benchmark("war_machine_milliseconds")]
    static double Value()
    {
        Preferences.DeleteAll();
        SceneLoader.Load(SceneNames.GameScene);
        // Changing traffic and crowds would blur the difference, and a hero who died would end the
        // hunt.
        World.Find<VehicleSpawner>()!.Enabled = World.Find<HumanSpawner>()!.Enabled = false;
        World.FindByTag(Tags.Player)!.Find<Health>()!.maxHealth = 1e7f;
        // Warms up the scene; the result is dropped.
        Mean();
        return World.FindAll<AIVehicleSpawner>().Max(Cost);
    }

    static double Cost(AIVehicleSpawner spawner)
    {
        var without = Mean();
        spawner.SpawnRandomAI();
        // Leaves the spawning and the first frames of the hunt out of the figure.
        Mean();
        var with = Mean();
        spawner.DespawnAll();
        Console.WriteLine($"  {spawner.GetType().Name}: {without:0.00} ms without, {with:0.00} ms with");
        return with - without;
    }

    static double Mean()
    {
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < Frames; frame++)
            Loop.Frame(Time.PhysicsStep);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
