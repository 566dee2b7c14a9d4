namespace Engine.Rendering;

/// <summary>
/// Where a triangle faces. Most walls run along the streets, so that whole groups turn their back to the camera. In an order in which
/// those seen together mostly are neighbours.
/// </summary>
internal enum Facing
{
    Down,
    West,
    South,

    /// <summary>Anything aslant.</summary>
    Other,
    East,
    North,
    Up,
}
