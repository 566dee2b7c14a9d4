/*
 * Checks rockets that are stuck on something first and lit later: where they hold, what they do
 * when launched, and what the hero sees and holds meanwhile. Some tests call StickyRocket directly
 * with a ray and a reach of 8. Others go through the hero's StickyRocketController, which Aim sets
 * up before a victim. CanStickRocket only asks, TryStickRocket places a rocket or gives null, and
 * Launch lights it.
 */
using App.Vehicles;
using App.Weapons;
using Content.Hud;

namespace Game.Tests.Combat;

public sealed class StickyRocketTests : CombatTest
{
    /// <summary>
    /// Read from the hero's own prefab, so the tests use the rocket and the damage he has in the
    /// game.
    /// </summary>
    static StickyRocket Template => Resources.Load<SceneObject>("Player/Hero")!.Find<StickyRocketController>()!.rocketTemplate!;

    static readonly Ray ahead = new(new(0.1f, 1.1f, 0), Vector3.UnitZ);

    [Fact]
    public void A_rocket_on_somebody_throws_him_down_when_it_is_lit_and_goes_off_and_who_survives_it_gets_up()
    {
        var person = Opponent(new(0, 0, 3), health: 1000);
        Run(0.5f);

        var rocket = StickyRocket.TryStickRocket(ahead, 8, Template)!;
        // Three seconds on him without harm show that a stuck rocket waits for Launch and has no
        // fuse of its own.
        Run(3);
        Assert.Equal(1000, HealthOf(person));
        Assert.False(Of<RagdollHelper>(person).Ragdolled);

        rocket.Launch();
        // No time has passed since Launch, so it is the lighting that throws him down and not the
        // explosion.
        Assert.True(Of<RagdollHelper>(person).Ragdolled);
        RunUntil(() => !rocket.Exists());
        // He must be hurt and yet alive, or he could not get up in the last step.
        Assert.InRange(HealthOf(person), 1, 999);
        RunUntil(() => !Of<RagdollHelper>(person).Ragdolled);
    }

    [Fact]
    public void Walls_people_out_of_reach_and_the_hero_himself_take_none()
    {
        // Each new obstacle stands nearer than the last, at 12, 5 and 3, so the ray meets it first
        // and the earlier ones need not be cleared away.
        Opponent(new(0, 0, 12));
        Run(0.5f);
        Assert.False(StickyRocket.CanStickRocket(ahead, 8, out _, out _));

        Block(new(0, 0, 5), new(4, 4, 0.4f));
        Assert.Null(StickyRocket.TryStickRocket(ahead, 8, Template));

        Meet(new(0, 0, 3));
        Run(0.5f);
        Assert.Null(StickyRocket.TryStickRocket(ahead, 8, Template));
    }

