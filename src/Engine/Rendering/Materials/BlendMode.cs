namespace Engine.Rendering;

/// <summary>How a surface mixes with what is behind it.</summary>
public enum BlendMode
{
    Opaque,

    /// <summary>Covers by its alpha.</summary>
    Transparent,

    /// <summary>Adds its light: fire, sparks, beams.</summary>
    Additive,
}
