/*
 * Puts together the lizard boss: a jointed body, an acid cannon in its head and two tails that
 * work on their own. Build makes the mouth first, because the model carries it in the head while
 * both tails need it as the place their prey is brought to. Monsters.Build then adds what bosses
 * share, and only afterwards can the cannon learn its owner. Joints are addressed by name, so
 * LegName and LinksOf give out the names that Leg and Tail use.
 */
using Content.Things;
using Engine.Particles.Emitters;
using static Content.Bosses.Limbs;
using static Content.Effects.Fleeting;
using static Content.Things.Placing;

namespace Content.Bosses;

/// <summary>A lizard out of the sewers with two tails that have a hunger of their own: they take
/// people to its mouth and throw cars.</summary>
static class Twinsting
{
    /// <summary>
    /// The legs have fixed lengths that fit this height, and a link's mesh and the distance to the
    /// next joint both come from LinkLength.
    /// </summary>
    const float BodyHeight = 1.9f, LinkLength = 1.25f;

    /// <summary>
    /// Without the claw: a tail has bones 0 to 6 and the claw as the eighth.
    /// </summary>
    const int Links = 7;

    static readonly Color skin = Palette.Teal.Darker(0.15f), dark = Palette.Pine.Darker(0.35f), belly = Palette.Butter,
        poison = Palette.Green.Lighter(0.25f);

    static readonly Material venom = new() { Name = "Venom", color = poison, glow = 1 };

    [Template("Bosses/Twinsting")]
    static SceneObject Build()
    {
        // Measured from the head, under which Model hangs it; it lies just in front of the snout.
        var mouth = Monsters.Point("Mouth", 0.1f, 2.6f);
        var blood = Part("Blood", new ParticleSystem
        {
            material = ParticleMaterials.Soft, playOnEnable = false, loop = false, duration = 0.4f, rate = 70,
            shape = new SphereShape { radius = 0.4f }, startLife = (0.5f, 0.9f), startSpeed = (2, 5),
            startSize = (0.15f, 0.4f), startColors = [Palette.Red.Darker(0.3f)], gravity = 1,
        });
        mouth.Children.Add(blood);
        // The tails go in beside the model and not under LizardBody, so the body's joint movements
        // don't carry them along.
        var monster = Monsters.Build("Twinsting", Resources.Load<AnimatorController>("Animators/Twinsting")!, Model(mouth), (1.7f, 4),
            (3, 3.7f), Roars.Voice("Twinsting"),
            Tail("TailL", -1, mouth), Tail("TailR", 1, mouth));
        // The cannon sits on the inactive "Acid" object, so a search without includeInactive would
        // miss it. The owner exists only now, after Monsters.Build has returned.
        monster.FindBelow<BossAcidCannon>(includeInactive: true)!.owner = monster;
        return monster.With(new BossTailsManager { eatingBloodParticles = blood.Find<ParticleSystem>() });
    }

    /// <summary>
    /// Positions count from the parent joint: the head rests at 1.9 + 0.4 + 0.55 = 2.85 m. The legs
    /// hang on the model, so the body can move without dragging the feet. Glow and Dust must stay
    /// direct children, where Monsters.Build looks for them.
    /// </summary>
    static SceneObject Model(SceneObject mouth) => new("Model")
    {
        Children =
        {
            Joint("LizardBody", new(0, BodyHeight, 0), Trunk(),
                Joint("LizardNeck", new(0, 0.4f, 1.9f), Neck(), Joint("LizardHead", new(0, 0.55f, 1.5f), Head(), Eyes(),
                    Joint("LizardJaw", new(0, -0.25f, 0.2f), Jaw()), mouth, Stream()))),
            Leg(0, -1), Leg(0, 1), Leg(1, -1), Leg(1, 1),
            Signs.Glow(poison, new(0, 3, 5), 0.9f), Signs.Dust("Charging", 1.6f), Signs.Dying(poison),
        },
    };

    /// <summary>
    /// Narrower in front, with a half-width of 1.15 against 1.55 behind, and raised by 0.25 in the
    /// middle of the back. Colouring follows bending, so belly line and stripes go by the final
    /// shape. The fins are largest in the middle.
    /// </summary>
    static Mesh Trunk() => Shapes.Combine(
        Shapes.Sphere(1, 14).Bent(static p => new(p.X * (1.35f - 0.2f * p.Z), p.Y * 1.05f + 0.25f * (1 - p.Z * p.Z), p.Z * 2.7f))
            .Colored(static (p, _) => p.Y < -0.2f ? belly : Color.Lerp(skin, dark, 0.5f + 0.5f * MathF.Sin(p.Z * 4))).Faceted(),
        Shapes.Combine([.. Enumerable.Range(0, 6)
            .Select(static i => Fin(1 - MathF.Abs(i - 2.5f) * 0.14f).Moved(0, 1.1f, 1.5f - i * 0.65f))]));

