/*
 * Freezes and petrifies people in various situations and checks that they stay statues while it
 * lasts and are themselves again afterwards. Harden picks one of the two powers, so that a test
 * can run with both. The last two tests deal with reuse: people return to a pool and come back, so
 * nothing of an earlier life may stick to them.
 */
using App.Effects;
using App.Spawn;

namespace Game.Tests.Ai;

/// <summary>People whom a power has frozen through or petrified.</summary>
public sealed class StatueTests : StreetLifeTest
{
    readonly TurnToStoneManager stones =
        Place(new TurnToStoneManager { turnToStonePreffabEffect = Resources.Load<SceneObject>("Powers/Petrifaction") });

    void Harden(SceneObject person, bool isStone)
    {
        if (isStone)
            stones.TurnToStone(person, damage: 10);
        else
            FreezeThrough(person);
    }

    [Fact]
    public void Whom_a_car_knocks_over_in_the_ice_still_lies_there_when_it_has_burst()
    {
        // The head of somebody standing is well above this height in metres.
        const float Lying = 1;
        var man = Citizen("Civilian", new(0, 0.02f, 12));
        FreezeThrough(man);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!
            .Instantiate(man.Transform.Position - Vector3.UnitZ * 6, Quaternion.Identity);
        // The 6 m take less than half a second at 14 m/s, so the car meets him while he is still
        // frozen.
        car.Find<Body>()!.Velocity = new(0, 0, 14);
        RunUntil(() => man.Find<RagdollHelper>()!.VeryRagdolled, 2);
        Run(4);
        Assert.InRange(man.Find<Animator>()!.GetBone(HumanBone.Head)!.Position.Y, 0, Lying);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_lies_there_as_a_statue_neither_gets_up_nor_falls_through_the_street(bool isStone)
    {
        var man = Citizen("Civilian", new(0, 0, 12));
        man.Find<RagdollHelper>()!.Ragdolled = true;
        Run(1);
        Harden(man, isStone);
        // The check sits inside the condition, so he is tested again and again until he dies and
        // not just at the end.
        RunUntil(() =>
        {
            Assert.True(man.Find<RagdollHelper>()!.VeryRagdolled);
            return man.Find<Health>()!.Dead();
        }, 4);
        Run(1);
        // A body that fell through the street would be below 0, one that stood up above 0.5.
        Assert.InRange(man.Whereabouts.Y, 0, 0.5f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_statue_does_not_shoot(bool isStone)
    {
        // The hero must survive the shooting, or it would end for the wrong reason.
        Hero.Find<Health>()!.maxHealth = 1e6f;
        var man = Citizen("Gangster", new(0, 0, 14), AITemperament.Brave);
        var shots = 0;
        foreach (var gun in man.FindAllBelow<WeaponLauncher>(includeInactive: true))
            gun.OnShot += () => shots++;
        // Lying 20 seconds ahead, the noise stays fresh for the whole test.
        AIScanner.LastNoiseTime = Time.Now + 20;
        // No harm is done, but he learns that the hero shot at him.
        man.Find<Health>()!.ApplyDamage(0, DamageTypes.Shot, Hero);
        // He must have fired once before he is hardened, else silence would prove nothing.
        RunUntil(() => shots > 0, 10);
        Harden(man, isStone);
        // One picture is left for a shot already under way; counting starts after it.
        Run(Picture);
        shots = 0;
        RunUntil(man.Find<Health>()!.Dead, 4);
        Assert.Equal(0, shots);
    }

    /// <summary>People come back from the pools, and powers meet the same ones again.</summary>
    [Fact]
    public void Whoever_was_of_ice_when_he_first_turned_to_stone_looks_like_himself_in_later_lives()
    {
        var man = Citizen("Civilian", new(0, 0, 12));
        var skin = man.FindBelow<SkinnedMeshRenderer>()!;
        var own = skin.materials;
        FreezeThrough(man);
        // In the first life stone comes over ice, in the second over a man who has just returned.
        for (var life = 0; life < 2; life++)
        {
            Run(1);
            stones.TurnToStone(man, damage: 10);
            // Inactive means that he is dead and put away, so the spawner can bring him back.
            RunUntil(() => !man.ActiveInHierarchy, 10);
            World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, new(0, 0, 12), isWalking: true, force: false);
        }
        // If the spawner had taken somebody else, the materials below would belong to a man still
        // put away.
        Assert.True(man.ActiveInHierarchy);
        Assert.Equal(own, skin.materials);
    }

    /// <summary>Drivers come from the pools, too.</summary>
    [Fact]
    public void A_car_turns_to_stone_also_when_its_driver_was_petrified_in_an_earlier_life()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.1f, 12), Quaternion.Identity);
        var driver = Citizen("Civilian", new(0, 0, 20));
        stones.TurnToStone(driver, damage: 10);
        // Resetting ends his first petrifaction, as it does when he is used again.
        driver.Find<Resetor>()!.ResetStates();
        driver.SetParent(car);

        stones.TurnToStone(car, damage: 10);

        Assert.True(car.Find<Body>()!.isKinematic);
        // The power is aimed at the car alone; its driver keeps his animation.
        Assert.True(driver.Find<Animator>()!.Enabled);
    }
}
