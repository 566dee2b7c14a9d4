/*
 * Makes the effect settings for each rarity and the carrier on which a thing from a box appears.
 * Show asks Of for one entry per rarity, and Of lists the actions by key, each with its effects
 * and the waits after them. The effects come from small builders that scale counts, sizes and
 * light with the rarity's number. Seen puts each particle system on an object of its own, with its
 * lights and further sparks below it. The waits have to fit the chest's clip and the comet's
 * flight, which is why they are computed from shared constants.
 */
using Content.Effects;
using Content.Places.LootRoom;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Loot;

/// <summary>Lights and sounds of the boxes. The rarer the box, the more there is of both.</summary>
static class LootShow
{
    /// <summary>Metres above its place from which the light comes that brings a thing, and its speed.</summary>
    const float Sky = 4, Speed = 11;

    /// <summary>
    /// Goes through the enum, so a new rarity gets its entry by itself. It then also needs a colour
    /// in LootBoxes and sounds named after it, one with "Open" and one with "Item" in front.
    /// </summary>
    [Asset("Loot/Show")]
    static LootSystemEffectSetting Show() => new() { rarityEffects = [.. Enum.GetValues<RarityType>().Select(Of)] };

    /// <summary>
    /// Loads the same settings that Show provides under "Loot/Show", so that path has to stay the
    /// same in both places and in LootChest.
    /// </summary>
    [Template("Loot/Carrier")]
    static SceneObject Carrier()
    {
        // Used twice below: as a child, so that it moves with the carrier, and as the position at
        // which the support holds the thing.
        var place = new SceneObject("Item place");
        return new("Carrier")
        {
            Components =
            {
                new LootItemSupport
                {
                    effectSettings = Resources.Load<LootSystemEffectSetting>("Loot/Show")!, lootItemPosition = place.Transform
                }
            },
            Children = { place },
        };
    }

    static RarityEffect Of(RarityType rarity)
    {
        // The rank is the enum's own number, so the order and values of RarityType decide how rich
        // the effects are. With rank 2 the first burst has 24 + 2 * 10 = 44 sparks.
        var (color, rank) = (LootBoxes.ColorOf(rarity), (int)rarity);
        // The keys are looked up as text: "spawning" and "spawnning" are two different actions,
        // the first with the pop of the box, the second with the sound of the thing. In "opening"
        // the outburst comes after the unrest has had its 1.5 seconds, about when the lid flies
        // up. The wait after the comet is Sky / Speed, 4 / 11 = 0.36 seconds, and follows when
        // either constant changes.
        return new()
        {
            rarity = rarity,
            actionEffects =
            [
                Action("spawning", 0.2f, Effect(Burst(color, 24 + rank * 10, 2.2f), "Pop", default, 0.1f)),
                Action("opening", 0.5f,
                    Effect(Unrest(color, rank), "Unrest", new(0, 0.45f, 0), LootChest.SecondsOfUnrest),
                    Effect(Outburst(color, rank), $"Open{rarity}", new(0, 0.4f, 0), 0.4f)),
                Action("opened", 0, Effect(Fountain(color, rank), null, new(0, 0.4f, 0), 0.2f)),
                Action("flyingmissile", 0, Effect(Comet(color), "Fly", new(0, Sky, 0), Sky / Speed)),
                Action("spawnning", 0.1f, Effect(Burst(color, 30 + rank * 14, 2.8f), $"Item{rarity}", default, 0.1f)),
                Action("despawning", 0.5f, Effect(Rise(color), "Take", default, 0.1f)),
            ],
        };
    }

    /// <summary>
    /// The delay here belongs to the action as a whole; each effect brings another one of its own.
    /// </summary>
    static ActionEffect Action(string key, float delayAfter, params ActionEffect.Effect[] effects) =>
        new() { actionType = key, delayAfter = delayAfter, effects = effects };

    /// <summary>
    /// Without a sound nothing is loaded and the clip stays null, as for "opened". Otherwise the
    /// name has to be that of a clip in Sounds/LootRoom.
    /// </summary>
    static ActionEffect.Effect Effect(ParticleSystem particle, string? sound, Vector3 place, float delayAfter) => new()
    {
        particle = particle, particleLocalPosition = place, delayAfter = delayAfter,
        clip = sound is null ? null : Resources.Load<AudioClip>($"Sounds/LootRoom/{sound}"),
    };

    /// <summary>Sparks in all directions, and a flash.</summary>
    static ParticleSystem Burst(Color color, int count, float speed) => Seen(new()
    {
        material = ParticleMaterials.Spark, loop = false, duration = 0.4f, rate = 0, bursts = [new(count)],
        shape = new SphereShape { radius = 0.3f },
        startLife = (0.3f, 0.8f), startSpeed = (speed * 0.4f, speed), startSize = (0.07f, 0.16f), drag = 2, gravity = 0.15f,
        startColors = [color, color.Lighter(0.5f), Color.White], sizeOverLife = [1, 0.8f, 0],
    }, Flash(color, 2.5f, 0.5f));

