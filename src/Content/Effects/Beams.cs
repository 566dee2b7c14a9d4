using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Effects;

/// <summary>Light that reaches from its object forward to the next thing, for as long as it is active.</summary>
static class Beams
{
    [Template("Beams/Heat")]
    static SceneObject Heat() => Heat(1.6f);

    [Template("Beams/Strong")]
    static SceneObject Strong() => Heat(3);

    static SceneObject Heat(float width)
    {
        var impact = Impact(Palette.Orange);
        impact.Children.Add(Trace());
        var light = Part("Glow", new Light { color = Palette.Red, intensity = 1.2f, range = 6 }, new FlickeringLight { speed = 20 });
        var (core, halo) = (Line(Palette.Yellow.Lighter(0.7f), 0.04f * width, BlendMode.Transparent),
            Line(Palette.Orange with { A = 0.55f }, 0.13f * width, BlendMode.Transparent));
        return new("Heat beam")
        {
            Components = { new PrefabSettings { MoveDistance = 40, LayerMask = Layers.Seen & ~(1 << Layers.Player) } },
            Children =
            {
                Part("Ray", halo, core, new LineProjectileCollisionBehaviour_Optimized
                {
                    LineRenderers = [halo, core], EffectOnHit = impact, GoLight = light, IsCenterLightPosition = true,
                    EffectOnHiPrefab = Resources.Load<SceneObject>("Effects/Scorch")!.Find<AddMaterialOnHitEffect>(),
                }),
                impact, light,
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
    public static SceneObject Plain(string name, params SceneObject[] parts) => new(name)
    {
        Components = { new PrefabSettings { MoveDistance = 20, LayerMask = Layers.Seen & ~(1 << Layers.Player) } },
        Children = { new SceneObject[] { Part("Ray", new LineProjectileCollisionBehaviour_Optimized()) }.Concat(parts).ToArray() },
    };

    static LineRenderer Line(Color color, float width, BlendMode blend) => new()
    {
        material = new Material { Name = "Beam", glow = 1, blend = blend, haze = false }, castsShadow = false,
        startWidth = width, endWidth = width, startColor = color, endColor = color,
    };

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
