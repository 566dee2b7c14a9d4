/*
 * Tests the small map with a scene built in the constructor: a hero, three parking places for
 * tanks, a plane with icons and a map with its own camera. The tests give the map a target or
 * activate tanks, run one picture and then look at the icons and at the cursor on the rim. Taxi
 * target and tanks have separate icons on the same plane.
 */
namespace Game.Tests.Screens;

public sealed class MiniMapTests : GameTest
{
    readonly SceneObject taxi = new("Taxi") { Active = false }, first = new("First"), second = new("Second");
    readonly UiRect cursor = new();
    readonly TankSpawner tanks = new();
    readonly MiniMap map;
    readonly SceneObject hero;

    public MiniMapTests()
    {
        hero = World.Place(new SceneObject("Hero") { Tag = Tags.Player });
        Place(new Camera(), Tags.MainCamera);
        // Three places for two icons, and the middle one lies just within the distance at which
        // tanks are still shown.
        tanks.points = [Park(10), Park(599), Park(20)];
        Place(tanks);
        World.Place(new SceneObject("Plane")
        {
            Transform = { LocalPosition = new(0, -50, 0) },
            Components = { new MapPlane { taxiTargetIcon = taxi, tankIcons = [first, second] } }, Children = { taxi, first, second },
        });
        var eye = new SceneObject("Eye") { Components = { new Camera { orthographic = true, orthographicSize = -100, Enabled = false } } };
        map = new MiniMap
        {
            miniMapCamera = eye.Find<Camera>()!, miniMapViewTransform = eye.Transform, playerIconTemplate = new("You"),
            targetCursor = cursor,
        };
        World.Place(new SceneObject("Map") { Components = { map },
            Children = { eye, new SceneObject("Cursor") { Components = { cursor } } } });
    }

    /// <summary>
    /// The map reaches about 100 to each side, so 90 needs no cursor and 200 does. At 8 the target
    /// is in the picture but hidden by the hero's sign, so the cursor shows anyway. Angles run
    /// against the clock from the top: 270 is right and 90 is left.
    /// </summary>
    [Theory]
    [InlineData(0, 200, true, 0)]
    [InlineData(200, 0, true, 270)]
    [InlineData(-200, 0, true, 90)]
    [InlineData(0, 90, false, 0)]
    [InlineData(8, 0, true, 270)]
    public void The_rim_points_to_a_target_that_lies_outside_or_under_the_heros_own_sign(float x, float z, bool isShown, float turn)
    {
        map.ActivateTargetCursor(new(x, 5, z), TargetCursorType.Taxi);
        Run(Picture);
        Assert.True(taxi.Active);
        // The icon takes x and z from the target but stays at the height of the plane, -50 instead
        // of 5.
        Assert.Equal(new(x, -50, z), taxi.Transform.Position);
        Assert.Equal(isShown, cursor.Object.Active);
        if (isShown)
            Assert.Equal(turn, cursor.Transform.LocalEulerAngles.Z, 0.1f);
        map.DeactivateTargetCursor(isObjective: false);
        Run(Picture);
        Assert.False(taxi.Active || cursor.Object.Active);
    }

    [Fact]
    public void Two_parked_tanks_have_icons_and_a_third_waits_for_a_free_one()
    {
        var (near, late) = (tanks.points[0], tanks.points[2]);
        foreach (var point in tanks.points)
            point.Activate(new());
        Run(Picture);
        Assert.True(first.Active && second.Active);
        // Two steps to the left put the second tank 601 away, up from 599, and its icon goes out.
        hero.Transform.Position = new(-2, 0, 0);
        Run(Picture);
        // The icon that went out is not given to the third tank, although that one is near.
        Assert.False(second.Active);

        near.SetActive(false);
        late.Activate(new());
        Run(Picture);
        // Once the near tank is gone, the third one takes over its icon when it is activated
        // again, and the icon moves from 10 to 20.
        Assert.Equal(20, first.Transform.Position.X);
        Assert.True(first.Active);
    }

    /// <summary>
    /// Sets the position only after the point has been placed in the world.
    /// </summary>
    static RandomVehicleSpawnPoint Park(float x)
    {
        var point = Place(new RandomVehicleSpawnPoint());
        point.Position = new(x, 0, 0);
        return point;
    }
}
