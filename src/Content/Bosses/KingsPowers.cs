/*
 * Defines two powers, each as a sheet that names a template by its path and a template that
 * carries the ability. The mountain is an altered copy of a meteor that already exists. The hole's
 * ability points to a separate effect, put together in Build from triggers that notice who falls,
 * colliders for walls and floor, and meshes that show a pit. These parts share the measures below,
 * with the origin at street level and depths counted downwards, so a new Radius or Depth reaches
 * most of them, but not the fixed widths of walls and floor.
 */
using Content.Powers;
using Content.Things;
using Engine.Particles.Emitters;
using static Content.Effects.Fleeting;
using static Content.Things.Placing;

namespace Content.Bosses;

/// <summary>What the Gravel King casts: a mountain out of the sky, and holes in the street.</summary>
static class KingsPowers
{
    /// <summary>
    /// The sheets take their ids from here; other code should name the powers through these
    /// constants and not repeat the text.
    /// </summary>
    public const string Hole = "kingsHole", Mountain = "kingsMountain";

    /// <summary>
    /// Depth is where the floor's surface lies below the street. Collar is the thickness of the
    /// wall colliders, measured outwards from the hole.
    /// </summary>
    const float Radius = 2.7f, Depth = 4.5f, Collar = 1.1f;

    /// <summary>Metres: where the street ends and earth begins, below every kerb, and how far that reaches.</summary>
    const float Top = -0.35f, Around = 9;

    /// <summary>
    /// One wall for 30 degrees. At their inner faces, 2.6 from the middle, the boxes need a width
    /// of about 1.39 to meet and have 1.9. With 8 walls they would need 2.15, and gaps would open.
    /// </summary>
    const int Walls = 12;

    /// <summary>
    /// Worn by the disc over the mouth and by the shell of earth around the pit, so a change shows
    /// on both.
    /// </summary>
    static readonly Material dark = new() { Name = "Pit", color = Palette.Ink.Darker(0.7f), glow = 1, haze = false };

    /// <summary>
    /// templatePath has to match the path in HolePower's attribute. The power itself takes half a
    /// second, whereas the effect it leaves behind has a time of its own, 9, set in Build.
    /// </summary>
    [Asset("PowerSheets/KingsHole")]
    static PowerSheet HoleSheet() =>
        new() { Order = 90, Power = new() { id = Hole, templatePath = "Powers/KingsHole", duration = 0.5f, reuseTime = 1 } };

    [Asset("PowerSheets/KingsMountain")]
    static PowerSheet MountainSheet() =>
        new() { Order = 91, Power = new() { id = Mountain, templatePath = "Powers/KingsMountain", duration = 6, reuseTime = 1 } };

    /// <summary>
    /// It holds only the ability; the pit comes from "Effects/Hole". Build must keep the
    /// GameplayEffect there, since it is looked up here without a check for null.
    /// </summary>
    [Template("Powers/KingsHole")]
    static SceneObject HolePower() => new("Kings hole")
    {
        Components =
        {
            new AbilityHole { hole = Resources.Load<SceneObject>("Effects/Hole")!.Find<GameplayEffect>()!,
                ActivationSound = Resources.Load<AudioClip>("Sounds/Bosses/Blow") }
        },
    };

    /// <summary>Smaller than the hero's own: it hurts, and one can run from under it.</summary>
    [Template("Powers/KingsMountain")]
    static SceneObject MountainPower()
    {
        // The numbers below are set on a copy and not on the loaded template, which other powers
        // may use.
        var power = Resources.Load<SceneObject>("Powers/MeteorOfOthers")!.Copy();
        // The copied template must contain this component: without it the next line would fail on
        // null.
        var fall = power.Find<AbilityLargeMeteorAI>()!;
        (fall.impactRadius, fall.killRadius, fall.humanDamageMultiplier, fall.vehicleDamageMultiplier) = (7, 0.5f, 0.1f, 0.6f);
        // Adds the player's layer to the targets already in the mask; a plain assignment would
        // drop those.
        fall.targetMask |= Layers.Mask(Layers.Player);
        return power;
    }

