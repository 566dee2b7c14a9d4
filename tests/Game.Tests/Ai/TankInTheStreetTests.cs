namespace Game.Tests.Ai;

public sealed class TankInTheStreetTests : StreetLifeTest
{
    [Fact]
    public void A_tank_with_a_house_before_it_drives_on_until_it_sees_the_hero()
    {
        var wall = new BoxCollider { center = new(0, 4, 14), size = new(60, 8, 1) };
        World.Place(new SceneObject("House") { Layer = Layers.Climbable, Components = { wall } });
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var tank = Resources.Load<SceneObject>("Vehicles/enemyTank")!.Instantiate(new Vector3(0, 0, 30), Maths.Euler(0, 180))
            .Find<TankAIController>()!;
        tank.Initialize();
        tank.Spawn(tank.Transform.Position);
        var shots = 0;
        foreach (var gun in tank.FindAllBelow<WeaponLauncher>())
            gun.OnShot += () => shots++;
        RunUntil(() => shots > 0);
        Assert.True(tank.GetVisibleTargetInRange().Exists());
        Assert.True(Time.Now > 2);
    }
}
