/*
 * Makes the crab's clips and hands them to Movements.Build together with the hits and special
 * attacks. Clips come in two kinds: Flowing samples a function of time at even steps, Posed takes
 * hand-set keys, and in both the times are shares from 0 to 1, so changing a clip's seconds
 * changes its speed and not its shape. Tracks find their parts by the joint names that
 * Karcinomorph gives. A special attack has two clips, one to prepare and one to act, and each
 * Trembling share lies at or close to the moment of impact in its clip's poses.
 */
using static Content.Bosses.Karcinomorph;
using static Content.Bosses.Limbs;

namespace Content.Bosses;

/// <summary>How the crab moves.</summary>
static class KarcinomorphMoves
{
    /// <summary>Special attacks, as the animator numbers them. Plain blows count from 0.</summary>
    const int ChargeNumber = 10, RoofNumber = 11;

    /// <summary>
    /// HitsAt counts in seconds while the poses count in shares, so the two must be changed
    /// together. The slam is down at share 0.5 of 2.7 seconds, which is 1.35; the sweep hits at
    /// 1.25 of 2.65 seconds, about 0.47, while the small claw is crossing between 0.42 and 0.54.
    /// The place in the list matters as well, since plain blows are numbered from 0: the slam is 0
    /// and the sweep is 1. The roar's 1.4 of 4.4 seconds is about 0.32, just before the body is
    /// fully up at 0.36.
    /// </summary>
    [Asset("Animators/Karcinomorph")]
    static AnimatorController Controller() =>
        Movements.Build("Karcinomorph", Stand(), Walk("Crab walk", 0.9f, 26, 0), Roar(), roarsAt: 1.4f, Die(),
        [new(Slam(), HitsAt: 1.35f, Hits.Blow(damage: (66, 94))), new(Sweep(), HitsAt: 1.25f, Hits.Blow(damage: (54, 78)))],
        new Movements.Special("Charge", "Charge", ChargeNumber, Scrape(), Walk("Crab charge", 0.36f, 34, 12), Charge),
        new Movements.Special("Roof", "Magic", RoofNumber, Dig(), Hurl(), () => Missiles.AtUnreachable(RoofNumber, "Rubble", 1)));

    /// <summary>
    /// Id has to be the number under which Controller lists the same special, or behaviour and
    /// clips no longer belong together. The running clip takes 0.36 seconds and a charge up to 1.7,
    /// so the clip has to loop, which Walk sees to. The forced check starts from a distance of 16,
    /// well beyond the 9 that the ordinary conditions ask for, and therefore leaves out somebody
    /// who attacks from nearby.
    /// </summary>
    static BossChargeBehaviuor Charge() => new()
    {
        Id = ChargeNumber, MaxChargeTime = 1.7f, ChargeVelocityForce = 24, ChargeYvelocity = 2, ChargeHitType = Hits.Rush(damage: (39, 55)),
        WaitAfterDelay = 2.2f,
        AttackConditions = new()
        {
            Name = "Charge", conditions =
            [
                new NavmeshableCondition(), new DistanceCondition { mode = DistanceComparsion.HigherOrEqual, Distance = 9 },
                new DistanceCondition { Distance = 45 },
                new CooldownCondition { CooldownTime = 8 },
            ],
        },
        // Somebody who shoots from afar is run down at once.
        ForceCheckWhen = new() { Name = "Charge now",
            conditions = [new BeingAttackedCondition(), new DistanceCondition { mode = DistanceComparsion.HigherOrEqual, Distance = 16 }] },
    };

    /// <summary>
    /// Time is multiplied by whole numbers only, so a part stands at 1 as it stood at 0 and the
    /// loop closes without a jerk; t * 1.5 would make it jump. The pincers swing around a half-open
    /// pose and do not close beyond 0: the right one moves between -26 and -2 degrees, the left one
    /// between -20 and 0 and twice as often. The shifts keep the parts from moving in unison.
    /// </summary>
    static PartClip Stand() => Flowing("Crab stand", 2.4f, loop: true,
    [
        ("CrabBody", static t => Shift(0.09f * Wave(t), 1.5f * Wave(t, 0.2f))), ("CrabEyeL", static t => Turn(0, 0, 8 * Wave(t))),
        ("CrabEyeR", static t => Turn(0, 0, 8 * Wave(t, 0.3f))),
        ("CrabPincerR", static t => Turn(-14 + 12 * Wave(t))), ("CrabPincerL", static t => Turn(-10 + 10 * Wave(t * 2))),
        ("CrabTower", static t => Turn(0, 0, 1.5f * Wave(t, 0.1f))),
    ]);

