using Engine.Particles.Marks;

namespace Engine.Particles;

/// <summary>A band through given points: beams, ropes, aiming lines.</summary>
public sealed class LineRenderer : Renderer, IDynamicDrawable
{
    /// <summary>May be written at any time.</summary>
    public Vector3[] points = [];
    /// <summary>Off: the points move with the object.</summary>
    public bool worldSpace = true;
    /// <summary>Leads back from the last point to the first.</summary>
    public bool closed;

    /// <summary>Metres.</summary>
    public float startWidth = 0.1f, endWidth = 0.1f;
    public Color startColor = Color.White, endColor = Color.White;

    RibbonPoint[] band = [];

    public override Bounds Bounds
    {
        get
        {
            if (points.Length == 0)
                return new(Transform.Position, Transform.Position);
            var bounds = Bounds.Of(points).Grown(MathF.Max(startWidth, endWidth) / 2);
            return worldSpace ? bounds : bounds.Transformed(Transform.LocalToWorld);
        }
    }

    void IDynamicDrawable.Draw(DrawList list, Camera camera)
    {
        // One can't see through most lines: what fades gets thinner.
        var tint = Overrides?.color ?? Color.White;
        var count = points.Length + (closed && points.Length > 2 ? 1 : 0);
        if (band.Length < count)
            band = new RibbonPoint[count];
        for (var i = 0; i < count; i++)
        {
            var point = points[i % points.Length];
            var part = count > 1 ? (float)i / (count - 1) : 0;
            band[i] = new(worldSpace ? point : Transform.TransformPoint(point),
                float.Lerp(startWidth, endWidth, part) * tint.A, Color.Lerp(startColor, endColor, part) * tint);
        }
        Ribbon.Draw(list.Batch(material), band.AsSpan(0, count), camera.Transform.Position);
    }
}
