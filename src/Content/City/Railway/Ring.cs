/*
 * Pairs a place with a direction, which At takes as level and of unit length: X goes to its right,
 * Y straight up.
 */
namespace Content.City.Railway;

/// <summary>A cut across a railway or a road.</summary>
readonly record struct Ring(Vector3 Middle, Vector3 Heading)
{
    public static Ring Between(Ring from, Ring to, float share) =>
        new(Vector3.Lerp(from.Middle, to.Middle, share), Vector3.Normalize(Vector3.Lerp(from.Heading, to.Heading, share)));

    public Vector3 At(Vector2 point) => Middle + new Vector3(Heading.Z, 0, -Heading.X) * point.X + new Vector3(0, point.Y, 0);
}
