using App.Fighting;

namespace Game.Tests.Combat;

public sealed class GrabTests : CombatTest
{
    public static TheoryData<int> All => [.. Enumerable.Range(0, 10)];

    [Theory]
    [MemberData(nameof(All))]
    public void Both_move_as_one_until_the_victim_drops(int grab)
    {
        var (hero, victim) = (Meet(), Opponent(new(0, 0, 1), health: 300));
        Of<AdvancedFightController>(hero).debugIndex = grab;
        Run(0.3f);

        Press(Key.MouseLeft);
        Until(() => Of<HitHandler>(victim).RunningKinematic, seconds: 1);
        Until(() =>
        {
            Assert.True(Vector3.Distance(hero.Transform.Position, victim.Transform.Position) < 2.5f);
            return Of<RagdollHelper>(victim).Ragdolled;
        });

        Assert.InRange(HealthOf(victim), 1, 299);
    }
}
