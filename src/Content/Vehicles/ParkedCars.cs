using Content.City.Plan;

namespace Content.Vehicles;

/// <summary>Cars that stand at the kerbs, empty.</summary>
static class ParkedCars
{
    /// <summary>Half of the room that a car needs.</summary>
    static readonly Bounds room = Bounds.Around(new(0, 0.9f, 0), new(1.1f, 0.6f, 2.4f));

    public static SceneObject Build()
    {
        var places = CityLayout.Places.Where(place => place.Kind == PlaceKind.Parking).Skip(1);
        return new("Parked cars")
        {
            Components =
            {
                new EmptyCarSpawner
                {
                    probability =
                    [
                        new(EmptyCarSpawner.CarType.Sport, 0.12f), new(EmptyCarSpawner.CarType.Taxi, 0.2f),
                        new(EmptyCarSpawner.CarType.Common, 1),
                    ],
                },
            },
            Children = { places.Select(Spot) },
        };
    }

    /// <summary>Waits for the hero at the gate, whatever else the streets hold.</summary>
    public static SceneObject First()
    {
        var place = CityLayout.Places.First(place => place.Kind == PlaceKind.Parking);
        var car = Resources.Load<SceneObject>("Vehicles/saloon")!.Copy();
        car.Transform.SetLocalPose(place.Position + new Vector3(0, 0.02f, 0), Maths.Euler(0, place.Yaw));
        return car;
    }

    static SceneObject Spot(Place place)
    {
        var spot = new SceneObject(place.Name) { Components = { new CarSpawnPoint { bounds = room } } };
        spot.Transform.SetLocalPose(place.Position, Maths.Euler(0, place.Yaw));
        return spot;
    }
}
