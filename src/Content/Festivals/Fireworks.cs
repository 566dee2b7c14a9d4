/*
 * Builds the feast's fireworks in code: the rafts, six kinds of rocket, the big finale and their
 * sounds. Each kind is a template method that hands its stars to Rocket, which wraps them with a
 * bang and a flash in a sleeping burst and adds whistle and tail. Ball and Ring go through Sparks,
 * which sets what the star systems have in common. All reads the templates back by path, and Show
 * gives them to the launchers on the rafts. Templates and sounds are found by path strings, so a
 * path must be changed at both ends.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using Engine.Sound.Synthesis;
using static Content.Effects.Fleeting;
using static Content.Things.Crafting;
using static Content.Things.Placing;
using static Engine.Sound.Synthesis.Waves;

namespace Content.Festivals;

/// <summary>Rafts in the bay from which fireworks rise.</summary>
static class Fireworks
{
    /// <summary>Seconds that the last sparks glow.</summary>
    const float Glowing = 4.2f;

    /// <summary>Metres at which they are still heard.</summary>
    const float Heard = 500;

    static readonly Material star = Bright(ParticleMaterials.Spark), flare = Bright(ParticleMaterials.Soft);

    /// <summary>
    /// White in each key, so only the opacity changes over a star's life: full in the first two
    /// keys, then 0.8, then 0.
    /// </summary>
    static readonly Color[] fading = [Color.White, Color.White, Color.White with { A = 0.8f }, Color.White with { A = 0 }];

    /// <summary>Side by side along the shore, asleep until the feast is over.</summary>
    public static SceneObject Show(int rafts, float apart)
    {
        // Read once, so that the launchers share one array instead of loading the templates for
        // each raft.
        var templates = All;
        // Subtracting (rafts - 1) / 2 centres the row on this object: 8 rafts 17 apart stand from
        // -59.5 to 59.5. The odd numbers lie 14 farther along Z, which makes a zigzag.
        return new("Fireworks")
        {
            Active = false,
            Components = { new FireworksChristmas { exposureStart = 1 } },
            Children =
            {
                Enumerable.Range(0, rafts)
                    .Select(number => Scenery("Raft", raft).At((number - (rafts - 1) / 2f) * apart, 0, number % 2 * 14)
                    .With(new FireworkLauncher { fireworks = templates })),
            },
        };
    }

    /// <summary>
    /// Makes a new array at each call. A path without a template, or a template without a Firework,
    /// breaks here or at the first use, as the null checks are silenced.
    /// </summary>
    public static Firework[] All => [.. kinds.Select(static path => Resources.Load<SceneObject>(path)!.Find<Firework>()!)];

    /// <summary>
    /// Each entry must equal the path in a Template attribute below. A new kind takes both the
    /// method and its path here, or the rafts never get it.
    /// </summary>
    static readonly string[] kinds =
        ["Festivals/RedPeony", "Festivals/TealPeony", "Festivals/Willow", "Festivals/Rings", "Festivals/Palm", "Festivals/Flicker"];

    /// <summary>
    /// Ball raises the speeds by 1.15 to 1.3, so the outer stars start at 27.6 to 31.2 and the
    /// inner ones at 12.65 to 14.3. That gap keeps the two colours apart as shells.
    /// </summary>
    [Template("Festivals/RedPeony")]
    static SceneObject RedPeony() =>
        Rocket("Red peony", Palette.Red, Ball([Palette.Red, Palette.Orange], 150, 24), Ball([Color.White, Palette.Gold], 50, 11));

    [Template("Festivals/TealPeony")]
    static SceneObject TealPeony() => Rocket("Teal peony", Palette.Teal, Ball([Palette.Teal, Palette.Blue, Palette.Haze], 170, 26),
        Ball([Palette.Violet.Lighter(0.3f)], 60, 13));

    /// <summary>Hangs down in long golden threads.</summary>
    [Template("Festivals/Willow")]
    static SceneObject Willow() => Rocket("Willow", Palette.Gold, Sparks(new()
    {
        bursts = [new(120)], shape = new SphereShape { radius = 0.5f, surfaceOnly = true }, startLife = (2.6f, 3.9f), startSpeed = (13, 17),
        startSize = (0.8f, 1.3f),
        startColors = [Palette.Gold, Palette.Butter], gravity = 0.32f, drag = 0.9f, streak = 0.22f,
    }));

    /// <summary>
    /// The two rings are rolled to different sides, 65 and -35 degrees, so that they cross instead
    /// of lying in one plane.
    /// </summary>
    [Template("Festivals/Rings")]
    static SceneObject Rings() =>
        Rocket("Rings", Palette.Lilac, Ring(Palette.Violet.Lighter(0.25f), 20, 65), Ring(Palette.Yellow, 15, -35),
            Ball([Color.White], 30, 6));

    /// <summary>A few thick branches.</summary>
    [Template("Festivals/Palm")]
    static SceneObject Palm() => Rocket("Palm", Palette.Green, Sparks(new()
    {
        bursts = [new(14), new(14, Time: 0.05f), new(14, Time: 0.1f)], seed = 7,
        shape = new SphereShape { radius = 0.3f, surfaceOnly = true, half = Vector3.UnitY },
        startLife = (1.8f, 2.4f), startSpeed = (20, 24), startSize = (1.1f, 1.7f),
        startColors = [Palette.Green.Lighter(0.2f), Palette.Mint], gravity = 0.5f,
        drag = 0.9f, streak = 0.16f,
    }), Ball([Palette.Red], 40, 9));

    /// <summary>White stars that go on and off while they sink.</summary>
    [Template("Festivals/Flicker")]
    static SceneObject Flicker() => Rocket("Flicker", Color.White, Sparks(new()
    {
        bursts = [new(160)], shape = new SphereShape { radius = 4 }, startLife = (1.6f, 3.6f), startSpeed = (5, 17),
        startSize = (0.9f, 1.6f),
        startColors = [Color.White, Palette.Haze], gravity = 0.1f, drag = 1.3f,
        sizeOverLife = [1, 0.1f, 1, 0.1f, 1, 0.1f, 1, 0.1f, 1, 0.1f, 1, 0],
    }));

    /// <summary>The one that comes out of the gift tree; it lights up the whole beach.</summary>
    public static ParticleSystem Finale()
    {
        // Unlike the kinds above, this has no Rocket around it: there is no whistle, no tail and
        // no sleeping burst, and whoever takes it decides when it starts.
        var gold = Sparks(new()
        {
            bursts = [new(260)], shape = new SphereShape { radius = 0.5f, surfaceOnly = true }, startLife = (1.6f, 2.9f),
            startSpeed = (22, 30),
            startSize = (0.8f, 1.3f), startColors = [Palette.Gold, Palette.Butter, Color.White], gravity = 0.3f, drag = 1, streak = 0.15f,
        });
        // The bang sits on the same object as the gold stars and plays on enabling, so waking that
        // object starts sound and sparks together.
        gold.Components.Add(Bang("Great"));
        gold.Children.Add([Ball([Palette.Red, Palette.Rose], 120, 18), Flash(Palette.Gold, 1.8f)]);
        return gold.Find<ParticleSystem>()!;
    }

    /// <summary>
    /// The Firework refers to the burst, which is also a child of the rocket, so both move as one
    /// object.
    /// </summary>
    static SceneObject Rocket(string name, Color color, params SceneObject[] stars)
    {
        // It has to sleep at first: the bang plays as soon as it is enabled, and the stars and the
        // flash would go off on the ground.
        var burst = new SceneObject("Burst") { Active = false, Components = { Bang("Bang") }, Children = { stars, Flash(color, 2.2f) } };
        var rocket = new Firework { burst = burst };
        // Counted from the Firework's own time to the top, hence after it is made. The longest
        // stars, those of the willow, live 3.9 seconds and fit into the 4.2 of Glowing; longer
        // ones need a larger value.
        rocket.deactivationTime = rocket.secondsToTop + Glowing;
        return new(name)
        {
            Components = { rocket, new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Festivals/Whistle"), playOnEnable = true,
                spatialBlend = 1, minDistance = 30, maxDistance = Heard } },
            Children =
            {
                burst,
                Part("Tail", new ParticleSystem
                {
                    material = EffectPictures.Glow, rate = 0, ratePerMetre = 5, startLife = (0.25f, 0.7f), startSpeed = 0.6f,
                    startSize = (0.4f, 0.9f),
                    startColors = [Palette.Butter, Palette.Orange], gravity = 0.2f, sizeOverLife = [1, 0],
                }),
            },
        };
    }

    /// <summary>Stars that fly to all sides and fade.</summary>
    static SceneObject Ball(Color[] colors, int count, float speed) => Sparks(new()
    {
        bursts = [new(count)], shape = new SphereShape { radius = 0.5f, surfaceOnly = true }, startLife = (1.3f, 2.3f),
        startSpeed = (speed * 1.15f, speed * 1.3f),
        startSize = (1, 1.9f), startColors = colors, gravity = 0.2f, drag = 1.3f, streak = 0.07f,
    });

    /// <summary>
    /// An angle of 90 degrees opens the cone to a flat disc around Y, and the narrow range of
    /// speeds keeps the ring thin: 19.4 to 20 for a speed of 20.
    /// </summary>
    static SceneObject Ring(Color color, float speed, float roll)
    {
        var ring = Sparks(new()
        {
            bursts = [new(80)], shape = new ConeShape { radius = 0.6f, angle = 90, axis = Vector3.UnitY }, startLife = (1.5f, 2),
            startSpeed = (speed * 0.97f, speed),
            startSize = (1.2f, 1.8f), startColors = [color], gravity = 0.12f, drag = 1.2f,
        });
        // Without the roll the ring would lie level, and from the beach one would see little more
        // than a line.
        ring.Transform.LocalEulerAngles = new(0, 0, roll);
        return ring;
    }

    /// <summary>
    /// Overwrites these five settings in whatever it is given, so setting them in a caller has no
    /// effect. With a rate of 0 the stars come from the bursts alone, and a burst must begin within
    /// the 0.3 seconds of duration; the palm's last one is at 0.1.
    /// </summary>
    static SceneObject Sparks(ParticleSystem stars)
    {
        (stars.material, stars.rate, stars.loop, stars.duration, stars.colorOverLife) = (star, 0, false, 0.3f, fading);
        return Part("Stars", stars);
    }

    /// <summary>Lights up the clouds for a moment, and the beach.</summary>
    static SceneObject Flash(Color color, float intensity) => Part("Flash",
        new Light { color = color.Lighter(0.3f), intensity = intensity, range = 170 }, new FlashingLight { duration = 1.4f },
        new ParticleSystem
        {
            material = flare, rate = 0, loop = false, duration = 0.2f, bursts = [new(1)], startLife = 0.7f, startSpeed = 0, startSize = 34,
            startColors = [color.Lighter(0.4f) with { A = 0.55f }], sizeOverLife = [0.5f, 1, 1],
            colorOverLife = [Color.White, Color.White with { A = 0 }],
        });

    static Material Bright(Material picture)
    {
        // Changes a copy, because other effects may use the same picture without glow.
        var bright = picture.Copy();
        (bright.Name, bright.glow, bright.blend, bright.haze) = ($"Bright {picture.Name}", 1, BlendMode.Additive, false);
        return bright;
    }

    /// <summary>
    /// The name is the last part of an Asset path below, not the name of a method: "Bang" leads to
    /// the clip that Boom makes.
    /// </summary>
    static AudioSource Bang(string sound) => new()
    {
        clip = Resources.Load<AudioClip>($"Sounds/Festivals/{sound}"), playOnEnable = true, spatialBlend = 1, minDistance = 45,
        maxDistance = Heard,
    };

    [Asset("Sounds/Festivals/Whistle")]
    static AudioClip Whistle() =>
        Recording.Once("Whistle", 1.7f, Noise().BandPass(2600, 6).Swell(0.3f, 1.6f) * 3 + Noise().HighPass(3500).Decay(0.25f),
            loudness: 0.3f);

    /// <summary>
    /// Three layers: a deep thump, a short crack in the middle range and a crackle that swells in
    /// later. At 2.2 seconds it ends well within Glowing.
    /// </summary>
    [Asset("Sounds/Festivals/Bang")]
    static AudioClip Boom() => Recording.Once("Bang", 2.2f,
        Noise().LowPass(160).Decay(0.28f) * 6 + Noise().BandPass(500, 0.7f).Decay(0.09f) * 3 + Crackle(60).BandPass(3200, 8)
            .Swell(0.4f, 2) * 6, loudness: 0.8f);

    /// <summary>
    /// Built like Boom, but with a lower thump, slower decays and more crackle, and a second
    /// longer.
    /// </summary>
    [Asset("Sounds/Festivals/Great")]
    static AudioClip GreatBoom() => Recording.Once("Great", 3.2f,
        Noise().LowPass(110).Decay(0.6f) * 8 + Noise().BandPass(420, 0.7f).Decay(0.14f) * 3 + Crackle(90).BandPass(2800, 8)
            .Swell(0.5f, 3) * 8, loudness: 0.95f);

    /// <summary>
    /// Two rows of five iron tubes, 1.2 apart and moved by -2.4, which centres them on the deck.
    /// The red box is 0.1 wider and deeper than the wood, so it shows as a stripe around the edge.
    /// </summary>
    static readonly Mesh raft = Shapes.Combine(
        Box(Palette.Wood, 7, 0.3f, 5), Post(Palette.Iron, 0.22f, 1.3f, 0, 0.3f, sides: 8).Row(5, 1.2f).Moved(-2.4f, 0, 0.9f),
        Post(Palette.Iron, 0.22f, 1.1f, 0, 0.3f, sides: 8).Row(5, 1.2f).Moved(-2.4f, 0, -0.9f),
        Box(Palette.Red, 7.1f, 0.12f, 5.1f, 0, 0.05f));
}
