using Content.City.Props.Street;
using Content.Things;
using static Content.City.Plan.RailwayStation;
using static Content.Things.Crafting;

namespace Content.City.Railway;

/// <summary>Leans on posts at the back of a platform and reaches out over the train.</summary>
static class PlatformRoof
{
    const float Width = Outer - Inner + 1.2f, Length = PlatformLength * 0.7f, Slope = 6, Above = PlatformHeight + 3.4f;
    const float Middle = (Inner + Outer) / 2, PostAt = Outer - 0.5f;

    /// <summary>Metres between two posts, and from the middle to the last one.</summary>
    const float Span = 6, LastPost = 12;
    const int PostCount = (int)(LastPost / Span * 2) + 1;

    /// <summary>Over the heads of those who wait, metres above the platform.</summary>
    const float SignHeight = 2.45f, Letters = 0.42f;

    static readonly Color paint = Palette.Teal, iron = Palette.Chalk;

    public static SceneObject Build(string station)
    {
        var (slab, posts) = (Shapes.Box(Width, 0.18f, Length).Tinted(paint), new List<Mesh>());
        for (var z = -LastPost; z <= LastPost; z += Span)
            posts.Add(Shapes.Box(0.2f, 3.5f, 0.2f).Standing().Moved(PostAt, PlatformHeight, z));
        return new SceneObject("Roof")
        {
            Components =
            {
                new MeshRenderer { mesh = Shapes.Combine(Leaning(Shapes.Combine(slab, Trim())), Posts()), isStatic = true },
                Lights.Lit(Leaning(Tubes())), new MeshCollider { mesh = Shapes.Combine([Leaning(slab), .. posts]) },
                new NavigationArea { area = NavigationAreas.NotWalkable },
            },
        }.Detailed(Hangers()).Showing(Signs(station)).AsGround();
    }

    static Mesh Leaning(Mesh mesh) => mesh.Turned(roll: Slope).Moved(Middle, Above, 0);

    /// <summary>A light ceiling on ribs, and a yellow edge towards the train.</summary>
    static Mesh Trim() => Shapes.Combine(
        Box(Palette.Butter.Lighter(0.2f), Width - 0.2f, 0.04f, Length - 0.2f, 0, -0.14f),
        Box(paint.Darker(0.2f), Width - 0.3f, 0.16f, 0.12f, 0, -0.28f).Row(PostCount, 0, 0, Span).Moved(0, 0, -LastPost),
        Box(Palette.Yellow, 0.08f, 0.26f, Length + 0.04f, -Width / 2, -0.15f),
        Box(paint.Darker(0.2f), 0.12f, 0.22f, Length + 0.04f, Width / 2, -0.13f));

    /// <summary>Round, with a foot, and a strut that carries the roof over the platform.</summary>
    static Mesh Posts() => Shapes.Combine(
        Post(iron, 0.1f, 3.3f, sides: 8), Post(paint, 0.16f, 0.5f, sides: 8, top: 0.13f),
        Beam(iron, new(0, 2.1f, 0), new(-1.7f, 3.3f, 0), 0.1f), Beam(iron, new(0, 2.6f, 0), new(0.6f, 3.3f, 0), 0.08f))
        .Row(PostCount, 0, 0, Span).Moved(PostAt, PlatformHeight, -LastPost);

    static Mesh Tubes() => Box(Palette.LampLight.color, 0.16f, 0.05f, 2.6f, 0, -0.2f).Row(4, 0, 0, Span).Moved(0, 0, Span / 2 - LastPost);

    static IEnumerable<float> SignPlaces => [-Span * 1.5f, Span * 1.5f];

    static Mesh Hangers() => Shapes.Combine([.. SignPlaces.Select(static z => Shapes.Combine(
        Box(Palette.Ink, 0.08f, Letters + 0.06f, Letters * 4 + 0.06f, 0, -0.03f), Box(Palette.Ink, 0.03f, 0.5f, 0.03f, 0, Letters, -0.6f),
        Box(Palette.Ink, 0.03f, 0.5f, 0.03f, 0, Letters, 0.6f)).Moved(Middle, PlatformHeight + SignHeight, z))]);

    /// <summary>Read from the train and from the platform.</summary>
    static Mesh Signs(string station) => Shapes.Combine([.. SignPlaces.SelectMany(z => new[] { 90, -90 }.Select(yaw =>
        Boards.Panel(station, Letters).Turned(yaw: yaw).Moved(Middle - MathF.Sign(yaw) * 0.045f, PlatformHeight + SignHeight, z)))]);
}
