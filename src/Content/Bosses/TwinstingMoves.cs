/*
 * Builds the animator controller of the lizard from clips that are worked out in code. Controller
 * takes the finished set from Moves and lays the chewing over it as a second layer. Moves hands
 * one clip for each movement to Movements.Build, together with the blows and the special attacks.
 * A clip names bones and gives each either a function of time (Flowing) or a row of poses (Posed).
 * Times inside a clip are fractions from 0 to 1, so its length can change without touching the
 * poses. Loops have to end as they begin.
 */
using static Content.Bosses.Limbs;
using static Content.Bosses.Twinsting;

namespace Content.Bosses;

/// <summary>How the two-tailed lizard moves.</summary>
static class TwinstingMoves
{
    /// <summary>Special attacks, as the animator numbers them. Plain blows count from 0.</summary>
    const int Tails = 10, Acid = 11, Roof = 12;

    /// <summary>Legs across from each other step together, and the other two half a round later.</summary>
    static readonly (int Row, int Side, float Later)[] legs = [(0, -1, 0), (0, 1, 0.5f), (1, -1, 0.5f), (1, 1, 0)];

    [Asset("Animators/Twinsting")]
    static AnimatorController Controller()
    {
        var lizard = Moves();
        // Chewing plays over whatever the first layer does, started by "Attack" and left at its
        // end. Chew starts and ends on the pose about which Grab sways (body -0.3 and -8, neck
        // -24, jaw 38), so the short blends have hardly anything to bridge. Change one clip and
        // the other has to follow. State and trigger names are plain strings that the compiler
        // does not check.
        lizard.Layers.Add(new("Eating")
        {
            within = "Tails.Doing", States = { new("Waiting"), new("Chewing", Chew()) },
            Transitions = { new("Waiting", "Chewing", "Attack", 0.05f), new("Chewing", "Waiting", "end", 0.1f) },
        });
        return lizard;
    }

    /// <summary>
    /// Each special attack gives its number twice, to the animator and to its behaviour, and the
    /// two must agree. HitsAt has to fit the keys of its clip: 0.9 of the 1.8 seconds of Bite is
    /// 0.5, between the neck drawn back at 0.44 and thrown forward at 0.52. For Whip 0.95 of 1.9 is
    /// 0.5 as well, while the tails come down. Whoever changes the length of a clip has to move its
    /// hit too.
    /// </summary>
    static AnimatorController Moves() => Movements.Build("Twinsting", Stand(), Walk(), Roar(), roarsAt: 1.3f, Die(),
        [new(Bite(), HitsAt: 0.9f, Hits.Blow(damage: (38, 54))), new(Whip(), HitsAt: 0.95f, Hits.Blow(damage: (34, 48)))],
        new("Tails", "TailAttack", Tails, Crouch("Lizard stalks", 0.3f), Grab(), () => new BossTailsAttackBehaviour
        {
            Id = Tails, SnapHitType = Hits.Snap(damage: (15, 25)), WaitAfterDelay = 2,
            AttackConditions = new()
            {
                Name = "Tails", conditions = [new TailsSpecialAttackCondition(), new CooldownCondition { CooldownTime = 11 }]
            },
        }),
        new("Acid", "Magic", Acid, Crouch("Lizard gulps", 1.1f), Spit(), () => new BossMagicBehaviour
        {
            Id = Acid, magicType = MagicType.TailAttack, FireRate = 2.4f, WaitAfterDelay = 1.5f,
            AttackConditions = new()
            {
                Name = "Acid", conditions = [new CooldownCondition { CooldownTime = 12 }, new DistanceCondition { Distance = 17 },
                    new DistanceCondition { mode = DistanceComparsion.HigherOrEqual, Distance = 5 }]
            },
        }) { Shows = "Acid" },
        new("Roof", "Magic", Roof, Crouch("Lizard swallows", 1.2f), Hawk(), () => Missiles.AtUnreachable(Roof, "Venom", 2)));

