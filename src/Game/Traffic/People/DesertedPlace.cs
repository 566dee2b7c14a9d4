/*
 * Every half second, sorts the spawned people by their distance from here. Inside the radius,
 * whoever could leave is removed if unseen, or made to escape if he is on foot and in view. The
 * list of runners keeps whom this place has warned, until they are outside or it is disabled.
 */
namespace App.Spawn;

/// <summary>Passers-by keep away from here: those whom the player sees run or ride on, and the others are gone.</summary>
public sealed class DesertedPlace : Component
{
    /// <summary>Metres.</summary>
    public float radius = 55;

    /// <summary>Seconds between two looks.</summary>
    const float Interval = 0.5f;

    readonly DurationTimer timer = new();
    readonly List<Resetor> people = new(128), runners = new(32);
    EnemyPooler? pools;

    protected override void OnCreated() => pools = ServiceLocator.Get<EnemyPooler>();

    protected override void OnDisabled()
    {
        foreach (var runner in runners)
            Warn(runner, isDanger: false);
        runners.Clear();
    }

    protected override void OnFrame()
    {
        if (timer.InProgress())
            return;
        timer.Run(Interval);
        people.Clear();
        pools.OrNull()?.GetAllSpawned(people, includeEnemyInOtherObjects: true);
        foreach (var person in people)
            if (Vector3.Distance(person.Transform.Position, Transform.Position) > radius)
            {
                // Remove is true only for somebody warned from here, so nobody else's reason to
                // escape is reset.
                if (runners.Remove(person))
                    Warn(person, isDanger: false);
            }
            else if (!runners.Contains(person) && (!person.Object.Parent.Exists() || PassersBy.IsRider(person.Object))
                && PassersBy.CouldLeave(person.Object))
                Clear(person);
    }

    /// <summary>
    /// A rider in view is left alone and not noted, so the next look tries him again.
    /// </summary>
    void Clear(Resetor person)
    {
        // True where the player does not see the spot; removing the root takes a rider's vehicle
        // along.
        if (PlayerView.Overlooks(person.Transform.Position))
            person.Object.Root.Find<DestroyGameObject>()!.Remove();
        else if (!person.Object.Parent.Exists())
        {
            runners.Add(person);
            Warn(person, isDanger: true);
        }
    }

    static void Warn(Resetor person, bool isDanger) =>
        person.OrNull()?.FindBelow<AITransitions>(includeInactive: true).OrNull()?.SetForceReasonToEscape(isDanger);
}
