/*
 * Plays through the hero's rays, both those cast as a power with Digit1 and the laser eyes on a
 * button of their own, and checks whom they reach, what they cost and what they leave behind. A
 * typical test places a victim, lets the scene settle, pins the aim, learns the power into the
 * first slot and then holds the key. The ray lives only as long as the key is down, so tests that
 * compare two casts have to release it in between. Outcomes are mostly awaited with a time limit
 * instead of being read at a fixed moment.
 */
using App.Effects;
using App.Powers;
using App.Weapons;
using Content.Clips.Streets;
using Content.Quests;

namespace Game.Tests.Powers;

public sealed class RayTests : TrialTest
{
    [Theory]
    [InlineData("laserEyes")]
    [InlineData("lifeDrain")]
    [InlineData("winterBreath")]
    [InlineData("laserEyes", true)]
    [InlineData("lifeDrain", true)]
    public void A_ray_comes_after_the_arm_is_up_and_meets_whoever_is_ahead(string id, bool lies = false)
    {
        var victim = Opponent(new(0, 0, 6), health: 5000);
        if (lies)
            Fell(victim);
        Run(0.2f);
        // The hero starts wounded, so that a life drain has something to give back to him.
        Of<Health>(Hero).ResetHealth(0.5f);
        // A ragdoll's limbs may lie away from its object, so the aim for a lying victim comes from
        // the ragdoll itself.
        Aim(lies ? Of<RagdollHelper>(victim).Whereabouts : new(0, 1.2f, 6));
        var (power, health) = (Learn(id), HealthOf(Hero));
        // One that rests on the next button leaves his arm alone.
        Powers.SetAbility(id == "lifeDrain" ? "laserEyes" : "lifeDrain", 1);
        Hands.Hold(Key.Digit1);
        // The beam is still switched off here, hence the search among inactive objects.
        var ray = power.FindBelow<Beam>(includeInactive: true)!;
        Run(0.1f);
        Assert.False(ray.IsActive);

        RunUntil(() => ray.IsActive);
        // Cold may freeze the victim before it costs him any health, so a frozen animator counts
        // as being met too.
        RunUntil(() => HealthOf(victim) < 5000 || victim.Find<Animator>()!.IsFrozen, 3);

        if (id == "lifeDrain")
            Assert.True(HealthOf(Hero) > health);
        Hands.Release(Key.Digit1);
        Run(0.1f);
        Assert.False(ray.IsActive);
    }

    [Theory]
    [InlineData("laserEyes")]
    [InlineData("lifeDrain")]
    public void The_hero_learns_from_whoever_dies_in_his_ray(string id)
    {
        var victim = Opponent(new(0, 0, 6), health: 20);
        Run(0.2f);
        Aim(new(0, 1.2f, 6));
        Learn(id);
        var deaths = 0;
        ServiceLocator.SubscribeMessage(MessageID.Agent.Died, this, () => deaths++);
        Hands.Hold(Key.Digit1);
        RunUntil(() => Of<Health>(victim).Dead(), 4);
        // Half a second more gives a second death message time to arrive, which the exact count of
        // 1 would then catch.
        Run(0.5f);
        Assert.Equal(1, deaths);
    }

    [Fact]
    public void Whoever_is_weak_freezes_through_in_winters_breath_and_bursts()
    {
        var victim = WeakBeforeWintersBreath();
        Hands.Hold(Key.Digit1);

        // Ice has to come first and death second: the animator is checked in between, while the
        // victim is still encased.
        RunUntil(() => victim.FindBelow<CharacterIce>().Exists(), 4);
        Assert.False(victim.Find<Animator>()!.Enabled);
        RunUntil(() => Of<Health>(victim).Dead(), 4);
    }

    [Fact]
    public void Winters_breath_leaves_statues_of_stone_alone()
    {
        var victim = WeakBeforeWintersBreath();
        // Turned to stone before the ray starts, the victim must die without ever having got ice;
        // the manager comes from the base class.
        World.Find<TurnToStoneManager>()!.TurnToStone(victim, damage: 10);
        Hands.Hold(Key.Digit1);

        RunUntil(Of<Health>(victim).Dead, 4);
        Assert.False(victim.FindBelow<CharacterIce>().Exists());
    }