    /// <param name="stride">Degrees by which the legs swing.</param>
    /// <param name="lean">Degrees by which the body leans forward.</param>
    static PartClip Walk(string name, float seconds, float stride, float lean)
    {
        // One clip serves both walking and charging; only seconds, stride and lean differ. The
        // claws are raised by twice the lean, more than the body tips forward: in the charge the
        // body leans by 12 degrees and the claws turn back by 24, so they stay up in front. With a
        // lean of 0 only the swaying is left. As in Stand, whole rounds keep the loop smooth.
        var clip = Flowing(name, seconds, loop: true,
        [
            ("CrabBody", t => Shift(0.16f * Wave(t * 2), lean + 2 * Wave(t * 2), 0, 3 * Wave(t))),
            ("CrabTower", static t => Turn(2 * Wave(t * 2, 0.2f), 0, 4 * Wave(t, 0.15f))),
            ("CrabClawR", t => Turn(-lean * 2 + 5 * Wave(t))), ("CrabClawL", t => Turn(-lean * 2 - 5 * Wave(t))),
            ("CrabPincerR", t => Turn(-12 - lean)), ("CrabPincerL", t => Turn(-12 - lean)),
            .. Enumerable.Range(0, 6).Select(i =>
            {
                // Left and right in turn. Each leg steps half a round after those beside and across from it.
                var (side, shift) = (i % 2 * 2 - 1, (i / 2 + i % 2) % 2 * 0.5f);
                // Numbers 0, 3 and 4 get shift 0 and the others 0.5, so front left, middle right
                // and back left step together, then the other three. The lift runs a quarter round
                // ahead of the swing: it is highest, at 22 degrees, as the leg passes its middle,
                // and Max keeps it at 0 for the half round in which the leg swings back on the
                // ground. The cast is needed because Select cannot infer a type for a bare lambda
                // inside a tuple.
                return (LegName(i / 2, side),
                    (Func<float, PartPose>)(t => Turn(0, side * stride * Wave(t, shift),
                        side * 22 * MathF.Max(0, Wave(t, shift + 0.25f)))));
            }),
        ]);
        // At 0.25 the lift of the legs with shift 0 has just come back to 0: they touch the
        // ground.
        clip.Events.Add(0.25f, "PlayStepSound");
        // Only one of the two steps shakes the ground, and at 0.05 far less than the 0.3 of a
        // slam. The charge has it too, every 0.36 seconds instead of every 0.9.
        clip.Events.Add(0.25f, "Tremble", 0.05f);
        // Half a round later the three legs with shift 0.5 come down. If the shifts in the leg
        // tracks change, these moments have to follow.
        clip.Events.Add(0.75f, "PlayStepSound");
        return clip;
    }

    /// <summary>Up on its hind legs, claws apart.</summary>
    static PartClip Roar() => Trembling(Posed("Crab roar", 4.4f,
        ("CrabBody", [(0, Turn(0)), (0.2f, Shift(-0.5f, 10)), (0.36f, Shift(1, -26)), (0.8f, Shift(0.95f, -23)), (1, Turn(0))]),
        ("CrabArmR", [(0, Turn(0)), (0.2f, Turn(12, -20)), (0.38f, Turn(-55, 38)), (0.8f, Turn(-50, 42)), (1, Turn(0))]),
        ("CrabArmL", [(0, Turn(0)), (0.2f, Turn(12, 20)), (0.38f, Turn(-55, -38)), (0.8f, Turn(-50, -42)), (1, Turn(0))]),
        ("CrabPincerR", Snapping), ("CrabPincerL", Snapping)), 0.34f, 0.25f);

