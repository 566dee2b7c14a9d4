/*
 * Builds the effects that burn, corrode or electrify a body, plant or piece. Most go through Laid,
 * which joins an optional veil and looping sound with parts such as Flames, Embers and Smoke,
 * whose particles come from OnSkin and are born on the covered surface. OnSkin turns playOnEnable
 * off, so these particles don't start merely by being enabled. The skeleton effects go through
 * Smouldering instead, which emits from a sphere and needs no surface.
 */
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Effects;

/// <summary>What can be laid over a body, a plant or a piece of something, as long as it lasts.</summary>
static class BodyEffects
{
    /// <summary>
    /// At 110 flames a second that live 0.6 seconds on average, about 66 burn at once.
    /// </summary>
    [Template("Effects/HumanFire")]
    static SceneObject HumanFire() => Laid("Human fire", "Sounds/Elements/Fire", Veil(Palette.Orange, 0.3f),
        Glow(Palette.Orange, 1.7f, 6), Flames(110, 0.4f), Embers(14), Smoke(22, 0.8f));

    [Template("Effects/HumanSmallFire")]
    static SceneObject SmallFire() => Laid("Small human fire", "Sounds/Elements/Fire", Veil(Palette.Orange, 0.2f),
        Glow(Palette.Orange, 1.2f, 4), Flames(50, 0.28f), Embers(7), Smoke(10, 0.5f));

