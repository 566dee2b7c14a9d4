namespace App.Quests;

/// <summary>
/// These people attack the hero until all of them are dead. Whoever is dead already, or gone, counts. The line on the screen may count
/// those who are left.
/// </summary>
public sealed class ObjectiveNPCAttack : GameplayObjective
{
    public SceneObject?[] npc = [];

    /// <summary>Seconds after which they remember why they came, and within which all of them are there.</summary>
    const float AggressionInterval = 20, LongestWay = 12;

    /// <summary>Metres from the hero at which they count as there, and from him to the place where he is expected.</summary>
    const float Nearby = 18, Around = 50;

    readonly DurationTimer wayTimer = new();
    float repeatAggressionTime;
    int left;

    protected override void OnActivated()
    {
        repeatAggressionTime = 0;
        wayTimer.Run(LongestWay);
        Count();
        Provoke();
    }

    protected override void OnUpdate(float deltaTime)
    {
        Count();
        if (left == 0)
        {
            Finish();
            return;
        }
        if (DistanceToPlayer > Around)
            wayTimer.Run(LongestWay);
        else if (wayTimer.Done())
            CallLostOnes();
        repeatAggressionTime += deltaTime;
        if (repeatAggressionTime <= AggressionInterval)
            return;
        repeatAggressionTime = 0;
        Provoke();
    }

    void Count()
    {
        left = npc.Count(IsAlive);
        ShowCount(left);
    }

    void Provoke()
    {
        foreach (var person in npc)
            if (IsAlive(person) && person!.FindBelow<AggressionTracker>().OrNull() is { } memory)
            {
                memory.AttackByObjective();
                // They have been told where he is, be it around a corner.
                person.FindBelow<AIScanner>().OrNull()?.Track(AggressionInterval);
                // Whoever began it can't call the police.
                memory.IgnoreCrimeReporting = true;
            }
    }

    /// <summary>Traffic, a fence or a fall has held them up: they come around another corner.</summary>
    void CallLostOnes()
    {
        var isLate = false;
        foreach (var person in npc)
            if (IsAlive(person) && Vector3.Distance(person!.Whereabouts, Player.Transform!.Position) > Nearby)
                isLate |= !QuestPerson.TryBringNear(person!, Player.Transform);
        // Whoever can't come unseen yet tries it again in a second.
        wayTimer.Run(isLate ? 1 : LongestWay);
    }

    static bool IsAlive(SceneObject? person) =>
        person.Exists() && person.ActiveInHierarchy && person.Find<Health>().OrNull()?.Dead() == false;
}