    /// <summary>
    /// Three snaps, which open to 38 degrees and shut again between 0.36 and 0.8, the time for
    /// which Roar keeps the body up. Both pincers use this one array and so snap together. It
    /// starts and ends at rest like the roar's other tracks.
    /// </summary>
    static readonly (float, PartPose)[] Snapping =
        [(0, Turn(0)), (0.36f, Turn(-38)), (0.44f, Turn(0)), (0.52f, Turn(-38)), (0.6f, Turn(0)), (0.68f, Turn(-38)), (0.8f, Turn(0)),
            (1, Turn(0))];

    /// <summary>The big claw goes up, waits until whoever gets up there could walk off, and comes down.</summary>
    static PartClip Slam() => Trembling(Posed("Crab slam", 2.7f,
        ("CrabBody", [(0, Turn(0)), (0.3f, Shift(0.35f, -14, 0, 7)), (0.44f, Shift(0.4f, -16, 0, 8)), (0.5f, Shift(-0.6f, 17, 0, -5)),
            (0.7f, Shift(-0.6f, 16, 0, -5)), (1, Turn(0))]),
        ("CrabArmR",
            [(0, Turn(0)), (0.3f, Turn(-80, -12)), (0.44f, Turn(-88, -14)), (0.5f, Turn(24, -22)), (0.7f, Turn(24, -22)), (1, Turn(0))]),
        ("CrabClawR", [(0, Turn(0)), (0.3f, Turn(-30)), (0.44f, Turn(-36)), (0.5f, Turn(12)), (0.7f, Turn(12)), (1, Turn(0))]),
        ("CrabPincerR", [(0, Turn(0)), (0.3f, Turn(-40)), (0.48f, Turn(-40)), (0.52f, Turn(0)), (1, Turn(0))])), 0.5f, 0.3f);

    /// <summary>The small claw reaches far out and sweeps across.</summary>
    static PartClip Sweep() => Trembling(Posed("Crab sweep", 2.65f,
        ("CrabBody", [(0, Turn(0)), (0.3f, Shift(0, 0, -32, 4)), (0.42f, Shift(0, 0, -36, 5)), (0.54f, Shift(-0.2f, 4, 42, -5)),
            (0.7f, Shift(-0.2f, 4, 44, -5)), (1, Turn(0))]),
        ("CrabArmL",
            [(0, Turn(0)), (0.3f, Turn(-6, -70)), (0.42f, Turn(-6, -78)), (0.54f, Turn(10, 45)), (0.7f, Turn(10, 48)), (1, Turn(0))]),
        ("CrabPincerL", [(0, Turn(0)), (0.3f, Turn(-42)), (0.5f, Turn(-42)), (0.56f, Turn(0)), (1, Turn(0))])), 0.48f, 0.12f);

    /// <summary>Low on the ground, legs scraping: it is about to come.</summary>
    static PartClip Scrape() => Flowing("Crab scrape", 1.15f, loop: false,
    [
        ("CrabBody", static t => Shift(-0.7f * Maths.SmoothStep(t * 3) + 0.05f * Wave(t * 6), 9 * Maths.SmoothStep(t * 3), 0, 0,
            -0.7f * Maths.SmoothStep(t * 3))),
        ("CrabArmR", static t => Turn(8, -25 * Maths.SmoothStep(t * 3))), ("CrabArmL", static t => Turn(8, 25 * Maths.SmoothStep(t * 3))),
        .. Enumerable.Range(0, 6).Select(static i => (LegName(i / 2, i % 2 * 2 - 1),
            (Func<float, PartPose>)(t => Turn(0, (i % 2 * 2 - 1) * 16 * Wave(t * 4, i * 0.17f))))),
    ]);

    /// <summary>The big claw tears a lump out of the street and lifts it.</summary>
    static PartClip Dig() => Trembling(Posed("Crab digs", 1.5f,
        ("CrabBody", [(0, Turn(0)), (0.3f, Shift(-0.8f, 16, 0, -6)), (0.5f, Shift(-0.8f, 15, 0, -6)), (1, Shift(0.5f, -17, 0, 8))]),
        ("CrabArmR", [(0, Turn(0)), (0.3f, Turn(28, -24)), (0.5f, Turn(30, -22)), (1, Turn(-95, -12))]),
        ("CrabClawR", [(0, Turn(0)), (0.3f, Turn(20)), (0.5f, Turn(14)), (1, Turn(-40))]),
        ("CrabPincerR", [(0, Turn(0)), (0.25f, Turn(-40)), (0.42f, Turn(-12)), (1, Turn(-14))])), 0.32f, 0.2f);

