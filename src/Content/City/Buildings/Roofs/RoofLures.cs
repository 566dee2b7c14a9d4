using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.City.Buildings.Roofs;

/// <summary>
/// Why one climbs up there: every roof has a ramp from which to take off over the street or, where there is no room for one, a
/// lookout on its highest point.
/// </summary>
static class RoofLures
{
    const float RampWidth = 2.2f, RampLength = 4, RampHeight = 1.1f;

    /// <summary>Metres by which its end stands out, or it would lie in one plane with the wall below.</summary>
    const float Overhang = 0.06f;

    /// <summary>Metres from the top of a ramp to whatever is below its end.</summary>
    const float LeastDrop = 6;

    /// <summary>Metres from the middle of a lookout to its edges, and from the roof up that whoever stands on it needs.</summary>
    const float LookoutRoom = 1.1f, LookoutFloor = 0.35f, LookoutHeight = 2.5f;

    /// <param name="solids">All that one can stand on, in the frame of the lot.</param>
    /// <param name="things">Whatever else takes up room on the roofs.</param>
    public static SceneObject For(IReadOnlyList<Collider> solids, IReadOnlyList<Bounds> things)
    {
        var taken = solids.Select(BoundsOf).ToArray();
        Bounds[] all = [.. taken, .. things];
        foreach (var roof in taken.Where((_, i) => solids[i] is BoxCollider).OrderByDescending(roof => roof.Max.Y))
            foreach (var share in (ReadOnlySpan<float>)[0.5f, 0.3f, 0.7f, 0.15f, 0.85f])
                if (FindRampPlace(roof, share, all) is { } foot)
                    return Ramp().At(foot.X, foot.Y, foot.Z);
        Vector3[] tops = [.. solids.Where(solid => IsWide(BoundsOf(solid))).DefaultIfEmpty(solids[0])
            .OrderByDescending(solid => BoundsOf(solid).Max.Y).SelectMany(Tops)];
        var top = Array.Find(tops, place => HasRoom(place, all));
        return Lookout().At(top == default ? tops[0] : top);
    }

    /// <summary>No chimney.</summary>
    static bool IsWide(Bounds solid) => MathF.Min(solid.Size.X, solid.Size.Z) > 3;

    static Vector3? FindRampPlace(Bounds roof, float share, Bounds[] taken)
    {
        if (roof.Max.Y < LeastDrop || roof.Size.X < RampWidth + 1 || roof.Size.Z < RampLength + 0.5f)
            return null;
        var (x, y) = (Maths.Lerp(roof.Min.X + RampWidth / 2, roof.Max.X - RampWidth / 2, share), roof.Max.Y);
        var room = new Bounds(new(x - RampWidth / 2, y + 0.1f, roof.Min.Z), new(x + RampWidth / 2, y + 3, roof.Min.Z + RampLength + 0.5f));
        var fall = new Bounds(new(x, y - LeastDrop, roof.Min.Z - 3), new(x, y + 3, roof.Min.Z - 0.5f));
        return Array.Exists(taken, thing => thing.Overlaps(room) || thing.Overlaps(fall)) ? null
            : new(x, y, roof.Min.Z + RampLength / 2 - Overhang);
    }

    static Bounds BoundsOf(Collider solid) =>
        solid is BoxCollider box ? Bounds.Around(box.center, box.size) : ((MeshCollider)solid).mesh!.Bounds;

    static bool HasRoom(Vector3 top, Bounds[] taken)
    {
        var room = new Bounds(top + new Vector3(-LookoutRoom, LookoutFloor, -LookoutRoom),
            top + new Vector3(LookoutRoom, LookoutHeight, LookoutRoom));
        return !Array.Exists(taken, thing => thing.Overlaps(room));
    }

    /// <summary>The middle of its highest edge or face, and then places towards the sides and the corners of that.</summary>
    static IEnumerable<Vector3> Tops(Collider solid)
    {
        var highest = HighestPoints(solid);
        var middle = highest.Aggregate(Vector3.Zero, (sum, point) => sum + point) / highest.Length;
        yield return middle;
        foreach (var share in (float[])[0.4f, 0.7f])
            for (var one = 0; one < highest.Length; one++)
                for (var other = one; other < highest.Length; other++)
                    yield return Vector3.Lerp(middle, (highest[one] + highest[other]) / 2, share);
    }

    static Vector3[] HighestPoints(Collider solid)
    {
        var bounds = BoundsOf(solid);
        var (low, high) = (bounds.Min with { Y = bounds.Max.Y }, bounds.Max);
        return solid is MeshCollider { mesh: { } hull } ? [.. hull.Positions.Where(point => point.Y > high.Y - 0.05f).Distinct()]
            : [low, low with { X = high.X }, high, high with { X = low.X }];
    }

    /// <summary>Its upper end lies over the edge of the roof, which it hides.</summary>
    static SceneObject Ramp() => Scenery("Take-off ramp", ramp).With(new MeshCollider { mesh = wedge, convex = true });

    static SceneObject Lookout() => Scenery("Lookout", lookout)
        .With(new BoxCollider { center = new(0, 0.05f, 0), size = new(2.2f, 0.5f, 2.2f) });

    static readonly Mesh wedge = Shapes.Wedge(RampWidth, RampHeight, RampLength).Turned(yaw: 180).Standing();

    static readonly Mesh ramp = Shapes.Combine([wedge.Tinted(Palette.Slate), .. Enumerable.Range(0, 3).Select(Arrow)]);

    /// <summary>Points the way, on the slope.</summary>
    static Mesh Arrow(int number)
    {
        var builder = new MeshBuilder { Color = number == 2 ? Palette.Orange : Palette.Yellow };
        Vector3 At(float x, float ahead) =>
            new(x, ahead / RampLength * RampHeight + 0.015f, RampLength / 2 - ahead);
        var tip = 1.4f + number * 1.15f;
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3[] stripe = [At(0, tip), At(side * 0.9f, tip - 0.7f), At(side * 0.9f, tip - 1.1f), At(0, tip - 0.4f)];
            if (side > 0)
                Array.Reverse(stripe);
            builder.Polygon(stripe);
        }
        return builder.Build("Arrow");
    }

    static readonly Mesh lookout = Shapes.Combine(
        Box(Palette.Wood, 2.2f, 0.12f, 2.2f, 0, 0.18f), Box(Palette.DarkWood, 1.9f, 0.7f, 1.9f, 0, -0.52f),
        Post(Palette.Chalk, 0.04f, 1, -1, 0.3f, -1, 5), Post(Palette.Chalk, 0.04f, 1, 1, 0.3f, -1, 5),
        Box(Palette.Chalk, 2.1f, 0.06f, 0.06f, 0, 1.28f, -1),
        // A telescope that looks at the street.
        Post(Palette.Teal, 0.05f, 1.1f, 0.5f, 0.3f, -0.6f, 6),
        Shapes.Cylinder(0.09f, 0.7f, 8, 0.06f).Turned(pitch: 80).Moved(0.5f, 1.5f, -0.6f).Tinted(Palette.Gold));
}
