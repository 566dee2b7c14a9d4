/*
 * Surrounds the hero with closely parked cars and checks that area effects still reach both the
 * cars and a person standing among them. The constructor lets the cars settle before the victim
 * arrives, and each test then sets off one effect and watches his health, his fall or the cars.
 * Victim and cars are shared within a test through the two fields.
 */
using App.AI;
using App.Player;
using App.Player.SkeletonEffect;
using App.Weapons;
using Content.Weapons;

namespace Game.Tests.Powers;

/// <summary>Cars stand close together around the hero, and somebody who came last between them.</summary>
public sealed class DenseTrafficTests : TrialTest
{
    readonly List<SceneObject> cars = [];
    readonly SceneObject victim;

    public DenseTrafficTests()
    {
        // Six columns by four rows make 24 cars. The columns leave a lane between -2.4 and 2.4, in
        // which the victim stands.
        foreach (var x in (float[])[-7.2f, -4.8f, -2.4f, 2.4f, 4.8f, 7.2f])
            foreach (var z in (float[])[-7.5f, -2.5f, 2.5f, 7.5f])
                cars.Add(Car(new(x, 0.3f, z)));
        Run(0.5f);
        victim = Opponent(new(0, 0, 2), health: 300);
        Run(0.2f);
    }

    [Fact]
    public void All_cars_turn_to_stone()
    {
        Use("turnToStone", default);
        Run(0.2f);

        Assert.All(cars, static car => Assert.True(car.FindBelow<TurnableToStone>().Exists()));
    }

    [Theory]
    [InlineData("toxicCloud")]
    [InlineData("shockWave")]
    public void Powers_find_him(string id)
    {
        Use(id, default);

        RunUntil(() => HealthOf(victim) < 300, 4);
    }

    [Fact]
    public void A_rocket_hurts_him()
    {
        var charge = Shots.Charge(100, radius: 7);
        World.Place(new SceneObject("Rocket") { Transform = { LocalPosition = new(0, 0.5f, 4) }, Components = { charge } });

        Explosion.Burst(charge);

        Assert.True(HealthOf(victim) < 300);
    }

    [Fact]
    public void Bursting_wheels_throw_him_over()
    {
        var burst = new CarExplosion { sizeCurve = new() { { 0, 0 }, { 3, 1 } } };
        World.Place(new SceneObject("Bursting wheels") { Components = { burst } });
        // Four cars per column put index 9 in the third column, second row: x -2.4, z -2.5, about
        // 5 from the victim.
        burst.SetTarget(cars[9]);

        RunUntil(() => Of<RagdollHelper>(victim).Ragdolled, 4);
    }
}
