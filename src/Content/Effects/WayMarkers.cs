using Content.Things;
using Engine.Particles.Emitters;

namespace Content.Effects;

/// <summary>Light on the ground that says: here one can go somewhere.</summary>
static class WayMarkers
{
    const float Radius = 1;

    /// <summary>Of the light in a room, in metres.</summary>
    const float Indoors = 2.8f;

    /// <summary>Metres over the ground, and over the paths and slabs that lie on it.</summary>
    const float Foot = 0.07f;

    const int Sides = 32, Layers = 5;

    static readonly Color gold = Palette.Gold.Lighter(0.1f);

    /// <summary>From the street; seen from afar.</summary>
    [Template("Effects/WayIn")]
    static SceneObject WayIn() => Marker(gold, height: 7);

    /// <summary>Around something that would hide a light at its middle.</summary>
    public static GameplayEffect Around(float radius)
    {
        // Full light would be white on sand in the sun.
        var marker = Marker(gold.Darker(0.7f), height: 7, goalRing).Find<GameplayEffect>()!;
        marker.Encircle(radius);
        return marker;
    }

    /// <summary>From one room to the next.</summary>
    [Template("Effects/WayOn")]
    static SceneObject WayOn() => Marker(gold, Indoors);

    /// <summary>Where something can be called that is better left alone.</summary>
    [Template("Effects/Challenge")]
    static SceneObject Challenge() => Marker(Palette.Red, height: 18, blend: BlendMode.Transparent);

    [Template("Effects/WayOut")]
    static SceneObject WayOut() => Marker(Palette.Teal.Lighter(0.2f), Indoors);

    /// <summary>Where a quest wants the player to be.</summary>
    [Template("Effects/ObjectiveMark")]
    static SceneObject Objective() => Marker(Palette.Green, height: 24, goalRing);

    /// <summary>Where something lies that a quest is about: in the colour of its goals, not of doors and of those who offer more.</summary>
    [Template("Effects/FindMark")]
    static SceneObject Find() => Marker(Palette.Green, height: 7);

    /// <summary>Where a job leads.</summary>
    [Template("Effects/JobMark")]
    static SceneObject Job() => Marker(Palette.Orange, height: 24);

    /// <summary>Under what one can take or buy: the ring before doors, only smaller.</summary>
    public static SceneObject Halo(Color color) => new("Glow")
    {
        Transform = { LocalPosition = new(0, 0.04f, 0) },
        Components =
        {
            new MeshRenderer
            {
                mesh = smallRing, castsShadow = false,
                material = new Material
                {
                    Name = "Halo", color = color.Lighter(0.12f), glow = 1, blend = BlendMode.Transparent, doubleSided = true,
                },
            },
        },
    };

    /// <param name="blend">Light that is added turns red on grass into gold.</param>
    static SceneObject Marker(Color color, float height, Mesh? outline = null, BlendMode blend = BlendMode.Additive)
    {
        var light = new Material { Name = "Way marker", color = color, glow = 1, blend = blend, doubleSided = true };
        var ring = new SceneObject("Ring")
        {
            Components = { new MeshRenderer { mesh = outline ?? Ring, material = light, castsShadow = false } },
        };
        return new("Way marker")
        {
            Components =
            {
                new GameplayEffect { ring = ring.Transform },
                new ParticleSystem
                {
                    material = ParticleMaterials.Spark,
                    rate = 9, shape = new ConeShape { radius = Radius * 0.9f, angle = 0, axis = Vector3.UnitY },
                    startLife = (1.4f, 2.4f), startSpeed = (0.5f, 1.1f), startSize = (0.05f, 0.11f),
                    startColors = [color.Lighter(0.3f)], sizeOverLife = [0, 1, 1, 0],
                },
            },
            Children =
            {
                ring,
                new SceneObject("Sign")
                {
                    Components =
                    {
                        new MeshRenderer { mesh = Column(height), material = light, castsShadow = false }, new MakingWay(),
                    },
                    Children =
                    {
                        new SceneObject("Arrow")
                        {
                            Transform = { LocalPosition = new(0, 2.1f, 0) },
                            Components =
                            {
                                new MeshRenderer { mesh = Arrow, material = tip, castsShadow = false }, new Bobbing(),
                            },
                        },
                    },
                },
            },
        };
    }

    static readonly Material tip = new() { Name = "Way arrow", color = Palette.Orange.Darker(0.05f), glow = 0.7f };

    public static readonly Mesh Arrow = Shapes.Extrusion(
        [new(0, -0.42f), new(-0.42f, 0.06f), new(-0.17f, 0.06f), new(-0.17f, 0.46f), new(0.17f, 0.46f), new(0.17f, 0.06f),
         new(0.42f, 0.06f)], 0.16f);

    /// <summary>Around a light on the ground, one metre from its middle.</summary>
    public static readonly Mesh Ring = Outline(0.6f);

    /// <summary>Narrower, because some are forty metres wide.</summary>
    static readonly Mesh goalRing = Outline(0.88f);

    static readonly Mesh smallRing = Ring.Scaled(0.5f);

    /// <summary>Light that is denser in the middle and fades upwards.</summary>
    public static Mesh Column(float height, float radius = Radius, float brightness = 0.11f) => Rings(glow =>
    {
        for (var layer = 1; layer <= Layers; layer++)
            Band(glow, new(radius * layer / Layers, Foot), brightness, new(radius * layer / Layers, height), 0);
    });

    /// <param name="inside">Share of the radius at which its light ends.</param>
    static Mesh Outline(float inside) => Rings(glow =>
    {
        Band(glow, new(Radius, Foot), 0.9f, new(Radius * 1.02f, 0.45f), 0);
        Band(glow, new(Radius * (1 + (1 - inside) * 0.3f), Foot), 0, new(Radius, Foot), 1);
        Band(glow, new(Radius, Foot), 1, new(Radius * inside, Foot), 0);
    });

    static Mesh Rings(Action<MeshBuilder> bands)
    {
        var glow = new MeshBuilder();
        bands(glow);
        return glow.Build("Way marker");
    }

    /// <summary>Round the middle, from one distance and height to another.</summary>
    static void Band(MeshBuilder glow, Vector2 from, float brightness, Vector2 to, float endBrightness)
    {
        for (var side = 0; side <= Sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / Sides);
            glow.Color = Color.White with { A = brightness };
            var near = glow.Vertex(new(sin * from.X, from.Y, cos * from.X), Vector3.UnitY);
            glow.Color = Color.White with { A = endBrightness };
            var far = glow.Vertex(new(sin * to.X, to.Y, cos * to.X), Vector3.UnitY);
            if (side > 0)
                glow.Face(near - 2, far - 2, far).Face(near - 2, far, near);
        }
    }
}
