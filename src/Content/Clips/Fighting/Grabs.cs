/*
 * Makes the movements of levels 1 to 5 and gathers all ten, with the clips of both people, for the
 * rest of the program. Each movement is a property that builds a new Duet from two clips of equal
 * length. Duets reads each of them once, and All takes its clips out of Duets, so both hold the
 * same instances. The attacker begins in guard and lays hands on the victim, who at about that
 * time comes to held, the pose that most of his keys vary. The fields are set from top to bottom,
 * so holding and held have to stay above Duets, and Duets above All.
 */
namespace Content.Clips.Fighting;

/// <summary>Ten ways to lay hands on somebody, one for each level. Who is grabbed ends on the ground.</summary>
static partial class Grabs
{
    /// <summary>
    /// The pose in which each attacker clip begins, and which it comes back to at the end, at times
    /// moved or turned. As a property it needs no place in the order of initialisation.
    /// </summary>
    static Pose guard => Blows.guard;

    /// <summary>Both hands on the other one's shoulders.</summary>
    static readonly Pose holding = Blows.guard with
    {
        Move = new(0, -0.08f, 0.03f), Hips = new(4, 6), Torso = new(12), Head = new(-10, -6), LeftArm = new(80, 2, 22, -14, -30),
        RightArm = new(80, 2, 22, -14, -30), LeftLeg = new(24, 10, 22, 0, 4), RightLeg = new(-12, 10, 22, -16, 12),
    };

    /// <summary>
    /// The victim's counterpart of holding, set in the clips at the moment when the hands arrive.
    /// It starts from an empty Pose and not from guard, so what isn't named here has the defaults
    /// of Pose. It must stay above Duets: the movements copy it while Duets is being filled, and
    /// further down it would not be set yet.
    /// </summary>
    static readonly Pose held = new()
    {
        Move = new(0, -0.03f, 0), Torso = new(4), Head = new(-6), LeftLeg = new(10, 7, 14, 0, 10), RightLeg = new(2, 7, 14, 0, 12),
        Arms = new(44, 22, 84, -20),
    };

    /// <summary>
    /// In order of level, so that the movement of level n is at n - 1; a new one belongs at the
    /// place of its Level. Take movements from here and not from the properties, since each read of
    /// those builds two more clips.
    /// </summary>
    public static Duet[] Duets { get; } =
        [Headbutt, Knees, Trip, Punches, Elbow, Sweep, Circle, Whirl, Slam, Backflip];

    /// <summary>
    /// Attacker and victim by turns: the movement at i has its clips at 2i and 2i + 1, twenty in
    /// all. It reads Duets and so has to come after it.
    /// </summary>
    public static AnimationClip[] All { get; } = [.. Duets.SelectMany(duet => new[] { duet.Attacker, duet.Victim })];

