/*
 * Checks what takes a person off the street: the hero's distance, or lying dead for long enough.
 * Each test places people with Citizen, changes the one condition it is about, lets time pass with
 * Run and reads ActiveInHierarchy, which is false once somebody has gone.
 */
namespace Game.Tests.Ai;

public sealed class LeavingTests : StreetLifeTest
{
    [Theory]
    [InlineData(0, 49)]
    [InlineData(1, 64.4f)]
    [InlineData(2, 98.7f)]
    [InlineData(3, 105.7f)]
    public void Whom_the_hero_leaves_behind_returns_to_his_pool_the_sooner_the_lower_the_quality(int quality, float distance)
    {
        World.Find<SaveEntities>()!.SettingsSave.graphicQuality = quality;
        var person = Citizen("Civilian", new(0, 0, 12));
        var place = person.Transform.Position;
        person.Find<RigidbodyHelper>()!.SetKinematic(true, this);
        // Distances count from where he stood at first. At quality 0 the hero stands 48 m away and
        // the person stays, then 50 m away and he goes.
        Hero.Transform.Position = place - Vector3.UnitX * (distance - 1);
        Run(0.1f);
        Assert.True(person.ActiveInHierarchy);
        Hero.Transform.Position = place - Vector3.UnitX * (distance + 1);
        Run(0.1f);
        Assert.False(person.ActiveInHierarchy);
    }

    [Fact]
    public void Whom_a_quest_needs_stays_however_far_the_hero_goes()
    {
        var person = Citizen("Gangster", new(0, 0, 12));
        var orders = person.FindBelow<AITransitions>()!.Blackboard;
        orders.IgnoreDistanceDespawn = true;
        Hero.Transform.Position = new(0, 0, -110);
        Run(0.1f);
        Assert.True(person.ActiveInHierarchy);
        // The hero is still 122 m away, so the flag alone has kept him here.
        orders.IgnoreDistanceDespawn = false;
        Run(0.1f);
        Assert.False(person.ActiveInHierarchy);
    }

    [Fact]
    public void The_dead_lie_there_for_a_while_unless_somebody_revives_them()
    {
        var (dead, saved) = (Citizen("Civilian", new(0, 0, 12)), Citizen("Civilian", new(5, 0, 12)));
        dead.Find<Health>()!.Kill(DamageTypes.Punch, Hero);
        saved.Find<Health>()!.Kill(DamageTypes.Punch, Hero);
        Run(30);
        saved.Find<Health>()!.ResetHealth(0.5f);
        // At 44 s the dead man must still lie there and at 47 s be gone; the one revived at 30 s
        // outlasts him.
        Run(14);
        Assert.True(dead.ActiveInHierarchy);
        Run(3);
        Assert.Equal((false, true), (dead.ActiveInHierarchy, saved.ActiveInHierarchy));
    }
}
