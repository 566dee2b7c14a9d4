/*
 * Defines the Gravel King's animations and pairs them with his attacks. Controller is the entry:
 * it hands floating, roar, death, the plain clap and five special attacks to Movements.Build, and
 * the result is the animator that GravelKing loads. A special attack has a clip for winding up, a
 * clip for casting and a factory for its behaviour, whose conditions mostly come from When. The
 * clip methods name the joints of GravelKing.Model and describe the right hand, with Mirrored
 * giving the left, except where the hands move differently.
 */
using static Content.Bosses.Limbs;

namespace Content.Bosses;

/// <summary>How the Gravel King moves, and when he casts what.</summary>
static class GravelKingMoves
{
    /// <summary>Metres. Whoever runs farther away is followed, not struck.</summary>
    const float Reach = 70;

    /// <summary>Special attacks, as the animator numbers them. Plain blows count from 0.</summary>
    const int Volley = 10, Mortar = 11, Hole = 12, Mountain = 13, Roof = 14;

    /// <summary>
    /// The number of a special attack is given twice, to the move and to its behaviour, and both
    /// must agree. The pause grows with the weight of the attack: 6 for the volley, 9 for the
    /// mortar, 16 for the hole, 24 for the mountain. The mountain alone has a second set of
    /// conditions, for low health. The roof takes its behaviour ready-made from
    /// Missiles.AtUnreachable instead of using When.
    /// </summary>
    [Asset("Animators/GravelKing")]
    static AnimatorController Controller() =>
        Movements.Build("GravelKing", Float("King floats", 3.4f, 0), Float("King glides", 2, 13), Roar(), roarsAt: 1.2f, Die(),
        [new(Clap(), HitsAt: 1, Hits.Blow(damage: (25, 36)))],
        new("Volley", "Magic", Volley, Raise("King gathers", 1.1f, -95), Push("King hurls", 0.5f), () => new BossMagicBehaviour
        {
            Id = Volley, magicType = MagicType.Projectiles, CastCount = 5, ProjectilesPerCast = 1, FireRate = 0.34f, WaitAfterDelay = 1.2f,
            FireProjectile_Player = Missiles.Named("Stone"),
            FireProjectile_NPC = Missiles.Named("Stone"), AttackConditions = When("Volley", 6, new RaycastCondition(), Farther(7)),
        }),
        new("Mortar", "Magic", Mortar, Raise("King lifts", 1.2f, -150), Push("King throws", 0.6f), () => new BossMagicBehaviour
        {
            Id = Mortar, magicType = MagicType.AcidCannon, CastCount = 3, ProjectilesPerCast = 1, FireRate = 0.6f, WaitAfterDelay = 1.2f,
            FireProjectile_Player = Missiles.Named("Mortar"),
            FireProjectile_NPC = Missiles.Named("Mortar"), AttackConditions = When("Mortar", 9, Farther(12)),
        }),
        new("Hole", "Magic", Hole, Raise("King commands", 1.3f, -60), Press("King presses", 0.8f), () => new BossMagicBehaviour
        {
            Id = Hole, magicType = MagicType.Ability, AbilityId = KingsPowers.Hole,
            abilityActivationPosition = BossAbilityActivationPosition.ClosestNavmeshPoint, FireRate = 0.8f, Spread = 0,
            WaitAfterDelay = 1.5f, AttackConditions = When("Hole", 16, new NavmeshableCondition(), new OnlyPlayerCondition(), Farther(8)),
        }),
        new("Mountain", "Magic", Mountain, Raise("King calls", 1.5f, -170), Press("King brings down", 1), () => new BossMagicBehaviour
        {
            Id = Mountain, magicType = MagicType.Ability, AbilityId = KingsPowers.Mountain, PredictTargetPosition = false, FireRate = 1,
            Spread = 1, WaitAfterDelay = 2.5f,
            AttackConditions = When("Mountain", 24, Farther(10)),
            ForceCheckWhen = new() { Name = "Mountain at last", conditions = [new BossLowHealthCondition()] },
        }),
        new("Roof", "Magic", Roof, Raise("King heaves", 1.2f, -130), Push("King flings", 0.8f),
            () => Missiles.AtUnreachable(Roof, "Boulder", 3)));

    /// <summary>
    /// Puts a cooldown and the common reach before the attack's own conditions. The mortar, with
    /// Farther(12), thus has a pause of 9 and a range from 12 to 70 metres.
    /// </summary>
    static And When(string name, float pause, params AttackConditionBase[] conditions) =>
        new()
        {
            Name = name,
            conditions = [new CooldownCondition { CooldownTime = pause }, new DistanceCondition { Distance = Reach }, .. conditions],
        };

