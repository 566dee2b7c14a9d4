using Content.City.Plan;
using static Content.Things.Placing;

namespace Content.City.Railway;

/// <summary>
/// A car of the elevated train, open at the sides, with benches, a roof to ride on, and a cab where it ends the train. It stands
/// on the rails at height 0 and looks ahead along z.
/// </summary>
static class TrainCar
{
    const float HalfWidth = 2.35f, Length = 10, Floor = RailwayStation.PlatformHeight - RailwayLayout.Height;

    /// <summary>The roof is narrower than the car: those of the stations reach out over it.</summary>
    const float Roof = Floor + 2.7f, RoofHalfWidth = 1.85f;

    /// <summary>Whoever jumps on the roof still rides along, in metres above it.</summary>
    const float AboveRoof = 2.4f;

    /// <summary>Two doors a side, without leaves.</summary>
    const float DoorWidth = 2, DoorAt = 2.5f;

    const float CabLength = 1.4f;

    /// <summary>Metres.</summary>
    const float HeardFrom = 170;

    static readonly Color body = Palette.Teal, band = Palette.Yellow, inside = Palette.Haze;

    public static SplineTrainCarManager Build(int number, bool isFront, bool isBack, RailroadStation[] stations)
    {
        var platform = new MovingPlatformGeneric();
        var car = new SceneObject("Car")
        {
            Children = { Wagon(platform, isFront, isBack) },
        };
        var (body, front, back) = (new SplineFollower(), Bogie(), Bogie());
        var way = new SceneObject($"Car {number + 1}")
        {
            Components = { body },
            Children = { car },
        };
        if (isFront || isBack)
            way.Children.Add(Locomotive(platform, isFront ? 0 : 180, stations));
        var manager = new SplineTrainCarManager
        {
            Waggon = body, FrontAxis = front.Find<SplineFollower>(), BackAxis = back.Find<SplineFollower>(), WagonObject = car,
            Health = new Health { maxHealth = 30000 },
        };
        _ = new SceneObject($"Train car {number + 1}") { Components = { manager, manager.Health }, Children = { way, front, back } };
        return manager;
    }

    /// <summary>What is touched of it, and the air in which people ride along.</summary>
    static SceneObject Wagon(MovingPlatformGeneric platform, bool isFront, bool isBack)
    {
        var wagon = new SceneObject("Wagon")
        {
            Components =
            {
                new Body { isKinematic = true }, new MeshRenderer { mesh = Shape(isFront, isBack) },
                new BoxCollider { center = new(0, Floor - 0.15f, 0), size = new(HalfWidth * 2, 0.3f, Length) },
                new BoxCollider { center = new(0, Roof + 0.1f, 0), size = new(RoofHalfWidth * 2, 0.2f, Length) },
            },
            Children =
            {
                new SceneObject("Riders")
                {
                    Components =
                    {
                        new Body { isKinematic = true }, platform,
                        new BoxCollider
                        {
                            isTrigger = true, center = new(0, (Floor + Roof + AboveRoof) / 2, 0),
                            size = new(HalfWidth * 2, Roof + AboveRoof - Floor, Length + 0.6f),
                        },
                    },
                },
            },
        };
        foreach (var (from, to) in Walls())
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                wagon.Components.Add(new BoxCollider
                {
                    center = new(side * (HalfWidth - 0.06f), Floor + 0.5f, (from + to) / 2), size = new(0.12f, 1, to - from),
                });
        foreach (var (has, side) in ((bool, float)[])[(isFront, 1), (isBack, -1)])
            if (has)
                wagon.Components.Add(new BoxCollider
                {
                    center = new(0, (Floor + Roof) / 2, side * (Length - CabLength) / 2),
                    size = new(HalfWidth * 2, Roof - Floor, CabLength),
                });
        return wagon;
    }

    static SceneObject Locomotive(MovingPlatformGeneric platform, float yaw, RailroadStation[] stations)
    {
        var wheels = new AudioSource
        {
            clip = Resources.Load<AudioClip>("Sounds/Vehicles/Train"), loop = true, playOnEnable = true, volume = 0, spatialBlend = 1,
            minDistance = 14, maxDistance = HeardFrom,
        };
        var whistle = new AudioSource
        {
            clip = Resources.Load<AudioClip>("Sounds/Vehicles/TrainWhistle"), spatialBlend = 1, minDistance = 20,
            maxDistance = HeardFrom * 1.5f,
        };
        var bumper = new TrainBumper { throwCharacterForce = 0.8f, throwVehicleForce = 1, assignedPlatform = platform };
        platform.assignedHumanBumper = bumper;
        return new SceneObject("Locomotive")
        {
            Components =
            {
                new RailroadTrainController(), new RailroadStationController { stations = stations, whistle = whistle },
                wheels, new TrainSound { wheels = wheels },
            },
            Children =
            {
                new SceneObject("Whistle") { Components = { whistle } },
                new SceneObject("Bumper")
                {
                    Components =
                    {
                        new Body { isKinematic = true }, bumper,
                        new BoxCollider { isTrigger = true, center = new(0, 1.6f, 0), size = new(HalfWidth * 2 - 0.3f, 3, 1.2f) },
                        new AudioSource { clip = Resources.Load<AudioClip>("Sounds/Vehicles/Crash"), spatialBlend = 1, minDistance = 5 },
                    },
                }.At(0, 0, Length / 2 + 0.6f),
            },
        }.At(0, 0, 0, yaw);
    }

