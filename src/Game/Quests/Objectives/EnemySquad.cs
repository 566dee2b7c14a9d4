/*
 * Spawns the enemies of an objective and gives them their orders. Initialize collects the spawn
 * points once; TakePosts, at each activation, takes them through FindGround, a starting place,
 * Find and Send, which enters the enemy in the quest's shared ObjectiveData. SelectFree reads that
 * same list, so that people already in the quest are taken only when nobody else is left. Validate
 * stands apart and needs neither call before it.
 */
namespace App.Quests;

/// <summary>Those who stand in the way of one objective: each is sent to his post when it begins.</summary>
sealed class EnemySquad(GameplayObjective objective)
{
    /// <summary>Seconds.</summary>
    const float WayDuration = 20;

    readonly List<EnemySpawnPoint> posts = [];
    ObjectiveData? data;

    public void Initialize()
    {
        // The objective's object is already switched off by now, so inactive points must be
        // included.
        objective.FindAllBelow(posts, includeInactive: true);
        foreach (var post in posts)
            post.Initialize();
    }

    public void TakePosts(ObjectiveData data)
    {
        // Stored before any spawning, because SelectFree and Send read it.
        this.data = data;
        if (posts.Count == 0 || ServiceLocator.Get<HumanSpawner>().OrNull() is not { } spawner)
            return;
        // Zero from FindGround means that no ground was found: that post is logged and left out,
        // and the rest go on. A post for which nobody can be had is passed over without a message.
        foreach (var post in posts)
            if (FindGround(post) is var ground && ground == Vector3.Zero)
                Log.Error($"GameplayObjective: '{objective.Object.Name}' No valid NavMesh spawn position found for enemy: '{post.EnemyType}'");
            else if (QuestPerson.FindStart(ground, objective.Player.Transform) is var start
                && Find(spawner, post, start).OrNull() is { } enemy)
            {
                Send(enemy, post);
                // Whoever comes around a corner has been told of the hero.
                if (start != ground)
                    enemy.FindBelow<AIScanner>(includeInactive: true).OrNull()?.Track(WayDuration);
            }
    }

    static Vector3 FindGround(EnemySpawnPoint post) => NavMeshUtils.FindValidNavMeshPosition(new()
    {
        Pivot = post.Position, StartDirection = Vector3.UnitZ, MaxScanDistance = 10, ScanAngle = 10, ScanStep = 3,
    });

    /// <summary>Gangsters attack better than their neighbours do.</summary>
    Resetor? Find(HumanSpawner spawner, EnemySpawnPoint post, Vector3 ground) =>
        (post.IsAgressive && post.EnemyType == EnemyType.Civil ? QuestPerson.SpawnGangster(spawner, ground) : null).OrNull()
        ?? spawner.Spawn(post.EnemyType, ground, isWalking: false, force: true, SelectFree);

    void Send(Resetor enemy, EnemySpawnPoint post)
    {
        // A post that points straight up or down gives no direction on the ground, so he keeps the
        // one he has.
        if (Maths.Flat(post.Forward) is var ahead && ahead != Vector3.Zero)
            enemy.Transform.Forward = Maths.SafeNormalize(ahead);
        var mind = enemy.FindBelow<AITransitions>(includeInactive: true)!;
        mind.AggressionTracker.IgnoreCrimeReporting = !post.EnableCrimeReporting;
        var orders = mind.Blackboard;
        (orders.AssignedObjective, orders.IgnoreDistanceDespawn, orders.IsForceAgressive) = (objective, true, post.IsAgressive);
        var round = post.GetPatrolPoints();
        // One point is no round: with fewer than two he is posted at the spawn point instead.
        if (round.Count > 1)
        {
            mind.RegisterPatrolModule(mind.Object.AddUniqueComponent<PatrolAIModule>());
            orders.PatrolPoints.AddRange(round);
            orders.IsRandomPatrol = post.IsRandomPatrol;
        }
        else
        {
            QuestPerson.Post(mind, post.Transform);
        }
        // Somebody already listed is not added again: he keeps his first entry, though his orders
        // are new.
        data!.AddEnemy(enemy.Find<Health>()!, post.IsAgressive ? QuestPerson.GetEnemyMark(objective) : null);
    }

    /// <summary>The farthest who isn't in this quest already.</summary>
    Resetor? SelectFree(List<Resetor> candidates)
    {
        // Goes from the end: of A, B and C with C already in the quest it takes B, and if all
        // three are, C after all.
        for (var i = candidates.Count - 1; i >= 0; i--)
            if (!IsEnemy(candidates[i]))
                return candidates[i];
        return candidates.Count > 0 ? candidates[^1] : null;
    }

    bool IsEnemy(Resetor candidate)
    {
        foreach (var enemy in data!.Enemies)
            if (enemy.Transform == candidate.Transform)
                return true;
        return false;
    }

    /// <summary>Whether each can stand where a designer has put him.</summary>
    public bool Validate()
    {
        const float Nearest = 2;
        var isValid = true;
        // Searches anew instead of using posts, as GameplayObjective validates with a fresh squad
        // on which Initialize was not called.
        foreach (var post in objective.FindAllBelow<EnemySpawnPoint>(includeInactive: true))
        {
            if (!NavigationMesh.SamplePosition(post.Position, Nearest, out _))
            {
                Log.Error($"Objective '{objective.Object.Name}' SpawnPoint '{post.Object.Name}' is not placed on NavMesh.");
                isValid = false;
            }
            // The &= calls ValidatePosition even after a failure, so one run checks all points.
            foreach (var point in post.FindAllBelow<PatrolPoint>(includeInactive: true))
                isValid &= point.ValidatePosition(Nearest);
        }
        return isValid;
    }
}
