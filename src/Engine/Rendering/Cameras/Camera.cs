namespace Engine.Rendering;

/// <summary>
/// An eye in the world. Those without a target draw onto the screen, lower depth first. Screen points are pixels with the
/// origin bottom left.
/// </summary>
public sealed class Camera : Component
{
    /// <summary>Vertical, in degrees.</summary>
    public float fieldOfView = 60;

    /// <summary>
    /// Width by height of the narrowest screen for which its picture is composed. Still narrower ones show as much from left to right,
    /// and more above and below. 0 leaves them the field of view.
    /// </summary>
    public float leastAspect;

    public float nearClip = 0.1f;
    public float farClip = 1000;

    /// <summary>No perspective: a map from above.</summary>
    public bool orthographic;

    /// <summary>Half the height of an orthographic picture in metres. A negative size turns the picture by 180 degrees.</summary>
    public float orthographicSize = 5;

    public CameraClear clear;
    public Color background = Palette.Ink;

    /// <summary>One bit a layer.</summary>
    public int cullingMask = ~0;

    /// <summary>One a layer, in metres; 0 means as far as the camera sees.</summary>
    public float[] layerCullDistances = new float[32];

    /// <summary>Off, its picture is shown without the <see cref="ImageEffects"/> that it carries.</summary>
    public bool showsEffects = true;

    /// <summary>Draws into this texture in place of the screen.</summary>
    public RenderTexture? target;

    /// <summary>The order among cameras.</summary>
    public float depth;

    /// <summary>The first active camera whose object is tagged MainCamera.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in RenderWorld.Cameras)
                if (camera.Object.Tag == "MainCamera")
                    return camera;
            return null;
        }
    }

    /// <summary>What it follows, if anything. Leaves before it open up.</summary>
    public Vector3? Subject { get; set; }

    /// <summary>By so many metres it is broader than a person, and so is the gap that opens.</summary>
    public float SubjectBreadth { get; set; }

    /// <summary>Where what it follows is going. Leaves and bridges before that open, too.</summary>
    public Vector3? Goal { get; set; }

    /// <summary>Up to this height in the world nothing opens: of a tree before what it follows one sees the foot.</summary>
    public float KeptHeight { get; set; } = float.MinValue;

    /// <summary>
    /// The room that it looks into, upright, in the world. If it stands outside, the wall on its side is left out, with all before that.
    /// </summary>
    public Bounds? Room { get; set; }

    /// <summary>Walls through which it looks from behind, where it looks into no room.</summary>
    public WallCut? Cut
    {
        get => Room is { } room ? WallCut.Into(room, Transform.Position) : field;
        set;
    }

    /// <summary>Of the house whose wall that is, if it is to be seen.</summary>
    public HouseFoot? Foot { get; set; }

    /// <summary>What its own vehicle hides from whoever it follows: that opens before it.</summary>
    public HiddenThing? Hidden { get; set; }

    public int PixelWidth => target?.Width ?? Screen.Width;

    public int PixelHeight => target?.Height ?? Screen.Height;

    public float Aspect => (float)PixelWidth / PixelHeight;

    /// <summary>Half the height of what lies one metre ahead; for an orthographic camera at any distance.</summary>
    public float HalfHeight => orthographic
        ? orthographicSize
        : MathF.Tan(fieldOfView * Maths.DegreesToRadians / 2) * MathF.Max(1, leastAspect / Aspect);

    /// <summary>X and y in pixels, z the distance ahead in metres; negative for a point behind the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point)
    {
        var local = ToOwnSpace(point);
        var scale = HalfHeight * (orthographic ? 1 : local.Z == 0 ? 1e-6f : local.Z);
        return new(
            (local.X / (scale * Aspect) + 1) / 2 * PixelWidth,
            (local.Y / scale + 1) / 2 * PixelHeight,
            local.Z);
    }

    /// <summary>The world point under a pixel, so many metres ahead (z).</summary>
    public Vector3 ScreenToWorld(Vector3 point)
    {
        var scale = HalfHeight * (orthographic ? 1 : point.Z);
        var local = new Vector3(
            (point.X / PixelWidth * 2 - 1) * scale * Aspect,
            (point.Y / PixelHeight * 2 - 1) * scale,
            point.Z);
        return Transform.Position + Vector3.Transform(local, Transform.Rotation);
    }

    public Ray ScreenRay(Vector2 point)
    {
        var start = ScreenToWorld(new(point, nearClip));
        return new(start, Vector3.Normalize(ScreenToWorld(new(point, nearClip + 1)) - start));
    }

    /// <summary>What one sees under a pixel begins behind the wall that is left out.</summary>
    public Ray SightRay(Vector2 point) => Cut is { } cut ? cut.Through(ScreenRay(point)) : ScreenRay(point);

    /// <summary>
    /// From here on something can hide a point in the world: from the eye, or from the wall that is left out. What lies before that wall is
    /// left out itself, and hidden by whatever stands there.
    /// </summary>
    public Vector3 SightStart(Vector3 point)
    {
        var eye = Transform.Position;
        if (Cut is not { } cut)
            return eye;
        var start = cut.Through(new(eye, Maths.SafeNormalize(point - eye))).Origin;
        return Vector3.DistanceSquared(eye, start) < Vector3.DistanceSquared(eye, point) ? start : eye;
    }

    protected override void OnEnabled() => RenderWorld.Cameras.Add(this);

    protected override void OnDisabled() => RenderWorld.Cameras.Remove(this);

    /// <summary>A camera's scale does not count: a scaled hand that carries one must not squeeze the picture.</summary>
    Vector3 ToOwnSpace(Vector3 point) =>
        Vector3.Transform(point - Transform.Position, Quaternion.Conjugate(Transform.Rotation));
}
