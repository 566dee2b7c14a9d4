/*
 * Checks what becomes of machines and glass inside a trigger with a DeadTrigger. PlaceBottom sets
 * it as a 30 m cube round the origin, so its top lies at Y 15.
 */
using App.Util;

namespace Game.Tests.Vehicles;

public sealed class DeadTriggerTests : FlightTest
{
    [Theory]
    [InlineData("helicopter", false)]
    [InlineData("saloon", true)]
    public void At_the_bottom_of_the_world_an_aircraft_dies_and_a_car_vanishes_without_its_driver(string id, bool vanishes)
    {
        Board(id, 0.1f);
        PlaceBottom();
        Run(0.2f);

        Assert.Equal(!vanishes, Machine.Find<Health>()!.Dead());
        if (!vanishes)
            return;
        // The pilot must be free of the car before it goes, or he would be destroyed with it as
        // its child.
        Assert.False(Pilot.Parent.Exists());
        RunUntil(() => !Machine.Exists());
        Assert.True(Pilot.Exists());
    }

    /// <summary>However long somebody looks at where it broke.</summary>
    [Fact]
    public void The_splinters_of_a_window_vanish_there_too_and_the_next_window_has_them_all()
    {
        PlaceBottom();
        // Starts at Y 20, above the cube, so the splinters fall into it.
        var glass = Resources.Load<SceneObject>("Vehicles/GlassPieces")!.Instantiate(Vector3.UnitY * 20, Quaternion.Identity)
            .Find<FragmentableObject>()!;
        glass.Initialize(static _ => { });
        glass.Spawn();
        glass.Disintegrate(Vector3.UnitZ);
        RunUntil(() => glass.Object.Children.All(static splinter => !splinter.Active));

        // The second Spawn has to switch the same children on again, which works only if the
        // trigger hid them and destroyed none.
        glass.Spawn();

        Assert.All(glass.Object.Children, static splinter => Assert.True(splinter.Active));
    }

    static void PlaceBottom() => World.Place(new("Bottom")
    {
        Components = { new BoxCollider { size = new(30, 30, 30), isTrigger = true }, new DeadTrigger { destroy = true } },
    });
}
