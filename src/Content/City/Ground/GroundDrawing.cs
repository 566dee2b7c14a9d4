using Content.City.Plan;
using Content.City.Railway;

namespace Content.City.Ground;

/// <summary>Flat faces that look up, for everything that lies on the ground.</summary>
static class GroundDrawing
{
    public static MeshBuilder Flat(this MeshBuilder builder, Area area, float height) => builder.Quad(
        new(area.West, height, area.South), new(area.West, height, area.North),
        new(area.East, height, area.North), new(area.East, height, area.South));

    /// <summary>A rectangle around the middle of an axis-aligned line; across its own width.</summary>
    public static MeshBuilder Stripe(this MeshBuilder builder, Vector3 from, Vector3 to, float width, float height)
    {
        var side = Vector3.Normalize(new(to.Z - from.Z, 0, from.X - to.X)) * (width / 2);
        var up = new Vector3(0, height, 0);
        return builder.Quad(from - side + up, to - side + up, to + side + up, from + side + up);
    }

    /// <summary>A piece of a band that follows a line. Left and right of it in metres, as seen along it.</summary>
    public static MeshBuilder Strip(this MeshBuilder builder, Ring from, Ring to, float left, float right, float height) => builder.Quad(
        from.At(new(left, height)), to.At(new(left, height)), to.At(new(right, height)), from.At(new(right, height)));
}
