/*
 * Checks how static renderers are merged into blocks: which ones join, how a block follows its
 * members, how its indices are divided and what its corners carry. A test places objects, runs
 * frames through the TestWorld so that the renderer takes them in, and then reads
 * RenderWorld.Statics.Blocks and RenderWorld.Movers. Both are static and so outlive a test
 * instance; xUnit makes a new instance for each test and disposes its world afterwards. Place
 * supplies boxes, Build asks a block for its corners, and Bytes unpacks the numbers joined in
 * their texture coordinates.
 */
namespace Engine.Tests.Rendering;

public sealed class StaticGeometryTests : IDisposable
{
    static readonly Mesh box = Shapes.Box(3, 3, 3);

    readonly TestWorld world = new();

    /// <summary>
    /// Of the four boxes, red and blue share a block whose key has no surface, the textured one
    /// gets a block of its own, and the transparent one goes to the movers: two blocks and one
    /// mover.
    /// </summary>
    [Fact]
    public void Neighbours_in_plain_colours_become_one_piece_that_holds_their_colours()
    {
        Place(Color.Red, 10);
        Place(Color.Blue, 20);
        Place(new Material { texture = new(1, 1) }, 30);
        Place(new Material { blend = BlendMode.Transparent }, 40);
        world.Frames();

        Assert.Equal(2, RenderWorld.Statics.Blocks.Count);
        Assert.Single(RenderWorld.Movers);
        var vertices = Build(RenderWorld.Statics.Blocks.Single(block => block.Key.Surface is null));
        Assert.Equal(box.Positions.Length * 2, vertices.Count);
        Assert.Equal([Color.Red.Packed, Color.Blue.Packed], vertices.Select(vertex => vertex.Color).Distinct());
        // Corners are stored in world space: a box 3 wide at x = 10 begins at 10 - 1.5 = 8.5.
        Assert.Equal(8.5f, vertices.Min(vertex => vertex.Position.X));
    }

    [Fact]
    public void Pieces_follow_what_happens_to_their_members()
    {
        var (first, second) = (Place(Color.Red, 10), Place(Color.Red, 20));
        world.Frames();
        var block = Assert.Single(RenderWorld.Statics.Blocks);
        Build(block);

        first.Object.Active = false;
        Assert.True(block.IsStale);
        Assert.Equal(box.Positions.Length, Build(block).Count);

        // The first box is inactive by now, so a centre at exactly 1000 also proves that it no
        // longer counts towards the bounds.
        second.Transform.Position = new(1000, 0, 0);
        world.Frames(40);
        Assert.Equal(1000, Assert.Single(RenderWorld.Statics.Blocks).Bounds.Center.X);

        // No frame runs before the asserts, so the renderer has to leave its block at once.
        second.isStatic = false;
        Assert.Empty(RenderWorld.Statics.Blocks);
        Assert.Equal([second], RenderWorld.Movers);
    }

    [Fact]
    public void A_merged_block_can_be_drawn_in_pieces_of_neighbours()
    {
        // Placed in turns at both ends of the square.
        for (var i = 0; i < 200; i++)
            Place(Color.Red, i % 2 * 100 + 10 + i * 0.01f);
        world.Frames();
        var block = Assert.Single(RenderWorld.Statics.Blocks);
        var indices = new List<uint>();
        block.Build([], indices);

        var end = 0;
        foreach (var piece in block.Pieces)
        {
            // Pieces must follow one another without gap or overlap, or triangles would be drawn
            // twice or left out.
            Assert.Equal(end, piece.Start);
            end += piece.Count;
        }
        Assert.Equal(indices.Count, end);
        // The boxes at one end span at most 1.98 + 3 = 4.98 along X, so a piece wider than 10 must
        // reach across to the other end. One may do so, where the boxes of one end give way to
        // those of the other.
        Assert.InRange(block.Pieces.ToArray().Count(piece => piece.Bounds.Size.X > 10), 0, 1);
    }

    [Fact]
    public void Triangles_of_a_piece_lie_in_the_order_of_the_sides_they_face()
    {
        for (var i = 0; i < 3; i++)
            Place(Color.Red, i * 2);
        world.Frames();
        List<MeshVertex> vertices = [];
        List<uint> indices = [];
        var block = Assert.Single(RenderWorld.Statics.Blocks);
        block.Build(vertices, indices);

        var piece = Assert.Single(block.Pieces.ToArray());
        var at = piece.Start;
        // This list is the order in which the sides must lie in the index buffer. The position
        // runs on from side to side, so a side out of its place fails on its normals.
        foreach (var (side, outwards) in ((Facing, Vector3)[])[(Facing.Down, -Vector3.UnitY), (Facing.West, -Vector3.UnitX),
            (Facing.South, -Vector3.UnitZ), (Facing.East, Vector3.UnitX), (Facing.North, Vector3.UnitZ), (Facing.Up, Vector3.UnitY)])
        {
            // Three boxes with two triangles a side and three indices a triangle give 18, and 108
            // over the six sides.
            Assert.Equal(3 * 2 * 3, piece.Sides[(int)side]);
            for (var end = at + piece.Sides[(int)side]; at < end; at++)
                Assert.Equal(MeshVertex.Pack(outwards, 0), vertices[(int)indices[at]].NormalAndSheen);
        }
        Assert.Equal(indices.Count, at);
    }

