/*
 * Builds a short spray of sparks and a lasting fire. The fire layers flames on its root, embers in
 * one child and a thin smoke column from DustAndSmoke in another, and Fleeting.Sounding adds a
 * looped sound that starts when it is enabled. Neither effect gets a Poolable here, so their end
 * is up to whoever places them.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

static class Fires
{
    /// <summary>Once, along the object's forward axis: metal on metal, a bullet on stone.</summary>
    [Template("Effects/Sparks")]
    static SceneObject Sparks() => new("Sparks")
    {
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Spark,
                loop = false, duration = 0.1f, rate = 0, bursts = [new(28)],
                shape = new ConeShape { radius = 0.02f, angle = 50 },
                startLife = (0.25f, 0.7f), startSpeed = (3, 9), startSize = (0.05f, 0.1f),
                startColors = [Palette.Yellow, Palette.Yellow.Lighter(0.4f)],
                gravity = 1, drag = 1, streak = 0.03f,
                colorOverLife = [Color.White, Palette.Orange, Palette.Red with { A = 0 }],
            },
        },
    };

    /// <summary>
    /// The type is written out after new because Sounding is called on the result, and a bare new()
    /// can't take a call.
    /// </summary>
    [Template("Effects/Fire")]
    static SceneObject Fire() => new SceneObject("Fire")
    {
        Components =
        {
            new ParticleSystem
            {
                // Flames tilt by 14 degrees at most, so their tips stay up, unlike smoke, which
                // may start at any turn. At 30 a second and a life of up to 1 second, about 30
                // burn at once at most.
                material = ParticleMaterials.Flame,
                rate = 30,
                shape = new ConeShape { radius = 0.24f, angle = 8, axis = Vector3.UnitY },
                startLife = (0.5f, 1), startSpeed = (1, 2), startSize = (0.5f, 0.9f), startTurn = (-14, 14),
                gravity = -0.1f, turbulence = 1.2f,
                sizeOverLife = [0.6f, 1, 0.65f, 0.15f],
                colorOverLife = [Palette.Yellow.Lighter(0.4f), Palette.Yellow, Palette.Orange, Palette.Red with { A = 0.5f }],
            },
        },
        Children =
        {
            new SceneObject("Embers")
            {
                // Embers outlive the flames, up to 1.8 seconds against 1, and the strong
                // turbulence makes them wander.
                Components =
                {
                    new ParticleSystem
                    {
                        material = ParticleMaterials.Spark,
                        rate = 8,
                        shape = new ConeShape { radius = 0.3f, angle = 20, axis = Vector3.UnitY },
                        startLife = (0.8f, 1.8f), startSpeed = (1, 2.4f), startSize = (0.03f, 0.06f),
                        startColors = [Palette.Orange],
                        gravity = -0.1f, turbulence = 4, colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
                    },
                },
            },
            new SceneObject("Smoke")
            {
                Transform = { LocalPosition = new(0, 0.9f, 0) },
                Components = { DustAndSmoke.SmokeColumn(Palette.Slate with { A = 0.2f }) },
            },
        },
    }.Sounding("Sounds/Elements/Fire");
}
