namespace Engine.Rendering;

/// <summary>What one renderer changes about its shared materials, without a copy of them.</summary>
public sealed class MaterialOverrides
{
    /// <summary>Multiplied with the material's colour; its alpha fades the whole renderer.</summary>
    public Color color = Color.White;

    /// <summary>Replaces the material's cutoff.</summary>
    public float? cutoff;

    public Vector2? textureOffset;

    public float? glow;
}
