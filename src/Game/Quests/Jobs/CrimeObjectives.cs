/*
 * Draws one crime at a time from the objectives found below it and reports how it ended.
 * ActivateRandomObjective picks from the pool and starts the pick with the shared data. Its state
 * changes come back through OnStateChanged, which tells the caller and then cleans up, while
 * DeactivateObjective ends an active one without telling the caller.
 */
namespace App.Quests;

/// <summary>What the police are called to: one thing at a time, each once before any comes again.</summary>
public sealed class CrimeObjectives : Component
{
    public int rewardEliminate = 1000, rewardDestroyVehicle = 1000;

    readonly List<GameplayObjective> allObjectives = new(16), availableObjectives = new(16);
    readonly ObjectiveData data = new();
    Action<bool>? onObjectiveFinished;

    public GameplayObjective? CurrentObjective { get; private set; }

    protected override void OnCreated()
    {
        FindAllBelow(allObjectives, includeInactive: true);
        foreach (var objective in allObjectives)
            objective.Deactivate();
    }

    /// <param name="onObjectiveFinished">Told whether it was done.</param>
    public void ActivateRandomObjective(Action<bool> onObjectiveFinished)
    {
        this.onObjectiveFinished = onObjectiveFinished;
        data.CleanNPC();
        data.CleanVehicle(destroy: true);
        // The pool is refilled only when empty, so with A, B and C the last one drawn may come
        // again at once.
        if (availableObjectives.Count == 0)
            availableObjectives.AddRange(allObjectives);
        CurrentObjective = availableObjectives.GetRandomElement();
        if (!CurrentObjective.Exists())
            return;
        availableObjectives.Remove(CurrentObjective);
        CurrentObjective.Initialize();
        CurrentObjective.Activate(data, OnStateChanged);
    }

    public void DeactivateObjective()
    {
        if (CurrentObjective.OrNull() is { IsActive: true })
            Clean();
    }

    public int GetRaward() => CurrentObjective.OrNull() is ObjectiveKillTarget ? rewardEliminate : rewardDestroyVehicle;

    void OnStateChanged()
    {
        if (CurrentObjective.OrNull() is not { currentState: GameplayObjective.State.Finished or GameplayObjective.State.Failed } task)
            return;
        // Must come before Clean: the listener reads GetRaward, which needs CurrentObjective still
        // set.
        onObjectiveFinished?.Invoke(task.currentState == GameplayObjective.State.Finished);
        Clean();
    }

    void Clean()
    {
        var task = CurrentObjective;
        // Cleared before Deactivate, so that a state change raised there finds nothing current and
        // isn't reported again.
        CurrentObjective = null;
        task.OrNull()?.Deactivate();
        data.CleanNPC();
        data.CleanVehicle(destroy: false);
    }
}
