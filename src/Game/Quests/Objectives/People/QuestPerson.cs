namespace App.Quests;

/// <summary>Somebody from the streets whom an objective needs, and who belongs to the city again afterwards.</summary>
static class QuestPerson
{
    /// <summary>One of the gangsters; null when all of them are out.</summary>
    public static Resetor? SpawnGangster(HumanSpawner spawner, Vector3 position)
    {
        if ((ServiceLocator.Get<EnemyPooler>().OrNull()?.GetPooler(EnemyType.Civil)).OrNull() is { } civilians)
            foreach (var civilian in civilians.AllItems)
                if (civilian.Exists() && civilian.FindBelow<AggressionTracker>(includeInactive: true).OrNull()?.Ganster == true
                    && spawner.Spawn(civilian, position).OrNull() is { } gangster)
                    return gangster;
        return null;
    }

    /// <summary>Nobody else takes him meanwhile.</summary>
    public static void Hold(SceneObject person, GameplayObjective objective) => Assign(person, objective);

    /// <summary>He stays there, and comes back when something has drawn him away.</summary>
    public static void Post(AITransitions mind, Transform place)
    {
        mind.RegisterGuardModule(mind.Object.AddUniqueComponent<GuardAIModule>());
        mind.Blackboard.GuardPosition = place;
    }

    /// <param name="walks">He strolls off.</param>
    public static void LetGo(SceneObject person, bool walks)
    {
        Assign(person, null);
        person.FindBelow<AITransitions>(includeInactive: true).OrNull()?.Blackboard.GuardPosition = null;
        if (walks && person.Find<Health>().OrNull()?.Dead() != true)
            person.FindBelow<FreeWalkAIModule>(includeInactive: true).OrNull()?.Enabled = true;
    }

    static void Assign(SceneObject person, GameplayObjective? objective)
    {
        if (person.FindBelow<AITransitions>(includeInactive: true).OrNull() is { } mind)
            mind.Blackboard.AssignedObjective = objective;
    }
}
