namespace App.Scenery;

/// <summary>
/// A dry room below the surface, with glass all around: the deeper one is in there, the more one sees the sea outside as divers do.
/// </summary>
public sealed class SunkenWindows : Component
{
    /// <summary>In the frame of its object.</summary>
    public Bounds room;

    /// <summary>Its height in the world.</summary>
    public float surface;

    /// <summary>Metres below the surface at which nothing is left of the air outside.</summary>
    public float depth = 1.8f;

    /// <summary>What divers see, and what is shown here. Both are off.</summary>
    public Sky? sea, shown;

    Sky air = null!;

    protected override void OnLateFrame()
    {
        var part = Camera.Main.Exists() ? Depth(Camera.Main.Transform.Position) : 0;
        if (part > 0 && !shown!.Enabled)
            air = Sky.Current;
        shown!.Enabled = part > 0;
        if (part > 0)
            shown.Mix(air, sea!, part);
    }

    /// <summary>0 in the air and outside, 1 deep down.</summary>
    float Depth(Vector3 eye) =>
        room.Contains(Transform.InverseTransformPoint(eye)) ? Math.Clamp((surface - eye.Y) / depth, 0, 1) : 0;
}
