using Content.City.Plan;
using Content.Things;
using static Content.Things.Placing;

namespace Content.City.Railway;

/// <summary>
/// A car of the elevated train, open at the sides, with benches, a roof to ride on, and a cab where it ends the train. It stands
/// on the rails at height 0 and looks ahead along z.
/// </summary>
static class TrainCar
{
    public const float HalfWidth = 2.35f, Length = 10, Floor = RailwayStation.PlatformHeight - RailwayLayout.Height;

    /// <summary>The roof is narrower than the car: those of the stations reach out over it.</summary>
    public const float Roof = Floor + 2.7f, RoofHalfWidth = 1.85f;

    /// <summary>Whoever jumps on the roof still rides along, in metres above it.</summary>
    const float AboveRoof = 2.4f;

    /// <summary>Two doors a side, without leaves.</summary>
    public const float DoorWidth = 2, DoorAt = 2.5f;

    public const float CabLength = 1.4f;

    /// <summary>
    /// Metres beyond a car's end within which one still rides along, between two cars, and this side of the train's nose, so that
    /// nobody does who only touches that.
    /// </summary>
    const float Gap = 0.3f, Nose = 0.3f;

    /// <summary>Metres.</summary>
    const float HeardFrom = 170;

    public static SplineTrainCarManager Build(int number, bool isFront, bool isBack, RailroadStation[] stations)
    {
        var platform = new MovingPlatformGeneric();
        var fire = Fire();
        var car = new SceneObject("Car")
        {
            Children = { Wagon(platform, isFront, isBack), fire },
        };
        var (body, front, back) = (new SplineFollower(), TrainCarLook.Bogie(), TrainCarLook.Bogie());
        // Whoever means to can break it, and nobody does by accident.
        var health = new Health { maxHealth = 10000 };
        var way = new SceneObject($"Car {number + 1}")
        {
            Components = { body, health },
            Children = { car },
        };
        if (isFront || isBack)
            way.Children.Add(Locomotive(platform, isFront ? 0 : 180, stations));
        var manager = new SplineTrainCarManager
        {
            Waggon = body, FrontAxis = front.Find<SplineFollower>(), BackAxis = back.Find<SplineFollower>(), WagonObject = car,
            Health = health, fire = fire,
        };
        _ = new SceneObject($"Train car {number + 1}") { Components = { manager }, Children = { way, front, back } };
        return manager;
    }

    /// <summary>What is touched of it, and the air in which people ride along.</summary>
    static SceneObject Wagon(MovingPlatformGeneric platform, bool isFront, bool isBack)
    {
        var (front, back) = (Length / 2 + (isFront ? -Nose : Gap), -Length / 2 - (isBack ? -Nose : Gap));
        var wagon = new SceneObject("Wagon")
        {
            Components =
            {
                new Body { isKinematic = true }, new MeshRenderer { mesh = TrainCarLook.Of(isFront, isBack) },
                new MeshRenderer { mesh = TrainCarLook.Lamps, material = Lights.OwnLight, castsShadow = false },
                new BoxCollider { center = new(0, Floor - 0.15f, 0), size = new(HalfWidth * 2, 0.3f, Length) },
                new BoxCollider { center = new(0, Roof + 0.1f, 0), size = new(RoofHalfWidth * 2, 0.2f, Length) },
            },
            Children =
            {
                new SceneObject("Riders")
                {
                    // Bullets find whoever rides, and not the air around him.
                    Layer = Layers.IgnoreRaycast,
                    Components =
                    {
                        new Body { isKinematic = true }, platform,
                        new BoxCollider
                        {
                            isTrigger = true, center = new(0, (Floor + Roof + AboveRoof) / 2, (front + back) / 2),
                            size = new(HalfWidth * 2, Roof + AboveRoof - Floor, front - back),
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

    /// <summary>On the roof, with a bang.</summary>
    static SceneObject Fire()
    {
        var fire = Resources.Load<SceneObject>("Effects/Fire")!.Copy();
        fire.Transform.LocalScale = new(2.5f);
        return new SceneObject("Fire") { Active = false, Children = { fire, Resources.Load<SceneObject>("Effects/Explosion")!.Copy() } }
            .At(0, Roof, 0);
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
        var bumper = new TrainBumper { throwCharacterForce = 2.2f, throwVehicleForce = 1, assignedPlatform = platform };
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
                    Layer = Layers.IgnoreRaycast,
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

    /// <summary>Between the doors, along the car.</summary>
    public static (float From, float To)[] Walls() =>
    [
        (-Length / 2, -DoorAt - DoorWidth / 2), (-DoorAt + DoorWidth / 2, DoorAt - DoorWidth / 2), (DoorAt + DoorWidth / 2, Length / 2),
    ];
}
