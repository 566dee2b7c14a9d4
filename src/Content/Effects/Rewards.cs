/*
 * Builds the level-up effect from two flat rings, rising rays, stars and a fading light, joined by
 * Fleeting.Effect with a sound. The particle parts leave world space off, so they move along with
 * the hero. Stars are emitted for 1 second and live up to 1.7, so the last goes at 2.7, within the
 * effect's 3 seconds.
 */
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Effects;

static class Rewards
{
    /// <summary>
    /// Clear at both ends, so rays and stars fade in as well as out instead of popping up.
    /// </summary>
    static readonly Color[] shining = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }];

    /// <summary>
    /// Glowing works on a copy, so the plain Ring picture keeps its own name and glow.
    /// </summary>
    static readonly Material shine = EffectPictures.Glowing(EffectPictures.Ring, "Ring of light");

    /// <summary>The hero has reached a new level: gold rises around him.</summary>
    [Template("Effects/LevelUp")]
    static SceneObject LevelUp() => Effect("Level up", 3, "Sounds/Interface/LevelUp",
        Part("Ring", new ParticleSystem
        {
            shape = new BoxShape { size = Vector3.Zero, axis = Vector3.UnitY },
            material = shine, isFlat = true, worldSpace = false, loop = false, duration = 0.6f, rate = 0,
            bursts = [new(1), new(1, Time: 0.35f)],
            startLife = 0.9f, startSpeed = 0.5f, startSize = 5, startColors = [Palette.Gold.Lighter(0.2f)], sizeOverLife = [0.1f, 0.7f, 1],
            colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        }),
        Part("Rays", new ParticleSystem
        {
            material = EffectPictures.Glow, worldSpace = false, loop = false, duration = 1.2f, rate = 46,
            shape = new ConeShape { radius = 0.75f, angle = 0, axis = Vector3.UnitY }, startLife = (0.7f, 1.1f),
            startSpeed = (1.8f, 3), startSize = (0.08f, 0.16f), startColors = [Palette.Gold, Palette.Yellow.Lighter(0.3f)],
            streak = 0.35f, colorOverLife = shining,
        }),
        Part("Stars", new ParticleSystem
        {
            material = ParticleMaterials.Spark, worldSpace = false, loop = false, duration = 1, rate = 30, bursts = [new(30)],
            shape = new SphereShape { radius = 0.5f, half = Vector3.UnitY }, startLife = (0.8f, 1.7f), startSpeed = (1, 2.6f),
            startSize = (0.12f, 0.3f), startColors = [Palette.Yellow, Color.White, Palette.Orange], gravity = -0.05f, drag = 1.4f,
            colorOverLife = shining,
        }),
        Part("Glow", new Light { color = Palette.Gold, intensity = 3, range = 7 }, new FlashingLight { duration = 1.8f }));
}
