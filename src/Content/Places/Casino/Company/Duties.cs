/*
 * Holds the animations of those who work in the casino: croupiers, dealers, bar staff, the singer
 * and the pianist. Each controller is a static field made once from timed poses, and each pose
 * starts from a shared posture and changes some parts with "with". What a key does not name falls
 * back to that posture, not to the key before it. Most controllers run one routine; DealOnDemand
 * has states that the game switches through "Dealing" and "Praise".
 */
using Content.Clips;
using static Content.Places.Casino.Company.Postures;

namespace Content.Places.Casino.Company;

/// <summary>What those do who work here.</summary>
static class Duties
{
    /// <summary>
    /// One round: the right arm reaches out and sweeps back, then the arms are held close while the
    /// head looks from one side (-20) to the other (22), and at last the left arm reaches out.
    /// </summary>
    public static readonly AnimatorController Croupier = OnFeet("Croupier", 10,
        (0, AtRail with { Torso = new(8) }),
        (0.16f, AtRail with { Torso = new(18, 24), Head = new(4, 20), RightArm = new(70, 36, 16) }),
        (0.24f, AtRail with { Torso = new(16, 6), RightArm = new(66, 4, 30) }),
        (0.4f, Standing with { Head = new(0, -20), LeftArm = new(30, 4, 86, -40), RightArm = new(30, 4, 86, -40) }),
        (0.6f, Standing with { Head = new(0, 22), LeftArm = new(30, 4, 86, -40), RightArm = new(30, 4, 86, -40) }),
        (0.72f, AtRail with { Torso = new(26, -8), LeftArm = new(78, 10, 8) }),
        (0.82f, AtRail with { Torso = new(14, -4), LeftArm = new(56, 6, 50) }));

    /// <summary>
    /// Deals three cards a round. The right arm reaches out at 0.2, 0.42 and 0.64, with its second
    /// angle going 26, 2, -16 across the table, and returns to the same pose at the left hand
    /// before each reach.
    /// </summary>
    public static readonly AnimatorController Deal = OnFeet("Deal", 6,
        (0, AtRail with { Torso = new(8) }),
        (0.1f, AtRail with { Torso = new(10, -14), LeftArm = new(46, 26, 46), RightArm = new(50, -14, 50, -20) }),
        (0.2f, AtRail with { Torso = new(14, 12), RightArm = new(70, 26, 16) }),
        (0.32f, AtRail with { Torso = new(10, -14), RightArm = new(50, -14, 50, -20) }),
        (0.42f, AtRail with { Torso = new(16), RightArm = new(76, 2, 14) }),
        (0.54f, AtRail with { Torso = new(10, -14), RightArm = new(50, -14, 50, -20) }),
        (0.64f, AtRail with { Torso = new(14, -16), RightArm = new(70, -16, 20) }),
        (0.8f, AtRail with { Torso = new(4), Head = new(0, 14) }));

    /// <summary>At the player's own table: deals when there is a card to deal, and is glad with whoever wins.</summary>
    public static readonly AnimatorController DealOnDemand = new("Dealer")
    {
        bools = ["Dealing"], triggers = ["Praise"],
        Layers =
        {
            new("Base Layer")
            {
                // "Deal" loops for as long as "Dealing" is true and can only be entered from
                // "Grounded". "Praise" may break into any state, plays once and leaves at its end
                // for "Grounded"; if "Dealing" is still true then, dealing goes on from there. The
                // clip for "Praise" begins and ends in Attentive, so it blends into the waiting
                // pose without a jump.
                States =
                {
                    new("Grounded", new PoseClip("Attend", 7) { loop = true }.With(
                        (0, Attentive), (0.2f, Attentive with { Head = new(-2, 8), Hips = new(0, 0, 2) }),
                        (0.45f, Attentive with { Head = new(6) }),
                        (0.6f, Attentive with { Head = new(-2, -10), Hips = new(0, 0, -2) }), (0.8f, Attentive with { Torso = new(4) }))),
                    new("Deal", new PoseClip("Deal a card", 0.5f) { loop = true }.With(
                        (0, OverTable with { Move = new(-0.12f, 0, 0), Torso = new(36, -34),
                            LeftArm = new(70, 38, 2), RightArm = new(60, -10, 50, -20) }),
                        (0.5f, OverTable with { Torso = new(32, 4), LeftArm = new(58, 16, 40), RightArm = new(78, 0, 6) }))),
                    new("Praise", new PoseClip("Praise", 1.6f).With(
                        (0, Attentive), (0.15f, Clapping(0)), (0.27f, Clapping(12)), (0.39f, Clapping(0)), (0.51f, Clapping(12)),
                        (0.63f, Clapping(0)), (0.75f, Clapping(12)), (1, Attentive))),
                },
                Transitions =
                {
                    new("*", "Praise", "Praise", 0.2f), new("Praise", "Grounded", "end", 0.3f),
                    new("Grounded", "Deal", "Dealing", 0.12f), new("Deal", "Grounded", "!Dealing", 0.25f),
                },
            },
        },
    };

