namespace Content.City.Plan;

/// <summary>
/// A platform beside the line with stairs down to the pavement. In its own frame the origin lies on the street below the line,
/// x runs towards the platform's side, z along the line.
/// </summary>
public readonly record struct RailwayStation(string Name, Vector3 Origin, float Yaw)
{
    public const float PlatformLength = 44, PlatformHeight = RailwayLayout.Height + 1, StairsLength = 14;

    /// <summary>Of the platform: from its edge at the line to its outer edge.</summary>
    public const float Inner = 2.6f, Outer = 7.4f;

    /// <summary>The stairs take the outer part of that, above the pavement.</summary>
    public const float StairsInner = 5.5f;

    /// <summary>Where stairs meet the pavement, in the station's frame.</summary>
    public const float Foot = -PlatformLength / 2 - StairsLength;

    public Vector3 Forward => Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, Yaw));

    public static RailwayStation At(Place place)
    {
        // The place lies on the pavement and looks to the street; the platform is on its side.
        var line = CityPlan.Railway;
        var (x, z) = (place.Position.X, place.Position.Z);
        var onWestOrEast = MathF.Min(MathF.Abs(x - line.West), MathF.Abs(x - line.East)) < MathF.Min(MathF.Abs(z - line.South),
            MathF.Abs(z - line.North));
        var origin = onWestOrEast
            ? new Vector3(MathF.Abs(x - line.West) < MathF.Abs(x - line.East) ? line.West : line.East, 0, z)
            : new Vector3(x, 0, MathF.Abs(z - line.South) < MathF.Abs(z - line.North) ? line.South : line.North);
        return new(place.Name, origin, place.Yaw + 90);
    }

    /// <summary>Metres from the platform's middle, away from the stairs.</summary>
    public float Along(Vector3 point) => Vector3.Dot(point - Origin, Forward);

    public bool Covers(Vector3 point, float radius)
    {
        var local = Vector3.Transform(Maths.Flat(point) - Origin, Maths.Euler(0, -Yaw));
        return local.X > StairsInner - radius && local.X < Outer + radius && local.Z > Foot - 3 - radius
            && local.Z < -PlatformLength / 2 + radius;
    }
}
