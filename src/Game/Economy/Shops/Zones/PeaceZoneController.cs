/*
 * Activate lists the people spawned at that moment, Update calms those of them who are inside the
 * bounds, and Deactivate lets all the calmed ones go again. Initialize has to come first, or there
 * is no pooler and the list stays empty.
 */
namespace App.Player.PlayerActionResolvers;

/// <summary>Keeps those in the zone from fighting who were there or come in, until it ends.</summary>
public sealed class PeaceZoneController : IActionController
{
    const float SecondsBetweenScans = 1;

    readonly DurationTimer timer = new();
    readonly List<AITransitions> targets = new(4);
    readonly List<Resetor> people = new(30);
    EnemyPooler? pooler;
    Bounds bounds;
    bool isActive;

    public ControllerType ControllerType => ControllerType.PeaceZoneController;

    public void Initialize(PlayerModel playerModel, Bounds bounds)
    {
        this.bounds = bounds;
        pooler = ServiceLocator.Get<EnemyPooler>(showError: true);
    }

    /// <summary>Whoever is spawned later is not considered.</summary>
    public void Activate()
    {
        isActive = true;
        // Zero seconds, so that the first scan needn't wait for a whole interval.
        timer.Run(0);
        people.Clear();
        pooler.OrNull()?.GetAllSpawned(people, includeEnemyInOtherObjects: false);
    }

    public void Update(float time)
    {
        if (!isActive || !timer.Done())
            return;
        // Positions are checked anew in each scan, which catches those who walk in later. Whoever
        // walks out stays calm until Deactivate.
        foreach (var person in people)
            if (person.Exists() && bounds.Contains(person.Transform.Position))
                Calm(person);
        timer.Run(SecondsBetweenScans);
    }

    public void Deactivate()
    {
        // Some may have been destroyed since they were calmed.
        foreach (var mind in targets)
            if (mind.Exists())
                mind.SetIsStopAggressive(false);
        targets.Clear();
        people.Clear();
        isActive = false;
    }

    void Calm(Resetor person)
    {
        // The list keeps each mind once, however many scans find it.
        if (!person.TryFindBelow(out AITransitions? mind) || targets.Contains(mind))
            return;
        targets.Add(mind);
        mind.SetIsStopAggressive(true);
    }
}
