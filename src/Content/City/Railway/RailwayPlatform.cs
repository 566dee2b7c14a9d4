using Content.City.Ground;
using Content.City.Plan;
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

    static SceneObject Stairs() => new SceneObject("Stairs")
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

    /// <summary>One walks along them on the pavement: a plinth, a band below the steps, and a tiled field between each two piers.</summary>
    static IEnumerable<Mesh> Sides()
    {
        const float plinth = 0.5f, band = 0.45f, pier = 0.2f, margin = 0.35f;
        const int fields = 6;
        yield return Side(0.1f, Palette.Concrete.Darker(0.25f), (0, 0), (At(plinth), plinth), (StairsLength, plinth), (StairsLength, 0));
        yield return Side(Trim, roof, (0, 0), (StairsLength, Climb), (StairsLength, Climb - band), (At(band), 0));
        for (var i = 1; i <= fields; i++)
        {
            var (from, to) = (StairsLength * (i - 1) / fields, StairsLength * i / fields - pier);
            yield return Side(0.08f, wall, (to, 0), (to, Height(to)), (to + pier, Height(to + pier)), (to + pier, 0));
            var (left, right, bottom) = (from + margin, to - margin, plinth + margin);
            if (Height(left) - band - margin > bottom)
                yield return Side(0.04f, tiles[i % tiles.Length], (left, bottom), (left, Height(left) - band - margin),
                    (right, Height(right) - band - margin), (right, bottom));
        }

        static float Height(float along) => along / StairsLength * Climb;
        static float At(float height) => height / Climb * StairsLength;
    }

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
