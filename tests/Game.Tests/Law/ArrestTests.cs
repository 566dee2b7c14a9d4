/*
 * Checks whom an arrest concerns, whether it holds its victim, and whether a police car keeps to
 * its street below a flying hero. Each test places vehicles and people in the emptied city of the
 * base class, lets simulated time run and then reads Busted or a position.
 */
using App.Powers;

namespace Game.Tests.Law;

public sealed class ArrestTests : EmergencyTest
{
    [Fact]
    public void An_officer_who_drags_somebody_else_out_of_a_car_has_not_arrested_the_hero()
    {
        var car = Put("policeCar", 20);
        var thief = World.Find<EnemyPooler>()!.Pop(EnemyType.Civil)!;
        thief.Find<NavigationAgent>()!.Enabled = false;
        thief.Find<CarDriver>()!.RunDirectlySitting(car);
        var officer = Officer(car.handleTrigger!.Position, isArmed: false);
        // He stands at the handle but at the height of the car itself, so that he starts on the
        // street and not in the air.
        officer.Transform.Position = car.handleTrigger.Position with { Y = car.Transform.Position.Y };
        Run(0.5f);

        officer.Find<CarDriver>()!.Run(onlyThrowOutDriver: true, useTargetTrigger: false, isPassenger: false);
        RunUntil(() => !car.Driver.Exists(), 10);

        Assert.False(World.Find<CrimeManager>()!.Busted);
    }

    /// <param name="key">One of those that would take him away.</param>
    /// <param name="isJustPressed">In the very moment in which the officer has him.</param>
    [Theory]
    [InlineData(Key.W, true)]
    [InlineData(Key.F, false)]
    [InlineData(Key.Digit1, true)]
    [InlineData(Key.Digit1, false)]
    public void Whoever_is_arrested_stays_where_he_is_until_he_is_taken_away(Key key, bool isJustPressed)
    {
        Hero.Find<AbilityManager>()!.SetAbility("teleport", 0);
        Run(1);
        var (law, place) = (World.Find<CrimeManager>()!, Hero.Transform.Position);
        // With true the key is already down when the arrest begins. With false its first press
        // comes 0.4 seconds after it, so both a move under way and a new one are tried.
        if (isJustPressed)
            Hands.Hold(key);
        Run(0.04f);
        law.SetBusted(true);
        Run(0.3f);
        Hands.Release(key);
        Run(0.1f);
        Hands.Hold(key);
        Run(2);
        Assert.True(law.Busted);
        Assert.InRange(Vector3.Distance(place, Hero.Transform.Position), 0, 0.5f);

        // The arrest is played to its end: the flag must fall within 5 seconds, and after Enter
        // the hero must obey his player again.
        RunUntil(() => !law.Busted, 5);
        Hands.Release(key);
        Press(Key.Enter);
        RunUntil(() => Hero.Find<PlayerController>()!.Controlled, 5);
    }

    /// <summary>Over the lawns and the houses beside the street.</summary>
    [Fact]
    public void A_police_car_stays_in_the_street_below_a_hero_who_flies()
    {
        var police = Put("policeCar", 15);
        Crew(police, EnemyType.Police);
        var helicopter = Resources.Load<SceneObject>("Vehicles/helicopter")!
            .Instantiate(police.Transform.Position + new Vector3(0, 14, 0) + police.Transform.Forward * 12, police.Transform.Rotation);
        Hero.Find<HelicopterDriver>()!.RunDirectlySitting(helicopter.Find<VehicleComponents>()!);
        // Kinematic, the helicopter neither falls nor drifts, and only the loop below moves it.
        helicopter.Find<Body>()!.isKinematic = true;
        Run(0.5f);
        Want(stars: 2);
        var street = police.Transform.Position.X;
        for (var seconds = 0f; seconds < 14; seconds += Picture)
        {
            // At 9 metres a second for 14 seconds it ends about 126 metres to the side, while the
            // car may leave its line by no more than 5.
            helicopter.Transform.Position -= Vector3.UnitX * 9 * Picture;
            Run(Picture);
            Assert.InRange(police.Transform.Position.X, street - 5, street + 5);
        }
    }
}