    /// <summary>
    /// A target at exactly this distance counts as far enough.
    /// </summary>
    static DistanceCondition Farther(float than) => new() { mode = DistanceComparsion.HigherOrEqual, Distance = than };

    /// <summary>
    /// Serves both for hovering, with no lean, and for gliding, with 13. The head turns back by 0.7
    /// of the lean, so at 13 it is only about 4 degrees off level. The different offsets passed to
    /// Wave keep body, head and hands out of step.
    /// </summary>
    static PartClip Float(string name, float seconds, float lean) => Flowing(name, seconds, loop: true,
    [
        ("KingBody", t => Shift(0.22f * Wave(t), lean, 0, 2 * Wave(t, 0.2f))),
        ("KingHead", t => Turn(-lean * 0.7f + 2 * Wave(t), 5 * Wave(t, 0.4f))), ("KingCrown", static t => Shift(0.06f * Wave(t * 2))),
        ("KingHandR", static t => Shift(0.25f * Wave(t, 0.25f), 6 * Wave(t))),
        ("KingHandL", static t => Shift(0.25f * Wave(t, 0.6f), 6 * Wave(t, 0.5f))),
    ]);

    /// <summary>
    /// Key times are fractions of the clip: 0.32 of 4.4 seconds is about 1.4 seconds. The crown
    /// ends at 360 degrees rather than 0, since a last key of 0 would spin it back.
    /// </summary>
    static PartClip Roar() => Trembling(Posed("King roar", 4.4f,
        ("KingBody", [(0, Turn(0)), (0.2f, Shift(-0.6f, 14)), (0.32f, Shift(1.1f, -14)), (0.8f, Shift(0.9f, -12)), (1, Turn(0))]),
        ("KingHead", [(0, Turn(0)), (0.2f, Turn(20)), (0.32f, Turn(-22)), (0.8f, Turn(-20)), (1, Turn(0))]),
        ("KingCrown", [(0, Turn(0)), (0.32f, Shift(0.9f, 0, 90)), (0.8f, Shift(0.8f, 0, 320)), (1, Turn(0, 360))]),
        Arms(0.32f, 0.8f, new(1.6f, 1.8f, 0), -70), Arms(0.32f, 0.8f, new(1.6f, 1.8f, 0), -70).Mirrored()), 0.3f, 0.3f);

    /// <summary>Both hands high above his head, and together on whoever stands below.</summary>
    static PartClip Clap() => Trembling(Posed("King clap", 2,
        ("KingBody", [(0, Turn(0)), (0.3f, Shift(0.6f, -12)), (0.44f, Shift(0.7f, -14)), (0.52f, Shift(-0.5f, 20)),
            (0.7f, Shift(-0.5f, 18)), (1, Turn(0))]), Falling(), Falling().Mirrored()), 0.5f, 0.3f);

    /// <summary>
    /// The blow falls between 0.44 and 0.51, which in the two seconds of the clap is 0.88 to 1.02.
    /// Controller sets HitsAt to 1 for it, so a change of timing here concerns that value too. Two
    /// equal keys then hold the hands down until 0.7.
    /// </summary>
    static (string, (float, PartPose)[]) Falling() => ("KingHandR",
        [(0, Turn(0)), (0.3f, new(new(-1.4f, 4.4f, 0.8f), new(-50, 0, 0))), (0.44f, new(new(-1.4f, 4.8f, 0.6f), new(-60, 0, 0))),
            (0.51f, new(new(-1.7f, -2.6f, 2.6f), new(20, 0, 0))), (0.7f, new(new(-1.7f, -2.6f, 2.6f), new(20, 0, 0))), (1, Turn(0))]);

    /// <summary>Everybody sees what is coming.</summary>
    static PartClip Raise(string name, float seconds, float pitch) => Posed(name, seconds,
        ("KingBody", [(0, Turn(0)), (0.7f, Shift(0.5f, -9)), (1, Shift(0.5f, -10))]), Lifted(pitch), Lifted(pitch).Mirrored());

    /// <summary>
    /// Pitch is negative, and the more negative, the higher the hand: -150 lifts it by 4 and then
    /// 4.225. There is no way back to rest, because the casting clip follows from the raised pose.
    /// </summary>
    static (string, (float, PartPose)[]) Lifted(float pitch) =>
        ("KingHandR", [(0, Turn(0)), (0.6f, new(new(-0.4f, 1 - pitch / 50, 0.5f), new(pitch * 0.6f, 0, 0))),
            (1, new(new(-0.5f, 1.1f - pitch / 48, 0.6f), new(pitch * 0.65f, 0, 0)))]);

