/*
 * Builds three particle templates: a flight trail, a bubble trail and a stroke. Their systems have
 * playOnEnable off, so nothing is given off until other code starts them. The two trails emit at a
 * steady rate, while a stroke is one burst of drops that shares its object with a sound source and
 * has a ripple ring from Waters as its child.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

/// <summary>What the hero leaves behind on his ways.</summary>
static class Trails
{
    /// <summary>
    /// Both ends are white, so only the alpha falls and a particle keeps the hue of its start
    /// colour.
    /// </summary>
    static readonly Color[] fading = [Color.White, Color.White with { A = 0 }];

    /// <summary>The tail of a kite: golden sparks that stay where he was.</summary>
    [Template("Effects/FlightTrail")]
    static SceneObject Flight() => new("Flight trail")
    {
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Soft, playOnEnable = false, rate = 46, shape = new SphereShape { radius = 0.16f },
                startLife = (0.5f, 0.9f), startSpeed = (0.1f, 0.4f), startSize = (0.05f, 0.13f),
                startColors = [Color.Hex(0xFFC52E) with { A = 0.8f }, Color.Hex(0xFFE7A0) with { A = 0.7f }],
                gravity = 0.05f, sizeOverLife = [1, 0.2f], colorOverLife = fading,
            },
        },
    };

    [Template("Effects/BubbleTrail")]
    static SceneObject Bubbles() => new("Bubble trail")
    {
        Components =
        {
            new ParticleSystem
            {
                // Gravity below zero lets the bubbles rise, while the sparks of the flight trail
                // sink a little.
                material = ParticleMaterials.Droplet, playOnEnable = false, rate = 40, shape = new SphereShape { radius = 0.2f },
                startLife = (0.6f, 1.2f), startSpeed = (0.2f, 0.6f), startSize = (0.03f, 0.1f),
                startColors = [Palette.Chalk with { A = 0.6f }],
                gravity = -0.2f, colorOverLife = fading,
            },
        },
    };

    /// <summary>Of one hand or foot; played again and again.</summary>
    [Template("Effects/Stroke")]
    static SceneObject Stroke() => new("Stroke")
    {
        Components =
        {
            new AudioSource { volume = 0.6f },
            new ParticleSystem
            {
                material = ParticleMaterials.Droplet, playOnEnable = false, loop = false, duration = 0.15f, rate = 0, bursts = [new(10)],
                shape = new ConeShape { radius = 0.1f, angle = 35, axis = Vector3.UnitY },
                startLife = (0.3f, 0.55f), startSpeed = (0.8f, 2.2f), startSize = (0.04f, 0.1f),
                startColors = [Palette.Haze with { A = 0.85f }, Palette.Chalk with { A = 0.9f }], gravity = 1, colorOverLife = fading,
            },
        },
        Children = { Ring() },
    };

    static SceneObject Ring()
    {
        // One burst of one particle makes a single ring, at most 0.9 wide and gone after 0.65
        // seconds.
        var ring = Waters.Ripples(0.9f, 0.65f, new Burst(1));
        // Ripples does not set playOnEnable, so it is turned off here; otherwise the ring could
        // appear without the drops.
        ring.Find<ParticleSystem>()!.playOnEnable = false;
        return ring;
    }
}
