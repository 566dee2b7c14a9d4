namespace Engine.Particles;

/// <summary>One particle system's own source of luck: quick, and the same for the same seed.</summary>
public struct Luck(int seed)
{
    /// <summary>Never 0, from which only zeros would follow.</summary>
    uint state = (uint)seed * 2654435761 | 1;

    /// <summary>0 up to, but not including, 1.</summary>
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) / (float)(1 << 24);
    }

    public float Of(Spread spread) => spread.Least + (spread.Most - spread.Least) * Next();

    public Vector3 OnSphere()
    {
        var height = Next() * 2 - 1;
        var (sin, cos) = MathF.SinCos(Next() * MathF.Tau);
        var ring = MathF.Sqrt(1 - height * height);
        return new(cos * ring, height, sin * ring);
    }

    /// <summary>On a disk of radius 1 that faces forward.</summary>
    public Vector3 OnDisk()
    {
        var (sin, cos) = MathF.SinCos(Next() * MathF.Tau);
        return new Vector3(cos, sin, 0) * MathF.Sqrt(Next());
    }
}
