using static Content.Bosses.Limbs;

namespace Content.People.Winged;

/// <summary>How a hero's wings beat, are held still and are folded.</summary>
static class WingMoves
{
    /// <summary>Degrees up from straight out at which the bones lie, by joint: folded and open.</summary>
    static readonly float[] folded = [-70, 84, -86], open = [18, 12, -10];

    /// <summary>Degrees by which folded wings stand off from the back, so that legs have room behind him.</summary>
    const float StandOff = 9;

    /// <summary>Degrees by which they lie around his sides.</summary>
    const float Wrapped = -24;

    /// <summary>The wings play faster while he flies somewhere; a beat then lasts as long as on the spot.</summary>
    const float Faster = 1.5f;

    [Asset("Animators/Wings")]
    static AnimatorController Controller() => new("Wings")
    {
        floats = ["FlyX", "FlyY", "FlyZ", "FlyUpDown", "GlideY"], ints = ["RandomState"],
        bools = ["UseCar", "Glide", "Fly", "OnGround", "FwdGlide"],
        // Whoever looks at the heroes to choose from sees at once that he has some.
        starts = new() { ["RandomState"] = 1 },
        Layers =
        {
            new("Base Layer")
            {
                States =
                {
                    new("Folded", Moving("Wings folded", 4, loop: true, static t => new(0.02f + 0.015f * Wave(t), Wrapped))),
                    new("Ruffled", Moving("Wings ruffled", 2.2f, loop: false, static t =>
                        new(0.4f * MathF.Pow(MathF.Sin(t * MathF.PI), 2), Wrapped + 5 * Wave(t * 6) * MathF.Sin(t * MathF.PI)))),
                    new("Tucked", Moving("Wings tucked", 1, loop: true, static _ => new(0, Wrapped) { Size = 0.5f })),
                    new("Beating", new Blend("FlyX")
                    {
                        { -1, Beat("Wings aside, left", Faster, 34, 0) },
                        { 0, new Blend("FlyUpDown")
                            {
                                { 0, new Blend("FlyZ")
                                    {
                                        { -1, Beat("Wings back", Faster, 34, 12) }, { 0, Beat("Wings hover", 1, 30, 14) },
                                        { 1, Beat("Wings ahead", Faster, 36, 0) },
                                    } },
                                { 1, Beat("Wings up", Faster, 44, 16) },
                            } },
                        { 1, Beat("Wings aside, right", Faster, 34, 0) },
                    }),
                    new("Held", Moving("Wings held", 3, loop: true, static t => new(1, 9 + Wave(t), 2))),
                    new("Sailing", new Blend("GlideY")
                    {
                        { 0, Moving("Wings brake", 3, loop: true, static t => new(0.9f, 26 + Wave(t), 14)) },
                        { 1, Moving("Wings sail", 3, loop: true, static t => new(1, 9 + Wave(t), 2)) },
                    }),
                },
                Transitions =
                {
                    new("*", "Tucked", "UseCar", 0.4f),
                    new("*", "Sailing", "Glide & !UseCar", 0.3f),
                    new("*", "Held", "Fly & FwdGlide & !Glide & !UseCar", 0.3f),
                    new("*", "Beating", "Fly & !FwdGlide & !Glide & !UseCar", 0.2f),
                    new("Tucked", "Folded", "!UseCar", 0.5f),
                    new("Sailing", "Folded", "!Glide & OnGround", 0.3f),
                    new("Sailing", "Folded", "!Glide", 0.6f),
                    new("Held", "Folded", "!Fly", 0.6f),
                    new("Beating", "Folded", "!Fly & OnGround", 0.4f),
                    new("Beating", "Folded", "!Fly", 0.6f),
                    new("Folded", "Ruffled", "RandomState = 1", 0.3f),
                    new("Ruffled", "Folded", "RandomState = 0", 0.3f),
                },
            },
        },
    };

    /// <summary>Up in the first half, half closed; down in the second one, which pushes.</summary>
    /// <param name="swing">Degrees to either side.</param>
    /// <param name="raise">Degrees by which upright wings also go up and down beside him.</param>
    static PartClip Beat(string name, float seconds, float swing, float raise)
    {
        var clip = Moving(name, seconds, loop: true, t => new(1 - 0.28f * MathF.Max(0, Wave(t)), 6 + swing * Height(t), raise * Height(t))
        {
            Bend = swing * 0.45f * (Height(t - 0.14f) - Height(t)),
        });
        clip.Events.Add(0.5f, nameof(WingsAudio.OnSound));
        return clip;

        static float Height(float t) => -MathF.Cos(t * MathF.Tau);
    }

    static PartClip Moving(string name, float seconds, bool loop, Func<float, WingPose> at) => Flowing(name, seconds, loop,
    [
        .. Enum.GetValues<WingJoint>().SelectMany(joint => Both(Wings.NameOf(joint), t => Bone(joint, at(t)))),
        .. Feather.All.SelectMany((feather, i) => Both(Wings.NameOf(i), t => PartPose.Turned(0, 0,
            Maths.Lerp(feather.Folded, feather.Spread, at(t).Spread) - Lie(feather.Joint, at(t))))),
    ]);

    static (string Part, Func<float, PartPose> At)[] Both(string part, Func<float, PartPose> right) =>
    [
        (part + 'R', right),
        (part + 'L', t => Mirrored(right(t))),
    ];

    static PartPose Mirrored(PartPose pose) => pose with { Turn = new(pose.Turn.X, -pose.Turn.Y, -pose.Turn.Z) };

    static PartPose Bone(WingJoint joint, WingPose wing) => joint == WingJoint.Arm
        ? PartPose.Turned(StandOff * (1 - wing.Spread), wing.Up, Lie(joint, wing) + wing.Raise) with { Size = new(wing.Size) }
        : PartPose.Turned(0, wing.Bend, Lie(joint, wing) - Lie(joint - 1, wing));

    static float Lie(WingJoint joint, WingPose wing) => Maths.Lerp(folded[(int)joint], open[(int)joint], wing.Spread);

    /// <param name="Spread">0 for folded, 1 for open.</param>
    /// <param name="Up">Degrees of the whole wing, away from his chest.</param>
    /// <param name="Raise">Degrees towards his head.</param>
    readonly record struct WingPose(float Spread, float Up = 0, float Raise = 0)
    {
        /// <summary>Degrees by which the outer parts lag behind.</summary>
        public float Bend { get; init; }

        public float Size { get; init; } = 1;
    }
}
