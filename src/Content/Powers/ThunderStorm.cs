/*
 * Defines a storm power that is cast on a chosen point: its numbers, its scene, its icon and two
 * synthesized sounds. The sheet's templatePath names the template that Build makes, and Build
 * hands a finished sky and the thunder clip to AbilityStorm. These pieces meet through path
 * strings, so an attribute's path and the string that asks for it must change together. Height and
 * Radius are shared, so the cloud, the rain and the sheet's reach scale as one.
 */
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Sound.Synthesis.Waves;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A black cloud over one place, rain below it, and lightning that finds everybody in it.</summary>
static class ThunderStorm
{
    /// <summary>Metres, up to the cloud.</summary>
    const float Height = 9.5f, Radius = 9;

    /// <summary>
    /// Shared by the glare's light and the strike sparks, so the two stay in one colour.
    /// </summary>
    static readonly Color flash = Palette.Haze.Lighter(0.6f);

    /// <summary>
    /// The three lists at the end climb from nothing, through 30 percent on damage, to 60 percent
    /// on damage with 20 on the energy cost attribute.
    /// </summary>
    [Asset("PowerSheets/ThunderStorm")]
    static PowerSheet Sheet() => PowerSheet.Learned(400, 300514, "ThunderStorm",
        new()
        {
            id = "thunderStorm", templatePath = "Powers/ThunderStorm", useTargetPosition = true, maxRange = 50, duration = 8, reuseTime = 6,
            castTime = 0.9f,
            animationParameter = Gestures.Call, minEnergyRequired = 30, energyCost = 40, baseDamage = 60, radius = Radius,
        },
        [], [Percent(AttributeType.StormDamage, 30)], [Percent(AttributeType.StormDamage, 60), Percent(AttributeType.StormEnergyCost, 20)]);

    /// <summary>
    /// The body is kinematic and the sphere is a trigger, so the storm can notice who is inside
    /// without pushing them or being pushed.
    /// </summary>
    [Template("Powers/ThunderStorm")]
    static SceneObject Build() => new("Thunder storm")
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new AudioSource { spatialBlend = 1, minDistance = 14, maxDistance = 200 }, new Storm(),
            new Body { isKinematic = true }, new SphereCollider { isTrigger = true },
            new AbilityStorm { effect = Sky, ActivationSound = Resources.Load<AudioClip>("Sounds/Powers/Thunder") },
        },
    };

    /// <summary>
    /// Builds a new object at each read, so two storms share no particles. Rain starts about 9 m
    /// up, and even the slowest drop covers 19 * 0.62 = 11.8 m in its life, so it reaches the
    /// street. A Height above 12 would need a longer startLife, or the rain would end in the air.
    /// </summary>
    static SceneObject Sky => new("Storm")
    {
        Components = { Looks.Voice("StormLoop", loop: true) },
        Children =
        {
            Part("Cloud", new ParticleSystem
            {
                material = ParticleMaterials.Smoke, rate = 26, shape = new BoxShape { size = new(Radius * 1.5f, 1.6f, Radius * 1.5f) },
                startLife = (2.4f, 3.6f), startSpeed = (0.1f, 0.5f), startSize = (4, 7),
                startTurn = (0, 360), spin = (-14, 14),
                startColors = [Palette.Ink with { A = 0.85f }, Palette.Slate.Darker(0.35f) with { A = 0.8f }],
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White, Color.White with { A = 0 }],
            }).At(0, Height, 0),
            Part("Rain", new ParticleSystem
            {
                material = ParticleMaterials.Droplet, rate = 260, shape =
                    new BoxShape { size = new(Radius * 1.6f, 0.5f, Radius * 1.6f), axis = -Vector3.UnitY }, startLife = 0.62f,
                    startSpeed = (19, 23),
                startSize = (0.03f, 0.05f), startColors = [Palette.Haze with { A = 0.6f }], streak = 0.05f,
            }).At(0, Height - 0.5f, 0),
            Looks.Bolts(6, 0.16f, new() { beginRadius = Radius * 0.6f, endRadius = Radius * 0.8f, drop = Height }).At(0, Height, 0),
            Part("Glare", new Light { color = flash, intensity = 4.5f, range = 24 }, new FlickeringLight { speed = 23, depth = 1 })
                .At(0, 6, 0),
            Part("Strikes", new ParticleSystem
            {
                material = ParticleMaterials.Spark, rate = 60, shape =
                    new ConeShape { radius = Radius * 0.75f, angle = 40, axis = Vector3.UnitY }, startLife = (0.2f, 0.5f),
                    startSpeed = (2, 7),
                startSize = (0.05f, 0.12f), startColors = [Color.White, flash], gravity = 1,
            }),
        },
    };

    /// <summary>
    /// The cloud's flat lower edge lies at y 12 and the bolt starts at 12.6, which keeps the two
    /// shapes apart.
    /// </summary>
    [Asset("Icons/ThunderStorm")]
    static Icon Icon() =>
        new(Fill("M6 12 C2.6 12 2 7.4 5.4 6.6 C6 3 11 2 13 4.8 C16.4 3.4 19 5.6 18.8 8 C22 8.6 21.4 12 18.6 12 Z", round: 1),
            Fill("M12.6 12.6 L8.4 18 L11.4 18 L10 22.6 L15.6 16.4 L12.4 16.4 L14.4 12.6 Z"));

    /// <summary>
    /// Drive takes in just the sharp noise and the crackle; the long rumble and the sinking sine
    /// are added after it. The rumble's Swell ends at 3.3 s, inside the 3.4 s clip, so the tail is
    /// not cut off.
    /// </summary>
    [Asset("Sounds/Powers/Thunder")]
    static AudioClip Thunder() => Recording.Once("Thunder", 3.4f,
        (Noise().LowPass((6000, 400, 0.3f)).Decay(0.25f) * 4 + Crackle(80).BandPass(2400, 1.5f).Swell(0.05f, 0.5f) * 9).Drive(2) + Noise(2)
            .LowPass((420, 70, 3)).Swell(0.5f, 3.3f) * 6 + Sine((60, 30, 1)).Decay(1.4f), loudness: 0.95f);

    /// <summary>
    /// The tremolo rates fit the loop's length: 1.2 * 5 = 6 and 7 * 5 = 35 whole beats, so the end
    /// meets the start in step.
    /// </summary>
    [Asset("Sounds/Powers/StormLoop")]
    static AudioClip Loop() => Recording.Loop("StormLoop", 5,
        Noise().BandPass(1500, 0.6f) * 0.7f + Noise(2).LowPass(180).Tremolo(1.2f, 0.8f) * 5 + Crackle(9).BandPass(2600, 1) * 16 + Saw(100)
            .BandPass(1900, 1.5f).Tremolo(7, 1) * 0.5f, loudness: 0.6f);
}
