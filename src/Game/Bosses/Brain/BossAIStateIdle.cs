/*
 * Gives way at every check: death first, then magic, attack and walking in that order; he stays
 * only while none of them is valid.
 */
namespace App.Bosses;

/// <summary>Stands until there is something better to do.</summary>
sealed class BossAIStateIdle(BossAIController brain) : BossAIState(brain)
{
    protected override bool GivesWay => true;

    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);

    protected override AIState?[] GetFollowers() =>
        [GetFollower<BossAIStateMagic>(), GetFollower<BossAIStateAttack>(), GetFollower<BossAIStateGoToAttackRange>()];
}
