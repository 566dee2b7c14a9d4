namespace Engine.Rendering;

/// <summary>The part of the world that lands in a picture.</summary>
internal sealed class ViewVolume
{
    readonly Plane[] sides = new Plane[6];

    /// <summary>World to picture, where x, y and z run from -1 to 1.</summary>
    public Matrix4x4 ToPicture
    {
        get;
        set
        {
            field = value;
            var x = new Vector4(value.M11, value.M21, value.M31, value.M41);
            var y = new Vector4(value.M12, value.M22, value.M32, value.M42);
            var z = new Vector4(value.M13, value.M23, value.M33, value.M43);
            var w = new Vector4(value.M14, value.M24, value.M34, value.M44);
            (sides[0], sides[1], sides[2]) = (new(w + x), new(w - x), new(w + y));
            (sides[3], sides[4], sides[5]) = (new(w - y), new(w + z), new(w - z));
        }
    }

    public bool Sees(in Bounds bounds)
    {
        var (center, half) = (bounds.Center, bounds.Extents);
        foreach (ref readonly var side in sides.AsSpan())
            if (Vector3.Dot(side.Normal, center) + side.D < -Vector3.Dot(Vector3.Abs(side.Normal), half))
                return false;
        return true;
    }
}
