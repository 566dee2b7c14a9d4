/*
 * Builds dust and smoke from soft particles that grow while they fade. The dust effects set up
 * their own particle systems, while Smoke and Steam each take a fresh column from SmokeColumn,
 * which Fires also uses, and change it before wrapping it in an object. Only Steam goes through
 * Fleeting and so returns to its pool after a set time.
 */
using Engine.Particles.Emitters;

namespace Content.Effects;

static class DustAndSmoke
{
    /// <summary>Once, where something lands or stops hard.</summary>
    [Template("Effects/DustPuff")]
    static SceneObject DustPuff() => new("DustPuff")
    {
        Components =
        {
            new ParticleSystem
            {
                material = ParticleMaterials.Smoke,
                loop = false, duration = 0.2f, rate = 0, bursts = [new(14)],
                shape = new SphereShape { radius = 0.2f, half = Vector3.UnitY },
                startLife = (0.5f, 1), startSpeed = (0.6f, 1.8f), startSize = (0.3f, 0.6f),
                startTurn = (0, 360), spin = (-40, 40),
                startColors = [dust, dust.Darker(0.1f)],
                drag = 2.5f, gravity = -0.02f,
                sizeOverLife = [0.5f, 1.1f, 1.5f], colorOverLife = fading,
            },
        },
    };

    /// <summary>Behind feet and wheels: as much as the way they go.</summary>
    [Template("Effects/DustTrail")]
    static SceneObject DustTrail() => new("DustTrail")
    {
        Components =
        {
            new ParticleSystem
            {
                // Emission hangs on distance alone, as the rate over time is 0: at 10 metres a
                // second it leaves 40 puffs a second, standing still none.
                material = ParticleMaterials.Smoke,
                rate = 0, ratePerMetre = 4,
                shape = new SphereShape { radius = 0.15f, half = Vector3.UnitY },
                startLife = (0.6f, 1.3f), startSpeed = (0.2f, 0.7f), startSize = (0.25f, 0.5f),
                startTurn = (0, 360), spin = (-30, 30),
                startColors = [dust, dust.Darker(0.1f)],
                drag = 1, gravity = -0.03f,
                sizeOverLife = [0.5f, 1.2f, 1.7f], colorOverLife = fading,
            },
        },
    };

    /// <summary>Of an engine: whoever drives on looks through it.</summary>
    [Template("Effects/Smoke")]
    static SceneObject Smoke()
    {
        // Shorter lives than the column's own 2 to 3.2 seconds keep the trail short.
        var smoke = SmokeColumn(Palette.Ink with { A = 0.32f });
        smoke.startLife = (0.8f, 1.5f);
        return new("Smoke") { Components = { smoke } };
    }

    /// <summary>Of a radiator that has run into something: it hisses out over the bonnet, also when its driver goes on.</summary>
    [Template("Effects/Steam")]
    static SceneObject Steam()
    {
        var steam = SmokeColumn(Palette.Chalk with { A = 0.38f });
        (steam.startLife, steam.startSpeed, steam.startSize, steam.rate) = ((0.5f, 0.9f), (1.6f, 2.6f), (0.4f, 0.7f), 20);
        (steam.loop, steam.duration) = (false, 9);
        // The 10 seconds must outlast emission plus the longest life, 9 + 0.9 = 9.9, or the last
        // steam is cut off in sight.
        return Fleeting.Effect("Steam", 10, sound: null, Fleeting.Part("Column", steam));
    }

    /// <summary>
    /// Each call gives a new system, so callers may change theirs freely. The alphas over life run
    /// 0, 1, 1, 0.5, 0; the first key is white rather than plain clear, so that only the cover
    /// changes while smoke fades in.
    /// </summary>
    internal static ParticleSystem SmokeColumn(Color color) => new()
    {
        material = ParticleMaterials.Smoke,
        rate = 14,
        shape = new ConeShape { radius = 0.2f, angle = 10, axis = Vector3.UnitY },
        startLife = (2, 3.2f), startSpeed = (0.9f, 1.4f), startSize = (0.5f, 0.8f), startTurn = (0, 360), spin = (-25, 25),
        startColors = [color, color.Lighter(0.15f)],
        drag = 0.2f, turbulence = 0.35f,
        sizeOverLife = [0.5f, 1.4f, 2.3f], colorOverLife = [Color.Clear with { R = 1, G = 1, B = 1 }, Color.White, .. fading],
    };

    static readonly Color dust = Palette.Soil.Lighter(0.25f) with { A = 0.5f };

    /// <summary>
    /// White in each key, so the start colours keep their hue and only the alpha falls.
    /// </summary>
    static readonly Color[] fading = [Color.White, Color.White with { A = 0.5f }, Color.White with { A = 0 }];
}
