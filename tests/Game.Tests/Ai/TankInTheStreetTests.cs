/*
 * Sends war machines against the hero with something in between: a house that hides him, or street
 * furniture on the way. Each machine is set up with Initialize and then Spawn, after which only
 * the world runs. The hero gets a million health so that he outlives the hunt.
 */
using App.AI;

namespace Game.Tests.Ai;

public sealed class TankInTheStreetTests : StreetLifeTest
{
    [Fact]
    public void A_tank_with_a_house_before_it_drives_on_until_it_sees_the_hero()
    {
        // The wall is 60 metres wide, 8 high and 1 thick and stands at Z = 13.5 to 14.5, between
        // the tank at 30 and the hero at 0.
        var wall = new BoxCollider { center = new(0, 4, 14), size = new(60, 8, 1) };
        World.Place(new SceneObject("House") { Layer = Layers.Climbable, Components = { wall } });
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var tank = Resources.Load<SceneObject>("Vehicles/enemyTank")!.Instantiate(new Vector3(0, 0, 30), Maths.Euler(0, 180))
            .Find<TankAIController>()!;
        tank.Initialize();
        tank.Spawn(tank.Transform.Position);
        var shots = 0;
        // One counter serves all launchers of the tank, so whichever gun fires first ends the
        // wait.
        foreach (var gun in tank.FindAllBelow<WeaponLauncher>())
            gun.OnShot += () => shots++;
        RunUntil(() => shots > 0);
        Assert.True(tank.GetVisibleTargetInRange().Exists());
        // A shot in the first moments would mean that the tank had fired with the house still
        // before it.
        Assert.True(Time.Now > 2);
    }

    [Theory]
    [InlineData("enemyTank")]
    [InlineData("enemyMech")]
    public void Whatever_stands_in_the_way_of_a_machine_that_hunts_the_hero_falls(string id)
    {
        Hero.Find<Health>()!.maxHealth = 1e6f;
        // Nearest to the machine comes first: it starts at Z = 80 and meets 70, 64 and 58 on its
        // way to the hero, each half a metre off its line.
        SceneObject[] things = [Thing("City/Props/Kiosk", 70), Thing("City/Props/Lamp", 64), Thing("Plants/Linden", 58)];
        var machine = Resources.Load<SceneObject>($"Vehicles/{id}")!.Instantiate(new Vector3(0, 0, 80), Maths.Euler(0, 180))
            .Find<AIController>()!;
        machine.Initialize();
        machine.Spawn(machine.Transform.Position);
        // A thing counts as fallen when it is gone or leans more than 60 degrees, since the upward
        // part of its own up axis is then below cos 60 = 0.5. Existence is asked first, as a
        // destroyed thing has no pose to read.
        RunUntil(() => things.All(static thing => !thing.Exists() || thing.Transform.Up.Y < 0.5f), 12);

        static SceneObject Thing(string name, float z) =>
            Resources.Load<SceneObject>(name)!.Instantiate(new(0.5f, 0, z), Quaternion.Identity);
    }
}