    /// <summary>High up and round once: whoever sees it has time to get away.</summary>
    public static PartClip Lash(string tail, float side) => Flowing(tail + " lash", 1, loop: false,
        [.. LinksOf(tail).Select(link => (link.Name,
            (Func<float, PartPose>)(t => Turn(-14 * MathF.Sin(t * MathF.PI), side * 16 * Wave(t, link.Number * -0.06f)))))]);

    /// <summary>
    /// Time is multiplied by whole numbers only, or the loop would jump where it starts again. The
    /// jaw moves by 6 about 7, from 1 to 13 degrees, and so never turns past shut.
    /// </summary>
    static PartClip Stand() => Flowing("Lizard stand", 3, loop: true,
    [
        ("LizardBody", static t => Shift(0.07f * Wave(t))), ("LizardNeck", static t => Turn(3 * Wave(t, 0.2f), 8 * Wave(t))),
        ("LizardJaw", static t => Turn(7 + 6 * Wave(t * 2))), .. Swaying(1, 5),
    ]);

    static PartClip Walk()
    {
        // The lift of a leg runs a quarter of a round apart from its swing, and Max cuts off the
        // lower half. So a leg is in the air while it swings one way and on the ground while it
        // swings back. The sign of the side mirrors the swing, as legs on opposite sides turn in
        // opposite directions for the same step.
        var clip = Flowing("Lizard walk", 0.95f, loop: true,
        [
            ("LizardBody", static t => Shift(0.12f * Wave(t * 2), 0, 7 * Wave(t), 4 * Wave(t, 0.25f))),
            ("LizardNeck", static t => Turn(0, -9 * Wave(t))), ("LizardJaw", static _ => Turn(10)),
            .. legs.Select(static leg => (LegName(leg.Row, leg.Side), (Func<float, PartPose>)(t =>
                Shift(0.35f * MathF.Max(0, Wave(t, leg.Later + 0.25f)), 0, leg.Side * 24 * Wave(t, leg.Later))))), .. Swaying(1, 8),
        ]);
        // One sound for each pair of legs, not for each leg. At a quarter and at three quarters of
        // the round the lift of one pair has just sunk to zero.
        clip.Events.Add(0.25f, "PlayStepSound");
        clip.Events.Add(0.75f, "PlayStepSound");
        return clip;
    }

    /// <summary>The tails are never still.</summary>
    static IEnumerable<(string, Func<float, PartPose>)> Swaying(int rounds, float degrees) =>
        new[] { "TailL", "TailR" }.SelectMany((tail, second) =>
        LinksOf(tail)
            .Select(link => (link.Name,
                (Func<float, PartPose>)(t => Turn(degrees * 0.5f * Wave(t * rounds, link.Number * -0.09f + second * 0.5f),
                    degrees * Wave(t * rounds, link.Number * -0.1f + second * 0.3f))))));

    /// <summary>
    /// The second zero of the jaw at 0.26 keeps it shut while the body ducks; then it flies open
    /// until 0.34, or 1.5 of the 4.4 seconds. The trembling is given the same 0.34, so move both
    /// together. The tails get opposite signs and swing as mirror images.
    /// </summary>
    static PartClip Roar() => Trembling(Posed("Lizard roar", 4.4f,
    [
        ("LizardBody", [(0, Turn(0)), (0.2f, Shift(-0.5f, 6)), (0.32f, Shift(0.3f, -16)), (0.8f, Shift(0.25f, -14)), (1, Turn(0))]),
        ("LizardNeck", [(0, Turn(0)), (0.2f, Turn(26)), (0.34f, Turn(-34)), (0.5f, Turn(-30, 22)), (0.66f, Turn(-30, -22)),
            (0.8f, Turn(-28)), (1, Turn(0))]),
        ("LizardJaw", [(0, Turn(0)), (0.26f, Turn(0)), (0.34f, Turn(46)), (0.78f, Turn(44)), (1, Turn(0))]),
        .. new[] { ("TailL", 1), ("TailR", -1) }.SelectMany(static tail => LinksOf(tail.Item1).Select(link =>
            (link.Name, new (float, PartPose)[] { (0, Turn(0)), (0.3f, Turn(9, tail.Item2 * 12)), (0.55f, Turn(9, tail.Item2 * -8)),
                (0.8f, Turn(9, tail.Item2 * 12)), (1, Turn(0)) }))),
    ]), 0.34f, 0.25f);

