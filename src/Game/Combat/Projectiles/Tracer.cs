namespace App.Weapons;

/// <summary>Shows a bullet that has long arrived: a short streak that runs along its way.</summary>
public sealed class Tracer : Component
{
    /// <summary>Metres a second.</summary>
    public float speed = 260;

    /// <summary>Metres that are bright at a time.</summary>
    public float length = 7;

    RayShoot ray = null!;
    float way;

    protected override void OnCreated() => ray = Find<RayShoot>()!;

    protected override void OnEnabled() => way = 0;

    protected override void OnLateFrame()
    {
        if (!ray.Trail.Exists())
            return;
        var (from, to) = (Transform.Position, ray.AimPoint);
        var distance = Vector3.Distance(from, to);
        way += speed * Time.Delta;
        ray.Trail.points[0] = Vector3.Lerp(from, to, Math.Clamp((way - length) / distance, 0, 1));
        ray.Trail.points[1] = Vector3.Lerp(from, to, Math.Clamp(way / distance, 0, 1));
    }
}