    /// <summary>
    /// The sign of gravity parts the two layers: drops at 0.7 fall, vapour at -0.07 slowly rises.
    /// </summary>
    [Template("Effects/HumanAcid")]
    static SceneObject Acid() => Laid("Acid", "Sounds/Elements/Acid", Veil(Palette.Green.Lighter(0.15f), 0.55f),
        Glow(Palette.Green, 0.9f, 4),
        Part("Drops", OnSkin(26, ParticleMaterials.Droplet, (0.4f, 0.8f), (0.1f, 0.4f), (0.06f, 0.14f),
            [acid, acid.Lighter(0.3f)], gravity: 0.7f, [Color.White, Color.White, Color.White with { A = 0 }])),
        Part("Vapour", OnSkin(18, ParticleMaterials.Smoke, (0.9f, 1.8f), (0.2f, 0.5f), (0.25f, 0.5f),
            [acid with { A = 0.4f }], gravity: -0.07f, [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }])));

    /// <summary>
    /// Bolts have no speed and live 0.13 seconds on average, so at 80 a second only about ten show
    /// at a time, each flashing where it was born. The light flickers at 38 instead of the usual 9.
    /// </summary>
    [Template("Effects/HumanElectricity")]
    static SceneObject Electricity() => Laid("Electricity", "Sounds/Elements/Electricity",
        Veil(Palette.Blue.Lighter(0.2f), 0.4f), Glow(Palette.Haze, 1.5f, 5, speed: 38),
        Part("Bolts", OnSkin(80, EffectPictures.Bolt, (0.08f, 0.18f), 0, (0.5f, 1.2f),
            [Color.White, Palette.Violet.Lighter(0.3f), Palette.Blue.Lighter(0.15f)], gravity: 0, [Color.White])),
        Part("Sparks", OnSkin(24, ParticleMaterials.Spark, (0.2f, 0.5f), (1.5f, 4), (0.03f, 0.07f),
            [Color.White, Palette.Haze.Lighter(0.3f)], gravity: 0.8f, [Color.White, Color.White with { A = 0 }])));

    /// <summary>For trees and bushes.</summary>
    [Template("Effects/PlantFire")]
    static SceneObject PlantFire()
    {
        // The dark colour is passed directly instead of through Veil, whose additive blending can
        // only brighten and so could not blacken a plant.
        var fire = Laid("Plant fire", "Sounds/Elements/Fire", Palette.Ink with { A = 0.92f },
            Glow(Palette.Orange, 2.2f, 9), Flames(260, 1.1f, outwards: 0.7f, lift: 0.7f), Embers(50), Smoke(20, 1.7f));
        // Laid creates the updater without this value, so it is set afterwards. The search relies
        // on Laid adding that component to everything it builds.
        fire.Find<PSMeshRendererUpdater>()!.overlaySeconds = 4.5f;
        return fire;
    }

    /// <summary>Small and without light: many pieces burn at once.</summary>
    [Template("Effects/PieceFire")]
    static SceneObject PieceFire() => Laid("Piece on fire", null, null, Flames(16, 0.3f));

    /// <summary>
    /// Shared by the drops, the vapour and the skeleton's acid, so a change here tints them all;
    /// the veil over a body mixes its own green.
    /// </summary>
    static readonly Color acid = Palette.Green.Lighter(0.1f);

    /// <summary>Thick smoke out of a crown that has almost burnt down.</summary>
    [Template("Effects/BurnSmoke")]
    static SceneObject BurnSmoke()
    {
        var smoke = Laid("Burn smoke", null, null, Part("Smoke", OnSkin(22, ParticleMaterials.Smoke, (2, 3.6f), (0.4f, 1),
            (0.9f, 1.7f), [Palette.Ink with { A = 0.5f }, Palette.Slate with { A = 0.45f }], gravity: -0.13f, smokeFades)));
        // Set just above the longest life of a puff, 3.6 seconds.
        smoke.Components.Add(new Poolable { autoPushTime = 4 });
        return smoke;
    }

    /// <summary>Hangs on a body that is about to fall to bones, and then on the bones.</summary>
    [Template("Effects/SkeletonFire")]
    static SceneObject SkeletonFire() => Smouldering("Skeleton fire", "Fire", Palette.Orange, ParticleMaterials.Flame,
        [Palette.Yellow.Lighter(0.4f), Palette.Orange, Palette.Red with { A = 0 }]);

    /// <summary>
    /// The element is also the last part of the sound's path, here Sounds/Elements/Acid. The course
    /// starts and ends at zero alpha, so the clouds swell up and fade instead of popping.
    /// </summary>
    [Template("Effects/SkeletonAcid")]
    static SceneObject SkeletonAcid() => Smouldering("Skeleton acid", "Acid", Palette.Green, ParticleMaterials.Smoke,
        [acid with { A = 0 }, acid with { A = 0.5f }, acid with { A = 0 }]);

    /// <summary>
    /// White leaves the tint to the start colours, and only alpha changes: in from nothing, then
    /// out in two steps. Smoke and BurnSmoke share this array, so an edit alters both.
    /// </summary>
    static readonly Color[] smokeFades =
        [Color.White with { A = 0 }, Color.White, Color.White with { A = 0.6f }, Color.White with { A = 0 }];

    /// <summary>
    /// A null sound adds no source at all, while a null veil still leaves the updater in place,
    /// only without an overlay.
    /// </summary>
    static SceneObject Laid(string name, string? sound, Material? veil, params SceneObject[] parts)
    {
        var effect = new SceneObject(name)
        {
            Components = { new PSMeshRendererUpdater { overlay = veil }, new ParticlesGroup() },
            Children = { parts },
        };
        if (sound is not null)
            effect.Components.Add(Source(sound, loop: true));
        return effect;
    }

    /// <summary>
    /// Strength becomes the alpha of an additive layer, which brightens the body and lets its own
    /// surface show through.
    /// </summary>
    static Material Veil(Color color, float strength) => new()
    {
        Name = "Veil", color = color with { A = strength }, blend = BlendMode.Additive, glow = 1,
    };

    static SceneObject Glow(Color color, float intensity, float range, float speed = 9) => Part("Glow",
        new Light { color = color, intensity = intensity, range = range }, new FlickeringLight { speed = speed });

    /// <summary>Tongues that lick upwards, in the light of their own heat. They stay on whoever runs.</summary>
    static SceneObject Flames(float rate, float size, float outwards = 0.4f, float lift = 0.08f)
    {
        // Passing ParticleMaterials.Flame itself matters: OnSkin compares against it to tilt
        // tongues by at most 16 degrees and taper them, where other pictures turn freely and grow.
        var flames = OnSkin(rate, ParticleMaterials.Flame, (0.35f, 0.85f), (0.05f, outwards), (size * 0.6f, size * 1.4f), [Color.White],
            gravity: -0.42f,
            [Palette.Yellow.Lighter(0.7f), Palette.Yellow.Lighter(0.35f), Palette.Butter, Palette.Orange with { A = 0.2f }]);
        // A faint, larger glow behind the tongues, at a seventh of their rate. For a size of 0.4
        // the tongues measure 0.24 to 0.56 and the glow 0.72 to 1.12.
        var heat = OnSkin(rate / 7, EffectPictures.Glow, (0.3f, 0.6f), (0.1f, outwards), (size * 1.8f, size * 2.8f),
            [Palette.Orange with { A = 0.16f }], gravity: -0.25f, [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }]);
        // Both systems must move with the body, or a runner would leave flames and glow behind.
        flames.worldSpace = heat.worldSpace = false;
        // Replaces the plain shape from OnSkin for the tongues only; the glow keeps its shape
        // without this lift.
        flames.shape = new MeshShape { lift = lift };
        return Part("Flames", flames, heat);
    }

    static SceneObject Embers(float rate) => Part("Embers", OnSkin(rate, ParticleMaterials.Spark, (0.7f, 1.5f), (0.3f, 1.2f),
        (0.03f, 0.07f), [Palette.Orange, Palette.Yellow], gravity: -0.2f, [Color.White, Color.White, Color.White with { A = 0 }]));

    static SceneObject Smoke(float rate, float size) => Part("Smoke", OnSkin(rate, ParticleMaterials.Smoke, (1.2f, 2.2f),
        (0.3f, 0.8f), (size * 0.7f, size * 1.2f), [Palette.Slate with { A = 0.3f }, Palette.Ink with { A = 0.25f }],
        gravity: -0.16f, smokeFades));

    /// <summary>Born all over the surface that the effect is laid over.</summary>
    static ParticleSystem OnSkin(float rate, Material picture, Spread life, Spread speed, Spread size, Color[] colors,
        float gravity, Color[] course) => new()
    {
        material = picture, rate = rate, playOnEnable = false, shape = new MeshShape(),
        startLife = life, startSpeed = speed, startSize = size,
        startTurn = picture == ParticleMaterials.Flame ? (-16, 16) : (0, 360),
        startColors = colors, gravity = gravity, drag = 0.6f, turbulence = 0.8f,
        sizeOverLife = picture == ParticleMaterials.Flame ? [0.6f, 1, 0.7f, 0.15f] : [0.7f, 1.2f], colorOverLife = course,
    };

    /// <summary>
    /// Emission stops after 8 seconds and the last particles live at most one more, so all are gone
    /// by 9, before the 11 of autoPushTime. A longer duration or life needs a larger value there.
    /// </summary>
    static SceneObject Smouldering(string name, string element, Color light, Material picture, Color[] course) => new SceneObject(name)
    {
        Components =
        {
            new Poolable { autoPushTime = 11 },
            new ParticleSystem
            {
                material = picture, rate = 26, duration = 8, loop = false,
                shape = new SphereShape { radius = 0.4f }, startLife = (0.5f, 1), startSpeed = (0.1f, 0.4f),
                startSize = (0.3f, 0.6f), gravity = -0.25f, turbulence = 0.8f, sizeOverLife = [0.6f, 1, 0.4f],
                colorOverLife = course,
            },
            new Light { color = light, intensity = 1, range = 4 }, new FlickeringLight(),
        },
    }.Sounding($"Sounds/Elements/{element}");
}
