/*
 * Builds two powers that drop a stone on a target: a rock, and a meteor with one version for the
 * player and one for others. Falling makes the stone with its trails and the hidden remains, Rock
 * and Meteor give it to an ability, and Power wraps both into the template's object. On impact the
 * stone's own component gets the remains and the trails to swap. The sheets hold the numbers and
 * reach the templates by path.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using static Content.Catalogues.Skills;
using static Content.Effects.Fleeting;
using static Engine.Ui.IconLayer;

namespace Content.Powers;

/// <summary>A grey boulder that bursts to rubble, and a burning mountain that leaves a sea of fire.</summary>
static class FallingStones
{
    /// <summary>Metres.</summary>
    const float RockHeight = 26;

    /// <summary>
    /// The template path must equal the one on Rock below. The lists lower nothing at first, then
    /// work on the energy cost attribute with 20 and 40 percent.
    /// </summary>
    [Asset("PowerSheets/Rock")]
    static PowerSheet RockSheet() => PowerSheet.Learned(50, 300014, "Rock",
        new()
        {
            id = "rock", templatePath = "Powers/Rock", useTargetPosition = true, maxRange = 45, duration = 5, castTime = 0.9f,
            reuseTime = 2,
            animationParameter = Gestures.Conjure, minEnergyRequired = 15, energyCost = 22, radius = 10,
        },
        [], [Percent(AttributeType.BlackHoleProjectileEnergyCost, 20)], [Percent(AttributeType.BlackHoleProjectileEnergyCost, 40)]);

    [Asset("PowerSheets/Meteor")]
    static PowerSheet MeteorSheet() => PowerSheet.Learned(60, 300016, "Meteor", Meteor("meteor", "Powers/Meteor"),
        [], [Percent(AttributeType.GolemRange, 25)], [Percent(AttributeType.GolemRange, 60)]);

    /// <summary>Nobody learns this one: bosses and machines throw it.</summary>
    [Asset("PowerSheets/MeteorOfOthers")]
    static PowerSheet OthersMeteor() => new() { Order = 61, Power = Meteor("meteorAI", "Powers/MeteorOfOthers") };

    /// <summary>
    /// Shared by both meteor sheets, so they differ only in id, template and how they are obtained.
    /// The radius of 14 is repeated as impactRadius where the power is built; keep the two equal.
    /// </summary>
    static AbilitySettingsItem Meteor(string id, string template) => new()
    {
        id = id, templatePath = template, useTargetPosition = true, duration = 7, castTime = 1, reuseTime = 12,
        animationParameter = Gestures.Weave, minEnergyRequired = 45, energyCost = 50, radius = 14,
    };

    [Template("Powers/Rock")]
    static SceneObject Rock()
    {
        // Equal distances behind and above let the rock come down at 45 degrees. A straight way of
        // about 36.8 m at speed 34 takes some 1.1 s.
        var rock = Falling("Rock", new() { behind = RockHeight, above = RockHeight, speed = 34 }, 1.5f, Palette.Stone, Rubble(),
            Trail(ParticleMaterials.Smoke, 60, (1, 2), Palette.Sand with { A = 0.5f }, Palette.Stone with { A = 0.5f }));
        // The ability gets the same height as the flight through RockHeight, so changing the
        // constant moves both.
        var power = new AbilitySpawnRock { sounds = PowerSounds.Impacts, effectTemplate = rock, heightOnGroudOfEffect = RockHeight };
        return Power("Rock power", power, rock, "Sounds/Powers/Boulder");
    }

    [Template("Powers/Meteor")]
    static SceneObject Meteor() => Meteor(new AbilityLargeMeteor());

    [Template("Powers/MeteorOfOthers")]
    static SceneObject MeteorOfOthers() => Meteor(new AbilityLargeMeteorAI());

    /// <summary>
    /// Both templates come through here and differ only in the ability they pass in, so a change to
    /// the look or the radii reaches the player and the others alike. Each call builds a mountain
    /// of its own.
    /// </summary>
    static SceneObject Meteor(AbilityLargeMeteor power)
    {
        // The way is longer and flatter than the rock's: 62 behind and 46 above make about 77 m,
        // or 1.5 s at speed 51.
        var mountain =
            Falling("Meteor", new() { behind = 62, above = 46, speed = 51 }, 3.4f, Palette.Ink.Lighter(0.1f), Inferno(),
            Trail(EffectPictures.FireBall, 110, (3, 5.5f), Palette.Yellow, Palette.Orange),
            Trail(ParticleMaterials.Smoke, 50, (4, 7), Palette.Ink with { A = 0.6f }, Palette.Slate with { A = 0.5f }),
            Part("Glow", new Light { color = Palette.Orange, intensity = 5, range = 40 }));
        (power.sounds, power.effectTemplate, power.impactRadius, power.killRadius) = (PowerSounds.Impacts, mountain, 14, 6);
        return Power("Meteor power", power, mountain, "Sounds/Powers/Doom");
    }

    /// <summary>
    /// Expects an effect that the caller has already set as the ability's effectTemplate, and makes
    /// that same object the child. The path is used twice, for the source and for the activation
    /// sound, so both play one clip.
    /// </summary>
    static SceneObject Power(string name, AbilityFallingBody power, SceneObject effect, string sound)
    {
        power.ActivationSound = Resources.Load<AudioClip>(sound);
        return new(name) { Components = { Source(sound), power }, Children = { effect } };
    }

    /// <summary>Heard when and where it hits, whatever it met on its way.</summary>
    static AudioSource Strike(string stone)
    {
        var strike = Looks.Voice($"{stone}/Strikes");
        strike.minDistance = 25;
        return strike;
    }

    /// <param name="rest">What is left where it hits.</param>
    static SceneObject Falling(string name, Q_FX_Launch flight, float radius, Color color, SceneObject rest, params SceneObject[] trails)
    {
        // The remains need a flag of their own: they hang under the stone, so they would appear
        // with it as soon as the outer object is switched on.
        rest.Active = false;
        var tail = new SceneObject("Flight") { Children = { trails } };
        (flight.radius, flight.miss) = (radius * 0.9f, radius * 2);
        // Must come before the object is built, since the collider reads flight.radius. A stone of
        // radius 1.5 gets 1.35, a little less than its mean size, because its surface has dents;
        // the miss is 3.
        return new(name)
        {
            Active = false,
            Children =
            {
                new SceneObject("Stone")
                {
                    // Gravity and drag are both off for this body, so neither bends nor slows the
                    // flight that the launch component gives it.
                    Layer = Layers.Impact,
                    Components =
                    {
                        new MeshRenderer { mesh = Boulder(radius).Tinted(color) }, new SphereCollider { radius = flight.radius },
                        new Body { mass = 400, drag = 0, useGravity = false },
                        new Q_FX_ReplaceModelOnCollision { PhysicsObjects = rest, WholeObjects = tail },
                        flight,
                    },
                    Children = { rest, tail },
                },
            },
        };
    }

    /// <summary>
    /// Dividing by the radius gives stones of any size the same lumps. The factor stays between
    /// 0.66 and 1.34, so a radius of 1.5 ends up between about 1 and 2 m. The facets come last, so
    /// that they follow the bent surface.
    /// </summary>
    static Mesh Boulder(float radius) => Shapes.Sphere(radius, 9).Bent(place =>
        place * (1 + 0.22f * MathF.Sin(place.X * 3.1f / radius + 1) * MathF.Cos(place.Y * 2.7f / radius)
            + 0.12f * MathF.Sin(place.Z * 5 / radius))).Faceted();

    /// <summary>
    /// Puffs start within 0.6 of their least size: 1.8 m for the meteor's fire, well inside its
    /// stone of 3.4, so they seem to stream from its surface.
    /// </summary>
    static SceneObject Trail(Material picture, float rate, Spread size, params Color[] colors) => Part("Trail", new ParticleSystem
    {
        material = picture, rate = rate, shape = new SphereShape { radius = size.Least * 0.6f }, startLife = (0.7f, 1.6f),
        startSpeed = (0, 1.5f), startSize = size, startTurn = (0, 360),
        spin = (-60, 60), startColors = colors, sizeOverLife = [1, 0.7f, 0.3f],
        colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    });

    static SceneObject Rubble() => new("Rubble")
    {
        Components = { Strike("Boulder") },
        Children =
        {
            Once("Dust", ParticleMaterials.Smoke, 46, (2, 9), (2.5f, 5), (1.4f, 3.2f), 0, Palette.Sand with { A = 0.65f },
                Palette.Stone with { A = 0.6f }),
            Once("Stones", EffectPictures.Splinter, 70, (7, 17), (0.3f, 1), (1.4f, 2.4f), 1, Palette.Stone, Palette.Slate,
                Palette.Concrete),
            Wave(18, Palette.Sand.Lighter(0.2f)),
        },
    };

    /// <summary>
    /// A slightly negative gravity lets fire and smoke rise, while the embers get 1 and rain down
    /// again.
    /// </summary>
    static SceneObject Inferno() => new("Inferno")
    {
        Components =
        {
            new Light { color = Palette.Orange, intensity = 6, range = 45 }, new FlashingLight { duration = 2.5f }, Strike("Doom"),
        },
        Children =
        {
            Once("Fire ball", EffectPictures.FireBall, 70, (5, 20), (3.5f, 7), (0.7f, 1.8f), -0.1f, Palette.Yellow, Palette.Orange,
                Palette.Red),
            Once("Smoke", ParticleMaterials.Smoke, 50, (3, 13), (5, 9), (2.5f, 5), -0.08f, Palette.Ink with { A = 0.7f },
                Palette.Slate with { A = 0.6f }),
            Once("Embers", ParticleMaterials.Spark, 160, (10, 32), (0.15f, 0.4f), (1, 2.8f), 1, Palette.Yellow, Palette.Orange),
            Wave(30, Palette.Orange.Lighter(0.3f)),
        },
    };

    /// <summary>
    /// A gravity of exactly 1 also marks solid bits: they keep their size and get a drag of 0.2.
    /// Any other value, even 0.9, gives clouds, which are braked with 2 and swell from half to 1.3
    /// times their size. All particles leave in one burst into the upper half of a sphere, because
    /// the rate is 0 and the system does not loop.
    /// </summary>
    static SceneObject Once(string name, Material picture, int count, Spread speed, Spread size, Spread life, float gravity,
        params Color[] colors) => Part(name, new ParticleSystem
    {
        material = picture, loop = false, duration = 0.2f, rate = 0, bursts = [new(count)],
        shape = new SphereShape { radius = 1.5f, half = Vector3.UnitY }, startLife = life,
        startSpeed = speed, startSize = size, startTurn = (0, 360), spin = (-120, 120), startColors = colors, gravity = gravity,
        drag = gravity == 1 ? 0.2f : 2,
        sizeOverLife = gravity == 1 ? [1] : [0.5f, 1, 1.3f], colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
    });

    /// <summary>
    /// One flat ring that opens from a tenth to its full size while it fades: a size of 18 grows
    /// from 1.8 within 0.7 s.
    /// </summary>
    static SceneObject Wave(float size, Color color) => Part("Wave", new ParticleSystem
    {
        material = EffectPictures.Ring, isFlat = true, loop = false, duration = 0.2f, rate = 0, bursts = [new(1)], startLife = 0.7f,
        startSpeed = 0, startSize = size,
        startColors = [color], sizeOverLife = [0.1f, 0.8f, 1], colorOverLife = [Color.White, Color.White with { A = 0 }],
    });

    [Asset("Icons/Rock")]
    static Icon RockIcon() =>
        new(Fill("M9 9.4 L14.6 8 L20 12 L18.8 18.6 L11.4 20.6 L6.4 16 Z", round: 1),
            Stroke("M3.6 3.6 L7 7 M9 2.8 L11 5 M2.8 9 L5 11", 2.2f));

    /// <summary>
    /// The dot sits at the lower right and all strokes point towards it, which gives the direction
    /// of the fall.
    /// </summary>
    [Asset("Icons/Meteor")]
    static Icon MeteorIcon() =>
        new(Dot(15.4f, 15.4f, 5.2f), Stroke("M2.8 2.8 L9.6 9.6 M9.4 2.6 L15 8 M2.6 9.4 L8 15 M16 4.4 L18 7 M4.4 16 L7 18", 2.4f));
}
