/*
 * Builds the particle effects of water: a running fountain, a splash, a bigger one for the sea, a
 * step in a puddle, and the rings that the last three share with Trails. Each template method
 * returns a new tree of scene objects, with one particle system for each layer of the effect. All
 * but the fountain have loop off and a rate of zero, so their timing comes from bursts alone.
 * Colours, the fade and the flat cone are static fields used by several effects, so a change to
 * one of them shows in many places.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

/// <summary>
/// Only Puddle turns playOnEnable off for its systems; the fountain and the two splashes leave it
/// unset. A new effect has to choose between the two ways, depending on whether other code will
/// play it.
/// </summary>
static class Waters
{
    /// <summary>One jet, two metres high, that falls back around its nozzle.</summary>
    [Template("Effects/FountainWater")]
    static SceneObject FountainWater() => new("FountainWater")
    {
        Components =
        {
            new ParticleSystem
            {
                // Life is matched to the flight. At 6.3 metres a second under normal gravity a
                // drop climbs 6.3² / 19.6, about 2 metres, and is back at the nozzle after 2 × 6.3
                // / 9.8, about 1.29 seconds, just within the longest life of 1.3. A change to
                // speed or gravity needs a new life, or drops vanish in the air or fall through
                // the basin.
                material = ParticleMaterials.Soft,
                rate = 380,
                shape = new ConeShape { radius = 0.04f, angle = 8, axis = Vector3.UnitY },
                startLife = (1.15f, 1.3f), startSpeed = (5.6f, 6.3f), startSize = (0.05f, 0.11f),
                startColors = [water, water.Lighter(0.35f), foam],
                gravity = 1, streak = 0.035f, sizeOverLife = [0.7f, 1, 1.4f],
            },
        },
        Children =
        {
            new SceneObject("Mist")
            {
                // A system of its own, because gravity, drag and fade are set for a whole system
                // and the mist needs others than the jet.
                Components =
                {
                    new ParticleSystem
                    {
                        // A quarter of the gravity and some drag let the mist hang beside the jet.
                        // Its puffs grow to 1.6 times their size, at most 0.96, so the alpha is
                        // kept very low where they overlap.
                        material = ParticleMaterials.Soft,
                        rate = 16,
                        shape = new ConeShape { radius = 0.25f, angle = 25, axis = Vector3.UnitY },
                        startLife = (0.9f, 1.4f), startSpeed = (1.5f, 3), startSize = (0.3f, 0.6f),
                        startColors = [foam with { A = 0.16f }],
                        gravity = 0.25f, drag = 0.5f, sizeOverLife = [0.6f, 1.6f], colorOverLife = fadeOut,
                    },
                },
            },
        },
    };

    /// <summary>Once, on the surface of water.</summary>
    [Template("Effects/Splash")]
    static SceneObject Splash() => new("Splash")
    {
        Components =
        {
            new GameplayEffect { deactivationTime = 1.6f }, new Poolable { autoPushTime = 1.6f },
            Fleeting.Source("Sounds/Movement/Splash"), new SizedSound(),
            new ParticleSystem
            {
                material = ParticleMaterials.Droplet,
                loop = false, duration = 0.2f, rate = 0, bursts = [new(30), new(14, Time: 0.08f)],
                shape = new ConeShape { radius = 0.3f, angle = 32, axis = Vector3.UnitY },
                startLife = (0.5f, 0.9f), startSpeed = (2, 5), startSize = (0.06f, 0.16f), startColors = [water, foam],
                gravity = 1, colorOverLife = fadeOut,
            },
        },
        Children =
        {
            new SceneObject("Foam")
            {
                // The foam is gone after 1.3 seconds at the latest, and the second ring below
                // after 0.35 + 1 = 1.35. Both fit into the 1.6 seconds that GameplayEffect and
                // Poolable are given above; a longer life here needs both of those raised, or the
                // splash is cut short.
                Components =
                {
                    new ParticleSystem
                    {
                        // Flat puffs on a cone of 88 degrees slide out almost level, and the drag
                        // soon slows them. The random turn keeps ten copies of one picture from
                        // looking alike.
                        material = ParticleMaterials.Smoke, isFlat = true, loop = false, duration = 0.2f, rate = 0, bursts = [new(10)],
                        shape = outwards, startLife = (0.7f, 1.3f), startSpeed = (0.4f, 1.2f), startSize = (0.3f, 0.6f),
                        startTurn = (0, 360),
                        startColors = [foam with { A = 0.6f }], drag = 1.5f, sizeOverLife = [0.6f, 1.5f], colorOverLife = fadeOut,
                    },
                },
            },
            Ripples(2.6f, 1, new(1), new(1, Time: 0.35f)),
        },
    };

    /// <summary>Somebody falls into deep water: a crown of drops, a column that rises after it, and foam that spreads.</summary>
    [Template("Effects/SeaSplash")]
    static SceneObject SeaSplash() => Fleeting.Effect("Sea splash", 3, null,
        Fleeting.Part("Crown", new ParticleSystem
        {
            material = ParticleMaterials.Droplet, loop = false, duration = 0.2f, rate = 0, bursts = [new(130), new(50, Time: 0.06f)],
            shape = new ConeShape { radius = 0.6f, angle = 42, axis = Vector3.UnitY }, startLife = (0.7f, 1.3f),
            startSpeed = (3, 6.5f), startSize = (0.03f, 0.09f), startColors = [water, foam, Color.White], gravity = 1, streak = 0.035f,
            colorOverLife = fadeOut,
        }),
        Fleeting.Part("Column", new ParticleSystem
        {
            material = ParticleMaterials.Soft, loop = false, duration = 0.3f, rate = 0,
            bursts = [new(26, Time: 0.05f), new(26, Time: 0.12f), new(18, Time: 0.2f)],
            shape = new ConeShape { radius = 0.3f, angle = 11, axis = Vector3.UnitY }, startLife = (0.8f, 1.3f), startSpeed = (3, 9),
            startSize = (0.16f, 0.42f), startColors = [foam, Color.White, water.Lighter(0.3f)], gravity = 1, streak = 0.07f,
            sizeOverLife = [0.6f, 1, 0.7f], colorOverLife = fadeOut,
        }),
        Fleeting.Part("Mist", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.3f, rate = 0, bursts = [new(12, Time: 0.08f)],
            shape = new SphereShape { radius = 0.7f, half = Vector3.UnitY }, startLife = (0.7f, 1.2f), startSpeed = (1, 2.6f),
            startSize = (0.5f, 0.9f), startTurn = (0, 360), startColors = [foam with { A = 0.3f }], gravity = 0.3f, drag = 1,
            sizeOverLife = [0.5f, 1.4f], colorOverLife = fadeOut,
        }),
        Fleeting.Part("Foam", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, isFlat = true, loop = false, duration = 0.3f, rate = 0, bursts = [new(34, Time: 0.05f)],
            shape = outwards, startLife = (1.6f, 2.8f), startSpeed = (0.6f, 2.4f), startSize = (0.5f, 1.1f), startTurn = (0, 360),
            startColors = [foam with { A = 0.7f }], drag = 1.3f, sizeOverLife = [0.5f, 1.2f, 1.7f],
            colorOverLife = [Color.White, Color.White with { A = 0.7f }, Color.White with { A = 0 }],
        }),
        Ripples(7, 1.9f, new(1), new(1, Time: 0.3f), new(1, Time: 0.6f)),
        // Seen from below only.
        Fleeting.Part("Bubbles", new ParticleSystem
        {
            material = ParticleMaterials.Droplet, loop = false, duration = 0.5f, rate = 0,
            bursts = [new(50), new(40, Time: 0.15f), new(30, Time: 0.35f)],
            shape = new SphereShape { radius = 0.7f, half = -Vector3.UnitY }, startLife = (0.8f, 2), startSpeed = (0.6f, 3),
            startSize = (0.04f, 0.13f), startColors = [Color.White with { A = 0.45f }, foam], gravity = -0.08f, drag = 2.4f,
            turbulence = 1.5f,
            colorOverLife = fadeOut,
        })).With(Fleeting.Source("Sounds/Movement/Splash")).With(new SizedSound());

    /// <summary>A step in water that hardly covers the foot: a flat crown, a few drops that jump high, a ring.</summary>
    [Template("Effects/Puddle")]
    static SceneObject Puddle()
    {
        // Kept in a variable, unlike the other effects, because its systems are changed once the
        // whole tree stands.
        var puddle = new SceneObject("Puddle")
        {
            Children =
            {
                Fleeting.Part("Crown", new ParticleSystem
                {
                    material = ParticleMaterials.Droplet, loop = false, duration = 0.1f, rate = 0, bursts = [new(14)],
                    shape = new ConeShape { radius = 0.07f, angle = 62, axis = Vector3.UnitY }, startLife = (0.18f, 0.32f),
                    startSpeed = (0.8f, 1.7f), startSize = (0.025f, 0.06f), startColors = [water, foam], gravity = 1,
                    colorOverLife = fadeOut,
                }),
                Fleeting.Part("Drops", new ParticleSystem
                {
                    material = ParticleMaterials.Droplet, loop = false, duration = 0.1f, rate = 0, bursts = [new(5)],
                    shape = new ConeShape { radius = 0.06f, angle = 24, axis = Vector3.UnitY }, startLife = (0.3f, 0.5f),
                    startSpeed = (1.6f, 2.6f), startSize = (0.02f, 0.04f), startColors = [water], gravity = 1, colorOverLife = fadeOut,
                }),
                Ripples(0.7f, 0.55f, new Burst(1)),
            },
        };
        // Reaches the ring as well, which Ripples gives no parameter for, and any part that is
        // added above later. The caller then has to play all of them.
        foreach (var particles in puddle.FindAllBelow<ParticleSystem>())
            particles.playOnEnable = false;
        // Unlike Splash, the puddle carries no sound and no component that puts it away after a
        // time.
        return puddle;
    }

    /// <summary>Along the surface, from all round.</summary>
    static readonly ConeShape outwards = new() { radius = 0.8f, angle = 88, axis = Vector3.UnitY };

    /// <summary>Rings that widen one after another.</summary>
    /// <param name="width">Of the widest, in metres.</param>
    /// <param name="life">Seconds that each lasts.</param>
    public static SceneObject Ripples(float width, float life, params Burst[] rings) => new("Ripples")
    {
        // Clear of the surface, or the water would hide them.
        Transform = { LocalPosition = new(0, 0.05f, 0) },
        Components =
        {
            new ParticleSystem
            {
                // The rings do not travel: speed is zero and they widen through sizeOverLife
                // alone, so a width of 7 starts at about 1 and ends between 6.3 and 7. Burst times
                // have to lie within the duration of 0.7; the latest in use is the third ring of
                // SeaSplash at 0.6. Without any burst nothing is shown, as the rate is zero.
                material = EffectPictures.Ring, isFlat = true, loop = false, duration = 0.7f, rate = 0, bursts = rings,
                startLife = life, startSpeed = 0, startSize = (width * 0.9f, width), startColors = [Color.White with { A = 0.8f }],
                sizeOverLife = [0.15f, 0.55f, 0.8f, 1], colorOverLife = fadeOut,
            },
        },
    };

    /// <summary>
    /// Carries its own alpha, so that layers can use it as it stands.
    /// </summary>
    static readonly Color water = Palette.Haze with { A = 0.85f };

    /// <summary>
    /// Mist and foam layers replace only the alpha, from 0.16 over the fountain to 0.7 on the sea,
    /// so a new hue here reaches them too.
    /// </summary>
    static readonly Color foam = Palette.Chalk with { A = 0.9f };

    /// <summary>
    /// The second white holds a particle at full strength until about the middle of its life; only
    /// then does it fade. The two steps in Trails fade from the start.
    /// </summary>
    static readonly Color[] fadeOut = [Color.White, Color.White, Color.White with { A = 0 }];
}
