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
}
