using Content.City.Ground;
using Content.City.Plan;
using Content.Effects;
using static Content.Things.Placing;

namespace Content.Vehicles;

/// <summary>Tanks and mechs that nobody guards, two of each at a time, and the one clown car. The map shows where.</summary>
static class ParkedMachines
{
    static readonly string[] templates =
        ["tank", "acidTank", "sprayTank", "wheeledTank", "mech", "rollerMech", "enemyTank", "enemyMech"];

    public static SceneObject Build()
    {
        // Made while the scene loads, for a template made during the game would hold a frame up, and so would its first copy.
        foreach (var id in templates)
            Resources.Load<SceneObject>($"Vehicles/{id}")!.Copy();
        return new("Parked machines")
        {
            Children =
            {
                Park<TankSpawnPoint>("Tanks", PlaceKind.Tank, new TankSpawner()),
                Park<MechSpawnPoint>("Mechs", PlaceKind.Mech, new MechSpawner()),
                Park<SpecialVehicleSpawnPoint>("Clown car", PlaceKind.ClownCar, new SpecialVehicleSpawner()), Hint(),
            },
        };
    }

    static SceneObject Park<T>(string name, PlaceKind kind, RandomVehicleSpawner spawner) where T : RandomVehicleSpawnPoint, new()
    {
        var points = CityLayout.Places.Where(place => place.Kind == kind)
            .Select(place => new SceneObject(place.Name) { Components = { new T() } }
                .At(place.Position with { Y = BlockSlab.Height + 0.1f }, place.Yaw)).ToArray();
        spawner.points = [.. points.Select(point => point.Find<T>()!)];
        return new(name) { Components = { spawner }, Children = { points } };
    }

    /// <summary>Light over the tank that is nearest to where the hero begins.</summary>
    static SceneObject Hint()
    {
        // Fades upwards, and the houses hide its lower half.
        const float Height = 700;
        var start = CityLayout.Place(PlaceKind.HeroStart).Position;
        var nearest = CityLayout.Places.Where(place => place.Kind == PlaceKind.Tank)
            .MinBy(place => Vector3.DistanceSquared(place.Position, start))!;
        return new SceneObject("Find a tank")
        {
            Components =
            {
                new MeshRenderer
                {
                    mesh = WayMarkers.Column(Height, radius: 8, brightness: 0.35f), castsShadow = false,
                    material = new Material
                    {
                        Name = "Beacon", color = Palette.Gold.Lighter(0.25f), glow = 1, blend = BlendMode.Transparent, haze = false,
                        doubleSided = true,
                    },
                },
                new FindTank(),
            },
        }.At(nearest.Position);
    }
}
