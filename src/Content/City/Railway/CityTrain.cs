using Content.City.Plan;

namespace Content.City.Railway;

/// <summary>
/// The train of the elevated line: it goes round through all stations and turns back at the first, so there is a locomotive at
/// each end.
/// </summary>
static class CityTrain
{
    const int Cars = 4;

    /// <summary>Seconds in a station: enough to come up the last stairs.</summary>
    const float Wait = 12;

    public static SceneObject Build()
    {
        var track = RailwayBuilder.Track();
        var way = new SceneObject("Track") { Components = { track } };
        RailroadStation[] stations = [.. RailwayLayout.Stations.Select((station, number) =>
            new RailroadStation(track.NearestDistance(station.Origin with { Y = RailwayLayout.Height }), Wait, Reverses: number == 0))];
        SplineTrainCarManager[] cars = [.. Enumerable.Range(0, Cars).Select(number =>
            TrainCar.Build(number, isFront: number == 0, isBack: number == Cars - 1, stations))];
        // It begins on its way, 200 metres past the first station.
        return new("Train")
        {
            Components =
            {
                new SplineTrainManager
                {
                    Spline = track, Cars = cars, mainTrainController = Driver(cars[0]), secondaryTrainController = Driver(cars[^1]),
                    // One sees it from one end of the city to the other, and all of it.
                    LOD2Distance = 3200, LOD2Distance_Wagon = 3200,
                    // Its bumpers rest beyond, and its first car may be the last one.
                    LOD1Distance_Wagon = 250,
                    AccelerationSpeed = 0.35f, BrakeSpeed = 0.4f, Position = stations[0].Distance + 200,
                },
            },
            Children = { way, cars.Select(car => car.Object) },
        };
    }

    static RailroadTrainController Driver(SplineTrainCarManager car) => car.FindBelow<RailroadTrainController>()!;
}
