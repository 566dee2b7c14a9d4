using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.City.Props.Street;

/// <summary>Lights, signs and street names where a pavement ends at a crossing.</summary>
static class CornerSigns
{
    public static IEnumerable<SceneObject> Of(Pavement pavement)
    {
        // Traffic keeps to the right: cars on this side drive towards -x.
        var (end, z) = (pavement.Length / 2, 0.5f);
        var crossing = CrossingAt(pavement.Strip.Point(-end, 0));
        var arms = CityLayout.Streets.Count(street => street.From == crossing || street.To == crossing);
        if (pavement.IsFree(2.4f - end, z, 0.3f) && arms > 2)
            yield return SignFor(pavement, crossing).At(2.4f - end, 0, z, -90);
        if (pavement.Strip.Yaw is 90 or 180 && pavement.IsFree(end - 0.8f, z, 0.3f))
            yield return Names(pavement, CrossingAt(pavement.Strip.Point(end, 0))).At(end - 0.8f, 0, z);
    }

    /// <summary>Where no lights hang, streets to the north go first.</summary>
    static SceneObject SignFor(Pavement pavement, Crossing crossing) =>
        HasLights(crossing) ? GoesNow(pavement, crossing) ? TrafficSigns.GreenLight() : TrafficSigns.RedLight()
        : RunsNorth(pavement) ? TrafficSigns.Zebra()
        : pavement.Borders == District.Warehouses ? TrafficSigns.Stop()
        : TrafficSigns.GiveWay();

    /// <summary>On the wide streets, and everywhere downtown.</summary>
    static bool HasLights(Crossing crossing) => crossing.Northward != StreetKind.Street || crossing.Eastward != StreetKind.Street
        || crossing.Position is { X: > 700 and < 960, Z: < 800 };

    /// <summary>One of the two streets that cross, not the same one at the next crossing.</summary>
    static bool GoesNow(Pavement pavement, Crossing crossing) =>
        RunsNorth(pavement) == ((crossing.Column + crossing.Row) % 2 == 0);

    static SceneObject Names(Pavement pavement, Crossing crossing)
    {
        var (north, east) = (CityPlan.NorthwardStreets[crossing.Column].Name, CityPlan.EastwardStreets[crossing.Row].Name);
        return RunsNorth(pavement) ? TrafficSigns.Names(north, east) : TrafficSigns.Names(east, north);
    }

    static bool RunsNorth(Pavement pavement) => pavement.Strip.Yaw is 90 or 270;

    static Crossing CrossingAt(Vector3 corner) =>
        CityLayout.Crossings.MinBy(crossing => Vector3.DistanceSquared(crossing.Position, corner))!;
}
