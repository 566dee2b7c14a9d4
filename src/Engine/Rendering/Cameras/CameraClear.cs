namespace Engine.Rendering;

/// <summary>What stands behind everything a camera draws.</summary>
public enum CameraClear
{
    Sky,
    Color,

    /// <summary>The picture of the cameras before it; only their depth is forgotten.</summary>
    Depth,
    Nothing,
}
