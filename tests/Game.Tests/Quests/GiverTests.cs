using Content.Quests;

namespace Game.Tests.Quests;

public sealed class GiverTests : Player.HeroTest
{
    [Fact]
    public void Whoever_has_work_for_the_hero_gets_up_again_after_the_worst()
    {
        var nora = Givers.Build()[0].FindBelow<Health>()!.Object;
        nora.SetParent(null);
        nora.Transform.Position = new(0, 0.02f, 4);
        nora = World.Place(nora);
        Run(0.2f);
        nora.Find<Health>()!.Kill(DamageTypes.Shot, null);
        Run(1);
        var body = nora.Find<App.Player.RagdollHelper>()!;
        Assert.True(body.Ragdolled);

        Until(() => !nora.Find<Health>()!.Dead() && !body.Ragdolled, 20);
    }
}
