namespace Engine.Rendering;

/// <summary>What the last picture took, all cameras and the sun's view together.</summary>
public static class RenderStatistics
{
    public static int DrawCalls { get; internal set; }

    public static int Triangles { get; internal set; }
}
