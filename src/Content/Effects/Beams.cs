using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Effects;

/// <summary>Light that reaches from its object forward to the next thing, for as long as it is active.</summary>
static class Beams
{
    static readonly Texture softSides = SoftEdges.Across();

    static readonly Material glare = Glaring();

    [Template("Beams/Heat")]
    static SceneObject Heat() => Heat(0.6f);

    [Template("Beams/Strong")]
    static SceneObject Strong() => Heat(1);

    /// <param name="width">1 is half a metre, with its halo.</param>
    static SceneObject Heat(float width)
    {
        var impact = Impact(Palette.Orange);
        impact.Children.Add([Trace(), Glare(0.55f * width)]);
        var light = Part("Glow", new Light { color = Palette.Red, intensity = 1.2f, range = 6 }, new FlickeringLight { speed = 20 });
        LineRenderer[] lines =
        [
            Line(Palette.Orange with { A = 0.6f }, 0.5f * width, BlendMode.Additive, layer: 0),
            Line(Palette.Orange, 0.15f * width, BlendMode.Transparent, layer: 1),
            Line(Palette.Yellow.Lighter(0.85f), 0.075f * width, BlendMode.Transparent, layer: 2),
        ];
        // The halo begins inside the glare.
        lines[0].endWidth = 0.18f * width;
        return new("Heat beam")
        {
            Components = { new PrefabSettings { MoveDistance = 40, LayerMask = Layers.Seen & ~(1 << Layers.Player) } },
            Children =
            {
                Part("Ray", [.. lines, new LineProjectileCollisionBehaviour_Optimized
                {
                    LineRenderers = lines, EffectOnHit = impact, GoLight = light, IsCenterLightPosition = true,
                    EffectOnHiPrefab = Resources.Load<SceneObject>("Effects/Scorch")!.Find<AddMaterialOnHitEffect>(),
                }]),
                Glare(0.3f * width), impact, light,
            },
        };
    }

    /// <summary>A beam that also does something: whatever is in it is felt by the component, up to the first thing that stops it.</summary>
    /// <param name="width">Of the room in which it feels, in metres.</param>
    public static SceneObject Felt(this SceneObject beam, Component feeler, float width)
    {
        // It is stretched along its own x axis, to half the length.
        var room = new SceneObject("Room")
        {
            Layer = Layers.IgnoreRaycast, Transform = { LocalRotation = Maths.Euler(0, -90) },
            Components = { new BoxCollider { center = new(1.05f, 0, 0), size = new(2.1f, width, width), isTrigger = true } },
        };
        beam.FindBelow<LineProjectileCollisionBehaviour_Optimized>()!.ParticlesScale = room;
        beam.Layer = Layers.IgnoreRaycast;
        beam.Components.Add(new Body { isKinematic = true });
        beam.Components.Add(feeler);
        beam.Children.Add(room);
        return beam;
    }

    /// <summary>Only the reach of one; what is seen of it is up to its parts.</summary>
    public static SceneObject Plain(string name, LineProjectileCollisionBehaviour_Optimized reach, params SceneObject[] parts) => new(name)
    {
        Components = { new PrefabSettings { MoveDistance = 20, LayerMask = Layers.Seen & ~(1 << Layers.Player) } },
        Children = { new SceneObject[] { Part("Ray", reach) }.Concat(parts).ToArray() },
    };

    /// <summary>Soft on its long sides. Its ends lie in a glare.</summary>
    static LineRenderer Line(Color color, float width, BlendMode blend, int layer) => new()
    {
        material = new Material { Name = "Beam", texture = softSides, glow = 1, blend = blend, haze = false, queue = layer },
        castsShadow = false, startWidth = width, endWidth = width, startColor = color, endColor = color,
    };

    /// <summary>Before the lines, whose ends it hides.</summary>
    static Material Glaring()
    {
        var material = ParticleMaterials.Spark.Copy();
        (material.Name, material.haze, material.queue) = ("Glare", false, 3);
        return material;
    }

    /// <summary>A ball of light that trembles.</summary>
    static SceneObject Glare(float size) => Part("Glare", new ParticleSystem
    {
        material = glare, rate = 40, worldSpace = false, startLife = 0.08f, startSpeed = 0, startSize = (size * 0.8f, size * 1.2f),
        startColors = [Palette.Yellow.Lighter(0.75f)], colorOverLife = [Color.White, Color.White with { A = 0.5f }],
    });

    /// <summary>What the ray has passed over burns on for a while.</summary>
    static SceneObject Trace() => Part("Trace", new ParticleSystem
    {
        material = ParticleMaterials.Flame, rate = 45, playOnEnable = false, shape = new SphereShape { radius = 0.16f },
        startLife = (0.9f, 2.2f), startSpeed = (0.05f, 0.3f), startSize = (0.3f, 0.65f), startTurn = (-14, 14), gravity = -0.05f,
        turbulence = 0.5f, sizeOverLife = [0.5f, 1, 0.7f, 0.1f],
        colorOverLife = [Palette.Yellow.Lighter(0.4f), Palette.Yellow, Palette.Orange, Palette.Red with { A = 0.4f }],
    });

    /// <summary>Sparks and smoke fly off along the impact's forward axis.</summary>
    static SceneObject Impact(Color color) => new("Impact")
    {
        Components = { new Light { color = color, intensity = 1.4f, range = 3.5f }, new FlickeringLight { speed = 26 } },
        Children =
        {
            Part("Sparks", new ParticleSystem
            {
                material = ParticleMaterials.Spark, rate = 60, playOnEnable = false, shape = new ConeShape { radius = 0.03f, angle = 50 },
                startLife = (0.2f, 0.55f), startSpeed = (2, 7), startSize = (0.03f, 0.08f),
                startColors = [Color.White, Palette.Yellow.Lighter(0.3f), color], gravity = 1, streak = 0.03f,
                colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
            }),
            Part("Smoke", new ParticleSystem
            {
                material = ParticleMaterials.Smoke, rate = 12, playOnEnable = false, shape = new ConeShape { radius = 0.05f, angle = 25 },
                startLife = (0.7f, 1.3f), startSpeed = (0.3f, 0.8f), startSize = (0.12f, 0.25f), startTurn = (0, 360),
                startColors = [Palette.Slate with { A = 0.4f }], gravity = -0.1f, sizeOverLife = [0.6f, 1.6f],
                colorOverLife = [Color.White, Color.White with { A = 0 }],
            }),
        },
    };
}
