/*
 * Builds the walls of a team's passage and, apart from them, the leaf that closes it. Build gives
 * what stands still: lintel, sign, posts, side walls and end wall. Leaf gives the moving part,
 * which TeamCorner hangs beside the gate and its animator slides.
 */
using static Content.Places.RingHall.HallPlan;
using static Content.Things.Crafting;
using static Content.Things.Placing;

namespace Content.Places.RingHall;

/// <summary>
/// A passage in which a team waits for its entrance. Stands like the cells: the front at z 0, looking towards -z.
/// </summary>
static class TeamDoor
{
    const float Opening = TeamPassage, Height = 3, Passage = 4;

    static readonly Color frame = Palette.Slate, wall = Palette.Plaster.Darker(0.4f);

    public static SceneObject Build(int side)
    {
        var color = side < 0 ? Palette.Blue : Palette.Red;
        // What the opening leaves of the door's width: 0.6 on either side.
        const float Post = (TeamDoorWidth - Opening) / 2;
        var door = new SceneObject("Team door")
        {
            Layer = Layers.Ground,
            Children =
            {
                Flat("Lintel", Shapes.Combine(Box(frame, TeamDoorWidth, UpperFloor - Height, 0.3f, y: Height, z: 0.1f),
                    Box(color, Opening, 0.5f, 0.1f, y: Height + 0.2f, z: -0.06f))),
                Boards.Hang(Print.Teams[side < 0 ? 0 : 1], 0.46f).At(0, Height + 0.22f, -0.13f),
                Solid("Passage", Box(wall, Opening, Height, 0.2f), new(Opening, Height, 0.2f)).At(0, 0, Passage),
            },
        };
        foreach (var way in (ReadOnlySpan<int>)[-1, 1])
        {
            // Centred 1.5 from the middle, a post reaches from 1.2 to 1.8. It blocks up to the
            // upper floor, though it is seen only up to the lintel.
            door.Children.Add(Solid("Post", Box(color.Darker(0.2f), Post, Height, 0.4f), new(Post, UpperFloor, 0.4f))
                .At((Opening + Post) / 2 * way, 0, 0.1f));
            // Built along x and turned to run inwards. The extra 0.1 is half the wall's thickness,
            // which keeps the opening clear.
            door.Children.Add(Solid("Passage", Box(wall, Passage, Height, 0.2f), new(Passage, Height, 0.2f))
                .At((Opening / 2 + 0.1f) * way, 0, Passage / 2, yaw: 90));
        }
        return door;
    }

    /// <summary>Closed; it slides aside along its own x.</summary>
    public static SceneObject Leaf(Color color)
    {
        // The bands are thicker than the iron sheet and so stand out on both faces.
        var leaf = Solid("Leaf", Shapes.Combine(
            Box(Palette.Iron, Opening, Height, 0.1f), Box(color, Opening, 0.22f, 0.14f, y: 1.3f),
            Box(Palette.Steel, Opening, 0.1f, 0.16f, y: 0.2f), Box(Palette.Steel, Opening, 0.1f, 0.16f, y: 2.6f),
            Box(Palette.Ink, 0.9f, 0.3f, 0.13f, y: 1.9f)), new(Opening, Height, 0.2f));
        // The animator moves the leaf, so its renderer must not count as static; the kinematic
        // body likewise follows the animation and not forces.
        leaf.Find<MeshRenderer>()!.isStatic = false;
        return leaf.With(new Body { isKinematic = true }).Unshading().At(0, 0, 0.1f);
    }
}
