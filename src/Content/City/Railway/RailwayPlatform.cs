using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props.Street;
using static Content.City.Plan.RailwayStation;
using static Content.Things.Placing;

namespace Content.City.Railway;

/// <summary>A platform under a light roof, with stairs from the pavement.</summary>
static class RailwayPlatform
{
    const float Thickness = 0.4f, Width = Outer - Inner, StairsWidth = Outer - StairsInner;
    const float Middle = (Inner + Outer) / 2, StairsMiddle = (StairsInner + Outer) / 2;
    const float Climb = PlatformHeight - BlockSlab.Height;

    /// <summary>Metres by which what decorates the stairs' sides is wider than the steps.</summary>
    const float Trim = 0.12f;

    /// <summary>Between the piers at the sides of the stairs, and the first one in which there is room for a poster.</summary>
    const int Fields = 6, HighFields = 4;

    const float Pier = 0.2f, PosterHeight = 0.66f, PosterFoot = 1.2f;

    static readonly Color wall = Palette.Chalk, roof = Palette.Teal;
    static readonly Color[] tiles = [Palette.Butter, Palette.Terracotta.Lighter(0.15f), Palette.Teal.Lighter(0.35f)];

    public static SceneObject Build(RailwayStation station) => new(station.Name)
    {
        Transform = { LocalPosition = station.Origin, LocalEulerAngles = new(0, station.Yaw, 0) },
        Components = { new NavigationArea { area = NavigationAreas.Walkable } },
        Children =
        {
            Solid("Platform", Platform(), new(Width, Thickness, PlatformLength)).At(Middle, PlatformHeight - Thickness, 0),
            Stairs().At(StairsMiddle, BlockSlab.Height, -(PlatformLength + StairsLength) / 2),
            Roof(),
            Rail(PlatformLength).At(Outer - 0.1f, PlatformHeight, 0),
            Rail(Width).At(Middle, PlatformHeight, PlatformLength / 2 - 0.1f, yaw: 90),
            Rail(StairsInner - Inner).At((Inner + StairsInner) / 2, PlatformHeight, 0.1f - PlatformLength / 2, yaw: 90),
        },
    };

    static Mesh Platform() => Shapes.Combine(
        Shapes.Box(Width, Thickness, PlatformLength).Standing().Tinted(Palette.Concrete.Lighter(0.2f)),
        Shapes.Box(0.25f, 0.02f, PlatformLength).Moved(0.4f - Width / 2, Thickness + 0.01f, 0).Tinted(Palette.Yellow));

    static SceneObject Stairs()
    {
        var stairs = Steps();
        for (var field = HighFields; field <= Fields; field++)
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                stairs.Advertising(field + side, PosterHeight, (StairsWidth / 2 + 0.05f) * side, PosterFoot, MiddleOf(field), -90 * side);
        return stairs;
    }

    static SceneObject Steps() => new("Stairs")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Combine(
                    [Shapes.Stairs(StairsWidth, Climb, StairsLength, 28).Tinted(Palette.Concrete.Lighter(0.1f)), .. Sides()]).Standing(),
                isStatic = true,
            },
            new MeshCollider { mesh = Shapes.Wedge(StairsWidth + Trim, Climb, StairsLength).Standing(), convex = true },
        },
    };

    /// <summary>
    /// One walks along them on the pavement: a plinth, a band below the steps, and between each two piers a tiled field, with a frame
    /// for a poster where it is high enough.
    /// </summary>
    static IEnumerable<Mesh> Sides()
    {
        const float plinth = 0.5f, band = 0.45f, margin = 0.35f, tile = 0.4f, joint = 0.03f;
        yield return Side(0.1f, Palette.Concrete.Darker(0.25f), (0, 0), (At(plinth), plinth), (StairsLength, plinth), (StairsLength, 0));
        yield return Side(Trim, roof, (0, 0), (StairsLength, Climb), (StairsLength, Climb - band), (At(band), 0));
        for (var i = 1; i <= Fields; i++)
        {
            var (from, to) = (StairsLength * (i - 1) / Fields, StairsLength * i / Fields - Pier);
            yield return Side(0.08f, wall, (to, 0), (to, Height(to)), (to + Pier, Height(to + Pier)), (to + Pier, 0));
            var (left, right, bottom) = (from + margin, to - margin, plinth + margin);
            var (top, highest) = (Height(left) - band - margin, Height(right) - band - margin);
            if (top <= bottom)
                continue;
            var color = tiles[i % tiles.Length];
            yield return Side(0.04f, color, (left, bottom), (left, top), (right, highest), (right, bottom));
            for (var y = bottom + tile; y < highest; y += tile)
                if (MathF.Max(left, At(y + band + margin + joint)) is var start && start < right)
                    yield return Side(0.05f, color.Lighter(0.35f), (start, y), (start, y + joint), (right, y + joint), (right, y));
            for (var x = left + tile; x < right - joint; x += tile)
                yield return Side(0.05f, color.Lighter(0.35f), (x, bottom), (x, Height(x) - band - margin),
                    (x + joint, Height(x) - band - margin), (x + joint, bottom));
            if (i >= HighFields)
                yield return Shapes.Box(StairsWidth + 0.08f, PosterHeight + 0.12f, PosterHeight * 2 + 0.12f).Tinted(Palette.Slate)
                    .Moved(0, PosterFoot + PosterHeight / 2 - Climb / 2, MiddleOf(i));
        }

        static float Height(float along) => along / StairsLength * Climb;
        static float At(float height) => height / Climb * StairsLength;
    }

    /// <summary>Of a field, from the middle of the stairs.</summary>
    static float MiddleOf(int field) => StairsLength * (field - 0.5f) / Fields - Pier / 2 - StairsLength / 2;

    /// <summary>The same on both.</summary>
    /// <param name="thickness">Of both together.</param>
    /// <param name="corners">Metres from the foot and above it, clockwise.</param>
    static Mesh Side(float thickness, Color color, params ReadOnlySpan<(float Along, float Height)> corners)
    {
        var outline = new Vector2[corners.Length];
        for (var i = 0; i < outline.Length; i++)
            outline[i] = new(corners[i].Along - StairsLength / 2, corners[i].Height - Climb / 2);
        return Shapes.Extrusion(outline, StairsWidth + thickness).Turned(yaw: -90).Tinted(color);
    }

    static SceneObject Rail(float length) => Solid("Rail", Shapes.Combine(
        Shapes.Box(0.06f, 0.08f, length).Moved(0, 1.05f, 0).Tinted(roof),
        Shapes.Box(0.03f, 0.9f, length).Moved(0, 0.5f, 0).Tinted(Palette.Haze.Lighter(0.3f))), new(0.1f, 1.1f, length));

    static SceneObject Roof()
    {
        var parts = new List<Mesh>
        {
            Shapes.Box(Width + 1.2f, 0.18f, PlatformLength * 0.7f).Turned(roll: 6).Moved(Middle, PlatformHeight + 3.4f, 0)
                .Tinted(roof),
        };
        for (var z = -12; z <= 12; z += 6)
            parts.Add(Shapes.Box(0.2f, 3.5f, 0.2f).Standing().Moved(Outer - 0.5f, PlatformHeight, z).Tinted(wall));
        return Shaped("Roof", Shapes.Combine([.. parts])).With(new NavigationArea { area = NavigationAreas.NotWalkable });
    }
}
