/*
 * Follows the scope of a hero's gun through whatever closes or delays it: a throw, a flight, a
 * boss's entrance, his own key and a reload. Each test gets its hero from Take, opens or asks for
 * the scope with Z, and then waits on IsAiming or CanAim of the AimingController. Two of them also
 * look at the camera's field of view, which must be back in its usual range once the scope is
 * closed.
 */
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
        Own(GunType.Grenade, 3, 0);
        var (hero, _) = Take(GunType.Carbine, rounds: 20);
        var scope = Of<AimingController>(hero);

        Press(Key.Z);
        RunUntil(() => scope.IsAiming);
        Of<GrenadeThrowController>(hero).Run();
        Of<ShotController>(hero).Stop();
        RunUntil(() => !scope.IsAiming);
        // Z is not pressed again, so the scope has to come back by itself.
        RunUntil(() => scope.IsAiming);

        Press(Key.F);
        RunUntil(() => !scope.IsAiming);
        Run(1);
        Press(Key.F);
        // CanAim shows that he may aim again; the half second after it gives the scope time to
        // open wrongly before the check.
        RunUntil(() => scope.CanAim);
        Run(0.5f);
        Assert.False(scope.IsAiming);
        Assert.Equal(60, Camera.Main!.fieldOfView, 1f);
    }

    [Fact]
    public void The_scope_closes_when_a_boss_makes_his_entrance()
    {
        var (hero, _) = Take(GunType.Carbine, rounds: 20);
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
        var (hero, _) = Take(GunType.Cq16, rounds: 20);
        var gun = (WeaponLauncher)Of<ShotController>(hero).GetWeapon()!;
        var scope = Of<AimingController>(hero);
        Press(Key.Z);
        RunUntil(() => scope.IsAiming);
        PullTrigger(1.5f);
        // At least three rounds must be gone, or there would be few flashes to leave behind.
        Assert.True(gun.Ammo < 18);

        Hands.Hold(Key.Z);
        RunUntil(() => !scope.IsAiming);

        // Flashes hang as children under the muzzles, so one that is still active there would be
        // counted.
        Assert.Equal(0, gun.MissileOuter.Sum(muzzle => muzzle.Object.Children.Count(flash => flash.ActiveInHierarchy)));
    }

    /// <summary>Its button is on the screen only while he can look through it.</summary>
    [Fact]
    public void Whoever_asks_for_the_scope_during_a_reload_gets_it_afterwards()
    {
        var (hero, button) = Take(GunType.Carbine, rounds: 1);
        var scope = Of<AimingController>(hero);
        Press(Key.MouseLeft);
        // The only round in the gun is fired, and CanAim turns false as the reload begins.
        RunUntil(() => !scope.CanAim, 2);

        // The button goes before Z is pressed and returns only when he can aim, so the wish has to
        // outlast the time without a button.
        button.Active = false;
        Press(Key.Z);
        Assert.False(scope.CanAim);
        RunUntil(() => scope.CanAim, 4);
        button.Active = true;

        RunUntil(() => scope.IsAiming, 0.5f);
    }

    (SceneObject Hero, SceneObject Button) Take(GunType gun, int rounds)
    {
        // The eye already in the scene goes first, so that the one loaded below is the one that
        // aims.
        Eye.DestroyNow();
        var button = ActionKeys.Unseen("Aim");
        World.Find<InputContainer>()!.Object.Children.Add(button);
        Own(gun, rounds, 20);
        var hero = Meet();
        Resources.Load<SceneObject>("Scenes/Eye")!.Instantiate();
        Draw(hero, gun);
        return (hero, button);
    }
}
