using System.Runtime.InteropServices;

namespace Engine.Rendering;

/// <summary>A corner as the graphics card reads it, the same for everything that is drawn.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct MeshVertex(Vector3 position, uint normalAndSheen, uint color, Vector2 uv)
{
    public const int Size = 28;

    public Vector3 Position = position;

    /// <summary>Three signed bytes of direction, one of sheen: gloss above zero, glow below.</summary>
    public uint NormalAndSheen = normalAndSheen;
    public uint Color = color;
    public Vector2 Uv = uv;

    public static uint Pack(Vector3 normal, float sheen) =>
        Byte(normal.X) | Byte(normal.Y) << 8 | Byte(normal.Z) << 16 | Byte(sheen) << 24;

    static uint Byte(float value) => (byte)(sbyte)MathF.Round(Math.Clamp(value, -1, 1) * 127);
}