    [Theory]
    [InlineData(5, true)]
    [InlineData(40, false)]
    public void Leaves_of_a_crown_know_how_far_all_of_it_reaches_unless_they_cover_a_house(float width, bool isCrown)
    {
        var crown = Shapes.Box(width, 3, width).Moved(0, 4, 0).Yielding();
        // The small box is given the bounds of the whole crown, so its corners must point to the
        // crown's centre and not to its own.
        foreach (var mesh in (Mesh[])[crown.Within(crown.Bounds), Shapes.Box(1, 1, 1).Moved(2, 5, 0).Yielding().Within(crown.Bounds)])
            World.Place(new SceneObject("leaves")
            {
                Transform = { LocalPosition = new(20, 0, 10), LocalRotation = Maths.Euler(0, 40) },
                Components = { new MeshRenderer { mesh = mesh, isStatic = true } },
            });
        world.Frames();

        foreach (var corner in RenderWorld.Statics.Blocks.SelectMany(Build))
            if (isCrown)
            {
                // The crown's centre (0, 4, 0) lands at (20, 4, 10). A corner stores its way there
                // in tenths, shifted by 12.8 so that negative offsets fit into bytes. Rounding to
                // the nearest tenth errs by at most 0.05 an axis, or 0.087 in distance, which
                // stays below 0.1.
                Assert.InRange(Vector3.Distance(new(20, 4, 10), corner.Position + Bytes(corner.Uv.X) / 10 - new Vector3(12.8f)), 0, 0.1f);
                // Half of 5 by 3 by 5, measured along the crown's own axes: the turn of 40 degrees
                // must not widen it.
                Assert.InRange(Vector3.Distance(new(2.5f, 1.5f, 2.5f), Bytes(corner.Uv.Y) / 10), 0, 0.1f);
            }
            else
                Assert.Equal(0, corner.Uv.Y);
    }

    /// <summary>
    /// Trunk and crown are one mesh here, yet the trunk's corners must also point to (0, 4, 0), the
    /// centre of the crown alone.
    /// </summary>
    [Fact]
    public void A_trunk_makes_way_with_its_crown()
    {
        var crown = Shapes.Box(4, 3, 4).Moved(0, 4, 0).Yielding();
        World.Place(new SceneObject("tree")
        {
            Components =
            {
                new MeshRenderer { mesh = Shapes.Combine(Shapes.Box(0.3f, 3, 0.3f).Standing().Vanishing(), crown), isStatic = true },
            },
        });
        world.Frames();

        Assert.All(RenderWorld.Statics.Blocks.SelectMany(Build), static corner =>
            Assert.InRange(Vector3.Distance(new(0, 4, 0), corner.Position + Bytes(corner.Uv.X) / 10 - new Vector3(12.8f)), 0, 0.1f));
    }

    [Fact]
    public void A_colour_that_changes_leaves_the_merged_corners()
    {
        var lamp = new Material { color = Color.Red };
        Place(lamp, 10);
        Place(Color.Blue, 20);
        world.Frames();
        // Builds once while the lamp is red, so that its old colour is already in the merged
        // corners when it changes.
        Build(RenderWorld.Statics.Blocks[0]);

        lamp.color = Color.Green;
        world.Frames();
        var surfaces = RenderWorld.Statics.Blocks.Select(block => block.Key.Surface);
        Assert.Equal([null, lamp], surfaces.OrderBy(surface => surface is not null));
    }

    /// <summary>
    /// The last two rows move the limit to 220: at 150 the fine level still shows, which it would
    /// not if 100 held for all models.
    /// </summary>
    [Theory]
    [InlineData(20, 100, true, false)]
    [InlineData(300, 100, false, true)]
    [InlineData(150, 220, true, false)]
    [InlineData(300, 220, false, true)]
    public void Of_a_model_with_levels_one_is_shown(float distance, float until, bool fine, bool coarse)
    {
        World.Place(new SceneObject("Camera") { Components = { new Camera() } });
        var (near, far) = (new MeshRenderer { mesh = box, isStatic = true }, new MeshRenderer { mesh = box, isStatic = true });
        var levels = new LodGroup { levels = [new() { until = until, renderers = [near] }, new() { renderers = [far] }] };
        World.Place(new SceneObject("house") { Transform = { LocalPosition = new(0, 0, distance) },
            Components = { near, far, levels } });
        world.Frames();

        // A block's key holds the distance at which its level begins: 0 for the fine one, and the
        // fine one's limit for the coarse one.
        bool Shown(float from) =>
            RenderWorld.Statics.Blocks.Single(block => block.Key.From == from).IsShownBy(RenderWorld.Views[0]);
        Assert.Equal((fine, coarse), (Shown(0), Shown(until)));
        Assert.Equal((fine, coarse), (near.IsVisible, far.IsVisible));
    }

    public void Dispose() => world.Dispose();

    static MeshRenderer Place(Material material, float x)
    {
        var renderer = new MeshRenderer { mesh = box, material = material, isStatic = true };
        World.Place(new SceneObject("box") { Transform = { LocalPosition = new(x, 0, 10) }, Components = { renderer } });
        return renderer;
    }

    /// <summary>
    /// Takes three bytes out of a whole number kept in a float, lowest first. A float holds whole
    /// numbers exactly up to 2^24, so 24 bits survive the trip.
    /// </summary>
    static Vector3 Bytes(float joined) => new((int)joined & 255, (int)joined >> 8 & 255, (int)joined >> 16);

    static List<MeshVertex> Build(StaticBlock block)
    {
        var vertices = new List<MeshVertex>();
        block.Build(vertices, []);
        return vertices;
    }
}
