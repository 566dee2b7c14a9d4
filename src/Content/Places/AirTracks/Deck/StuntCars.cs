using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;

namespace Content.Places.AirTracks.Deck;

/// <summary>Cars of the city with stronger engines, which no longer run faster than the tracks allow, and one that is all wheels.</summary>
static class StuntCars
{
    /// <summary>Newtons for each metre a second, by which they stay on the road over hilltops and in loops.</summary>
    const float Downforce = 100;

    /// <summary>Metres above the ground: as high as rails push, so that they don't tip a car over.</summary>
    const float WeightHeight = 0.5f;

    /// <summary>The truck's body hangs high over its wheels.</summary>
    static readonly CarShape truck = new()
    {
        Nose = 2.4f, Tail = -2.45f, FrontAxle = 1.6f, RearAxle = -1.6f, WheelRadius = 0.8f, TyreWidth = 0.6f, WheelsAside = 0.5f,
        Sill = 1.3f,
        Belt = new() { { -2.45f, 2.03f }, { 1, 2.03f }, { 2, 1.98f }, { 2.4f, 1.86f } },
        Side = new() { { -2.45f, 0.9f }, { -2, 0.94f }, { 2, 0.94f }, { 2.4f, 0.84f } },
        Cowl = 1.04f, RoofFront = 0.48f, RoofRear = -0.4f, RearBase = -0.56f, Roof = 2.62f, RoofSide = 0.68f, RearPillar = 0.12f,
        DoorFront = 0.96f, DoorRear = -0.3f, SeatAhead = -0.18f, SeatHeight = 1.6f, SeatAside = 0.4f,
    };

    /// <summary>Sideways it slides early, and pushes hard.</summary>
    public static SceneObject Sprinter() => Tuned("sportsCar", Palette.Red, topSpeed: 106, torque: 4200);

    /// <summary>Light and quick to turn.</summary>
    public static SceneObject Hopper() => Tuned("hatchback", Palette.Yellow, topSpeed: 94, torque: 2300);

    /// <summary>Soft springs and four driven wheels: the one for holes and hills.</summary>
    public static SceneObject Climber() => Tuned("pickup", Palette.Teal, topSpeed: 97, torque: 5200);

    /// <summary>Does nothing by surprise.</summary>
    public static SceneObject Cruiser() => Tuned("saloon", Palette.Violet, topSpeed: 100, torque: 3400);

    public static SceneObject MonsterTruck() => Helped(CarBuilder.Build(new("monsterTruck", truck, new()
    {
        Mass = 2600, Drive = CarDriveType.FourWheelDrive, Torque = 15000, ReverseTorque = 2500, TopSpeed = 92, Brake = 4200,
        Steering = 32, FastSteering = 0.4f, Spring = 42000, Damper = 5200, Travel = 0.6f, WeightHeight = WeightHeight, WeightAhead = 0.05f,
        Downforce = Downforce, FrontGrip = 1.3f, RearGrip = 1.3f, FrontHold = 1.5f, RearHold = 1.55f, Obedience = 0.2f,
    }, WheelModel.Heavy(0.8f, 0.6f, Palette.Yellow), Paintwork.Of(Palette.Green))
    {
        Engine = "Sport", HasRearSeats = false, HasRearWindows = false, HasBoot = false, MiddlePillar = -0.38f, BumperLow = 1.3f,
        BumperHigh = 1.6f, RearLampHeight = 0.26f, Grille = Grilles.Bars, Bumpers = Palette.Chrome.color,
        Trim = [Suspension(), Lamps()],
    }));

    static SceneObject Tuned(string kind, Color paint, float topSpeed, float torque)
    {
        var car = Resources.Load<SceneObject>("Vehicles/" + kind)!.Copy();
        var controller = car.Find<CarController>()!;
        (controller.m_Topspeed, controller.m_FullTorqueOverAllWheels) = (topSpeed, torque);
        controller.m_CentreOfMassOffset = controller.m_CentreOfMassOffset with { Y = WeightHeight };
        (controller.m_Downforce, controller.m_CarDriveType) = (Downforce, CarDriveType.FourWheelDrive);
        car.Find<VehiclePaint>()!.paints = Paintwork.Of(paint);
        return Helped(car);
    }

    /// <summary>Edges don't stop its wheels, and no driver of the city looks out for obstacles from it.</summary>
    static SceneObject Helped(SceneObject car)
    {
        var hub = car.Find<VehicleComponents>()!;
        hub.vehicleStuckManager!.Object.Active = false;
        hub.vehicleStuckManager = null;
        car.Find<PlayerCarControl>()!.scrapesAlong = false;
        var controller = car.Find<CarController>()!;
        foreach (var (wheel, model) in controller.m_WheelColliders.Zip(controller.m_WheelMeshes))
            wheel.Object.Components.Add(new WheelAntiStuck { wheelModel = model.Transform });
        car.Components.Add(new UnparentObject());
        return car;
    }

    /// <summary>From the wheels up to the body.</summary>
    static Mesh Suspension()
    {
        var parts = new List<Mesh>();
        foreach (var axle in (float[])[truck.FrontAxle, truck.RearAxle])
        {
            parts.Add(Shapes.Cylinder(0.12f, truck.Track, 8).Turned(roll: 90).Moved(truck.Track / 2, 0.8f, axle).Tinted(Palette.Iron));
            parts.Add(Things.Crafting.Beam(Palette.Yellow, new(0.75f, 0.85f, axle), new(0.5f, 1.5f, axle * 0.7f), 0.12f).OnBothSides());
        }
        return Shapes.Combine([.. parts]);
    }

    /// <summary>A row of them on the roof.</summary>
    static Mesh Lamps() => Shapes.Combine([.. new[] { -0.45f, -0.15f, 0.15f, 0.45f }.Select(x =>
        Shapes.Cylinder(0.12f, 0.1f, 9).Turned(pitch: 90).Moved(x, truck.Roof + 0.16f, 0.4f).Tinted(Palette.LampLight.color))]);
}
