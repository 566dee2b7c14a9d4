/*
 * Sends a car off its lane towards a target with a wall across the direct way, close to its bumper
 * or further off. The street, car, wall and target are built by hand, and the test passes once the
 * car is within 5 m of the target.
 */
using App.Traffic;

namespace Game.Tests.Traffic;

/// <summary>Off the lanes, on the way to somebody.</summary>
public sealed class DeadEndTests : GameTest
{
    /// <summary>Metres.</summary>
    const float Near = 5;

    /// <param name="ahead">Metres from the car's bumper to a wall across its way.</param>
    [Theory]
    [InlineData(0.8f)]
    [InlineData(15)]
    public void A_car_gets_round_a_wall_be_it_right_before_its_bumper(float ahead)
    {
        Place(new VehiclesManager());
        var car = TestCar.On(Streets.Build([new(0, 0, 0), new(0, 0, 120)]).routes[0], 10);
        var (nose, goal) = (car.Seeker.Place, World.Place(new("Patient") { Transform = { LocalPosition = new(Streets.Lane, 0, 60) } }));
        // The added 0.25 is half the wall's thickness: for 0.8 its centre lies at 1.05 m and its
        // near face at 0.8 m.
        World.Place(new("Wall")
        {
            Transform = { LocalPosition = nose + new Vector3(0, 1, ahead + 0.25f) },
            Components = { new BoxCollider { size = new(7, 3, 0.5f) } },
        });
        car.FindBelow<TargettingVehicleController>(includeInactive: true)!.SetTarget(goal.Transform);
        car.Modes.SetMode(AIVehicleMode.Target);

        RunUntil(() => Vector3.Distance(car.Transform.Position, goal.Transform.Position) < Near);
    }
}
