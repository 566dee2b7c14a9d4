namespace App.Util;

/// <summary>
/// A cellar or tunnel below the surface. One that leads down is not the whole upright box around it: above its roof people swim.
/// </summary>
/// <param name="Inside">In its own space.</param>
readonly record struct DryPlace(Bounds Around, Bounds Inside, Matrix4x4 ToInside)
{
    /// <summary>Metres of floor and walls: whoever touches them from inside is dry.</summary>
    const float Wall = 0.15f;

    public static DryPlace Of(Collider place)
    {
        if (place is not BoxCollider box || !Matrix4x4.Invert(box.Transform.LocalToWorld, out var toInside))
            return new(place.Bounds, place.Bounds, Matrix4x4.Identity);
        return new(box.Bounds, Bounds.Around(box.center, box.size).Grown(Wall), toInside);
    }

    public bool Contains(Vector3 point) => Inside.Contains(Vector3.Transform(point, ToInside));

    public bool Overlaps(in Bounds thing) => Around.Overlaps(thing) && Inside.Overlaps(thing.Transformed(ToInside));
}
