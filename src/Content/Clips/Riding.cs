/*
 * Builds the clips for mounting, riding and leaving things with a saddle, and for standing,
 * skating and jumping on boards. A few base poses are shared, and small factories turn them into
 * pairs of clips that differ in pose or direction. Clips that follow each other meet in the same
 * pose: mounting ends where upright sitting begins, and a landing ends where skating begins. The
 * base poses must stay above the clips, because static initialisers run in the order of the text.
 */
namespace Content.Clips;

/// <summary>On saddles and boards. Where there are handlebars and pedals, hands and feet are led to them.</summary>
static class Riding
{
    /// <summary>From the hips of somebody who stands down to the saddle.</summary>
    public const float HipsDown = -0.1f;

    static readonly Pose upright = new()
    {
        Move = new(0, HipsDown, 0), Hips = new(8), Torso = new(10), Head = new(-10), Legs = new(56, 10, 70), Arms = new(50, 8, 34),
    };

    /// <summary>
    /// Keeps the height and legs of the upright pose, since the saddle is the same. The head goes
    /// back by 40 against 26 + 24 of hips and chest, so he still looks ahead, 10 degrees down.
    /// </summary>
    static readonly Pose bent = upright with { Hips = new(26), Torso = new(24), Head = new(-40), Arms = new(74, 6, 30) };

    /// <summary>Sideways, the left foot ahead.</summary>
    static readonly Pose onBoard = new()
    {
        Move = new(-0.05f, -0.05f, 0), Hips = new(0, 80), Torso = new(14, -32), Head = new(-4, -44), Legs = new(18, 11, 36, 16, 6),
        LeftArm = new(10, 36, 24), RightArm = new(-6, 34, 30),
    };

    /// <summary>
    /// The hips keep their 80 degrees to the right, and chest and head turn back by 28 and 44,
    /// which leaves the eyes 8 degrees off the way. The thighs lean half as far as the knees bend,
    /// 46 for 92, to keep the feet under the hips; change both together.
    /// </summary>
    static readonly Pose crouched = onBoard with
    {
        Move = new(-0.05f, -0.26f, 0), Torso = new(34, -28), Legs = new(46, 14, 92, 38, 6), Arms = new(20, 50, 30),
    };

    /// <summary>
    /// In the air: the hips are 0.1 above standing and the knees are drawn up. A skate jump ends in
    /// this pose and the fall loops from it.
    /// </summary>
    static readonly Pose tucked = onBoard with
    {
        Move = new(-0.05f, 0.1f, 0), Torso = new(24, -30), Legs = new(48, 13, 88, 30), Arms = new(24, 74, 24),
    };

    /// <summary>
    /// Stepping on ends here, the balancing loop starts here, and being pulled off a board departs
    /// from here.
    /// </summary>
    static readonly Pose balancing = new()
    {
        Move = new(0, -0.03f, 0), Hips = new(2), Torso = new(2), Head = new(-2), Legs = new(6, 7, 12), Arms = new(6, 20, 22),
    };

    public static PoseClip GetOn { get; } = Mounting("GetOn", 0.9f, isOn: true);

    public static AnimationClip GetOff { get; } = Mounting("GetOff", 0.9f, isOn: false);

    public static AnimationClip Upright { get; } = Sitting("SitUpright", upright);

    public static AnimationClip Bent { get; } = Sitting("SitBent", bent);

    /// <summary>To whoever pulls at him from the left.</summary>
    public static PoseClip PulledOff { get; } = Pulled("PulledOff", upright);

    public static AnimationClip PulledOffBoard { get; } = Pulled("PulledOffBoard", balancing);

    public static AnimationClip StepOn { get; } = Stepping("StepOnBoard", balancing);

    public static AnimationClip StepOff { get; } = Stepping("StepOffBoard", Stance.Relaxed);

    public static AnimationClip Balance { get; } = new PoseClip("Balance", 3)
    {
        loop = true,
        Keys =
        {
            { 0, balancing }, { 0.3f, balancing with { Hips = new(3, 0, 1.5f), Arms = new(8, 24, 24) } },
            { 0.7f, balancing with { Hips = new(1, 0, -1.5f), Arms = new(4, 17, 20) } },
        },
    };

    /// <summary>Waits for the run-up, then jumps onto the board.</summary>
    public static AnimationClip JumpOn { get; } = new PoseClip("GetOnSkateboard", 0.55f)
    {
        feetFree = true,
        Keys =
        {
            { 0, Stance.Relaxed with { Move = new(0, -0.08f, 0), Torso = new(14), Legs = new(14, 6, 26) } },
            { 0.45f, tucked with { Hips = new(0, 30) } }, { 1, crouched },
        },
    };

    public static PoseClip Skate { get; } = new PoseClip("Skate", 4)
    {
        loop = true, feetFree = true,
        Keys =
        {
            { 0, onBoard }, { 0.3f, onBoard with { Torso = new(18, -35), LeftArm = new(12, 40, 22) } },
            { 0.65f, onBoard with { Torso = new(11, -29), RightArm = new(-4, 40, 26) } },
        },
    };

