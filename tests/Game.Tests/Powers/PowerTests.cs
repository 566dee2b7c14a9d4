/*
 * Tests the hero's powers from key press to effect: energy and waiting time, slots and saving,
 * gestures, and what happens to the people and cars they catch. A test usually gets its hero from
 * MeetWith, which puts one power in slot 0 for the 1 key, and adds a second with SetAbility for
 * the 2 key. It then places victims, lets them settle, presses and waits for a state. Several
 * tests overlap two powers, or a power and another activity, because the state they share, such as
 * drag, hands and gestures, has to be given back properly.
 */
using App.Core;
using App.Powers;
using App.Save;
using App.Weapons;

namespace Game.Tests.Powers;

public sealed class PowerTests : PowerTest
{
    [Fact]
    public void A_press_costs_energy_once_and_a_second_one_waits_for_its_time()
    {
        var hero = MeetWith("lift");
        Opponent(new(0, 0, 4));
        Run(0.2f);
        var energy = Of<EnergyScript>(hero);
        // Without recovery the energy stays exact: the full 100 less 20 for the lift gives 80, and
        // it must still be 80 at the end.
        energy.recoverySpeed = 0;
        Press(Key.Digit1);
        Assert.Equal(80, energy.CurrentEnergy, 0.01f);
        Run(0.6f);
        // This press ends the lift that is still running. The next one, 0.2 seconds later, comes
        // too early to start another and costs nothing.
        Press(Key.Digit1);
        Assert.False(PowersOf(hero).Primary!.IsRunning);
        Run(0.2f);
        Press(Key.Digit1);
        Assert.False(PowersOf(hero).Primary!.IsRunning);
        Assert.Equal(80, energy.CurrentEnergy, 0.01f);
    }

    [Fact]
    public void Without_the_energy_that_it_needs_nothing_starts()
    {
        var hero = MeetWith("rock");
        var energy = Of<EnergyScript>(hero);
        energy.recoverySpeed = 0;
        // Takes 81 of 100, leaving 19, which is too little for the rock. The refused press must
        // leave those 19 untouched.
        energy.ConsumeEnergy(81);
        Press(Key.Digit1);
        Assert.False(PowersOf(hero).Primary!.IsRunning);
        Assert.Equal(19, energy.CurrentEnergy, 0.01f);
    }

    [Theory]
    [InlineData("hurl", 100, 300140)]
    [InlineData("rock", 19, 300141)]
    [InlineData("laserEyes", 5, 300141)]
    public void A_key_says_why_its_power_does_not_start(string power, float energyLeft, int textID)
    {
        var energy = Of<EnergyScript>(MeetWith(power));
        energy.recoverySpeed = 0;
        // Consumes down to the wanted rest: for laserEyes, 100 less 5 takes 95.
        energy.ConsumeEnergy(energy.CurrentEnergy - energyLeft);
        var notices = new List<object?>();
        ServiceLocator.SubscribeMessage(MessageID.GUI.ShowText, this, (_, text) => notices.Add(text));
        Press(Key.Digit1);
        // Comparing the whole list also makes sure that the notice appears exactly once.
        Assert.Equal([LocalizationManager.GetLocalizedText(textID)], notices);
    }

    [Theory]
    [InlineData("hurl")]
    [InlineData("lift")]
    public void Nobody_throws_about_the_car_that_he_is_getting_out_of(string power)
    {
        var hero = MeetWith(power);
        var car = Car(new(0, 0.1f, 4));
        Run(0.5f);
        var driver = Of<CarDriver>(hero);
        driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
        Run(1);
        driver.Stop();
        Run(0.8f);
        // Confirms that he is still climbing out when the key is pressed. The same press has to
        // work as soon as the driver has stopped, so the refusal is due to that and not to the
        // power.
        Assert.True(driver.Running());
        Press(Key.Digit1);
        Assert.False(PowersOf(hero).Primary!.IsRunning);
        RunUntil(() => !driver.Running());
        Press(Key.Digit1);
        Assert.True(PowersOf(hero).Primary!.IsRunning);
    }

