namespace Engine.Physics;

/// <summary>How a collider stands in the world: two that have not stirred since they were tested need no new test.</summary>
internal readonly record struct Stance(Vector3 Position, Quaternion Turn, Vector3 Least, Vector3 Most)
{
    public static Stance Of(Collider collider)
    {
        var holder = collider.Holder!;
        // The single triangles of a mesh stay where they are in their holder. Any other shape may have been changed by itself.
        var around = collider.SolidShape?.WorldBoundingBox ?? default;
        return new(holder.Position, holder.Orientation, around.Min, around.Max);
    }
}