    /// <summary>
    /// Three strokes of the shaker, as the arms switch between 0 and 14 every 0.08, then a slower
    /// part in which the right arm tips its last angle from 20 to 40.
    /// </summary>
    public static readonly AnimatorController Mix = OnFeet("Mix", 5,
        (0, Shaking(0)),
        (0.08f, Shaking(14)),
        (0.16f, Shaking(0)),
        (0.24f, Shaking(14)),
        (0.32f, Shaking(0)),
        (0.4f, Shaking(14)),
        (0.48f, Shaking(0)),
        (0.6f, Standing with { Torso = new(14), Head = new(8), LeftArm = new(44, 8, 50), RightArm = new(60, 10, 60, 0, 0, 20) }),
        (0.82f, Standing with { Torso = new(16), Head = new(10), LeftArm = new(44, 8, 50),
            RightArm = new(64, 8, 70, 10, 0, 40) }));

    /// <summary>
    /// The arms are repeated in each key because each starts afresh from Standing; a key without
    /// them would let the arms drop for a moment.
    /// </summary>
    public static readonly AnimatorController Wait = OnFeet("Wait", 8,
        (0, Standing with { Arms = new(16, 2, 62, -46) }),
        (0.3f, Standing with { Head = new(0, 26), Arms = new(16, 2, 62, -46) }),
        (0.5f, Standing with { Torso = new(8), Head = new(6), Arms = new(16, 2, 62, -46) }),
        (0.7f, Standing with { Head = new(0, -24), Arms = new(16, 2, 62, -46) }));

    /// <summary>
    /// The weight goes to the other side with each key, while the left arm rises from 30 over 62 to
    /// 84 and sinks again to 50.
    /// </summary>
    public static readonly AnimatorController Sing = OnFeet("Sing", 8,
        (0, Singing(-1, 30)),
        (0.25f, Singing(1, 62) with { Head = new(-10, 12) }),
        (0.5f, Singing(-1, 84) with { Head = new(-14, -8) }),
        (0.75f, Singing(1, 50)));

    /// <summary>
    /// Eight even steps of 0.125 in which mostly one hand presses while the other is up. In the
    /// fifth and sixth the torso also turns aside, towards other keys.
    /// </summary>
    public static readonly AnimatorController PlayPiano = OnSeat("Piano", 4,
        (0, AtPiano(0, 8)),
        (0.125f, AtPiano(8, 0)),
        (0.25f, AtPiano(0, 12)),
        (0.375f, AtPiano(8, 2)),
        (0.5f, AtPiano(2, 8) with { Torso = new(12, 10) }),
        (0.625f, AtPiano(10, 0) with { Torso = new(14, 8) }),
        (0.75f, AtPiano(0, 10)),
        (0.875f, AtPiano(8, 0) with { Head = new(12, 14) }));

    /// <summary>
    /// A property, not a field, so the controllers above can use it while the static fields are
    /// still being set.
    /// </summary>
    static Pose Attentive => AtRail with { Torso = new(8), Head = new(2), LeftArm = new(30, 6, 70, -34), RightArm = new(30, 6, 70, -34) };

    /// <summary>Fingers on the cloth.</summary>
    static Pose OverTable => AtRail with { Head = new(-6) };

    /// <summary>
    /// Swings the arms' second angle from -6 at 0 to 6 at 12. Taking turns between the two makes
    /// the claps.
    /// </summary>
    static Pose Clapping(float apart) => Attentive with { Head = new(-6), Arms = new(50, -6 + apart, 84, -30) };

    /// <summary>
    /// Lifts both arms by the same amount, so the hands keep their distance on the shaker: for 14
    /// the left goes from 72 to 86 and the right from 80 to 94.
    /// </summary>
    static Pose Shaking(float up) => Standing with { Torso = new(-2, 10), Head = new(0, -12), LeftArm = new(72 + up, 14, 100),
        RightArm = new(80 + up, 14, 104) };

    /// <summary>
    /// Side is -1 or 1 and mirrors the stance. The torso rolls by 4 degrees against the roll of the
    /// hips, which keeps the upper body upright while the hips sway.
    /// </summary>
    static Pose Singing(int side, float arm) => Standing with
    {
        Move = new(side * 0.04f, -0.01f, 0), Hips = new(0, side * 4, side * 4), Torso = new(2, 0, side * -4), Head = new(-6),
        RightArm = new(62, 10, 96, -10), LeftArm = new(arm, 34, 30, 30),
    };

    /// <summary>
    /// A larger number raises the upper arm and opens the elbow by the same angle: 8 gives 38 and
    /// 54 in place of 30 and 62. Hips are set back to default so that no tilt from Seated remains.
    /// </summary>
    static Pose AtPiano(float left, float right) => Seated with
    {
        Move = new(0, Resting.HipsOn(Resting.Seat), 0), Hips = default, Torso = new(8), Head = new(8), LeftLeg = new(78, 8, 80),
        RightLeg = new(84, 6, 62),
        LeftArm = new(30 + left, 14, 62 - left), RightArm = new(30 + right, 14, 62 - right),
    };
}
