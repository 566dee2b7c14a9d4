namespace Engine.Rendering;

/// <summary>The picture the player sees, in pixels; its origin is bottom left. Tests and hidden windows have one too.</summary>
public static class Screen
{
    static string? wantedFile;

    public static int Width { get; private set; } = 1280;

    public static int Height { get; private set; } = 720;

    public static Vector2 Size => new(Width, Height);

    public static bool IsUpright => Height > Width;

    /// <summary>It doesn't go dark, however long nobody touches a key.</summary>
    public static bool StaysAwake { get; set; }

    /// <summary>Saves the next picture as a PNG file. Without a window there is none.</summary>
    public static void Capture(string file) => wantedFile = file;

    public static void Resize(int width, int height) => (Width, Height) = (Math.Max(1, width), Math.Max(1, height));

    internal static string? TakeWantedFile()
    {
        var file = wantedFile;
        wantedFile = null;
        return file;
    }
}
