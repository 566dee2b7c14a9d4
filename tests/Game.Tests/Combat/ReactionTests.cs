/*
 * Checks what a blow does to the body that takes it: the reaction state it plays, whether it can
 * hold a running hero, and whether its push outlives a knock-out. The blows go straight into
 * HitHandler.HandleHit with the striker's transform, so no test depends on a strike finding its
 * mark. Height and power come from the hit, the direction from where the striker stands.
 */
using App.Fighting;
using App.Weapons;

namespace Game.Tests.Combat;

public sealed class ReactionTests : CombatTest
{
    /// <param name="from">Degrees to the right of the victim's face from which the blow comes.</param>
    [Theory]
    [InlineData(0, FightHitHeight.High, FightHitPower.Weak, "HitHighFrontWeak")]
    [InlineData(90, FightHitHeight.High, FightHitPower.Weak, "HitHighRightWeak")]
    [InlineData(180, FightHitHeight.Mid, FightHitPower.Medium, "HitMidBackMedium")]
    [InlineData(270, FightHitHeight.Mid, FightHitPower.Stagger, "HitMidLeftStagger")]
    [InlineData(60, FightHitHeight.High, FightHitPower.Stagger, "HitHighFrontStagger")]
    [InlineData(270, FightHitHeight.High, FightHitPower.Medium, "HitHighLeftWeak")]
    public void Who_is_struck_reels_away_from_the_blow(float from, FightHitHeight height, FightHitPower power, string reaction)
    {
        // The victim himself is turned by 30 degrees and the striker's angle counts from there, so
        // a reaction chosen by world directions would fail. With from = 90 the striker stands at
        // 120 degrees in the world.
        var victim = Opponent(default, yaw: 30);
        var striker =
            World.Place(new SceneObject("Striker") { Transform =
                { LocalPosition = Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, 30 + from)) } });
        Run(0.3f);

        Of<HitHandler>(victim).HandleHit(new() { height = height, power = power }, striker.Transform);
        Run(0.1f);

        // The name is not simply put together from the input: 60 degrees still counts as the
        // front, and a high medium blow from the left plays the weak reaction.
        Assert.Equal(reaction, StateOf(victim));
    }

    /// <param name="each">Seconds from one blow of the same striker to his next.</param>
    [Theory]
    [InlineData(1, 0.5f, true)]
    [InlineData(4, 0.8f, false)]
    public void Blows_do_not_hold_a_hero_who_leaves(int strikers, float each, bool runs)
    {
        var hero = Meet();
        // The strikers stand 0.9 behind the origin, each 30 degrees further round: four of them at
        // 0, 30, 60 and 90.
        var around = Enumerable.Range(0, strikers)
            .Select(i => Opponent(Vector3.Transform(new(0, 0, -0.9f), Maths.Euler(0, i * 30)), yaw: 0)).ToArray();
        Run(0.3f);
        Of<AdvancedFightController>(hero).Run();
        Hands.Hold(Key.W);
        if (runs)
            Hands.Hold(Key.LeftShift);
        // The world runs in the loop's step, so the blows spread evenly over two seconds and the
        // strikers take turns. Four strikers at 0.8 s each make 10 blows, 0.2 s apart; one at 0.5
        // s makes 4.
        for (var blow = 0; blow < 2 / each * strikers; blow++, Run(each / strikers))
            Of<HitHandler>(hero).HandleHit(new(), around[blow % strikers].Transform);

        Assert.InRange(hero.Transform.Position.Z, 1.5f, 20);
    }

    [Fact]
    public void Who_lies_on_the_ground_cannot_be_boxed()
    {
        var (hero, victim) = (Meet(new(0, 0, -1)), Opponent(default));
        Of<RagdollHelper>(victim).Ragdolled = true;

        Assert.False(Of<HitHandler>(victim).HandleHit(new(), hero.Transform));
    }

    [Fact]
    public void Whoever_is_knocked_out_while_he_reels_does_not_slide_on_over_the_pavement()
    {
        var (hero, victim) = (Meet(new(0, 0, 1)), Opponent(default));
        Run(0.3f);
        Of<HitHandler>(victim).HandleHit(new() { power = FightHitPower.Stagger }, hero.Transform);
        Run(0.4f);
        // The fall begins while the stagger of 0.4 s ago may still be pushing him, which is the
        // overlap under test.
        Of<MeleeWeaponController>(hero).TryDoKOFall(Of<PlayerAnimatorHandler>(victim));
        Run(0.5f);

        Assert.Equal(default, Of<CharacterControl>(victim).ExtraVelocity);
    }

    [Fact]
    public void Who_was_pushed_to_the_ground_is_not_pushed_on_when_he_gets_up()
    {
        var (hero, victim) = (Meet(new(0, 0, 1)), Opponent(default));
        Run(0.3f);
        Of<HitHandler>(victim).HandleHit(new() { power = FightHitPower.Stagger, height = FightHitHeight.Mid }, hero.Transform);
        // Shows that the blow did set a push; without it the last check would pass for a victim
        // who was never moved.
        Assert.NotEqual(default, Of<CharacterControl>(victim).ExtraVelocity);
        Of<Health>(victim).ApplyDamage(1000, DamageTypes.Punch, hero);
        RunUntil(() => Of<RagdollHelper>(victim).VeryRagdolled, 3);
        Run(0.1f);

        Assert.Equal(default, Of<CharacterControl>(victim).ExtraVelocity);
    }
}
