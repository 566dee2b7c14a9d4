/*
 * Drops crates, rides and a heavy hull into a sea with a dry cellar in it, and checks buoyancy,
 * splashes and drag. The constructor places both volumes by Volume, and the tests make their
 * crates by Drop, which ends in Thing like Volume does. Drop hands back the body, through which a
 * test reads the movement and also moves the crate to another place.
 */
namespace Game.Tests.Waters;

public sealed class WaterTests : GameTest
{
    public WaterTests()
    {
        var effects = Place(new EffectsManager());
        // The cellar spans x 18 to 22 and y -10 to 0, inside a sea that reaches from -40 up to 0.
        // Its points lie in both boxes, so the blocker has to win over the water.
        Volume("Cellar", Tags.UnderwaterBlocker, new(20, -5, 0), new(4, 10, 4));
        Volume("Sea", Tags.Water, new(0, -20, 0), new(100, 40, 100), new Water(), new WaterSplashesDetector
        {
            WaterSplashEffect = Resources.Load<SceneObject>("Effects/Splash")!.Find<GameplayEffect>(),
        });
    }

    [Fact]
    public void Light_things_float_and_calm_down()
    {
        var body = Drop(new(0, 12, 0), mass: 2);
        Run(2);
        // Exactly one effect: the crate splashes when it falls in and not again while it bobs.
        Assert.Single(World.FindAll<GameplayEffect>());
        Run(15);
        Assert.InRange(body.Transform.Position.Y, -1.5f, 1);
        Assert.True(body.Velocity.Length() < 0.2f);
    }

    [Theory]
    [InlineData("bicycle")]
    [InlineData("trickboard")]
    public void A_ride_that_falls_in_splashes(string id)
    {
        Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 10, 0), Quaternion.Identity);
        Run(2);
        Assert.NotEmpty(World.FindAll<GameplayEffect>());
    }

    [Fact]
    public void In_a_cellar_under_the_sea_it_is_dry()
    {
        var body = Drop(new(20, 3, 0), mass: 2);
        Run(2);
        // Below -12 it has fallen through the whole cellar, which ends at -10, without being
        // carried.
        Assert.True(body.Transform.Position.Y < -12);
        Assert.Empty(World.FindAll<GameplayEffect>());
        Assert.True(WaterManager.IsInsideUnderwaterBlocker(new(20, -5, 0)));
        Assert.True(WaterManager.IsInsideWater(new(0, -5, 0)));
        ChangeScene();
        // The same point was wet a moment ago, so WaterManager must not keep the waters of a scene
        // that is gone.
        Assert.False(WaterManager.IsInsideWater(new(0, -5, 0)));
    }

    [Fact]
    public void Behind_a_dry_place_the_water_carries_again()
    {
        var body = Drop(new(0, -2, 0), mass: 2);
        Run(0.5f);
        // It has been in the sea for half a second, so the dry place must take away a lift that
        // already works. After 1.3 seconds it has to be lower, but still inside the cellar.
        body.Transform.Position = new(20, -0.6f, 0);
        Run(1.3f);
        Assert.InRange(body.Transform.Position.Y, -9, -3);
        body.Transform.Position = new(0, -4, 0);
        Run(10);
        // Back in the sea at -4 it has to rise, so the cellar may not switch off the water for
        // good.
        Assert.InRange(body.Transform.Position.Y, -1.5f, 1);
    }

    [Fact]
    public void Vehicles_sink_by_their_own_rules()
    {
        var hull = new CustomWaterUpforce();
        var body = Drop(new(0, 5, 0), mass: 1200, hull);
        Run(6);
        Assert.True(hull.IsUnderWater);
        Assert.Equal(hull.UnderwaterAngularDrag, body.angularDrag);
        // After six seconds it is under the surface but above -20, so the hull goes down slowly.
        Assert.InRange(body.Transform.Position.Y, -20, -0.5f);

        body.Transform.Position = new(0, 30, 0);
        Run(0.2f);
        Assert.False(hull.IsUnderWater);
        // The drag of the water must not stay on the body once it is in the air.
        Assert.Equal(0.05f, body.angularDrag);
    }

    static Body Drop(Vector3 from, float mass, params Component[] more)
    {
        var body = new Body { mass = mass };
        Thing("Crate", Tags.Breakable, from, [body, new BoxCollider(), .. more]);
        return body;
    }

    static void Volume(string name, string tag, Vector3 center, Vector3 size, params Component[] more) =>
        Thing(name, tag, center, [new BoxCollider { isTrigger = true, size = size }, .. more]);

    /// <summary>
    /// The components are added before the object is placed, so they enter the world together.
    /// </summary>
    static void Thing(string name, string tag, Vector3 at, Component[] components)
    {
        var thing = new SceneObject(name) { Tag = tag, Transform = { LocalPosition = at } };
        foreach (var component in components)
            thing.Components.Add(component);
        World.Place(thing);
    }
}
