using Content.Hud;

namespace Bots;

/// <summary>A while of the real game with a bot at the keys, faster than real time, and what went wrong in it.</summary>
public sealed class Playthrough
{
    const float Megabyte = 1 << 20;

    readonly LogRecorder log = new();
    readonly CityWatch watch = new();

    public Playthrough(int seed)
    {
        KeyMap.Apply();
        Chance.Seed(seed);
        SceneLoader.Load(SceneNames.GameScene);
        for (var frame = 0; frame < 10; frame++)
            Loop.Frame(Time.PhysicsStep);
        Bot = new(seed);
    }

    public Bot Bot { get; }

    public IReadOnlyCollection<string> Faults => [.. log.Errors.Distinct(), .. watch.Faults];

    /// <summary>What is held at the end of the last run, in megabytes.</summary>
    public float Memory { get; private set; }

    /// <summary>Counted in frames, for the game's own clock rests while a screen is open.</summary>
    public void Run(float seconds)
    {
        for (var frame = 0; frame < seconds / Time.PhysicsStep; frame++)
        {
            Bot.Play();
            Loop.Frame(Time.PhysicsStep);
            watch.Look(Bot);
        }
        Memory = GC.GetTotalMemory(forceFullCollection: true) / Megabyte;
    }
}
