/*
 * Defines a beam of snow that works for as long as its button is held. Build makes three particle
 * streams with Blown, joins them with a light into a ray, attaches the FrostBeam that carries the
 * freezing, and wraps it all as a power with Rays. The sheet raises the same range and energy
 * attributes that Build names as the ray's modifiers, so those names have to agree.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A blizzard out of one hand.</summary>
static class WinterBreath
{
    /// <summary>
    /// isButtonPress goes together with consumeEnergyWhenActive: energy is drawn while the power
    /// runs, and 8 must be there to begin.
    /// </summary>
    [Asset("PowerSheets/WinterBreath")]
    static PowerSheet Sheet() => PowerSheet.Learned(120, 300522, "WinterBreath",
        new()
        {
            id = "winterBreath", templatePath = "Powers/WinterBreath", isButtonPress = true, consumeEnergyWhenActive = true,
            minEnergyRequired = 8, energyCost = 16, baseDamage = 1, maxRange = 18, reuseTime = 0.3f,
        },
        [], [Percent(AttributeType.FrostBeamRange, 25)],
        [Percent(AttributeType.FrostBeamRange, 50), Percent(AttributeType.FrostBeamEnergyCost, 20)]);

    [Template("Powers/WinterBreath")]
    static SceneObject Build()
    {
        // Each stream is kept in a local because it is used twice, as part of the ray's Flurry and
        // as a visible part. Both uses must get the same instance, or the ray would steer systems
        // that nobody sees.
        var snow = Blown(ParticleMaterials.Spark, 190, (0.05f, 0.12f), Color.White, Ice.Bright);
        var shards = Blown(EffectPictures.Splinter, 60, (0.08f, 0.2f), Ice.Bright, Palette.Haze);
        var mist = Blown(ParticleMaterials.Smoke, 42, (0.5f, 1), Color.White with { A = 0.4f }, Ice.Bright with { A = 0.45f });
        // Relies on the IceCrystal effect being there to load, since the ! adds no check at run
        // time.
        var frost = new FrostBeam
        {
            frostEffect = Resources.Load<SceneObject>("Effects/IceCrystal")!.Find<GameplayEffect>(), freezeHumanTime = 0.7f,
            statue = Resources.Load<SceneObject>("Powers/IceStatue"),
        };
        var ray = Beams.Plain("Blizzard", new() { Flurry = [snow, shards, mist] },
            Part("Light", new Light { color = Ice.Bright, intensity = 1.3f, range = 6 }).At(0, 0, 2),
            Part("Snow", snow), Part("Shards", shards), Part("Mist", mist)).Felt(frost, 1.2f);
        return Rays.Power("Breath of winter", "Blizzard", ray, new() { damageModifier = AttributeType.FrostBeamDamage,
            rangeModifier = AttributeType.FrostBeamRange, energyModifier = AttributeType.FrostBeamEnergyCost });
    }

    /// <summary>
    /// At 17 to 24 m a second, a flake needs about 0.75 to 1.06 s for the sheet's 18 m. The narrow
    /// cone keeps the stream together, while turbulence and growing size fray it towards the end.
    /// </summary>
    static ParticleSystem Blown(Material picture, float rate, Spread size, params Color[] colors) => new()
    {
        material = picture, rate = rate, shape = new ConeShape { radius = 0.05f, angle = 7 }, startSpeed = (17, 24),
        startSize = size, startTurn = (0, 360), spin = (-300, 300),
        startColors = colors, turbulence = 1.2f, sizeOverLife = [0.4f, 1, 1.8f],
        colorOverLife = [Color.White, Color.White, Color.White, Color.White, Color.White with { A = 0 }],
    };

    /// <summary>
    /// Three gusts with curled ends make up one stroke, and the two dots are loose flakes beside
    /// them.
    /// </summary>
    [Asset("Icons/WinterBreath")]
    static Icon Icon() =>
        new(Stroke("M2 8 L13 8 C17 8 17 3 13.6 3.4 M2 12.5 L18 12.5 C22.6 12.5 22.4 18 18.4 17.4 M2 17 L10 17 C13.6 17 13.4 21.6 10.4 21",
            2.2f), Dot(19, 6, 1.3f), Dot(21.4f, 9.4f, 1));

    /// <summary>
    /// Tremolos of 1.5 and 3 give 6 and 12 whole beats in the 4 s loop, so a long press has no
    /// audible seam from them.
    /// </summary>
    [Asset("Sounds/Powers/Blizzard")]
    static AudioClip Blizzard() =>
        Recording.Loop("Blizzard", 4, Noise().BandPass(1100, 0.7f).Tremolo(1.5f, 0.5f) * 1.6f + Noise(2).BandPass(4000, 0.9f)
            .Tremolo(3, 0.6f) * 0.5f + Crackle(35).BandPass(4800, 5) * 5, loudness: 0.45f);
}
