using Content.Hud;

namespace Bots;

/// <summary>A while of the real game with a bot at the keys, faster than real time, and what went wrong in it.</summary>
public sealed class Playthrough : IDisposable
{
    /// <summary>A minute.</summary>
    const int FramesBetweenWeighings = 3000;

    const int Weighings = 3;

    /// <summary>Frames that he may be away at the end.</summary>
    const int LongestVisit = 30_000;

    /// <summary>Frames in which the city gets the cars and people of another quality.</summary>
    const int Refit = 6000;

    /// <summary>Frames until the streets are full.</summary>
    const int Settling = 1500;

    readonly LogRecorder log = new(LogLevel.Warning);
    readonly CityWatch watch = new();
    readonly StreetWatch eyes = new();
    readonly bool isSightseeing;
    readonly int quality;
    int settled;

    /// <param name="sightseeing">He harms nobody and looks whether the city keeps up appearances.</param>
    /// <param name="pastimes">All that he does; else a bit of everything.</param>
    public Playthrough(int seed, bool sightseeing = false, Func<Pastime[]>? pastimes = null)
    {
        isSightseeing = sightseeing;
        Time.IsScripted = true;
        KeyMap.Apply();
        Chance.Seed(seed);
        SceneLoader.Load(SceneNames.GameScene);
        for (var frame = 0; frame < 10; frame++)
            Loop.Frame(Time.PhysicsStep);
        quality = World.Find<SaveEntities>()!.SettingsSave.graphicQuality;
        Bot = sightseeing ? new(seed, static () => [new Linger(), new Promenade(), new Linger(), new Flight()]) : new(seed, pastimes);
    }

    public Bot Bot { get; }

    static bool IsInCity => SceneLoader.ActiveScene.Name == SceneNames.GameScene;

    public IReadOnlyCollection<string> Faults =>
        [.. log.Errors.Concat(log.Warnings).Distinct(), .. Bot.Complaints, .. watch.Faults, .. eyes.Tricks,
            .. isSightseeing ? eyes.Faults : []];

    /// <summary>What looked wrong to somebody who turned the streets upside down himself.</summary>
    public IEnumerable<string> Oddities => isSightseeing ? [] : eyes.Faults;

    /// <summary>How many were out, and how many of them he had before his eyes.</summary>
    public string Company => $"{watch.Crowd} at most; {eyes.Company}";

    /// <summary>What each frame of the last run took; the bot's own part isn't counted.</summary>
    public FrameLog Frames { get; } = new();

    /// <summary>What was held in the city in the last minutes of the last run, in megabytes: the least of them.</summary>
    public float Memory { get; private set; }

    public void Dispose() => log.Dispose();

    /// <summary>Counted in frames, for the game's own clock rests while a screen is open.</summary>
    public void Run(float seconds)
    {
        Frames.Clear();
        var frames = (int)(seconds / Time.PhysicsStep);
        Memory = float.MaxValue;
        // Memory is compared in the city: he may have to come back first.
        for (var frame = 1; frame <= frames || Memory == float.MaxValue && frame <= frames + LongestVisit; frame++)
        {
            if (frame > frames - Weighings * FramesBetweenWeighings - Refit)
                KeepQuality();
            Bot.Play();
            // Only the bot and who watches him leave garbage; the game needn't ask what it was.
            DeviceMemory.IsShort();
            Frames.Begin();
            Loop.Frame(Time.PhysicsStep);
            Frames.End();
            watch.Look(Bot);
            if (Bot.IsAway || Bot.HasTravelled || !IsInCity)
                eyes.Forget();
            else
                eyes.Look();
            // Whoever has just come home finds half of the cars.
            settled = IsInCity ? settled + 1 : 0;
            if (settled > Settling && frame > frames - Weighings * FramesBetweenWeighings
                && (frame % FramesBetweenWeighings == 0 || frame >= frames && Memory == float.MaxValue))
                Memory = MathF.Min(Memory, Scales.Weigh());
        }
    }

    /// <summary>Cars that can be dented weigh more: he ends with those with which he began, whatever he has tried.</summary>
    void KeepQuality()
    {
        if (World.Find<SaveEntities>().OrNull()?.SettingsSave is not { } settings || settings.graphicQuality == quality)
            return;
        settings.graphicQuality = quality;
        settings.Save();
        ServiceLocator.SendMessage(MessageID.Game.QuealitySettingsChanged, this, quality);
    }
}
