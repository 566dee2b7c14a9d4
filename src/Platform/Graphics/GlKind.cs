namespace Platform.Graphics;

/// <summary>What can be made and freed on the graphics card.</summary>
internal enum GlKind
{
    Buffer,
    VertexArray,
    Texture,
    Framebuffer,
    Renderbuffer,
}
