/*
 * Lets the police helicopter attack a hero on foot and listens to the shots of its guns. The first
 * tests put him at the origin and give him so much health that he outlives the attack, then count
 * shots or measure the gaps between them. The others check whom the guns name as their owner and
 * that a SplineCircuit sends a replacement after a loss.
 */
namespace Game.Tests.Vehicles;

/// <summary>The police helicopter against somebody on foot.</summary>
public sealed class GunnerTests : FlightTest
{
    [Fact]
    public void Shoots_in_bursts_with_pauses_until_it_is_shot_down()
    {
        Pilot.Transform.Position = default;
        var helicopter = Resources.Load<SceneObject>("Vehicles/enemyHelicopter")!.Instantiate(new(0, 16, -24), Quaternion.Identity);
        Pilot.Find<Health>()!.maxHealth = 1e6f;
        // Fills him up to the new maximum; raising the maximum comes first.
        Pilot.Find<Health>()!.ResetHealth(1);
        var gun = helicopter.FindAllBelow<WeaponLauncher>(includeInactive: true).Find(launcher => launcher.gunType == GunType.Minigun)!;
        var shots = new List<float>();
        gun.RegisterOnShot(() => shots.Add(Time.Now));
        Run(14);
        // Gaps of more than a second are pauses, shorter ones belong to a burst. Shots at 3.0, 3.1
        // and 5.2 s give gaps of 0.1 and 2.1, and only the second counts.
        var pauses = shots.Zip(shots.Skip(1), (one, next) => next - one).Where(gap => gap > 1).ToArray();
        Assert.InRange(pauses.Length, 2, 4);
        Assert.All(pauses, pause => Assert.InRange(pause, 1.9f, 2.4f));

        helicopter.Find<Health>()!.ApplyDamage(5000, DamageTypes.Shot, Pilot);
        RunUntil(() => helicopter.IsDestroyed, 8);
        Assert.Contains(World.Roots, root => root.Name == "Wreck" && root.Active);
    }

    [Fact]
    public void Holds_its_fire_as_soon_as_the_hero_is_arrested()
    {
        Pilot.Transform.Position = default;
        Pilot.Find<Health>()!.maxHealth = 1e6f;
        Pilot.Find<Health>()!.ResetHealth(1);
        var police = Place(new CrimeManager { criminalityTresholds = [1000] });
        var helicopter = Resources.Load<SceneObject>("Vehicles/enemyHelicopter")!.Instantiate(new(0, 16, -24), Quaternion.Identity);
        var shots = 0;
        foreach (var gun in helicopter.FindAllBelow<WeaponLauncher>())
            gun.OnShot += () => shots++;
        // It has to be firing first, or the silence after the arrest would prove nothing.
        RunUntil(() => shots > 5, 20);

        police.SetBusted(true);
        shots = 0;
        Run(6);
        Assert.Equal(0, shots);
    }

    /// <summary>Arrows show him from where, and his death is no crime of the hero's.</summary>
    [Fact]
    public void Whom_it_hits_knows_that_it_was_the_helicopter_wherever_in_the_scene_it_hangs()
    {
        var helicopter = Resources.Load<SceneObject>("Vehicles/enemyHelicopter")!.Copy();
        // Hung below another object, so a gun that took the topmost object for its owner would
        // name the wrong one.
        World.Place(new SceneObject("Police helicopters") { Children = { helicopter } });
        Run(0.5f);
        Assert.All(helicopter.FindAllBelow<WeaponLauncher>(includeInactive: true), gun => Assert.Equal(helicopter, gun.Owner));
    }

    [Fact]
    public void After_one_is_shot_down_another_comes()
    {
        Pilot.Transform.Position = default;
        Pilot.Find<Health>()!.maxHealth = 1e6f;
        Pilot.Find<Health>()!.ResetHealth(1);
        // A crime of 10 passes the first three thresholds and not the fourth, and with no decrease
        // it stays there for the whole test.
        var police = new CrimeManager { criminalityTresholds = [1, 1, 1, 1000], decreaseCriminalitySpeed = 0 };
        World.Place(new SceneObject("Police") { Components = { police } });
        police.SetCrime(10);
        var template = Resources.Load<SceneObject>("Vehicles/enemyHelicopter")!;
        var way = new Spline { closed = true, points = [new(new(30, 30, 0)), new(new(0, 30, 30)), new(new(-30, 30, 0))] };
        var first = template.Copy();
        first.Find<SplineFollower>()!.spline = way;
        var circuit = new SplineCircuit
        {
            spline = new SceneObject("Way") { Components = { way } }, vehicle = first, template = template, replacementTime = 20
        };
        World.Place(new SceneObject("Ground") { Components = { circuit }, Children = { circuit.spline, first } });
        Run(9);
        first.Find<Health>()!.Kill(0, null);
        RunUntil(() => first.IsDestroyed, 8);
        // Two seconds less than the replacement time, so the place must still be empty.
        Run(18);
        Assert.False(circuit.vehicle.Exists());
        RunUntil(() => circuit.vehicle.Exists(), 20);
        // A replacement that merely hangs there isn't enough: it has to cover more than 5 m in the
        // next second.
        var place = circuit.vehicle!.Transform.Position;
        Run(1);
        Assert.True(circuit.vehicle.ActiveInHierarchy && Vector3.Distance(circuit.vehicle.Transform.Position, place) > 5,
            "It doesn't fly its rounds.");
    }
}
