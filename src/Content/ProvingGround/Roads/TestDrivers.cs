/*
 * Fills the longest roads with driven cars: Build loads the templates into a component, which on
 * its first frame pairs them with lanes and starts each one. By that frame the RoadsContainer has
 * to be registered.
 */
namespace Content.ProvingGround.Roads;

/// <summary>Puts a car with somebody at the wheel on each of the longest lanes. From there on they go where they like.</summary>
sealed class TestDrivers : Component
{
    static readonly string[] kinds = ["saloon", "taxi", "hatchback", "van", "pickup", "sportsCar", "saloon", "hatchback"];

    public SceneObject[] cars = [];
    public SceneObject? person;

    /// <summary>Everything is loaded while the scene is built.</summary>
    public static SceneObject Build() => new("Test drivers")
    {
        Components =
        {
            new TestDrivers
            {
                person = Resources.Load<SceneObject>("Citizens/Civilian"),
                cars = Array.ConvertAll(kinds, static id => Resources.Load<SceneObject>($"Vehicles/{id}")!),
            },
        },
    };

    protected override void OnFirstFrame()
    {
        var roads = ServiceLocator.Get<RoadsContainer>()!.Roads.OrderByDescending(static road => road.Length);
        // Zip ends with the shorter side, so eight kinds give eight cars at most. A road's lanes
        // are used up before the next road's: with two lanes each, four roads get cars.
        foreach (var (car, lane) in cars.Zip(roads.SelectMany(static road => road.routes)))
            Start(car, lane);
    }

    void Start(SceneObject template, TrafficRoute lane)
    {
        // Halfway along the road, so that no car starts at its end.
        var (place, segment) = lane.GetPosition(lane.road!.Length / 2);
        var car = template.Instantiate(place, Maths.LookRotation(lane.GetHeading(segment)));
        car.FindBelow<RoadSeeker>(includeInactive: true)!.Connect(segment, lane);
        var hub = car.Find<VehicleComponents>()!;
        // He may appear inside the car, as he is seated in it at once.
        var driver = person!.Instantiate(place, Quaternion.Identity);
        VehicleDrivers.Of(driver, hub.type)!.RunDirectlySitting(hub);
        car.Find<VehicleModesHandler>()!.SetMode(VehicleMode.AI);
        car.FindBelow<AIVehicleModesHandler>(includeInactive: true)!.SetMode(AIVehicleMode.Common);
    }
}
