/*
 * Checks how a NavigationSurface gathers the ground from the colliders and area marks of a scene,
 * and how it keeps the baked mesh in a cache file. Yard builds a floor with a surface on it, Block
 * the things that stand there. Placing the yard is enough to have the mesh, which IsFree and
 * AreaAt then read. CacheFolder is static: the cache tests set it before placing anything, and
 * Dispose clears it again.
 */
namespace Engine.Tests.Navigation;

public sealed class SurfaceTests : IDisposable
{
    const int lawn = 3;

    readonly TestWorld world = new();
    /// <summary>
    /// A name of its own for each test, so that no test finds the cache of another.
    /// </summary>
    readonly string folder = Path.Combine(Path.GetTempPath(), $"ground-{Guid.NewGuid():N}");

    public void Dispose()
    {
        // Static, so it would otherwise send the surfaces of later tests to a folder that is
        // deleted here.
        NavigationSurface.CacheFolder = null;
        world.Dispose();
        // Tests that set no cache folder never create it.
        if (Directory.Exists(folder))
            Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_mesh_is_made_of_what_stands_still()
    {
        // The house alone counts. The car has a Body and can move away, and the sensor is a
        // trigger that one walks through, so the ground under both stays free.
        World.Place(Yard(
            Block("House", new(0, 1, 5), new(6, 2, 2)),
            Block("Car", new(0, 1, -5), new(6, 2, 2), new Body()),
            Block("Sensor", new(8, 1, 0), new(2, 2, 2), trigger: true)));

        Assert.False(IsFree(new(0, 0, 5)));
        Assert.True(IsFree(new(0, 0, -5)));
        Assert.True(IsFree(new(8, 0, 0)));
    }

    [Fact]
    public void Marked_colliders_and_boxes_tell_the_kind_of_ground()
    {
        // Two ways to mark ground: a NavigationArea tells the kind of the collider it sits beside,
        // a NavigationAreaBox that of a space without any collider.
        World.Place(Yard(
            Block("Lawn", new(5, 0, 0), new(6, 0.1f, 6), new NavigationArea { area = lawn }),
            new SceneObject("Pond")
            {
                Transform = { LocalPosition = new(-5, 0, 0) },
                Components = { new NavigationAreaBox { area = NavigationAreas.NotWalkable, size = new(4, 1, 4) } },
            }));

        Assert.Equal(lawn, AreaAt(new(5, 0, 0)));
        Assert.Equal(NavigationAreas.Walkable, AreaAt(new(0, 0, 5)));
        Assert.False(IsFree(new(-5, 0, 0)));
    }

    [Fact]
    public void A_scene_that_loads_in_the_background_has_its_mesh_when_it_takes_over()
    {
        // The house is an object of its own, made in a later step than the yard and not as its
        // child. It must be in the mesh all the same once loading is done.
        SceneLoader.Register("Yard", 0, () => [() => Yard(), () => Block("House", new(0, 1, 5), new(6, 2, 2))]);

        var loading = SceneLoader.LoadAsync("Yard")!;
        world.Until(() => loading.IsDone);

        Assert.False(IsFree(new(0, 0, 5)));
        Assert.True(IsFree(new(0, 0, -5)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(100)]
    [InlineData(5000)]
    public void A_damaged_cache_is_baked_again(int damagedAt)
    {
        NavigationSurface.CacheFolder = folder;
        World.Place(Yard());
        var file = Directory.GetFiles(folder).Single();
        var bytes = File.ReadAllBytes(file);
        var damaged = bytes.ToArray();
        // Flipping all eight bits makes sure that the byte differs. In a file of fewer than 5001
        // bytes, the last case damages the last byte.
        damaged[Math.Min(damagedAt, bytes.Length - 1)] ^= 255;
        File.WriteAllBytes(file, damaged);
        // Clears the world so that the second yard has to begin with the damaged file.
        World.Reset();

        World.Place(Yard());

        Assert.True(IsFree(Vector3.Zero));
        // The file has been mended too, not just passed over, and baking gives the same bytes
        // again.
        Assert.Equal(bytes, File.ReadAllBytes(file));
    }

    [Fact]
    public void A_cached_mesh_is_used_until_the_scene_changes()
    {
        NavigationSurface.CacheFolder = folder;
        World.Place(Yard());
        var file = Directory.GetFiles(folder).Single();
        var longAgo = new DateTime(2020, 1, 1, 0, 0, 0, DateTimeKind.Utc);
        // The old time serves as a mark: reading the file leaves it alone, writing the mesh anew
        // replaces it.
        File.SetLastWriteTimeUtc(file, longAgo);
        World.Reset();

        World.Place(Yard());
        Assert.Equal(longAgo, File.GetLastWriteTimeUtc(file));
        // The cache was not only left untouched but also gave a mesh that can be walked on.
        Assert.Equal(NavigationPathStatus.Complete, SmallWorld.Path(new(-8, 0, 0), new(8, 0, 0)).Status);
        World.Reset();

        World.Place(Yard(Block("House", new(0, 1, 5), new(6, 2, 2))));
        Assert.NotEqual(longAgo, File.GetLastWriteTimeUtc(file));
        Assert.False(IsFree(new(0, 0, 5)));
    }

    static SceneObject Yard(params SceneObject[] things)
    {
        var yard = new SceneObject("Yard")
        {
            Components = { new NavigationSurface(), new BoxCollider { center = new(0, -0.5f, 0), size = new(20, 1, 20) } },
        };
        foreach (var thing in things)
            yard.Children.Add(thing);
        return yard;
    }

    /// <summary>
    /// Makes a block without placing it, so that the caller can hang it into a yard or return it
    /// from a loading step. Being a Body, an area mark or a trigger decides how the surface treats
    /// it.
    /// </summary>
    static SceneObject Block(string name, Vector3 center, Vector3 size, Component? extra = null, bool trigger = false)
    {
        var block = new SceneObject(name)
        {
            Transform = { LocalPosition = center },
            Components = { new BoxCollider { size = size, isTrigger = trigger } },
        };
        if (extra.Exists())
            block.Components.Add(extra);
        return block;
    }

    /// <summary>
    /// The reach of 0.2 m is short, so that ground beside a block or on top of it doesn't count as
    /// ground at the point.
    /// </summary>
    static bool IsFree(Vector3 point) => NavigationMesh.SamplePosition(point, 0.2f, out _);

    /// <summary>
    /// Gives -1 where there is no mesh, which no area that is compared here equals.
    /// </summary>
    static int AreaAt(Vector3 point) => NavigationMesh.SamplePosition(point, 0.5f, out var hit) ? hit.Area : -1;
}
