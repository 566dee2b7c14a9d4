using Content.City.Plan;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Landmarks;

/// <summary>Stands on a rock; height 0 is the sea.</summary>
static class Lighthouse
{
    /// <summary>Of its foot.</summary>
    public static readonly Vector3 Place = new(205, CityPlan.SeaLevel, 188);

    /// <summary>Metres from the foot to the lamp, and how far out one sees the light in the air.</summary>
    const float LampHeight = 30.3f, Reach = 170;

    public static readonly Vector3 Lamp = Place + Vector3.UnitY * LampHeight;

    const float TowerFoot = 4, BandHeight = 5;
    const int Bands = 5;

    static readonly Mesh rock = Shapes.Lathe([new(0, 4), new(8, 3.4f), new(11, 1.5f), new(13, -3), new(15, -10)], 11).Scaled(1, 1, 0.8f)
        .Faceted().Graded(Palette.Stone.Darker(0.3f), Palette.Stone.Lighter(0.1f));

    /// <summary>It widens slowly, so that whoever climbs the tower gets onto it.</summary>
    static readonly Mesh gallery = Shapes.Combine(
        Shapes.Cylinder(2.05f, 2.2f, 14, 3.2f).Standing().Moved(0, 26.6f, 0).Tinted(Palette.Slate.Lighter(0.08f)),
        Shapes.Cylinder(3.2f, 0.5f, 14).Moved(0, 29, 0).Tinted(Palette.Slate));

    static readonly Mesh lamp = Shapes.Cylinder(1.5f, 2.6f, 10).Standing().Moved(0, 29, 0).Tinted(Palette.LampLight.color);

    static readonly Mesh hat = Shapes.Cone(2.3f, 2, 12).Standing().Moved(0, 31.6f, 0).Tinted(Palette.Red);

    /// <summary>In one piece, for climbers would be caught where two bands meet.</summary>
    static readonly Mesh tower = Shapes.Cylinder(Radius(0), Bands * BandHeight, 14, Radius(Bands)).Standing().Moved(0, TowerFoot, 0);

    public static SceneObject Build()
    {
        var bands = Enumerable.Range(0, Bands).Select(static number => Band(number, number % 2 == 0 ? Palette.Chalk : Palette.Red));
        var lighthouse = Scenery("Lighthouse", Shapes.Combine([rock, gallery, .. bands])).Climbable();
        foreach (var part in (ReadOnlySpan<Mesh>)[rock, tower, gallery])
            lighthouse.Components.Add(new MeshCollider { mesh = part, convex = true });
        lighthouse.Children.Add(LampRoom());
        return lighthouse.At(Place);
    }

    /// <summary>Nobody climbs it: he would push his head through its hat.</summary>
    static SceneObject LampRoom() => Scenery("Lighthouse's lamp", Shapes.Combine(lamp, hat))
        .With(new MeshCollider { mesh = lamp, convex = true }).With(new MeshCollider { mesh = hat, convex = true });

    static float Radius(int band) => 3.4f - band * 0.28f;

    static Mesh Band(int number, Color color) => Shapes.Cylinder(Radius(number), BandHeight, 14, Radius(number + 1)).Standing()
        .Moved(0, TowerFoot + number * BandHeight, 0).Tinted(color);

    /// <summary>The lamp, as long as somebody sees to it.</summary>
    public static SceneObject Light() => new("Lighthouse's light")
    {
        Transform = { LocalPosition = Lamp },
        Components = { new MeshRenderer { mesh = light, material = shine, castsShadow = false }, new Turntable { degreesPerSecond = 36 } },
    };

    static readonly Material shine = new()
    {
        Name = "Lighthouse's light", color = Palette.LampLight.color, glow = 1, blend = BlendMode.Additive, doubleSided = true,
    };

    static readonly Mesh light = Shapes.Combine(Shapes.Sphere(3, 10).Tinted(Color.White with { A = 0.7f }), Ray(90), Ray(-90));

    /// <summary>Brightest at the lamp.</summary>
    static Mesh Ray(float pitch) => Shapes.Lathe([new(1.2f, 0), new(13, Reach)], 16)
        .Graded(Color.White with { A = 0.6f }, Color.White with { A = 0 }).Turned(pitch: pitch);
}
