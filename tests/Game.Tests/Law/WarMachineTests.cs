/*
 * Checks how tanks, mechs and the police helicopter arrive, fight and leave. Some tests only set
 * the stars and wait for the game to send a machine; others call a spawner directly, either with a
 * place of their own or with Vector3.Zero, where the spawner is expected to find a place itself.
 * Where that choice depends on the view, the camera rig is turned and the game run briefly before
 * the spawn. Tests that last longer give the hero a huge maximum of health, so that he outlives
 * the fire.
 */
using App.Traffic;
using Content.City.Plan;

namespace Game.Tests.Law;

public sealed class WarMachineTests : EmergencyTest
{
    /// <summary>
    /// Searches the world at each use, so that the waiting conditions notice when a machine leaves
    /// and another one takes its place.
    /// </summary>
    static WarMachineController? Machine => World.Find<WarMachineController>();

    [Fact]
    public void With_all_stars_one_machine_comes_and_fires_until_the_hero_is_dead_and_then_it_leaves()
    {
        // Three stars are the counter-check: after a second there must still be no machine.
        var (crime, spawners, health) = (Want(stars: 3), World.FindAll<AIVehicleSpawner>(), Hero.Find<Health>()!);
        Run(1);
        Assert.Equal(0, Machines());

        Want(stars: 4);
        RunUntil(() => Machines() == 1, 20, "a machine");
        var machine = Machine!;
        var way = Maths.Flat(Hero.Transform.Position - machine.Transform.Position);
        Assert.InRange(way.Length(), 20, 80);
        // It has to arrive with its front towards him, at most 5 degrees off; height is left out
        // of the angle.
        Assert.InRange(Maths.Angle(way, machine.Transform.Forward), 0, 5);

        // Health is a fraction here, so the wait ends when more than a twentieth is gone.
        RunUntil(() => health.GetCurrentHealth() < 0.95f, 60, "its first hit");
        Assert.Equal(1, Machines());
        health.Kill(0, null);
        RunUntil(() => Machines() == 0, 12, "its departure");
        // His death has to clear the stars too, not only send the machine away.
        Assert.Equal(0, crime.StarCount);
        Assert.Empty(Log.Errors);

        // Adds up the spawners, so that it doesn't matter whether a tank or a mech came, and two
        // at once would count as 2.
        int Machines() => spawners.Sum(static spawner => spawner.SpawnedAICount);
    }

    [Fact]
    public void Whoever_outruns_the_machine_has_some_peace_before_the_next_one_comes()
    {
        Hero.Find<Health>()!.maxHealth = 1e6f;
        // The pause until the next machine is set to 12 seconds, which the 11 seconds of peace
        // below have to stay under.
        Want(stars: 4).extraForcesSpawnInterval = 12;
        RunUntil(() => Machine.Exists(), 20, "a machine");
        // The place farthest from him, so that the machine is certainly left behind.
        var far = CityLayout.Places.MaxBy(place => Vector3.Distance(place.Position, Hero.Transform.Position))!.Position;
        Hero.Transform.Position = far + Vector3.UnitY;

        RunUntil(() => !Machine.Exists(), 2, "its departure");
        Run(11);
        Assert.False(Machine.Exists());
        RunUntil(() => Machine.Exists(), 20, "the next one");
        Assert.InRange(Vector3.Distance(Machine!.Transform.Position, Hero.Transform.Position), 20, 80);
    }

    [Fact]
    public void A_mech_drops_from_the_sky_and_then_it_walks_and_fires()
    {
        var health = Hero.Find<Health>()!;
        health.maxHealth = 1e6f;
        Assert.True(NavigationMesh.SamplePosition(Hero.Transform.Position - Hero.Transform.Forward * 60, 20, out var ground));
        var mech = World.Find<AIMechSpawner>()!.Spawn(Resources.Load<SceneObject>("Vehicles/enemyMech")!.Find<MechAIController>(),
            ground.Position + Vector3.UnitY * 30)!;
        // The place is read before the fall. Let go 30 units above the ground, the mech must have
        // dropped between 25 and 35 when its legs touch down.
        var (place, legs) = (mech.Transform.Position, mech.Find<MechController>()!);
        Assert.False(legs.IsGrounded);
        RunUntil(() => legs.IsGrounded, 6, "its landing");
        Assert.InRange(place.Y - mech.Transform.Position.Y, 25, 35);
        var before = health.GetCurrentHealthNumeric();
        RunUntil(() => health.GetCurrentHealthNumeric() < before, 40, "its first hit");
        // Proves that it walked before it hit him and did not just fire from where it landed.
        Assert.InRange(legs.StepCount, 5, 60);
    }

