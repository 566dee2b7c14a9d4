/*
 * Follows the train at one station: SendTrain sets it a short way before the stop, the steps wait
 * until it stands, put the player inside, wait until it is moving fast, and lift him onto the
 * roof. Positions are given relative to the station through Place.
 */
using App.Vehicles;
using Content.City.Plan;

namespace Views.City;

/// <summary>The elevated train comes to a station, takes the hero along and drives over the avenue; then he rides on its roof.</summary>
public sealed class TrainView : View
{
    static readonly RailwayStation station = RailwayLayout.Stations[^1];

    static SplineTrainManager Train => World.Find<SplineTrainManager>()!;

    public override string Scene => "SmallCity (Simple)";

    public override IReadOnlyList<Step> Steps =>
    [
        Wait(1), Put(Place(4.5f, RailwayStation.PlatformHeight, -14), station.Yaw - 60), Do(SendTrain), Face(station.Yaw - 60),
        Await(() => Train.Speed == 0, 60), Picture("station"), Put(Place(5, RailwayStation.PlatformHeight + 0.1f, -19), station.Yaw),
        Face(station.Yaw), Wait(0.5f), Picture("platform"), Put(Place(1.2f, RailwayStation.PlatformHeight + 0.1f, -8), station.Yaw),
        Face(station.Yaw), Wait(0.5f), Picture("inside"), Await(() => Train.Speed > 10, 30), Film("ride", frames: 6, secondsBetween: 1),
        Do(() => World.FindByTag(Tags.Player)!.Transform.Position += new Vector3(0, 3.2f, 0)), Wait(1), Picture("roof"),
    ];

    /// <summary>
    /// Turns an offset seen from the station into a place in the world.
    /// </summary>
    static Vector3 Place(float right, float up, float ahead) =>
        station.Origin + Vector3.Transform(new(right, up, ahead), Maths.Euler(0, station.Yaw));

    /// <summary>So that nobody waits for it.</summary>
    static void SendTrain()
    {
        // The spline is measured at the height of the rails, so only the station's X and Z count.
        var stop = Train.Spline!.NearestDistance(station.Origin with { Y = RailwayLayout.Height });
        // Each car starts one car and gap behind the one before. Repeat wraps around the loop: a
        // stop at 100 on a line of 1000 puts the first car at 970, not -30.
        for (var i = 0; i < Train.Cars.Length; i++)
            Train.Cars[i].Position = Maths.Repeat(stop - 130 - i * (Train.CarSize + Train.CarGap), Train.Spline.Length);
    }
}
