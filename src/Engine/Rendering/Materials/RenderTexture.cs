namespace Engine.Rendering;

/// <summary>A picture that a camera draws into. It can be used wherever a texture can.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height)
{
    /// <summary>
    /// Copies what was drawn last into <see cref="Texture.Pixels"/>. Without a window nothing was, and they stay clear.
    /// </summary>
    public uint[] Read()
    {
        ReadBack?.Invoke(this);
        return Pixels;
    }

    /// <summary>Set by whoever draws.</summary>
    internal static Action<RenderTexture>? ReadBack { get; set; }
}
