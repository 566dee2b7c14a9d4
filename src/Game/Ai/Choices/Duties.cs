namespace App.AI;

/// <summary>What a person does for a living while nobody troubles him.</summary>
sealed class Duties(BehaviourModules modules, EnemyBlackboard orders)
{
    /// <summary>Only the first duty that a person has counts. Posts and rounds change with each errand.</summary>
    public void Serve()
    {
        if (modules.Rescuer.OrNull() is { } rescuer)
            Serve(rescuer, rescuer.IsDue);
        else if (modules.Police.OrNull() is { } police)
            Serve(police, police.IsDue);
        else if (modules.Patrol.OrNull() is { } patrol && (patrol.Enabled || orders.PatrolPoints.Count > 1))
            Serve(patrol, orders.PatrolPoints.Count > 1);
        else if (modules.Guard.OrNull() is { } guard)
            Serve(guard, orders.GuardPosition.Exists());
    }

    void Serve(AbstractAIScript duty, bool isDue)
    {
        if (isDue == duty.Enabled)
            return;
        if (isDue)
        {
            modules.SwitchTo(duty);
            return;
        }
        duty.Enabled = false;
        modules.WalkFreely();
    }
}
