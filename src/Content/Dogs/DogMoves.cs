using static Content.Bosses.Limbs;

namespace Content.Dogs;

/// <summary>How dogs move, and what they do when nothing happens.</summary>
static class DogMoves
{
    /// <summary>Of the animator's speed, under which a dog stands.</summary>
    const string Standing = "Speed < 0.02", Going = "Speed > 0.02";

    static readonly string[] legs = ["FL", "FR", "BL", "BR"];

    public static AnimatorController Build(DogBuild dog) => new(dog.Name)
    {
        floats = ["Speed"], bools = ["Attack", "IsDead"],
        Layers =
        {
            new("Base Layer")
            {
                States =
                {
                    new("Moving", new Blend("Speed") { { 0, Stand() }, { dog.Trot, Trot(dog) }, { 1, Gallop(dog) } }),
                    new("Rest.Sniff", Sniff()), new("Rest.Sit", Sit(dog)), new("Rest.Scratch", Scratch(dog)), new("Rest.Beg", Sit(dog)),
                    new("Rest.Lie", Lie(dog)),
                    new("Bite", Bite()) { scripts = [() => new DogAttackBehaviour()] },
                    new("Dead", Die(dog)),
                },
                Transitions =
                {
                    new("*", "Dead", "IsDead", 0.15f), new("Dead", "Moving", "!IsDead", 0.4f),
                    new("*", "Bite", "Attack", 0.05f), new("Bite", "Moving", "end", 0.15f),
                    new("Rest.*", "Moving", Going, 0.25f),
                    new("Moving", "Rest.Sniff", $"after 0.9 & {Standing}", 0.4f), new("Rest.Sniff", "Rest.Sit", "end", 0.5f),
                    new("Rest.Sit", "Rest.Scratch", "end", 0.3f),
                    new("Rest.Scratch", "Rest.Beg", "end", 0.3f), new("Rest.Beg", "Rest.Lie", "end", 0.7f),
                    new("Rest.Lie", "Moving", "end", 0.6f),
                },
            },
        },
    };

    static PartClip Stand() => Flowing("Dog stands", 3, loop: true,
        ("DogBody", static t => Shift(0.006f * Wave(t * 2))), ("DogNeck", static t => Turn(3 * Wave(t), 12 * Wave(t))),
        ("DogHead", static t => Turn(0, 0, 7 * Wave(t, 0.2f))),
        ("DogJaw", static t => Turn(10 + 5 * Wave(t * 9))), ("DogTail", static t => Turn(8, 26 * Wave(t * 6))),
        ("DogTailTip", static t => Turn(0, 18 * Wave(t * 6, -0.1f))),
        ("DogEarL", static t => Turn(0, 0, 6 * Wave(t * 3))), ("DogEarR", static t => Turn(0, 0, 6 * Wave(t * 3, 0.3f))));

    /// <summary>The legs that stand across from each other go together.</summary>
    static PartClip Trot(DogBuild dog) => Running(dog, "Dog trots", 0.5f, swing: 25, bend: 48, rise: 0.02f, nod: 2, [0, 0.5f, 0.5f, 0]);

    /// <summary>The forelegs reach out together, and the hind legs push.</summary>
    static PartClip Gallop(DogBuild dog) =>
        Running(dog, "Dog gallops", 0.36f, swing: 46, bend: 70, rise: 0.055f, nod: 9, [0, 0.1f, 0.42f, 0.52f]);

