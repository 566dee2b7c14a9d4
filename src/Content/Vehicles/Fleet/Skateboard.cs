/*
 * Builds three skateboards that differ in name, deck length, handling and paint. Build makes the
 * visible deck, one hidden physical wheel, the rider's seat and the sounds, then passes the board
 * to StreetVehicleParts.Complete and adds the rider and animator to the hub it returns. The
 * animator loads its controller by the path under which Moves is registered, and the clips move
 * the deck by its object name, so these texts must stay equal. Handling, animator handler, audio,
 * stuck manager and rider start disabled, and the wheel object starts inactive, so the board lies
 * still until something switches them on.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet;

/// <summary>A deck, four little wheels, and a flip when it jumps.</summary>
static class Skateboard
{
    /// <summary>
    /// Radius belongs to the four visible rollers. Height is where the deck rides and also the
    /// radius of the physical wheel and the level of the seat, so a change moves the three
    /// together.
    /// </summary>
    const float Radius = 0.03f, Height = 0.1f;

    /// <summary>
    /// No transition here leads to Jump, so it has to be started from outside, by its state name.
    /// From there it runs by itself: Jump ends in Fall, Fall waits until InAir is false, Land plays
    /// out, and Grounded loops again.
    /// </summary>
    [Asset("Animators/Skateboard")]
    static AnimatorController Moves() => new("Skateboard")
    {
        floats = ["Direction"], bools = ["InAir"], triggers = ["Start", "Push"],
        Layers =
        {
            new("Base Layer")
            {
                States =
                {
                    new("Grounded") { length = 1, loop = true }, new("GetOn") { length = 0.3f }, new("Jump", flip),
                    new("Fall") { length = 1, loop = true },
                    new("Land", landing),
                },
                Transitions =
                {
                    new("Grounded", "GetOn", "Start", 0), new("GetOn", "Grounded", "end", 0), new("Jump", "Fall", "end", 0),
                    new("Fall", "Land", "!InAir", 0), new("Land", "Grounded", "end", 0),
                },
            },
        },
    };

    /// <summary>
    /// The handling must be a new object for each board, because Build writes the wheel and the
    /// root bone into it and adds it as a component.
    /// </summary>
    [Template("Vehicles/skateboard")]
    static SceneObject Street() => Build("skateboard", 1, new(), Palette.Red, Palette.Teal, Palette.Yellow, Palette.Violet, Palette.Wood);

    /// <summary>Fast and calm.</summary>
    [Template("Vehicles/longboard")]
    static SceneObject Long() => Build("longboard", 1.32f,
        new()
        {
            maxSpeed = 20, motorPower = 70, minJumpForce = 75, maxJumpForce = 115, maxRotationSpeed = 110,
            rotationFix = new() { rampMinFixSpeed = 40, rampMaxFixSpeed = 100 },
        }, Palette.Orange);

    /// <summary>Light as a feather: for stairs and walls.</summary>
    [Template("Vehicles/trickboard")]
    static SceneObject Trick() => Build("trickboard", 0.92f,
        new() { minJumpForce = 125, maxJumpForce = 190, maxRotationSpeed = 190, jumpRotationSpeed = 160 }, Palette.Lilac);

    /// <param name="length">Of the deck, as a share of the usual one.</param>
    static SceneObject Build(string id, float length, PlayerSkateboardController handling, params Color[] paints)
    {
        // The length stretches this mesh alone, along z: 0.82 m becomes about 1.08 for the
        // longboard and 0.75 for the trickboard. Wheel, seat and collision boxes stay as they are.
        // The two materials follow the order of board and details.
        var deck = new MeshRenderer
        {
            mesh = SheetMetal.Painted(Board(), Details()).Scaled(1, 1, length), materials = [Palette.Wood, Paintwork.Trim],
        };
        // Both clips find their track by the name "Deck". Rename it here and the flip no longer
        // turns anything.
        var shown = new SceneObject("Deck") { Components = { deck } };
        // It stands half its travel above its radius, 0.1 + 0.025, so that it touches the ground
        // with the spring half pressed.
        var hub = new SceneObject("Wheel")
        {
            Active = false,
            Components =
            {
                // One for all four, in the middle and as large as the deck is high.
                new Wheel { radius = Height, mass = 4, travel = 0.05f, spring = new() { force = 18000, damper = 1600 },
                    climbsSteps = true, followsRamps = true, sidewaysFriction = new() { peakGrip = 1.1f, slidingGrip = 0.9f } },
            },
        }.At(0, Height + 0.025f, 0);
        // The seat hangs under Footing and not under Deck, so the rider stays upright while the
        // deck spins below him.
        var seat = Rider.Place("Sit Point", default);
        // Whoever isn't the player rides it as he does a gyroboard.
        var rider = new AIGyroboardController { Enabled = false };
        var (roll, voice) = (SingleSounds.OfMotion("BoardRoll", 30), SingleSounds.Source("BoardJump", 30));
        // The rolling loop starts with its own object, although the SkateboardAudio that gets it
        // as loopSource begins disabled.
        roll.playOnEnable = true;
        var board = new SceneObject(id)
        {
            Tag = Tags.Skateboard, Children = { shown, hub, new SceneObject("Footing") { Children = { seat } }.At(0, Height, 0),
                new SceneObject("Roll") { Components = { roll } }, new SceneObject("Voice") { Components = { voice } } },
        };
        var animator = new SkateboardAnimatorHandler { Enabled = false };
        (handling.wheel, handling.rootBone, handling.Enabled) = (hub.Find<Wheel>(), shown.Transform, false);
        // Root motion is off because the body moves the board; the clips may only turn the deck
        // within it.
        board.AddAll(
            new Body { mass = 6, movesSmoothly = true, maxAngularSpeed = 12 },
            new Animator { controller = Resources.Load<AnimatorController>("Animators/Skateboard"), rootMotion = false }, animator, rider,
            new RampTracker(),
            handling,
            new SkateboardAudio
            {
                loopSource = roll, jumpAudioSource = voice, jumpSound = Resources.Load<AudioClip>("Sounds/Vehicles/BoardJump"),
                landSound = Resources.Load<AudioClip>("Sounds/Vehicles/BoardLand"),
                crashSounds = [Resources.Load<AudioClip>("Sounds/Vehicles/BoardCrash")!],
                Enabled = false,
            },
            new SkateboardStuckManager { Enabled = false },
            new VehiclePaint { paints = Array.ConvertAll(paints, Varnished), painted = [deck] });
        // Complete returns the hub through which the board's parts are found, so the rider and the
        // animator handler can be entered only after it.
        var hubOfAll = StreetVehicleParts.Complete(board, VehicleType.Skateboard, Tags.SkateboardCollider, 80, [hub.Find<Wheel>()!],
            Bounds.Around(new(0, 0.07f, 0), new(0.22f, 0.1f, 0.8f)), Bounds.Around(new(0, 0.95f, 0), new(0.4f, 1.2f, 0.5f)),
            Bounds.Around(new(0, 0.97f, 0.08f), new(0.74f, 1.85f, 0.84f)), seat, 0.45f);
        (hubOfAll.aiGyroboardController, hubOfAll.skateboardAnimatorHandler) = (rider, animator);
        return board;
    }

    /// <summary>Duller than a car: its bent ends would mirror something else than the middle, as if they had another colour.</summary>
    static Material Varnished(Color color) => new() { Name = "Deck", color = color, gloss = 0.1f };

    /// <summary>Once around its long axis, under the rider's feet.</summary>
    static readonly AnimationClip flip = new PartClip("Flip", 0.6f)
    {
        Tracks =
        {
            ["Deck"] = { { 0, PartPose.Rest }, { 0.15f, PartPose.Turned(-24) }, { 0.4f, PartPose.Turned(-8, 0, 140) },
                { 0.7f, PartPose.Turned(0, 0, 290) },
                { 1, PartPose.Rest } },
        },
        Events = { { 0.02f, "OnJump" } },
    };

    /// <summary>
    /// Both keys are the rest pose, so nothing moves. The clip is there for its 0.3 seconds and for
    /// the OnLand event near its start.
    /// </summary>
    static readonly AnimationClip landing = new PartClip("BoardLanding", 0.3f)
    {
        Tracks = { ["Deck"] = { { 0, PartPose.Rest }, { 1, PartPose.Rest } } }, Events = { { 0.05f, "OnLand" } },
    };

    /// <summary>
    /// A sheet bent by a formula: flat in the middle, with both ends curving up and growing narrow.
    /// </summary>
    static Mesh Board() => SheetMetal.Sheet(4, 12, -Vector3.UnitY, (across, along) =>
    {
        var (x, z) = (across - 0.5f, along * 2 - 1);
        // Zero up to 0.68 of the way to a tip, then rising evenly to 1: at 0.84 it is 0.5.
        var end = MathF.Max(0, MathF.Abs(z) - 0.68f) / 0.32f;
        // In the middle the deck is 0.21 wide and 0.086 high; at a tip about 0.066 wide and 0.146
        // high. The factor 0.9 keeps the root above zero, or the tip would shrink to a point. The
        // term x * x lifts the long edges by 0.015.
        return new(x * 0.21f * MathF.Sqrt(1 - end * end * 0.9f), Height - 0.014f + end * 0.06f + x * x * 0.06f, z * 0.41f);
    });

    static Mesh Details()
    {
        // The same sheet again, so that the dark lining follows each bend of the deck.
        var grip = Board();
        return Shapes.Combine(
            grip.Lining(Palette.Ink, 0.012f), Shapes.Block(0.12f, 0.025f, 0.05f, 0.008f).Moved(0, 0.06f, 0.23f).Tinted(Palette.Steel),
            Shapes.Block(0.12f, 0.025f, 0.05f, 0.008f).Moved(0, 0.06f, -0.23f).Tinted(Palette.Steel), Roller(0.23f), Roller(-0.23f));
    }

    /// <summary>
    /// One call gives a pair, mirrored at 0.08 from the middle. The centre is one Radius up, so the
    /// rollers just touch the ground.
    /// </summary>
    static Mesh Roller(float z) =>
        Shapes.Cylinder(Radius, 0.035f, 10).Turned(roll: 90).Moved(0.08f, Radius, z).OnBothSides().Tinted(Palette.Chalk);
}
