namespace App.Spawn;

/// <summary>
/// Those who are on their way through the streets, on foot or on a board. Whoever sits in a car, belongs to a bench or waits in a pool
/// isn't.
/// </summary>
sealed class PassersBy(EnemyPooler pools)
{
    /// <summary>On foot, however many stars: others are needed for the cars.</summary>
    const int MostOfficers = 4;

    readonly List<SceneObject> people = new(256);
    readonly LastSeen lastSeen = new();
    int humanCount, officerCount;

    public int Count => humanCount;

    static Manhunt? Hunt => ServiceLocator.Get<Manhunt>();

    /// <summary>The hero is wanted, and too few who could arrest him look for him on foot. Nobody runs after a car.</summary>
    public bool LackOfficers => Hunt.OrNull() is { IsOn: true, IsDriving: false } hunt && officerCount < Math.Min(hunt.Stars, MostOfficers)
        && pools.HasEnemy(EnemyType.Police, includeReserved: false);

    public void Recount()
    {
        World.FindAllByTag(Tags.Enemy, people);
        people.RemoveAll(static person => !IsOnHisWay(person));
        (humanCount, officerCount) = (people.Count, 0);
        foreach (var person in people)
        {
            if (person.Parent.Exists() || !person.TryFind(out Resetor? walker))
                continue;
            lastSeen.Forget(walker);
            if (person.Find<Health>().OrNull()?.Dead() != false)
                continue;
            lastSeen.Note(walker);
            if (IsOfficer(person) && person.FindBelow<AITransitions>().OrNull()?.IsArmed != true)
                officerCount++;
        }
    }

    /// <summary>Somebody whom the player has left behind a short while ago.</summary>
    public Resetor? Recall(Predicate<Vector3> suits, out Vector3 place) => lastSeen.Recall(suits, out place);

    /// <summary>Nobody meets the dead again.</summary>
    public void Forget(Health? dead)
    {
        if (dead.Exists() && dead.TryFind(out Resetor? walker))
            lastSeen.Forget(walker);
    }

    /// <summary>Sends strollers home whom nobody sees and nobody needs, the farthest first, until no more than so many are left.</summary>
    public void Thin(int most)
    {
        Recount();
        while (humanCount > most && FindStroller(0).OrNull() is { } stroller)
            SendHome(stroller);
    }

    /// <summary>All who are farther away than this go home, seen or not: the player has just left them.</summary>
    public void LeaveBehind(float distance)
    {
        Recount();
        while (FindStroller(distance).OrNull() is { } stroller)
            SendHome(stroller);
    }

    static bool IsOnHisWay(SceneObject person) => person.Parent.Exists() ? IsRider(person)
        : person.FindBelow<PastimeAIModule>().OrNull()?.IsSettled != true;

    public static bool IsRider(SceneObject person) => person.Root.Tag is Tags.Bicycle or Tags.Gyroboard or Tags.Skateboard;

    bool IsOfficer(SceneObject person) =>
        person.TryFind(out Resetor? human) && pools.TryGetHumanType(human, out var type) && type == EnemyType.Police;

    /// <param name="distance">From the player; 0 for all whom he doesn't see.</param>
    SceneObject? FindStroller(float distance)
    {
        if (ServiceLocator.GetPlayerModel().Transform.OrNull() is not { } player)
            return null;
        SceneObject? farthest = null;
        var isUnseenOnly = distance == 0;
        foreach (var person in people)
            if (Vector3.Distance(person.Transform.Position, player.Position) is var away && away > distance && IsStrolling(person)
                && !(isUnseenOnly && PlayerView.Sees(person.Transform.Position)))
                (farthest, distance) = (person, away);
        return farthest;
    }

    /// <summary>He only strolls, and nobody needs him there.</summary>
    public static bool CouldLeave(SceneObject person) => person.Root.BelongsToTraffic
        && (IsRider(person) || person.FindBelow<FreeWalkAIModule>().OrNull() is { Enabled: true })
        && person.FindBelow<AITransitions>().OrNull()?.Blackboard.AssignedObjective.Exists() == false;

    bool IsStrolling(SceneObject person) => CouldLeave(person) && !(Hunt.OrNull() is { IsOn: true } && IsOfficer(person));

    void SendHome(SceneObject stroller)
    {
        people.Remove(stroller);
        humanCount--;
        stroller.Root.Find<DestroyGameObject>()!.Remove();
    }
}
