using System.Diagnostics;
using Platform.Drawing;
using Platform.Graphics;
using Platform.Inputs;
using Raylib_cs;
using SkiaSharp;

namespace Platform;

/// <summary>
/// The window in which the game is played, and the loop that keeps it going. One for a whole run of the program: meshes and
/// textures remember their copies on its graphics card.
/// </summary>
public sealed class GameWindow : IDisposable
{
    /// <summary>In milliseconds. Steps are much shorter, except while scenes change.</summary>
    const double LongStep = 16;

    /// <summary>Milliseconds to wait for another size of the window.</summary>
    const int MostToResize = 1000;

    /// <summary>Pixels, and seconds, for what has to be said without the game's own letters.</summary>
    const int LargestLetters = 30, SecondsToRead = 20;

    /// <summary>Share of the screen that the first window may take.</summary>
    const float MostOfScreen = 0.9f;

    static bool opened;

    readonly WorldPainter painter;
    readonly FramePace pace = new();
    readonly LostPictures lost = new();

    /// <summary>
    /// The first pictures take longer than others and lack what is still on its way to the card. The window appears with the first
    /// whole one.
    /// </summary>
    bool waitsForPicture;

    /// <summary>A picture is finished or nearly so, and not on the screen yet.</summary>
    bool hasPicture;

