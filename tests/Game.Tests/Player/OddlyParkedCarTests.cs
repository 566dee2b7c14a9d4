/*
 * Parks cars where the usual way to the driver's door is closed or long, and checks that the hero
 * still gets in soon, or does not set out at all if the car lies on its side. Arrive has to run
 * first: it binds the key, lays the street with its navigation surface and places the services for
 * vehicles. Put then adds the car and lets it settle, after which the key is pressed and a limit
 * in seconds rules out detours.
 */
namespace Game.Tests.Player;

public sealed class OddlyParkedCarTests : HeroTest
{
    /// <summary>Behind the wall, too, one can walk, and from there it is not far to the driver's door.</summary>
    [Theory]
    [InlineData("saloon")]
    [InlineData("van")]
    public void Whoever_wants_a_car_whose_door_is_close_to_a_garden_wall_gets_in_without_a_run_around_the_wall(string id)
    {
        // The wall covers x from -2.5 to -1.7 on the side of the driver's door, while he starts on
        // the other side at x = 3. It is 30 m long, so a run around its end would take too long.
        Block(new(-2.1f, 0, 0), new(0.8f, 2, 30), Layers.Climbable);
        var hero = Arrive(new(3, 0.02f, 0));
        Eye.Transform.SetPose(new(6, 2, 0), Maths.Euler(15, -90));
        var car = Put(id, new(0, 0.05f, 0), roll: 0);
        Press(Key.E);
        RunUntil(() => car.Driver == hero.Transform, 8);
    }

    /// <summary>As out in the hills, where no way is known.</summary>
    /// <param name="slope">Degrees.</param>
    [Theory]
    [InlineData(2, 0, 0)]
    [InlineData(1, -3, 24)]
    public void Whoever_has_no_way_around_a_car_gets_in_at_the_passengers_door(float right, float ahead, float slope)
    {
        var hero = Arrive(default);
        // The hill begins at x = 200, far off the street, which ends at 30; so there is no
        // navigation surface under him.
        var hill = Block(new(240, -1, 0), new(80, 1, 60)).Transform;
        hill.Rotation = Maths.Euler(-slope, 0);
        // The block is 1 m thick, measured from its foot, so 1.05 along its own up puts the car 5
        // cm above the slope, tilted like it.
        var car = Put("saloon", hill.Position + hill.Up * 1.05f, roll: 0, pitch: -slope);
        hero.Transform.Position = car.Transform.Position + hill.Right * right + hill.Forward * ahead;
        Eye.Transform.SetPose(hero.Transform.Position + new Vector3(3, 2, 0), Maths.Euler(15, -90));
        Run(1);
        Press(Key.E);
        RunUntil(() => car.Driver == hero.Transform, 9);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Whoever_wants_a_car_that_blocks_an_alley_gets_in_from_his_side_and_does_not_run_around_the_houses(int side)
    {
        // The two houses leave an alley from z = -2.8 to 2.8, and the car stands across it.
        Block(new(0, 0, 12.8f), new(50, 4, 20), Layers.Climbable);
        Block(new(0, 0, -12.8f), new(50, 4, 20), Layers.Climbable);
        var hero = Arrive(new(side * 5, 0.02f, 0));
        // Side turns both place and view, so the camera is behind him and faces the car from
        // either end.
        Eye.Transform.SetPose(new(side * 8, 2, 0), Maths.Euler(15, side * -90));
        var car = Put("saloon", new(0, 0.05f, 0), roll: 0);
        Press(Key.E);
        RunUntil(() => car.Driver == hero.Transform, 8);
    }

    /// <summary>Wide enough for him, but not for a path.</summary>
    [Theory]
    [InlineData(0.6f)]
    [InlineData(0)]
    public void Whoever_stands_between_a_car_and_a_dumpster_slips_out_and_gets_in(float x)
    {
        // The near face of the dumpster is at z = -2.6, only 0.35 m behind his middle.
        Block(new(0, 0, -3.2f), new(2, 1.2f, 1.2f));
        var hero = Arrive(new(x, 0.02f, -2.25f));
        var car = Put("hatchback", new(0, 0.05f, 0), roll: 0);
        Press(Key.E);
        RunUntil(() => car.Driver == hero.Transform, 8);
    }

    /// <summary>The door is up in the air, or below it.</summary>
    [Theory]
    [InlineData("saloon", -90)]
    [InlineData("van", -90)]
    [InlineData("van", 90)]
    public void Nobody_runs_on_the_spot_against_a_car_that_lies_on_its_side(string id, float roll)
    {
        var hero = Arrive(default);
        Put(id, new(0, 1.2f, 4), roll);
        Press(Key.E);
        Run(1);
        // After a second he must not be on his way, neither to a door out of reach nor against the
        // roof or floor of the car.
        Assert.False(Of<PlayerNavigator>(hero).Navigating);
    }

    static SceneObject Arrive(Vector3 at)
    {
        // HeroTest binds no key for vehicles.
        InputMap.Buttons["Vehicle"] = [Key.E];
        World.Place(new SceneObject("Street")
        {
            Layer = Layers.Ground,
            Components = { new BoxCollider { center = new(0, -0.49f, 0), size = new(60, 1, 60) }, new NavigationSurface() },
        });
        World.Place(new SceneObject("Vehicle services") { Components = { new SmartPooler(), new FragmentableObjectCache() } });
        return Meet(at);
    }

    static VehicleComponents Put(string id, Vector3 at, float roll, float pitch = 0)
    {
        var car = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(at, Maths.Euler(pitch, 0, roll));
        // It drops a little and must come to rest before anyone looks for its doors.
        Run(2);
        return car.Find<VehicleComponents>()!;
    }
}
