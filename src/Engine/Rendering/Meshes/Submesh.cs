namespace Engine.Rendering;

/// <summary>A run of indices that is drawn with a material of its own.</summary>
public readonly record struct Submesh(int Start, int Count);
