/*
 * Ways to pass the time on one's feet: an ordinary idle with two small scenes, an idle for the
 * hero, and a crouch. The ordinary clips shift between onRight and onLeft, the hero's between
 * upright and proud. Inhaled adds a breath to any of these poses. The two fields must stand above
 * the clips, with onRight first; the other poses are properties, worked out at each reading, and
 * may stand below. The looped clips have no key at 1 and run from their last key back to the
 * first.
 */
namespace Content.Clips;

/// <summary>Standing around.</summary>
static class Idling
{
    /// <summary>
    /// Weight on one leg: the hips shift by 2.6 cm and lean by -4, and the torso leans 5 the other
    /// way to keep the balance.
    /// </summary>
    static readonly Pose onRight = new()
    {
        Move = new(0.026f, -0.004f, 0), Hips = new(0, -4, -4), Torso = new(2, 3, 5), Head = new(0, 2, -1),
        LeftLeg = new(4, 5, 7, 0, 14), RightLeg = new(0, 3, 0, 0, 8),
        LeftArm = new(3, 9, 16, -4), RightArm = new(-2, 9, 14, 0),
    };

    /// <summary>
    /// The head is set anew after mirroring, so the two sides do not look like exact reflections.
    /// </summary>
    static readonly Pose onLeft = onRight.Mirrored() with { Head = new(-1, 4, 1) };

    /// <summary>
    /// The chest rises by 2.5 degrees and the head gives back 1.5 of them, so the gaze hardly
    /// lifts. Shrug is set to 2, not added, so a shrug in the pose would be lost. A caller that
    /// replaces Torso or Head afterwards, as LookAround does, keeps only the breath in the arms.
    /// </summary>
    static Pose Inhaled(Pose pose) => pose with
    {
        Torso = pose.Torso with { Forward = pose.Torso.Forward - 2.5f },
        Head = pose.Head with { Forward = pose.Head.Forward + 1.5f },
        LeftArm = pose.LeftArm with { Out = pose.LeftArm.Out + 1.5f, Shrug = 2 },
        RightArm = pose.RightArm with { Out = pose.RightArm.Out + 1.5f, Shrug = 2 },
    };

    /// <summary>
    /// Two breaths on the right, then one on the left. The weight goes over between 0.42 and 0.55,
    /// about 0.9 seconds, and comes back after 0.86 in about one second.
    /// </summary>
    public static AnimationClip Idle { get; } = new PoseClip("Idle", 7)
    {
        loop = true, ownPace = true,
        Keys = { { 0, onRight }, { 0.14f, Inhaled(onRight) }, { 0.3f, onRight }, { 0.42f, Inhaled(onRight) }, { 0.55f, onLeft },
            { 0.7f, Inhaled(onLeft) }, { 0.86f, onLeft } },
    };

    /// <summary>Looks up and down the street.</summary>
    public static AnimationClip LookAround { get; } = new PoseClip("LookAround", 6)
    {
        Keys =
        {
            { 0, onRight },
            { 0.12f, onRight with { Torso = new(1, -10, 4), Head = new(0, -48, -3) } },
            { 0.34f, Inhaled(onRight) with { Torso = new(0, -12, 4), Head = new(-4, -54, -3) } },
            { 0.52f, onLeft with { Torso = new(2, 12, -4), Head = new(2, 50, 3) } },
            { 0.74f, Inhaled(onLeft) with { Torso = new(1, 14, -4), Head = new(0, 56, 3) } },
            { 1, onRight },
        },
    };

    /// <summary>Scratches the back of the head.</summary>
    public static AnimationClip Wonder { get; } = new PoseClip("Wonder", 4.5f)
    {
        Keys =
        {
            { 0, onLeft },
            { 0.16f, onLeft with { Torso = new(3, -4, -4), Head = new(6, -6, -6), RightArm = new(100, 40, 110, 0, Shrug: 6) } },
            { 0.26f, scratch }, { 0.34f, scratch with { RightArm = new(164, 36, 138, -20, Shrug: 10) } },
            { 0.42f, scratch }, { 0.5f, scratch with { RightArm = new(164, 36, 138, -20, Shrug: 10) } },
            { 0.6f, scratch with { Head = new(0, 16, 6) } },
            { 0.8f, onLeft with { Torso = new(4, 2, -3), Head = new(4, 4, 2), RightArm = new(18, 14, 30) } },
            { 1, onLeft },
        },
    };

    /// <summary>
    /// Wonder switches between this arm and one a few degrees off, twice, which makes the
    /// scratching; torso and head stay still meanwhile.
    /// </summary>
    static Pose scratch => onLeft with { Torso = new(4, -6, -6), Head = new(14, -10, -9),
        RightArm = new(160, 38, 146, -20, Shrug: 10) };

    /// <summary>Stands as if nothing could happen to this city; now and then with the fists on the hips.</summary>
    public static AnimationClip HeroIdle { get; } = new PoseClip("HeroIdle", 14)
    {
        loop = true, ownPace = true,
        Keys =
        {
            { 0, upright }, { 0.1f, Inhaled(upright) }, { 0.2f, upright with { Head = new(-1, 24) } },
            { 0.3f, Inhaled(upright) with { Head = new(-2, 28) } },
            { 0.42f, upright }, { 0.47f, proud }, { 0.57f, Inhaled(proud) with { Head = new(-4, -6) } },
            { 0.68f, proud with { Head = new(-3, -30) } },
            { 0.79f, Inhaled(proud) with { Head = new(-3, -26) } }, { 0.88f, proud }, { 0.94f, upright },
        },
    };

    /// <summary>
    /// Legs are the same on both sides, unlike in the ordinary idle, so the weight rests on both
    /// feet.
    /// </summary>
    static Pose upright => new()
    {
        Hips = new(-2), Torso = new(-3), Head = new(-1), Legs = new(0, 8, 0, 0, 12), Arms = new(-2, 17, 18, -4),
    };

    /// <summary>
    /// Takes hips and legs from upright, so HeroIdle can go over from one to the other, at 0.47 and
    /// again at 0.94, without moving the feet.
    /// </summary>
    static Pose proud => upright with { Torso = new(-6), Head = new(-2), Arms = new(-16, 38, 74, -62, 0, 30) };

    /// <summary>
    /// Only a breath: the hips rise 1 cm and the trunk 2 degrees, and the head gives those 2 back.
    /// </summary>
    public static AnimationClip Crouch { get; } = new PoseClip("Crouch", 4)
    {
        loop = true, ownPace = true,
        Keys = { { 0, low }, { 0.5f, low with { Move = new(0.01f, -0.40f, -0.1f), Torso = new(33), Head = new(-30, 6) } } },
    };

    /// <summary>
    /// The hips sink 0.41 m and go back 0.1 m, while the trunk leans forward to keep the weight
    /// over the feet. The head bends back by 32 of the 47 degrees, so the eyes stay on what lies
    /// ahead.
    /// </summary>
    static Pose low => new()
    {
        Move = new(0, -0.41f, -0.1f), Hips = new(12, 8), Torso = new(35), Head = new(-32),
        LeftLeg = new(50, 9, 76, 0, 12), RightLeg = new(16, 9, 84, -40, 12),
        LeftArm = new(48, 12, 62, -14), RightArm = new(38, 14, 70, -10),
    };
}
