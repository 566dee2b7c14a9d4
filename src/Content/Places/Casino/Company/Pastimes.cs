/*
 * Builds the looping movements that guests repeat, each a controller made once and shared by
 * whoever plays it. Keys pair a moment, as a share of the clip, with a whole pose. Each pose is
 * varied from a base in Postures and not from the key before it, so a limb left out of a key goes
 * back to that base. OnFeet serves the standing ones, OnSeat the sitting ones.
 */
using static Content.Places.Casino.Company.Postures;

namespace Content.Places.Casino.Company;

/// <summary>What guests do.</summary>
static class Pastimes
{
    /// <summary>Around the roulette table: leans on it, puts down a chip, hopes.</summary>
    public static readonly AnimatorController Bet = OnFeet("Bet", 9,
        (0, AtRail),
        (0.14f, AtRail with { Head = new(2, -24) }),
        (0.24f, AtRail with { Torso = new(30, -10), Head = new(-8, 6), RightArm = new(74, 4, 14) }),
        (0.34f, AtRail),
        (0.52f, AtRail with { Head = new(0, 30) }),
        (0.68f, AtRail with { Torso = new(26), Head = new(0, 22) }),
        (0.86f, AtRail));

    /// <summary>
    /// The base changes from AtRail to Standing at 0.48, so the body goes from 28 forward to 6 back
    /// within 0.06 of ten seconds, 0.6 s. AtRail at 0.86 brings it down again, so that the loop
    /// starts over from the same pose.
    /// </summary>
    public static readonly AnimatorController Cheer = OnFeet("Cheer", 10,
        (0, AtRail),
        (0.3f, AtRail with { Head = new(4, 20) }),
        (0.42f, AtRail with { Torso = new(28), Head = new(-4, 12) }),
        (0.48f, Standing with { Torso = new(-6), Head = new(-10), LeftArm = new(150, 20, 40), RightArm = new(158, 24, 30) }),
        (0.54f, Standing with { Torso = new(-2), LeftArm = new(140, 26, 80), RightArm = new(140, 26, 84) }),
        (0.6f, Standing with { Torso = new(-6), Head = new(-12), LeftArm = new(152, 20, 36), RightArm = new(160, 24, 26) }),
        (0.72f, Standing with { Head = new(0, -30), LeftArm = Glass, RightArm = Glass }),
        (0.86f, AtRail));

    /// <summary>
    /// The arm keys at 0.58, 0.64 and 0.7 lie about half a second apart, and the outer two are
    /// equal, so the hand goes over and comes back.
    /// </summary>
    public static readonly AnimatorController PlayCards = OnSeat("Cards", 8,
        (0, Perched),
        (0.16f, Perched with { Torso = new(16), Head = new(10), LeftArm = new(44, 4, 62, -24) }),
        (0.34f, Perched with { Head = new(-2, 26) }),
        (0.5f, Perched),
        (0.58f, Perched with { RightArm = new(58, 8, 30) }),
        (0.64f, Perched with { RightArm = new(52, 8, 46) }),
        (0.7f, Perched with { RightArm = new(58, 8, 30) }),
        (0.82f, Perched with { Head = new(-2, -24) }));

    /// <summary>
    /// The right arm is named at 0.12 and 0.2 only and is thus back on Perched by 0.5, three
    /// seconds in.
    /// </summary>
    public static readonly AnimatorController PlaySlots = OnSeat("Slots", 6,
        (0, Perched),
        (0.12f, Perched with { RightArm = new(66, 10, 24) }),
        (0.2f, Perched with { RightArm = new(60, 10, 34) }),
        (0.5f, Perched with { Torso = new(18), Head = new(-6) }),
        (0.74f, Perched with { Torso = new(6), Head = new(4), LeftArm = new(60, 20, 100) }));

    /// <summary>
    /// Glass or Sip stands in every key, because Perched would otherwise put the right arm back on
    /// the table. Sip is held from 0.5 to 0.58, about 0.9 s of eleven.
    /// </summary>
    public static readonly AnimatorController Drink = OnSeat("Drink", 11,
        (0, Perched with { RightArm = Glass }),
        (0.2f, Perched with { Head = new(-2, 34), RightArm = Glass }),
        (0.4f, Perched with { Head = new(0, 30), RightArm = Glass }),
        (0.5f, Perched with { Torso = new(4), Head = new(-8), RightArm = Sip }),
        (0.58f, Perched with { Torso = new(2), Head = new(-12), RightArm = Sip }),
        (0.7f, Perched with { RightArm = Glass }),
        (0.86f, Perched with { Head = new(-2, -28), RightArm = Glass, LeftArm = new(50, 24, 80) }));

    /// <summary>
    /// Varies Seated, since Perched takes its height from a stool and would hold the body too high
    /// or too low for another seat.
    /// </summary>
    public static readonly AnimatorController Relax = OnSeat("Relax", 10,
        (0, Seated),
        (0.25f, Seated with { Head = new(2, 28), RightArm = new(44, 24, 76, 6) }),
        (0.4f, Seated with { Head = new(4, 24), RightArm = new(34, 26, 60) }),
        (0.6f, Seated with { Torso = new(10), Head = new(-4, -20) }),
        (0.8f, Seated with { Head = new(2, -30), LeftArm = new(46, 26, 80, 6) }));

    public static readonly AnimatorController Chat = OnFeet("Chat", 9,
        (0, Standing with { RightArm = Glass }),
        (0.2f, Standing with { Hips = new(0, 4, 3), Head = new(4, 8), RightArm = Glass, LeftArm = new(36, 20, 70, 20) }),
        (0.32f, Standing with { Head = new(-4, -6), RightArm = Glass, LeftArm = new(44, 30, 60, 30) }),
        (0.5f, Standing with { Hips = new(0, -4, -3), Torso = new(-3), Head = new(-8), RightArm = Glass }),
        (0.62f, Standing with { Head = new(-8), Torso = new(-2), RightArm = Sip }),
        (0.72f, Standing with { Head = new(-6), RightArm = Sip }),
        (0.86f, Standing with { RightArm = Glass }));

    /// <summary>Cheek to cheek; both partners move alike.</summary>
    public static readonly AnimatorController Dance = OnFeet("Dance", 4,
        (0, Dancing(1)),
        (0.25f, Dancing(0)),
        (0.5f, Dancing(-1)),
        (0.75f, Dancing(0)));

    /// <summary>
    /// Dance calls it with 1, 0, -1 and 0, one second apart. At 1 the body is 7 cm to one side and
    /// 2 cm lower, at 0 it is back in the middle, so it dips at both ends of the sway. Torso is
    /// replaced as a whole, which drops the 2 that Standing gives it.
    /// </summary>
    static Pose Dancing(int side) => Standing with
    {
        Move = new(side * 0.07f, side == 0 ? 0 : -0.02f, 0), Hips = new(0, side * 5, side * 3), Torso = new(0, 0, side * 3),
        Head = new(0, 12),
        LeftArm = new(64, 44, 74, 0), RightArm = new(50, 10, 84, -36),
    };
}
