/*
 * Checks the lamps by giving commands straight to a vehicle's controller and comparing those that
 * are lit with the expected list, and the tyres by setting a ridden motorbike in motion and
 * listening. Before anybody takes the wheel no lamp may be lit; afterwards the headlamps belong to
 * each expected list.
 */
namespace Game.Tests.Vehicles;

/// <summary>What others see and hear of a driver.</summary>
public sealed class LampTests : DrivingTest
{
    /// <summary>In both forms, and on two wheels.</summary>
    [Theory]
    [InlineData("Vehicles/saloon")]
    [InlineData("PlainVehicles/saloon")]
    [InlineData("Vehicles/motorbike")]
    public void Lamps_tell_what_the_driver_does(string path)
    {
        var vehicle = Resources.Load<SceneObject>(path)!.Instantiate(new(0, 0.02f, 0), Quaternion.Identity);
        var (lights, controls) = (vehicle.Find<VehicleLights>()!, vehicle.Find<IVehicleController>()!);
        vehicle.Find<CarStopper>()!.Enabled = false;
        Run(0.1f);
        Assert.DoesNotContain(lights.All, lamp => lamp.Enabled);

        TakeTheWheel(vehicle);
        // The player's own controller would give commands as well and mix with those of the test.
        vehicle.Find<IPlayerVehicleController>()!.Enabled = false;
        Drive(0, 0, -1);
        Assert.Equal([lights.headlamps, lights.brake], On());
        Drive(0, -1, 0);
        // A vehicle without a reversing lamp is expected to show its headlamps alone.
        Assert.Equal(lights.reverse.Exists() ? [lights.headlamps, lights.reverse] : [lights.headlamps], On());
        Drive(-1, 0.1f, 0);
        Assert.Equal([lights.headlamps, .. lights.leftIndicators], On());

        IEnumerable<Renderer?> On() => lights.All.Where(lamp => lamp.Enabled);

        void Drive(float steering, float accel, float brake)
        {
            // The command is repeated before each physics step for 0.4 s, so the lamps are read
            // while it still holds.
            for (var time = 0f; time < 0.4f; time += Time.PhysicsStep)
            {
                controls.Move(steering, accel, brake, 0);
                Loop.Frame(Time.PhysicsStep);
            }
        }
    }

    [Fact]
    public void A_motorbikes_tyres_are_heard_while_the_player_rides_it()
    {
        var bike = Vehicle("motorbike");
        var tyres = bike.Find<TyreSounds>()!;
        TakeTheWheel(bike);
        Run(0.5f);
        bike.Find<Body>()!.Velocity = new(0, 0, 12);
        Run(0.1f);
        Assert.True(tyres.roll!.IsPlaying && tyres.roll.volume > 0.1f);
    }
}
