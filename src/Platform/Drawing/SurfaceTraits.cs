namespace Platform.Drawing;

/// <summary>Which variant of the surface shader draws something. The names are the shader's switches.</summary>
[Flags]
internal enum SurfaceTraits
{
    None = 0,
    Instanced = 1,
    Skinned = 2,
    Textured = 4,
    Cutout = 8,

    /// <summary>Shows only around one place.</summary>
    Spot = 512,

    /// <summary>Leaves in it let the camera look through.</summary>
    Yielding = 256,

    /// <summary>Fades where it meets something solid.</summary>
    Soft = 4096,

    /// <summary>Lamps shine through parts of the texture.</summary>
    Windows = 1024,

    // The same for a whole picture.
    Fine = 16,
    Shadows = 32,
    Lamps = 64,
    DepthOnly = 128,

    /// <summary>The walls of a room are left out between its inside and the camera.</summary>
    Cut = 2048,
}