    /// <summary>
    /// Loops, unlike the raising and pressing clips. The hands take Wave with opposite signs, so
    /// one goes forward while the other draws back.
    /// </summary>
    static PartClip Push(string name, float seconds)
    {
        var clip = Flowing(name, seconds, loop: true,
            ("KingBody", static t => Shift(0.2f, 8 + 4 * Wave(t))), ("KingHandR",
                static t => new(new(-0.8f, 2, 2 + 0.9f * Wave(t)), new(-80, 0, 0))),
                ("KingHandL", static t => new(new(0.8f, 2, 2 - 0.9f * Wave(t)), new(-80, 0, 0))));
        return clip;
    }

    /// <summary>
    /// The body starts in the very pose in which Raise leaves it, so change the two together or he
    /// will jerk between the clips.
    /// </summary>
    static PartClip Press(string name, float seconds) => Trembling(Posed(name, seconds,
        ("KingBody", [(0, Shift(0.5f, -10)), (0.2f, Shift(-0.5f, 16)), (1, Shift(-0.4f, 14))]), Pressing(), Pressing().Mirrored()),
        0.2f, 0.25f);

    /// <summary>
    /// Down within the first fifth, then two equal keys keep the hand there to the end.
    /// </summary>
    static (string, (float, PartPose)[]) Pressing() => ("KingHandR",
        [(0, new(new(-0.4f, 2.4f, 0.6f), new(-60, 0, 0))), (0.2f, new(new(-0.6f, -1.8f, 1.6f), default)),
            (1, new(new(-0.6f, -1.8f, 1.6f), default))]);

    /// <summary>
    /// Reaches the pose at from, sinks back by 5 percent until to, and returns to rest at the end.
    /// For the roar, a rise of 1.8 becomes 1.71.
    /// </summary>
    static (string, (float, PartPose)[]) Arms(float from, float to, Vector3 move, float pitch) =>
        ("KingHandR", [(0, Turn(0)), (from, new(move, new(pitch, 30, 0))), (to, new(move * 0.95f, new(pitch, 34, 0))), (1, Turn(0))]);

    /// <summary>He comes apart from below; last of all the crown falls onto the heap.</summary>
    static PartClip Die() => Trembling(Posed("King death", 4.8f,
        ("KingBody", [(0, Turn(0)), (0.2f, Shift(0.7f, -14, 10)), (0.34f, Shift(0.4f, 8, -12, 6)), (0.5f, Shift(-3.2f, 4, 0, 3)),
            (0.54f, Shift(-3, 4)), (0.6f, Shift(-3.6f, 5)), (1, Shift(-3.7f, 5))]),
        ("KingHead", [(0, Turn(0)), (0.34f, Turn(-26, 20)), (0.5f, Turn(10, -10)), (0.66f, new(new(0.9f, -1.7f, 1.7f), new(70, 20, 40))),
            (1, new(new(1, -1.9f, 1.8f), new(76, 20, 44)))]),
        ("KingCrown", [(0, Turn(0)), (0.34f, Shift(1.2f)), (0.66f, new(new(-0.4f, 2.8f, 1.4f), new(0, 200, 0))),
            (0.8f, new(new(-0.5f, 0.2f, 0.6f), new(20, 420, 0))), (1, new(new(-0.5f, 0.1f, 0.6f), new(14, 430, 10)))]),
        ("KingHandR", [(0, Turn(0)), (0.3f, new(new(-1.4f, 2.2f, 1), new(-90, 0, 0))), (0.48f, new(new(0.6f, -0.2f, 1), new(-40, 0, 30))),
            (0.58f, new(new(0.9f, 0.5f, 1.2f), new(-80, 0, 60))), (1, new(new(0.9f, 0.5f, 1.2f), new(-84, 0, 60)))]),
        ("KingHandL", [(0, Turn(0)), (0.3f, new(new(1.4f, 2.2f, 1), new(-90, 0, 0))), (0.52f, new(new(-0.8f, 0, 0.4f), new(-30, 0, -40))),
            (0.62f, new(new(-1, 0.6f, 0.4f), new(-80, 0, -70))), (1, new(new(-1, 0.6f, 0.4f), new(-82, 0, -70)))])), 0.5f, 0.45f);
}
