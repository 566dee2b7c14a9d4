using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;

namespace Platform.Graphics;

/// <summary>
/// Raylib opens the window; its own drawing layer has no merged instances, no multisampled targets and no comparing shadow maps,
/// so the world speaks to the driver itself. Import this class statically: <c>GL.Enable(DepthTest)</c>.
/// </summary>
internal static unsafe class GlDriver
{
    public const uint Triangles = 4, SignedByte = 0x1400, UnsignedByte = 0x1401, UnsignedInt = 0x1405, Float = 0x1406;
    public const uint ArrayBuffer = 0x8892, ElementBuffer = 0x8893, UniformBuffer = 0x8A11, StaticDraw = 0x88E4, StreamDraw = 0x88E0;
    public const uint CullFaces = 0x0B44, DepthTest = 0x0B71, Blending = 0x0BE2, OffsetFill = 0x8037;
    public const uint Front = 0x0404, Back = 0x0405, One = 1, SourceAlpha = 0x0302, OneMinusSourceAlpha = 0x0303;
    public const uint RendererName = 0x1F01, MaxSamples = 0x8D57;
    public const uint ColorBit = 0x4000, DepthBit = 0x100;

    public const uint Texture2D = 0x0DE1, Texture0 = 0x84C0, Rgba = 0x1908, DepthComponent = 0x1902;
    public const int Rgba8 = 0x8058, Depth24 = 0x81A6;
    public const uint MinFilter = 0x2801, MagFilter = 0x2800, WrapS = 0x2802, WrapT = 0x2803, CompareMode = 0x884C;
    public const int Nearest = 0x2600, Linear = 0x2601, LinearMipmapLinear = 0x2703;
    public const int Repeat = 0x2901, ClampToEdge = 0x812F, CompareToTexture = 0x884E;

    public const uint Framebuffer = 0x8D40, ReadFramebuffer = 0x8CA8, DrawFramebuffer = 0x8CA9, Renderbuffer = 0x8D41;
    public const uint ColorAttachment = 0x8CE0, DepthAttachment = 0x8D00;
    public const uint VertexShader = 0x8B31, FragmentShader = 0x8B30, CompileStatus = 0x8B81, LinkStatus = 0x8B82;

    /// <summary>Looked up at the first use, when the window must be open.</summary>
    public static readonly GlCalls GL = Load();

    /// <summary>There is no graphics card; the processor does its work.</summary>
    public static readonly bool DrawsInSoftware = Marshal.PtrToStringAnsi((nint)GL.GetString(RendererName)) is { } name
        && (name.Contains("llvmpipe") || name.Contains("softpipe") || name.Contains("Software") || name.Contains("GDI"));

    static GlCalls Load()
    {
        var library = NativeLibrary.Load(OperatingSystem.IsWindows() ? "opengl32.dll"
            : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
        var calls = new GlCalls();
        // The structure holds nothing but pointers, so it can be filled in the order of its fields.
        var slots = new Span<nint>(&calls, sizeof(GlCalls) / sizeof(nint));
        var fields = typeof(GlCalls).GetFields(BindingFlags.Instance | BindingFlags.Public).OrderBy(field => field.MetadataToken);
        foreach (var (index, field) in fields.Index())
            slots[index] = Find(library, "gl" + field.Name);
        return calls;
    }

    static nint Find(nint library, string name)
    {
        if (NativeLibrary.TryGetExport(library, name, out var address))
            return address;
        // Windows exports only the oldest functions; the driver hands out the others.
        if (NativeLibrary.TryGetExport(library, "wglGetProcAddress", out var lookUp))
            fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0'))
                address = ((delegate* unmanaged<byte*, nint>)lookUp)(text);
        // Only newer drivers know this one, and the game does without it.
        return address != 0 || name == "gl" + nameof(GlCalls.BufferStorage) ? address
            : throw new PlatformNotSupportedException($"The graphics driver does not know {name}.");
    }
}
