using App.Core;
using Content;
using Content.Hud;
using Platform;

namespace Views;

/// <summary>One window in which views are played, each in a fresh world.</summary>
public sealed class Theatre : IDisposable
{
    /// <summary>The last line about a view begins with one of these.</summary>
    public const string Passed = "  passed";
    public const string Failed = "  FAILED";

    readonly GameWindow window;

    readonly bool isWatched = !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("LOOK_WATCHED"));

    public Theatre()
    {
        AudioClip.AreOnDemand = !isWatched;
        GameContent.Register();
        GameContent.KeepWhatTakesLong(Path.Combine(AppContext.BaseDirectory, "kept"));
        window = new GameWindow("View", hidden: !isWatched);
        // Pictures show the game at its best, however long this machine takes for them.
        QualitySettings.HasGraphicsCard = true;
    }

    public static bool IsVerdict(string line) => line == Passed || line.StartsWith(Failed);

    /// <summary>Answers whether nothing went wrong.</summary>
    public bool Play(View view, PictureFolder pictures)
    {
        Console.WriteLine($"{view.Name}:");
        using var log = new LogRecorder();
        try
        {
            GameRun.Begin();
            Time.IsScripted = true;
            Clock.Source = new DayClock(view.Day);
            Preferences.DeleteAll();
            // The developers' console takes a key for itself.
            KeyMap.Apply();
            Chance.Seed(1);
            QualitySettings.Level = QualityLevel.High;
            (DeviceMemory.Size, DeviceMemory.IsShort) = (16_000, static () => false);
            window.Resize(1280, 720);
            var stage = new Stage(window, pictures, isWatched);
            Input.Source = stage.Hands;
            if (SceneLoader.Load(view.Scene) is not null)
                foreach (var step in view.Steps)
                    step(stage);
            // What goes wrong when all of it ends is its own fault, not the next one's.
            GameRun.Begin();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, view.Name);
        }
        var errors = log.Errors.Count();
        Console.WriteLine(errors == 0 ? Passed : $"{Failed} with {errors} errors");
        return errors == 0;
    }

    public void Dispose() => window.Dispose();
}
