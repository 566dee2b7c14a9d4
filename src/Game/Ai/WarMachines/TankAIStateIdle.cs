namespace App.AI;

sealed class TankAIStateIdle(IAIEntity tank) : TankAIState(tank)
{
    protected override void OnEnter() => Halt(true);

    protected override void OnExit() => Halt(false);

    protected override AIState? Choose()
    {
        if (Targets.GetVisibleTargetInRange().Exists())
            return GetFollower<TankAIStateAttack>();
        return Targets.GetTarget().Exists() && GetFollower<TankAIStateGoToWeaponRange>() is { } approach && approach.IsValid() ? approach : this;
    }
}
