using Platform;

namespace Benchmarks;

/// <summary>A program can open one window; all benchmarks that draw do it here, at the lowest quality.</summary>
static class SharedWindow
{
    static GameWindow? window;

    public static GameWindow Open()
    {
        // As in the game: no picture is to wait for paint.
        Texture.PaintsAhead = true;
        window ??= new("Benchmark", hidden: true);
        QualitySettings.Level = QualityLevel.Low;
        return window;
    }

    /// <summary>As behind the loading screen: until all that is near has been prepared.</summary>
    public static void WaitBehindCover()
    {
        var cover = World.Place(new SceneObject("Cover") { Components = { new Canvas { coversWorld = true } } });
        for (var picture = 0; picture < 5 || RenderStatistics.Unready > 0; picture++)
            window!.Frame(Time.PhysicsStep);
        cover.DestroyNow();
        window!.Frame(Time.PhysicsStep);
    }
}
