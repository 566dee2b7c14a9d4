/*
 * Sets up the corner of the hall where people train. Build first makes the boxers' minds and the
 * bag and ties each to its partner, then places people, bags and furniture in the hall's
 * coordinates. The remaining methods model the furniture around its own origin on the floor, so
 * that Build can put it anywhere.
 */
using Content.Things;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall.Fighters;

/// <summary>Where one gets strong: two bags, weights, and a mat on which two men spar.</summary>
static class TrainingCorner
{
    /// <summary>
    /// Shared by the posts, the beam on top of them and the hooks of the bags. A bag reaches 2.55
    /// down from its hook, which leaves 0.55 above the floor.
    /// </summary>
    const float FrameHeight = 3.1f;

    static readonly Color steel = Palette.Iron;

    /// <summary>
    /// The inner box is 0.01 higher, so its top shows and the outer one is left as a border 0.3
    /// wide. The two who spar stand at 0.06, on the inner one.
    /// </summary>
    static readonly Mesh mat = Shapes.Combine(
        Box(Palette.Blue.Darker(0.3f), 4.4f, 0.05f, 4), Box(Palette.Blue.Darker(0.1f), 3.8f, 0.06f, 3.4f));

    public static SceneObject Build()
    {
        // Each is the other's partner, so both must exist before either can be told.
        var (left, right) = (new Boxer(), new Boxer());
        (left.partner, right.partner) = (right, left);
        // The bag comes before the scene is put together, because the trainee needs the component
        // on it as his partner.
        var (bag, trainee) = (HeavyBag.Build(Palette.Brick),
            new Boxer { shortestBreath = 0.3f, longestBreath = 1.2f, mostBlows = 4 });
        trainee.partner = bag.Find<HeavyBag>();
        // The pair on the mat stand 1.1 apart and face each other. The bags hang 1 to each side of
        // the frame's middle at 9.6, and the trainee stands 0.8 in front of the left one, facing
        // it.
        return new SceneObject("Training")
        {
            Children =
            {
                Flat("Mat", mat).At(7, 0, -10.6f), Boxers.Southpaw().With(left).At(6.45f, 0.06f, -10.6f, yaw: 90),
                Boxers.Rookie().With(right).At(7.55f, 0.06f, -10.6f, yaw: -90),
                Frame().At(9.6f, 0, -14), bag.At(8.6f, FrameHeight, -14),
                HeavyBag.Build(Palette.Slate).At(10.6f, FrameHeight, -14),
                Boxers.Rookie().With(trainee).At(8.6f, 0, -13.2f, yaw: 180),
                Bench().At(10.4f, 0, -10.4f, yaw: -90), Rack().At(12.6f, 0, -8, yaw: 90),
            },
        }.InShade();
    }

    /// <summary>Carries the bags.</summary>
    static SceneObject Frame()
    {
        const float Width = 4;
        var frame = Flat("Frame", Shapes.Combine(
            Box(steel, Width, 0.12f, 0.12f, y: FrameHeight),
            Box(steel, 0.12f, FrameHeight, 0.12f, Width / -2), Box(steel, 0.12f, FrameHeight, 0.12f, Width / 2),
            Box(steel, 0.12f, 0.1f, 1.4f, Width / -2), Box(steel, 0.12f, 0.1f, 1.4f, Width / 2)));
        // Only the posts get colliders here, so that one can walk between them under the beam.
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            frame.With(new BoxCollider
            {
                center = new(Width / 2 * side, FrameHeight / 2, 0), size = new(0.16f, FrameHeight, 0.3f),
            });
        return frame;
    }

    /// <summary>With a barbell on its stand. The head is towards z.</summary>
    static SceneObject Bench() => Solid("Weight bench", Shapes.Combine(
        Box(Palette.Red.Darker(0.2f), 0.42f, 0.1f, 1.5f, y: 0.42f),
        Box(steel, 0.3f, 0.42f, 0.1f, z: -0.5f), Box(steel, 0.3f, 0.42f, 0.1f, z: 0.5f),
        Box(steel, 0.07f, 1.05f, 0.07f, -0.5f, 0, 0.55f), Box(steel, 0.07f, 1.05f, 0.07f, 0.5f, 0, 0.55f),
        Barbell().Moved(0, 1.08f, 0.55f)), new(1, 0.55f, 1.6f));

    static Mesh Barbell()
    {
        // The roll lays the cylinder's axis along the bar. Bar and discs are centred near y = 0,
        // so the bench can lift the whole to 1.08, just clear of its stands, which are 1.05 high.
        var disc = Shapes.Cylinder(0.23f, 0.07f, 14).Turned(roll: 90).Tinted(Palette.Ink);
        var small = Shapes.Cylinder(0.16f, 0.06f, 14).Turned(roll: 90).Tinted(Palette.Yellow.Darker(0.1f));
        return Shapes.Combine(Box(Palette.Steel, 2, 0.035f, 0.035f, y: -0.02f), disc.Moved(-0.75f, 0, 0), disc.Moved(0.75f, 0, 0),
            small.Moved(-0.83f, 0, 0), small.Moved(0.83f, 0, 0));
    }

    static SceneObject Rack()
    {
        // Modelled along x, then turned to lie from front to back, so that seven fit side by side.
        var weight = Shapes.Combine(Shapes.Cylinder(0.08f, 0.09f, 8).Turned(roll: 90).Moved(-0.12f, 0, 0),
            Shapes.Cylinder(0.08f, 0.09f, 8).Turned(roll: 90).Moved(0.12f, 0, 0), Shapes.Box(0.2f, 0.03f, 0.03f)).Turned(yaw: 90);
        // The shelves' tops are at 0.46 and 0.96; weights of radius 0.08 centred at 0.55 and 1.05
        // rest just above them. Seven, 0.29 apart, reach from -0.88 to 0.86, between the uprights
        // at 1.1.
        return Solid("Rack", Shapes.Combine(
            Box(steel, 2.2f, 0.06f, 0.4f, y: 0.4f), Box(steel, 2.2f, 0.06f, 0.4f, y: 0.9f), Box(steel, 0.07f, 1.1f, 0.4f, -1.1f),
            Box(steel, 0.07f, 1.1f, 0.4f, 1.1f), weight.Moved(-0.88f, 0.55f, 0).Row(7, 0.29f).Tinted(Palette.Ink),
            weight.Moved(-0.88f, 1.05f, 0).Row(7, 0.29f).Tinted(Palette.Teal.Darker(0.2f))), new(2.2f, 1.2f, 0.5f));
    }
}
