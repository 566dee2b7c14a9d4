namespace KS;

/// <summary>Stands things on the ground below them: upright on the slope, and looking where they looked before.</summary>
public abstract class SurfaceAligner : Component
{
    const float RayHeight = 1, RayLength = 10;

    /// <summary>Keeps surfaces that lie on each other from flickering.</summary>
    const float Jitter = 0.02f;

    public int layerMask = Layers.Seen;

    /// <summary>Added at the end, in degrees.</summary>
    public Vector3 rotationOffset;

    /// <summary>Puts them on the ground too, so many metres above it.</summary>
    public bool positionOntoSurface;
    public float offset;

    public void PositionOntoSurface(Transform objToPos, float offset, RayHit hit) =>
        objToPos.Position = objToPos.Position with { Y = hit.Point.Y + offset + Chance.Range(0, Jitter) };

    /// <summary>False, and nothing moves, when there is no ground.</summary>
    protected bool AlignBelow(Vector3 place, Transform child)
    {
        var heading = child.EulerAngles.Y;
        if (!PhysicsQuery.Ray(place + Vector3.UnitY * RayHeight, -Vector3.UnitY, out var hit, RayLength, layerMask))
            return false;
        child.Rotation = Maths.FromTo(Vector3.UnitY, hit.Normal);
        child.RotateAround(child.Position, child.Up, heading);
        child.EulerAngles += rotationOffset;
        if (positionOntoSurface)
            PositionOntoSurface(child, offset, hit);
        return true;
    }
}
