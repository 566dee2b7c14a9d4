namespace Engine.Rendering;

/// <summary>The renderers that are shown up to a distance from the camera, in metres.</summary>
public sealed class LodLevel
{
    public float until = float.MaxValue;

    public Renderer[] renderers = [];
}
