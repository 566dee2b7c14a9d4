/*
 * Shows the snow corner from a distance on a January noon, then sets the hero 5 away and walks him
 * straight at it until he has the gun.
 */
using App.Core;
using Content.City.Plan;

namespace Views.Festivals;

/// <summary>Snow in the park, and the gun that lies there.</summary>
public sealed class SnowCornerView : View
{
    public override string Scene => SceneNames.GameScene;

    public override DateTime Day => new(2027, 1, 20, 12, 0, 0);

    public override IReadOnlyList<Step> Steps =>
    [
        .. Stand(11, 2), Wait(10), Picture("corner"), .. Stand(5, 0), Hold(Key.W), Wait(1.2f), Release(Key.W), Wait(0.6f), Picture("taken"),
    ];

    static Step[] Stand(float away, float aside)
    {
        // Distances are measured from the planned place and turned with it; since he faces back
        // towards it, holding W brings him closer.
        var place = CityLayout.Place(PlaceKind.SnowCorner);
        var at = place.Position + Vector3.Transform(new(aside, 0.3f, away), Maths.Euler(0, place.Yaw));
        return [Put(at, place.Yaw + 180), Face(place.Yaw + 180), Wait(0.5f)];
    }
}
