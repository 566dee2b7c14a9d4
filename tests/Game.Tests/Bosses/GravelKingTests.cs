/*
 * Calls the boss "gravelKing" and plays his attacks against a hero who is standing, falling,
 * driving or teleporting. A test puts the hero in place, gets the boss from Call or CallFor, lets
 * game time pass with Run and RunUntil, and then reads heights, health or ragdoll state. Where a
 * later attack would spoil the check, the boss is killed or his controller switched off once the
 * first one has struck. World, hero and clock come from BossTest.
 */
using App.Bosses;
using App.Powers;

namespace Game.Tests.Bosses;

public sealed class GravelKingTests : BossTest
{
    /// <summary>Lets him do this and nothing else.</summary>
    static Boss CallFor(string attack)
    {
        var boss = Call("gravelKing");
        var manager = boss.Find<BossAIController>()!.SpecialAttacksManager;
        // The attack is picked by what its ToString gives, so the names in the tests must match
        // that text exactly. Array.Find returns null for an unknown name, and the exclamation mark
        // checks nothing at run time.
        manager.debugSpecialAttack = Array.Find(boss.SpecialAttacks, one => one.ToString() == attack)!;
        return boss;
    }

    [Theory]
    [InlineData("Volley")]
    [InlineData("Mortar")]
    [InlineData("Mountain")]
    public void Hurts_a_hero_who_stands_still_from_afar(string attack)
    {
        Hero.Transform.Position = new(0, 0.02f, -12);
        CallFor(attack);
        // Read after the boss has come and before time runs on, so the wait below ends at the
        // first loss of health.
        var full = HeroHealth.GetCurrentHealthNumeric();

        RunUntil(() => HeroHealth.GetCurrentHealthNumeric() < full);

        Assert.False(HeroHealth.Dead());
    }

    [Theory]
    [InlineData(20)]
    [InlineData(48)]
    public void Throws_three_mortar_stones_that_come_down_on_whoever_stands_still(float away)
    {
        var boss = Call("gravelKing");
        boss.Find<NavigationAgent>()!.Warp(Hero.Transform.Position + Vector3.UnitZ * away);
        var brain = boss.Find<BossAIController>()!;
        var (stones, full) = (0, HeroHealth.GetCurrentHealthNumeric());
        // Counting starts before the attack is set, so the first stone is not missed.
        brain.bossMagicLauncher!.OnShot += () => stones++;

        brain.SpecialAttacksManager.SetSpecialAttack(Array.Find(boss.SpecialAttacks, static one => one.ToString() == "Mortar")!);
        // The wait ends with the first wound, so the three stones must have left the launcher
        // before one of them hurts him.
        RunUntil(() => HeroHealth.GetCurrentHealthNumeric() < full, 8);

        Assert.Equal(3, stones);
    }

    [Fact]
    public void Strikes_nobody_who_is_streets_away()
    {
        var boss = Call("gravelKing");
        var manager = boss.Find<BossAIController>()!.SpecialAttacksManager;
        // The height is replaced before the subtraction, so the hero stands at 0.02 and exactly 95
        // along Z from the boss.
        Hero.Transform.Position = boss.Transform.Position with { Y = 0.02f } - Vector3.UnitZ * 95;
        // The hero has just been moved. Refreshing here lets the attacks be judged by his new
        // place.
        manager.RefreshSharedConditions();

        Assert.DoesNotContain(boss.SpecialAttacks, manager.ValidateConditions);
    }

    [Fact]
    public void Opens_the_ground_under_the_hero_who_is_thrown_out_again_before_it_closes()
    {
        Hero.Transform.Position = new(0, 0.02f, -12);
        var boss = CallFor("Hole");

        RunUntil(() => Hero.Transform.Position.Y < -3);
        // He is in the hole by now. With the boss dead, no second attack can disturb the way out.
        boss.Health!.ApplyDamage(1e6f, DamageTypes.Shot, null);

        // Fetched while the hole is still open, because its Active flag is needed after it has
        // closed.
        var hole = World.Find<InsideHoleTrigger>()!.FindAbove<GameplayEffect>()!.Object;
        RunUntil(() => Hero.Transform.Position.Y > 0.5f);
        RunUntil(() => !hole.Active);
        Assert.InRange(Hero.Transform.Position.Y, -0.1f, 0.3f);
        Assert.False(HeroHealth.Dead());
    }

    /// <summary>
    /// He is shifted along X alone and so keeps his depth of more than 2 below the street. From
    /// there he has to come up again, whether he was moved 4.5 or 12 aside.
    /// </summary>
    [Theory]
    [InlineData(4.5f)]
    [InlineData(12)]
    public void Nobody_is_lost_who_is_pressed_out_of_the_hole_below_the_street(float aside)
    {
        Hero.Transform.Position = new(0, 0.02f, -12);
        CallFor("Hole");

        RunUntil(() => Hero.Transform.Position.Y < -2);
        Hero.Transform.Position += Vector3.UnitX * aside;

        RunUntil(() => Hero.Transform.Position.Y > -0.1f);
    }

    [Fact]
    public void A_hero_whom_the_mountain_threw_is_up_again_within_four_seconds()
    {
        Hero.Transform.Position = new(0, 0.02f, -12);
        CallFor("Mountain");
        var body = Hero.Find<RagdollHelper>()!;
        RunUntil(() => body.Ragdolled);
        // Taken when he first goes limp, so the four seconds cover the flight and the getting up,
        // not the wait for the attack.
        var hit = Time.Now;

        RunUntil(() => !body.Ragdolled);

        Assert.False(HeroHealth.Dead());
        Assert.InRange(Time.Now - hit, 0, 4);
    }

    [Fact]
    public void A_hero_whose_car_the_mountain_has_struck_can_get_out_of_it_afterwards()
    {
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Instantiate(new(0, 0.05f, -12), Quaternion.Identity)
            .Find<VehicleComponents>()!;
        var driver = Hero.Find<CarDriver>()!;
        driver.RunDirectlySitting(car);
        var boss = CallFor("Mountain");
        // Health is a share of the maximum here, with 1 for unhurt, so any damage to the car ends
        // the wait.
        RunUntil(() => car.health!.GetCurrentHealth() < 1);
        boss.Health!.ApplyDamage(1e6f, DamageTypes.Shot, null);
        Run(6);

        driver.Stop();
        Run(4);

        Assert.False(HeroHealth.Dead());
        Assert.False(driver.Running(), "He sits there like a statue.");
    }

    [Fact]
    public void Whoever_teleports_out_of_the_hole_stands_where_he_wanted_to_be()
    {
        Hero.Transform.Position = new(0, 0.02f, -12);
        var boss = CallFor("Hole");
        var (powers, goal) = (Hero.Find<AbilityManager>()!, new Vector3(25, 0.05f, -30));
        // Cleared first, so that the teleport in slot 0 is what Primary gives below.
        powers.ClearAllAbilities();
        powers.SetAbility("teleport", 0);
        RunUntil(() => Hero.Transform.Position.Y < -2);
        // Else he may open the ground there as well.
        boss.Find<BossAIController>()!.Enabled = false;

        powers.Primary!.Activate(goal);
        RunUntil(() => Vector3.Distance(Hero.Transform.Position, goal) < 1);

        // Sixteen looks, a quarter of a second apart. One look at the end would miss a hero who
        // sinks or is thrown up in between and lands again.
        for (var time = 0f; time < 4; time += 0.25f)
        {
            Run(0.25f);
            Assert.InRange(Hero.Transform.Position.Y, -0.1f, 0.3f);
        }
    }
}
