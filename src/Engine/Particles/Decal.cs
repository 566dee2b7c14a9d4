namespace Engine.Particles;

/// <summary>
/// A picture projected forward onto whatever solid surface lies there: bullet marks, stains, targets. It finds the surface when
/// it is switched on and moves with its object from then on.
/// </summary>
public sealed class Decal : Renderer, IDynamicDrawable
{
    /// <summary>Metres, across and up.</summary>
    public Vector2 size = Vector2.One;
    /// <summary>Metres, half before and half behind the object, in which a surface is found.</summary>
    public float depth = 0.6f;
    /// <summary>Pieces a side. More follow a bent surface better.</summary>
    public int detail = 4;
    public int surfaceMask = Layers.Seen;
    /// <summary>Metres above the surface. On a lawn or a path a mark needs more: they lie on the solid ground in thin layers.</summary>
    public float clearance = 0.01f;
    public Color color = Color.White;

    /// <summary>Seconds before it fades; 0 stays for good.</summary>
    public float life;
    /// <summary>Seconds that the fading takes.</summary>
    public float fade = 1;

    /// <summary>Corner points in the object's space; those that met no surface are not a number.</summary>
    Vector3[] grid = [];
    float born;

    public override Bounds Bounds =>
        Bounds.Around(Vector3.Zero, new(size, depth)).Transformed(Transform.LocalToWorld);

    float Cover => life <= 0 ? 1 : Math.Clamp((born + life + fade - Time.Now) / MathF.Max(fade, 0.001f), 0, 1);

    /// <summary>Finds the surface anew, after the object or what it lies on has moved.</summary>
    public void Project()
    {
        var side = Math.Max(1, detail) + 1;
        if (grid.Length != side * side)
            grid = new Vector3[side * side];
        for (var i = 0; i < grid.Length; i++)
        {
            var place = new Vector2(i % side, i / side) / (side - 1) - new Vector2(0.5f);
            var start = Transform.TransformPoint(new(place * size, -depth / 2));
            grid[i] = PhysicsQuery.Ray(start, Transform.Forward, out var hit, depth, surfaceMask, Triggers.Ignore)
                ? Transform.InverseTransformPoint(hit.Point + hit.Normal * clearance)
                : new(float.NaN);
        }
    }

    void IDynamicDrawable.Draw(DrawList list, Camera camera)
    {
        if (Cover is not (> 0 and var cover))
            return;
        var (batch, pose, side) = (list.Batch(material), Transform.LocalToWorld, Math.Max(1, detail) + 1);
        var shade = color with { A = color.A * cover };
        for (var i = 0; i + side + 1 < grid.Length; i++)
        {
            if (i % side == side - 1)
                continue;
            var (a, b, c, d) = (grid[i + side], grid[i], grid[i + 1], grid[i + side + 1]);
            if (!float.IsFinite((a + b + c + d).X))
                continue;
            var (left, bottom, step) = ((float)(i % side), (float)(i / side), 1f / (side - 1));
            batch.Quad(
                Vector3.Transform(a, pose), Vector3.Transform(b, pose), Vector3.Transform(c, pose), Vector3.Transform(d, pose),
                shade, new(left * step, 1 - (bottom + 1) * step, (left + 1) * step, 1 - bottom * step));
        }
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        born = Time.Now;
        Project();
    }
}
