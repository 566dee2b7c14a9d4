/*
 * Puts a still log and a heavy plank on a hinge into the yard. The plank is a body of its own, so
 * physics alone tips it; its drawn boards come from Plank, its collider from the constants.
 */
using static Content.Things.Placing;

namespace Content.Yard;

/// <summary>A plank over a log, wide enough for the cart. It waits with its near end down.</summary>
static class SeeSaw
{
    /// <summary>
    /// Length must stay 11 boards times 0.6, which is 6.6, or the collider no longer fits the drawn
    /// plank.
    /// </summary>
    const float Width = 2.4f, Length = 6.6f, AxleHeight = 0.5f;

    /// <summary>
    /// The centre of mass lies 0.1 towards -z, and this small surplus brings that end down when
    /// nothing stands on the plank.
    /// </summary>
    public static SceneObject Build() => new SceneObject("See-saw")
    {
        Children =
        {
            Scenery("Log", Shapes.Cylinder(0.38f, Width + 0.5f, 10).Turned(roll: 90).Tinted(Palette.Bark)),
            new SceneObject("Plank")
            {
                Layer = Layers.Ground,
                Transform = { LocalPosition = new(0, AxleHeight, 0) },
                Components =
                {
                    new MeshRenderer { mesh = Plank() },
                    new BoxCollider { size = new(Width, 0.12f, Length) },
                    new Body { mass = 300, centerOfMass = new(0, 0, -0.1f) },
                    new HingeJoint(),
                },
            },
        },
    }.At(-13, 0, -7.3f);

    static Mesh Plank()
    {
        // Boards are 0.58 deep at steps of 0.6, which leaves gaps of 0.02. Board 0 lies at z -3,
        // board 5 over the axle and board 10 at 3; the two ends are orange.
        var boards = new List<Mesh>();
        for (var board = 0; board < 11; board++)
            boards.Add(Shapes.Block(Width, 0.12f, 0.58f, 0.015f).Moved(0, 0, (board - 5) * 0.6f)
                .Tinted(board is 0 or 10 ? Palette.Orange : board % 2 == 0 ? Palette.Wood : Palette.Wood.Darker(0.08f)));
        return Shapes.Combine([.. boards]);
    }
}
