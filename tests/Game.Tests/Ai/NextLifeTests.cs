/*
 * Checks that a person who comes out of the pool again carries nothing over from his last life.
 * Each fate is an action done to a fresh person, who is then pushed into EnemyPooler and spawned
 * again by HumanSpawner; after that he has to stroll like anybody else. Swell, Freeze and Drive
 * set up the fates that take several steps.
 */
namespace Game.Tests.Ai;

public sealed class NextLifeTests : StreetLifeTest
{
    /// <summary>
    /// The text names the fate when a test fails. The action runs only inside the test, when the
    /// world and the hero exist, and not while the cases are gathered.
    /// </summary>
    public static TheoryData<string, Action<SceneObject>> Fates => new()
    {
        { "an ordinary walk", static _ => { } },
        { "a fall", static person => person.Find<RagdollHelper>()!.Ragdolled = true },
        { "death", static person => person.Find<Health>()!.Kill(DamageTypes.Punch, null) },
        { "fire", static person => person.Find<HumanFireManager>()!.StartFire(null, acidType: false) },
        { "panic", static person => person.Find<Health>()!.ApplyDamage(5, DamageTypes.Shot, World.FindByTag(Tags.Player)) },
        { "the loss of a leg", static person => person.Find<LimbController>()!.CutBonePart(HumanBone.LeftLowerLeg, null, false, false) },
        { "a blow on the head of somebody who crawls", static person =>
        {
            // He has to be down and crawling before the blow, hence the second in between.
            person.Find<LimbController>()!.CutBonePart(HumanBone.LeftLowerLeg, null, false, false);
            Run(1);
            World.FindByTag(Tags.Player)!.Find<MeleeWeaponController>()!.TryDoKOFall(person.Find<PlayerAnimatorHandler>());
        } },
        { "a dart in the head", Swell },
        { "ice", Freeze },
        { "a seat", static person =>
            person.FindBelow<PastimeAIModule>()!.Settle(World.Place(Resources.Load<SceneObject>("City/Props/Bench")!.Copy())
                .FindBelow<RestingPlace>()!) },
        { "a drive", static person => Drive(person, "saloon") },
        { "a ride", static person => Drive(person, "bicycle") },
    };

    [Theory]
    [MemberData(nameof(Fates))]
    public void Whatever_ended_a_life_the_next_one_begins_with_a_stroll(string fate, Action<SceneObject> end)
    {
        var person = Citizen("Civilian", new(0, 0, 12), AITemperament.Fearful);
        end(person);
        // Long enough for the fate to take hold, so that he is pushed into the pool in the midst
        // of it.
        Run(2);
        World.Find<EnemyPooler>()!.Push(person.Transform);
        Run(1);
        Assert.False(person.ActiveInHierarchy);

        var start = new Vector3(0, 0, 25);
        // It must be the very same person, since a new one would have nothing to carry over and
        // would prove nothing.
        Assert.Equal(person, World.Find<HumanSpawner>()!.Spawn(EnemyType.Civil, start, isWalking: true, force: false)!.Object);
        var farthest = 0f;
        for (var second = 0; second < 25; second++)
        {
            Run(1);
            // Asked every second, because a knockout left over from the last life could start late
            // and be over by the end.
            Assert.False(person.Find<PlayerAnimatorHandler>()!.KOMachine.RunningNowOrNext);
            // The greatest distance counts, not the last, as somebody who strolls may well turn
            // back.
            farthest = MathF.Max(farthest, Vector3.Distance(person.Transform.Position, start));
        }
        Assert.True(farthest > 3, $"After {fate} he stays within {farthest:0.0} m.");
        // Full health, no parent such as a seat or a vehicle, and no ragdoll.
        Assert.Equal((1f, false, false),
            (person.Find<Health>()!.GetCurrentHealth(), person.Parent.Exists(), person.Find<RagdollHelper>()!.Ragdolled));
        Assert.True(Does<FreeWalkAIModule>(person));
    }

    [Fact]
    public void An_officer_whom_a_quest_has_made_the_heros_enemy_is_an_officer_again()
    {
        var officer = Citizen("Officer", new(0, 0, 12));
        var mind = officer.FindBelow<AITransitions>()!;
        // Turning hostile overwrites his temperament with Brave, so the reset has to bring back
        // the one he began with.
        mind.TurnHostile();
        Assert.Equal(AITemperament.Brave, mind.temperament);
        officer.Find<Resetor>()!.ResetStates();
        Assert.Equal(AITemperament.Policeman, mind.temperament);
    }

    /// <summary>
    /// Takes the explosion from the hero's syringe, as a dart would, but with a time of 0 and with
    /// pumping.
    /// </summary>
    static void Swell(SceneObject person)
    {
        var gun = World.FindByTag(Tags.Player)!.FindBelow<Syringe>(includeInactive: true)!;
        ServiceLocator.Get<SmartPooler>()!.Pop(gun.headExplosionTemplate, Vector3.Zero, Quaternion.Identity).Find<HeadExplosion>()!
            .SetTarget(person, null, explosionTime: 0, pumping: true);
    }

    /// <summary>
    /// Takes two steps: the effect is started where he stands, and then its ability is turned on
    /// him with the hero as the one who used it.
    /// </summary>
    static void Freeze(SceneObject person)
    {
        var ice = World.Find<EffectsManager>()!.GetEffect(Resources.Load<SceneObject>("Effects/IceCrystal")!.Find<GameplayEffect>())!;
        ice.Activate(person.Transform.Position);
        ice.Find<AbilityEffect>()!.Activate(World.FindByTag(Tags.Player)!, person, deactivatedCallback: null);
    }

    /// <summary>
    /// Picks the driver by the type of the ride, so the same steps serve a car and a bicycle.
    /// </summary>
    static void Drive(SceneObject person, string kind)
    {
        var ride = Resources.Load<SceneObject>("Vehicles/" + kind)!.Instantiate(person.Transform.Position, Quaternion.Identity)
            .Find<VehicleComponents>()!;
        new VehicleDrivers(person).For(ride.type)!.RunDirectlySitting(ride);
    }
}