    static Mesh Fin(float size) => Shapes.Cone(0.32f * size, 1.1f * size, 5).Scaled(0.4f, 1, 1).Turned(-22).Tinted(Palette.Orange);

    static Mesh Neck() => Shapes.Combine(Shapes.Cylinder(0.72f, 1.9f, 9, 0.55f).Turned(68).Moved(0, 0.3f, 0.7f).Tinted(skin).Faceted(),
        Fin(0.7f).Moved(0, 0.8f, 0.5f));

    /// <summary>
    /// The upper teeth are turned by 180 degrees to point down; the jaw's stay upright and meet
    /// them.
    /// </summary>
    static Mesh Head() => Shapes.Combine(
        Shapes.Block(1.3f, 0.75f, 1.7f, 0.25f).Moved(0, 0.1f, 0.7f).Tinted(skin),
        Shapes.Block(0.95f, 0.5f, 1.1f, 0.18f).Moved(0, 0, 1.9f).Tinted(dark),
        Shapes.Cone(0.2f, 1.2f, 6).Turned(-60, 20).Moved(0.5f, 0.6f, -0.1f).Tinted(belly),
        Shapes.Cone(0.2f, 1.2f, 6).Turned(-60, -20).Moved(-0.5f, 0.6f, -0.1f).Tinted(belly),
        Teeth(-0.25f, 180));

    static Mesh Jaw() => Shapes.Combine(Shapes.Block(0.95f, 0.26f, 2.1f, 0.1f).Moved(0, -0.2f, 1.1f).Tinted(belly), Teeth(0, 0));

    /// <summary>
    /// The remainder picks the side and the whole-number division the pair: tooth 5 stands at x =
    /// 0.4 and z = 0.9 + 2 * 0.4 = 1.7.
    /// </summary>
    static Mesh Teeth(float y, float pitch) => Shapes.Combine([.. Enumerable.Range(0, 8).Select(i =>
        Shapes.Cone(0.08f, 0.34f, 5).Turned(pitch).Moved(i % 2 * 0.8f - 0.4f, y, 0.9f + i / 2 * 0.4f).Tinted(Palette.Chalk))]);

    static SceneObject Eyes() => new("Lizard eyes")
    {
        Components =
        {
            new MeshRenderer
            {
                mesh = Shapes.Combine(Shapes.Sphere(0.17f, 8).Moved(0.6f, 0.38f, 1), Shapes.Sphere(0.17f, 8).Moved(-0.6f, 0.38f, 1)),
                material = venom, castsShadow = false
            }
        },
    };

    /// <summary>Hidden until it spits.</summary>
    static SceneObject Stream()
    {
        // Speed times life carries the drops some 9 to 17 m, around the cannon's MaxDistance of
        // 15. Change them together, or the stream shows another reach than it has.
        var drops = Part("Drops", new ParticleSystem
        {
            material = ParticleMaterials.Soft, playOnEnable = false, rate = 160, shape = new ConeShape { radius = 0.12f, angle = 5 },
            startLife = (0.7f, 1), startSpeed = (13, 17), startSize = (0.25f, 0.7f),
            startColors = [poison, Palette.Yellow.Lighter(0.1f)], gravity = 0.25f, sizeOverLife = [0.4f, 1, 1.5f],
            colorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        });
        // IsShooting is set from the start, so it is the inactive object that holds the acid back.
        return new SceneObject("Acid")
        {
            Active = false, Transform = { LocalEulerAngles = new(14, 0, 0) },
            Components =
            {
                new BossAcidCannon { IsShooting = true, MaxDistance = 15, layerMask =
                    Layers.Mask(Layers.Player, Layers.Enemy, Layers.Impact, Layers.Ground, Layers.Default, Layers.Climbable),
                    waterFlowParticles = drops.Find<ParticleSystem>() }
            },
            Children = { drops },
        }.At(0, -0.1f, 2.4f);
    }

    /// <summary>
    /// Row 0 is the front pair; side is -1 for left and 1 for right and mirrors the leg.
    /// </summary>
    static SceneObject Leg(int row, float side)
    {
        Vector3 knee = new(side * 1.2f, 0.1f, row == 0 ? 0.5f : -0.5f);
        // The hip is at 1.8 m and the foot's block 1.72 m below it, which puts its centre 0.08 m
        // above the ground.
        return Joint(LegName(row, side), new(side * 1.1f, BodyHeight - 0.1f, row == 0 ? 1.3f : -1.4f),
            Shapes.Combine(Crafting.Beam(skin, default, knee, 0.6f),
                Crafting.Beam(dark, knee, knee + new Vector3(side * 0.25f, -1.65f, 0.1f), 0.42f),
                Shapes.Block(0.8f, 0.22f, 1, 0.08f).Moved(knee.X + side * 0.3f, -1.72f, knee.Z + 0.3f).Tinted(dark)));
    }

