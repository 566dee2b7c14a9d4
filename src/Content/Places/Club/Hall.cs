/*
 * Builds the shell of the club as one tree of scene objects, with the door at the -z end. Build
 * puts the parts in place, while the other methods make them around the origin or at their final
 * spot. A wall is made with its padded side towards -z and then turned so that this side faces the
 * room. Floor leaves a hole that DanceFloor fills with lamps, so both must go by the same
 * FloorWidth, FloorLength and FloorMiddle.
 */
using static Content.Places.Club.ClubPlan;
using static Content.Things.Crafting;
using static Content.Things.Lights;
using static Content.Things.Placing;

namespace Content.Places.Club;

/// <summary>Floor, walls and ceiling, with the dance floor let into the ground.</summary>
static class Hall
{
    /// <summary>
    /// The wall reaches WallDepth outwards from the edge of the room, so it takes no space inside.
    /// DoorWidth counts both leaves: each is 1.2 - 0.02 = 1.18 wide and centred 0.6 from the
    /// middle, which leaves a slit of 2 cm between them.
    /// </summary>
    const float WallDepth = 0.4f, DoorWidth = 2.4f, DoorHeight = 2.8f;

    static readonly Color stone = ClubColors.Plum.Darker(0.2f);

    /// <summary>
    /// The collider is 1 high and centred at -0.5, so its top lies exactly at y = 0, and it reaches
    /// 1 m past the room on each side, further than the walls are deep. The neon hangs 0.2 before
    /// the wall to clear the padding, which stands out by 0.1.
    /// </summary>
    public static SceneObject Build() => new("Hall")
    {
        Layer = Layers.Ground,
        Components = { new BoxCollider { center = new(0, -0.5f, 0), size = new(HalfWidth * 2 + 2, 1, HalfLength * 2 + 2) } },
        Children =
        {
            Floor(), Ceiling(), DanceFloor(), WayIn(),
            Wall(HalfWidth * 2, 13).At(0, 0, HalfLength), Wall(HalfWidth * 2, 13).At(0, 0, -HalfLength, yaw: 180),
            Wall(HalfLength * 2, 12).At(HalfWidth, 0, 0, yaw: 90), Wall(HalfLength * 2, 12).At(-HalfWidth, 0, 0, yaw: -90),
            Door().At(0, 0, -HalfLength),
            Neon.Build("CLUB METEOR", ClubColors.Pink, 6.4f).At(0, 4.3f, -HalfLength + 0.2f, yaw: 180),
        },
    };

    /// <summary>
    /// One lamp a metre, so the plan's width and length have to be whole numbers.
    /// </summary>
    static SceneObject DanceFloor() => LightTiles
        .Build("Dance floor", new FloorTiles { columns = FloorWidth, rows = FloorLength })
        .At(FloorMiddle);

    /// <summary>All around the dance floor, in pieces that lamps can light unevenly.</summary>
    static SceneObject Floor()
    {
        // Dividing by 2f keeps the half metre of an odd size: 9 gives 4.5, where whole numbers
        // would give 4.
        var (left, low, high) = (FloorWidth / 2f, FloorMiddle.Z - FloorLength / 2f, FloorMiddle.Z + FloorLength / 2f);
        // Two strips span the full width before and behind the hole, and two fill its sides. The
        // chrome edges lie 6 mm up so that they don't flicker against the floor.
        return Flat("Floor", Shapes.Combine(
            Piece(-HalfWidth, HalfWidth, -HalfLength, low), Piece(-HalfWidth, HalfWidth, high, HalfLength),
            Piece(-HalfWidth, -left, low, high), Piece(left, HalfWidth, low, high),
            Shapes.Plane(FloorWidth, FloorLength).Moved(0, -0.02f, FloorMiddle.Z).Tinted(Palette.Ink),
            Edge(FloorWidth + 0.16f, 0.08f, 0, low), Edge(FloorWidth + 0.16f, 0.08f, 0, high),
            Edge(0.08f, FloorLength, -left, FloorMiddle.Z), Edge(0.08f, FloorLength, left, FloorMiddle.Z)))
            .Coated(new() { Name = "Polished floor", gloss = 0.5f });
    }