    /// <summary>Drawn far back, then down with open jaws.</summary>
    static PartClip Bite() => Trembling(Posed("Lizard bite", 1.8f,
        ("LizardBody", [(0, Turn(0)), (0.3f, Shift(0.1f, -9, 0, 0, -0.6f)), (0.44f, Shift(0.1f, -10, 0, 0, -0.7f)),
            (0.52f, Shift(-0.3f, 10, 0, 0, 1)), (0.7f, Shift(-0.3f, 8, 0, 0, 0.9f)), (1, Turn(0))]),
        ("LizardNeck", [(0, Turn(0)), (0.3f, Turn(-42)), (0.44f, Turn(-46)), (0.52f, Turn(38)), (0.7f, Turn(34)), (1, Turn(0))]),
        ("LizardJaw", [(0, Turn(0)), (0.3f, Turn(40)), (0.48f, Turn(48)), (0.53f, Turn(0)), (1, Turn(0))])), 0.51f, 0.2f);

    /// <summary>Turns round and lets both tails crash down.</summary>
    static PartClip Whip() => Trembling(Posed("Lizard whip", 1.9f,
    [
        ("LizardBody", [(0, Turn(0)), (0.3f, Shift(-0.2f, 12, -24)), (0.44f, Shift(-0.3f, 14, -28)), (0.54f, Shift(0, -6, 26)),
            (0.7f, Shift(0, -6, 26)), (1, Turn(0))]),
        .. new[] { "TailL", "TailR" }.SelectMany(static tail => LinksOf(tail).Select(static link =>
            (link.Name, new (float, PartPose)[] { (0, Turn(0)), (0.3f, Turn(12)), (0.44f, Turn(14)), (0.52f, Turn(-15)), (0.7f, Turn(-14)),
                (1, Turn(0)) }))),
    ]), 0.5f, 0.28f);

    /// <summary>
    /// Leads into the special attacks. As the keys are fractions, the neck is nearly back after
    /// 0.18 seconds of a crouch of 0.3, but after 0.66 of one of 1.1. Body and neck end exactly
    /// where Hawk takes them up.
    /// </summary>
    static PartClip Crouch(string name, float seconds) => Posed(name, seconds,
        ("LizardBody", [(0, Turn(0)), (0.6f, Shift(-0.5f, -5)), (1, Shift(-0.5f, -6))]),
        ("LizardNeck", [(0, Turn(0)), (0.6f, Turn(-40)), (1, Turn(-44))]), ("LizardJaw", [(0, Turn(0)), (0.7f, Turn(8)), (1, Turn(40))]));

    /// <summary>The tails do what they want; the rest of it waits, mouth open.</summary>
    static PartClip Grab() => Flowing("Lizard grabs", 1.2f, loop: true,
        ("LizardBody", static t => Shift(-0.3f + 0.06f * Wave(t), -8)), ("LizardNeck", static t => Turn(-24 + 3 * Wave(t))),
        ("LizardJaw", static t => Turn(38 + 5 * Wave(t * 2))));

