using App.Util;
using Bots;
using Platform;

namespace Benchmarks;

/// <summary>
/// Whole frames of the real game without a graphics card, as a player has them: the city's life at its fullest, physics and the picture,
/// while he runs down the avenue and looks about.
/// </summary>
static class PlayedFrames
{
    /// <summary>Until the streets are full.</summary>
    const int SecondsBefore = 45;

    static readonly float seconds = float.Parse(Environment.GetEnvironmentVariable("SECONDS_EACH") ?? "60");

    [Benchmark("lowest_quality_pictures_in_worst_second")]
    static double Lowest()
    {
        QualityChoice.Make((int)GraphicsQuality.Low);
        return WorstSecond();
    }

    /// <summary>What a player has who never opened the options.</summary>
    [Benchmark("first_start_pictures_in_worst_second")]
    static double FirstStart()
    {
        Preferences.DeleteAll();
        return WorstSecond();
    }

    static double WorstSecond()
    {
        var window = SharedWindow.Open();
        SceneLoader.Load(SceneNames.GameScene);
        Loop.Frame(Time.PhysicsStep);
        var bot = new Bot(1, static () => [new Linger(), new Promenade()]);
        bot.Travel(StreetCorners.All.First(static corner => corner.Name == "Avenue").Place);
        for (var frame = 0; frame < SecondsBefore / Time.PhysicsStep; frame++)
            Loop.Frame(Time.PhysicsStep);
        Console.WriteLine($"  {CityLifeMilliseconds.Count(Tags.Enemy)} people, {CityLifeMilliseconds.Count(Tags.Vehicle)} vehicles, "
            + $"shadows for {QualitySettings.ShadowDistance} m");
        return Play(window, bot).PrintedWorstSecond();
    }

    static PictureLog Play(GameWindow window, Bot bot)
    {
        SharedWindow.WaitBehindCover();
        var log = new PictureLog();
        for (var last = Time.PhysicsStep; log.Seconds < seconds; last = log.Add())
        {
            bot.Play();
            window.Frame(last);
        }
        return log;
    }
}
