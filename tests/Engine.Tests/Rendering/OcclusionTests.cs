/*
 * Checks which boxes a view regards as hidden behind occluders. The constructor sets up an eye at
 * a height of 1.7 and two houses; a test may change this scene, then runs a frame so that the view
 * is built from it, and asks Hidden.Covers about a box.
 */
namespace Engine.Tests.Rendering;

public sealed class OcclusionTests : IDisposable
{
    readonly TestWorld world = new();

    /// <summary>Two houses side by side, 10 m before the eye: 12 m wide together, 5 m high, 6 m deep.</summary>
    public OcclusionTests()
    {
        World.Place(new SceneObject("eye") { Transform = { LocalPosition = new(0, 1.7f, 0) }, Components = { new Camera() } });
        World.Place(House(-3));
        World.Place(House(3));
    }

    [Theory]
    [InlineData(0, 2, 30, 2, true)]
    [InlineData(-6, 2, 30, 2, true)]
    [InlineData(0, 2, 300, 20, true)]
    [InlineData(0, 2, 8, 2, false)]
    [InlineData(0, 2, 9, 4, false)]
    [InlineData(0, 18, 30, 4, false)]
    [InlineData(19, 2, 30, 4, false)]
    [InlineData(0, 2.5f, 13, 3, true)]
    public void Only_what_stands_wholly_behind_houses_is_hidden(float x, float y, float z, float size, bool hidden)
    {
        // The houses fill x -6 to 6, y 0 to 5 and z 10 to 16. A box behind their seam at x = 0 is
        // hidden only by both together. The line of sight past the corner at x = 6, z = 10 reaches
        // x = 18 at z = 30, so the box from 17 to 21 sticks out.
        world.Frames();

        Assert.Equal(hidden, RenderWorld.Views[0].Hidden.Covers(Bounds.Around(new(x, y, z), new(size))));
    }

    [Theory]
    [InlineData(25, 30, true)]
    [InlineData(-4, 30, false)]
    public void A_house_beside_the_eye_hides_what_is_behind_it_and_not_the_street(float x, float z, bool hidden)
    {
        // Copied to an array first, as destroying a root changes the list being walked.
        foreach (var root in World.Roots.Where(root => root.Name == "house").ToArray())
            root.DestroyNow();
        // The row fills x 3 to 13 and z -30 to 70, so it runs past the eye on its right and begins
        // behind it.
        World.Place(new SceneObject("row") { Components = { new Occluder { center = new(8, 10, 20),
            size = new(10, 20, 100) } } });
        world.Frames();

        Assert.Equal(hidden, RenderWorld.Views[0].Hidden.Covers(Bounds.Around(new(x, 2, z), new(3))));
    }

    /// <summary>One metre behind the wall, the eye looks along the second house and out of it.</summary>
    [Theory]
    [InlineData(-6, true)]
    [InlineData(6, false)]
    public void A_house_that_is_left_open_for_the_eye_hides_nothing(float x, bool hidden)
    {
        // The plane x = 1 cuts through the second house, which spans 0 to 6. The first ends at 0
        // and still hides what is behind it.
        World.FindByName("eye")!.Find<Camera>()!.Cut = new(new(Vector3.UnitX, -1), default, 0);
        world.Frames();

        Assert.Equal(hidden, RenderWorld.Views[0].Hidden.Covers(Bounds.Around(new(x, 2, 30), new(2))));
    }

    public void Dispose() => world.Dispose();

    static SceneObject House(float x) => new("house")
    {
        Transform = { LocalPosition = new(x, 0, 13) },
        Components = { new Occluder { center = new(0, 2.5f, 0), size = new(6, 5, 6) } },
    };
}