    [Template("Effects/Hole")]
    static SceneObject Build()
    {
        // Reaches from the floor at -4.5 up to -0.8, so whoever touches it is already well below
        // the street.
        var inside = Zone("Inside", -Depth / 2 - 0.4f, Depth - 0.8f, new InsideHoleTrigger());
        // Reaches from 1 above the street to 0.4 below the floor's surface and so encloses the
        // inner zone: a body meets the mouth first.
        var mouth = Zone("Mouth", -Depth / 2 + 0.3f, Depth + 1.4f, new FallThroughHoleTrigger());
        // Zone leaves the mouth at the origin, so the inner zone's heights still count from the
        // street although it hangs on the mouth.
        mouth.Children.Add(inside);
        return new("Hole")
        {
            Components = { new GameplayEffect { deactivationTime = 9 } },
            Children =
            {
                mouth, Part("Darkness",
                    new MeshRenderer { mesh = Shapes.Cylinder(Radius, 0.03f, 36).Moved(0, 0.03f, 0), material = dark,
                        castsShadow = false }),
                Part("Rim", new MeshRenderer { mesh = Rim(), castsShadow = false }), Part("Pit", new MeshRenderer { mesh = Pit() }),
                Part("Earth", new MeshRenderer { mesh = Earth(), material = dark, castsShadow = false }),
                Enumerable.Range(0, Walls).Select(Wall), Floor(),
                new SceneObject("View")
                {
                    Components = { new OpenRoom { isPit = true, size = new(Radius * 2, Depth + Top + 0.05f, Radius * 2) } },
                }.At(new Vector3(0, -Depth, 0)),
                Part("Dust", new ParticleSystem
                {
                    material = ParticleMaterials.Smoke, rate = 14, shape = new SphereShape { radius = Radius, half = Vector3.UnitY },
                    startLife = (0.8f, 1.6f), startSpeed = (0.4f, 1.4f),
                    startSize = (0.8f, 1.8f), startColors = [Palette.Sand with { A = 0.4f }],
                    colorOverLife = [Color.White with { A = 0 }, Color.White, Color.White with { A = 0 }],
                }),
            },
        };
    }

    /// <summary>A square that fits into the round hole, so that nobody falls who stands beside it.</summary>
    static SceneObject Zone(string name, float middle, float height, Component trigger) => new(name)
    {
        Layer = Layers.IgnoreRaycast,
        Components =
        {
            new BoxCollider { center = new(0, middle, 0), size = new(Radius * 1.3f, height, Radius * 1.3f), isTrigger = true }, trigger
        },
    };

    /// <summary>Its top carries whoever stands at the edge, where the ground does not. Nobody climbs loose earth.</summary>
    static SceneObject Wall(int number)
    {
        // Steps of 30 degrees, from 0 to 330.
        var angle = number * 360f / Walls;
        // Points from the middle of the hole towards this wall.
        var way = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, angle));
        // The box is turned by the same angle, so its thickness lies along the way outwards. Its
        // middle is 3.15 out and it spans 2.6 to 3.7, which is 0.1 into the round hole. The
        // corners of the square zones, 2.48 out, still fit between the walls.
        return new SceneObject("Wall")
        {
            Layer = Layers.Default, Components = { new BoxCollider { center = new(0, -Depth / 2, 0), size = new(1.9f, Depth, Collar) } },
        }.At(way * (Radius + Collar / 2 - 0.1f), angle);
    }

    /// <summary>
    /// The box hangs half its height below its own origin, so its surface lies exactly at -Depth.
    /// At 3.5 to each side it runs on beneath the walls and leaves no gap. The spring fills the
    /// lowest metre above it.
    /// </summary>
    static SceneObject Floor() => new SceneObject("Floor")
    {
        Layer = Layers.Default, Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(7, 1, 7) } },
        Children =
        {
            new SceneObject("Spring") { Layer = Layers.IgnoreRaycast,
                Components = { new BoxCollider { center = new(0, 0.5f, 0), size = new(5, 1, 5), isTrigger = true }, new SpitsOut() } },
        },
    }.At(new Vector3(0, -Depth, 0));

    /// <summary>
    /// The remainders by 3, 4 and 5 vary height, tilt and roll without chance, so the rim looks
    /// rough but is the same each time. Order matters: a block is tilted, moved out to 2.8 and only
    /// then turned about the middle by 20 degrees a piece; turned before the move, the blocks would
    /// pile up in one spot.
    /// </summary>
    static Mesh Rim() => Shapes.Combine([.. Enumerable.Range(0, 18).Select(static i =>
        Shapes.Block(0.9f, 0.3f + i % 3 * 0.1f, 0.5f, 0.1f).Turned(-18 - i % 4 * 5, 0, i % 5 * 6).Moved(0, 0.08f, Radius + 0.1f)
            .Turned(yaw: i * 20).Tinted(i % 2 == 0 ? Palette.Asphalt : Palette.Soil))]);

    /// <summary>Around the pit, for an eye that follows a vehicle down would see the city from below.</summary>
    static Mesh Earth()
    {
        // From Top at -0.35 the shell goes down to -6.85, that is 2.35 below the pit's floor,
        // where a disc closes it.
        const float height = Depth + 2;
        return Shapes.Combine(Shapes.Pipe(Around + 0.1f, Around, height, 20).Moved(0, Top - height / 2, 0),
            Shapes.Cylinder(Around, 0.02f, 20).Moved(0, Top - height, 0));
    }

    /// <summary>Seen from above, with the earth that comes to light where the street is left out.</summary>
    static Mesh Pit() => Shapes.Combine(
        Shapes.Pipe(Around, Radius + 0.5f, 0.02f, 24).Moved(0, Top, 0).Tinted(Palette.Soil),
        Shapes.Pipe(Radius + 0.6f, Radius, Depth + Top, 24).Moved(0, (Top - Depth) / 2, 0).Graded(Palette.Ink, Palette.Soil),
        Shapes.Cylinder(Radius, 0.1f, 24).Moved(0, -Depth, 0).Tinted(Palette.Orange.Darker(0.2f)));
}
