namespace Game.Tests.Law;

public sealed class OfficersTests : EmergencyTest
{
    [Fact]
    public void While_the_hero_is_wanted_more_officers_come_on_foot_and_look_for_him()
    {
        var spawner = World.Find<HumanSpawner>()!;
        var crime = Want(stars: 2);
        spawner.Enabled = true;
        Await(() => Officers().Count() >= 2, 20, "two officers for two stars");
        Assert.All(Officers(), officer => Assert.True(officer.Find<NavigationAgent>()!.Enabled));
        Await(() => crime.Busted || Hero.Find<Health>()!.GetCurrentHealth() < 1, 60, "an officer who has found him");
        Assert.Empty(Log.Errors);
    }

    static IEnumerable<Transform> Officers()
    {
        var free = new List<Resetor>();
        World.Find<EnemyPooler>()!.policePooler!.GetSpawned(free, includeHumansInOtherObjects: false);
        return free.Select(officer => officer.Transform);
    }
}
