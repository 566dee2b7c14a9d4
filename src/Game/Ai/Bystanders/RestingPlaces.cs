namespace App.AI;

/// <summary>Knows every place of the scene where one can rest.</summary>
public sealed class RestingPlaces : Component
{
    RestingPlace[] places = [];

    protected override void OnFirstFrame() => places = [.. World.FindAll<RestingPlace>()];

    /// <summary>Any that nobody uses and that suits.</summary>
    public RestingPlace? PickFree(Func<RestingPlace, bool> suits)
    {
        var first = Chance.Range(0, places.Length);
        for (var i = 0; i < places.Length; i++)
            if (places[(first + i) % places.Length] is var place && place.Exists() && place.IsFree && suits(place) && place.IsUsable)
                return place;
        return null;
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
