/*
 * Builds the five movements of levels 6 to 10, each as a clip for the attacker and one for the
 * victim that run for the same length, so that a key at 0.7 falls at the same moment in both. Each
 * clip places its own person from where he stands and as he faces; the victim therefore finds the
 * attacker at z = Distance, and left and right swap between them. Whirl works out its turn in two
 * loops, while the others list their keys. The poses here are properties, built on each read from
 * guard, holding, held and the Lying poses. Duets reads them while the class initialises, when
 * fields of another part of it might not yet be set.
 */
namespace Content.Clips.Fighting;

/// <summary>The higher levels: here one of the two leaves the ground.</summary>
static partial class Grabs
{
    /// <summary>
    /// Two strikes, so two entries in Damage: OnStrike 0 at 0.28 takes the legs away for 30, and
    /// OnStrike 1 at 0.76 is the stamp for 46 on a man who has lain on his back since 0.48. The
    /// attacker's hips turn from 60 through -40, -170 and -330 to -344. The angles run on past -180
    /// because a wrapped value, such as 30 for -330, would send him back the way he came. DropsAt
    /// waits until 0.86, so that the victim's jerk at 0.8 is still seen.
    /// </summary>
    static Duet Sweep => new(6, 0.95f,
        new PoseClip("GrabSweep", 1.9f)
        {
            carriedByHips = true,
            Keys =
            {
                { 0, guard },
                { 0.12f, guard with { Move = new(0, -0.5f, 0.02f), Hips = new(10, 60), Torso = new(30), Head = new(-10, -50),
                    LeftLeg = new(88, 20, 130, -10), RightLeg = new(60, 30, 110, -20), Arms = new(40, 40, 50) } },
                { 0.26f, low with { Hips = new(6, -40), RightLeg = new(82, 20, 8, 10) }, Ease.Strike },
                { 0.38f, low with { Hips = new(6, -170), Head = new(-10, 60) } },
                { 0.52f, guard with { Move = new(0, -0.2f, 0.2f), Hips = new(8, -330), Torso = new(16), Head = new(-4, 0) } },
                { 0.66f, guard with { Move = new(-0.05f, -0.04f, 0.42f), Hips = new(-6, -344), Torso = new(10), Head = new(20, 0),
                    LeftLeg = new(6, 4, 10, 0, 10), RightLeg = new(92, 4, 96, 10), Arms = new(50, 40, 60) } },
                { 0.76f, guard with { Move = new(-0.02f, -0.18f, 0.5f), Hips = new(10, -344), Torso = new(26), Head = new(14, 0),
                    RightLeg = new(34, 4, 24, 0), Arms = new(20, 40, 40) }, Ease.Strike },
                { 1, guard with { Move = new(0, -0.09f, 0.42f), Hips = new(4, -334) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.06f }, { HumanBone.LeftFoot, 0.54f, 0.9f } },
            Events = { { 0.2f, "OnSwing" }, { 0.28f, "OnStrike", 0 }, { 0.7f, "OnSwing" }, { 0.76f, "OnStrike", 1 } },
        },
        new PoseClip("GrabSweepVictim", 1.9f)
        {
            feetFree = true,
            Keys =
            {
                { 0, held with { Arms = new(40, 16, 80) } },
                { 0.26f, held with { Head = new(20), Arms = new(50, 20, 80) } },
                { 0.36f, held with { Move = new(0, -0.28f, -0.12f), Hips = new(-56, 0, 10), Torso = new(16), Head = new(20),
                    Legs = new(50, 8, 20), Arms = new(70, 60, 30) }, Ease.Strike },
                { 0.48f, Lying.OnBack with { Move = new(0, -0.82f, -0.2f), Legs = new(40, 8, 50), Head = new(20), Arms = new(20, 60, 30) },
                    Ease.Strike },
                { 0.74f, Lying.OnBack with { Move = new(0, -0.83f, -0.2f), Arms = new(10, 50, 30) } },
                { 0.8f, Lying.OnBack with { Move = new(0, -0.82f, -0.2f), Torso = new(34), Head = new(30), Legs = new(54, 10, 70),
                    Arms = new(60, 30, 60) }, Ease.Strike },
                { 1, Lying.OnBack with { Move = new(0, -0.83f, -0.2f) } },
            },
        }, [30, 46], DropsAt: 0.86f);

    /// <summary>
    /// Crouched on the folded left leg (142) with the right one stretched out (6). Both keys that
    /// use it set their own turn of the hips, -40 and then -170, so the leg sweeps through 130
    /// degrees while the rest of the body hardly changes.
    /// </summary>
    static Pose low => guard with
    {
        Move = new(0, -0.56f, 0.04f), Torso = new(30), Head = new(-10, 20), LeftLeg = new(100, 10, 142, -6),
        RightLeg = new(82, 26, 6, 10), LeftArm = new(30, 60, 30), RightArm = new(20, 50, 20),
    };

    /// <summary>Falls back and sends the other one over his head with a foot in the belly.</summary>
    static Duet Circle => new(7, 0.62f,
        new PoseClip("GrabCircle", 2)
        {
            Keys =
            {
                { 0, guard },
                { 0.14f, holding },
                { 0.3f, holding with { Move = new(0, -0.56f, 0), Hips = new(-36), Torso = new(34), Head = new(10),
                    LeftLeg = new(96, 8, 124, -6), RightLeg = new(110, 2, 110, 0), Arms = new(84, 4, 30, -14, -30) } },
                { 0.42f, onBack with { RightLeg = new(96, 2, 60, 0), Arms = new(96, 4, 20, -14) } },
                { 0.52f, onBack with { RightLeg = new(104, 2, 4, -20), Arms = new(140, 8, 10) }, Ease.Strike },
                { 0.66f, onBack with { RightLeg = new(80, 6, 70), Arms = new(60, 40, 30) } },
                { 0.82f, guard with { Move = new(0, -0.56f, 0.02f), Hips = new(20, 10), Torso = new(40), Head = new(-30),
                    LeftLeg = new(92, 10, 126, -12, 12), RightLeg = new(84, 10, 130, -26, 12), Arms = new(46, 20, 30) } },
                { 1, guard },
            },
            Steps = { { HumanBone.LeftFoot, 0, 1 }, { HumanBone.RightFoot, 0, 0.16f }, { HumanBone.RightFoot, 0.76f, 1 } },
            Events = { { 0.44f, "OnSwing" }, { 0.52f, "OnStrike", 0 } },
        },
        new PoseClip("GrabCircleVictim", 2)
        {
            feetFree = true,
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.14f, held },
                { 0.3f, held with { Move = new(0, -0.1f, 0.16f), Hips = new(34), Torso = new(24), Head = new(-10),
                    Arms = new(70, 20, 40) } },
                { 0.42f, flying with { Move = new(0, 0.02f, 0.42f), Hips = new(86) } },
                { 0.54f, flying with { Move = new(0, 0.2f, 1.1f), Hips = new(170) } },
                { 0.64f, flying with { Move = new(0, -0.3f, 1.85f), Hips = new(242) } },
                { 0.7f, Lying.OnBack with { Move = new(0, -0.82f, 2.2f), Hips = new(270), Legs = new(40, 8, 40) }, Ease.Strike },
                { 1, Lying.OnBack with { Move = new(0, -0.83f, 2.3f), Hips = new(270) } },
            },
        }, [72], DropsAt: 0.7f, Behind: 2.2f);

    /// <summary>
    /// The attacker's pose in Circle from 0.42 to 0.66. The left leg stays as it is here, since the
    /// clip's Steps hold that foot for the whole time. Each key sets the right leg anew: its third
    /// angle goes from 60 to 4 at 0.52, where OnStrike is, and back to 70, which is the push that
    /// sends the victim over.
    /// </summary>
    static Pose onBack => Lying.OnBack with
    {
        Move = new(0, -0.82f, -0.14f), Torso = new(16), Head = new(20), LeftLeg = new(56, 8, 96, -10), RightLeg = new(100, 2, 80),
    };

    /// <summary>
    /// Leaves the hips to the keys of Circle, which turn them forward through 86, 170 and 242 to
    /// 270 on the ground. That is the attitude of -90, one whole turn on; writing -90 there would
    /// unwind the somersault. Move.z grows to 2.3 with the attacker at 0.62, so the victim ends
    /// 1.68 metres behind him, within the 2.2 that Behind asks for.
    /// </summary>
    static Pose flying => held with { Torso = new(10), Head = new(-6), Legs = new(20, 12, 40, -30), Arms = new(120, 30, 30) };

    /// <summary>Once around at arm's length, then lets go.</summary>
    static Duet Whirl => new(8, 0.64f, Whirling(), Whirled(), [60], DropsAt: 0.86f, Flight: new(0, 2.4f, -8), Behind: 1.5f);

    /// <summary>
    /// Both clips of Whirl take their turn from these, which keeps hands and shoulders together:
    /// eight steps of 0.08 each. The strike at 0.84 and DropsAt at 0.86 are written out by hand and
    /// have to move along with WhirlEnd. The keys at 0.14 and 0.9 must stay outside the range.
    /// </summary>
    const float WhirlStart = 0.2f, WhirlEnd = 0.84f;

    /// <summary>
    /// The attacker's half: he turns on the spot, so only his angles change from key to key, while
    /// Whirled carries the other one around him.
    /// </summary>
    static PoseClip Whirling()
    {
        // The feet take turns in Steps, each lifted for a while and set down again, so that they
        // follow the turning body. These times are fixed, and a change of WhirlStart or WhirlEnd
        // doesn't shift them.
        var clip = new PoseClip("GrabWhirl", 1.9f)
        {
            Keys = { { 0, guard }, { 0.14f, holding } },
            Steps = { { HumanBone.LeftFoot, 0, 0.24f }, { HumanBone.RightFoot, 0, 0.3f }, { HumanBone.LeftFoot, 0.36f, 0.46f },
                { HumanBone.RightFoot, 0.44f, 0.54f }, { HumanBone.LeftFoot, 0.56f, 0.66f }, { HumanBone.RightFoot, 0.66f, 0.78f },
                { HumanBone.LeftFoot, 0.78f, 1 }, { HumanBone.RightFoot, 0.9f, 1 } },
            Events = { { 0.4f, "OnSwing" }, { 0.7f, "OnSwing" }, { 0.84f, "OnStrike", 0 } },
        };
        // Nine keys make eight gaps of 45 degrees, from 0 to a full 360. The division is by 8f
        // because whole numbers would give 0 until the last step and heap the keys on WhirlStart.
        // Hips and torso lean back (-10, -6) against the weight at the end of the arms.
        for (var step = 0; step <= 8; step++)
            clip.Keys.Add(Maths.Lerp(WhirlStart, WhirlEnd, step / 8f), holding with
            {
                Move = new(0, -0.14f, 0), Hips = new(-10, step * 45), Torso = new(-6), Head = new(6), Arms = new(84, 2, 8, -10, -30),
                Legs = new(16, 10, 30, 0, 8),
            });
        // After letting go he tips forward (torso from -6 to 20) and turns on a little. The angle
        // is 376 and not 16, as it follows 360 and would otherwise spin him back.
        clip.Keys.Add(0.9f, holding with { Hips = new(6, 376), Torso = new(20, 10), Arms = new(90, 20, 2) });
        // 386 is 26 with the whole turn added, the same facing in which Sweep ends with -334.
        clip.Keys.Add(1, guard with { Hips = new(4, 386) });
        return clip;
    }

    /// <summary>
    /// The victim's half: a circle around the attacker, written as the victim sees it from his own
    /// starting place. Each step must have the time and the angle of the same step in Whirling, or
    /// the hands lose him.
    /// </summary>
    static PoseClip Whirled()
    {
        // The same number as the Distance given to Whirl, and it must stay so: it is where the
        // attacker stands, the centre of the circle.
        const float Distance = 0.64f;
        // His feet leave the ground, so feetFree is set and there are no Steps, as with the other
        // victims who are lifted or thrown. He is held at 0.14, just when the attacker's hands
        // arrive.
        var clip = new PoseClip("GrabWhirlVictim", 1.9f)
        {
            feetFree = true, Keys = { { 0, held with { Arms = new(16, 10, 30) } }, { 0.14f, held } },
        };
        for (var step = 0; step <= 8; step++)
        {
            // An eighth of a turn in radians, equal to the 45 degrees given to the hips below.
            // Sine comes first: 0 at the start, 1 after two steps.
            var (aside, ahead) = MathF.SinCos(step * MathF.PI / 4);
            // Grows by a third with each step and stays at 1 from the third on, so he is lifted in
            // the first 135 degrees and then flies level.
            var raised = MathF.Min(1, step / 3f);
            // The circle widens from 0.64 to 1.06 metres as he rises: 0.78 at step 1, 0.92 at step
            // 2. It starts at Distance so that he doesn't jump when the turn begins.
            var reach = Maths.Lerp(Distance, 1.06f, raised);
            // Step 0 gives (0, 0.02, 0), where he stood. Step 2 gives (-0.92, 0.13, 0.64), beside
            // the attacker, and step 4 gives (0, 0.18, 1.7), which is 1.06 behind him and the
            // reason for the larger Behind of Whirl. Step 8 ends at z = -0.42, on the first side
            // again but further out. Aside is negated because the attacker's right is the victim's
            // left.
            clip.Keys.Add(Maths.Lerp(WhirlStart, WhirlEnd, step / 8f), held with
            {
                Move = new(-reach * aside, 0.02f + 0.16f * raised, Distance - reach * ahead), Hips = new(74 * raised, step * 45),
                Torso = new(4), Head = new(-20 * raised), Legs = new(-6, 10, 16, -30), Arms = new(60 + 100 * raised, 14, 10),
            });
        }
        // Outward and away, past the circle. He goes limp at 0.86, so only the first eighth of the
        // way from 0.84 to here is made; from then on Flight sets his speed. 380 carries on from
        // 360.
        clip.Keys.Add(1,
            held with { Move = new(-0.7f, 0.1f, -0.9f), Hips = new(60, 380), Arms = new(120, 50, 20), Legs = new(10, 16, 40) });
        return clip;
    }

    /// <summary>Up over the head, and down.</summary>
    static Duet Slam => new(9, 0.6f,
        new PoseClip("GrabSlam", 2.1f)
        {
            Keys =
            {
                { 0, guard },
                { 0.14f, holding with { Move = new(0, -0.34f, 0.06f), Hips = new(20), Torso = new(24), LeftLeg = new(56, 14, 70),
                    RightLeg = new(40, 14, 70),
                    Arms = new(56, 8, 20, -10) } },
                { 0.34f, lifting with { Arms = new(120, 10, 40, -10) } },
                { 0.46f, lifting },
                { 0.6f, lifting with { Torso = new(-12), Head = new(-16) } },
                { 0.7f, holding with { Move = new(0, -0.36f, 0.06f), Hips = new(26), Torso = new(46), Head = new(-20),
                    LeftLeg = new(64, 14, 74),
                    RightLeg = new(40, 14, 74), Arms = new(70, 10, 6) }, Ease.Strike },
                { 0.82f, holding with { Move = new(0, -0.36f, 0.04f), Hips = new(24), Torso = new(42), Head = new(-16),
                    Arms = new(50, 20, 20) } },
                { 1, guard },
            },
            Events = { { 0.62f, "OnSwing" }, { 0.71f, "OnStrike", 0 } },
        },
        new PoseClip("GrabSlamVictim", 2.1f)
        {
            feetFree = true,
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.14f, held with { Torso = new(12) } },
                { 0.34f, carried with { Move = new(0, 0.62f, 0.16f), Hips = new(-50, 40) } },
                { 0.46f, carried },
                { 0.6f, carried with { Move = new(0, 1.04f, 0.62f), LeftLeg = new(30, 10, 60), RightLeg = new(-10, 10, 20) } },
                { 0.71f, Lying.OnBack with { Move = new(0, -0.81f, -0.2f), Hips = new(-90, 90), Torso = new(-8), Legs = new(50, 14, 50),
                    Arms = new(40, 70, 20) }, Ease.Strike },
                { 0.76f, Lying.OnBack with { Move = new(0, -0.7f, -0.2f), Hips = new(-84, 90), Legs = new(60, 14, 50),
                    Arms = new(50, 60, 20) } },
                { 1, Lying.OnBack with { Move = new(0, -0.83f, -0.2f), Hips = new(-90, 90) } },
            },
        }, [90], DropsAt: 0.78f);

    /// <summary>
    /// Arms almost straight up (174) with raised shoulders, under the victim of Slam. It goes with
    /// carried, which has keys at the same times (0.34, 0.46 and 0.6) and lies at z = 0.56 of a
    /// distance of 0.6, nearly over the attacker's head. Whoever changes the arms here has to
    /// change the height of 1.1 there as well.
    /// </summary>
    static Pose lifting => holding with
    {
        Move = new(0, -0.04f, 0), Hips = new(0), Torso = new(-6), Head = new(-20), Legs = new(6, 14, 14, 0, 10),
        Arms = new(174, 12, 14, -10, Shrug: 18),
    };

    /// <summary>On his back, across two hands.</summary>
    static Pose carried => Lying.OnBack with
    {
        Move = new(0, 1.1f, 0.56f), Hips = new(-90, 90), Torso = new(-14), Head = new(-20), LeftLeg = new(-10, 10, 30),
        RightLeg = new(24, 10, 60),
        LeftArm = new(-10, 60, 30), RightArm = new(20, 70, 40),
    };

    /// <summary>Two steps up the other one's chest, and away in a somersault.</summary>
    static Duet Backflip => new(10, 0.72f,
        new PoseClip("GrabBackflip", 1.7f)
        {
            carriedByHips = true,
            Keys =
            {
                { 0, guard },
                { 0.14f, holding with { Move = new(0, -0.3f, 0.02f), Torso = new(20), Legs = new(50, 10, 74) } },
                { 0.26f, holding with { Move = new(0, 0.14f, -0.02f), Hips = new(-16), Torso = new(10), LeftLeg = new(100, 4, 90),
                    RightLeg = new(20, 6, 40),
                    Arms = new(80, 10, 30) } },
                { 0.38f, holding with { Move = new(0, 0.42f, -0.08f), Hips = new(-50), Torso = new(16), Head = new(10),
                    Legs = new(94, 4, 66), Arms = new(60, 30, 30) } },
                { 0.46f, holding with { Move = new(0, 0.6f, -0.3f), Hips = new(-96), Torso = new(-4), Head = new(-20),
                    Legs = new(50, 4, 6, -30), Arms = new(150, 20, 20) }, Ease.Strike },
                { 0.6f, holding with { Move = new(0, 0.62f, -0.75f), Hips = new(-210), Torso = new(20), Head = new(10),
                    Legs = new(96, 8, 120), Arms = new(50, 10, 90) } },
                { 0.74f, holding with { Move = new(0, 0.16f, -1.08f), Hips = new(-330), Torso = new(16), Head = new(0),
                    Legs = new(50, 8, 70), Arms = new(50, 40, 40) } },
                { 0.82f, holding with { Move = new(0, -0.34f, -1.14f), Hips = new(-344), Torso = new(24), Head = new(-14),
                    Legs = new(60, 12, 86), Arms = new(30, 50, 30) }, Ease.Strike },
                { 1, guard with { Move = new(0, -0.09f, -1.14f), Hips = new(-356, 26) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.18f }, { HumanBone.RightFoot, 0, 0.2f }, { HumanBone.LeftFoot, 0.81f, 1 },
                { HumanBone.RightFoot, 0.81f, 1 } },
            Events = { { 0.2f, "OnSwing" }, { 0.28f, "OnStrike", 0 }, { 0.45f, "OnStrike", 1 } },
        },
        new PoseClip("GrabBackflipVictim", 1.7f)
        {
            Keys =
            {
                { 0, held with { Arms = new(16, 10, 30) } },
                { 0.14f, held },
                { 0.3f, held with { Move = new(0, -0.1f, -0.04f), Hips = new(-4), Torso = new(8), Head = new(10) } },
                { 0.44f, held with { Move = new(0, -0.16f, -0.06f), Hips = new(-4), Torso = new(10), Head = new(20),
                    Arms = new(70, 20, 70) } },
                { 0.54f, held with { Move = new(0, -0.1f, -0.46f), Hips = new(-40), Torso = new(24), Head = new(30), Arms = new(96, 30, 20),
                    Legs = new(30, 10, 20) }, Ease.Strike },
                { 1, Lying.OnBack with { Move = new(0, -0.83f, -1.4f) } },
            },
            Steps = { { HumanBone.LeftFoot, 0, 0.46f }, { HumanBone.RightFoot, 0, 0.46f } },
        }, [30, 80], DropsAt: 0.52f, Flight: new(0, 2.4f, -7), Behind: 1.5f);
}
