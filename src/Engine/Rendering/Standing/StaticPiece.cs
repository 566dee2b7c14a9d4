namespace Engine.Rendering;

/// <summary>Neighbours inside a merged block, so that only those in view need to be drawn.</summary>
/// <param name="Start">Of their indices in the block.</param>
/// <param name="Sides">How the indices are shared out among the sides of the houses and things.</param>
internal readonly record struct StaticPiece(int Start, int Count, Bounds Bounds, SideCounts Sides = default);
