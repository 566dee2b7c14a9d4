using System.Diagnostics;
using Platform;

namespace Views;

/// <summary>
/// Plays one view: moves time on in even steps, so that every run gives the same pictures, and takes those pictures.
/// </summary>
public sealed class Stage(GameWindow window, PictureFolder pictures, bool isWatched)
{
    const float FrameTime = Time.PhysicsStep;

    /// <summary>Windows in which each picture is taken once more.</summary>
    static readonly int[][] otherSizes =
        [.. (Environment.GetEnvironmentVariable("LOOK_SIZES") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(size => size.Split('x').Select(int.Parse).ToArray())];

    public ScriptedInput Hands { get; } = new();

    public void Play(float seconds)
    {
        for (var frame = MathF.Round(seconds / FrameTime); frame > 0; frame--)
        {
            var start = Stopwatch.GetTimestamp();
            Loop.Frame(FrameTime);
            if (isWatched)
                Show(start);
        }
    }

    /// <summary>Draws now and then: the loading screen stays until the scene behind it has been drawn.</summary>
    public void PlayUntil(Func<bool> condition, string awaited)
    {
        const int FramesAPicture = 10;
        var frames = 0;
        Patience.Play(condition, () =>
        {
            Play(FrameTime);
            if (!isWatched && ++frames % FramesAPicture == 0)
                window.Draw();
        }, awaited);
    }

    public void Resize(int width, int height)
    {
        window.Resize(width, height);
        Play(FrameTime * 2);
    }

    public void TakePicture(string name)
    {
        SavePicture(name);
        var (width, height) = (Screen.Width, Screen.Height);
        foreach (var size in otherSizes)
        {
            Resize(size[0], size[1]);
            SavePicture($"{name}@{size[0]}x{size[1]}");
        }
        if (otherSizes.Length > 0)
            Resize(width, height);
    }

    public Texture Capture() => window.Capture();

    void SavePicture(string name)
    {
        // Drawing is most of the work here, so everything is drawn only once. Benchmarks measure its speed.
        var picture = Capture();
        foreach (var label in World.FindAll<Label>())
            if (label.text.Contains("\\n"))
                Log.Error($"A line break is shown as it is written: {label.text}");
        Console.WriteLine($"  {name}: {RenderStatistics.DrawCalls} draw calls, {RenderStatistics.Triangles:N0} triangles");
        pictures.Save(name, picture);
    }

    /// <summary>Its frames are shown at half their size, so the world is drawn no larger.</summary>
    public void TakeFilm(string name, int frames, float secondsBetween)
    {
        var film = new List<Texture>();
        var full = (QualitySettings.MostLines, QualitySettings.ShadowResolution);
        (QualitySettings.MostLines, QualitySettings.ShadowResolution) = (Screen.Height / 2, full.ShadowResolution / 2);
        for (var frame = 0; frame < frames; frame++)
        {
            if (frame > 0)
                Play(secondsBetween);
            film.Add(window.Capture());
        }
        (QualitySettings.MostLines, QualitySettings.ShadowResolution) = full;
        pictures.Save(name, [.. film]);
    }

    /// <summary>Draws the frame and keeps it for as long as it lasts in the game.</summary>
    void Show(long start)
    {
        window.Draw();
        var left = TimeSpan.FromSeconds(FrameTime) - Stopwatch.GetElapsedTime(start);
        if (left > TimeSpan.Zero)
            Thread.Sleep(left);
    }
}
