/*
 * Checks how choking and being knocked out interrupt what somebody is doing, and when they kill
 * him. The tests set the Choke number on the PlayerAnimatorHandler or cause a fall, wait until the
 * animator or a state machine shows it, and then read health. In the fights the hero's own health
 * is the gauge: it falls below 1 as soon as he is struck.
 */
namespace Game.Tests.Ai;

public sealed class ChokeTests : StreetLifeTest
{
    /// <summary>The animator's number tells how bad it is; above 200 he waits for another end.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(101, true)]
    [InlineData(201, false)]
    public void Somebody_who_chokes_dies_of_it_only_if_he_is_to(int choke, bool dies)
    {
        var person = Citizen("Civilian", new(0, 0, 12), AITemperament.Brave);
        var health = person.Find<Health>()!;
        SceneObject? killer = null;
        health.OnDie += (by, _) => killer = by;
        person.Find<PlayerAnimatorHandler>()!.Choke = choke;
        var animator = person.Find<Animator>()!;
        // Time is counted from the moment the animation has begun, so death must come between 2.5
        // and 4.5 s after it.
        RunUntil(() => animator.GetState().Path.Contains("Choke", StringComparison.Ordinal));
        Run(2.5f);
        Assert.False(health.Dead());
        Run(2);
        // For 101 the hero must be named as the killer; for 1 and 201 nobody dies and killer stays
        // null.
        Assert.Equal((dies, dies ? Hero : null), (health.Dead(), killer));
    }

    [Fact]
    public void Who_chokes_in_a_fight_strikes_nobody_until_he_has_air_again()
    {
        var health = Hero.Find<Health>()!;
        health.maxHealth = 1e6f;
        health.ResetHealth(1);
        var man = Citizen("Civilian", new(0, 0, 1.2f), AITemperament.Brave);
        man.FindBelow<AITransitions>()!.TurnHostile();
        RunUntil(() => health.GetCurrentHealth() < 1);

        man.Find<PlayerAnimatorHandler>()!.Choke = 1;
        Run(1.5f);
        Assert.Contains("Choke", man.Find<Animator>()!.GetState().Path, StringComparison.Ordinal);
        // A blow from before the choking may still have landed, so the gauge is filled again here.
        health.ResetHealth(1);
        Run(4);
        Assert.Equal(1, health.GetCurrentHealth());

        man.Find<PlayerAnimatorHandler>()!.Choke = 0;
        RunUntil(() => health.GetCurrentHealth() < 1);
    }

    [Fact]
    public void Whom_a_weapon_knocks_out_in_a_fight_lies_there_before_he_goes_on()
    {
        var health = Hero.Find<Health>()!;
        health.maxHealth = 1e6f;
        health.ResetHealth(1);
        var man = Citizen("Civilian", new(0, 0, 1.2f), AITemperament.Brave);
        man.FindBelow<AITransitions>()!.TurnHostile();
        RunUntil(() => health.GetCurrentHealth() < 1);

        var body = man.Find<PlayerAnimatorHandler>()!;
        Hero.Find<MeleeWeaponController>()!.TryDoKOFall(body);
        // Waits for the lying phase before refilling; from then until he begins to stand up the
        // hero may lose nothing.
        RunUntil(() => body.KOMachine.Running);
        health.ResetHealth(1);
        RunUntil(() => body.StandUpMachine.Running);
        Assert.Equal(1, health.GetCurrentHealth());
        RunUntil(() => health.GetCurrentHealth() < 1);
    }

    [Theory]
    [InlineData("Investigate")]
    [InlineData("Rescue")]
    public void Whoever_bends_over_a_body_chokes_like_others(string duty)
    {
        var man = Citizen("Civilian", new(0, 0, 10));
        // Keeps his strolling from interfering with the pose.
        man.FindBelow<FreeWalkAIModule>()!.Enabled = false;
        var body = man.Find<PlayerAnimatorHandler>()!;
        (body.Investigate, body.Rescue) = (duty == "Investigate", duty == "Rescue");
        Run(1);
        Assert.EndsWith(duty, body.Animator.GetState().Path, StringComparison.Ordinal);

        body.Choke = 101;
        RunUntil(man.Find<Health>()!.Dead, 7);
    }
}
