namespace Platform.Drawing;

/// <summary>One way through the world: a camera's picture, or what the sun sees of what that camera shows.</summary>
internal sealed class ScenePass
{
    public CameraView View { get; set; } = null!;

    /// <summary>What lands in the picture: the camera's own volume, or the sun's.</summary>
    public ViewVolume Volume { get; set; } = null!;

    /// <summary>Width and height of the picture in pixels.</summary>
    public (int Width, int Height) Size { get; set; }

    /// <summary>Only depth is drawn, of things that cast shadows.</summary>
    public bool IsShadow { get; init; }

    /// <summary>The way the light goes.</summary>
    public Vector3 SunForward { get; set; }

    /// <summary>Textures are drawn upside down, so that their rows run like those of all others.</summary>
    public bool IsFlipped => !IsShadow && View.Camera.target is not null;

    /// <summary>
    /// In the picture, and not behind a house. Of what the sun sees, that counts whose shadow falls into the picture.
    /// </summary>
    public bool Shows(in Bounds bounds) =>
        Volume.Sees(bounds)
        && (IsShadow ? View.Volume.Sees(WithShadow(bounds)) : View.Camera.Room is not null || !View.Hidden.Covers(bounds));

    /// <summary>
    /// The eye looks out through one of its walls. The others are seen from within: they hide the street behind them.
    /// </summary>
    public bool IsInHouse => !IsShadow && !IsFlipped && View.Camera.Room is null && View.Camera.Cut is not null;

    /// <summary>Triangles on this side of things within the bounds may turn to whoever looks.</summary>
    public bool Faces(Facing side, in Bounds bounds)
    {
        if (side == Facing.Other || IsInHouse)
            return true;
        // From the sun and through some cameras all is seen in one direction.
        if (IsShadow || View.Camera.orthographic)
            return IsSeenAlong(IsShadow ? SunForward : View.Camera.Transform.Forward, side);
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

    /// <summary>Has no sun that a shadow could take away.</summary>
    public bool IsInShade(Facing side) => side != Facing.Other && !IsSeenAlong(SunForward, side);

    /// <summary>The way from the eye to what the camera follows.</summary>
    public Vector3 Sight => !IsShadow && View.Camera.Subject is { } subject ? subject - View.Eye : Vector3.Zero;

    /// <summary>The way from there to where that is going.</summary>
    public Vector3 Outlook => !IsShadow && View.Camera.Goal is { } goal ? goal - View.Eye : Vector3.Zero;

    /// <summary>Metres from the eye within which things open before one of the two.</summary>
    public float OpensWithin => MathF.Max(Sight.Length(), Outlook.Length());

    /// <summary>It belongs to what opens before a thing that the camera has to see, with whoever sits there.</summary>
    public bool Hides(Renderer renderer) => !IsShadow && View.Camera.Hidden is { } hidden
        && renderer is MeshRenderer or SkinnedMeshRenderer
        && renderer.Object.IsBelow(hidden.Cover);

    public Matrix4x4 ToPicture => IsFlipped ? Volume.ToPicture * Matrix4x4.CreateScale(1, -1, 1) : Volume.ToPicture;

    /// <summary>
    /// Down to the ground, which lies at 0 or, where the eye is lower, not far below it. With some room: the eye may have turned a little
    /// before these shadows are drawn anew.
    /// </summary>
    Bounds WithShadow(in Bounds bounds)
    {
        const float farthest = 200, belowEye = 4, room = 6;
        var fall = bounds.Max.Y - MathF.Min(0, View.Eye.Y - belowEye);
        var way = SunForward * Math.Clamp(fall / MathF.Max(0.001f, -SunForward.Y), 0, farthest);
        return bounds.With(new Bounds(bounds.Min + way, bounds.Max + way)).Grown(room);
    }

    static bool IsSeenAlong(Vector3 way, Facing side) => side switch
    {
        Facing.Down => way.Y >= 0,
        Facing.Up => way.Y <= 0,
        Facing.West => way.X >= 0,
        Facing.East => way.X <= 0,
        Facing.South => way.Z >= 0,
        _ => way.Z <= 0,
    };
}
