namespace Engine.Particles.Emitters;

/// <summary>From inside a ball, or from its surface, outwards.</summary>
public sealed class SphereShape : EmitterShape
{
    public float radius = 1;
    public bool surfaceOnly;

    /// <summary>Only the half on the side of this direction, if one is given.</summary>
    public Vector3 half;

    protected override (Vector3 Position, Vector3 Direction) Pick(ref Luck luck)
    {
        var direction = luck.OnSphere();
        if (Vector3.Dot(direction, half) < 0)
            direction = -direction;
        return (direction * (surfaceOnly ? radius : radius * MathF.Cbrt(luck.Next())), direction);
    }
}
