/*
 * Covers the law's dealings with a hero in, beside or just out of a vehicle. The tests seat him
 * directly, without the walk to the door, set his stars with Want and place an officer or a manned
 * police car near him. They then wait for the driver's seat to empty or for Busted to be set.
 * Where the law has to leave him time, they also measure how long he was left alone.
 */
using App.Traffic;
using App.Weapons;

namespace Game.Tests.Law;

/// <summary>
/// What the police do about a wanted hero who sits in a car that stands, or has just left it, and about whoever steals from them.
/// </summary>
public sealed class AtTheWheelTests : EmergencyTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_officer_gets_out_for_a_minor_crime_only_if_the_hero_has_just_left_a_car_close_by(bool hasDriven)
    {
        var (car, police) = (Put("saloon", 30), Put("policeCar", 15));
        // Two metres to the left of the saloon in both cases, so that only having driven it makes
        // the difference.
        Hero.Transform.Position = car.Transform.Position - car.Transform.Right * 2;
        var driver = Hero.Find<CarDriver>()!;
        if (hasDriven)
            driver.RunDirectlySitting(car);
        Crew(police, EnemyType.Police);
        Want(stars: 1);
        Run(0.3f);
        driver.Stop();
        // When he has driven, the wait ends as soon as the police car is empty. Otherwise nothing
        // is expected to happen, so the full 10 seconds have to pass before the seat is checked.
        if (hasDriven)
            RunUntil(() => !police.Driver.Exists(), 10, "an officer on foot");
        else
            Run(10);
        Assert.Equal(!hasDriven, police.Driver.Exists());
    }

    [Fact]
    public void Whoever_takes_the_border_guards_aeroplane_is_wanted_for_it()
    {
        var plane = Resources.Load<SceneObject>("Vehicles/guardPlane")!
            .Instantiate(Hero.Transform.Position + new Vector3(0, 1.5f, 8), Quaternion.Identity);
        Run(0.5f);
        Hero.Find<AirplaneDriver>()!.RunDirectlySitting(plane.Find<VehicleComponents>()!);
        Run(0.1f);
        Assert.Equal(3, World.Find<CrimeManager>()!.StarCount);
    }

    [Fact]
    public void Whoever_is_pressed_through_the_street_with_his_car_is_back_on_it()
    {
        var car = Put("saloon", 30);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(1);
        var street = car.Transform.Position.Y;
        // Four metres down puts the whole car below the road. After a second it has to be back
        // within 0.3 metres of its old height.
        car.Transform.Position -= Vector3.UnitY * 4;
        Run(1);
        Assert.Equal(street, car.Transform.Position.Y, 0.3f);
    }

    [Fact]
    public void Whoever_has_just_taken_or_stopped_a_car_has_a_moment_to_drive_off_before_he_is_dragged_out()
    {
        var car = Put("saloon", 30);
        Hero.Transform.Position = car.Transform.Position - car.Transform.Right * 2;
        var crime = Want(stars: 1);
        var officer = Officer(Hero.Transform.Position - car.Transform.Right * 5, isArmed: false);
        // The officer must already be after him when he gets in. Otherwise the quiet seconds that
        // follow would only show that nobody had noticed him.
        RunUntil(() => officer.FindBelow<FightAIModule>(includeInactive: true)!.Enabled, 15, "an officer who has seen him");
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(5);
        Assert.Equal((false, Hero.Transform), (crime.Busted, car.Driver));
        // Three delays are tried in turn: 5 seconds after he got in, 4.5 after the car was given a
        // speed of 5, and 8 while it is at work. Only when none of them holds any more may the
        // arrest come.
        car.Find<Body>()!.Velocity = car.Transform.Forward * 5;
        Run(4.5f);
        Assert.Equal((false, Hero.Transform), (crime.Busted, car.Driver));
        car.IsAtWork = true;
        Run(8);
        Assert.Equal((false, Hero.Transform), (crime.Busted, car.Driver));
        car.IsAtWork = false;
        RunUntil(() => crime.Busted, 15, "his arrest");
    }

    /// <summary>He wants his own car back, or has been struck; for neither does the law look for anybody.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_is_dragged_out_of_a_car_and_arrested_without_having_seen_a_star(bool isOfficersCar)
    {
        var car = Put("policeCar", 30);
        Hero.Transform.Position = car.Transform.Position - car.Transform.Right * 2;
        var crime = Want(stars: 0);
        var officer = Officer(Hero.Transform.Position - car.Transform.Right * 5, isArmed: false);
        Hero.Find<CarDriver>()!.RunDirectlySitting(car);
        if (isOfficersCar)
            officer.FindBelow<PoliceAIModule>(includeInactive: true)!.MyVehicle = car;
        else
            officer.Find<Health>()!.ApplyDamage(1, DamageTypes.Punch, Hero);

        var seconds = 0f;
        RunUntil(() =>
        {
            // Counts the time under a star without a break and starts again at 0 whenever there is
            // none. An arrest without a star therefore leaves 0, which fails the lower bound of 1
            // second below.
            seconds = crime.StarCount > 0 ? seconds + Picture : 0;
            return crime.Busted;
        }, 30, "his arrest");

        Assert.InRange(seconds, 1, 30);
    }

    [Theory]
    [InlineData("motorbike")]
    [InlineData("bicycle")]
    [InlineData("skateboard")]
    public void Whoever_is_pulled_off_what_he_rides_is_arrested(string id)
    {
        var vehicle = Resources.Load<SceneObject>($"Vehicles/{id}")!
            .Instantiate(Hero.Transform.TransformPoint(new(1, 0.1f, 1)), Hero.Transform.Rotation).Find<VehicleComponents>()!;
        Run(0.5f);
        new VehicleDrivers(Hero).For(vehicle.type)!.RunDirectlySitting(vehicle);
        var crime = Want(stars: 1);
        Officer(Hero.Transform.TransformPoint(new(1, 0, 6)), isArmed: false);
        // He has to be seen riding first, or the next wait, which is for an empty seat, could be
        // over before he ever sat on it.
        RunUntil(() => vehicle.Driver.Exists(), 2);

        RunUntil(() => !vehicle.Driver.Exists(), 40);

        Assert.True(crime.Busted);
    }

    /// <summary>It was chosen, but not in his hands.</summary>
    [Fact]
    public void Whoever_is_arrested_at_the_wheel_loses_his_gun_for_good()
    {
        var (weapons, gun) = (Hero.Find<WeaponInventory>()!, Hero.Find<ShotController>()!);
        // The pistol is entered as bought with 12 rounds, so that the fall of this flag later
        // shows the moment when it is taken from him.
        var save = World.Find<SaveEntities>()!.PlayerSave.GetGunSave(GunType.Pistol)!;
        (save.buyed, save.ammo) = (true, 12);
        weapons.SetControllers(GunType.Pistol);
        Run(0.5f);
        Hero.Find<CarDriver>()!.RunDirectlySitting(Put("saloon", 30));
        Run(0.5f);

        World.Find<CrimeManager>()!.SetBusted(true);
        RunUntil(() => !save.buyed, 10, "the police station");
        Run(1);

        // Losing it in the save is not enough: a second later the controller must not be running
        // with the pistol either. Another weapon in his hands would pass.
        Assert.False(gun.Running() && gun.gunType == GunType.Pistol);
    }
}