    /// <param name="hidden">For pictures and measurements: the same drawing without anything on the screen.</param>
    public GameWindow(string title, int width = 1280, int height = 720, bool hidden = false)
    {
        if (opened)
            throw new InvalidOperationException("The program has had its window.");
        opened = true;
        DriverThread.Request();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        // Minimised it would wait in the middle of a frame, and its sounds would go on.
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.HiddenWindow | ConfigFlags.AlwaysRunWindow);
        NoPicture.TellWhile(() => Raylib.InitWindow(width, height, title));
        // Escape belongs to the game's menus.
        Raylib.SetExitKey(KeyboardKey.Null);
        waitsForPicture = !hidden;
        if (!hidden)
            FitScreen(width, height);
        FollowSize();
        if (GlDriver.DrawsInSoftware)
        {
            (QualitySettings.HasGraphicsCard, QualitySettings.Level) = (false, QualityLevel.Low);
            DriverMemory.Keep();
        }
        painter = new();
        DressRehearsal.Hold(painter);
        Input.Source = new WindowInput();
    }

    /// <summary>Until the player or the game ends it. Answers false when nothing comes into the picture any more.</summary>
    public bool Run()
    {
        while (!Raylib.WindowShouldClose() && !Loop.IsOver && !lost.AreTooMany)
        {
            pace.MostPerSecond = QualitySettings.TargetFrameRate;
            if (Raylib.IsKeyPressed(KeyboardKey.F11))
                Raylib.ToggleBorderlessWindowed();
            MakeWay();
            Wakefulness.Keep();
            try
            {
                Frame(pace.LastFrame);
                lost.Forget();
            }
            catch (Exception fault)
            {
                lost.Add(fault);
                pace.Wait();
            }
        }
        return !lost.AreTooMany;
    }

    /// <summary>For when the game can't draw its own letters any more. Stays until the player closes the window, or for a while.</summary>
    public void Say(string words)
    {
        Log.Error(words);
        Appear();
        Raylib.EnableCursor();
        for (var end = Raylib.GetTime() + SecondsToRead; Raylib.GetTime() < end && !Raylib.WindowShouldClose() && !Loop.IsOver;)
        {
            var (width, height) = (Raylib.GetScreenWidth(), Raylib.GetScreenHeight());
            var size = Math.Min(LargestLetters, LargestLetters * width / Raylib.MeasureText(words + "  ", LargestLetters));
            Raylib.BeginDrawing();
            Raylib.ClearBackground(Raylib_cs.Color.Black);
            Raylib.DrawText(words, (width - Raylib.MeasureText(words, size)) / 2, height / 2, size, Raylib_cs.Color.White);
            pace.Show();
        }
    }

    /// <summary>
    /// One step of the game and its picture. Where the processor draws, other cores do so during the next step, and the picture is
    /// shown after it.
    /// </summary>
    public void Frame(float realDelta)
    {
        FollowSize();
        var start = Stopwatch.GetTimestamp();
        Loop.Frame(realDelta);
        var isLate = Stopwatch.GetElapsedTime(start).TotalMilliseconds > LongStep;
        Show();
        Paint(isLate);
        if (!GlDriver.DrawsInSoftware)
            Show();
    }

    /// <summary>The world as the last step left it.</summary>
    public void Draw()
    {
        Paint(isLate: false);
        Show();
    }

    void Paint(bool isLate)
    {
        Raylib.BeginDrawing();
        painter.Draw(isLate);
        if (Screen.TakeWantedFile() is { } file)
            TrySave(Read(), file);
        hasPicture = true;
    }

    void Show()
    {
        if (!hasPicture)
            return;
        hasPicture = false;
        pace.Show();
        if (waitsForPicture && RenderStatistics.Unready == 0)
            Appear();
    }

    /// <summary>Draws once more and answers the picture, interface included; rows run from the top down.</summary>
    public Texture Capture()
    {
        // Read before it is shown: what the card keeps afterwards is up to its driver.
        Raylib.BeginDrawing();
        painter.Draw();
        var picture = Read();
        pace.Show();
        return picture;
    }

    /// <summary>As if the player pulled at its corner. The system takes a moment for it, and may not have the room.</summary>
    public void Resize(int width, int height)
    {
        Raylib.SetWindowSize(width, height);
        SpinWait.SpinUntil(() =>
        {
            Raylib.PollInputEvents();
            return (Raylib.GetRenderWidth(), Raylib.GetRenderHeight()) == (width, height);
        }, MostToResize);
        FollowSize();
    }

    public void Dispose()
    {
        Input.Source = null;
        RenderTexture.ReadBack = null;
        Raylib.CloseWindow();
    }

    void Appear()
    {
        waitsForPicture = false;
        Raylib.ClearWindowState(ConfigFlags.HiddenWindow);
    }

    /// <summary>
    /// On the full screen the window lies above all others, panels included, but only while somebody plays. Other systems hide their
    /// panels by themselves, and a window that gave way there would come to lie above the one that was chosen.
    /// </summary>
    static void MakeWay()
    {
        var isOnTop = OperatingSystem.IsLinux() && Raylib.IsWindowState(ConfigFlags.BorderlessWindowMode) && Raylib.IsWindowFocused();
        if (isOnTop == Raylib.IsWindowState(ConfigFlags.TopmostWindow))
            return;
        if (isOnTop)
            Raylib.SetWindowState(ConfigFlags.TopmostWindow);
        else
            Raylib.ClearWindowState(ConfigFlags.TopmostWindow);
    }

    /// <summary>
    /// Smaller where it would stand over the edge of the screen, its frame and the system's bars included, and upright on one that is.
    /// </summary>
    static void FitScreen(int width, int height)
    {
        var monitor = Raylib.GetCurrentMonitor();
        var screen = new Vector2(Raylib.GetMonitorWidth(monitor), Raylib.GetMonitorHeight(monitor));
        var isUpright = screen.Y > screen.X;
        if (isUpright)
            (width, height) = (height, width);
        var room = screen * MostOfScreen / new Vector2(width, height);
        var scale = Math.Min(Math.Min(room.X, room.Y), 1);
        if (scale <= 0 || scale == 1 && !isUpright)
            return;
        var size = new Vector2(width, height) * scale;
        Raylib.SetWindowSize((int)size.X, (int)size.Y);
        var place = Raylib.GetMonitorPosition(monitor) + (screen - size) / 2;
        Raylib.SetWindowPosition((int)place.X, (int)place.Y);
    }

    static void FollowSize() => Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    static unsafe Texture Read()
    {
        var image = Raylib.LoadImageFromScreen();
        var pixels = new ReadOnlySpan<uint>(image.Data, image.Width * image.Height).ToArray();
        Raylib.UnloadImage(image);
        // While the window is being pulled larger or smaller the game may not know its size yet.
        return new(image.Width, image.Height, pixels);
    }

    static unsafe void TrySave(Texture picture, string path)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        try
        {
            using var file = File.Create(path);
            fixed (uint* pixels = picture.Pixels)
                using (var image = SKImage.FromPixelCopy(info, (nint)pixels))
                    image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        }
        catch (Exception problem) when (problem is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The picture could not be saved as '{path}': {problem.Message}");
        }
    }
}
