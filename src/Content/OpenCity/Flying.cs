using App.Spawn;
using Content.City.Ground;
using Content.City.Plan;
using Content.Shops;
using Content.Vehicles.Aircraft;
using static Content.Things.Placing;

namespace Content.OpenCity;

/// <summary>Aeroplanes and helicopters for the player, and what keeps both where they belong.</summary>
static class Flying
{
    /// <summary>Metres above the ground in which a helicopter flies at least.</summary>
    const float LowestFlight = 7;

    public static SceneObject Build() => new("Flying")
    {
        Components = { new AccelerationJoystick { maxVerticalDeviceAngle = 250 }, new AirplaneBordersChecker() },
        Children =
        {
            Dock(), Helipads(), Floor(), Counter(CityLayout.Place(PlaceKind.AeroplaneShop), back: 2.4f),
            Counter(CityLayout.Place(PlaceKind.AeroplaneDock)),
        },
    };

    /// <summary>
    /// What stands on the apron, in metres east and north of the airfield's middle, and where its nose points: full throttle alone leads to
    /// the runway and off it.
    /// </summary>
    static readonly (string Template, float East, float North, float Heading)[] parked =
    [
        ("guardPlane", -114, -10, 72), ("clubPlane", -92, -15, 72), ("clubPlane", -64, -20, 72), ("clubPlane", 160, -20, -72),
    ];

    /// <summary>
    /// One aeroplane waits at the beginning of the runway; those that are called come beside it. More stand before the hangars, and
    /// everybody can fly them.
    /// </summary>
    static SceneObject Dock()
    {
        const float AcrossRunway = 21, Heading = 90;
        var height = -PlaneModel.Ground + 0.1f;
        var plane = Resources.Load<SceneObject>("Vehicles/propellerPlane")!.Copy().At(4, height, AcrossRunway, Heading);
        var dock = CityLayout.Place(PlaceKind.AeroplaneDock).Position with { Y = BlockSlab.Height };
        var field = Maths.Flat(CityLayout.Block("Airfield").Ground.Center - dock);
        return new SceneObject("Dock")
        {
            // They are seen across the whole airfield, and whoever comes flying is there soon.
            Components = { new AirplaneSpawner { deactivationDistance = 700, destroyDistance = 800, distanceCheckInterval = 1 } },
            Children =
            {
                plane, Stand(16, height, -1), Stand(-13, height, 5),
                parked.Select(other => Resources.Load<SceneObject>($"Vehicles/{other.Template}")!.Copy()
                    .At(field + new Vector3(other.East, height, other.North), other.Heading)),
            },
        }.At(dock);
    }

    /// <param name="back">Metres from the middle of the place, to where its door is.</param>
    static SceneObject Counter(Place place, float back = 0) => new SceneObject("Hangar counter")
    {
        Components =
        {
            new AirplaneShoppingZone
            {
                icon = Ui.UiKit.Icon("Plane"), captionID = 330310, interactionDistance = 3,
                effectPrefab = Resources.Load<SceneObject>("Effects/WayIn")!.Find<GameplayEffect>(),
            },
        },
        Children = { Premises.Threshold() },
    }.At(place.Position with { Y = BlockSlab.Height } - Vector3.Transform(Vector3.UnitZ * back, Maths.Euler(0, place.Yaw)));

    /// <summary>Full throttle alone leads past whatever waits here, onto the runway, and off it before the fence.</summary>
    static SceneObject Stand(float x, float height, float z) =>
        new SceneObject("Stand") { Components = { new SpawnPoint() } }.At(x, height, z, 78);

    static SceneObject Helipads()
    {
        // Made while the scene loads, for a template made during the game would hold a frame up, and so would its first copy.
        Resources.Load<SceneObject>("Vehicles/helicopter")!.Copy();
        var pads = CityLayout.Places.Where(place => place.Kind == PlaceKind.Helicopter)
            .Select(place => new SceneObject(place.Name) { Components = { new HelicopterSpawnPoint() } }
                .At(place.Position with { Y = BlockSlab.Height + 0.03f }, place.Yaw)).ToArray();
        return new("Helipads") { Components =
            { new HelicopterSpawner { points = [.. pads.Select(pad => pad.Find<HelicopterSpawnPoint>()!)] } }, Children = { pads } };
    }

    static SceneObject Floor() => new("Helicopters' floor")
    {
        Tag = Tags.HeliGroundCollider, Layer = Layers.IgnoreRaycast,
        Components =
        {
            new HelicopterFloor(), new BoxCollider { Enabled = false, center = new(0, LowestFlight - 2, 0), size = new(3, 4, 3) }
        },
    };
}
