namespace Engine.Rendering;

/// <summary>What one camera sees in this picture.</summary>
internal sealed class CameraView
{
    /// <summary>Single things are seen up to so many times their radius; beyond that they are a few pixels.</summary>
    const float SeenRadii = 200;

    /// <summary>Half the height of the picture a metre ahead, through which the player mostly looks.</summary>
    const float UsualHalfHeight = 0.55f;

    public Camera Camera { get; private set; } = null!;

    public Vector3 Eye { get; private set; }

    public float Far { get; private set; }

    /// <summary>How much nearer things seem than they are: below 1 through a scope.</summary>
    public float Zoom { get; private set; }

    public ViewVolume Volume { get; } = new();

    /// <summary>Worth asking about before drawing only: for the game's rules, what stands behind a house is in view.</summary>
    public HiddenSpace Hidden { get; } = new();

    public void Update(Camera camera)
    {
        Camera = camera;
        Eye = camera.Transform.Position;
        Zoom = camera.orthographic ? 1 : MathF.Min(1, camera.HalfHeight / UsualHalfHeight);
        Far = MathF.Max(camera.nearClip * 2, MathF.Min(camera.farClip, Sky.Current.sight));
        var rotation = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(camera.Transform.Rotation));
        Volume.ToPicture = Matrix4x4.CreateTranslation(-Eye) * rotation * Projection(camera, Far);
        Hidden.Update(this);
    }

    /// <summary>A camera that is remembered would hold its whole scene in memory after it was left.</summary>
    public void Leave() => Camera = null!;

    public bool Sees(Renderer renderer, in Bounds bounds) => Shows(renderer, bounds) && Volume.Sees(bounds);

    /// <summary>By layer and distance, wherever the camera looks.</summary>
    public bool Shows(Renderer renderer, in Bounds bounds)
    {
        var (from, to, _) = renderer.DetailRange;
        var seenUntil = bounds.Extents.Length() * SeenRadii;
        return renderer.RangeOf.OrNull() is { } whole
            ? Shows(whole.Bounds, renderer.Object.Layer, from, MathF.Min(to, seenUntil))
            : Shows(bounds, renderer.Object.Layer, from, MathF.Min(to, seenUntil));
    }

    public bool Shows(in Bounds bounds, int layer, float from, float to)
    {
        if ((Camera.cullingMask & 1 << layer) == 0)
            return false;
        if (Camera.orthographic)
            return from == 0;
        var distance = bounds.Distance(Eye);
        var most = Camera.layerCullDistances[layer] is > 0 and var own ? MathF.Min(own, Far) : Far;
        var seeming = distance * Zoom;
        return distance <= most
            && seeming >= from * QualitySettings.DetailReach
            && seeming < to * QualitySettings.DetailReach;
    }

    /// <summary>
    /// Keeps x right, y up and z ahead, so the picture is mirrored here and nowhere else: outer sides of triangles run clockwise.
    /// Depth runs from -1 at the near clip to 1 at the far one.
    /// </summary>
    static Matrix4x4 Projection(Camera camera, float far)
    {
        var near = camera.nearClip;
        var scale = 1 / camera.HalfHeight;
        var shape = new Matrix4x4 { M11 = scale / camera.Aspect, M22 = scale };
        if (camera.orthographic)
            (shape.M33, shape.M43, shape.M44) = (2 / (far - near), -(far + near) / (far - near), 1);
        else
            (shape.M33, shape.M43, shape.M34) = ((far + near) / (far - near), -2 * far * near / (far - near), 1);
        return shape;
    }
}
