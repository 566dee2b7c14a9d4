/*
 * Lets a saloon crash, burn, explode and lose its parts, and checks what falls off, what it costs
 * in health and what a repair brings back. xUnit makes a new instance for each case, so each test
 * gets a fresh car from the constructor and reaches it through car, hub and body. A test sets a
 * velocity or applies damage, lets simulated time pass with Run, and only then reads the outcome.
 */
namespace Game.Tests.Vehicles;

public sealed class CrashTests : DrivingTest
{
    readonly SceneObject car;
    readonly VehicleComponents hub;
    readonly Body body;

    public CrashTests()
    {
        car = Vehicle("saloon");
        (hub, body) = (car.Find<VehicleComponents>()!, car.Find<Body>()!);
        // Off before a test sets a velocity or calls Move. The half second afterwards lets the car
        // settle from the 2 cm at which Vehicle places it.
        car.Find<CarStopper>()!.Enabled = false;
        Run(0.5f);
    }

    /// <summary>
    /// A lazy query: each use walks the roots again, so the same name serves before and after a
    /// repair. A part that still hangs on the car is no root and isn't counted.
    /// </summary>
    static IEnumerable<string> Fallen => World.Roots.Where(root => root.Tag == Tags.FallenVehiclePart).Select(root => root.Name);

    void Crash(float speed, bool isDriven = true)
    {
        // With isDriven false the old driver stays in his seat, so a caller who wants an empty car
        // must clear hub.Driver first.
        if (isDriven)
            hub.Driver = World.Place(new SceneObject("Driver")).Transform;
        // The wall stands 5 m ahead of where the car is now, its near face at 4.5 m. Each call
        // adds another and leaves the earlier ones standing.
        World.Place(new SceneObject("Wall") { Transform = { LocalPosition = car.Transform.Position + new Vector3(0, 1, 5) },
            Components = { new BoxCollider { size = new(12, 4, 1) } } });
        body.Velocity = new(0, 0, speed);
        Run(1.5f);
    }

    [Fact]
    public void A_hard_hit_dents_the_front_takes_the_bumper_and_bursts_the_windscreen()
    {
        // Fetched before the crash, because a bumper that has fallen off is a root of the world
        // and no longer found below the hub.
        var headlamps = hub.FindAllBelow<DropOff>().Find(static part => part.Object.Name == "Front bumper")!.lamps!;
        Crash(20);
        Assert.True(car.Find<ImpactDeformable>()!.StructuralDamage > 0.01f);
        Assert.Contains("Front bumper", Fallen);
        Assert.False(headlamps.Active);
        Assert.DoesNotContain("Rear bumper", Fallen);
        // A burst pane is switched off, not destroyed, so the search finds it only with
        // includeInactive.
        Assert.False(car.FindAllBelow<FragmentablePart>(includeInactive: true)
            .Find(pane => pane.Object.Name == "Windscreen")!.Object.Active);
        // Health is read as a share: 1 is a whole car.
        Assert.InRange(hub.health!.GetCurrentHealth(), 0.3f, 0.8f);

        hub.Repair();

        Assert.Equal(1, hub.health.GetCurrentHealth());
        Assert.Equal(0, car.Find<ImpactDeformable>()!.StructuralDamage);
        Assert.Empty(Fallen);
        Assert.True(headlamps.Active);
        // The wall is still there; another second shows that the repair lasts beside it.
        Run(1);
        Assert.Equal(1, hub.health.GetCurrentHealth());
    }

