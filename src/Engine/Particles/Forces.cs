namespace Engine.Particles;

/// <summary>What moves all particles of a system alike, in the space in which they live.</summary>
readonly record struct Forces(Vector3 Pull, float Drag, float Turbulence, float Time)
{
    /// <summary>Metres of a gust of turbulence.</summary>
    const float GustSize = 0.7f;

    /// <summary>A push that changes smoothly over place and time.</summary>
    public Vector3 Gust(Vector3 at)
    {
        at /= GustSize;
        return new Vector3(
            MathF.Sin(at.Y + Time * 1.3f) + MathF.Sin(at.Z * 0.7f - Time),
            MathF.Sin(at.Z + Time * 1.1f),
            MathF.Sin(at.X - Time * 1.2f) + MathF.Sin(at.Y * 0.6f + Time)) * Turbulence;
    }
}
