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
        World.Place(new("Bottom")
        {
            Components = { new BoxCollider { size = new(30, 30, 30), isTrigger = true }, new DeadTrigger { destroy = true } },
        });
        Run(0.2f);

        Assert.Equal(!vanishes, Machine.Find<Health>()!.Dead());
        if (!vanishes)
            return;
        Assert.False(Pilot.Parent.Exists());
        RunUntil(() => !Machine.Exists());
        Assert.True(Pilot.Exists());
    }
}
