using Engine.Particles.Marks;

namespace Engine.Particles;

/// <summary>
/// The band that a moving object leaves behind. It stays in the world when its object is hung elsewhere, and starts anew
/// when the object is switched on again.
/// </summary>
public sealed class TrailRenderer : Renderer, IDynamicDrawable
{
    /// <summary>Seconds for which each piece stays.</summary>
    public float life = 1;
    /// <summary>Off: the trail does not grow, what is there fades.</summary>
    public bool emits = true;
    /// <summary>Metres between two bends.</summary>
    public float step = 0.1f;

    /// <summary>Metres.</summary>
    public float startWidth = 0.2f, endWidth = 0.2f;
    public Color startColor = Color.White, endColor = Color.White with { A = 0 };
    /// <summary>Lies on the ground, as skid marks do.</summary>
    public bool flat;

    readonly Queue<TrailPoint> trail = new(64);
    RibbonPoint[] band = [];
    TrailPoint last;

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Transform.Position, Transform.Position);
            foreach (var point in trail)
                bounds = bounds.With(point.Position);
            return bounds.Grown(MathF.Max(startWidth, endWidth) / 2);
        }
    }

    /// <summary>Forgets the trail: call it after moving the object to another place.</summary>
    public void Clear() => trail.Clear();

    internal void Step()
    {
        while (trail.TryPeek(out var oldest) && Time.Now - oldest.Born >= life)
            trail.Dequeue();
        var position = Transform.Position;
        if (emits && (trail.Count == 0 || Vector3.DistanceSquared(last.Position, position) >= step * step))
            trail.Enqueue(last = new(position, Time.Now));
    }

    void IDynamicDrawable.Draw(DrawList list, Camera camera)
    {
        if (band.Length < trail.Count + 1)
            band = new RibbonPoint[trail.Count * 2 + 1];
        var count = 0;
        foreach (var point in trail)
            band[count++] = At(point.Position, (Time.Now - point.Born) / life);
        if (emits)
            band[count++] = At(Transform.Position, 0);
        Ribbon.Draw(list.Batch(material), band.AsSpan(0, count), camera.Transform.Position, flat ? Vector3.UnitY : default);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        Clear();
        ParticleWorld.Trails.Add(this);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        ParticleWorld.Trails.Remove(this);
    }

    RibbonPoint At(Vector3 position, float age) =>
        new(position, float.Lerp(startWidth, endWidth, age), Color.Lerp(startColor, endColor, age));
}
