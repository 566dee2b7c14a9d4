using Content.City.Props.Grounds;
using Content.Things;
using Game.Tests.Player;

namespace Game.Tests.City.Props;

public sealed class SolidThingsTests : HeroTest
{
    /// <summary>Each stands so that the middle of the part in question is three metres before him.</summary>
    [Theory]
    [InlineData("City/Props/Hangar", -9.8f, 14, 0)]
    [InlineData("City/Props/BusStop", 0, 4.95f, -90)]
    [InlineData("Casino", -8, 30.4f, 90)]
    public void Nobody_runs_through_hangar_doors_the_sides_of_bus_stops_or_pillars(string name, float x, float z, float yaw)
    {
        World.Place((name == "Casino" ? CasinoHouse.Build() : Resources.Load<SceneObject>(name)!.Copy()).At(x, 0, z, yaw));
        var hero = Meet();
        Hands.Hold(Key.W);
        for (var time = 0f; time < 3; time += Picture)
        {
            Run(Picture);
            Assert.True(Vector3.Distance(hero.Transform.Position, new(0, 0, 3)) > 0.25f, "He runs through it.");
        }
    }
}
