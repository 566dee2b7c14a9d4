namespace App.Quests;

/// <summary>These people attack the hero until all of them are dead. Whoever is dead already, or gone, counts.</summary>
public sealed class ObjectiveNPCAttack : GameplayObjective
{
    public SceneObject?[] npc = [];

    /// <summary>Seconds after which they remember why they came.</summary>
    const float AggressionInterval = 20;

    float repeatAggressionTime;

    protected override void OnActivated()
    {
        repeatAggressionTime = 0;
        Provoke();
    }

    protected override void OnUpdate(float deltaTime)
    {
        if (!npc.Any(IsAlive))
        {
            Finish();
            return;
        }
        repeatAggressionTime += deltaTime;
        if (repeatAggressionTime <= AggressionInterval)
            return;
        repeatAggressionTime = 0;
        Provoke();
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

    static bool IsAlive(SceneObject? person) =>
        person.Exists() && person.ActiveInHierarchy && person.Find<Health>().OrNull()?.Dead() == false;
}
