/*
 * Checks that a traffic car which is taken away and lent again carries nothing over from its last
 * drive. For each fate a car is spawned, driven for a second, put into some state and removed; the
 * next spawn of that kind must return the same car, and it must get going. The fates run one after
 * the other in one world, so each car is destroyed at the end.
 */
using App.Traffic;
using Game.Tests.Law;

namespace Game.Tests.Traffic;

public sealed class NextDriveTests : EmergencyTest
{
    /// <summary>What happens to a car of the traffic before it leaves, and the vehicle.</summary>
    static readonly (string Fate, string Kind, Action<VehicleComponents> End)[] fates =
    [
        ("a drive", "saloon", static _ => { }),
        ("a long wait", "saloon", static car => Block(car, 9)),
        ("a way around", "saloon", static car => car.FindBelow<AIVehicleModesHandler>()!.SetMode(AIVehicleMode.Target)),
        ("a hard brake", "saloon", static car => car.FindBelow<SkidBrake>()!.ForceBrake(20)),
        ("a paralysis", "saloon", static car => car.Find<IParalyzable>()!.Paralyze(60)),
        ("a manoeuvre", "ambulance", static car => car.FindBelow<AIVehicleModesHandler>()!.SetMode(AIVehicleMode.Manual)),
        ("a ride", "motorbike", static _ => { }),
        ("a driver who was only getting in", "taxi", static car =>
        {
            // The driver holds a reservation at the door but no longer counts as the driver, as
            // when he is caught halfway in.
            car.doorReservator!.Reserve(car.Driver!);
            car.Driver = null;
        }),
    ];

    [Fact]
    public void Whatever_a_car_was_doing_when_it_left_it_drives_on_with_its_next_driver()
    {
        var spawner = World.Find<VehicleSpawner>()!;
        // The stock must be full before it is switched off below, because it stops filling then.
        RunUntil(() => World.Find<VehicleStock>()!.IsFilled);
        // One would park the cars that wait for their next drive, the other make new ones in place of those that the test takes away.
        World.Find<EmptyCarSpawner>()!.Enabled = World.Find<VehicleStock>()!.Enabled = false;
        foreach (var (fate, kind, end) in fates)
        {
            var car = Spawn(kind);
            Run(1);
            end(car);
            Run(0.2f);
            car.Find<DestroyGameObject>()!.Remove();
            Run(0.1f);
            Assert.False(car.Object.ActiveInHierarchy, $"After {fate} it doesn't leave.");

            var again = Spawn(kind);
            // Were it another car, the drive that follows would prove nothing about leftovers.
            Assert.True(again == car, $"After {fate} it isn't used again.");
            // Speed is the proof: a brake, paralysis or mode left over would keep the car from
            // reaching 4 m/s.
            RunUntil(() => car.Speed > 4, 8, $"its next drive after {fate}");
            again.Object.Destroy();
            Run(0.1f);
        }

        VehicleComponents Spawn(string kind)
        {
            var ((place, _), (next, _)) = (Lane.GetPosition(8), Lane.GetPosition(9));
            return spawner.SpawnAIVehicle(Resources.Load<SceneObject>("Vehicles/" + kind)!, place + new Vector3(0, 0.05f, 0),
                Maths.LookRotation(next - place))!
                .Find<VehicleComponents>()!;
        }
    }

    /// <summary>
    /// Holds the car up with a wall 30 m wide, 9 m ahead and turned as the car is. It lets the time
    /// pass itself, so the wall is gone when it returns.
    /// </summary>
    static void Block(VehicleComponents car, float seconds)
    {
        var wall = World.Place(new("Wall")
        {
            Layer = Layers.Impact, Components = { new BoxCollider { center = new(0, 1, 0), size = new(30, 2, 1) } },
            Transform = { LocalPosition = car.Transform.Position + car.Transform.Forward * 9, LocalRotation = car.Transform.Rotation },
        });
        Run(seconds);
        wall.Destroy();
    }
}
