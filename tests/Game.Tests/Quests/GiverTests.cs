using Content.Quests;

namespace Game.Tests.Quests;

public sealed class GiverTests : Player.HeroTest
{
    [Fact]
    public void Whoever_has_work_for_the_hero_gets_up_again_after_the_worst_and_offers_none_until_then()
    {
        var nora = Givers.Build()[0];
        nora.Transform.Position = new(0, 0.02f, 4);
        World.Place(nora);
        Run(0.2f);
        var (giver, body) = (nora.Find<QuestProvider>()!, nora.FindBelow<App.Player.RagdollHelper>()!);
        Assert.True(IsThere());
        body.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(1);
        Assert.False(IsThere());

        RunUntil(() => !body.Find<Health>()!.Dead() && IsThere(), 20);

        bool IsThere() => giver.IsInReach(new(0, 0, 2));
    }
}