    [Fact]
    public void No_tank_comes_into_a_tree_or_before_the_heros_eyes()
    {
        var (spawner, template) =
            (World.Find<AITankSpawner>()!, Resources.Load<SceneObject>("Vehicles/enemyTank")!.Find<TankAIController>());
        // The place the spawner finds by itself, noted because the tree is planted right there.
        var place = spawner.Spawn(template, Vector3.Zero)!.Transform.Position;
        Assert.False(PlayerView.Sees(place));
        spawner.DespawnAll();
        // The old tank is gone and a frame has passed before the tree is planted, and the tree
        // gets its own time before the spawner looks again.
        Run(0.1f);
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(place, Quaternion.Identity);
        Run(0.1f);

        // Asked under the same conditions, the spawner must now keep more than 3 units away from
        // the trunk.
        Assert.True(Vector3.Distance(place, spawner.Spawn(template, Vector3.Zero)!.Transform.Position) > 3);
    }

    [Theory]
    [InlineData(270, 8)]
    [InlineData(0, 70)]
    public void Nor_before_whoever_looks_out_to_sea_or_down_at_the_street(float yaw, float pitch)
    {
        Hero.Transform.Position = CityLayout.Place(PlaceKind.Garage, 1).Position with { Y = 0.3f };
        var rig = World.Find<CameraRigController>()!;
        (rig.Yaw, rig.Pitch) = (yaw, pitch);
        Run(0.1f);
        var tank = World.Find<AITankSpawner>()!.SpawnRandomAI()!;
        // Hiding the middle of the tank isn't enough here: the check allows for the girth of a
        // car.
        Assert.False(PlayerView.Sees(tank.Transform.Position, girth: PlayerView.Car));
    }

    [Fact]
    public void A_tank_whose_guns_have_a_lamp_and_a_wall_before_them_drives_on_until_it_hits()
    {
        var health = Hero.Find<Health>()!;
        health.maxHealth = 1e6f;
        Assert.True(NavigationMesh.SamplePosition(Hero.Transform.Position - Hero.Transform.Forward * 32, 8, out var ground));
        var tank = World.Find<AITankSpawner>()!.Spawn(Resources.Load<SceneObject>("Vehicles/enemyTank")!.Find<TankAIController>(),
            ground.Position)!;
        var (eye, aim) = (tank.Find<WarMachineController>()!.raycastPosition!.Position, Hero.Transform.Position + Vector3.UnitY);
        // Each box stands 3 percent of the way from the muzzle to the hero, about one unit off at
        // a distance of 32. It reaches from 0.45 below the line of fire to 0.15 above it.
        foreach (var gun in tank.FindAllBelow<WeaponLauncher>())
            World.Place(new SceneObject("In the way")
            {
                Transform = { LocalPosition = Vector3.Lerp(gun.MissileOuter[0].Position, aim, 0.03f) },
                Components = { new BoxCollider { center = new(0, -0.15f, 0), size = new(0.3f, 0.6f, 0.3f) } },
            });
        // The test means something only if the eye sees past the boxes and just the guns are
        // blocked.
        Assert.True(PhysicsQuery.Ray(eye, aim - eye, out var seen) && seen.Collider.Object == Hero, "It does not see him.");
        var before = health.GetCurrentHealthNumeric();
        RunUntil(() => health.GetCurrentHealthNumeric() < before, 20, "its first hit");
    }

    [Fact]
    public void A_tank_that_stands_before_the_hero_sees_him_along_its_guns_too()
    {
        Assert.True(NavigationMesh.SamplePosition(Hero.Transform.Position - Hero.Transform.Forward * 7, 3, out var ground));
        var tank = (WarMachineController)World.Find<AITankSpawner>()!.Spawn(
            Resources.Load<SceneObject>("Vehicles/enemyTank")!.Find<TankAIController>(), ground.Position)!;
        // At 7 units, 4 percent of the way is about 0.3, so this small box sits right before the
        // eye and blocks its straight line to the hero.
        World.Place(new SceneObject("Roof of a bus stop")
        {
            Transform = { LocalPosition = Vector3.Lerp(tank.raycastPosition!.Position, Hero.Transform.Position + Vector3.UnitY, 0.04f) },
            Components = { new BoxCollider { size = new(0.1f, 0.1f, 0.1f) } },
        });
        Run(Picture);
        Assert.Same(Hero, tank.GetVisibleTargetInRange());
    }

    [Fact]
    public void No_mech_comes_down_on_the_railway()
    {
        var (spawner, rig) = (World.Find<AIMechSpawner>()!, World.Find<CameraRigController>()!);
        var template = Resources.Load<SceneObject>("Vehicles/enemyMech")!.Find<MechAIController>();
        Hero.Transform.Position = RailwayLayout.Posts[0].Position with { Y = 0.3f };
        // Turns the camera through 18 directions, since the spawner's choice may change with the
        // view.
        for (var yaw = 0; yaw < 360; yaw += 20)
        {
            rig.Yaw = yaw;
            Run(0.1f);
            var mech = spawner.Spawn(template, Vector3.Zero)!;
            // What lies straight below the mech must be near street level, between -1 and 4.
            Assert.True(PhysicsQuery.Ray(mech.Transform.Position - Vector3.UnitY, -Vector3.UnitY, out var below, 40));
            Assert.InRange(below.Point.Y, -1, 4);
            spawner.DespawnAll();
        }
    }

