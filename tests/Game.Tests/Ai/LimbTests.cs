/*
 * Covers what follows when a body loses a part: the severed piece lies in the world as a LostLimb,
 * a lost head kills, a lost leg keeps its owner on the ground, and a reset or a revival makes him
 * whole. The tests cut with CutBonePart, or burst with InflateToDead and HeadExplosion, let time
 * pass, and then read Health, the bones and the loose limbs.
 */
namespace Game.Tests.Ai;

public sealed class LimbTests : StreetLifeTest
{
    [Fact]
    public void A_lost_arm_lies_there_and_looks_like_his_until_his_next_life()
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        var limbs = person.Find<LimbController>()!;
        // The same arm is cut twice on purpose: the second cut finds it gone already and must not
        // leave another LostLimb, which Assert.Single would notice.
        for (var cut = 0; cut < 2; cut++)
            limbs.CutBonePart(HumanBone.RightUpperArm, Hero, playFleshGroundHitSounds: true, displayBoneBlood: true);
        var arm = Assert.Single(World.FindAll<LostLimb>());
        Assert.Equal(person.FindBelow<SkinnedMeshRenderer>()!.mesh, arm.skin.mesh);
        Run(2);
        Assert.InRange(arm.Transform.Position.Y, 0, 0.2f);
        Assert.True(arm.Find<FleshTrigger>()!.bPlayed && !limbs.CanShot() && !person.Find<Health>()!.Dead());

        limbs.ResetStates();
        Assert.Empty(World.FindAll<LostLimb>());
        // The lower arm hangs below the bone that was cut, so its scale shows that the whole arm
        // is back and not just the stump.
        Assert.Equal(Vector3.One, limbs.GetBoneTransform(HumanBone.RightLowerArm)!.LocalScale);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_loses_his_head_or_only_his_life_at_the_wheel_is_dead_beside_his_car(bool losesHead)
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(0, 0.05f, 20), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var person = Citizen("Civilian", new(4, 0, 20));
        person.Find<CarDriver>()!.RunDirectlySitting(car);
        Run(0.5f);
        // Both ways to die must end alike: he is dead, has no parent any more and so is out of the
        // car, and the car has no driver.
        if (losesHead)
            person.Find<LimbController>()!.CutBonePart(HumanBone.Neck, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        else
            person.Find<Health>()!.Kill(DamageTypes.Punch, null);
        Run(0.5f);
        Assert.Equal((true, false, false), (person.Find<Health>()!.Dead(), person.Parent.Exists(), car.Driver.Exists()));
    }

    [Fact]
    public void Who_swells_slowly_sinks_back_and_who_swells_on_bursts_once()
    {
        var person = Citizen("Civilian", new(0, 0, 12));
        var limbs = person.Find<LimbController>()!;
        // Swelling wears off with time. The second dose of 0.6 comes five seconds after the first
        // and does not burst him, though together they make 1.2; the third follows at once and
        // does. The fourth returns false, because he can burst only once.
        Assert.False(limbs.InflateToDead(0.6f, Hero));
        Run(5);
        Assert.False(limbs.InflateToDead(0.6f, Hero));
        Assert.Equal((true, false), (limbs.InflateToDead(0.6f, Hero), limbs.InflateToDead(0.6f, Hero)));
        Assert.True(person.Find<Health>()!.Dead());
        // The burst leaves five loose pieces; 21 s later they have gone, and he with them.
        Assert.Equal(5, World.FindAll<LostLimb>().Count);
        Run(21);
        Assert.False(person.ActiveInHierarchy);
        Assert.Empty(World.FindAll<LostLimb>());
    }

