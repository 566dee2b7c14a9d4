/*
 * Builds the flamethrower's jet as a group with one particle system. Flames fly 14 to 17 a second
 * for at most 0.95 seconds, so drag aside they reach about 16 metres, and they collide only with
 * the four layers in the mask. Things on other layers, such as ammunition boxes, let them through.
 * The last colour is transparent, so flames fade out instead of vanishing.
 */
using Engine.Particles.Emitters;

namespace Content.Weapons;

/// <summary>The jet of a flamethrower; it stops where it hits.</summary>
static class Flames
{
    public static SceneObject Build() => new("Jet")
    {
        Components = { new ParticlesGroup() },
        Children =
        {
            new SceneObject("Fire")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        // It doesn't start by itself: whoever fires must play it. At a rate of 70,
                        // about 66 flames are alive at most.
                        material = ParticleMaterials.Flame, playOnEnable = false, rate = 70,
                        shape = new ConeShape { radius = 0.03f, angle = 5 },
                        startLife = (0.6f, 0.95f), startSpeed = (14, 17), startSize = (0.3f, 0.6f), startTurn = (0, 360),
                        spin = (-120, 120),
                        gravity = -0.2f, drag = 0.3f, collides = true, bounce = 0.15f,
                        collisionMask = 1 << Layers.Default | 1 << Layers.Impact | 1 << Layers.Climbable | 1 << Layers.Ground,
                        sizeOverLife = [0.3f, 1, 2, 2.6f, 1.6f],
                        colorOverLife = [Palette.Yellow.Lighter(0.5f), Palette.Yellow, Palette.Orange, Palette.Red,
                            Palette.Red.Darker(0.3f) with { A = 0 }],
                    },
                },
            },
        },
    };
}
