/*
 * Holds the machine still while it turns towards a visible target and fires at each update, until
 * Choose hands over to approach or idle.
 */
namespace App.AI;

/// <summary>Stands, turns to whom it sees, and fires.</summary>
abstract class WarMachineAttack(IAIEntity machine, WarMachineStates states) : WarMachineState(machine, states)
{
    protected override void OnEnter() => Halt(true);

    protected override void OnUpdate(float deltaTime)
    {
        if (Targets.GetVisibleTargetInRange().OrNull() is not { } target)
            return;
        AIEntity.RotateTo(target.Transform.Position);
        AIEntity.Attack(target);
    }

    protected override void OnExit() => Halt(false);

    protected override AIState? Choose()
    {
        if (Targets.GetVisibleTargetInRange().OrNull() is not { } target)
            return Targets.GetTarget().Exists() ? States.Approach : States.Idle;
        // A target without Health yields null, which is not false, so it leads to idle just as a
        // dead one does.
        return target.Find<Health>().OrNull()?.Dead() == false ? this : States.Idle;
    }
}
