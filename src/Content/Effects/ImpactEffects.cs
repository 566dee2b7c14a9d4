/*
 * Builds the effects of shots, blows and crashes from a small set of particle recipes. Each
 * template names its surface's sound, colours and amounts, the helpers further down turn these
 * into one child object each, and Fleeting.Effect joins them and returns the whole to its pool
 * after the given seconds. That time has to outlast the longest particle life in its parts. The
 * cone shapes leave their axis unset and so follow the object's forward axis, which whoever places
 * the effect must turn away from the surface.
 */
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Effects;

/// <summary>
/// What a shot or a blow strikes from a surface, once, along the object's forward axis. Each surface has its own colour, shape
/// and sound, so that one sees what was hit.
/// </summary>
static class ImpactEffects
{
    /// <summary>
    /// White stands twice, so pieces stay fully visible for the first part of their life and fade
    /// only towards the end.
    /// </summary>
    static readonly Color[] fading = [Color.White, Color.White, Color.White with { A = 0 }];

    /// <summary>
    /// Chips live up to 1 second and the cloud up to 1.1, so 1.5 seconds leaves room for both.
    /// </summary>
    [Template("Effects/Impacts/Concrete")]
    static SceneObject Concrete() => Effect("Impact on concrete", 1.5f, "Sounds/Impacts/Stone",
        Chips(ParticleMaterials.Paper, 12, 0.05f, Palette.Concrete, Palette.Stone, Palette.Chalk),
        Cloud(7, 0.5f, Palette.Concrete with { A = 0.6f }));

    /// <summary>
    /// No dust here: sparks and a light that flashes for 0.15 seconds set metal apart from stone.
    /// </summary>
    [Template("Effects/Impacts/Metal")]
    static SceneObject Metal() => Effect("Impact on metal", 1.2f, "Sounds/Impacts/Metal",
        Sparks(22, 0.04f),
        Part("Flash", new Light { color = Palette.Yellow, intensity = 1.6f, range = 3 }, new FlashingLight { duration = 0.15f }));

    /// <summary>Of the player's car against a wall or another car. It brings its own noise.</summary>
    [Template("Effects/Crash")]
    static SceneObject Crash() => Effect("Crash", 1.5f, sound: null,
        Chips(ParticleMaterials.Paper, 26, 0.13f, Palette.Concrete, Palette.Slate, Palette.Chalk), Sparks(40, 0.08f),
        Cloud(14, 2, Palette.Concrete with { A = 0.5f }));

