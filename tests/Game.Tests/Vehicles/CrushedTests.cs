/*
 * Rolls a tank over parked vehicles and checks what they are still good for. Each test parks its
 * victim 12 m ahead; RollAhead then puts the hero into a tank and holds W for the given seconds.
 */
namespace Game.Tests.Vehicles;

/// <summary>What a tank has rolled over.</summary>
public sealed class CrushedTests : YardTest
{
    [Theory]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    [InlineData("trickboard")]
    public void Nobody_mounts_it_any_more_from_whichever_side(string id)
    {
        var ride = Put(id, new(0.9f, 0, 12), yaw: 90);
        RollAhead(5);
        // Gets the hero out of the tank, so that the presses below concern the ride.
        Press(Key.E);
        Run(3);
        // Six places on a circle of one metre, 60 degrees apart.
        for (var side = 0; side < 360; side += 60)
        {
            Hero.Transform.Position = ride.Transform.Position with { Y = 0.1f } + Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, side));
            Run(0.3f);
            Press(Key.E);
            Run(1);
            Assert.False(ride.Driver.Exists());
        }
    }

    [Fact]
    public void A_car_still_blows_up_with_a_bang()
    {
        var car = Put("saloon", new(0, 0, 12), yaw: 90);
        RollAhead(6);
        // Squashed but not dead: the bang has to come from the damage below, not from the tank.
        Assert.True(car.health!.IsSquashed && !car.health.Dead());

        car.health.ApplyDamage(car.health.MaxHealth, DamageTypes.Explosion, null);

        RunUntil(() => World.FindAll<ParticleSystem>().Exists(one => one.Object.Name == "Fire ball"
            && Vector3.Distance(one.Transform.Position, car.Transform.Position) < 3), 1);
    }

    void RollAhead(float seconds)
    {
        Take(Put("tank"));
        Run(0.5f);
        Hands.Hold(Key.W);
        Run(seconds);
        Hands.Release(Key.W);
    }
}
