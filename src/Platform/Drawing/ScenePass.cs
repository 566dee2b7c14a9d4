namespace Platform.Drawing;

/// <summary>One way through the world: a camera's picture, or what the sun sees of what that camera shows.</summary>
internal sealed class ScenePass
{
    public CameraView View { get; set; } = null!;

    /// <summary>What lands in the picture: the camera's own volume, or the sun's.</summary>
    public ViewVolume Volume { get; set; } = null!;

    /// <summary>Only depth is drawn, of things that cast shadows.</summary>
    public bool IsShadow { get; init; }

    /// <summary>The way the light goes, where the sun looks.</summary>
    public Vector3 SunForward { get; set; }

    /// <summary>Textures are drawn upside down, so that their rows run like those of all others.</summary>
    public bool IsFlipped => !IsShadow && View.Camera.target is not null;

    /// <summary>In the picture, and not behind a house. The sun sees behind what hides things from the camera.</summary>
    public bool Shows(in Bounds bounds) => Volume.Sees(bounds) && (IsShadow || !View.Hidden.Covers(bounds));

    /// <summary>Triangles on this side of things within the bounds may turn to whoever looks.</summary>
    public bool Faces(Facing side, in Bounds bounds)
    {
        if (side == Facing.Other)
            return true;
        // From the sun and through some cameras all is seen in one direction.
        if (IsShadow || View.Camera.orthographic)
        {
            var ahead = IsShadow ? SunForward : View.Camera.Transform.Forward;
            return side switch
            {
                Facing.Down => ahead.Y >= 0,
                Facing.Up => ahead.Y <= 0,
                Facing.West => ahead.X >= 0,
                Facing.East => ahead.X <= 0,
                Facing.South => ahead.Z >= 0,
                _ => ahead.Z <= 0,
            };
        }
        var eye = View.Eye;
        return side switch
        {
            Facing.Down => eye.Y <= bounds.Max.Y,
            Facing.Up => eye.Y >= bounds.Min.Y,
            Facing.West => eye.X <= bounds.Max.X,
            Facing.East => eye.X >= bounds.Min.X,
            Facing.South => eye.Z <= bounds.Max.Z,
            _ => eye.Z >= bounds.Min.Z,
        };
    }

    /// <summary>The way from the eye to what the camera follows.</summary>
    public Vector3 Sight => !IsShadow && View.Camera.Subject is { } subject ? subject - View.Eye : Vector3.Zero;

    public Matrix4x4 ToPicture => IsFlipped ? Volume.ToPicture * Matrix4x4.CreateScale(1, -1, 1) : Volume.ToPicture;
}
