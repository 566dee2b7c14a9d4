using App.Traffic;
using Game.Tests.Traffic;

namespace Game.Tests.Ai;

public sealed class CrossingTheRoadTests : StreetLifeTest
{
    /// <summary>Metres from the hero to the middle of the road.</summary>
    const float Middle = 30;

    [Theory]
    [InlineData(16)]
    [InlineData(20)]
    [InlineData(24)]
    [InlineData(28)]
    public void Whoever_is_half_way_across_lets_a_car_pass_that_does_not_brake_and_goes_on(float away)
    {
        Place(new VehiclesManager());
        var car = TestCar.On(Streets.Build([new(Middle, 0, -60), new(Middle, 0, 100)]).routes[0], 20);
        car.Speed = 10;
        car.FindBelow<AICarBoxSensor>()!.Enabled = false;
        var person = Citizen("Civilian", new(Middle - 6, 0, 0));
        var (legs, mind) = (person.FindBelow<NavmeshWalker>()!, person.FindBelow<PastimeAIModule>()!);
        person.Transform.SetPose(new(Middle, 0, car.Transform.Position.Z + away), Maths.Euler(0, 90));
        legs.GoToPosition(mind, person.Transform.Position + Vector3.UnitX * 8, NavmeshWalkerSpeed.Walk);
        // As if he had thought of it himself.
        legs.State = NavmeshWalkerState.RandomWalk;

        for (var time = 0f; person.Transform.Position.X < Middle + 6; time += Time.PhysicsStep)
        {
            Assert.True(time < 12, "He never gets there.");
            Run(Time.PhysicsStep);
            Assert.False(person.Find<RagdollHelper>()!.Ragdolled, "He is run over.");
        }
    }
}
