/*
 * Holds the table of native function pointers through which the renderer calls OpenGL.
 * GlDriver.Load fills it by laying a span of pointer-sized slots over the struct and writing one
 * address per public field, in declaration order, looked up as "gl" plus the field's name. So a
 * field's name must match the driver's exactly, and a field that is private or not pointer-sized
 * would shift the slots. Nothing checks the signatures: a wrong one compiles and corrupts the
 * call.
 */
namespace Platform.Graphics;

/// <summary>
/// The driver's functions that drawing the world needs, under their own names without the "gl", grouped by what they take.
/// </summary>
internal unsafe struct GlCalls
{
    public delegate* unmanaged<void> Finish, Flush;
    public delegate* unmanaged<uint> CreateProgram;
    public delegate* unmanaged<uint, uint> CreateShader;
    public delegate* unmanaged<uint, byte*> GetString;
    public delegate* unmanaged<uint, int*, void> GetIntegerv;
    /// <summary>
    /// The byte stands for the driver's one-byte boolean, 0 or 1.
    /// </summary>
    public delegate* unmanaged<byte, void> DepthMask;
    public delegate* unmanaged<uint, void> Enable, Disable, CullFace, Clear, DrawBuffer, BindVertexArray, EnableVertexAttribArray,
        ActiveTexture, GenerateMipmap, UseProgram, CompileShader, LinkProgram, DeleteShader;
    public delegate* unmanaged<uint, uint, void> BlendFunc, BindBuffer, VertexAttribDivisor, BindTexture, BindFramebuffer,
        BindRenderbuffer, AttachShader;
    public delegate* unmanaged<float, float, void> PolygonOffset;
    public delegate* unmanaged<float, float, float, float, void> ClearColor;
    public delegate* unmanaged<int, int, int, int, void> Viewport;
    /// <summary>
    /// A count, then the address of that many ids; GlObject passes 1 and a local's address.
    /// </summary>
    public delegate* unmanaged<int, uint*, void> GenBuffers, GenVertexArrays, GenTextures, GenFramebuffers, GenRenderbuffers,
        DeleteBuffers, DeleteVertexArrays, DeleteTextures, DeleteFramebuffers, DeleteRenderbuffers;

    /// <summary>
    /// Sizes are in bytes and pointer-wide. Null data only reserves the room, which BufferSubData
    /// fills later.
    /// </summary>
    public delegate* unmanaged<uint, nint, void*, uint, void> BufferData;
    public delegate* unmanaged<uint, nint, nint, void*, void> BufferSubData;

    /// <summary>Null where the driver is older.</summary>
    public delegate* unmanaged<uint, nint, void*, uint, void> BufferStorage;
    public delegate* unmanaged<uint, nint, nint, uint, void*> MapBufferRange;
    public delegate* unmanaged<uint, uint, uint, nint, nint, void> BindBufferRange;
    /// <summary>
    /// The last argument is a byte offset into the buffer bound to ArrayBuffer at the time of the
    /// call, so bind first.
    /// </summary>
    public delegate* unmanaged<uint, int, uint, byte, int, nint, void> VertexAttribPointer;
    public delegate* unmanaged<uint, int, int, void> DrawArrays;
    /// <summary>
    /// The nint is a byte offset into the vertex array's element buffer: index 6 begins at 24.
    /// </summary>
    public delegate* unmanaged<uint, int, uint, nint, void> DrawElements;
    public delegate* unmanaged<uint, int, uint, nint, int, void> DrawElementsInstanced;
    public delegate* unmanaged<uint, int*, uint, nint*, int, void> MultiDrawElements;

    public delegate* unmanaged<uint, uint, int, void> TexParameteri;
    public delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexImage2D;
    public delegate* unmanaged<uint, int, int, int, int, int, uint, uint, void*, void> TexSubImage2D;
    public delegate* unmanaged<uint, int, int, int, int, int, int, int, void> CopyTexSubImage2D;
    public delegate* unmanaged<int, int, int, int, uint, uint, void*, void> ReadPixels;

    public delegate* unmanaged<uint, int, uint, int, int, void> RenderbufferStorageMultisample;
    public delegate* unmanaged<uint, uint, uint, uint, void> FramebufferRenderbuffer;
    public delegate* unmanaged<uint, uint, uint, uint, int, void> FramebufferTexture2D;
    public delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> BlitFramebuffer;

    /// <summary>
    /// With null for the lengths, each text must end in a zero byte, which ShaderProgram.Compile
    /// appends.
    /// </summary>
    public delegate* unmanaged<uint, int, byte**, int*, void> ShaderSource;
    public delegate* unmanaged<uint, uint, int*, void> GetShaderiv, GetProgramiv;
    public delegate* unmanaged<uint, int, int*, byte*, void> GetShaderInfoLog, GetProgramInfoLog;
    public delegate* unmanaged<uint, byte*, int> GetUniformLocation;
    public delegate* unmanaged<int, int, void> Uniform1i;
    public delegate* unmanaged<int, int, float*, void> Uniform4fv;
    public delegate* unmanaged<int, int, byte, float*, void> UniformMatrix4fv;
}
