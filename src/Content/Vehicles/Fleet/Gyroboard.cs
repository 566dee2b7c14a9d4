/*
 * Builds a small two-wheeled board that a player or a computer rider can steer. Its visible wheels
 * are part of the deck's mesh, while a single physical wheel in the middle does the rolling. Build
 * makes the board first, because the sound and the common street-vehicle parts are attached to it,
 * and last of all hands the computer's controller to what Complete returns.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Placing;

namespace Content.Vehicles.Fleet;

/// <summary>Two wheels side by side and a shining deck between them.</summary>
static class Gyroboard
{
    const float Radius = 0.12f;

    [Template("Vehicles/gyroboard")]
    static SceneObject Build()
    {
        // Bodywork and details go in as two meshes, and the two materials stand in the same order.
        var deck = new MeshRenderer { mesh = SheetMetal.Painted(Deck(), Details()), materials = [Palette.Ink, Paintwork.Trim] };
        // Starts inactive, as both controllers start disabled: a board standing about does not
        // drive.
        var hub = new SceneObject("Wheel")
        {
            Active = false,
            Components =
            {
                new Wheel { radius = Radius, mass = 6, travel = 0.06f, spring = new() { force = 16000, damper = 1500 }, climbsSteps = true,
                    sidewaysFriction = new() { peakGrip = 1.6f, slidingGrip = 1.4f } },
            },
        }.At(0, Radius + 0.03f, 0);
        var seat = Rider.Place("Sit Point", new(0, Radius + 0.05f, 0));
        var rider = new AIGyroboardController { Enabled = false };
        var board = new SceneObject("gyroboard") { Tag = Tags.Gyroboard, Components = { deck }, Children = { hub, seat } };
        board.AddAll(
            new Body { mass = 14, movesSmoothly = true }, rider, SingleSounds.Rolling(board, "GyroHum"),
            new PlayerGyroboardController { wheel = hub.Find<Wheel>(), motorPower = 38, rotationSpeed = 110, Enabled = false },
            new VehiclePaint { paints = Paintwork.Of(Palette.Ink.Lighter(0.1f), Palette.Violet, Palette.Red, Palette.Chalk),
                painted = [deck] });
        // The three boxes grow in height: the first spans 0.04 to 0.2, about the board itself, the
        // second 0.3 to 1.6 and the third 0.1 to 2, where a rider stands.
        StreetVehicleParts.Complete(board, VehicleType.Gyroboard, Tags.GyroboardCollider, 100, [hub.Find<Wheel>()!],
            Bounds.Around(new(0, 0.12f, 0), new(0.62f, 0.16f, 0.24f)), Bounds.Around(new(0, 0.95f, 0), new(0.5f, 1.3f, 0.4f)),
            Bounds.Around(new(0, 1.05f, 0.04f), new(0.88f, 1.9f, 0.5f)), seat, 0.5f, drag: 0.53f)
            .aiGyroboardController = rider;
        return board;
    }

    /// <summary>
    /// Each half is 0.28 wide and centred at 0.14, so the mirrored halves meet in the middle, with
    /// a slight tilt to each.
    /// </summary>
    static Mesh Deck() => Shapes.Combine(
        Shapes.Block(0.28f, 0.07f, 0.19f, 0.03f).Turned(roll: -4).Moved(0.14f, Radius + 0.02f, 0).OnBothSides(),
        Shapes.Lathe([new(0, 0.045f), new(0.09f, 0.04f), new(0.15f, 0.01f)], 12).Turned(roll: -90).Moved(0.3f, Radius, 0).OnBothSides());

    /// <summary>
    /// The tyres' centres lie one Radius up, so they just touch the ground.
    /// </summary>
    static Mesh Details() => Shapes.Combine(
        Shapes.Pipe(Radius, 0.05f, 0.07f, 18).Turned(roll: 90).Moved(0.31f, Radius, 0).OnBothSides().Tinted(Palette.Rubber),
        Shapes.Block(0.2f, 0.012f, 0.15f, 0.005f).Moved(0.14f, Radius + 0.06f, 0).OnBothSides().Tinted(Palette.Slate),
        Shapes.Block(0.14f, 0.015f, 0.012f, 0.004f).Moved(0.14f, Radius + 0.01f, 0.1f).OnBothSides().Tinted(Palette.Haze.Lighter(0.3f)));
}