    /// <summary>Lights in the ground lead from the door to where the fun is.</summary>
    static SceneObject WayIn()
    {
        const int Lights = 9;
        const float Step = 0.8f;
        // The row makes a pair, at x = -1.5 and 1.5, and the loop repeats it from 1 m to 7.4 m
        // inside the door.
        var light = Shapes.Plane(0.09f, 0.5f).Moved(-1.5f, 0.01f, -HalfLength + 1).Row(2, 3);
        var way = new MeshBuilder();
        for (var i = 0; i < Lights; i++)
            way.Add(light.Moved(0, 0, i * Step).Tinted(Color.Lerp(ClubColors.Purple, ClubColors.Pink, (float)i / Lights)));
        return Shining("Way in", way.Build("Way in"));
    }

    static Mesh Piece(float left, float right, float low, float high) => Shapes.Plane(right - left, high - low, 10)
        .Moved((left + right) / 2, 0, (low + high) / 2).Tinted(stone);

    static Mesh Edge(float width, float depth, float x, float z) =>
        Shapes.Plane(width, depth).Moved(x, 0.006f, z).Tinted(Palette.Chrome.color);

    static SceneObject Ceiling() => Flat("Ceiling", Shapes.Plane(HalfWidth * 2, HalfLength * 2, 10).Turned(pitch: 180)
        .Tinted(ClubColors.Night)).At(0, Height, 0);

    /// <summary>Padded panels, lit from below, with lines of light between them. The inner side looks towards -z.</summary>
    static SceneObject Wall(float width, int panels)
    {
        var step = width / panels;
        // Panels are 0.12 narrower than their step. With width 26 and 13 panels the step is 2, and
        // the centres run from -12 to 12.
        var panel = Shapes.Block(step - 0.12f, Height - 0.5f, 0.12f, 0.05f).Standing().Moved((step - width) / 2, 0.3f, -0.04f)
            .Graded(ClubColors.Velvet.Lighter(0.1f), ClubColors.Night.Lighter(0.06f));
        var wall = Solid("Wall", Shapes.Combine(
            Box(ClubColors.Night, width, Height, WallDepth, z: WallDepth / 2), Box(Palette.Ink, width, 0.3f, 0.16f, z: -0.02f),
            panel.Row(panels, step)), new(width, Height, WallDepth));
        var collider = wall.Find<BoxCollider>()!;
        // Shifted by 0.15, a collider 0.4 deep around z = 0 reaches from -0.05 to 0.35, so one is
        // stopped just before the wall's face.
        collider.center += new Vector3(0, 0, WallDepth / 2 - 0.05f);
        // The first line stands at the seam after the first panel, hence one line fewer than
        // panels.
        return wall.Unshading().With(Shining("Lines of light",
            Box(Color.White, 0.04f, Height - 0.5f, 0.03f, x: step - width / 2, y: 0.3f, z: -0.02f).Row(panels - 1, step)
                .Graded(ClubColors.Pink, ClubColors.Purple.Darker(0.5f))));
    }

    /// <summary>Looks into the room.</summary>
    static SceneObject Door() => Flat("Door", Shapes.Combine(
        Box(Palette.Gold.Darker(0.2f), DoorWidth + 0.3f, DoorHeight + 0.15f, 0.3f),
        Box(ClubColors.Velvet, DoorWidth / 2 - 0.02f, DoorHeight, 0.36f, x: -DoorWidth / 4),
        Box(ClubColors.Velvet, DoorWidth / 2 - 0.02f, DoorHeight, 0.36f, x: DoorWidth / 4),
        Box(Palette.Gold, 0.06f, 0.7f, 0.46f, x: -0.14f, y: 0.9f), Box(Palette.Gold, 0.06f, 0.7f, 0.46f, x: 0.14f, y: 0.9f)));
}
