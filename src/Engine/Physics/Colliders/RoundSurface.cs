namespace Engine.Physics;

/// <summary>Spheres and capsules as triangles, coarse but good enough to plan ways around them.</summary>
internal static class RoundSurface
{
    const int Around = 8;
    const int Rings = 6;

    public static void Append(List<Vector3> corners, Vector3 one, Vector3 other, float radius)
    {
        var turn = Maths.FromTo(Vector3.UnitY, other == one ? Vector3.UnitY : other - one);
        for (var ring = 0; ring < Rings; ring++)
            for (var step = 0; step < Around; step++)
            {
                var (a, b) = (At(ring, step), At(ring, step + 1));
                var (c, d) = (At(ring + 1, step), At(ring + 1, step + 1));
                corners.AddRange([a, b, c, b, d, c]);
            }

        Vector3 At(int ring, int step)
        {
            var (high, wide) = MathF.SinCos((ring / (float)Rings - 0.5f) * MathF.PI);
            var (x, z) = MathF.SinCos(step * MathF.Tau / Around);
            // The middle ring belongs to both ends, so a capsule needs no ring more than a sphere.
            return (ring * 2 < Rings ? one : other) + Vector3.Transform(new Vector3(x * wide, high, z * wide) * radius, turn);
        }
    }
}
