namespace Engine.Rendering;

/// <summary>Neighbours inside a merged block, so that only those in view need to be drawn.</summary>
/// <param name="Start">Of their indices in the block.</param>
internal readonly record struct StaticPiece(int Start, int Count, Bounds Bounds);