    [Theory]
    [InlineData("hurl")]
    [InlineData("lift")]
    public void Whoever_exchanges_a_power_that_has_just_begun_has_his_hands_free(string power)
    {
        var hero = MeetWith(power);
        Car(new(0, 0.1f, 4));
        Run(0.5f);
        Press(Key.Digit1);
        Assert.True(PowersOf(hero).Primary!.IsRunning);

        // Replaces the power in its own slot while it is running, so it never ends in the ordinary
        // way and its gesture has to be cleared by the exchange.
        PowersOf(hero).SetAbility("rock", 0);
        Run(3);

        Assert.Equal(0, Of<PlayerAnimatorHandler>(hero).MagicShield);
    }

    [Fact]
    public void A_car_that_one_power_drops_and_the_next_one_throws_still_strikes_hard()
    {
        var hero = MeetWith("lift");
        PowersOf(hero).SetAbility("hurl", 1);
        var car = Car(new(0, 0.1f, 6));
        Run(0.5f);
        Press(Key.Digit1);
        Run(2.5f);
        // Holds the key until the lift has ended and presses the second while the first is still
        // letting go, so both deal with the same car for a moment.
        Hands.Hold(Key.Digit1);
        RunUntil(() => !PowersOf(hero).Primary!.IsRunning);
        Eye.Transform.Rotation = Maths.LookRotation(car.Transform.Position - Eye.Transform.Position);
        Press(Key.Digit2);
        Hands.Release(Key.Digit1);
        Assert.True(PowersOf(hero).Secondary!.IsRunning);
        // By now the first has let go of it.
        Run(3);
        // Read once the car has come down, so that damage from the drop is not counted as damage
        // from the throw.
        var health = HealthOf(car);

        Press(Key.Digit2);
        Run(3);

        // The throw must cost at least a fifth of full health: with a maximum of 1000, a car at
        // 900 may keep 700 at most.
        Assert.InRange(HealthOf(car), 0, health - 0.2f * Of<Health>(car).MaxHealth);
    }

    [Fact]
    public void Whoever_holds_a_gun_puts_it_away_to_cast_and_takes_it_again()
    {
        var hero = MeetWith("rock");
        Of<WeaponInventory>(hero).SetControllers(GunType.Pistol);
        var gun = Of<ShotController>(hero);
        // The gun has to be in his hands first, or its being away later would say nothing.
        RunUntil(gun.Running);
        Press(Key.Digit1);
        RunUntil(() => !gun.Running(), 0.2f);
        RunUntil(gun.Running, 2);
    }

    [Fact]
    public void Powers_change_places_are_saved_and_come_back()
    {
        var powers = PowersOf(MeetWith("rock"));
        var rock = powers.Primary;
        Assert.True(powers.SetAbility("lift", 1));
        // Giving a power a slot that is taken swaps the two. Rock and lift in slots 0 and 1 become
        // lift and rock, and the rock stays the same object.
        Assert.True(powers.SetAbility("rock", 1));
        Assert.Same(rock, powers.Secondary);
        // Refused, as it is already there. The next two name slots outside the three that are
        // saved.
        Assert.False(powers.SetAbility("rock", 1));
        Assert.False(powers.SetAbility("rock", 3));
        Assert.False(powers.SetAbility("rock", -1));
        Assert.Equal(["lift", "rock", ""], ServiceLocator.Get<SaveEntities>()!.PlayerSave.selectedAbilities);

        // A newly met hero reads the saved choice, so the rock is again in the second slot.
        Assert.Equal("rock", PowersOf(Meet()).Secondary!.Settings.id);
    }

    [Fact]
    public void Lifted_people_and_cars_hang_in_the_air_fall_and_are_hurt_once()
    {
        MeetWith("lift");
        var (person, car) = (Opponent(new(2, 0, 5)), Car(new(-4, 0.2f, 5)));
        var full = HealthOf(car);
        Run(0.5f);
        Press(Key.Digit1);
        Run(2.5f);
        Assert.InRange(HeightOf(person), 1.5f, 8);
        Assert.True(car.Transform.Position.Y > 1);
        // Hanging in the air does no harm; the damage belongs to the fall.
        Assert.Equal(100, HealthOf(person));

        Press(Key.Digit1);
        RunUntil(() => HealthOf(person) < 100);
        // One fall costs 30. A second count of the same fall would leave 40.
        Assert.Equal(70, HealthOf(person), 0.01f);
        Run(4);
        // The upper limit of 0.71 asks for a loss of at least 29 percent of the car's health.
        Assert.InRange(HealthOf(car), 0, full * 0.71f);
        RunUntil(() => !Of<App.Player.RagdollHelper>(person).Ragdolled);
    }

