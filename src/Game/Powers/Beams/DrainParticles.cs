namespace App.Powers;

/// <summary>Drops that run from one body to another again and again, in a bow.</summary>
public sealed class DrainParticles : Component
{
    /// <summary>Seconds for one way, and metres that they rise on it.</summary>
    public float seconds = 0.45f, rise = 0.5f;

    /// <summary>Where they arrive, above the feet.</summary>
    public float height = 1.2f;

    /// <summary>Seconds after the last drop was taken.</summary>
    const float Drying = 0.2f;

    Transform? source;
    SceneObject? target;
    float begun, last;

    public void Flow(Transform from, SceneObject to)
    {
        if (!Object.Active)
            begun = Time.Now;
        (source, target, last) = (from, to, Time.Now);
    }

    protected override void OnFrame()
    {
        if (!source.Exists() || !target.Exists() || Time.Now - last > Drying)
        {
            Object.Active = false;
            return;
        }
        var part = Maths.Repeat((Time.Now - begun) / seconds, 1);
        Transform.Position = Vector3.Lerp(source.Position, target.Transform.Position + Vector3.UnitY * height, part)
            + Vector3.UnitY * (MathF.Sin(part * MathF.PI) * rise);
    }
}
