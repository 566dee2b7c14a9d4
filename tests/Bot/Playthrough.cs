using Content.Hud;

namespace Bots;

/// <summary>A while of the real game with a bot at the keys, faster than real time, and what went wrong in it.</summary>
public sealed class Playthrough
{
    const float Megabyte = 1 << 20;

    readonly LogRecorder log = new();
    readonly CityWatch watch = new();
    readonly StreetWatch? eyes;

    /// <param name="sightseeing">He harms nobody and looks whether the city keeps up appearances.</param>
    public Playthrough(int seed, bool sightseeing = false)
    {
        KeyMap.Apply();
        Chance.Seed(seed);
        SceneLoader.Load(SceneNames.GameScene);
        for (var frame = 0; frame < 10; frame++)
            Loop.Frame(Time.PhysicsStep);
        Bot = sightseeing ? new(seed, static () => [new Linger(), new Promenade(), new Linger(), new Flight()]) : new(seed);
        eyes = sightseeing ? new() : null;
    }

    public Bot Bot { get; }

    public IReadOnlyCollection<string> Faults => [.. log.Errors.Distinct(), .. watch.Faults, .. eyes?.Faults ?? []];

    /// <summary>What a sightseer had before his eyes.</summary>
    public string Company => eyes?.Company ?? "";

    /// <summary>What each frame of the last run took; the bot's own part isn't counted.</summary>
    public FrameLog Frames { get; } = new();

    /// <summary>What is held at the end of the last run, in megabytes.</summary>
    public float Memory { get; private set; }

    /// <summary>Counted in frames, for the game's own clock rests while a screen is open.</summary>
    public void Run(float seconds)
    {
        Frames.Clear();
        for (var frame = 0; frame < seconds / Time.PhysicsStep; frame++)
        {
            Bot.Play();
            Frames.Begin();
            Loop.Frame(Time.PhysicsStep);
            Frames.End();
            watch.Look(Bot);
            eyes?.Look();
        }
        Memory = GC.GetTotalMemory(forceFullCollection: true) / Megabyte;
    }
}