    static PartClip Running(DogBuild dog, string name, float seconds, float swing, float bend, float rise, float nod, float[] phases) =>
        Flowing(name, seconds, loop: true,
    [
        ("DogBody", t => Shift(rise * dog.Leg / 0.42f * Wave(t * (nod > 5 ? 1 : 2), 0.2f), nod * Wave(t))),
        ("DogNeck", t => Turn(8 - nod * 1.3f * Wave(t))),
        ("DogJaw", static t => Turn(14 + 5 * Wave(t))), ("DogTail", t => Turn(14, 10 * Wave(t))),
        ("DogEarL", static t => Turn(-22 + 9 * Wave(t))), ("DogEarR", static t => Turn(-22 + 9 * Wave(t))),
        .. legs.SelectMany((leg, i) => new (string, Func<float, PartPose>)[]
        {
            ("DogLeg" + leg, t => Turn(swing * Wave(t, phases[i]))),
            ("DogShin" + leg, t => Turn(bend * MathF.Max(0, Wave(t, phases[i] - 0.25f)))),
        }),
    ]);

    static PartClip Sniff() => Posed("Dog sniffs", 4,
        ("DogBody", [(0, Turn(0)), (0.2f, Shift(-0.03f, 8)), (0.8f, Shift(-0.03f, 8)), (1, Turn(0))]),
        ("DogNeck", [(0, Turn(0)), (0.2f, Turn(66)), (0.35f, Turn(62, 24)), (0.55f, Turn(66, -22)), (0.7f, Turn(62, 8)), (0.85f, Turn(-14)),
            (1, Turn(0))]),
        ("DogHead", [(0, Turn(0)), (0.2f, Turn(-14)), (0.3f, Turn(-6)), (0.4f, Turn(-16)), (0.5f, Turn(-6)), (0.6f, Turn(-16)),
            (0.85f, Turn(-10, 0, 12)), (1, Turn(0))]),
        ("DogTail", [(0, Turn(0)), (0.2f, Turn(20, 14)), (0.4f, Turn(20, -14)), (0.6f, Turn(20, 14)), (0.8f, Turn(20, -14)),
            (1, Turn(0))]));

    static PartClip Sit(DogBuild dog) => Flowing("Dog sits", 5, loop: false,
        [.. Seated(dog), ("DogNeck", t => Turn(SitPitch(dog) * 0.6f + 4 * Wave(t * 2), 26 * Wave(t))),
            ("DogHead", static t => Turn(0, 0, 13 * Wave(t, 0.3f))), ("DogJaw", static t => Turn(15 + 7 * Wave(t * 16))),
            .. Hind(dog, 'L', static _ => 0), ("DogTail", static t => Turn(-5, 32 * Wave(t * 10)))]);

    /// <summary>A hind foot behind the ear.</summary>
    static PartClip Scratch(DogBuild dog) => Flowing("Dog scratches itself", 2.4f, loop: false,
        [.. Seated(dog), ("DogNeck", t => Turn(SitPitch(dog) * 0.6f + 16, -34 + 3 * Wave(t * 14))),
            ("DogHead", static t => Turn(0, 0, 26 + 4 * Wave(t * 14))), ("DogJaw", static _ => Turn(6)),
            .. Hind(dog, 'L', static t => -42 + 16 * Wave(t * 14)), ("DogTail", static _ => Turn(-5))]);

    static PartClip Lie(DogBuild dog) => Flowing("Dog lies", 14, loop: false,
    [
        ("DogBody", t => Shift(-dog.Leg + 0.1f + 0.004f * Wave(t * 7))),
        ("DogNeck", static t => Turn(22 + 14 * Wave(t, 0.25f), 20 * Wave(t * 2))), ("DogHead", static t => Turn(-6, 0, 6 * Wave(t * 2))),
        ("DogJaw", static t => Turn(7 + 5 * Wave(t * 40))),
        ("DogTail", static t => Turn(-6, 22 * Wave(t * 12) * MathF.Max(0, Wave(t * 2)))),
        .. new[] { "L", "R" }.SelectMany(static side => new (string, Func<float, PartPose>)[]
        {
            ("DogLegF" + side, static _ => Turn(-84)), ("DogShinF" + side, static _ => Turn(-3)), ("DogLegB" + side, static _ => Turn(-76)),
            ("DogShinB" + side, static _ => Turn(150)),
        }),
    ]);

