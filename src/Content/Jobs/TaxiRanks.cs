using Content.City.Ground;
using Content.City.Plan;
using Content.City.Props;
using static Content.Things.Placing;

namespace Content.Jobs;

/// <summary>Where people get into taxis and buses and out again, and where the hospital takes patients in.</summary>
static class TaxiRanks
{
    /// <summary>Metres from somebody at the kerb to the middle of the lane before him.</summary>
    const float ToLane = 3.5f;

    /// <summary>
    /// Metres from a shelter's middle, where a bus stops, to whoever waits where its door will be, and from him to the kerb.
    /// </summary>
    const float BesideShelter = 3.4f, FromKerb = 1;

    /// <summary>Metres along which nothing stands at the kerb before a stop.</summary>
    const float BusLength = 12;

    /// <summary>Metres around the middle of the city in which no bus stops.</summary>
    const float LineRadius = 330;

    /// <summary>From whoever waits to the middle of a bus that has stopped.</summary>
    static readonly Vector3 beforeShelter = new(-BesideShelter, 0, ToLane);

    public static SceneObject Build()
    {
        var hospital = Spot(CityLayout.Place(PlaceKind.Hospital), ahead: 6);
        return new("Taxi ranks")
        {
            Components = { new TaxiSpots { hospitalSpot = hospital.Find<TaxiSpot>() } },
            Children =
            {
                hospital, CityLayout.Places.Where(place => place.Kind == PlaceKind.Taxi).Select(place => Spot(place, ToLane)), BusStops(),
            },
        };
    }

    /// <summary>
    /// At the shelters that a bus can reach, on a line around the city: what a ride pays grows with its length, and each takes its time.
    /// </summary>
    static IEnumerable<SceneObject> BusStops() =>
        from stop in StreetFurniture.BusStops()
        let at = stop.Pavement.Strip.Point(stop.X - BesideShelter, FromKerb)
        let yaw = stop.Pavement.Strip.Yaw + 180
        where Vector3.Distance(at, CityLayout.Grid.Center) > LineRadius
            && !CityLayout.Places.Any(place =>
            place.Kind is PlaceKind.Parking or PlaceKind.Dumpster && Vector3.Distance(place.Position, at) < BusLength)
        // A bus is long: what counts is how near it is to the light, and not to whoever waits.
        select Spot("Bus stop", at + Vector3.Transform(beforeShelter, Maths.Euler(0, yaw)), yaw, waiter: -beforeShelter, light: default,
            isBusStop: true);

    /// <param name="ahead">Metres to where the vehicle stops.</param>
    static SceneObject Spot(Place place, float ahead) =>
        Spot(place.Name, place.Position, place.Yaw, waiter: default, light: new(0, 0, ahead));

    static SceneObject Spot(string name, Vector3 at, float yaw, Vector3 waiter, Vector3 light, bool isBusStop = false)
    {
        var (waiting, mark) = (new SceneObject("Waiting").At(waiter), Resources.Load<SceneObject>("Effects/JobMark")!.Copy().At(light));
        mark.Active = false;
        return new SceneObject(name)
        {
            Components =
            {
                new TaxiSpot { waiterSpawnPosition = waiting.Transform, spotObject = mark, isBusStop = isBusStop, Enabled = false },
            },
            Children = { waiting, mark },
        }.At(at with { Y = BlockSlab.Height }, yaw);
    }
}