    [Fact]
    public void No_mech_comes_down_in_the_garden_of_a_villa_where_it_would_stay_for_good()
    {
        var (spawner, rig) = (World.Find<AIMechSpawner>()!, World.Find<CameraRigController>()!);
        var template = Resources.Load<SceneObject>("Vehicles/enemyMech")!.Find<MechAIController>();
        Hero.Transform.Position = CityLayout.Places.First(static place => place.Name == "Villa Seabreeze").Position with { Y = 0.3f };
        for (var yaw = 0; yaw < 360; yaw += 30)
        {
            rig.Yaw = yaw;
            Run(0.1f);
            var mech = spawner.Spawn(template, Vector3.Zero)!;
            // Takes off the height at which the spawner lets a mech go, which leaves the point on
            // the ground.
            var landing = mech.Transform.Position - Vector3.UnitY * spawner.AirborneOffset;
            // Asks with the mech's own area mask: ground that others can walk on but a mech can't
            // doesn't count.
            Assert.True(NavigationMesh.SamplePosition(landing, 0.5f, mech.Find<NavigationAgent>()!.areaMask, out _));
            spawner.DespawnAll();
        }
    }

    [Fact]
    public void A_tank_turns_its_turret_to_the_hero_before_it_fires()
    {
        Assert.True(NavigationMesh.SamplePosition(Hero.Transform.Position - Hero.Transform.Forward * 16, 8, out var ground));
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var tank = World.Find<AITankSpawner>()!.Spawn(Resources.Load<SceneObject>("Vehicles/enemyTank")!.Find<TankAIController>(),
            ground.Position)!;
        var turret = tank.FindBelow<TankTowerControl>()!.Transform;
        // Looking from the hero to the tank turns its back on him, so the turret starts almost 180
        // degrees off and has to swing round.
        tank.Transform.Rotation = Maths.LookRotation(Maths.Flat(tank.Transform.Position - Hero.Transform.Position));
        Assert.InRange(Aside(), 170, 180);
        var shots = new List<float>();
        // The angle is taken at the moment of each shot; read later it would show nothing about
        // the aim.
        foreach (var gun in tank.FindAllBelow<WeaponLauncher>())
            gun.OnShot += () => shots.Add(Aside());
        RunUntil(() => shots.Count > 5, 15, "its shots");
        Assert.All(shots, static angle => Assert.InRange(angle, 0, 10));

        // Angle on the plane between the turret's front and the way to the hero; 0 means straight
        // at him.
        float Aside() => Maths.Angle(Maths.Flat(turret.Forward), Maths.Flat(Hero.Transform.Position - tank.Transform.Position));
    }

    [Fact]
    public void The_helicopter_of_the_police_comes_and_goes_where_the_hero_does_not_look()
    {
        var circuit = World.FindAll<SplineCircuit>().MinBy(one => Vector3.Distance(one.Transform.Position, Hero.Transform.Position))!;
        var (rig, helicopter) = (World.Find<CameraRigController>()!, circuit.vehicle!);
        var middle = circuit.Transform.Position;
        Hero.Find<Health>()!.maxHealth = 1e6f;
        Hero.Find<Health>()!.ResetHealth(1);
        Hero.Transform.Position = middle + Vector3.UnitY;
        Want(stars: 3);
        RunUntil(() => helicopter.ActiveInHierarchy, 12, "the helicopter");
        Assert.False(IsSeen());

        Want(stars: 0);
        // Keeps the camera on the helicopter for 12 seconds: Atan2 of X and Z gives the yaw
        // towards it, and the negative pitch looks up.
        for (var time = 0f; time < 12; time += 0.1f)
        {
            var way = helicopter.Transform.Position - rig.Transform.Position;
            (rig.Yaw, rig.Pitch) = (MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees, -20);
            Run(0.1f);
        }
        // Its AI is already off, but it must not vanish while he watches.
        Assert.True(helicopter.ActiveInHierarchy && !helicopter.Find<HelicopterAI>()!.Enabled);
        RunUntil(() =>
        {
            // The difference is taken the other way round, so the camera now looks away and the
            // helicopter may go.
            var way = rig.Transform.Position - helicopter.Transform.Position;
            rig.Yaw = MathF.Atan2(way.X, way.Z) * Maths.RadiansToDegrees;
            return !helicopter.ActiveInHierarchy;
        }, 12, "its departure");

        bool IsSeen() => PlayerView.Sees(helicopter.Transform.Position, 180);
    }
}
