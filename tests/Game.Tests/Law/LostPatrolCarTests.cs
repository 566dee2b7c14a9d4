/*
 * Checks that a crew does not return to a vehicle that is of no use to it, be it upside down or on
 * fire. Both tests man a car, spoil it and then watch the crew for many seconds.
 */
namespace Game.Tests.Law;

public sealed class LostPatrolCarTests : EmergencyTest
{
    [Theory]
    [InlineData("policeCar", EnemyType.Police)]
    [InlineData("ambulance", EnemyType.Rescuer)]
    public void Whoever_has_fallen_out_of_his_car_does_not_climb_back_in_while_it_lies_on_its_roof(string kind, EnemyType crew)
    {
        var car = Put(kind, 20);
        var person = Crew(car, crew);
        car.Transform.SetPose(car.Transform.Position + Vector3.UnitY * 2.5f, car.Transform.Rotation * Maths.Euler(0, 0, 180));
        var falls = 0;
        // Only the change to limp counts, not getting up again. Someone who climbed back in and
        // fell out once more would bring the count to 2.
        person.Find<RagdollHelper>()!.OnRaggdolled += isLimp => falls += isLimp ? 1 : 0;
        Run(30);
        Assert.Equal(1, falls);
        Assert.True(person.FindBelow<FreeWalkAIModule>()!.Enabled, "He stands beside it.");
    }

    [Fact]
    public void An_officer_does_not_drive_on_in_a_car_that_he_has_left_because_it_blazes()
    {
        var car = Put("policeCar", 20);
        Crew(car, EnemyType.Police);
        Run(2);
        // Three quarters of the full health: enough to set it ablaze without taking everything at
        // one blow.
        car.health!.ApplyDamage(car.health.MaxHealth * 0.75f, DamageTypes.Explosion, null);
        RunUntil(() => !car.Driver.Exists(), 12, "an empty car");
        for (var second = 0; second < 20; second++)
        {
            Run(1);
            Assert.False(car.Driver.Exists(), $"He is back in it after {second} seconds.");
        }
    }
}
