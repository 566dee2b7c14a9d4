/*
 * Every test begins with the robbery under way: the constructor seats a civilian in a saloon, puts
 * the hero near it and taps E. The tests then differ in how long they wait and what they press,
 * and read car.Driver to see who has the seat. Their waiting times count from that tap, so time
 * added after it in the constructor would shift them all.
 */
using Game.Tests.Vehicles;

namespace Game.Tests.Player;

/// <summary>The hero runs to a car in which somebody sits, and pulls him out.</summary>
public sealed class RobbingTests : YardTest
{
    /// <summary>Seconds from the first press until he is at it, and until the driver lies in the street.</summary>
    const float Pulling = 2.2f, Done = 4;

    readonly VehicleComponents car;

    public RobbingTests()
    {
        car = Put("saloon");
        var citizen = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new Vector3(30, 0, 0), Quaternion.Identity);
        Run(0.1f);
        citizen.Find<CarDriver>()!.RunDirectlySitting(car);
        Hero.Transform.Position = new(-3.5f, 0.1f, 0);
        Run(1);
        Hands.Tap(Key.E);
    }

    [Theory]
    [InlineData(Pulling, Key.W)]
    [InlineData(Pulling, Key.E)]
    [InlineData(Done, Key.W)]
    [InlineData(Done, Key.A)]
    public void Whoever_then_steers_or_presses_the_key_again_gets_in(float seconds, Key key)
    {
        Run(seconds);
        Hands.Hold(key);
        // The key stays down while he gets in, for which he has three seconds.
        RunUntil(() => car.Driver == Hero.Transform, 3);
    }

    [Fact]
    public void Whoever_has_left_the_door_open_gets_in_at_once_and_shuts_it()
    {
        Run(Done);
        Hands.Hold(Key.W);
        RunUntil(() =>
        {
            // This stands inside the condition so that it is checked again and again on his way
            // in, not just once he sits.
            Assert.False(Hero.Find<PlayerAnimatorHandler>()!.OpenCarDoorState.Running);
            return car.Driver == Hero.Transform;
        }, 3);
        // A door without any rotation of its own is shut.
        Assert.Equal(Quaternion.Identity, car.door!.LocalRotation);
    }

    [Fact]
    public void Whoever_holds_the_key_for_ahead_until_he_sits_drives_off()
    {
        Run(Done);
        Hands.Hold(Key.W);
        // Sitting alone is not enough: the car must have moved as well, by the same press of W
        // that began before he sat.
        RunUntil(() => car.Driver == Hero.Transform && car.Transform.Position.Z > 5, 6);
    }

    /// <summary>Or he wants to fight, and moves about.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_waits_or_strikes_first_stays_in_the_street(bool strikes)
    {
        Run(Done);
        if (strikes)
            Hands.Tap(Key.MouseLeft);
        // After a strike 0.2 s are enough for W to mean walking, whereas without one he has to let
        // two seconds go by. W directly after Done would put him in the car.
        Run(strikes ? 0.2f : 2);
        Hands.Hold(Key.W);
        Run(0.5f);
        Assert.False(Hero.Find<CarDriver>()!.Running());
        Assert.False(car.Driver.Exists());
    }
}
