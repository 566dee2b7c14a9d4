/*
 * Holds a key down while the state of the game changes, by taking off, landing or opening the map,
 * and checks that it works afterwards without being pressed anew. The tests load the ProvingGround
 * and give it half a second before they ask for the hero.
 */
namespace Game.Tests.Player;

public sealed class HeldKeysTests : GameTest
{
    /// <summary>Before he takes off, or while a screen is open: the button for up is new then, and the key has long been down.</summary>
    [Theory]
    [InlineData(Key.F, 0)]
    [InlineData(Key.M, 1)]
    public void Whoever_goes_on_holding_the_key_for_up_goes_on_rising(Key pressedMeanwhile, float secondsInTheAir)
    {
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        var hero = ServiceLocator.GetPlayerModel().Transform!;
        // In the row with F he stays on the ground here, and the tap further down is his take-off,
        // with Space already held. In the row with M he must be flying before the map opens.
        if (secondsInTheAir > 0)
            Hands.Tap(Key.F);
        Run(0.1f);
        Hands.Hold(Key.Space);
        Run(0.1f + secondsInTheAir);
        Hands.Tap(pressedMeanwhile);
        Run(0.1f);
        // The second tap closes the map again; Space stays down throughout.
        if (pressedMeanwhile == Key.M)
            Hands.Tap(Key.M);
        Run(1);
        var height = hero.Position.Y;
        Run(1);
        Assert.True(hero.Position.Y > height + 5, $"He rose from {height:0.0} to {hero.Position.Y:0.0} m in a second.");
    }

    /// <summary>In flight it has no use, and no sign on the screen.</summary>
    [Fact]
    public void Whoever_lands_with_Shift_held_sprints_at_once()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        var hero = ServiceLocator.GetPlayerModel().HeroObject!;
        Hands.Tap(Key.F);
        Run(1.5f);
        Hands.Hold(Key.LeftShift);
        Run(0.2f);
        // Shift is down, yet sprinting must not count as pressed in the air. The landing has to
        // bring it back.
        Assert.False(InputUtils.Sprint.IsPressed);
        Hands.Hold(Key.C);
        RunUntil(() => !hero.Find<FlyController>()!.Running());
        Run(1);
        Assert.True(Maths.Flat(hero.Find<Body>()!.Velocity).Length() > 6);
    }

    [Fact]
    public void Whoever_looks_at_the_map_with_his_thumb_on_the_trigger_of_a_tank_fires_on_afterwards()
    {
        SceneLoader.Load("ProvingGround");
        Run(0.5f);
        var tank = Resources.Load<SceneObject>("Vehicles/tank")!.Instantiate(new Vector3(0, 0.1f, 0), Quaternion.Identity);
        ServiceLocator.GetPlayerModel().HeroObject!.Find<TankDriver>()!.RunDirectlySitting(tank.Find<VehicleComponents>()!);
        Run(2);
        Hands.Hold(Key.MouseLeft);
        Run(0.5f);
        // Shows that the gun obeyed before the map was opened; otherwise the last check could fail
        // for another reason.
        Assert.True(InputUtils.TankMinigun.IsPressed);
        Press(0.7f, Key.M, Key.M);
        Run(0.5f);
        Assert.True(InputUtils.TankMinigun.IsPressed);
    }
}