    [Fact]
    public void A_bumper_that_hangs_loose_holds_no_car_that_backs_up_a_kerb()
    {
        var bumper = car.FindAllBelow<DropOff>().Find(panel => panel.Object.Name == "Rear bumper")!;
        var dents = bumper.Find<ImpactDeformable>()!;
        // A limit of 1 keeps the bumper on while the dent is made and measured. The limit then
        // becomes 1.5 times that damage, so the damage is two thirds of it, say 0.02 of 0.03:
        // enough to hang loose, too little to drop off.
        bumper.impactLimit = 1;
        dents.Deform(bumper.Find<BoxCollider>()!.Bounds.Center, new(0, 0, 0.5f));
        bumper.impactLimit = dents.StructuralDamage * 1.5f;
        Run(0.1f);
        // Reaches from Z -23 to -3 with its top at 0.15, so the car meets the kerb backwards after
        // a few metres and must end beyond -9, well up on it.
        World.Place(new SceneObject("Pavement") { Layer = Layers.Ground, Transform = { LocalPosition = new(0, 0.075f, -13) },
            Components = { new BoxCollider { size = new(8, 0.15f, 20) } } });

        car.Find<CarController>()!.Move(0, -1, 0, 0);
        Run(5);

        // A local rotation other than identity is the sign that the panel hangs loose.
        Assert.True(!bumper.IsDroppedOff && !bumper.Transform.LocalRotation.IsIdentity);
        Assert.InRange(car.Transform.Position.Z, -100, -9);
    }

    [Fact]
    public void What_a_car_rolls_over_does_not_fly_away()
    {
        var bumper = car.FindAllBelow<DropOff>().Find(panel => panel.Object.Name == "Front bumper")!;
        // Takes the bumper off without a crash, so the car is undamaged when the bumper is laid 4
        // m in front of it.
        bumper.Now();
        bumper.Transform.SetPose(car.Transform.Position + new Vector3(0, 0.3f, 4), Quaternion.Identity);
        Run(1);

        var fastest = 0f;
        body.Velocity = new(0, 0, 7);
        // Measured after each physics step, since a kick lasts only a moment and the speed at the
        // end would not show it. The limit of 15 is about twice the car's own 7 m/s.
        for (var step = 0; step < 100; step++)
        {
            Loop.Frame(Time.PhysicsStep);
            fastest = MathF.Max(fastest, bumper.Find<Body>()!.Velocity.Length());
        }

        Assert.True(car.Transform.Position.Z > 5);
        Assert.InRange(fastest, 0, 15);
    }

    [Fact]
    public void Bumps_while_parking_cost_nothing_nor_do_dents_of_an_empty_car()
    {
        Crash(2.5f);
        Assert.Empty(Fallen);
        Assert.Equal(1, hub.health!.GetCurrentHealth());
        // Only the driver is taken away; the speed is six times that of the first bump, and still
        // health must stay at 1.
        hub.Driver = null;
        Crash(15, isDriven: false);
        Assert.Equal(1, hub.health.GetCurrentHealth());
    }

    /// <summary>
    /// The cases sit on the limits: 0.81 burns not at all, exactly 0.8 already has the small fire,
    /// and at 0.3 the big one replaces it.
    /// </summary>
    [Theory]
    [InlineData(0.81f, false, false)]
    [InlineData(0.8f, true, false)]
    [InlineData(0.3f, false, true)]
    public void The_engine_burns_by_what_is_left_of_the_car(float health, bool small, bool big)
    {
        var fires = car.Find<VehicleExplosion>()!;
        hub.health!.ResetHealth(health);
        Run(0.1f);
        Assert.Equal((small, big), (fires.engineFire1!.Active, fires.engineFire2!.Active));
        Assert.Equal(small || big, fires.IsInFire);
    }

    [Fact]
    public void A_fire_that_was_put_out_comes_back_with_the_next_hit()
    {
        hub.health!.ApplyDamage(400, 0, null);
        Run(3);
        car.Find<VehicleExplosion>()!.CoolDownFire();
        Run(1);
        Assert.False(car.Find<VehicleExplosion>()!.IsInFire);
        // A fortieth of the first blow is enough to light the fire again, so cooling holds only
        // until the next damage.
        hub.health.ApplyDamage(10, 0, null);
        Run(0.1f);
        Assert.True(car.Find<VehicleExplosion>()!.IsInFire);
    }

