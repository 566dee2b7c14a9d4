namespace Content.City.Plan;

/// <summary>The elevated railway: a closed line above four streets, on posts that stand at the kerbs.</summary>
public static class RailwayLayout
{
    /// <summary>Height of the rails over the street.</summary>
    public const float Height = 7.6f;

    public const float CornerRadius = 22;

    const int CornerSteps = 6;

    /// <summary>Between two posts of one street at most, and from a crossing's last pavement to the first post.</summary>
    const float Span = 25, AwayFromCrossing = 3;

    /// <summary>From the kerb to the middle of a leg, and from there to its corners.</summary>
    const float BesideKerb = 0.7f, Girth = 0.5f;

    /// <summary>The line clockwise, seen from above; the last point leads back to the first.</summary>
    public static readonly Vector3[] Line = [.. Corners().SelectMany(corner => corner)];

    public static readonly RailwayStation[] Stations =
        [.. CityLayout.Places.Where(place => place.Kind == PlaceKind.Station).Select(RailwayStation.At)];

    public static readonly RailwayPost[] Posts = [.. FindPosts()];

    static readonly Vector3[] feet = [.. Posts.SelectMany(static post => post.Feet)];

    /// <summary>False where a post or the foot of stairs stands on the ground.</summary>
    public static bool IsFree(Vector3 point, float radius) =>
        !Array.Exists(feet, foot => Vector3.Distance(foot, Maths.Flat(point)) < radius + Girth)
        && !Array.Exists(Stations, station => station.Covers(point, radius));

    static IEnumerable<Vector3[]> Corners()
    {
        var line = CityPlan.Railway.Shrunk(CornerRadius);
        // Turning right at the north-west, the north-east and so on.
        var centres = new[] { new Vector3(line.West, Height, line.North), new(line.East, Height, line.North),
            new(line.East, Height, line.South), new(line.West, Height, line.South) };
        for (var corner = 0; corner < 4; corner++)
            yield return [.. Enumerable.Range(0, CornerSteps + 1).Select(step =>
            {
                var (sin, cos) = MathF.SinCos((corner + (float)step / CornerSteps) * MathF.PI / 2);
                return centres[corner] + new Vector3(-cos, 0, sin) * CornerRadius;
            })];
    }

    static IEnumerable<RailwayPost> FindPosts()
    {
        var line = CityPlan.Railway;
        foreach (var street in CityLayout.Streets)
        {
            var at = street.Street.At;
            var middle = (street.Start + street.End) / 2;
            var runsUnder = street.RunsNorth
                ? (at == line.West || at == line.East) && middle.Z > line.South && middle.Z < line.North
                : (at == line.South || at == line.North) && middle.X > line.West && middle.X < line.East;
            if (!runsUnder)
                continue;
            var (from, to) = (FirstPost(street, street.From), FirstPost(street, street.To));
            var length = Vector3.Distance(street.From.Position, street.To.Position) - from - to;
            var spans = (int)MathF.Ceiling(length / Span);
            for (var post = 0; post <= spans; post++)
                if (BesideStairs(street.From.Position + street.Forward * (from + length * post / spans)) is { } place)
                    yield return new(place, street.RunsNorth ? 0 : 90, street.Kind.Roadway + BesideKerb);
        }
        // One post each carries the middle of a bend, on the pavement inside of it.
        var inset = CornerRadius * (1 - MathF.Sqrt(0.5f));
        var bends = line.Shrunk(inset);
        yield return new(new(bends.West, 0, bends.South), -45, 0);
        yield return new(new(bends.West, 0, bends.North), 45, 0);
        yield return new(new(bends.East, 0, bends.South), 45, 0);
        yield return new(new(bends.East, 0, bends.North), -45, 0);
    }

    /// <summary>
    /// Between a post and the stairs of a station a car would have no way out. Behind them it stands within them instead; before them
    /// there is none.
    /// </summary>
    static Vector3? BesideStairs(Vector3 post)
    {
        const float room = 8, within = 1;
        foreach (var station in Stations)
            if (Vector3.Distance(post, station.Origin) < -RailwayStation.Foot + room)
            {
                var along = station.Along(post);
                if (along < RailwayStation.Foot)
                    return null;
                if (along is > -RailwayStation.PlatformLength / 2 and < -RailwayStation.PlatformLength / 2 + room)
                    return post - station.Forward * (along + RailwayStation.PlatformLength / 2 + within);
            }
        return post;
    }

    static float FirstPost(StreetPiece street, Crossing crossing)
    {
        var (line, at) = (CityPlan.Railway, crossing.Position);
        var isBend = (at.X == line.West || at.X == line.East) && (at.Z == line.South || at.Z == line.North);
        return isBend ? CornerRadius + 1 : (street.RunsNorth ? crossing.Eastward : crossing.Northward).Half + AwayFromCrossing;
    }
}
