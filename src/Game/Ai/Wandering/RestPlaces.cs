/*
 * Collects the scene's seats once, on the first frame, and answers searches from that list, so a
 * seat added later isn't found.
 */
namespace App.AI;

/// <summary>Knows every seat of the scene.</summary>
public sealed class RestPlaces : Component
{
    RestPlace[] places = [];

    protected override void OnFirstFrame() => places = [.. World.FindAll<RestPlace>()];

    /// <summary>The nearest one that nobody uses.</summary>
    public RestPlace? FindFree(Vector3 origin, float maxDistance)
    {
        RestPlace? nearest = null;
        foreach (var place in places)
        {
            // A taken seat gets float.MaxValue and so fails the strict test below.
            var distance = place.IsFree ? Vector3.Distance(place.Transform.Position, origin) : float.MaxValue;
            if (distance < maxDistance)
                (nearest, maxDistance) = (place, distance);
        }
        return nearest;
    }
}