    /// <summary>Reaches out to what a tail holds before its mouth, and bites twice.</summary>
    static PartClip Chew() => Posed("Lizard chews", 0.85f,
        ("LizardBody", [(0, Shift(-0.3f, -8)), (0.2f, reaching), (0.7f, reaching), (1, Shift(-0.3f, -8))]),
        ("LizardNeck", [(0, Turn(-24)), (0.2f, Turn(-27)), (0.45f, Turn(-24)), (0.65f, Turn(-27)), (1, Turn(-24))]),
        ("LizardJaw", [(0, Turn(38)), (0.2f, Turn(2)), (0.45f, Turn(24)), (0.65f, Turn(2)), (0.85f, Turn(6)), (1, Turn(38))]));

    /// <summary>
    /// The pose Chew starts from, pushed forward by 1. It stands at 0.2 and again at 0.7, so the
    /// body holds still while the jaw shuts at 0.2 and 0.65.
    /// </summary>
    static PartPose reaching => Shift(-0.3f, -8, 0, 0, 1);

    /// <summary>
    /// Body and jaw get the same pose at any time, and only the neck moves: 15 degrees to either
    /// side, once in each loop.
    /// </summary>
    static PartClip Spit() => Flowing("Lizard spits", 1.2f, loop: true,
        ("LizardBody", static t => Shift(-0.2f, 3)), ("LizardNeck", static t => Turn(4, 15 * Wave(t))),
        ("LizardJaw", static _ => Turn(44)));

    /// <summary>Out of a neck that snaps forward.</summary>
    static PartClip Hawk() => Posed("Lizard hawks", 0.8f,
        ("LizardBody", [(0, Shift(-0.5f, -6)), (0.15f, Shift(0.1f, -16)), (0.5f, Shift(0, -12)), (1, Shift(-0.5f, -6))]),
        ("LizardNeck", [(0, Turn(-44)), (0.15f, Turn(-4)), (0.5f, Turn(-8)), (1, Turn(-44))]),
        ("LizardJaw", [(0, Turn(8)), (0.12f, Turn(52)), (0.5f, Turn(46)), (1, Turn(8))]));

    /// <summary>Both tails fall first; then it rolls onto its side, and breathes out once more.</summary>
    static PartClip Die() => Trembling(Posed("Lizard death", 4.4f,
    [
        ("LizardBody", [(0, Turn(0)), (0.14f, Shift(0.4f, -20)), (0.3f, Shift(-0.2f, 8, 0, 12)), (0.5f, Shift(-0.6f, 2, 0, 84)),
            (0.56f, Shift(-0.45f, 2, 0, 78)), (0.62f, Shift(-0.6f, 2, 0, 86)), (1, Shift(-0.65f, 2, 0, 88))]),
        ("LizardNeck", [(0, Turn(0)), (0.14f, Turn(-50)), (0.3f, Turn(-20, 30)), (0.5f, Turn(10, 12)), (0.75f, Turn(-8, 10)),
            (1, Turn(14, 14))]), ("LizardJaw", [(0, Turn(0)), (0.14f, Turn(50)), (0.5f, Turn(20)), (0.75f, Turn(40)), (1, Turn(18))]),
        .. new[] { ("TailL", 1), ("TailR", -1) }.SelectMany(static tail => LinksOf(tail.Item1).Select(link =>
            (link.Name, new (float, PartPose)[] { (0, Turn(0)), (0.14f, Turn(10, tail.Item2 * 8)), (0.42f, Turn(28, tail.Item2 * 5)),
                (0.47f, Turn(24, tail.Item2 * 5)), (0.52f, Turn(28, tail.Item2 * 6)), (1, Turn(28, tail.Item2 * 7)) }))),
        // It lies on its side, the legs of one side above the others.
        .. legs.Select(static leg => (LegName(leg.Row, leg.Side), new (float, PartPose)[]
            { (0, Turn(0)), (0.3f, Turn(0)), (0.52f, new(new(leg.Side * -0.7f, leg.Side > 0 ? 0.7f : -0.4f, 0), new(0, 0, 70))),
                (1, new(new(leg.Side * -0.7f, leg.Side > 0 ? 0.7f : -0.4f, 0), new(0, 0, 80))) })),
    ]), 0.48f, 0.35f);
}