    /// <summary>He falls forward, as long as he is, and crawls on from there.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(40)]
    public void Whoever_loses_a_leg_before_a_house_does_not_lie_with_his_head_in_its_wall(float yaw)
    {
        // The front of the house. Its box is 6 m deep with its middle at z = 13, so it reaches
        // from 10 to 16, and the man stands 1 m before it at z = 9.
        const float WallAt = 10;
        World.Place(new SceneObject("House")
        {
            Layer = Layers.Climbable, Transform = { LocalPosition = new(0, 3, WallAt + 3) },
            Components = { new BoxCollider { size = new(30, 6, 6) } },
        });
        var man = Citizen("Civilian", new(0, 0.02f, WallAt - 1));
        man.Transform.Rotation = Maths.Euler(0, yaw);
        man.Find<LimbController>()!.CutBonePart(HumanBone.LeftUpperLeg, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        var (head, deepest) = (man.Find<Animator>()!.GetBone(HumanBone.Head)!, 0f);
        for (var time = 0f; time < 6; time += 0.1f)
        {
            Run(0.1f);
            // Keeps the worst moment of the six seconds, so a head that dips into the wall and
            // comes out again still counts. A head at z = 10.03 gives 0.03 and passes; one before
            // the wall leaves the value at 0.
            deepest = MathF.Max(deepest, head.Position.Z - WallAt);
        }
        Assert.True(deepest < 0.05f, $"His head is {deepest:0.00} m deep in the wall.");
    }

    [Fact]
    public void Whoever_is_brought_back_after_his_head_has_burst_has_one_again_and_stays()
    {
        var victim = Citizen("Civilian", new(0, 0, 10), AITemperament.Brave).Find<Health>()!;
        // The explosion comes from the template on the hero's syringe, which is found even while
        // the syringe is inactive.
        ServiceLocator.Get<SmartPooler>()!.Pop(Hero.FindBelow<Syringe>(includeInactive: true)!.headExplosionTemplate, Vector3.Zero,
            Quaternion.Identity).Find<HeadExplosion>()!.SetTarget(victim.Object, Hero, explosionTime: 1, pumping: false);
        RunUntil(victim.Dead);
        var medic = Citizen("Rescuer", new(1, 0, 11)).FindBelow<RescuerAIModule>()!;
        medic.DeathTarget = new(victim);
        Run(0.1f);
        medic.Find<NavmeshWalker>()!.FollowTransform(medic, victim.GetTargetBone(), NavmeshWalkerSpeed.Run);
        RunUntil(() => !victim.Dead());
        // What is left of a burst head goes after twenty seconds, and its owner with it.
        Run(25);
        Assert.Equal((true, Vector3.One),
            (victim.Object.ActiveInHierarchy, victim.Find<Animator>()!.GetBone(HumanBone.Head)!.LocalScale));
    }

    public enum Reason
    {
        Stars,
        Post,
    }

    [Theory]
    [InlineData("Officer", Reason.Stars)]
    [InlineData("Gangster", Reason.Post)]
    public void Whoever_has_lost_a_leg_stays_on_the_ground_though_he_still_has_a_reason_to_fight(string kind, Reason reason)
    {
        // The hero must outlive the fight, or the reason to attack him would end before the test
        // does.
        Hero.Find<Health>()!.maxHealth = 1e6f;
        // So near that he notices the hero behind his back as well.
        var man = Citizen(kind, new(0, 0, 6));
        if (reason == Reason.Stars)
        {
            // A crime of 400 lies past the second threshold of 300 and short of the third of 600.
            // With a decrease speed of 0 it stays there for the whole test.
            var law = World.Find<CrimeManager>()!;
            (law.criminalityTresholds, law.decreaseCriminalitySpeed) = ([50, 300, 600, 900], 0);
            law.SetCrime(400);
        }
        else
        {
            var mind = man.FindBelow<AITransitions>()!;
            // The post is put where he already stands, so guarding it gives him no reason to walk
            // away from the hero.
            mind.RegisterGuardModule(mind.Object.Add<GuardAIModule>());
            (mind.Blackboard.GuardPosition, mind.Blackboard.IsForceAgressive) =
                (World.Place(new("Post") { Transform = { LocalPosition = new(0, 0, 6) } }).Transform, true);
        }
        // The leg must go in the middle of a fight at close quarters, when he has most cause to
        // stay on his feet.
        RunUntil(() => Does<FightAIModule>(man) && DistanceToHero(man) < 2);
        man.Find<LimbController>()!.CutBonePart(HumanBone.LeftLowerLeg, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        // Two seconds to go down; only after that must his head stay within a metre of the ground.
        Run(2);
        for (var second = 0; second < 4; second++)
        {
            Run(1);
            Assert.InRange(man.Find<Animator>()!.GetBone(HumanBone.Head)!.Position.Y, 0, 1);
        }
    }

    [Fact]
    public void Whoever_has_lost_a_leg_does_not_stand_up_when_a_car_has_thrown_him()
    {
        const float Lying = 1;
        var man = Citizen("Civilian", new(0, 0.02f, 6));
        man.Find<LimbController>()!.CutBonePart(HumanBone.LeftLowerLeg, Hero, playFleshGroundHitSounds: false, displayBoneBlood: false);
        Run(1.5f);
        man.Find<RagdollHelper>()!.Ragdolled = true;
        // Looks after every short step rather than once a second, so that even a brief attempt to
        // stand up shows. The head must never be higher than Lying.
        for (var time = 0f; time < 5; time += Picture)
        {
            Run(Picture);
            Assert.InRange(man.Find<Animator>()!.GetBone(HumanBone.Head)!.Position.Y, 0, Lying);
        }
    }
}
