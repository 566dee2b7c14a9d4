using App.Traffic;

namespace Game.Tests.Law;

public sealed class WarMachineTests : EmergencyTest
{
    [Fact]
    public void With_all_stars_a_tank_comes_and_fires_until_the_hero_is_dead_and_then_it_leaves()
    {
        var (crime, spawner, health) = (Want(stars: 3), World.Find<AITankSpawner>()!, Hero.Find<Health>()!);
        Run(1);
        Assert.Equal(0, spawner.SpawnedAICount);

        Want(stars: 4);
        var isSeenComing = true;
        spawner.Spawned += () => isSeenComing = PlayerView.Sees(World.Find<TankAIController>()!.Transform.Position);
        Await(() => spawner.SpawnedAICount == 1, 20, "a tank");
        Assert.False(isSeenComing);
        var tank = World.Find<TankAIController>()!;
        var way = Hero.Transform.Position - tank.Transform.Position;
        Assert.InRange(way.Length(), 20, 80);
        Assert.InRange(Maths.Angle(Maths.Flat(way), tank.Transform.Forward), 0, 5);

        Await(() => health.GetCurrentHealth() < 0.95f, 60, "its first hit");
        health.Kill(0, null);
        Await(() => spawner.SpawnedAICount == 0, 12, "its departure");
        Assert.Equal(0, crime.StarCount);
        Assert.Empty(Log.Errors);
    }

    [Fact]
    public void No_tank_comes_into_a_tree()
    {
        var (spawner, template) = (World.Find<AITankSpawner>()!, Resources.Load<SceneObject>("Vehicles/enemyTank")!.Find<TankAIController>());
        var place = spawner.Spawn(template, Vector3.Zero)!.Transform.Position;
        spawner.DespawnAll();
        Run(0.1f);
        Resources.Load<SceneObject>("Plants/Linden")!.Instantiate(place, Quaternion.Identity);
        Run(0.1f);

        Assert.True(Vector3.Distance(place, spawner.Spawn(template, Vector3.Zero)!.Transform.Position) > 3);
    }

    [Fact]
    public void A_tank_turns_its_turret_to_the_hero_before_it_fires()
    {
        Assert.True(NavigationMesh.SamplePosition(Hero.Transform.Position - Hero.Transform.Forward * 16, 8, out var ground));
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var tank = World.Find<AITankSpawner>()!.Spawn(Resources.Load<SceneObject>("Vehicles/enemyTank")!.Find<TankAIController>(), ground.Position)!;
        var turret = tank.FindBelow<TankTowerControl>()!.Transform;
        tank.Transform.Rotation = Maths.LookRotation(Maths.Flat(tank.Transform.Position - Hero.Transform.Position));
        Assert.InRange(Aside(), 170, 180);
        var shots = new List<float>();
        foreach (var gun in tank.FindAllBelow<WeaponLauncher>())
            gun.OnShot += () => shots.Add(Aside());
        Await(() => shots.Count > 5, 15, "its shots");
        Assert.All(shots, static angle => Assert.InRange(angle, 0, 10));

        float Aside() => Maths.Angle(Maths.Flat(turret.Forward), Maths.Flat(Hero.Transform.Position - tank.Transform.Position));
    }
}