    /// <summary>
    /// The victim is pulled 0.07 forward by 0.45 while the head comes 0.13 towards him, which
    /// leaves 0.46 of the 0.66 metres at the strike at 0.47. His head flies back by 0.54. He goes
    /// limp at 0.72, when his second foot comes free, and Flight then pushes him gently back. The
    /// key at 0.75 still counts, because he is on his way to it when he drops.
    /// </summary>
    static Duet Headbutt => new(1, 0.66f,
        new PoseClip("GrabHeadbutt", 1.25f)
        {
            Keys =
            {
                { 0, guard },
                { 0.2f, holding },
                { 0.38f, holding with { Move = new(0, -0.1f, -0.05f), Torso = new(-8), Head = new(-24), Arms = new(74, 6, 56, -16, -30) } },
                { 0.47f, holding with { Move = new(0, -0.1f, 0.13f), Hips = new(10), Torso = new(26), Head = new(20),
                    Arms = new(60, 6, 62, -16, -30) }, Ease.Strike },
                { 0.62f, holding with { Torso = new(16), Head = new(-8), Arms = new(84, 6, 6, -10, -50) } },
                { 1, guard },
            },
            Events = { { 0.34f, "OnSwing" }, { 0.47f, "OnStrike", 0 } },
        },
        new PoseClip("GrabHeadbuttVictim", 1.25f)
        {
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.2f, held },
                { 0.45f, held with { Move = new(0, -0.04f, 0.07f), Torso = new(10), Head = new(4) } },
                { 0.54f, held with { Move = new(0, -0.05f, -0.08f), Hips = new(-8), Torso = new(-16), Head = new(-36),
                    Arms = new(60, 30, 50) } },
                { 0.75f, held with { Move = new(0, -0.16f, -0.34f), Hips = new(-26), Torso = new(-12), Head = new(-20),
                    Arms = new(86, 50, 30) } },
                { 1, held with { Move = new(0, -0.5f, -0.7f), Hips = new(-64), Torso = new(0), Head = new(10), Arms = new(60, 60, 20) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.5f }, { HumanBone.RightFoot, 0, 0.72f } },
        }, [40], DropsAt: 0.72f, Flight: new(0, 0.5f, -2.2f));

    /// <summary>
    /// Two knees, at 0.36 for 26 and at 0.6 for 30, and the victim jerks 0.02 after each. The gaps
    /// in the Steps of the right foot (0.26 to 0.45 and 0.5 to 0.76) are when that leg is up; a
    /// strike outside them would have its foot held to the ground. To move a strike, move its key,
    /// its OnStrike, the gap and the victim's key together. Without Flight he sinks down with the
    /// speed that he has at 0.82.
    /// </summary>
    static Duet Knees => new(2, 0.6f,
        new PoseClip("GrabKnees", 1.5f)
        {
            Keys =
            {
                { 0, guard },
                { 0.16f, holding with { Arms = new(98, 0, 34, -24, -30) } },
                { 0.28f, holding with { Torso = new(20), Arms = new(56, 0, 40, -20, -30) } },
                { 0.36f, kneeing, Ease.Strike },
                { 0.5f, holding with { Torso = new(20), Arms = new(54, 0, 42, -20, -30) } },
                { 0.6f, kneeing with { RightLeg = new(108, 2, 124, -10) }, Ease.Strike },
                { 0.78f, holding with { Torso = new(18), Arms = new(66, 4, 10, -10, -40) } },
                { 1, guard },
            },
            Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.26f }, { HumanBone.RightFoot, 0.45f, 0.5f },
                { HumanBone.RightFoot, 0.76f, 1 } },
            Events = { { 0.28f, "OnSwing" }, { 0.36f, "OnStrike", 0 }, { 0.52f, "OnSwing" }, { 0.6f, "OnStrike", 1 } },
        },
        new PoseClip("GrabKneesVictim", 1.5f)
        {
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.16f, held },
                { 0.29f, bent },
                { 0.38f, bent with { Move = new(0, 0, -0.16f), Torso = new(40), Head = new(-6) }, Ease.Strike },
                { 0.5f, bent },
                { 0.62f, bent with { Move = new(0, 0.02f, -0.18f), Torso = new(36), Head = new(-10) }, Ease.Strike },
                { 0.78f, bent with { Move = new(0, -0.3f, -0.2f), Torso = new(50), LeftLeg = new(60, 8, 100, -20),
                    RightLeg = new(50, 8, 104, -20) } },
                { 1, bent with { Move = new(0, -0.6f, -0.1f), Hips = new(60), Torso = new(30), Legs = new(60, 8, 120, -40) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.66f }, { HumanBone.RightFoot, 0, 0.66f } },
        }, [26, 30], DropsAt: 0.82f);

    /// <summary>
    /// Right thigh up (100) with the knee folded (118), over a left leg that is almost straight, as
    /// it bears him alone. The second knee only changes the right leg, to 108 and 124. The arms
    /// draw in to pull the victim, who is in bent by then, onto it.
    /// </summary>
    static Pose kneeing => holding with
    {
        Move = new(-0.05f, -0.03f, 0.08f), Hips = new(-10, 0), Torso = new(22), Arms = new(46, 0, 50, -20, -30),
        LeftLeg = new(8, 4, 10, 0, 8), RightLeg = new(100, 2, 118, -10),
    };

    /// <summary>Doubled up, with the head at the other one's belt.</summary>
    static Pose bent => held with
    {
        Move = new(0, -0.08f, -0.12f), Hips = new(24), Torso = new(56), Head = new(4), LeftLeg = new(24, 8, 30, 0, 10),
        RightLeg = new(18, 8, 30, 0, 12), Arms = new(66, 10, 60, -30),
    };

    /// <summary>
    /// The right foot is set down at 0.42 and stays there until 0.76, while the hips turn from 24
    /// to -20 and tip the victim over that leg. His own feet come free at 0.42 and 0.46, before the
    /// strike at 0.6, or they would hold him up. He lands at 0.72, which is also DropsAt. The two
    /// move aside by -0.05 and 0.05: since they face each other, that is the same side.
    /// </summary>
    static Duet Trip => new(3, 0.64f,
        new PoseClip("GrabTrip", 1.3f)
        {
            Keys =
            {
                { 0, guard },
                { 0.2f, holding },
                { 0.4f, holding with { Move = new(-0.05f, -0.12f, 0.14f), Hips = new(6, 24), Torso = new(12, 10),
                    RightLeg = new(44, 6, 26, 6, 20) } },
                { 0.56f, holding with { Move = new(-0.06f, -0.2f, 0.2f), Hips = new(14, -20), Torso = new(26, -24), Head = new(0, 20),
                    RightLeg = new(20, 0, 10, -10, -10), RightArm = new(70, -6, 4, -10, -50), LeftArm = new(40, 6, 60, -20, -30) },
                    Ease.Strike },
                { 0.72f, holding with { Move = new(-0.04f, -0.26f, 0.18f), Hips = new(16, -18), Torso = new(34, -20),
                    RightArm = new(48, 0, 4) } },
                { 1, guard.Ahead(0.1f) },
            },
            Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.2f }, { HumanBone.RightFoot, 0.42f, 0.76f },
                { HumanBone.RightFoot, 0.94f, 1 } },
            Events = { { 0.42f, "OnSwing" }, { 0.6f, "OnStrike", 0 } },
        },
        new PoseClip("GrabTripVictim", 1.3f)
        {
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.2f, held },
                { 0.42f, held with { Move = new(0, -0.04f, -0.04f), Hips = new(-6), Torso = new(-4), Head = new(10) } },
                { 0.6f, held with { Move = new(0.05f, -0.34f, -0.34f), Hips = new(-56), Torso = new(8), Head = new(30),
                    LeftLeg = new(50, 8, 30), RightLeg = new(34, 8, 20), Arms = new(80, 40, 40) }, Ease.Strike },
                { 0.72f, Lying.OnBack with { Move = new(0.05f, -0.8f, -0.5f), Head = new(16), Legs = new(40, 10, 50),
                    Arms = new(20, 60, 30) }, Ease.Strike },
                { 1, Lying.OnBack with { Move = new(0.05f, -0.83f, -0.5f) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.46f }, { HumanBone.RightFoot, 0, 0.42f } },
        }, [50], DropsAt: 0.72f);

    /// <summary>
    /// Two punches for 18 each and an uppercut for 34, in the order of OnStrike 0, 1 and 2. The
    /// distance is wide, because one straight arm holds him. The victim's head turns aside 0.04
    /// after each punch, and goes back 0.06 after the uppercut, for which the attacker first ducks
    /// by 0.24. DropsAt at 0.77 comes right after that last jerk, and Flight sends him up more than
    /// back.
    /// </summary>
    static Duet Punches => new(4, 0.92f,
        new PoseClip("GrabPunches", 1.7f)
        {
            Keys =
            {
                { 0, guard },
                { 0.14f, collar },
                { 0.22f, collar with { Hips = new(4, 30), Torso = new(8, 22), RightArm = new(10, 30, 120, -10) } },
                { 0.3f, punching, Ease.Strike },
                { 0.4f, collar with { Hips = new(4, 30), Torso = new(8, 22), RightArm = new(10, 30, 120, -10) } },
                { 0.48f, punching, Ease.Strike },
                { 0.6f, collar with { Move = new(0.02f, -0.24f, 0), Hips = new(12, 34), Torso = new(22, 20, 8),
                    RightArm = new(-16, 14, 80, -10) } },
                { 0.7f, collar with { Move = new(0, 0, 0.24f), Hips = new(-2, -10), Torso = new(-6, -30), Head = new(6, 34),
                    LeftArm = new(30, 16, 90, -20), RightArm = new(58, 10, 62, 0, Shrug: 12) }, Ease.Strike },
                { 0.8f, collar with { Move = new(0, -0.02f, 0.24f), Torso = new(-8, -30), LeftArm = new(30, 16, 90, -20),
                    RightArm = new(96, 10, 70) } },
                { 1, guard },
            },
            Events = { { 0.24f, "OnSwing" }, { 0.3f, "OnStrike", 0 }, { 0.42f, "OnSwing" }, { 0.48f, "OnStrike", 1 },
                { 0.62f, "OnSwing" }, { 0.7f, "OnStrike", 2 } },
        },
        new PoseClip("GrabPunchesVictim", 1.7f)
        {
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.14f, held with { Move = new(0, -0.05f, 0.03f), Torso = new(8) } },
                { 0.3f, held with { Torso = new(6) } },
                { 0.34f, held with { Torso = new(-4, -14), Head = new(-10, -44, -10), Arms = new(50, 40, 60) }, Ease.Strike },
                { 0.46f, held with { Torso = new(8) } },
                { 0.52f, held with { Move = new(0, -0.08f, -0.02f), Torso = new(-4, -16), Head = new(-10, -48, -10),
                    Arms = new(30, 40, 50) }, Ease.Strike },
                { 0.68f, held with { Move = new(0, -0.1f, 0), Torso = new(12), Head = new(16), Arms = new(14, 16, 30) } },
                { 0.76f, held with { Move = new(0, 0.05f, -0.12f), Hips = new(-14), Torso = new(-18), Head = new(-46),
                    Arms = new(40, 50, 30) }, Ease.Strike },
                { 1, held with { Move = new(0, -0.3f, -0.7f), Hips = new(-60), Torso = new(-6), Head = new(-10), Arms = new(90, 60, 20) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.72f }, { HumanBone.RightFoot, 0, 0.72f } },
        }, [18, 18, 34], DropsAt: 0.77f, Flight: new(0, 3.2f, -2.6f));

    /// <summary>One hand in the other one's shirt.</summary>
    static Pose collar => guard with
    {
        Hips = new(4, 14), Torso = new(10, 4), Head = new(-8, -16), LeftArm = new(82, -6, 26, -20, -40),
    };

    /// <summary>
    /// Serves the first two strikes; between them the clip goes back to the drawn fist. From there
    /// the hips turn from 30 to -14 and the torso from 22 to -30, which is what drives the arm. The
    /// head turns 40 the other way, against -44 of hips and torso together, so that he keeps
    /// looking at the victim. The left arm is set again to keep its grip while the shoulder turns
    /// away.
    /// </summary>
    static Pose punching => collar with
    {
        Move = new(-0.02f, -0.13f, 0.06f), Hips = new(8, -14), Torso = new(14, -30), Head = new(-12, 40),
        LeftArm = new(78, 20, 40, -30, -40), RightArm = new(126, 40, 6, -10, -60, Shrug: 10),
    };

    /// <summary>
    /// The closest of the ten, and the one whose victim falls forward: his head is pulled down into
    /// bent by 0.3, the elbow comes from above at 0.54, and he lies on his belly at 0.68. His feet
    /// are held until the strike and no longer, since he drops by half a metre right after it. He
    /// goes limp at 0.7, when he is down already, so there is no Flight.
    /// </summary>
    static Duet Elbow => new(5, 0.58f,
        new PoseClip("GrabElbow", 1.4f)
        {
            Keys =
            {
                { 0, guard },
                { 0.16f, holding with { Arms = new(98, 0, 34, -24, -30) } },
                { 0.3f, holding with { Torso = new(22), Arms = new(50, 0, 36, -20, -30) } },
                { 0.44f, holding with { Move = new(0, -0.02f, 0.02f), Torso = new(-6, 10), Head = new(14), LeftArm = new(48, 4, 30, -20),
                    RightArm = new(172, 8, 104, -10, Shrug: 16) } },
                { 0.54f, holding with { Move = new(0, -0.3f, 0.08f), Hips = new(22), Torso = new(40, -14), Head = new(-16),
                    LeftArm = new(36, 10, 40), RightArm = new(52, 6, 140, -30) }, Ease.Strike },
                { 0.72f, holding with { Move = new(0, -0.32f, 0.06f), Hips = new(22), Torso = new(38, -12), LeftArm = new(30, 20, 40),
                    RightArm = new(40, 14, 120, -20) } },
                { 1, guard },
            },
            Events = { { 0.46f, "OnSwing" }, { 0.54f, "OnStrike", 0 } },
        },
        new PoseClip("GrabElbowVictim", 1.4f)
        {
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.16f, held },
                { 0.3f, bent with { Torso = new(60) } },
                { 0.52f, bent with { Torso = new(62) } },
                { 0.62f, bent with { Move = new(0, -0.5f, 0), Hips = new(70), Torso = new(14), Head = new(-20), Legs = new(30, 8, 60, -40),
                    Arms = new(80, 40, 40) }, Ease.Strike },
                { 0.68f, Lying.OnBelly with { Move = new(0, -0.82f, 0.06f) }, Ease.Strike },
                { 1, Lying.OnBelly with { Move = new(0, -0.84f, 0.06f) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.54f }, { HumanBone.RightFoot, 0, 0.54f } },
        }, [66], DropsAt: 0.7f);
}
