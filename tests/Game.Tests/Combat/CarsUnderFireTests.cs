/*
 * Attacks cars, a crate and people with bullets, blasts, fists, katanas and fire, and checks what
 * breaks, burns or stays unhurt. The constructor places the services for vehicles and fragments
 * before a test makes its car. Car, Window, Burst and Shoot set up and carry out the attacks,
 * while the tests compare health, panes and fires before and after.
 */
using App.Fighting;
using App.Vehicles;
using App.Weapons;
using Content.Quests;

namespace Game.Tests.Combat;

public sealed class CarsUnderFireTests : CombatTest
{
    public CarsUnderFireTests() => World.Place(new SceneObject("Car services") { Components =
    {
        new FragmentableObjectCache(), new VehiclesManager(),
        new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
    } });

    /// <summary>Its right side towards the hero.</summary>
    static SceneObject Car(float z) => Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.02f, z), Maths.Euler(0, 90));

    /// <summary>
    /// Inactive parts are included because a broken pane is switched off, and a test may ask for it
    /// only after the blast.
    /// </summary>
    static FragmentablePart Window(SceneObject car) =>
        car.FindAllBelow<FragmentablePart>(includeInactive: true).Find(pane => pane.Object.Name == "Right window")!;

    [Fact]
    public void A_bullet_into_a_window_costs_the_pane_and_one_into_the_door_hurts_the_car()
    {
        var car = Car(8);
        var gun = Hold(GunType.Carbine, ammo: 5, reserve: 0);
        var (pane, whole) = (Window(car), HealthOf(car));

        // Its middle lies where the box of the windscreen begins.
        Shoot(gun, pane.Transform.Position - car.Transform.Forward * 0.15f);
        // The shot at the glass takes the pane and leaves the car's health as it was; only the one
        // into the door may lower it.
        Assert.False(pane.Object.Active);
        Assert.Equal(whole, HealthOf(car));

        // The pane is gone from sight but its place still serves as a mark, and 0.6 metres below
        // it is the door.
        Shoot(gun, pane.Transform.Position - new Vector3(0, 0.6f, 0));
        Assert.True(HealthOf(car) < whole);
    }

    [Theory]
    [InlineData("Hero")]
    [InlineData("Heron")]
    public void Fists_and_katanas_of_ones_own_break_the_windows_of_cars(string who)
    {
        var car = Car(1.6f);
        Meet(who: who);
        Run(0.5f);
        var pane = Window(car);
        Hands.Hold(Key.MouseLeft);

        RunUntil(() => !pane.Object.Active);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Of_a_crate_only_pieces_are_left_after_a_blast_or_a_burning_look(bool isBlast)
    {
        var crate = World.Place(QuestThings.Crates(Vector3.Zero, (0, 3))).FindBelow<BreakableItem>()!;
        Hold(GunType.Carbine, ammo: 5, reserve: 0);
        Run(0.3f);
        var broken = 0;
        // Counted instead of merely noted, so that a crate that breaks twice is found out.
        crate.Broken += _ => broken++;
        if (isBlast)
            Burst(crate.Transform.Position + new Vector3(0, 0.3f, -1.6f));
        else
            crate.OnLaserDamage();
        RunUntil(() => broken > 0);
        Run(0.1f);

        // The crate must report its end once and be gone itself; the pieces are looked for
        // separately.
        Assert.Equal((1, false), (broken, crate.Exists()));
        Assert.NotEmpty(World.FindAll<FragmentableObject>());
    }

    static void Burst(Vector3 at)
    {
        var grenade =
            Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.grenadePrefabs.First(thrown => thrown.gunType == GunType.Grenade);
        // The grenade is taken from the pool at the very spot, without a throw, so those who call
        // this have to let time pass until it goes off.
        ServiceLocator.Get<SmartPooler>()!.Pop(grenade.Object, at, Quaternion.Identity);
    }

    [Fact]
    public void An_explosion_bursts_the_windows_and_shoots_no_splinter_out_of_town()
    {
        var car = Car(0);
        Run(0.3f);
        Burst(new(0, 0.3f, -1.6f));
        var pane = Window(car);
        RunUntil(() => !pane.Object.Active);

        // A moment for the splinters to pick up speed, before the speed of each body in the world
        // is measured.
        Run(0.1f);

        Assert.All(World.FindAll<Body>(), body => Assert.InRange(body.Velocity.Length(), 0, 60));
    }

    [Theory]
    [InlineData("Hero")]
    [InlineData("Heron")]
    public void Fists_and_katanas_of_ones_own_dent_a_car_and_do_not_push_it(string who)
    {
        var car = Car(1.6f);
        Meet(who: who);
        Run(1);
        // Taken after a second, when the car has settled on its wheels, so that its settling
        // doesn't count as a push.
        var place = car.Transform.Position;
        Hands.Hold(Key.MouseLeft);

        RunUntil(() => car.Find<ImpactDeformable>()!.AverageStructuralDamage > 0);

        Assert.InRange(Vector3.Distance(place, car.Transform.Position), 0, 0.1f);
    }

    [Fact]
    public void A_fire_bottle_burns_the_car_until_it_is_gone_and_whoever_stands_beside_it()
    {
        var (car, near, far) = (Car(0), Opponent(new(0, 0, -2)), Opponent(new(0, 0, -20)));
        Run(0.3f);
        var bottle =
            Resources.Load<GunPrefabsAsset>("Settings/GunPrefabs")!.grenadePrefabs.First(thrown => thrown.gunType == GunType.Molotov);
        // Set off by hand, so that the burning starts at a known moment and the 1.1 seconds below
        // can be measured from it.
        ServiceLocator.Get<SmartPooler>()!.Pop(bottle.Object, new(0, 0.3f, -1.6f), Quaternion.Identity).Find<MolotovExplosion>()!.Explode();
        // Read after the bottle has burst but before any time runs, so the difference below is
        // what the fire takes: 200 in 1.1 seconds.
        var whole = HealthOf(car);

        Run(1.1f);

        Assert.Equal(whole - 200, HealthOf(car), 1f);
        Assert.True(Of<HumanFireManager>(near).IsBurning);
        // Twenty metres away nothing may burn, which shows that the fire picks its victims by
        // distance.
        Assert.False(Of<HumanFireManager>(far).IsBurning);
    }

    [Fact]
    public void Who_stands_in_a_flame_catches_fire_and_who_stands_behind_a_wall_does_not()
    {
        var (near, hidden) = (Opponent(new(0, 0, 4), health: 1000), Opponent(new(0, 0, 9), health: 1000));
        // The wall stands at 6.5, between the one at 4 and the one at 9, and is wide and high
        // enough to cover the second.
        Block(new(0, 0, 6.5f), new(6, 4, 0.4f));
        Own(GunType.Flamethrower, 100, 0);
        Draw(Meet(), GunType.Flamethrower);

        PullTrigger(1.5f);

        Assert.True(Of<HumanFireManager>(near).IsBurning);
        Assert.False(Of<HumanFireManager>(hidden).IsBurning);
    }

    [Fact]
    public void Whoever_sits_in_a_car_catches_fire_in_the_flame_of_a_flamethrower()
    {
        Own(GunType.Flamethrower, 100, 0);
        var (hero, car) = (Meet(), Car(4.5f));
        var driver = Resources.Load<SceneObject>("Citizens/Civilian")!.Instantiate(new(9, 0, 9), Quaternion.Identity);
        Run(0.3f);
        // Made well away from the car and then seated at once, so he is never in the flame on
        // foot.
        Of<CarDriver>(driver).RunDirectlySitting(car.Find<VehicleComponents>()!);
        Draw(hero, GunType.Flamethrower);

        Hands.Hold(Key.MouseLeft);

        RunUntil(() => Of<HumanFireManager>(driver).IsBurning, 1.5f);
    }

    static void Shoot(WeaponLauncher gun, Vector3 at)
    {
        // Without spread the bullet goes where it is aimed, which matters with panes and doors so
        // close together.
        gun.Spread = 0;
        gun.FocusMissileOuterTo(at);
        gun.Shoot();
        // Gives the bullet time to arrive and the damage to be dealt before the caller looks.
        Run(1);
    }
}
