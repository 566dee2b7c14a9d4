namespace App.Spawn;

/// <summary>Remembers for a while who walked where, so that the player who turns back meets the same people.</summary>
sealed class LastSeen
{
    /// <summary>Seconds.</summary>
    const float Memory = 40;

    readonly List<(Resetor Person, Vector3 Place, float Until)> walkers = new(256);

    public void Note(Resetor person) => walkers.Add((person, person.Transform.Position, Time.Now + Memory));

    /// <summary>Somebody who has left the streets since, and whose place suits.</summary>
    public Resetor? Recall(Predicate<Vector3> suits, out Vector3 place)
    {
        place = default;
        walkers.RemoveAll(static one => !one.Person.Exists() || one.Until < Time.Now);
        foreach (var (person, last, _) in walkers)
            if (!person.Object.ActiveInHierarchy && suits(last))
            {
                place = last;
                Forget(person);
                return person;
            }
        return null;
    }

    public void Forget(Resetor person)
    {
        for (var i = walkers.Count - 1; i >= 0; i--)
            if (walkers[i].Person == person)
                walkers.RemoveAt(i);
    }
}