    /// <summary>The same at speed: its driver sees it fly and rise over his own roof.</summary>
    [Template("Effects/HardCrash")]
    static SceneObject HardCrash() => Effect("Hard crash", 1.8f, sound: null, Sparks(60, 0.09f),
        Debris(ParticleMaterials.Paper, 46, 0.2f, Palette.Concrete, Palette.Slate, Palette.Chalk),
        Debris(EffectPictures.Splinter, 46, 0.24f, Palette.Haze.Lighter(0.3f) with { A = 0.85f }, Color.White),
        Part("Dust", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.25f, rate = 0, bursts = [new(16)],
            shape = new ConeShape { radius = 0.7f, angle = 45 }, startLife = (0.6f, 1.2f), startSpeed = (1, 4.5f), startSize = (0.8f, 1.7f),
            startTurn = (0, 360), spin = (-40, 40), startColors = [Palette.Concrete with { A = 0.4f }, Palette.Chalk with { A = 0.3f }],
            drag = 1.8f, gravity = -0.03f, sizeOverLife = [0.4f, 1.1f, 1.6f],
            colorOverLife = [Color.White, Color.White with { A = 0.6f }, Color.White with { A = 0 }],
        }));

    /// <summary>
    /// The shortest of these effects: its sparks live up to 0.6 seconds, which leaves only 0.1 to
    /// spare. With no sound it gets no audio source either, so HeardFrom can't be used on it.
    /// </summary>
    [Template("Effects/Scrape")]
    static SceneObject Scrape() => Effect("Scrape", 0.7f, sound: null, Sparks(9, 0.05f));

    /// <summary>
    /// Drops fall while a little mist hangs at the spot; the large version uses the same two parts
    /// with more and faster drops.
    /// </summary>
    [Template("Effects/Impacts/Blood")]
    static SceneObject Blood() => Effect("Impact on flesh", 1.4f, "Sounds/Impacts/Flesh", Drops(26, 2.6f), BloodMist(5, 0.35f));

    /// <summary>Of somebody who dies.</summary>
    [Template("Effects/LargeBlood")]
    static SceneObject LargeBlood() => Effect("Blood", 2, "Sounds/Impacts/Flesh", Drops(90, 4.5f), BloodMist(14, 0.7f));

    /// <summary>
    /// The second number is the longest life of a leaf, 2.4 seconds, and has to stay below the
    /// effect's 2.6.
    /// </summary>
    [Template("Effects/Impacts/Foliage")]
    static SceneObject Foliage() => Effect("Impact on leaves", 2.6f, "Sounds/Impacts/Leaves", Leaves(12, 2.4f));

    /// <summary>A whole crown that is shaken bare.</summary>
    [Template("Effects/FallingLeaves")]
    static SceneObject FallingLeaves() => Effect("Falling leaves", 4.5f, "Sounds/Impacts/Leaves", Leaves(80, 3.8f, spread: 0.8f));

    [Template("Effects/Impacts/Glass")]
    static SceneObject Glass() => Effect("Impact on glass", 1.6f, "Sounds/Things/Glass", Shards(22, 0.16f));

    /// <summary>A whole pane that bursts.</summary>
    [Template("Effects/Impacts/GlassBurst")]
    static SceneObject GlassBurst() => Effect("Glass bursts", 2, "Sounds/Things/Glass", Shards(60, 0.28f),
        Cloud(6, 0.5f, Palette.Haze.Lighter(0.5f) with { A = 0.35f }));

    /// <summary>
    /// A narrow cone of 10 degrees makes the drops rise as a column rather than spray aside, and
    /// gravity brings them down again.
    /// </summary>
    [Template("Effects/Impacts/Water")]
    static SceneObject Water() => Effect("Impact on water", 1.2f, "Sounds/Impacts/Water", Part("Column", new ParticleSystem
    {
        material = ParticleMaterials.Droplet, loop = false, duration = 0.1f, rate = 0, bursts = [new(20)],
        shape = new ConeShape { radius = 0.06f, angle = 10 }, startLife = (0.5f, 0.8f),
        startSpeed = (2.5f, 5.5f), startSize = (0.06f, 0.14f), startColors = [Palette.Haze, Palette.Chalk], gravity = 1,
        colorOverLife = fading,
    }));

    /// <summary>
    /// Chips drawn with the smoke picture look like soft clods instead of hard flakes.
    /// </summary>
    [Template("Effects/Impacts/Dirt")]
    static SceneObject Dirt() => Effect("Impact on earth", 1.5f, "Sounds/Impacts/Earth",
        Chips(ParticleMaterials.Smoke, 16, 0.09f, Palette.Soil, Palette.Soil.Darker(0.25f), Palette.Soil.Lighter(0.2f)),
        Cloud(6, 0.55f, Palette.Soil with { A = 0.55f }));

    /// <summary>
    /// The size given is the smallest; the largest is 2.2 times that, so 0.04 gives 0.04 to 0.088.
    /// Sparks keep their speed without drag, and the streak draws them out along their flight.
    /// </summary>
    static SceneObject Sparks(int count, float size) => Part("Sparks", new ParticleSystem
    {
        material = ParticleMaterials.Spark, loop = false, duration = 0.1f, rate = 0, bursts = [new(count)],
        shape = new ConeShape { radius = 0.02f, angle = 55 }, startLife = (0.2f, 0.6f), startSpeed = (4, 11),
        startSize = (size, size * 2.2f), startColors = [Palette.Yellow.Lighter(0.3f), Palette.Orange], gravity = 1, streak = 0.03f,
        colorOverLife = [Color.White, Palette.Orange, Palette.Red with { A = 0 }],
    });

    /// <summary>
    /// Pieces from a single point, as a bullet strikes them. The size is a middle value: 0.05 gives
    /// 0.03 to 0.075.
    /// </summary>
    static SceneObject Chips(Material picture, int count, float size, params Color[] colors) => Pieces(picture, count,
        new() { radius = 0.03f, angle = 45 }, life: (0.5f, 1), speed: (1.5f, 5), size: (size * 0.6f, size * 1.5f), colors);

    /// <summary>
    /// Pieces from a wide disc of 0.7, as from the front of a car, faster and longer-lived than
    /// chips. Here the size is the largest, not the middle: 0.2 gives 0.08 to 0.2. A life of up to
    /// 1.7 seconds only just fits into HardCrash's 1.8.
    /// </summary>
    static SceneObject Debris(Material picture, int count, float size, params Color[] colors) => Pieces(picture, count,
        new() { radius = 0.7f, angle = 35 }, life: (1, 1.7f), speed: (3, 9), size: (size * 0.4f, size), colors);

    /// <summary>
    /// Shared by Chips and Debris, which differ only in shape, life, speed and size. Rate 0 leaves
    /// the one burst as the only source, so count is the exact number of pieces asked for.
    /// </summary>
    static SceneObject Pieces(Material picture, int count, ConeShape shape, Spread life, Spread speed, Spread size, Color[] colors) =>
        Part("Pieces", new ParticleSystem
        {
            material = picture, loop = false, duration = 0.1f, rate = 0, bursts = [new(count)], shape = shape,
            startLife = life, startSpeed = speed, startSize = size, startTurn = (0, 360), spin = (-600, 600), startColors = colors,
            gravity = 1, colorOverLife = fading,
        });

    /// <summary>
    /// High drag stops the puffs close to the hit while they swell and thin out. The size is the
    /// largest at the start: 0.5 gives 0.25 to 0.5.
    /// </summary>
    static SceneObject Cloud(int count, float size, Color color) => Part("Dust", new ParticleSystem
    {
        material = ParticleMaterials.Smoke, loop = false, duration = 0.1f, rate = 0, bursts = [new(count)],
        shape = new ConeShape { radius = 0.04f, angle = 40 }, startLife = (0.5f, 1.1f), startSpeed = (0.4f, 1.8f),
        startSize = (size * 0.5f, size), startTurn = (0, 360), spin = (-40, 40), startColors = [color, color.Lighter(0.1f)],
        drag = 2.5f, sizeOverLife = [0.5f, 1.1f, 1.6f],
        colorOverLife = [Color.White, Color.White with { A = 0.5f }, Color.White with { A = 0 }],
    });

    /// <summary>
    /// A sphere without a half throws drops to all sides, not just off the surface. The speed is
    /// the upper end: 2.6 gives 0.78 to 2.6.
    /// </summary>
    static SceneObject Drops(int count, float speed) => Part("Drops", new ParticleSystem
    {
        material = ParticleMaterials.Droplet, loop = false, duration = 0.15f, rate = 0, bursts = [new(count)],
        shape = new SphereShape { radius = 0.12f }, startLife = (0.5f, 1), startSpeed = (speed * 0.3f, speed),
        startSize = (0.025f, 0.075f), startColors = [Palette.Red.Darker(0.25f), Palette.Red.Darker(0.45f)], gravity = 1,
        streak = 0.02f, colorOverLife = fading,
    });

    /// <summary>
    /// Lives 0.6 seconds at most, so it is gone before the longest-lived drops.
    /// </summary>
    static SceneObject BloodMist(int count, float size) => Part("Mist", new ParticleSystem
    {
        material = ParticleMaterials.Smoke, loop = false, duration = 0.1f, rate = 0, bursts = [new(count)],
        shape = new SphereShape { radius = 0.15f }, startLife = (0.3f, 0.6f), startSpeed = (0.3f, 1.2f),
        startSize = (size * 0.6f, size), startTurn = (0, 360), startColors = [Palette.Red.Darker(0.35f) with { A = 0.5f }],
        drag = 2, sizeOverLife = [0.5f, 1.3f], colorOverLife = fading,
    });

    /// <summary>
    /// Weak gravity, drag and turbulence make leaves flutter down instead of falling like chips.
    /// They shrink to a fifth rather than fade. The shortest life is 0.6 of the given one: 3.8
    /// gives 2.28 to 3.8. The spread is the radius they start from, 0.15 for a hit and 0.8 for a
    /// whole crown.
    /// </summary>
    static SceneObject Leaves(int count, float life, float spread = 0.15f) => Part("Leaves", new ParticleSystem
    {
        material = EffectPictures.Leaf, loop = false, duration = 0.2f, rate = 0, bursts = [new(count)],
        shape = new SphereShape { radius = spread }, startLife = (life * 0.6f, life), startSpeed = (0.8f, 3),
        startSize = (0.14f, 0.26f), startTurn = (0, 360), spin = (-260, 260),
        startColors = [Palette.Leaf, Palette.Grass, Palette.Leaf.Darker(0.2f), Palette.Yellow.Darker(0.15f)], gravity = 0.16f,
        drag = 1.6f, turbulence = 3.5f, sizeOverLife = [1, 1, 1, 0.2f], clearance = 7,
    });

    /// <summary>
    /// Starts from a disc of 0.3, wider than that of chips, as a pane breaks over an area. The
    /// three part-clear tints keep the splinters looking like glass.
    /// </summary>
    static SceneObject Shards(int count, float size) => Part("Shards", new ParticleSystem
    {
        material = EffectPictures.Splinter, loop = false, duration = 0.1f, rate = 0, bursts = [new(count)],
        shape = new ConeShape { radius = 0.3f, angle = 50 }, startLife = (0.6f, 1.2f), startSpeed = (1, 5),
        startSize = (size * 0.4f, size), startTurn = (0, 360), spin = (-500, 500),
        startColors = [Palette.Haze.Lighter(0.3f) with { A = 0.75f }, Color.White with { A = 0.9f }, Palette.Haze with { A = 0.6f }],
        gravity = 1, colorOverLife = fading,
    });
}
