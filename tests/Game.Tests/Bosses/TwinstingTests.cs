/*
 * Follows the boss "twinsting" as its tails seize people, dogs and vehicles, and as it spits acid.
 * The helpers put a victim about 10 before the origin and the hero out of reach, and CallFor then
 * fixes the attack. A seized thing becomes a child of the claw, so having a parent means being
 * held and losing it means being thrown. The tests track heights and parents through RunUntil and
 * often kill the boss afterwards, so that it can't seize the same victim twice.
 */
using App.Bosses;
using App.Dogs;

namespace Game.Tests.Bosses;

public sealed class TwinstingTests : BossTest
{
    /// <summary>Beside the hero, who stands out of reach himself, and thinking of nothing.</summary>
    SceneObject Dog()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var dog = Resources.Load<SceneObject>("Dogs/Shepherd")!.Instantiate(new(5, 0.02f, 10), Quaternion.Identity);
        // Without its own will the dog stays at this spot until a tail takes it.
        dog.Find<DogAIController>()!.Enabled = false;
        return dog;
    }

    /// <summary>In the dog's place. He stays there until the boss has come.</summary>
    SceneObject PasserBy()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var person = Citizen("Civilian", new(5, 0.02f, 9));
        // Both modules are switched off, or he would walk away before the tail comes.
        person.FindBelow<App.AI.AITransitions>()!.Enabled = person.FindBelow<App.AI.FreeWalkAIModule>()!.Enabled = false;
        return person;
    }

    static Boss CallFor(string attack)
    {
        var boss = Call("twinsting");
        // Chosen by the text of ToString, which has to match exactly.
        boss.Find<BossAIController>()!.SpecialAttacksManager.debugSpecialAttack =
            Array.Find(boss.SpecialAttacks, one => one.ToString() == attack)!;
        return boss;
    }

    [Fact]
    public void A_tail_carries_a_passer_by_to_the_mouth_and_spits_him_out()
    {
        var victim = PasserBy();
        var boss = CallFor("Tails");
        // Wounds the boss first. At full health it could not be seen that eating heals it, which
        // the wait below relies on.
        boss.Health!.ApplyDamage(1000, DamageTypes.Shot, null);
        var hurt = boss.Health.GetCurrentHealthNumeric();
        var highest = 0f;

        // The condition also keeps the greatest height of the hips, since at the end he may be
        // down again. It is met when the victim is dead and the boss has more health than after
        // the wound.
        RunUntil(() =>
        {
            highest = MathF.Max(highest, victim.Find<RagdollHelper>()!.HipsTransform.Position.Y);
            return victim.Find<Health>()!.Dead() && boss.Health.GetCurrentHealthNumeric() > hurt;
        });

        Assert.True(highest > 2);
        // He comes down from the mouth instead of staying in it.
        RunUntil(() => victim.Find<RagdollHelper>()!.HipsTransform.Position.Y < 1);
    }

    [Fact]
    public void Its_teeth_close_on_whom_a_tail_has_brought_to_its_mouth()
    {
        PasserBy();
        var boss = CallFor("Tails");
        var jaw = boss.FindAllBelow<MeshRenderer>().Find(static part => part.Object.Name == "LizardJaw")!.Transform;
        var isEating = false;
        // Attached before time runs on, so the first bite is not missed.
        boss.Find<BossTailsManager>()!.OnEating += _ => isEating = true;
        RunUntil(() => isEating);
        // DeltaAngle gives a signed angle, so a jaw at 350 degrees counts as -10 and not as wide
        // open. It must be open by more than 25 when the eating begins and nearly shut within 0.6.
        Assert.True(Maths.DeltaAngle(0, jaw.LocalEulerAngles.X) > 25);
        RunUntil(() => Maths.DeltaAngle(0, jaw.LocalEulerAngles.X) < 8, 0.6f);
    }

    [Fact]
    public void One_sees_it_spit_acid_each_time_and_it_answers_for_the_burns()
    {
        var boss = CallFor("Acid");
        // The cannon is inactive while nothing is spat, and a plain search would pass it by.
        var stream = boss.FindBelow<BossAcidCannon>(includeInactive: true)!;
        // A set, so many burns by the same source count once. The last check then demands that the
        // boss is the one source, and burns with no source would show up as null.
        HashSet<SceneObject?> guilty = [];
        HeroHealth.OnDamage += (_, type, who) =>
        {
            if (type == DamageTypes.Acid)
                guilty.Add(who);
        };
        for (var time = 0; time < 2; time++)
        {
            // Put 12 before the boss again in each round, wherever either of them has got to.
            Hero.Transform.Position = boss.Transform.TransformPoint(new(0, 0.02f, 12));
            RunUntil(() => stream.IsActiveAndEnabled, 20);
            Run(0.5f);
            Assert.True(stream.waterFlowParticles!.Count > 0);
            Assert.InRange(stream.Distance, 3, 5);
            // Waits for the end of this stream, or the second round would look at the same one
            // again.
            RunUntil(() => !stream.IsActiveAndEnabled);
        }
        Assert.Equal([boss.Object], guilty);
    }

    [Fact]
    public void A_tail_throws_a_car_at_the_hero()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(5, 0.1f, 10), Quaternion.Identity);
        var full = HeroHealth.GetCurrentHealthNumeric();
        CallFor("Tails");

        RunUntil(() => car.Transform.Position.Y > 2);
        // The hero stands at Z -14 and the car came from Z 10, so a speed below -10 along Z means
        // it flies towards him.
        RunUntil(() => car.Find<Body>()!.Velocity.Z < -10);

        // On its way it must have left the claw and be moved by physics again.
        Assert.False(car.Parent.Exists() || car.Find<Body>()!.isKinematic);
        Assert.Equal(full, HeroHealth.GetCurrentHealthNumeric());
    }

    /// <summary>It has legs of its own for when nobody rides it, and yet it is no dog.</summary>
    [Fact]
    public void A_tail_throws_a_bicycle_and_it_comes_down_again()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var bicycle = Resources.Load<SceneObject>("Vehicles/bicycle")!.Instantiate(new(5, 0.1f, 10), Quaternion.Identity);
        var boss = Call("twinsting");
        // Uses a tail directly instead of waiting until the boss chooses the attack.
        Assert.True(boss.FindBelow<BossTailController>()!.TryUse());

        RunUntil(() => bicycle.Transform.Position.Y > 2);
        RunUntil(() => !bicycle.Parent.Exists());
        // The bicycle is already in the air. A living boss could take it again before it lands.
        boss.Health!.Kill(0, null);
        RunUntil(() => bicycle.Transform.Position.Y < 1);

        Assert.DoesNotContain(Log.Errors, static error => error.Contains("bicycle"));
    }

    [Fact]
    public void Nobody_is_eaten_by_a_boss_who_has_died()
    {
        // In reach of the tails this time, since he is the victim himself.
        Hero.Transform.Position = new(5, 0.02f, 10);
        var boss = CallFor("Tails");
        // He is on his way to the mouth.
        RunUntil(() => Hero.Find<RagdollHelper>()!.HipsTransform.Position.Y > 1.5f);
        var health = HeroHealth.GetCurrentHealthNumeric();

        boss.Health!.Kill(DamageTypes.Shot, Hero);
        Run(3);

        // Health must be exactly the same: neither a bite nor the fall from the dead claw may cost
        // him anything.
        Assert.Equal(health, HeroHealth.GetCurrentHealthNumeric());
        RunUntil(() => !Hero.Find<RagdollHelper>()!.Ragdolled);
    }

    [Fact]
    public void A_tail_lifts_a_dog_and_throws_it_and_it_comes_down_again()
    {
        var dog = Dog();
        var boss = CallFor("Tails");
        RunUntil(() => dog.Parent.Exists());
        var highest = 0f;

        RunUntil(() =>
        {
            highest = MathF.Max(highest, dog.Transform.Position.Y);
            return !dog.Parent.Exists();
        });
        // Before the checks, so the dog can land without being caught again.
        boss.Health!.Kill(0, null);

        Assert.True(highest > 2, $"It never gets higher than {highest:0.0} m.");
        AssertBackOnItsFeet(dog);
    }

    /// <summary>Whatever happens while it hangs there.</summary>
    [Theory]
    [InlineData("the boss dies")]
    [InlineData("the boss vanishes")]
    [InlineData("it is called back")]
    [InlineData("it is sent away")]
    public void A_dog_gets_out_of_the_claw_when(string happening)
    {
        var dog = Dog();
        var boss = CallFor("Tails");
        // Higher than 2 means that it hangs in the claw when the event strikes.
        RunUntil(() => dog.Transform.Position.Y > 2);
        switch (happening)
        {
            case "the boss dies":
                boss.Health!.Kill(0, null);
                break;
            case "the boss vanishes":
                Manager.DespawnBosss(force: true);
                break;
            case "it is called back":
                // Its agent is switched on and moved while the claw still holds the dog, and the
                // claw has to give way.
                dog.Find<NavigationAgent>()!.Enabled = true;
                dog.Find<NavigationAgent>()!.Warp(Hero.Transform.Position);
                break;
            default:
                dog.Active = false;
                // Lets the game notice that the dog is gone before it comes back.
                Run(0.1f);
                dog.Active = true;
                break;
        }
        Run(0.1f);

        Assert.False(dog.Parent.Exists());
        // Clears the boss away in the other cases too, so nothing reaches for the dog while it
        // gets up.
        Manager.DespawnBosss(force: true);
        AssertBackOnItsFeet(dog);
    }

    static void AssertBackOnItsFeet(SceneObject dog)
    {
        // Being back on the mesh means that it can walk. The pause after it lets the height settle
        // before it is measured.
        RunUntil(() => dog.Find<NavigationAgent>()!.IsOnMesh, 5);
        Run(0.2f);
        Assert.InRange(dog.Transform.Position.Y, -0.1f, 0.1f);
        Assert.False(dog.Find<Body>()!.isKinematic);
    }

    [Fact]
    public void A_car_that_both_tails_reach_for_stays_in_the_claw_until_it_is_thrown()
    {
        Hero.Transform.Position = new(0, 0.02f, -14);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new Vector3(3, 0.1f, 10), Quaternion.Identity);
        var boss = CallFor("Tails");
        // Both tails have to be at work before the car is lifted, or there would be no contest for
        // it.
        RunUntil(() => boss.FindAllBelow<BossTailController>().TrueForAll(static tail => tail.IsUsed));
        RunUntil(() => car.Parent.Exists());
        var slip = 0f;

        RunUntil(() =>
        {
            // Measures the gap while the car has a parent and keeps the largest. If the other tail
            // pulled at it, the car would slip out of the claw by more than 0.5.
            if (car.Parent.OrNull() is { } claw)
                slip = MathF.Max(slip, Vector3.Distance(claw.Transform.Position, car.Transform.Position));
            return !car.Parent.Exists();
        });

        Assert.InRange(slip, 0, 0.5f);
    }

    [Fact]
    public void Whoever_teleports_out_of_a_claw_is_free()
    {
        Hero.Transform.Position = new(5, 0.02f, 10);
        CallFor("Tails");
        var (powers, limbs) = (Hero.Find<App.Powers.AbilityManager>()!, Hero.Find<App.Player.RagdollHelper>()!);
        powers.SetAbility("teleport", 0);
        RunUntil(() => limbs.VeryRagdolled);

        powers.Primary!.Activate(new(-3, 0, 0));
        Run(1.2f);

        Assert.False(limbs.Ragdolled);
        // The hips should be 1 above the goal, give or take 0.5, so a hero who still lies on the
        // ground would not pass.
        Assert.InRange(Vector3.Distance(new(-3, 1, 0), limbs.HipsTransform.Position), 0, 0.5f);
    }
}
