using System.Runtime.InteropServices;

namespace Platform.Graphics;

/// <summary>One of many things drawn with the same mesh: where it stands, its colour and its sheen.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Instance(in Matrix4x4 pose, uint color, float sheen)
{
    public Vector4 X = new(pose.M11, pose.M21, pose.M31, pose.M41);
    public Vector4 Y = new(pose.M12, pose.M22, pose.M32, pose.M42);
    public Vector4 Z = new(pose.M13, pose.M23, pose.M33, pose.M43);
    public uint Color = color;
    public uint Sheen = MeshVertex.Pack(default, sheen);
}
