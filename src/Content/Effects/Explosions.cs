/*
 * Builds an explosion from five layers that start together or shortly after one another, each a
 * child object made by Fleeting.Part. A flash with a light comes first, with 34 fire puffs in two
 * bursts, 46 sparks and 20 splinters. Smoke waits until 0.12 seconds, so that it takes over as the
 * fire darkens. Fleeting.Effect joins the layers, adds the sound and sends the whole back to its
 * pool, and HeardFrom then widens its hearing range.
 */
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Effects;

/// <summary>
/// The 4.5 seconds must outlast the slowest layer: the second smoke burst comes at 0.3 and lives up
/// to 3.4, so the last of it goes at 3.7. Whoever lengthens a life or delays a burst has to check
/// this sum. HeardFrom changes the audio source that Effect adds only when it is given a sound;
/// without one it would fail on null. It replaces the usual 6 and 80 metres with 25 and 300.
/// </summary>
static class Explosions
{
    /// <summary>A flash, a ball of fire that turns to smoke, and things that fly.</summary>
    [Template("Effects/Explosion")]
    static SceneObject Explosion() => Effect("Explosion", 4.5f, "Sounds/Elements/Explosion",
        Part("Flash",
            new ParticleSystem
            {
                material = EffectPictures.Glow, loop = false, duration = 0.1f, rate = 0, bursts = [new(1)], worldSpace = false,
                startLife = 0.18f, startSpeed = 0, startSize = 9, startColors = [Palette.Yellow.Lighter(0.6f)],
                sizeOverLife = [0.5f, 1, 0.8f], colorOverLife = [Color.White, Color.White with { A = 0 }],
            },
            new Light { color = Palette.Orange.Lighter(0.3f), intensity = 5, range = 16 }, new FlashingLight { duration = 0.9f }),
        Part("Fire ball", new ParticleSystem
        {
            material = EffectPictures.FireBall, loop = false, duration = 0.3f, rate = 0, bursts = [new(22), new(12, Time: 0.08f)],
            shape = new SphereShape { radius = 0.5f, half = Vector3.UnitY },
            startLife = (0.45f, 1.1f), startSpeed = (2, 8), startSize = (1.3f, 2.6f), startTurn = (0, 360), spin = (-60, 60),
            startColors = [Color.White, Palette.Butter], drag = 3.5f, gravity = -0.12f, sizeOverLife = [0.4f, 1, 1.2f, 1],
            colorOverLife =
            [
                Palette.Yellow.Lighter(0.5f), Palette.Yellow, Palette.Orange, Palette.Red.Darker(0.25f) with { A = 0.8f },
                Palette.Ink with { A = 0 },
            ],
        }),
        Part("Smoke", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.6f, rate = 0,
            bursts = [new(10, Time: 0.12f), new(10, Time: 0.3f)], shape = new SphereShape { radius = 1, half = Vector3.UnitY },
            startLife = (1.8f, 3.4f), startSpeed = (0.8f, 3), startSize = (1.4f, 2.6f), startTurn = (0, 360), spin = (-25, 25),
            startColors = [Palette.Slate with { A = 0.6f }, Palette.Ink with { A = 0.55f }], drag = 1.2f, gravity = -0.09f,
            turbulence = 0.6f, sizeOverLife = [0.5f, 1.3f, 2],
            colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0.5f }, Color.White with { A = 0 }],
        }),
        Part("Sparks", new ParticleSystem
        {
            material = ParticleMaterials.Spark, loop = false, duration = 0.2f, rate = 0, bursts = [new(46)],
            shape = new SphereShape { radius = 0.3f, half = Vector3.UnitY }, startLife = (0.5f, 1.3f), startSpeed = (8, 20),
            startSize = (0.06f, 0.14f), startColors = [Palette.Yellow, Palette.Orange], gravity = 1, drag = 0.8f, streak = 0.04f,
            colorOverLife = [Color.White, Palette.Orange, Palette.Red with { A = 0 }],
        }),
        Part("Pieces", new ParticleSystem
        {
            material = EffectPictures.Splinter, loop = false, duration = 0.2f, rate = 0, bursts = [new(20)],
            shape = new SphereShape { radius = 0.4f, half = Vector3.UnitY }, startLife = (1.2f, 2), startSpeed = (6, 14),
            startSize = (0.12f, 0.32f), startTurn = (0, 360), spin = (-700, 700),
            startColors = [Palette.Ink, Palette.Slate, Palette.Soil.Darker(0.4f)], gravity = 1, drag = 0.3f,
        })).HeardFrom(25, 300);
}
