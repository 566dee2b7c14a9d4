namespace App.Quests;

/// <summary>Somebody from the streets whom an objective needs, and who belongs to the city again afterwards.</summary>
static class QuestPerson
{
    /// <summary>Metres that somebody has to come at least.</summary>
    const float Nearest = 14;

    /// <summary>
    /// One of the gangsters: somebody who isn't out, else the farthest who has no errand and isn't seen; null when there is none.
    /// </summary>
    public static Resetor? SpawnGangster(HumanSpawner spawner, Vector3 position)
    {
        var (farthest, distance) = ((Resetor?)null, 0f);
        foreach (var civilian in (ServiceLocator.Get<EnemyPooler>().OrNull()?.GetPooler(EnemyType.Civil)).OrNull()?.AllItems ?? [])
            if (!civilian.Exists() || civilian.FindBelow<AggressionTracker>(includeInactive: true).OrNull()?.Ganster != true)
                continue;
            else if (spawner.Spawn(civilian, position).OrNull() is { } gangster)
                return gangster;
            else if (!civilian.Object.Parent.Exists() && !HumanSpawner.IsNeeded(civilian)
                && Vector3.Distance(civilian.Transform.Position, position) is var away && away > distance
                && PlayerView.Overlooks(civilian.Object.Whereabouts))
                (farthest, distance) = (civilian, away);
        if (farthest.Exists())
            spawner.CallAway(farthest, position);
        return farthest;
    }

    /// <summary>He comes from somewhere near the hero, where nobody sees him begin. False for as long as that can't be.</summary>
    public static bool TryBringNear(SceneObject person, Transform hero)
    {
        if (PlayerView.Sees(person.Whereabouts) || person.Find<RagdollHelper>().OrNull()?.VeryRagdolled == true)
            return false;
        var place = FindUnseen(hero.Position, hero);
        if (place == Vector3.Zero)
            return false;
        HumanSpawner.PutDown(person.Find<Resetor>()!, place);
        return true;
    }

    /// <summary>Where somebody begins who is wanted there: at his post, or around a corner while the hero would see him appear.</summary>
    public static Vector3 FindStart(Vector3 post, Transform? hero)
    {
        if (!hero.Exists() || IsUnseen(post, hero))
            return post;
        foreach (var around in (ReadOnlySpan<Vector3>)[post, hero.Position])
            if (FindUnseen(around, hero) is var start && start != Vector3.Zero)
                return start;
        return post;
    }

    /// <summary>Zero when there is none.</summary>
    static Vector3 FindUnseen(Vector3 around, Transform hero) => NavMeshUtils.FindValidNavMeshPosition(new()
    {
        Pivot = around, StartDirection = Vector3.UnitZ, MinScanDistance = Nearest, MaxScanDistance = 32, ScanAngle = 30, ScanStep = 6,
        Validate = place => IsUnseen(place, hero),
    });

    /// <summary>The ground that is found may lie nearer than where it was looked for.</summary>
    static bool IsUnseen(Vector3 place, Transform hero) =>
        Vector3.Distance(place, hero.Position) > Nearest / 2 && PlayerView.Overlooks(place);

    /// <summary>The red arrow over whoever attacks.</summary>
    public static GameplayEffect? GetEnemyMark(GameplayObjective objective) =>
        objective.EffectManager.OrNull()?.GetEffect(objective.EffectManager!.enemyMarkEffectPrefab);

    /// <summary>Nobody else takes him meanwhile.</summary>
    public static void Hold(SceneObject person, GameplayObjective objective) => Assign(person, objective);

    /// <summary>He stays there, and comes back when something has drawn him away.</summary>
    public static void Post(AITransitions mind, Transform place)
    {
        mind.RegisterGuardModule(mind.Object.AddUniqueComponent<GuardAIModule>());
        mind.Blackboard.GuardPosition = place;
    }

    /// <summary>The hero finds him there, though he has knocked him over or frightened him.</summary>
    public static void KeepWaiting(SceneObject person, Transform place)
    {
        if (person.FindBelow<AITransitions>(includeInactive: true).OrNull() is not { } mind)
            return;
        Post(mind, place);
        mind.Blackboard.IsPatient = true;
    }

    /// <param name="walks">He strolls off.</param>
    public static void LetGo(SceneObject person, bool walks)
    {
        Assign(person, null);
        if (person.FindBelow<AITransitions>(includeInactive: true).OrNull() is not { } mind)
            return;
        // Whoever has forgiven the hero so far doesn't run from him now.
        if (mind.Blackboard.IsPatient)
            mind.AggressionTracker.ClearAggresion();
        (mind.Blackboard.IsForceAgressive, mind.Blackboard.IsPatient) = (false, false);
        mind.LeavePost();
        if (walks && person.Find<Health>().OrNull()?.Dead() != true)
            mind.Stroll();
    }

    static void Assign(SceneObject person, GameplayObjective? objective)
    {
        if (person.FindBelow<AITransitions>(includeInactive: true).OrNull() is { } mind)
            mind.Blackboard.AssignedObjective = objective;
    }
}
