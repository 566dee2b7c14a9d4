using System.Collections.Concurrent;
using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>
/// Something on the graphics card that lives as long as somebody holds this. The driver may only be called by the thread that
/// draws, so what the collector finds waits until the next picture.
/// </summary>
internal sealed unsafe class GlObject
{
    static readonly ConcurrentQueue<GlObject> lost = new();

    readonly GlKind kind;

    public GlObject(GlKind kind)
    {
        this.kind = kind;
        uint id;
        (kind switch
        {
            GlKind.Buffer => GL.GenBuffers,
            GlKind.VertexArray => GL.GenVertexArrays,
            GlKind.Texture => GL.GenTextures,
            GlKind.Framebuffer => GL.GenFramebuffers,
            _ => GL.GenRenderbuffers,
        })(1, &id);
        Id = id;
        Living++;
    }

    ~GlObject() => lost.Enqueue(this);

    /// <summary>How many are on the card, of all kinds.</summary>
    public static int Living { get; private set; }

    public uint Id { get; }

    public static void FreeLost()
    {
        while (lost.TryDequeue(out var found))
            found.Free();
    }

    public static implicit operator uint(GlObject self) => self.Id;

    /// <summary>For whoever knows that nobody else holds it, and cannot wait for the collector.</summary>
    public void Free()
    {
        // Its number may belong to another one soon.
        GC.SuppressFinalize(this);
        var id = Id;
        Living--;
        (kind switch
        {
            GlKind.Buffer => GL.DeleteBuffers,
            GlKind.VertexArray => GL.DeleteVertexArrays,
            GlKind.Texture => GL.DeleteTextures,
            GlKind.Framebuffer => GL.DeleteFramebuffers,
            _ => GL.DeleteRenderbuffers,
        })(1, &id);
    }
}
