namespace App.Spawn;

/// <summary>Remembers for a while who sat where, so that the player who turns back finds the same people.</summary>
sealed class Absentees
{
    /// <summary>Seconds.</summary>
    const float Memory = 90;

    readonly List<(RestingPlace Place, Resetor Person, float Until)> absent = new(256);

    public void Add(Guest guest)
    {
        absent.RemoveAll(static one => !one.Place.Exists() || one.Until < Time.Now);
        Take(guest.Place);
        if (guest.Place.Exists() && guest.Person.ComponentsRoot.TryFind(out Resetor? person))
            absent.Add((guest.Place, person, Time.Now + Memory));
    }

    /// <summary>A place that waits for its guest.</summary>
    public RestingPlace? Find(Predicate<RestingPlace> suits)
    {
        foreach (var (place, person, until) in absent)
            if (until > Time.Now && place.Exists() && place.IsFree && !person.Object.ActiveInHierarchy && suits(place))
                return place;
        return null;
    }

    /// <summary>Whoever had this place last, if it wasn't long ago.</summary>
    public Resetor? Take(RestingPlace place)
    {
        for (var i = 0; i < absent.Count; i++)
            if (absent[i].Place == place)
            {
                var (_, person, until) = absent[i];
                absent.RemoveAt(i);
                return until > Time.Now ? person : null;
            }
        return null;
    }
}
