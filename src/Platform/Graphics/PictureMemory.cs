using System.Runtime.InteropServices;
using static Platform.Graphics.GlDriver;

namespace Platform.Graphics;

/// <summary>
/// Holds what is written anew for every picture: poses, bones, the corners of particles. A graphics card is sent it. Where the processor
/// draws, it reads what the game wrote; handed over call by call, so much would make the game wait for the driver's thread.
/// </summary>
internal sealed unsafe class PictureMemory
{
    /// <summary>In bytes: how much a shader may read of one skeleton, though few have so many bones.</summary>
    public const int Skeleton = 192 * 16;

    /// <summary>In bytes. Every driver takes skeletons that begin at a multiple.</summary>
    const int Step = 256;

    /// <summary>One may still be drawn while the game writes the next.</summary>
    const int Pictures = 2;

    const uint Writing = 2, Lasting = 0x40, Coherent = 0x80;

    GlObject buffer = null!;
    byte[] copy = [];
    byte* shared;
    int capacity = 1 << 19, begin, used, sent;

    public PictureMemory() => Reserve();

    /// <summary>Of the picture that is being drawn. What was written for another is gone.</summary>
    public int Picture { get; private set; }

    public void BeginPicture()
    {
        Picture++;
        begin = used = sent = shared is null ? 0 : Picture % Pictures * capacity;
        if (shared is null)
            Empty();
    }

    /// <summary>Room for something that is written at once and sent before it is drawn.</summary>
    public Span<T> Take<T>(int count, out PicturePlace place) where T : unmanaged
    {
        var size = count * sizeof(T);
        if (used + size + Skeleton > begin + capacity)
            Grow(size);
        place = new(buffer, used);
        var room = shared is null ? copy.AsSpan(used, size) : new Span<byte>(shared + used, size);
        used = (used + size + Step - 1) / Step * Step;
        return MemoryMarshal.Cast<byte, T>(room);
    }

    /// <summary>All that was written since the last time.</summary>
    public void Send()
    {
        if (shared is null && used > sent)
        {
            GL.BindBuffer(ArrayBuffer, buffer);
            fixed (byte* first = copy)
                GL.BufferSubData(ArrayBuffer, sent, used - sent, first + sent);
        }
        sent = used;
    }

    /// <summary>The old buffer lives on until this picture is drawn.</summary>
    void Grow(int size)
    {
        Send();
        capacity = (capacity + size + Skeleton) * 2;
        Reserve();
        begin = used = sent = 0;
    }

    void Reserve()
    {
        buffer = new(GlKind.Buffer);
        shared = null;
        GL.BindBuffer(ArrayBuffer, buffer);
        if (DrawsInSoftware && GL.BufferStorage != null)
        {
            GL.BufferStorage(ArrayBuffer, capacity * Pictures, null, Writing | Lasting | Coherent);
            shared = (byte*)GL.MapBufferRange(ArrayBuffer, 0, capacity * Pictures, Writing | Lasting | Coherent);
        }
        if (shared is not null)
            return;
        copy = new byte[capacity];
        Empty();
    }

    void Empty()
    {
        GL.BindBuffer(ArrayBuffer, buffer);
        GL.BufferData(ArrayBuffer, capacity, null, StreamDraw);
    }
}
