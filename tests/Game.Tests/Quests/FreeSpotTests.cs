/*
 * Checks that the three searches of FreeSpot, near, before and around something, give a place
 * clear of a thin lamp post yet not far from it.
 */
using App.Quests;
using Game.Tests.Ai;

namespace Game.Tests.Quests;

public sealed class FreeSpotTests : StreetLifeTest
{
    [Fact]
    public void A_vehicle_that_an_errand_brings_stands_beside_a_lamp_and_not_in_it()
    {
        var lamp = World.Place(new SceneObject("Lamp")
        {
            Transform = { LocalPosition = new(20, 0, 20) },
            Components = { new BoxCollider { center = new(0, 2, 0), size = new(0.2f, 4, 0.2f) } },
        }).Transform;
        Assert.InRange(Vector3.Distance(lamp.Position, FreeSpot.Near(lamp)), 2.5f, 5);
        // The hero is put 5 m behind the lamp in his own direction, so it stands straight before
        // him.
        Hero.Transform.Position = lamp.Position - Hero.Transform.Forward * 5;
        Assert.InRange(Vector3.Distance(lamp.Position, FreeSpot.Before(Hero.Transform)), 2.5f, 10);
        Assert.InRange(Vector3.Distance(lamp.Position, FreeSpot.Around(Hero.Transform)), 6, 20);
    }
}
