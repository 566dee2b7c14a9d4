/*
 * Checks the zones that make colliders solid only while the camera is near. The constructor places
 * the boxes, the camera and two overlapping zones, then lets time pass so that the zones can take
 * hold of their boxes. Look moves the camera, waits, and Solid tells which colliders are on.
 */
namespace Game.Tests.Distance;

/// <summary>Two zones side by side, and what stands in one of them or in both.</summary>
public sealed class ColliderZoneTests : GameTest
{
    readonly BoxCollider left, first, shared, right, ground;
    readonly SceneObject camera;

    /// <summary>
    /// The zones reach from -7 to 1 and from -1 to 7, so the box at 0 lies in both and those at -4
    /// and 4 in one each. The camera starts 50 metres away, outside both.
    /// </summary>
    public ColliderZoneTests()
    {
        (left, first, shared, right, ground) = (Box(-4), Box(-1), Box(0), Box(4), Box(0));
        // Shares its place with another box but not its layer, and stays solid wherever the camera
        // is.
        ground.Object.Layer = Layers.Ground;
        camera = World.Place(new SceneObject("Camera")
        {
            Tag = Tags.MainCamera, Transform = { LocalPosition = new(0, 0, 50) },
            Components = { new Body { isKinematic = true }, new SphereCollider { isTrigger = true } },
        });
        Zone(-3);
        Zone(3);
        Run(0.3f);
    }

    [Fact]
    public void Things_are_solid_as_long_as_the_camera_is_in_one_of_their_zones()
    {
        Assert.Equal((false, false, false, true), Solid);
        Look(0);
        Assert.Equal((true, true, true, true), Solid);
        Look(5);
        // Only the right zone holds the camera now. The left one must not switch off the shared
        // box as it is left.
        Assert.Equal((false, true, true, true), Solid);
        Look(50);
        Assert.Equal((false, false, false, true), Solid);
    }

    [Fact]
    public void One_that_was_destroyed_takes_no_other_with_it()
    {
        // The zones have met this box already, so switching on the others has to get past one that
        // is gone.
        first.Object.DestroyNow();
        Look(0);
        Assert.Equal((true, true, true, true), Solid);
        Assert.Empty(Log.Errors);
    }

    (bool Left, bool Shared, bool Right, bool Ground) Solid => (left.Enabled, shared.Enabled, right.Enabled, ground.Enabled);

    void Look(float x)
    {
        camera.Transform.Position = new(x, 0, 0);
        // Gives the zones time to notice that the camera has come or gone.
        Run(0.3f);
    }

    static BoxCollider Box(float x)
    {
        var box = new BoxCollider { size = new(0.5f) };
        World.Place(new SceneObject("Box") { Transform = { LocalPosition = new(x, 0, 0) }, Components = { box } });
        return box;
    }

    /// <summary>Eight metres wide.</summary>
    static void Zone(float x) => World.Place(new SceneObject("Zone")
    {
        Layer = Layers.IgnoreRaycast, Transform = { LocalPosition = new(x, 0, 0) },
        Components = { new BoxCollider { isTrigger = true, size = new(8) }, new MasterColliderCuller { Extends = new(8), cache = 10 } },
    });
}
