using Content.City.Plan;
using Content.Vehicles.Assembly;

namespace Content.Vehicles;

/// <summary>Cars that stand at the kerbs, empty.</summary>
static class ParkedCars
{
    /// <summary>Half of the room that a car needs along the avenue, and along the coast road.</summary>
    static readonly Bounds along = Bounds.Around(new(0, 0.9f, 0), new(1.1f, 0.6f, 2.4f)),
        across = Bounds.Around(new(0, 0.9f, 0), new(2.4f, 0.6f, 1.1f));

    /// <summary>For what stands on a pavement.</summary>
    static readonly Bounds alone = Bounds.Around(new(0, 0.8f, 0), new(0.4f, 0.5f, 0.6f));

    /// <summary>What lies about near a place: its id, and metres to the right and ahead of somebody who stands there.</summary>
    static readonly (PlaceKind Kind, string Id, float Right, float Ahead)[] rides =
    [
        (PlaceKind.HeroStart, "motorbike", -7.5f, 6.5f), (PlaceKind.HeroStart, "bicycle", -9.5f, 6.5f),
        (PlaceKind.HeroStart, "gyroboard", 7, 6.5f),
        (PlaceKind.HeroStart, "skateboard", 9, 6.5f), (PlaceKind.SkateboardShop, "skateboard", 4, 1),
        (PlaceKind.Hospital, "ambulance", 3.75f, -1.2f),
        (PlaceKind.PoliceStation, "policeCar", -16, 0), (PlaceKind.House, "bicycle", -4.2f, -1.6f),
        (PlaceKind.HairSalon, "motorbike", 4, 1),
        (PlaceKind.DanceClub, "gyroboard", 5, 1), (PlaceKind.ClothesShop, "bicycle", 4, 1),
    ];

    /// <summary>The folder of the forms that fit the chosen quality.</summary>
    static string Forms => QualitySettings.DetailBias < 2 ? PlainVehicleAttribute.Folder : "Vehicles";

    public static SceneObject Build()
    {
        // Made while the scene loads, for a template made during the game would hold a frame up, and so would its first copy.
        foreach (var vehicle in Resources.LoadAll<SceneObject>(Forms))
            vehicle.Copy();
        // At the first one the hero's own car stands.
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
            Children = { places.Select(place => Spot(place)),
                rides.Select(ride => Spot(CityLayout.Place(ride.Kind), ride.Id, ride.Right, ride.Ahead)) },
        };
    }

    /// <summary>Waits for the hero at the gate, whatever else the streets hold.</summary>
    public static SceneObject First()
    {
        var place = CityLayout.Places.First(place => place.Kind == PlaceKind.Parking);
        var car = Resources.Load<SceneObject>($"{Forms}/saloon")!.Copy();
        car.Transform.SetLocalPose(place.Position + new Vector3(0, 0.02f, 0), Maths.Euler(0, place.Yaw));
        return car;
    }

    static SceneObject Spot(Place place, string id = "", float right = 0, float ahead = 0)
    {
        var room = id is not ("" or "ambulance" or "policeCar") ? alone : place.Yaw % 180 == 0 ? along : across;
        var spot = new SceneObject(place.Name) { Components = { new CarSpawnPoint { bounds = room, vehicleID = id } } };
        var turn = Maths.Euler(0, place.Yaw);
        spot.Transform.SetLocalPose(place.Position + Vector3.Transform(new(right, 0.2f, ahead), turn), turn);
        return spot;
    }
}
