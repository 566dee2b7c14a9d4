namespace Engine.Rendering;

/// <summary>
/// Which bones carry a vertex. Two are enough for low-poly bodies and half the work of four: <paramref name="Blend"/> is the
/// share of the second bone, 0 to 1.
/// </summary>
public readonly record struct BoneWeight(int First, int Second = 0, float Blend = 0);
