/*
 * Builds a paint ball with its body, collider and a PaintBurst, which is handed everything for the
 * impact: a decal, a spray of droplets, the colours and a sound. Every call of Build makes its own
 * blot and splash, while the list of colours is shared by all balls.
 */
using Engine.Particles.Emitters;

namespace Content.TownSquare.Paint;

/// <summary>A ball of paint that bursts on the first thing it hits and leaves a blot there.</summary>
static class PaintBall
{
    /// <summary>
    /// For mesh and collider alike, so that the ball hits where it is seen to. Being so small, it
    /// needs continuous detection, or at speed it could pass through thin things between two steps.
    /// </summary>
    const float Radius = 0.11f;

    static readonly Color[] colors = [Palette.Red, Palette.Yellow, Palette.Teal, Palette.Violet, Palette.Orange, Palette.Blue];

    public static SceneObject Build() => new("Paint ball")
    {
        Layer = Layers.Impact,
        Components =
        {
            new MeshRenderer { mesh = Shapes.Sphere(Radius, 10) },
            new SphereCollider { radius = Radius },
            new Body { mass = 1, detection = DetectionMode.Continuous },
            new PaintBurst
            {
                blot = Blot(), splash = Splash(), colors = colors, sound = Resources.Load<AudioClip>("Sounds/Fighting/Kick"),
            },
        },
    };

    static SceneObject Blot() => new("Blot")
    {
        Components = { new Decal { material = PaintBlot.Material, size = new(1.3f), depth = 0.8f, life = 14, fade = 3 } },
    };

    static SceneObject Splash() => new("Splash")
    {
        Components =
        {
            new ParticleSystem
            {
                // The rate is 0 and nothing loops, so all droplets come from the single burst.
                material = ParticleMaterials.Droplet,
                loop = false, duration = 0.1f, rate = 0, bursts = [new(22)],
                shape = new ConeShape { radius = 0.05f, angle = 60 },
                startLife = (0.3f, 0.7f), startSpeed = (1.5f, 5), startSize = (0.05f, 0.13f), gravity = 1,
            },
        },
    };
}