    /// <summary>A chain that rises high over the back and ends in a claw.</summary>
    static SceneObject Tail(string name, float side, SceneObject mouth)
    {
        var bones = new SceneObject[Links + 1];
        // Runs from the claw back to the root, because each joint takes the next one as its child
        // and that must exist already. The bends add up along the chain: -35 and seven times -22
        // make -189 degrees.
        for (var i = Links; i >= 0; i--)
        {
            // Falls from 0.62 at the root to 0.29 at link 6. It would turn negative from link 12
            // on, so a much longer tail needs a smaller step.
            var width = 0.62f - i * 0.055f;
            bones[i] = i == Links ? Joint($"{name}Claw", new(0, 0, LinkLength), Claw())
                : Joint($"{name}{i}", i == 0 ? default : new(0, 0, LinkLength), Link(width), bones[i + 1]);
            // Rising behind the body, then bowing forward over it.
            bones[i].Transform.LocalEulerAngles = i == 0 ? new(-35, 180 - side * 14, 0) : new(-22, 0, 0);
        }
        // Rides on the claw, so whatever is held there follows the chain.
        var tip = new SceneObject("Snapped").At(0, 0, 0.9f);
        bones[Links].Children.Add(tip);
        // Hangs beside the chain and not on a bone, since the chain is steered towards it and
        // would otherwise push its own target away.
        var goal = new SceneObject($"{name} goal") { Components = { new BossAreaDamage() } }.At(side * 2, 6, 0);
        // The size is the reach of the hit, as with the points in Monsters, and not a matter of
        // looks.
        goal.Transform.LocalScale = new(1.5f);
        // Shifted to the tail's own side: the right one covers x from -4.5 to 8.5, the left one
        // from -8.5 to 4.5, so both reach the middle. The controller gets this same collider as
        // its ReachZone.
        var reach = new BoxCollider { center = new(side * 2, 0, 4), size = new(13, 5, 17), isTrigger = true };
        return new SceneObject(name)
        {
            Layer = Layers.IgnoreRaycast,
            Components =
            {
                new Body { isKinematic = true }, reach, new ClipPlayer { clip = TwinstingMoves.Lash(name, -side) },
                new AudioSource { spatialBlend = 1, minDistance = 12, maxDistance = 160 },
                new TailChain { bones = [.. bones.Select(static bone => bone.Transform)], target = goal.Transform },
                new BossTailController
                {
                    SnapAudio = Resources.Load<AudioClip>("Sounds/Bosses/Snap"), IkTarget = goal, MouthPosition = mouth,
                    SnappedBonePosition = tip.Transform, ReachZone = reach,
                    VehicleThrowForce = 0.42f, DamageAmount = 62, HealAmount = 150, SnapTargetDuration = 0.35f, MoveToMouthDuration = 0.8f,
                    EatingDuration = 0.9f,
                },
            },
            Children = { bones[0], goal },
        }.At(side * 0.5f, BodyHeight + 0.3f, -2.2f);
    }

    /// <summary>
    /// The tube is 12 percent longer than the distance between joints, so that no gaps open when
    /// the tail bends.
    /// </summary>
    static Mesh Link(float width) => Shapes.Combine(
        Shapes.Cylinder(width, LinkLength * 1.12f, 8, width * 0.86f).Turned(90).Moved(0, 0, LinkLength / 2).Tinted(skin).Faceted(),
        Fin(width).Moved(0, width * 0.7f, LinkLength * 0.4f));

    /// <summary>
    /// The cones lean 22 degrees to either side of straight ahead and form a pincer.
    /// </summary>
    static Mesh Claw() => Shapes.Combine(
        Shapes.Sphere(0.5f, 8).Tinted(dark).Faceted(), Shapes.Cone(0.3f, 1.7f, 6).Turned(68).Moved(0, 0.35f, 0.8f).Tinted(Palette.Orange),
        Shapes.Cone(0.3f, 1.7f, 6).Turned(112).Moved(0, -0.35f, 0.8f).Tinted(Palette.Orange));

    /// <summary>
    /// LegName(0, -1) gives "LizardLeg0L".
    /// </summary>
    public static string LegName(int row, float side) => $"LizardLeg{row}{(side < 0 ? 'L' : 'R')}";

    /// <summary>
    /// For "TailL" these are TailL1 to TailL6; the root TailL0 and the claw are left out.
    /// </summary>
    public static IEnumerable<(string Name, int Number)> LinksOf(string tail) =>
        Enumerable.Range(1, Links - 1).Select(i => ($"{tail}{i}", i));
}