    /// <summary>Leaps, snaps, and shakes what it has got.</summary>
    static PartClip Bite() => Posed("Dog bites", 0.62f,
    [
        ("DogBody", [(0, Turn(0)), (0.18f, Shift(0.1f, -14, 0, 0, 0.22f)), (0.5f, Shift(0.06f, -8, 0, 0, 0.18f)), (1, Turn(0))]),
        ("DogNeck", [(0, Turn(0)), (0.1f, Turn(-20)), (0.2f, Turn(16)), (0.35f, Turn(12, 20)), (0.5f, Turn(12, -20)), (0.65f, Turn(10, 14)),
            (1, Turn(0))]),
        ("DogJaw", [(0, Turn(12)), (0.1f, Turn(48)), (0.2f, Turn(2)), (0.65f, Turn(2)), (0.8f, Turn(24)), (1, Turn(10))]),
        ("DogEarL", [(0, Turn(0)), (0.2f, Turn(-30)), (1, Turn(0))]), ("DogEarR", [(0, Turn(0)), (0.2f, Turn(-30)), (1, Turn(0))]),
        .. new[] { "L", "R" }.SelectMany(static side => new (string, (float, PartPose)[])[]
        {
            ("DogLegF" + side, [(0, Turn(0)), (0.2f, Turn(-48)), (0.6f, Turn(-30)), (1, Turn(0))]),
            ("DogShinF" + side, [(0, Turn(0)), (0.2f, Turn(50)), (1, Turn(0))]),
            ("DogLegB" + side, [(0, Turn(0)), (0.2f, Turn(32)), (0.6f, Turn(18)), (1, Turn(0))]),
        }),
    ]);

    static PartClip Die(DogBuild dog) => Posed("Dog dies", 1.3f,
    [
        ("DogBody", [(0, Turn(0)), (0.25f, Shift(0.03f, -12)), (0.6f, Shift(-dog.Height + dog.Chest, 0, 0, 84)),
            (0.7f, Shift(-dog.Height + dog.Chest + 0.02f, 0, 0, 78)), (1, Shift(-dog.Height + dog.Chest, 0, 0, 88))]),
        ("DogNeck", [(0, Turn(0)), (0.25f, Turn(-24)), (0.7f, Turn(20)), (1, Turn(26))]),
        ("DogJaw", [(0, Turn(0)), (0.25f, Turn(34)), (1, Turn(16))]), ("DogTail", [(0, Turn(0)), (1, Turn(-8))]),
        .. legs.Select(static leg => ("DogLeg" + leg,
            new (float, PartPose)[] { (0, Turn(0)), (0.4f, Turn(leg[0] == 'F' ? -30 : 30)), (1, Turn(leg[0] == 'F' ? -14 : 16)) })),
    ]);

    /// <summary>Upright on straight forelegs, the rump on the ground.</summary>
    static IEnumerable<(string, Func<float, PartPose>)> Seated(DogBuild dog)
    {
        var pitch = SitPitch(dog);
        return
        [
            ("DogBody", _ => Shift(-dog.Reach * MathF.Sin(pitch * Maths.DegreesToRadians), -pitch)), ("DogLegFL", _ => Turn(pitch)),
            ("DogLegFR", _ => Turn(pitch)), .. Hind(dog, 'R', static _ => 0),
        ];
    }

    /// <summary>A folded hind leg.</summary>
    /// <param name="raised">Degrees.</param>
    static IEnumerable<(string, Func<float, PartPose>)> Hind(DogBuild dog, char side, Func<float, float> raised) =>
        [("DogLegB" + side, t => Turn(SitPitch(dog) - 84 + raised(t))), ("DogShinB" + side, _ => Turn(143))];

    /// <summary>Degrees by which the trunk of a sitting dog rises: short legs don't let it rise far.</summary>
    static float SitPitch(DogBuild dog) => MathF.Asin(MathF.Min(0.7f, (dog.Leg - 0.13f) / (2 * dog.Reach))) / Maths.DegreesToRadians;
}
