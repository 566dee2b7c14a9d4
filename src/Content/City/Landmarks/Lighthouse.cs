using Content.City.Plan;

namespace Content.City.Landmarks;

/// <summary>Stands on a rock; height 0 is the sea.</summary>
static class Lighthouse
{
    /// <summary>Of its foot.</summary>
    public static readonly Vector3 Place = new(205, CityPlan.SeaLevel, 188);

    /// <summary>Metres from the foot to the lamp, and how far out one sees the light in the air.</summary>
    const float LampHeight = 30.3f, Reach = 170;

    public static readonly Vector3 Lamp = Place + Vector3.UnitY * LampHeight;

    public static readonly Mesh Model = Shapes.Combine(
        Shapes.Lathe([new(0, 4), new(8, 3.4f), new(11, 1.5f), new(13, -3), new(15, -10)], 11).Scaled(1, 1, 0.8f).Faceted()
            .Graded(Palette.Stone.Darker(0.3f), Palette.Stone.Lighter(0.1f)),
        Band(0, Palette.Chalk), Band(1, Palette.Red), Band(2, Palette.Chalk), Band(3, Palette.Red), Band(4, Palette.Chalk),
        Shapes.Cylinder(3.2f, 0.5f, 14).Moved(0, 29, 0).Tinted(Palette.Slate),
        Shapes.Cylinder(1.5f, 2.6f, 10).Standing().Moved(0, 29, 0).Tinted(Palette.LampLight.color),
        Shapes.Cone(2.3f, 2, 12).Standing().Moved(0, 31.6f, 0).Tinted(Palette.Red));

    static Mesh Band(int number, Color color)
    {
        const float Height = 5;
        float Radius(int band) => 3.4f - band * 0.28f;
        return Shapes.Cylinder(Radius(number), Height, 14, Radius(number + 1)).Standing().Moved(0, 4 + number * Height, 0)
            .Tinted(color);
    }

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
