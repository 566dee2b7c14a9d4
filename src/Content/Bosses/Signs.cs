/*
 * Builds the visible signs around a boss's attacks and death: parts that hang on its model, and
 * effects loaded by path. The parts are found by their object names. Monsters.Build adds Warning
 * itself and looks among the model's direct children for "Casting", the name Glow gives, and for
 * "Charging", which a caller of Dust has to pass. The animator states of Movements name "Warning"
 * and "Dying" as the parts they show, and these two start inactive. Blow and Stroke are templates
 * instead, and Stroke is made out of Blow.
 */
using Content.Effects;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;

namespace Content.Bosses;

/// <summary>What a boss's movements are shown with: light where a blow will land, dust, and a last burst.</summary>
static class Signs
{
    /// <summary>
    /// One material for the rings of all warnings, so a change to it at run time shows on every
    /// boss. Additive blending only brightens what lies behind, and the low rings stay visible from
    /// inside because both sides are drawn.
    /// </summary>
    static readonly Material alarm = new()
    {
        Name = "Alarm", color = Palette.Red with { A = 0.6f }, glow = 1, blend = BlendMode.Additive, doubleSided = true
    };

    /// <summary>A red ring on the ground: whoever stands in it when it goes out is hit.</summary>
    public static SceneObject Warning(float ahead, float radius) => new("Warning")
    {
        Active = false, Transform = { LocalPosition = new(0, 0.15f, ahead) },
        Components =
        {
            new MeshRenderer
            {
                // The outer edge lies exactly at the radius, because Monsters.Build passes the
                // same reach to the area that does the damage; a thicker ring has to grow inwards.
                // With a radius of 3.7 the outer ring runs from 3.48 to 3.7 and the inner one from
                // 2.12 to 2.22. A radius of 0.22 or less would leave the outer ring no hole.
                mesh = Shapes.Combine(Shapes.Pipe(radius, radius - 0.22f, 0.12f, 40),
                    Shapes.Pipe(radius * 0.6f, radius * 0.6f - 0.1f, 0.08f, 32)), material = alarm, castsShadow = false
            },
        },
    };

    /// <summary>Whirled up for as long as a gesture or a charge lasts.</summary>
    public static SceneObject Dust(string name, float radius) => new(name)
    {
        Children =
        {
            Part("Clouds", new ParticleSystem
            {
                material = ParticleMaterials.Smoke, rate = 40, shape = new SphereShape { radius = radius, half = Vector3.UnitY },
                startLife = (0.6f, 1.3f), startSpeed = (0.5f, 2),
                startSize = (1, 2.2f), startTurn = (0, 360),
                startColors = [Palette.Sand with { A = 0.5f }, Palette.Stone with { A = 0.5f }], sizeOverLife = [0.5f, 1, 1.4f],
                colorOverLife = [Color.White, Color.White with { A = 0 }],
            }),
        },
    };