    [Fact]
    public void Several_on_one_window_do_the_damage_of_all()
    {
        // Placed before the car is made, so that its parts and the vehicle itself find these
        // services.
        World.Place(new SceneObject("Car services") { Components = { new FragmentableObjectCache(), new VehiclesManager() } });
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.02f, 4), Maths.Euler(0, 90));
        Run(0.5f);
        // The window is looked up among inactive parts as well, as it need not be active while it
        // is whole.
        var (whole, pane) = (HealthOf(car),
            car.FindAllBelow<FragmentablePart>(includeInactive: true).Find(window => window.Object.Name == "Right window")!);
        var center = pane.Find<Collider>()!.Bounds.Center;
        // The rays start at Z = 0 at the height of the pane's centre, a little to the left, in the
        // middle and to the right, so all three meet the same window.
        StickyRocket[] rockets = [.. new[] { -0.1f, 0.01f, 0.1f }.Select(aside =>
            StickyRocket.TryStickRocket(new(center with { X = center.X + aside, Z = 0 }, Vector3.UnitZ), 8, Template)!)];
        Assert.All(rockets, rocket => Assert.Equal(pane.Object, rocket.Object.Parent));

        foreach (var rocket in rockets)
            rocket.Launch();
        RunUntil(() => !rockets.Any(rocket => rocket.Exists()));

        // Three rockets must cost at least three times the template's damage, less 1 for rounding.
        // If the first one broke the pane and took the others with it, the loss would be too
        // small.
        Assert.InRange(whole - HealthOf(car), 3 * Template.Find<Damage>()!.Damage - 1, whole);
    }

    [Fact]
    public void Rockets_that_have_gone_with_their_victim_are_not_there_to_be_launched()
    {
        World.Find<InputContainer>()!.Object.Children.Add(ActionKeys.Unseen("StickRocket"));
        var (rockets, victim) = Aim();
        Press(Key.R);
        RunUntil(() => rockets.CanLaunchRockets, 1);

        // The rocket is stuck on him, so it goes when he does; the controller has to notice within
        // 0.2 s.
        victim.Active = false;

        RunUntil(() => !rockets.CanLaunchRockets, 0.2f);
    }

    /// <summary>In flight, or behind doors.</summary>
    [Fact]
    public void Nobody_is_shown_a_place_for_a_rocket_while_he_has_no_button_for_it()
    {
        Aim();
        // Aim has already waited until a rocket could be stuck, and no button was added here. So
        // only the missing button can keep the preview away.
        Assert.DoesNotContain(World.FindAll<MeshRenderer>(),
            static thing => thing.material?.Name == "Rocket preview" && thing.Object.ActiveInHierarchy);
    }

    /// <summary>Before somebody who stands near.</summary>
    (StickyRocketController Rockets, SceneObject Victim) Aim()
    {
        Own(GunType.StickyRocket, 3, 0);
        var (hero, victim) = (Meet(), Opponent(new(0.5f, 0, 3)));
        // The eye looks along +Z at X = 0.5, straight at the victim, while the hero stands beside
        // that line and does not block it.
        Eye.Transform.SetPose(new(0.5f, 1.1f, 0.8f), Quaternion.Identity);
        RunUntil(() => Of<StickyRocketController>(hero).CanStickRocket, 3);
        return (Of<StickyRocketController>(hero), victim);
    }

    [Theory]
    [InlineData("enemyTank", false)]
    [InlineData("saloon", true)]
    public void A_place_for_a_rocket_is_shown_only_where_one_holds(string vehicle, bool holds)
    {
        World.Place(new SceneObject("Car services") { Components = { new FragmentableObjectCache(), new VehiclesManager() } });
        Resources.Load<SceneObject>("Vehicles/" + vehicle)!.Instantiate(new(0, 0.05f, 6), Quaternion.Identity);
        Run(0.5f);
        var ray = new Ray(new(0, 0.8f, 0), Vector3.UnitZ);

        // Both answers are compared at once, because the place shown and the rocket placed must
        // agree.
        Assert.Equal((holds, holds), (StickyRocket.CanStickRocket(ray, 8, out _, out _),
            StickyRocket.TryStickRocket(ray, 8, Template).Exists()));
    }

    [Theory]
    [InlineData(GunType.Qk47)]
    [InlineData(GunType.DoubleKnives)]
    public void Whoever_sticks_a_rocket_on_somebody_puts_his_weapon_away_and_has_it_again(GunType weapon)
    {
        World.Find<InputContainer>()!.Object.Children.Add(ActionKeys.Unseen("StickRocket"));
        Own(weapon, 30, 0);
        var hero = Aim().Rockets.Object;
        var (body, held) = (Of<PlayerAnimatorHandler>(hero), Of<WeaponInventory>(hero));
        // Drawn after Aim, so that this weapon is the one in his hands when R is pressed.
        Draw(hero, weapon);

        Press(Key.R);
        Run(0.2f);
        Assert.True(body.GrenadeThrowState.RunningNowOrNext);
        // While the arm sticks the rocket no gun is held and the gun pose has no weight.
        Assert.Equal((0, GunType.Unknown), (body.TorsoGunLayerWeight, held.GetCurrentRunningGunType()));

        // No key is pressed for it: the weapon has to come back by itself.
        RunUntil(() => held.GetCurrentRunningGunType() == weapon, 3);
    }
}