    /// <summary>Light creeps out below the lid and grows.</summary>
    static ParticleSystem Unrest(Color color, int rank) => Seen(new()
    {
        material = EffectPictures.Glow, loop = false, duration = LootChest.SecondsOfUnrest, rate = 30 + rank * 25,
        shape = new BoxShape { size = new(0.9f, 0.05f, 0.6f), axis = Vector3.UnitY }, startLife = (0.25f, 0.6f),
        startSpeed = (0.4f, 1.2f + rank * 0.3f),
        startSize = (0.05f, 0.14f), startColors = [color, color.Lighter(0.5f)], sizeOverLife = [0.4f, 1, 0],
    });

    /// <summary>The lid is open.</summary>
    static ParticleSystem Outburst(Color color, int rank) => Seen(new()
    {
        material = EffectPictures.Glow, loop = false, duration = 0.5f, rate = 0, bursts = [new(1), new(1, Time: 0.12f)], worldSpace = false,
        startLife = 0.9f, startSpeed = 0, startSize = 2.2f + rank * 0.9f, startColors = [color.Lighter(0.2f) with { A = 0.6f }],
        sizeOverLife = [0.2f, 1, 1.1f], colorOverLife = [Color.White, Color.White with { A = 0.5f }, Color.White with { A = 0 }],
    }, Flash(color, 4 + rank * 2.5f, 1.2f + rank * 0.4f), Part("Sparks", new ParticleSystem
    {
        material = ParticleMaterials.Spark, loop = false, duration = 0.6f, rate = 0,
        bursts = [new(50 + rank * 45), new(20 + rank * 30, Time: 0.15f)],
        shape = new ConeShape { radius = 0.25f, angle = 24 + rank * 5, axis = Vector3.UnitY }, startLife = (0.7f, 1.5f),
        startSpeed = (2.5f, 5 + rank),
        startSize = (0.06f, 0.16f), gravity = 0.5f, drag = 0.8f, streak = 0.03f,
        startColors = [color, color.Lighter(0.5f), Palette.Gold, Color.White], sizeOverLife = [1, 1, 0],
    }));

    /// <summary>Goes on beside the things that came out.</summary>
    static ParticleSystem Fountain(Color color, int rank) => Seen(new()
    {
        material = ParticleMaterials.Spark, loop = false, duration = 9, rate = 12 + rank * 12,
        shape = new BoxShape { size = new(0.7f, 0.05f, 0.4f), axis = Vector3.UnitY }, startLife = (0.6f, 1.4f), startSpeed = (0.5f, 1.4f),
        startSize = (0.04f, 0.11f), startColors = [color, color.Lighter(0.5f)], sizeOverLife = [0, 1, 0],
    });

    /// <summary>Falls from above with its tail.</summary>
    static ParticleSystem Comet(Color color)
    {
        // Sparks come for 0.6 seconds, longer than the 0.36 allowed for the flight, so the tail
        // lasts until the comet is down. A much lower Speed needs a longer duration.
        var comet = Seen(new()
        {
            material = EffectPictures.Glow, loop = false, duration = 0.6f, rate = 130, startLife = (0.15f, 0.4f), startSpeed = (0, 0.3f),
            startSize = (0.2f, 0.45f), startColors = [color, color.Lighter(0.6f)], sizeOverLife = [1, 0.5f, 0],
        }, Flash(color, 3, 0.8f));
        // Possible only after Seen, which gives the particles their object. The missile heads for
        // the height at which things hang, at the speed from which the wait in Of is computed.
        comet.Object.Components.Add(new SpawningMissile { targePosition = new(0, LootChest.ThingHeight, 0), speed = Speed });
        return comet;
    }

    /// <summary>
    /// With a rate of 0 all 40 sparks come at once, in a cone so narrow that they go almost
    /// straight up. Only the colour depends on the rarity here.
    /// </summary>
    static ParticleSystem Rise(Color color) => Seen(new()
    {
        material = ParticleMaterials.Spark, loop = false, duration = 0.3f, rate = 0, bursts = [new(40)],
        shape = new ConeShape { radius = 0.35f, angle = 4, axis = Vector3.UnitY }, startLife = (0.4f, 0.9f), startSpeed = (2, 5),
        startSize = (0.05f, 0.13f),
        streak = 0.06f, startColors = [color, color.Lighter(0.5f), Color.White], sizeOverLife = [1, 1, 0],
    });

    /// <summary>
    /// The light and what fades it sit on one object, to be passed to Seen as a part. The range is
    /// the same for all; rarer boxes differ by intensity and time: an outburst of rank 2 gets 4 + 5
    /// = 9 for 1.2 + 0.8 = 2 seconds.
    /// </summary>
    static SceneObject Flash(Color color, float intensity, float seconds) =>
        Part("Flash", new Light { color = color, intensity = intensity, range = 7 }, new FlashingLight { duration = seconds });

    /// <summary>Puts them on an object, which they know from then on.</summary>
    static ParticleSystem Seen(ParticleSystem particles, params SceneObject[] parts)
    {
        // No variable is needed for the object, since callers reach it through the particles'
        // Object, as Comet does.
        _ = new SceneObject("Sparks") { Components = { particles }, Children = { parts } };
        return particles;
    }
}
