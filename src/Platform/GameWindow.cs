using Platform.Drawing;
using Platform.Graphics;
using Platform.Inputs;
using Raylib_cs;
using SkiaSharp;

namespace Platform;

/// <summary>The window in which the game is played, and the loop that keeps it going.</summary>
public sealed class GameWindow : IDisposable
{
    readonly WorldPainter painter;

    /// <param name="hidden">For pictures and measurements: the same drawing without anything on the screen.</param>
    public GameWindow(string title, int width = 1280, int height = 720, bool hidden = false)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetConfigFlags(ConfigFlags.ResizableWindow | (hidden ? ConfigFlags.HiddenWindow : 0));
        Raylib.InitWindow(width, height, title);
        if (!Raylib.IsWindowReady())
            throw new InvalidOperationException("No window could be opened: there is no screen, or its driver knows no OpenGL 3.3.");
        // Escape belongs to the game's menus.
        Raylib.SetExitKey(KeyboardKey.Null);
        FollowSize();
        if (GlDriver.DrawsInSoftware)
            QualitySettings.Level = QualityLevel.Low;
        painter = new();
        Input.Source = new WindowInput();
    }

    public void Run()
    {
        while (!Raylib.WindowShouldClose() && !Loop.IsOver)
        {
            Raylib.SetTargetFPS(QualitySettings.TargetFrameRate);
            if (Raylib.IsKeyPressed(KeyboardKey.F11))
                Raylib.ToggleBorderlessWindowed();
            Frame(Raylib.GetFrameTime());
        }
    }

    /// <summary>One step of the game and its picture.</summary>
    public void Frame(float realDelta)
    {
        FollowSize();
        Loop.Frame(realDelta);
        Draw();
    }

    /// <summary>The world as the last step left it.</summary>
    public void Draw()
    {
        Raylib.BeginDrawing();
        painter.Draw();
        if (Screen.TakeWantedFile() is { } file)
            Save(Read(), file);
        Raylib.EndDrawing();
    }

    /// <summary>Draws once more and answers the picture, interface included; rows run from the top down.</summary>
    public Texture Capture()
    {
        // Read before it is shown: what the card keeps afterwards is up to its driver.
        Raylib.BeginDrawing();
        painter.Draw();
        var picture = Read();
        Raylib.EndDrawing();
        return picture;
    }

    public void Dispose()
    {
        Input.Source = null;
        RenderTexture.ReadBack = null;
        Raylib.CloseWindow();
    }

    static void FollowSize() => Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());

    static unsafe Texture Read()
    {
        var image = Raylib.LoadImageFromScreen();
        var pixels = new ReadOnlySpan<uint>(image.Data, image.Width * image.Height).ToArray();
        Raylib.UnloadImage(image);
        return new(Screen.Width, Screen.Height, pixels);
    }

    static unsafe void Save(Texture picture, string path)
    {
        fixed (uint* pixels = picture.Pixels)
        {
            var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
            using var image = SKImage.FromPixelCopy(info, (nint)pixels);
            using var file = File.Create(path);
            image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        }
    }
}
