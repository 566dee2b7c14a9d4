using App.Weapons;
using Game.Tests.Player;

namespace Game.Tests.Combat;

/// <summary>The hero and others on a bare floor, with everything that fighting needs.</summary>
public abstract class CombatTest : HeroTest
{
    protected CombatTest()
    {
        World.Place(new SceneObject("Pool") { Components = { new SmartPooler(), new EffectsManager(), new AddressableAssetsManager() } });
        Eye.Transform.Position = new(1, 1.8f, -3);
    }

    /// <summary>Somebody who can fight and has no will of his own.</summary>
    protected static SceneObject Opponent(Vector3 at, float yaw = 180, float health = 100)
    {
        var person = Resources.Load<SceneObject>("Yard/Sparring")!.Instantiate(at, Maths.Euler(0, yaw));
        person.Find<Health>()!.MaxHealth = health;
        person.Find<Health>()!.ResetHealth(1);
        return person;
    }

    protected static GunSaveEntity SaveOf(GunType type) => ServiceLocator.Get<SaveEntities>()!.PlayerSave.GetGunSave(type)!;

    /// <summary>Before the hero is there.</summary>
    protected static void Own(GunType type, int ammo, int reserve)
    {
        var save = SaveOf(type);
        (save.buyed, save.ammo, save.ammoReserve) = (true, ammo, reserve);
    }

    protected static float HealthOf(SceneObject person) => person.Find<Health>()!.GetCurrentHealthNumeric();

    protected static string StateOf(SceneObject person)
    {
        var animator = person.Find<Animator>()!;
        return (animator.IsInTransition() ? animator.GetNextState() : animator.GetState()).Path.Split('.')[^1];
    }

    /// <summary>The hero takes a weapon that he owns into his hands.</summary>
    protected static IWeapon Draw(SceneObject hero, GunType type)
    {
        Run(0.3f);
        Of<WeaponInventory>(hero).SetControllers(type);
        Run(0.7f);
        return Of<ShotController>(hero).GetWeapon()!;
    }

    protected WeaponLauncher Hold(GunType type, int ammo, int reserve)
    {
        Own(type, ammo, reserve);
        return (WeaponLauncher)Draw(Meet(), type);
    }

    protected void PullTrigger(float seconds)
    {
        Hands.Hold(Key.MouseLeft);
        Run(seconds);
        Hands.Release(Key.MouseLeft);
    }
}
