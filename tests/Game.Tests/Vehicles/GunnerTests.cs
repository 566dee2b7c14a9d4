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
        Pilot.Find<Health>()!.ResetHealth(1);
        var gun = helicopter.FindAllBelow<WeaponLauncher>(includeInactive: true).Find(launcher => launcher.gunType == GunType.Minigun)!;
        var shots = new List<float>();
        gun.RegisterOnShot(() => shots.Add(Time.Now));
        Run(14);
        var pauses = shots.Zip(shots.Skip(1), (one, next) => next - one).Where(gap => gap > 1).ToArray();
        Assert.InRange(pauses.Length, 2, 4);
        Assert.All(pauses, pause => Assert.InRange(pause, 1.9f, 2.4f));

        helicopter.Find<Health>()!.ApplyDamage(5000, DamageTypes.Shot, Pilot);
        Until(() => helicopter.IsDestroyed, 8, "It stays in the air.");
        Assert.Contains(World.Roots, root => root.Name == "Wreck" && root.Active);
    }
}
