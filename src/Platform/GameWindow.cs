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
        while (!Raylib.WindowShouldClose())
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
        Raylib.EndDrawing();
    }

    /// <summary>The last picture, interface included; rows run from the top down.</summary>
    public unsafe Texture Capture()
    {
        var image = Raylib.LoadImageFromScreen();
        var pixels = new ReadOnlySpan<uint>(image.Data, image.Width * image.Height).ToArray();
        var picture = new Texture(image.Width, image.Height, pixels);
        Raylib.UnloadImage(image);
        return picture;
    }

    public unsafe void Capture(string path)
    {
        var picture = Capture();
        fixed (uint* pixels = picture.Pixels)
        {
            using var image = SKImage.FromPixelCopy(
                new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, SKAlphaType.Opaque), (nint)pixels);
            using var file = File.Create(path);
            image.Encode(SKEncodedImageFormat.Png, 100).SaveTo(file);
        }
    }

    public void Dispose()
    {
        Input.Source = null;
        RenderTexture.ReadBack = null;
        Raylib.CloseWindow();
    }

    static void FollowSize() => Screen.Resize(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
}