    [Fact]
    public void Who_is_aimed_at_floats_and_flies_at_the_next()
    {
        MeetWith("hurl");
        var (thrown, next) = (Opponent(new(0, 0, 4)), Opponent(new(0, 0, 14)));
        Run(0.3f);
        Press(Key.Digit1);
        Run(1);
        Assert.True(HeightOf(thrown) > 1.2f);
        Press(Key.Digit1);
        // Both the one thrown and the one he hits must lose at least half of their 100.
        RunUntil(() => HealthOf(thrown) <= 50 && HealthOf(next) <= 50);
        RunUntil(() => !Of<App.Player.RagdollHelper>(thrown).Ragdolled);
    }

    [Fact]
    public void A_black_hole_swallows_the_street_but_never_the_hero()
    {
        var hero = MeetWith("blackHole");
        var (person, car) = (Opponent(new(1, 0, 12)), Car(new(-3, 0.2f, 13)));
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        Press(Key.Digit1);
        RunUntil(() => !person.Exists() && !car.Exists());
        Assert.True(hero.Exists() && !Of<App.Player.RagdollHelper>(hero).Ragdolled);
    }

    [Fact]
    public void A_tornado_carries_people_round_hurts_them_once_and_lets_them_live_on()
    {
        var hero = MeetWith("tornado");
        var person = Opponent(new(1, 0, 12));
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        Press(Key.Digit1);
        RunUntil(() => person.TryFind<HumanTornadoItem>(out _));
        RunUntil(() => HeightOf(person) > 2);
        // He is still unhurt while he is carried. The 30 are taken after the storm has ended, and
        // the check for 70 would notice if they were taken twice.
        Assert.Equal(100, HealthOf(person));
        PowersOf(hero).Primary!.Deactivate();
        RunUntil(() => HealthOf(person) < 100);
        Assert.Equal(70, HealthOf(person), 0.01f);
        RunUntil(() => !Of<App.Player.RagdollHelper>(person).Ragdolled);
        Assert.False(person.TryFind<HumanTornadoItem>(out _));
    }

    [Theory]
    [InlineData("rock")]
    [InlineData("meteor")]
    public void Whoever_stands_where_it_strikes_dies_and_others_fly(string power)
    {
        MeetWith(power);
        var (close, beside) = (Opponent(new(0, 0, 13)), Opponent(new(8, 0, 13)));
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        Press(Key.Digit1);
        RunUntil(() => HealthOf(close) == 0);
        // The second person stands 8 to the side and needs only be knocked over, whereas the first
        // must die.
        RunUntil(() => Of<App.Player.RagdollHelper>(beside).Ragdolled);
    }

    [Theory]
    [InlineData(4, 12)]
    [InlineData(0, 6)]
    public void A_worm_hole_opens_under_whom_one_aims_at_or_goes_after_him(float x, float z)
    {
        MeetWith("wormHole");
        var person = Opponent(new(x, 0, z));
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        Press(Key.Digit1);
        RunUntil(() => !person.Exists(), 20);
    }

    [Theory]
    [InlineData("blackHole")]
    [InlineData("wormHole")]
    public void Whoever_vanishes_in_a_hole_counts_as_killed(string power)
    {
        MeetWith(power);
        var person = Opponent(new(0, 0, 6));
        var deaths = 0;
        // Counted through the event because the person is removed from the world, after which his
        // health can no longer be asked. Exactly one death must be reported.
        person.Find<Health>()!.OnDie += (_, _) => deaths++;
        Eye.Transform.Rotation = Maths.Euler(9, 0);
        Run(0.5f);
        Press(Key.Digit1);
        RunUntil(() => !person.Exists(), 20);
        Assert.Equal(1, deaths);
    }

    [Fact]
    public void Whoever_loses_a_power_lets_go_of_everybody_it_holds()
    {
        var hero = MeetWith("lift");
        var person = Opponent(new(0, 0, 4));
        Run(0.3f);
        Press(Key.Digit1);
        Run(0.2f);
        PowersOf(hero).ClearAllAbilities();
        RunUntil(() => !Of<App.Player.RagdollHelper>(person).Ragdolled);
        // Clearing the slots also removes the power itself from the world, not merely its hold on
        // the person.
        Assert.Empty(World.FindAll<AbilityLiftObjects>());
    }

