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
        where Vector3.Distance(at, CityLayout.Grid.Center) > LineRadius
            && !CityLayout.Places.Any(place =>
            place.Kind is PlaceKind.Parking or PlaceKind.Dumpster && Vector3.Distance(place.Position, at) < BusLength)
        select Spot("Bus stop", at, stop.Pavement.Strip.Yaw + 180, ToLane, isBusStop: true);

    /// <param name="ahead">Metres to where the vehicle stops.</param>
    static SceneObject Spot(Place place, float ahead) => Spot(place.Name, place.Position, place.Yaw, ahead);

    static SceneObject Spot(string name, Vector3 at, float yaw, float ahead, bool isBusStop = false)
    {
        var (waiting, light) = (new SceneObject("Waiting"), Resources.Load<SceneObject>("Effects/JobMark")!.Copy());
        light.Active = false;
        // A bus is long: what counts is how near it is to the light, and not to whoever waits.
        var before = new Vector3(isBusStop ? -BesideShelter : 0, 0, ahead);
        if (isBusStop)
        {
            waiting.At(-before.X, 0, -before.Z);
            at += Vector3.Transform(before, Maths.Euler(0, yaw));
        }
        else
            light.At(0, 0, ahead);
        return new SceneObject(name)
        {
            Components =
            {
                new TaxiSpot { waiterSpawnPosition = waiting.Transform, spotObject = light, isBusStop = isBusStop, Enabled = false },
            },
            Children = { waiting, light },
        }.At(at with { Y = BlockSlab.Height }, yaw);
    }
}