    /// <summary>The rear foot pushes the ground away.</summary>
    public static PoseClip Push { get; } = new PoseClip("SkatePush", 1)
    {
        feetFree = true,
        Keys =
        {
            { 0, onBoard },
            { 0.25f, onBoard with { Move = new(0.14f, -0.09f, 0.1f), Hips = new(10, 20), Torso = new(20, -6), Head = new(-14, -10),
                LeftLeg = new(36, 4, 52, 26),
                RightLeg = new(34, 2, 20, 0), LeftArm = new(-20, 16, 30), RightArm = new(36, 16, 40) } },
            { 0.6f, onBoard with { Move = new(0.14f, -0.09f, 0.12f), Hips = new(16, 16), Torso = new(20, -4), Head = new(-16, -10),
                LeftLeg = new(38, 4, 48, 26),
                RightLeg = new(-20, 4, 8, -10), LeftArm = new(40, 16, 40), RightArm = new(-26, 16, 30) } }, { 1, onBoard },
        },
    };

    /// <summary>
    /// Goes from the crouch to the tuck, where the fall takes over. The offset curve peaks at 0.12
    /// after 0.24 s and ends at 0.05, not at 0.
    /// </summary>
    public static PoseClip SkateJump { get; } = new PoseClip("SkateJump", 0.6f)
    {
        feetFree = true,
        Keys = { { 0, crouched }, { 0.35f, onBoard with { Move = new(-0.05f, 0.06f, 0), Arms = new(30, 80, 10) } }, { 1, tucked } },
        Curves = { ["SkaterYOffset"] = new() { { 0, 0 }, { 0.4f, 0.12f }, { 1, 0.05f } } },
    };

    public static PoseClip SkateFall { get; } = new PoseClip("SkateFall", 0.9f)
    {
        loop = true, feetFree = true,
        Keys = { { 0, tucked }, { 0.5f, tucked with { Torso = new(20, -20, 5), LeftArm = new(30, 86, 20), RightArm = new(16, 66, 30) } } },
    };

    /// <summary>
    /// Starts from the tuck but 0.15 lower, is deepest after 0.175 s, and ends in the pose that
    /// skating starts with.
    /// </summary>
    public static PoseClip SkateLand { get; } = new PoseClip("SkateLand", 0.5f)
    {
        feetFree = true, Keys = { { 0, tucked with { Move = new(-0.05f, -0.05f, 0) } }, { 0.35f, crouched }, { 1, onBoard } },
    };

    /// <summary>
    /// Getting on and getting off are the same movement with the two ends exchanged.
    /// </summary>
    static PoseClip Mounting(string name, float seconds, bool isOn)
    {
        // Halfway, at 0.45 of 0.9 s, the right leg is spread 56 degrees to clear the saddle while
        // the left one stands nearly straight.
        var over = new Pose
        {
            Move = new(0, -0.04f, 0), Hips = new(20, 0, -10), Torso = new(20), Head = new(-20), LeftLeg = new(4, 4, 10),
            RightLeg = new(40, 56, 70),
            Arms = new(56, 10, 24),
        };
        return new(name, seconds)
        {
            feetFree = true, Keys = { { 0, isOn ? Stance.Relaxed : upright }, { 0.5f, over }, { 1, isOn ? upright : Stance.Relaxed } }
        };
    }

    /// <summary>
    /// The chest and arms give way first; the body leaves its place only after the key at 0.4. The
    /// shift is added to the pose's own, so from the saddle's (0, -0.1, 0) he ends at (-0.5, -0.22,
    /// -0.35), to the left, down and behind.
    /// </summary>
    static PoseClip Pulled(string name, Pose pose) => new(name, 0.55f)
    {
        feetFree = true,
        Keys =
        {
            { 0, pose }, { 0.4f, pose with { Torso = new(4, -30, -20), Head = new(-6, -40), LeftArm = new(60, 50, 40),
                RightArm = new(70, -10, 60) } },
            { 1, pose with { Move = pose.Move + new Vector3(-0.5f, -0.12f, -0.35f), Hips = new(6, -20, -44), Torso = new(16, -20, -20),
                Head = new(-14), Arms = new(84, 30, 40) } },
        },
    };

    /// <summary>
    /// One slow breath in 4 s: the chest leans 1.5 degrees further, 10 to 11.5 when upright, and
    /// the head turns by 6. Only the forward lean of chest and head is carried over, so a pose that
    /// twists or tilts them would lose that at the middle key.
    /// </summary>
    static PoseClip Sitting(string name, Pose pose) => new(name, 4)
    {
        loop = true, feetFree = true,
        Keys = { { 0, pose }, { 0.5f, pose with { Torso = new(pose.Torso.Forward + 1.5f), Head = new(pose.Head.Forward, 6) } } },
    };

    /// <summary>
    /// Starts from relaxed standing whichever way it leads; only the last pose differs. The right
    /// foot is lifted after 0.27 s while the left one carries him.
    /// </summary>
    static PoseClip Stepping(string name, Pose end) => new(name, 0.6f)
    {
        feetFree = true,
        Keys = { { 0, Stance.Relaxed }, { 0.45f, new() { Torso = new(10), Head = new(6), LeftLeg = new(2, 4, 6), RightLeg = new(38, 6, 60),
            Arms = new(10, 26, 20) } }, { 1, end } },
    };
}