    [Fact]
    public void With_the_last_of_its_health_a_car_explodes_kills_its_driver_and_leaves_a_wreck_until_nobody_looks()
    {
        var driver = Person(new(9, 0, 9));
        Run(0.1f);
        // A real person is seated here, not the bare transform that Crash uses, because his health
        // and his parent are checked afterwards.
        driver.Find<CarDriver>()!.RunDirectlySitting(hub);
        Run(0.2f);
        body.Velocity = new(0, 0, 6);

        hub.health!.ApplyDamage(9999, 0, null);
        Run(0.1f);

        Assert.True(car.IsDestroyed && driver.Find<Health>()!.Dead() && !driver.Parent.Exists());
        var wreck = World.FindByName("Wreck")!;
        // The wreck takes over the car's motion: at least half of its 6 m/s is left after a tenth
        // of a second.
        Assert.True(wreck.Find<Body>()!.Velocity.Z > 3);
        var eye = ServiceLocator.GetCamera()!.Transform;
        eye.LookAt(wreck.Transform.Position);
        // Looked at, the wreck outlasts 46 seconds. Once the camera turns away a tenth of a second
        // is enough, so the wait was already over and only the look kept it.
        Run(46);
        Assert.True(wreck.Exists());
        eye.Forward = -eye.Forward;
        Run(0.1f);
        Assert.False(wreck.Exists());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Panels_of_a_car_that_is_lost_go_when_nobody_is_near(bool isLostLater)
    {
        var hero = Person(new(9, 0, 9), isPlayer: true);
        ServiceLocator.GetPlayerModel().SetPlayer(hero);
        Run(0.1f);
        var panel = car.FindBelow<DropOff>()!;
        panel.Now();
        // If the car is lost first, the panel is destroyed as soon as the hero is far away. If the
        // car still lives, the panel is only hidden, and goes when the car is killed later.
        if (!isLostLater)
            hub.health!.Kill(0, null);
        hero.Transform.Position = new(0, 0, 300);
        Run(1.5f);
        // Exists comes first, so Object isn't read from a panel that is already destroyed.
        Assert.Equal(isLostLater, panel.Exists() && !panel.Object.Active);
        if (isLostLater)
            hub.health!.Kill(0, null);
        Run(0.2f);
        Assert.True(panel.IsDestroyed);
    }

    [Fact]
    public void The_glass_of_its_windows_lies_on_the_street_and_pushes_nothing()
    {
        var place = car.Transform.Position;
        foreach (var pane in car.FindAllBelow<FragmentablePart>())
            pane.Disintegrate();
        Run(2);
        var splinters = World.FindAll<FragmentableObject>().SelectMany(static pane => pane.FindAllBelow<Body>()).ToList();
        Assert.NotEmpty(splinters);
        Assert.All(splinters, static splinter => Assert.InRange(splinter.Transform.Position.Y, 0, 0.1f));
        // The car has no driver, no speed and no stopper here, so a shift of more than a
        // centimetre would come from the glass.
        Assert.Equal(0, Vector3.Distance(place, car.Transform.Position), 0.01f);
    }

    [Fact]
    public void A_window_cracks_then_bursts_and_stays_gone()
    {
        var pane = car.FindAllBelow<FragmentablePart>().Find(pane => pane.Object.Name == "Rear window")!;
        Assert.Same(pane, FragmentablePart.TryGetFragmentablePart(pane.Find<Collider>()!));
        pane.Hit(pane.Transform.Position, Vector3.UnitZ, 30);
        Assert.True(pane.Object.Active);
        // The same blow twice: the first leaves the pane in place, the second switches it off, and
        // a repair doesn't bring it back.
        pane.Hit(pane.Transform.Position, Vector3.UnitZ, 30);
        Assert.False(pane.Object.Active);
        hub.Repair();
        Run(0.1f);
        Assert.False(pane.Object.Active);
    }
}
