using System.Runtime.InteropServices;

namespace Engine.Ui;

/// <summary>A corner as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public readonly record struct UiVertex(Vector3 Position, Vector2 Texture, uint Color);
