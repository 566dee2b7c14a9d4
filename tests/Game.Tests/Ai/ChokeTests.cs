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
        RunUntil(() => animator.GetState().Path.Contains("Choke", StringComparison.Ordinal));
        Run(2.5f);
        Assert.False(health.Dead());
        Run(2);
        Assert.Equal((dies, dies ? Hero : null), (health.Dead(), killer));
    }
}