    /// <summary>Light that gathers before magic.</summary>
    public static SceneObject Glow(Color color, Vector3 at, float size) => new("Casting")
    {
        Transform = { LocalPosition = at },
        Children =
        {
            Part("Sparks", new ParticleSystem
            {
                material = ParticleMaterials.Spark, rate = 110, shape = new SphereShape { radius = size, surfaceOnly = true },
                startLife = (0.3f, 0.6f), startSpeed = (-4, -2),
                startSize = (0.15f, 0.4f), startColors = [color, color.Lighter(0.5f)], streak = 0.05f, sizeOverLife = [1, 0.4f],
                worldSpace = false,
            }),
            Part("Heart", new ParticleSystem
            {
                material = ParticleMaterials.Soft, rate = 12, startLife = 0.4f, startSpeed = 0, startSize = (size, size * 1.6f),
                startColors = [color with { A = 0.5f }],
                colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }], worldSpace = false,
            }),
        },
    };

    /// <summary>Bursts out of a boss who dies.</summary>
    public static SceneObject Dying(Color color) => new("Dying")
    {
        Active = false, Transform = { LocalPosition = new(0, 2.5f, 0) },
        Children =
        {
            Part("Fountain", new ParticleSystem
            {
                material = ParticleMaterials.Spark, loop = false, duration = 3.2f, rate = 190,
                shape = new ConeShape { radius = 1.2f, angle = 28, axis = Vector3.UnitY }, startLife = (1.4f, 2.6f),
                startSpeed = (9, 17), startSize = (0.2f, 0.55f), startColors = [color, color.Lighter(0.5f)], gravity = 1,
                sizeOverLife = [1, 0.7f], maxCount = 700,
            }),
            Part("Coins", new ParticleSystem
            {
                material = ParticleMaterials.Spark, loop = false, duration = 2.4f, rate = 45,
                shape = new ConeShape { radius = 0.8f, angle = 34, axis = Vector3.UnitY }, startLife = (1.8f, 3),
                startSpeed = (8, 13), startSize = (0.18f, 0.3f), startColors = [Palette.Gold, Palette.Yellow], gravity = 1, collides = true,
                bounce = 0.4f,
            }),
            Part("Cloud", new ParticleSystem
            {
                material = ParticleMaterials.Smoke, loop = false, duration = 0.4f, rate = 0, bursts = [new(40)],
                shape = new SphereShape { radius = 2 }, startLife = (1.5f, 3), startSpeed = (2, 6),
                startSize = (2.5f, 5), startTurn = (0, 360), startColors = [Palette.Chalk with { A = 0.5f }, color with { A = 0.4f }],
                drag = 1.5f, sizeOverLife = [0.5f, 1, 1.3f],
                colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
            }),
        },
    };

    /// <summary>
    /// Everything comes from bursts at the start, with a rate of 0, so that it looks like one
    /// impact. The wave grows from a tenth of its size of 11 to the whole within 0.55 s. Dust lives
    /// longest, up to 1.9 s, and fits into the 2.4 s of the effect; whoever lengthens a life should
    /// check that number. Shattering in Missiles uses this effect for stones as well, so changes
    /// show there too.
    /// </summary>
    [Template("Effects/BossBlow")]
    static SceneObject Blow() => Effect("Boss blow", 2.4f, "Sounds/Bosses/Blow",
        Part("Wave", new ParticleSystem
        {
            material = EffectPictures.Ring, isFlat = true, loop = false, duration = 0.2f, rate = 0, bursts = [new(1)], startLife = 0.55f,
            startSpeed = 0, startSize = 11,
            startColors = [Palette.Sand.Lighter(0.3f)], sizeOverLife = [0.1f, 0.8f, 1],
            colorOverLife = [Color.White, Color.White with { A = 0 }],
        }),
        Part("Dust", new ParticleSystem
        {
            material = ParticleMaterials.Smoke, loop = false, duration = 0.2f, rate = 0, bursts = [new(22)],
            shape = new SphereShape { radius = 1.4f, half = Vector3.UnitY }, startLife = (0.9f, 1.9f),
            startSpeed = (2, 7), startSize = (1.2f, 2.8f), startTurn = (0, 360),
            startColors = [Palette.Sand with { A = 0.6f }, Palette.Stone with { A = 0.6f }], drag = 2.5f,
            sizeOverLife = [0.5f, 1, 1.3f], colorOverLife = [Color.White, Color.White with { A = 0 }],
        }),
        Part("Stones", new ParticleSystem
        {
            material = EffectPictures.Splinter, loop = false, duration = 0.2f, rate = 0, bursts = [new(26)],
            shape = new SphereShape { radius = 0.8f, half = Vector3.UnitY }, startLife = (0.8f, 1.4f),
            startSpeed = (5, 11), startSize = (0.15f, 0.5f), startTurn = (0, 360), spin = (-200, 200), gravity = 1,
            startColors = [Palette.Asphalt, Palette.Stone],
        })).HeardFrom(15, 200);

    /// <summary>The same where a fist comes down: the rules put it two metres above the ground.</summary>
    [Template("Effects/BossStroke")]
    static SceneObject Stroke()
    {
        // Calls the builder instead of loading "Effects/BossBlow", so that moving the parts below
        // leaves that template as it is.
        var stroke = Blow();
        // The parts are lowered and not the root, since the root is what gets placed at the point
        // of the hit. From 2 m up, 1.9 m down leaves them 0.1 m above the ground, so the flat ring
        // doesn't sink into it. The assignment replaces a part's position instead of adding to it;
        // that works because Blow gives its parts none of their own.
        foreach (var part in stroke.Children)
            part.Transform.LocalPosition = new(0, -1.9f, 0);
        return stroke;
    }
}