    static SceneObject Bogie() => new("Bogie")
    {
        Components = { new SplineFollower(), new MeshRenderer { mesh = bogie } },
    };

    static readonly Mesh bogie = Shapes.Combine(
        Shapes.Box(1.5f, 0.25f, 1.9f).Moved(0, 0.45f, 0).Tinted(Palette.Ink),
        Wheels(-0.65f), Wheels(0.65f));

    static Mesh Wheels(float z) => Shapes.Combine(
        Shapes.Cylinder(0.36f, 0.12f, 14).Turned(roll: 90).Moved(-0.75f, 0.36f, z).Tinted(Palette.Iron),
        Shapes.Cylinder(0.36f, 0.12f, 14).Turned(roll: 90).Moved(0.75f, 0.36f, z).Tinted(Palette.Iron));

    /// <summary>Between the doors, along the car.</summary>
    static (float From, float To)[] Walls() =>
    [
        (-Length / 2, -DoorAt - DoorWidth / 2), (-DoorAt + DoorWidth / 2, DoorAt - DoorWidth / 2), (DoorAt + DoorWidth / 2, Length / 2),
    ];

    static Mesh Shape(bool isFront, bool isBack)
    {
        var parts = new List<Mesh>
        {
            Shapes.Box(HalfWidth * 2, 0.3f, Length).Moved(0, Floor - 0.15f, 0).Tinted(Palette.Concrete),
            Shapes.Box(HalfWidth * 2 - 0.5f, 0.35f, Length - 0.4f).Moved(0, Floor - 0.45f, 0).Tinted(Palette.Ink),
            Shapes.Block(RoofHalfWidth * 2, 0.2f, Length, 0.06f).Moved(0, Roof + 0.1f, 0).Tinted(Palette.Chalk),
            Shapes.Box(RoofHalfWidth * 2 - 0.8f, 0.14f, Length * 0.5f).Moved(0, Roof + 0.27f, 0).Tinted(Palette.Slate),
        };
        foreach (var (from, to) in Walls())
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                parts.Add(Side(side, from, to));
        if (isFront)
            parts.Add(Cab());
        if (isBack)
            parts.Add(Cab().Turned(yaw: 180));
        return Shapes.Combine([.. parts]);
    }

    /// <summary>A low wall with a band, posts that lean in to the roof, and a bench along the inside.</summary>
    static Mesh Side(float side, float from, float to)
    {
        var (x, middle, length) = (side * (HalfWidth - 0.06f), (from + to) / 2, to - from);
        return Shapes.Combine(
            Shapes.Box(0.12f, 1, length).Moved(x, Floor + 0.5f, middle).Tinted(body),
            Shapes.Box(0.14f, 0.16f, length).Moved(x, Floor + 0.78f, middle).Tinted(band),
            Shapes.Box(0.45f, 0.08f, length - 0.2f).Moved(x - side * 0.3f, Floor + 0.48f, middle).Tinted(Palette.Orange),
            Post(side, from + 0.08f), Post(side, to - 0.08f));
    }

    static Mesh Post(float side, float z) =>
        Shapes.Box(0.1f, 1.8f, 0.1f).Turned(roll: side * 15).Moved(side * (HalfWidth + RoofHalfWidth - 0.2f) / 2, Floor + 1.85f, z)
            .Tinted(inside);

    static Mesh Cab()
    {
        var z = (Length - CabLength) / 2;
        return Shapes.Combine(
            Shapes.Block(HalfWidth * 2 - 0.02f, Roof - Floor + 0.1f, CabLength, 0.12f).Moved(0, (Floor + Roof) / 2, z).Tinted(body),
            Shapes.Box(HalfWidth * 2, 0.2f, CabLength - 0.1f).Moved(0, Floor + 0.8f, z).Tinted(band),
            Shapes.Block(HalfWidth * 2 - 0.7f, 1.1f, 0.1f, 0.03f).Moved(0, Floor + 1.7f, Length / 2).Tinted(Palette.Ink),
            Shapes.Box(HalfWidth * 2 + 0.03f, 0.8f, CabLength - 0.6f).Moved(0, Floor + 1.8f, z).Tinted(Palette.Ink),
            Lamp(-1.6f), Lamp(1.6f),
            Shapes.Block(HalfWidth * 2 - 0.6f, 0.5f, 0.3f, 0.08f).Moved(0, Floor - 0.35f, Length / 2).Tinted(Palette.Red));
    }

    static Mesh Lamp(float x) =>
        Shapes.Cylinder(0.16f, 0.08f, 12).Turned(pitch: 90).Moved(x, Floor + 0.4f, Length / 2 + 0.03f).Tinted(Palette.Chalk);
}