    [Fact]
    public void Burning_eyes_soon_go_out_need_rest_and_spare_the_hero_wherever_he_hangs()
    {
        // Hangs the hero below another object, so that his own eyes must spare him there as well;
        // the unchanged health at the end proves it.
        Hero.SetParent(World.Place(new SceneObject("Players")));
        var health = HealthOf(Hero);
        InputMap.Buttons["Laser"] = [Key.T];
        var (eyes, energy) = (Of<LaserEyesController>(Hero), Of<EnergyScript>(Hero));
        Hands.Hold(Key.T);
        Run(1.5f);
        Assert.True(eyes.Running);

        // The key stays down to the end. The eyes must fail between 1.5 and 2.5 seconds, still be
        // out half a second later, and start again by themselves once energy is back to about 0.2.
        RunUntil(() => !eyes.Running, 1);
        Run(0.5f);
        Assert.False(eyes.Running);
        RunUntil(() => eyes.Running);
        Assert.InRange(energy.GetCurrentEnergy(), 0.15f, 0.25f);
        Assert.Equal(health, HealthOf(Hero));
    }

    [Theory]
    [InlineData(Key.T, Key.S, 0, -1)]
    [InlineData(Key.T, Key.D, 1, 0)]
    [InlineData(Key.Digit1, Key.S, 0, -1)]
    public void Whoever_holds_a_ray_on_somebody_steps_back_and_aside_with_his_eyes_on_him(Key ray, Key way, float x, float z)
    {
        InputMap.Buttons["Laser"] = [Key.T];
        Learn("winterBreath");
        Aim(new(0, 1.2f, 30));
        Hands.Hold(ray);
        Run(0.1f);
        Hands.Hold(way);
        Run(1);

        // The dot product measures the way gone in the expected direction: for S that is (0, 0,
        // -1), so standing at z = -2 gives 2, which passes.
        Assert.True(Vector3.Dot(Hero.Transform.Position, new(x, 0, z)) > 1.5f);
        // More than 0.9 means that he still faces within about 26 degrees of the aim, although he
        // walks backwards or sideways.
        Assert.True(Hero.Transform.Forward.Z > 0.9f);
    }

    [Fact]
    public void Eyes_that_are_kept_burning_by_blows_cost_as_much_and_leave_no_time_for_fists()
    {
        (InputMap.Buttons["Laser"], InputMap.Buttons["Attack"]) = ([Key.T], [Key.F]);
        Hands.Hold(Key.T);
        Run(0.1f);
        // The blow's button goes down before the laser's comes up, so there is no moment without
        // either and the eyes have no reason to go out.
        Hands.Hold(Key.F);
        Hands.Release(Key.T);
        Run(1);
        Assert.True(Of<LaserEyesController>(Hero).Running);
        Assert.False(Of<AdvancedFightController>(Hero).Running());

        RunUntil(() => !Of<LaserEyesController>(Hero).Running, 2);
    }

    /// <summary>Roads and shops are full of things that only feel who comes by.</summary>
    [Fact]
    public void A_ray_reaches_through_what_nobody_sees_as_far_as_it_should()
    {
        // A trigger across the line of fire, 20 units in front of the victim; the ray must neither
        // stop at it nor have its range cut.
        World.Place(new SceneObject("Sensor") { Transform = { LocalPosition = new(0, 1, 10) },
            Components = { new BoxCollider { size = new(6, 6, 1), isTrigger = true } } });
        var victim = Opponent(new(0, 0, 30), health: 5000);
        Run(0.2f);
        Aim(new(0, 1.2f, 30));
        var ray = Learn("laserEyes");
        Hands.Hold(Key.Digit1);

        RunUntil(() => HealthOf(victim) < 5000, 3);

        Assert.Equal(ray.GetFinalRange(), ray.FindBelow<App.Effects.IBeamEffect>(includeInactive: true)!.MaxRange);
    }