    [Fact]
    public void Behind_his_barrier_the_hero_has_his_hands_free_for_other_powers()
    {
        var hero = MeetWith("shieldBarrier");
        PowersOf(hero).SetAbility("shockWave", 1);
        PowersOf(hero).Primary!.Activate(default);
        RunUntil(() => StateOf(hero) == "Magic16");
        // Waits for the barrier's gesture to come and go. The barrier must still be running
        // afterwards, while the hands take up the gesture of the other power.
        RunUntil(() => StateOf(hero) == "Grounded");

        Press(Key.Digit2);

        RunUntil(() => StateOf(hero) == "Magic13", 0.5f);
        Assert.True(PowersOf(hero).Primary!.IsRunning);
    }

    [Fact]
    public void A_car_that_two_powers_held_at_once_rolls_as_before()
    {
        var powers = PowersOf(MeetWith("lift"));
        powers.SetAbility("tornado", 1);
        var car = Of<Body>(Car(new(-3, 0.2f, 6)));
        Run(0.5f);
        // The drag of the untouched car, taken before either power acts on it.
        var drag = car.drag;

        powers.Primary!.Activate(default);
        Run(1);
        powers.Secondary!.Activate(car.Transform.Position);
        RunUntil(() => car.TryFind<VehicleTornadoItem>(out _));
        // The lift ends while the tornado still holds the car, so drag must stay altered for now.
        // When the tornado ends too, the first value has to return, not one that the lift had set
        // in between.
        powers.Primary.Deactivate();
        Run(4);
        Assert.NotEqual(drag, car.drag);
        powers.Secondary.Deactivate();
        RunUntil(() => !car.TryFind<VehicleTornadoItem>(out _));

        Assert.Equal(drag, car.drag);
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void Lightning_breaks_out_around_a_hero_who_strikes_at_more_than_one_but_not_in_his_first_fight(int people, bool breaksOut)
    {
        var storm = Meet().FindBelow<LightningStormAbility>(includeInactive: true)!;
        // They stand one behind the other at 1.3, 2.3 and so on, with enough health to outlast
        // both fights.
        for (var i = 0; i < people; i++)
            Opponent(new(0, 0, 1.3f + i), health: 5000);
        // Errands without a fight count for nothing.
        Run(storm.Settings.reuseTime);

        Hands.Hold(Key.MouseLeft);
        // Looks after every picture, so that even a short outbreak during the first fight would be
        // noticed.
        for (var played = 0f; played < 3; played += Picture)
        {
            Run(Picture);
            Assert.False(storm.IsRunning);
        }
        Hands.Release(Key.MouseLeft);
        // A pause as long as the reuse time separates the fights. In the second one the storm must
        // break out with two people in front of him, but not with one.
        Run(storm.Settings.reuseTime);
        Hands.Hold(Key.MouseLeft);
        Run(3);

        Assert.Equal(breaksOut, storm.IsRunning);
    }

    [Theory]
    [InlineData("shockWave", "groundSlam", "Magic11")]
    [InlineData("groundSlam", "shockWave", "Magic13")]
    [InlineData("rock", "frostBomb", "Magic12")]
    [InlineData("rock", "blackHole", "Magic2")]
    public void A_power_right_after_another_has_its_own_gesture_for_its_full_time(string first, string second, string gesture)
    {
        var hero = MeetWith(first);
        PowersOf(hero).SetAbility(second, 1);
        Opponent(new(0, 0, 6), health: 10000);
        Run(0.3f);

        Press(0.2f, Key.Digit1);
        Press(Key.Digit2);
        // Both must be running at once, as the second press comes while the first gesture is still
        // being shown.
        Assert.True(PowersOf(hero).Primary!.IsRunning && PowersOf(hero).Secondary!.IsRunning);
        RunUntil(() => StateOf(hero) == gesture, 0.3f);

        RunUntil(() => StateOf(hero) != gesture, 3);
        // If the first power cut the gesture short when it ended, the parameter of the second
        // would still be set here. Zero shows that the gesture ended by itself.
        Assert.Equal(0, PowersOf(hero).Secondary!.AnimParam);
    }
}
