using App.Traffic;
using Content.City.Plan;

namespace Game.Tests.City;

/// <summary>They stand on the pavement, with a house on one side and the street on the other.</summary>
public sealed class StationStairsTests : GameTest
{
    /// <summary>Metres from the kerb, seen from the middle of the street.</summary>
    const float Street = 5;

    /// <summary>He comes along the pavement, runs into them, and keeps his foot down.</summary>
    [Fact]
    public void Nobody_is_caught_before_or_behind_them()
    {
        LoadQuietCity();
        var driver = World.FindByTag(Tags.Player)!.Find<CarDriver>()!;
        foreach (var station in RailwayLayout.Stations)
            foreach (var (ahead, yaw) in ((float, float)[])[(RailwayStation.Foot - 15, 0), (5, 180)])
            {
                var car = Resources.Load<SceneObject>("Vehicles/taxi")!.Instantiate(At(station, ahead), Maths.Euler(0, station.Yaw + yaw));
                driver.RunDirectlySitting(car.Find<VehicleComponents>()!);
                Run(0.5f);
                Hands.Hold(Key.W);
                RunUntil(() => Vector3.Transform(car.Transform.Position - station.Origin, Maths.Euler(0, -station.Yaw)).X < Street, 12);
                Hands.Release(Key.W);
                driver.ResetStates();
                car.DestroyNow();
                Run(0.5f);
            }
    }

    static Vector3 At(RailwayStation station, float ahead) => station.Origin
        + Vector3.Transform(new((RailwayStation.StairsInner + RailwayStation.Outer) / 2 + 0.8f, 0.2f, ahead), Maths.Euler(0, station.Yaw));
}
