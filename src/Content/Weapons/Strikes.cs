/*
 * Gathers the sounds of fighting in one asset and builds the flash that marks a blow: one star
 * that swells and fades, and twelve rays that fly out from it. The flash is built once and is
 * Poolable, so it is meant to be put back after use and taken out again.
 */
using Engine.Particles.Emitters;

namespace Content.Weapons;

/// <summary>What is heard and seen of fists and feet.</summary>
static class Strikes
{
    [Asset("Sounds/Fighting/Blows")]
    static FightSoundsAsset Sounds() => new()
    {
        strikeClips = [Sound("Punch"), Sound("Kick"), Sound("Hit")], missClips = [Sound("Whoosh")],
    };

    /// <summary>A white star where a blow lands.</summary>
    public static SceneObject Flash { get; } = new("StrikeFlash")
    {
        Layer = Layers.IgnoreRaycast,
        Components = { new Poolable { autoPushTime = 0.5f } },
        Children =
        {
            new SceneObject("Star")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        // A single particle without speed, so it stays on the spot where the blow
                        // landed; its growth comes from sizeOverLife alone.
                        material = ParticleMaterials.Soft, loop = false, duration = 0.02f, rate = 0, bursts = [new(1)], startLife = 0.09f,
                        startSpeed = 0,
                        startSize = 0.5f, startColors = [Color.White], sizeOverLife = [0.4f, 1, 1.2f],
                        colorOverLife = [Color.White, Color.White with { A = 0 }],
                    },
                },
            },
            new SceneObject("Rays")
            {
                Components =
                {
                    new ParticleSystem
                    {
                        // The last ray is gone after about 0.2 seconds, 0.02 of burst and 0.18 of
                        // life, well within the 0.5 of autoPushTime. Longer lives need a longer
                        // time there.
                        material = ParticleMaterials.Spark, loop = false, duration = 0.02f, rate = 0, bursts = [new(12)],
                        shape = new SphereShape { radius = 0.05f },
                        startLife = (0.08f, 0.18f), startSpeed = (3, 7), startSize = (0.03f, 0.06f),
                        startColors = [Color.White, Palette.Butter], streak = 0.04f, drag = 5,
                    },
                },
            },
        },
    };

    static AudioClip Sound(string name) => Resources.Load<AudioClip>($"Sounds/Fighting/{name}")!;
}