    /// <summary>
    /// Its first poses repeat the last ones of Dig for body, arm, claw and pincer; change one clip
    /// without the other and the crab jumps between them. The arm is thrown forward by share 0.16,
    /// about 0.14 seconds, and the pincer is already wide open at 0.12, so that it lets go before
    /// the arm stops. The long rest of the clip brings the four parts back to 0.
    /// </summary>
    static PartClip Hurl() => Posed("Crab hurls", 0.9f,
        ("CrabBody", [(0, Shift(0.5f, -17, 0, 8)), (0.16f, Shift(-0.2f, 12, 0, -4)), (0.6f, Shift(-0.2f, 10, 0, -3)), (1, Turn(0))]),
        ("CrabArmR", [(0, Turn(-95, -12)), (0.16f, Turn(-8, -16)), (0.6f, Turn(-6, -14)), (1, Turn(0))]),
        ("CrabClawR", [(0, Turn(-40)), (0.16f, Turn(8)), (0.6f, Turn(6)), (1, Turn(0))]),
        ("CrabPincerR", [(0, Turn(-14)), (0.12f, Turn(-42)), (0.7f, Turn(-38)), (1, Turn(0))]));

    /// <summary>It staggers, its legs give way, and the tower slides off its back.</summary>
    static PartClip Die() => Trembling(Posed("Crab death", 4.2f,
    [
        ("CrabBody", [(0, Turn(0)), (0.12f, Shift(0.5f, -18, 10, 10)), (0.26f, Shift(-0.3f, 8, -14, -14)), (0.4f, Shift(0.3f, -12, -6, 8)),
            (0.56f, Shift(-1.9f, 6, -4, -5)), (0.62f, Shift(-1.6f, 3, -4, -3)), (0.68f, Shift(-1.8f, 5, -4, -4)),
            (1, Shift(-1.8f, 5, -4, -4))]),
        ("CrabTower", [(0, Turn(0)), (0.26f, Turn(6, 0, 10)), (0.56f, Turn(-14, 0, -5)), (0.78f, Shift(0.1f, -74, 0, -4, -1.7f)),
            (0.83f, Shift(0.2f, -68, 0, -4, -1.75f)), (0.88f, Shift(0, -76, 0, -4, -1.8f)), (1, Shift(0, -76, 0, -4, -1.8f))]),
        ("CrabArmR", [(0, Turn(0)), (0.26f, Turn(-60, 20)), (0.56f, Turn(-20, 10)), (0.66f, Turn(4, 24)), (1, Turn(4, 26))]),
        ("CrabArmL", [(0, Turn(0)), (0.26f, Turn(-60, -20)), (0.56f, Turn(-20, -10)), (0.66f, Turn(4, -30)), (1, Turn(4, -32))]),
        .. Both("CrabEye", (0, Turn(0)), (0.6f, Turn(0)), (0.8f, Turn(48)), (1, Turn(52))),
        .. Enumerable.Range(0, 6).Select(static i => (LegName(i / 2, i % 2 * 2 - 1), Giving(i % 2 * 2 - 1, i * 0.015f))),
        .. Enumerable.Range(0, 6).Select(static i => (LegName(i / 2, i % 2 * 2 - 1) + "Foot",
            new (float, PartPose)[] { (0, Turn(0)), (0.4f, Turn(0)), (0.6f, Turn(0, 0, (i % 2 * 2 - 1) * 44)),
                (1, Turn(0, 0, (i % 2 * 2 - 1) * (40 + i * 2))) })),
    ]), 0.56f, 0.4f);

    /// <summary>To the side, until the knees are hardly higher than the shell.</summary>
    static (float, PartPose)[] Giving(int side, float late) =>
        [(0, Turn(0)), (0.26f + late, Turn(0, side * 14, side * 12)), (0.4f, Turn(0, 0, side * 6)),
            (0.57f + late, new(new(0, -1.7f, 0), new(0, side * 8, side * 4))), (1, new(new(0, -1.7f, 0), new(0, side * 8, side * 4)))];
}
