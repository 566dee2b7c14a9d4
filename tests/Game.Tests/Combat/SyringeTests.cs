/*
 * Checks the gun whose dart makes a head swell and burst, and what the same dart does to a car's
 * wheels. The constructor sets up the services and a hero who holds the gun. Shoot then aims the
 * eye and fires one dart, and the tests watch the scale of the head bone or the wheels, where
 * Vector3.Zero stands for burst. One test skips the gun and takes the effects from the pool
 * itself.
 */
using App.AI;
using App.Fighting;
using App.Vehicles;
using App.Weapons;

namespace Game.Tests.Combat;

public sealed class SyringeTests : CombatTest
{
    readonly SceneObject hero;

    public SyringeTests()
    {
        World.Place(new SceneObject("Car services") { Components =
        {
            new FragmentableObjectCache(), new VehiclesManager(),
            new QualitySchemeManager { schemes = Resources.Load<QualitySchemes>("Settings/QualitySchemes")! },
        } });
        hero = Meet();
        Of<ShotController>(hero).gunType = GunType.HeadCracker;
        Run(0.5f);
    }

    /// <summary>
    /// Looked up afresh on each use, so it is the syringe the hero has at that moment.
    /// </summary>
    Syringe Gun => hero.FindBelow<Syringe>()!;

    /// <summary>Until the dart has left.</summary>
    void Shoot(Vector3 at)
    {
        Eye.Transform.LookAt(at);
        Run(0.1f);
        Hands.Hold(Key.MouseLeft);
        // The trigger is held until the gun is empty, because the dart need not leave in the frame
        // of the press.
        RunUntil(() => Gun.GetAmmo() == 0, 1);
        Hands.Release(Key.MouseLeft);
    }

    [Fact]
    public void Whoever_is_hit_chokes_until_his_head_bursts()
    {
        var victim = Opponent(new(0, 0, 6));
        Run(0.2f);
        Shoot(new(0, 1.2f, 6));
        var head = victim.Find<Animator>()!.GetBone(HumanBone.Head)!;
        Run(0.3f);
        Assert.InRange(head.LocalScale.X, 1.05f, 2);

        RunUntil(() => head.LocalScale == Vector3.Zero, 6.5f);
        Assert.True(victim.Find<Health>()!.Dead());
        // Shoot left the gun at 0, so it has loaded itself again meanwhile.
        Assert.Equal(1, Gun.GetAmmo());
    }

    [Fact]
    public void A_second_dart_leaves_a_swelling_head_to_the_first()
    {
        var victim = Opponent(new(0, 0, 6));
        Run(0.2f);
        var head = victim.Find<Animator>()!.GetBone(HumanBone.Head)!;
        var first = Swell();
        Run(0.4f);
        var second = Swell();
        RunUntil(() => head.LocalScale == Vector3.Zero, 7);
        Run(1);
        // The second effect must have withdrawn, and a second after the burst it must not have
        // given the head its size back.
        Assert.Equal((false, Vector3.Zero), (second.Object.ActiveInHierarchy, head.LocalScale));

        // Only the return of the first effect to the pool restores the head, so the next user of
        // this body finds it whole.
        first.Despawn();
        Assert.Equal((true, Vector3.One), (head.Object.Active, head.LocalScale));

        HeadExplosion Swell()
        {
            var effect = ServiceLocator.Get<SmartPooler>()!.Pop(Gun.headExplosionTemplate, Vector3.Zero, Quaternion.Identity)
                .Find<HeadExplosion>()!;
            effect.SetTarget(victim, hero, explosionTime: 0, pumping: false);
            return effect;
        }
    }

    [Fact]
    public void The_wheels_of_a_car_burst_once_and_are_whole_again_when_it_is_repaired()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.02f, 6), Maths.Euler(0, 90));
        var bystander = Opponent(new(4, 0, 9));
        Run(0.5f);
        Shoot(new(0, 0.7f, 6));
        var wheels = car.Find<CarController>()!.m_WheelMeshes;
        var before = HealthOf(car);

        RunUntil(() => !wheels[0].Active, 4);
        // The wheels together cost a quarter of the full health, once: with a MaxHealth of 400
        // that is 100. A burst counted for each wheel would take more.
        Assert.Equal(before - car.Find<Health>()!.MaxHealth / 4, HealthOf(car), 1f);
        // The bystander is 5 from the middle of the car and is thrown down; the hero, further off,
        // stays on his feet.
        Assert.True(Of<RagdollHelper>(bystander).Ragdolled);
        Assert.False(Of<RagdollHelper>(hero).Ragdolled);

        car.Find<Health>()!.Repair();
        Run(0.1f);
        Assert.All(wheels, static wheel => Assert.True(wheel.Active && wheel.Transform.LocalScale == Vector3.One));
    }
}
