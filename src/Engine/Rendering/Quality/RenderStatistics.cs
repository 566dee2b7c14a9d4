namespace Engine.Rendering;

/// <summary>What the last picture took, all cameras and the sun's view together.</summary>
public static class RenderStatistics
{
    public static int DrawCalls { get; internal set; }

    public static int Triangles { get; internal set; }

    /// <summary>
    /// Pieces of the world that were in view but not ready for the card yet. Only behind a cover there are any.
    /// </summary>
    public static int Unready { get; internal set; }
}
