/*
 * Builds a gas cloud power that stays with its caster, along with its icon and its sounds. Build
 * creates three kinds of effect, all inactive at first: a wide cloud on the ground, a thin trail,
 * and six sprays for those who get sick. Each is both a child of the power and a reference in
 * AbilityToxicFart, so the ability holds the very objects that are in the scene. The voices come
 * from two recipes, Cough and Retch, which are given a lower pitch for men and a higher one for
 * women.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>Nobody asks what he had for lunch.</summary>
static class ToxicCloud
{
    static readonly Color gas = Palette.Green.Lighter(0.15f), sick = Palette.Yellow.Darker(0.25f);

    /// <summary>
    /// The radius of 5 is written here, in the ability and in the call to Fumes, so a new reach has
    /// to be entered in all three places.
    /// </summary>
    [Asset("PowerSheets/ToxicCloud")]
    static PowerSheet Sheet() => PowerSheet.Learned(420, 300518, "ToxicCloud",
        new()
        {
            id = "toxicCloud", templatePath = "Powers/ToxicCloud", useParent = true, duration = 12, reuseTime = 5, castTime = 0.5f,
            animationParameter = Gestures.Conjure, minEnergyRequired = 15, energyCost = 25, radius = 5,
        },
        [], [Percent(AttributeType.ToxicFartDistance, 25)], [Percent(AttributeType.ToxicFartDistance, 50)]);

    /// <summary>
    /// The order matters: the effects come first because the ability refers to them, then the power
    /// that carries the ability, and last the sprays, which need the power's transform.
    /// </summary>
    [Template("Powers/ToxicCloud")]
    static SceneObject Build()
    {
        // The light, the hiss, the fumes and the bubbles hang under one object, so one switch
        // turns them all on or off.
        var ground = new SceneObject("Cloud")
        {
            Active = false, Components = { Looks.Voice("Fumes", loop: true), new Light { color = gas, intensity = 0.9f, range = 8 } },
            Children = { Fumes(5, 30, (1.6f, 3), 0.24f), Bubbles },
        };
        // The same fumes on a small scale: a box of 0.3 * 1.7 = 0.51 m instead of 8.5 m, but with
        // about twice the opacity so that the few puffs still show.
        var trail = new SceneObject("Trail") { Active = false, Children = { Fumes(0.3f, 12, (0.5f, 1.1f), 0.5f) } };
        var ability = new AbilityToxicFart
        {
            radius = 5, particleEffectGround = ground, particleEffectFart = trail,
            ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Rumble"),
            layerMaskAll = Layers.Mask(Layers.Default, Layers.Impact, Layers.Enemy),
            commentMale = PowerSounds.Clips("Powers/Cough/Male"), commentFemale = PowerSounds.Clips("Powers/Cough/Female"),
            painMale = PowerSounds.Clips("Powers/Retch/Male"), painFemale = PowerSounds.Clips("Powers/Retch/Female"),
        };
        var power = new SceneObject("Toxic cloud")
        {
            Components = { new AudioSource { spatialBlend = 1, minDistance = 8, maxDistance = 60 }, ability }, Children = { ground, trail }
        };
        // Select calls Vomit six times, which gives six separate objects, so several victims can
        // be served at once. The list is filled after power exists and is then added to its
        // children as well.
        ability.particleEffectVomit = [.. Enumerable.Range(0, 6).Select(_ => Vomit(power.Transform))];
        power.Children.Add(ability.particleEffectVomit);
        return power;
    }

    /// <summary>
    /// The strength becomes the alpha of all three start colours. Life begins and ends at zero
    /// alpha, so puffs neither pop up nor vanish suddenly, and the slightly negative gravity lets
    /// them drift upwards.
    /// </summary>
    static SceneObject Fumes(float radius, float rate, Spread size, float strength) => Part("Fumes", new ParticleSystem
    {
        material = ParticleMaterials.Smoke, rate = rate, shape = new BoxShape { size = new(radius * 1.7f, 0.6f, radius * 1.7f) },
        startLife = (1.8f, 3.4f), startSpeed = (0.1f, 0.5f), startSize = size, startTurn = (0, 360), spin = (-25, 25),
        startColors = [gas with { A = strength }, sick with { A = strength }, Palette.Leaf with { A = strength }], gravity = -0.006f,
        turbulence = 0.4f,
        colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
    });

    /// <summary>
    /// The box is 8 m wide, a little less than the 8.5 m of the fumes, so the bubbles rise inside
    /// the cloud.
    /// </summary>
    static SceneObject Bubbles => Part("Bubbles", new ParticleSystem
    {
        material = ParticleMaterials.Droplet, rate = 26, shape = new BoxShape { size = new(8, 0.3f, 8), axis = Vector3.UnitY },
        startLife = (0.8f, 1.8f), startSpeed = (0.2f, 0.7f), startSize = (0.06f, 0.2f),
        startColors = [gas.Lighter(0.3f) with { A = 0.8f }], gravity = -0.08f, sizeOverLife = [0.4f, 1, 1.2f],
    });

    /// <summary>
    /// Keeps the power's transform in ability, so the spray still knows its owner if it is moved
    /// elsewhere. It does not loop: 75 a second for 1.5 s makes about 112 drops, and the last are
    /// gone after 1.5 + 0.8 = 2.3 s.
    /// </summary>
    static SceneObject Vomit(Transform home) => new("Vomit")
    {
        Active = false,
        Components =
        {
            new AbilityToxicFartVomit { ability = home },
            new ParticleSystem
            {
                material = ParticleMaterials.Droplet, rate = 75, loop = false, duration = 1.5f,
                shape = new ConeShape { radius = 0.04f, angle = 9 }, startLife = (0.5f, 0.8f), startSpeed = (1.6f, 2.8f),
                startSize = (0.06f, 0.15f),
                startColors = [sick, gas, Palette.Soil], gravity = 1,
            },
        },
    };

    /// <summary>
    /// The first two dots are cut out of the cloud; the other three lie below its lower edge at y
    /// 17.
    /// </summary>
    [Asset("Icons/ToxicCloud")]
    static Icon Icon() =>
        new(Fill("M6 17 C1.6 17 1.4 11 5.4 10.4 C5.4 5 12 3.4 14.4 7.4 C19 6 22 9.6 20.6 12.6 C23 14.6 21 17 18.6 17 Z", round: 1.2f),
            Dot(9.4f, 11.6f, 1.5f).AsCut(), Dot(15, 11.6f, 1.5f).AsCut(), Dot(7, 20.4f, 1.3f), Dot(12, 21, 1.6f), Dot(17, 20.2f, 1.1f));

    /// <summary>
    /// Both layers have the same tremolo of 27, so they flutter together as one sound instead of
    /// beating against each other.
    /// </summary>
    [Asset("Sounds/Powers/Rumble")]
    static AudioClip Rumble() =>
        Recording.Once("Rumble", 1.2f,
            (Saw((95, 62, 0.9f)).Tremolo(27, 0.9f).LowPass((900, 320, 0.9f)) * 2 + Noise().LowPass(500).Tremolo(27, 0.9f)).Swell(0.2f, 1.1f)
                .Drive(1.8f), loudness: 0.7f);

    /// <summary>
    /// The full name tells the sound wave from the Bubbles scene object of this class. The tremolo
    /// makes 0.5 * 4 = 2 whole beats, so the loop closes in step.
    /// </summary>
    [Asset("Sounds/Powers/Fumes")]
    static AudioClip Hiss() => Recording.Loop("Fumes", 4,
        Noise().BandPass(900, 0.8f).Tremolo(0.5f, 0.5f) * 0.6f + Engine.Sound.Synthesis.Waves.Bubbles(22, 180, 700) * 0.7f,
        loudness: 0.25f);

    [Asset("Sounds/Powers/Cough/Male")]
    static AudioClip CoughHim() => Cough("Cough", 170);

    [Asset("Sounds/Powers/Cough/Female")]
    static AudioClip CoughHer() => Cough("Cough female", 270);

    [Asset("Sounds/Powers/Retch/Male")]
    static AudioClip RetchHim() => Retch("Retch", 120);

    [Asset("Sounds/Powers/Retch/Female")]
    static AudioClip RetchHer() => Retch("Retch female", 195);

    /// <summary>
    /// Three barks, each lower than the one before: for a voice of 170 they are 170, 156.4 and
    /// 144.5, starting at 0, 0.3 and 0.52 s. With a decay of 0.09 s, one has nearly died away when
    /// the next begins.
    /// </summary>
    static AudioClip Cough(string name, float voice) =>
        Recording.Once(name, 0.9f, Bark(voice) + Bark(voice * 0.92f).At(0.3f) + Bark(voice * 0.85f).At(0.52f), loudness: 0.5f);

    /// <summary>
    /// Every frequency is a multiple of the voice, so one number moves the whole sound. At 170 the
    /// noise is centred on 1190, and the saw falls from 204 to 136 through a band at 680.
    /// </summary>
    static Tone Bark(float voice) =>
        (Noise((int)voice).BandPass(voice * 7, 0.8f) * 2 + Saw((voice * 1.2f, voice * 0.8f, 0.12f)).BandPass(voice * 4, 1.2f)).Attack(0.01f)
            .Decay(0.09f);

    /// <summary>
    /// The voice climbs by half, from 120 to 180 for the man, and the bubbles swell later than it
    /// does, at 0.6 s against 0.35 s, so the wet part follows the strain.
    /// </summary>
    static AudioClip Retch(string name, float voice) => Recording.Once(name, 1,
        (Saw((voice, voice * 1.5f, 0.4f)).Tremolo(21, 0.8f).BandPass((voice * 4, voice * 7, 0.5f), 1)
            .Swell(0.35f, 0.7f) * 2 + Engine.Sound.Synthesis.Waves.Bubbles(70, 200, 900).Swell(0.6f, 0.95f)).Drive(1.4f), loudness: 0.45f);
}