    [Fact]
    public void Snow_and_threads_reach_as_far_as_their_ray_and_end_at_walls()
    {
        // The aim lies far beyond both rays, so the lengths measured first are the rays' own
        // limits and not the distance to the target.
        Aim(new(0, 1.2f, 60));
        Assert.Equal(14, Threads(), 0.1f);
        Assert.Equal(18, Snow(), 0.1f);

        Block(new(0, 0, 6), new(8, 4, 0.5f), Layers.Climbable);

        Assert.InRange(Threads(), 4, 6);
        Assert.InRange(Snow(), 4, 6);

        float Threads() => Hold("lifeDrain").FindBelow<Tentacles>()!.length;

        float Snow()
        {
            var snow = Hold("winterBreath").FindBelow<ParticleSystem>()!;
            // The farthest a flake can fly is its longest life times its highest speed; 2 seconds
            // at 9 units a second would make 18.
            return snow.startLife.Most * snow.startSpeed.Most;
        }

        Ability Hold(string id)
        {
            // The key may still be down from the call before. Letting go and running on ends the
            // old ray, so that the next one is cast afresh and measures the wall as it is now.
            Hands.Release(Key.Digit1);
            Run(0.1f);
            var ray = Learn(id);
            Hands.Hold(Key.Digit1);
            Run(0.5f);
            return ray;
        }
    }

    /// <summary>
    /// Leaves the victim with little health, so that cold can finish him within seconds, and the
    /// power learnt but not yet cast. The caller can still change the victim before pressing the
    /// key.
    /// </summary>
    SceneObject WeakBeforeWintersBreath()
    {
        var victim = Opponent(new(0, 0, 6), health: 5000);
        Run(0.2f);
        Of<Health>(victim).ResetHealth(0.2f);
        Aim(new(0, 1.2f, 6));
        Learn("winterBreath");
        return victim;
    }

    /// <summary>Nothing moves it any more.</summary>
    static void Aim(Vector3 at)
    {
        var aim = World.Find<VirtualTarget>()!;
        aim.Enabled = false;
        aim.Transform.Position = at;
    }

    /// <summary>The city can't do without her: she is soon back, and not of ice.</summary>
    [Fact]
    public void Winters_breath_freezes_those_who_belong_to_a_place_too()
    {
        var person = World.Place(Givers.Friends(Leisure.Applaud)[0]);
        person.Transform.Position = new(0, 0, 5);
        Run(0.3f);
        var skin = person.FindBelow<SkinnedMeshRenderer>()!;
        var own = skin.material;
        Of<Health>(person).ResetHealth(0.3f);
        Learn("winterBreath");

        Hands.Hold(Key.Digit1);
        RunUntil(() => Of<Health>(person).Dead());
        Hands.Release(Key.Digit1);

        // Being alive again isn't enough: the skin must also wear the very material it had before
        // the ice.
        RunUntil(() => !Of<Health>(person).Dead() && skin.material == own, 20);
    }

    [Fact]
    public void No_drops_of_life_flow_from_the_dead()
    {
        var victim = Opponent(new(0, 0, 4), health: 60);
        var drops = Learn("lifeDrain").FindBelow<DrainParticles>(includeInactive: true)!.Object;
        Run(0.3f);

        Hands.Hold(Key.Digit1);
        RunUntil(() => drops.Active);
        RunUntil(() => HealthOf(victim) == 0);
        Run(0.5f);

        // The key is still held and the ray still runs, so it is the victim's death that stopped
        // the drops, not the end of the power.
        Assert.Equal((true, false), (Powers.Primary!.IsRunning, drops.Active));
    }

    [Theory]
    [InlineData("laserEyes", true)]
    [InlineData("winterBreath", false)]
    public void A_bench_goes_up_in_flames_in_a_hot_ray_and_only_to_pieces_in_a_cold_one(string id, bool burns)
    {
        // Breaking the bench needs this cache in the scene.
        World.Place(new SceneObject("Pieces") { Components = { new FragmentableObjectCache() } });
        var bench = Resources.Load<SceneObject>("City/Props/Bench")!.Instantiate(new(0, 0, 5), Quaternion.Identity);
        Aim(new(0, 0.4f, 5));
        Learn(id);
        Hands.Hold(Key.Digit1);

        RunUntil(() => !bench.Exists(), 5);

        var pieces = World.Find<FragmentableObject>()!;
        // The burnt material among those of the pieces tells fire from cold; both rays must
        // destroy the bench.
        Assert.Equal(burns, pieces.FindBelow<MeshRenderer>()!.materials.Contains(pieces.burnedMaterial));
    }
}
