namespace Engine.Ui;

/// <summary>
/// Where a piece lies in the atlas, in pixels from its top left corner, and how far the piece's own origin lies from its
/// top left corner (y down, as pictures are stored).
/// </summary>
public readonly record struct AtlasSpot(int X, int Y, int Width, int Height, int Left, int Top);
