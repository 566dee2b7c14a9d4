using App.Bosses;
using App.Weapons;
using Content.Hud;

namespace Game.Tests.Combat;

public sealed class ScopeTests : CombatTest
{
    /// <summary>Whoever has landed looks about him first.</summary>
    [Fact]
    public void The_scope_comes_back_after_a_throw_but_not_after_a_flight()
    {
        Eye.DestroyNow();
        World.Find<InputContainer>()!.Object.Children.Add(ActionKeys.Unseen("Aim"));
        Own(GunType.Carbine, 20, 20);
        Own(GunType.Grenade, 3, 0);
        var hero = Meet();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        Draw(hero, GunType.Carbine);
        var scope = Of<AimingController>(hero);

        Press(Key.Z);
        RunUntil(() => scope.IsAiming);
        Of<GrenadeThrowController>(hero).Run();
        Of<ShotController>(hero).Stop();
        RunUntil(() => !scope.IsAiming);
        RunUntil(() => scope.IsAiming);

        Press(Key.F);
        RunUntil(() => !scope.IsAiming);
        Run(1);
        Press(Key.F);
        RunUntil(() => scope.CanAim);
        Run(0.5f);
        Assert.False(scope.IsAiming);
        Assert.Equal(60, Camera.Main!.fieldOfView, 1f);
    }

    [Fact]
    public void The_scope_closes_when_a_boss_makes_his_entrance()
    {
        Eye.DestroyNow();
        World.Find<InputContainer>()!.Object.Children.Add(ActionKeys.Unseen("Aim"));
        Own(GunType.Carbine, 20, 20);
        var hero = Meet();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        Draw(hero, GunType.Carbine);
        Resources.Load<SceneObject>("Scenes/BossGround")!.Instantiate(new Vector3(0, 0, 15), Maths.Euler(0, 180));
        Run(0.2f);
        var scope = Of<AimingController>(hero);
        Press(Key.Z);
        RunUntil(() => scope.IsAiming);

        World.Find<BossSpawnPoint>()!.SpawnBossNow();
        Run(1);

        Assert.False(scope.IsAiming);
        Assert.InRange(Camera.Main!.fieldOfView, 30, 90);
    }

    [Fact]
    public void No_flash_of_earlier_shots_shines_when_the_scope_closes()
    {
        Eye.DestroyNow();
        World.Find<InputContainer>()!.Object.Children.Add(ActionKeys.Unseen("Aim"));
        Own(GunType.Cq16, 20, 20);
        var hero = Meet();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        var gun = (WeaponLauncher)Draw(hero, GunType.Cq16);
        var scope = Of<AimingController>(hero);
        Press(Key.Z);
        RunUntil(() => scope.IsAiming);
        PullTrigger(1.5f);
        Assert.True(gun.Ammo < 18);

        Hands.Hold(Key.Z);
        RunUntil(() => !scope.IsAiming);

        Assert.Equal(0, gun.MissileOuter.Sum(muzzle => muzzle.Object.Children.Count(flash => flash.ActiveInHierarchy)));
    }
}
