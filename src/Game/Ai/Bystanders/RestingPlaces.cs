namespace App.AI;

/// <summary>Knows every place of the scene where one can rest.</summary>
public sealed class RestingPlaces : Component
{
    /// <summary>Who do the same around the player, at most.</summary>
    const int Alike = 12;

    RestingPlace[] places = [];

    protected override void OnFirstFrame()
    {
        places = [.. World.FindAll<RestingPlace>()];
        var occupations = places.SelectMany(static place => place.occupations).Distinct().ToArray();
        foreach (var occupation in occupations)
            _ = occupation.States;
        if (ServiceLocator.Get<SmartPooler>().OrNull() is not { } pooler)
            return;
        foreach (var thing in occupations.SelectMany(static occupation => occupation.things).Distinct())
            pooler.Prepare(thing.Object, Alike);
    }

    /// <summary>All around a point that nobody uses.</summary>
    public void FindFree(Vector3 center, float distance, List<RestingPlace> into)
    {
        into.Clear();
        foreach (var place in places)
            if (place.Exists() && place.IsFree && Vector3.DistanceSquared(place.Transform.Position, center) < distance * distance)
                into.Add(place);
    }

    /// <summary>The nearest one that is open to everybody and that nobody uses.</summary>
    public RestingPlace? FindFree(Vector3 origin, float maxDistance)
    {
        RestingPlace? nearest = null;
        foreach (var place in places)
        {
            // Benches break.
            var distance = place.Exists() && place.IsFree && !place.isForRegulars && !place.needsCompany
                ? Vector3.Distance(place.Transform.Position, origin) : float.MaxValue;
            if (distance < maxDistance && place.IsUsable)
                (nearest, maxDistance) = (place, distance);
        }
        return nearest;
    }
}
