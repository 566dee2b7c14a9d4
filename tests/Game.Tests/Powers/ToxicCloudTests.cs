using App.Player;

namespace Game.Tests.Powers;

public sealed class ToxicCloudTests : TrialTest
{
    [Fact]
    public void People_choke_and_suffer_until_they_are_out_of_it()
    {
        var victim = Opponent(new(0, 0, 3), health: 500);
        Run(0.2f);
        Use("toxicCloud", default);

        RunUntil(() => victim.Find<PlayerAnimatorHandler>()!.Choke == 1);
        RunUntil(() => HealthOf(victim) <= 480);

        victim.Transform.Position = new(0, 0, 30);
        RunUntil(() => victim.Find<PlayerAnimatorHandler>()!.Choke == 0, 2);
    }
}
