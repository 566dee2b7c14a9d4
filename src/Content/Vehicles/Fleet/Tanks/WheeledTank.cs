/*
 * Makes a tank out of a car. CarBuilder delivers a complete car on four wheels; Build then sets
 * the hero's turret on it, replaces the car's doors and seat in the hub with a ladder and a seat
 * of its own, and gives its wreck a turret to lose. The steps rely on the parts CarBuilder has
 * made: hub, door triggers and explosion are looked up, not created.
 */
using Content.Vehicles.Assembly;
using Content.Vehicles.Bodywork;
using static Content.Things.Crafting;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>The Hare: a tank's turret on four big tyres. It outruns every tank, and has to drive around what they flatten.</summary>
static class WheeledTank
{
    /// <summary>
    /// Belt and Side begin at Tail and end at Nose, so the keys move with them. The roof at 1.56
    /// lies just above TankLook.TurretHeight, 1.52, where the turret's ring sits.
    /// </summary>
    static readonly CarShape shape = new()
    {
        Nose = 2.9f, Tail = -2.85f, FrontAxle = 1.8f, RearAxle = -1.7f, WheelRadius = 0.52f, TyreWidth = 0.36f, Header = 0.1f, Sill = 0.56f,
        Belt = new() { { -2.85f, 1.2f }, { -2.4f, 1.3f }, { 1.9f, 1.3f }, { 2.9f, 1.08f } },
        Side = new() { { -2.85f, 1.08f }, { -2.4f, 1.22f }, { 2.2f, 1.22f }, { 2.9f, 1 } },
        Cowl = 1.5f, RoofFront = 1.15f, RoofRear = -2.1f, RearBase = -2.78f, Roof = 1.56f, RoofSide = 1.02f, FrontPillar = 0.14f,
        RearPillar = 0.05f, DoorFront = 1, DoorRear = 0.1f, SeatAhead = 0.1f, SeatHeight = 0.64f, SeatAside = 0.5f,
    };

    static readonly Handling handling = new()
    {
        Mass = 6500, Drive = CarDriveType.FourWheelDrive, Torque = 12500, ReverseTorque = 7000, TopSpeed = 105, Brake = 5600, Steering = 38,
        Spring = 116000, Damper = 13800, Travel = 0.3f, WeightHeight = 0.74f, WeightAhead = 0.1f, FrontGrip = 0.92f, RearGrip = 0.96f,
        Obedience = 0.1f, FrontHold = 1.3f, RearHold = 1.4f, FastSteering = 0.3f,
    };

    /// <summary>
    /// Body, turret, tyres and baggage take their shades from this one colour.
    /// </summary>
    static readonly Color paint = Palette.Soil.Lighter(0.06f);

    [Template("Vehicles/wheeledTank")]
    static SceneObject Build()
    {
        // Needed for the turret and its wreck; the hull and tracks it could draw are not used
        // here.
        var look = new TankLook(paint);
        var tank = CarBuilder.Build(new("wheeledTank", shape, handling, WheelModel.Heavy(0.52f, 0.36f, paint.Darker(0.25f)),
            [new() { Name = "Matt paint", color = paint, gloss = 0.2f }])
        {
            // The turret's box is handed over as a solid, because the turret brings no collider
            // for its body.
            Engine = "Heavy", Health = 3000, HasRearSeats = false, HasRearWindows = false, HasBoot = false, MiddlePillar = 0.04f,
            BumperLow = 0.46f, BumperHigh = 0.8f, Grille = Grilles.Bars, Solids = [TankLook.TurretBox],
            Painted = [Armour()], Trim = [Baggage()],
        });
        var (turret, hub) = (TankTurret.ForHero(look), tank.Find<VehicleComponents>()!);
        var (seat, ladder) = (Rider.Place("Sit Point", new(0, 0.35f, -0.3f)), Rider.Ladder(new(-1.9f, 0, -0.1f), reach: 3.7f));
        tank.Children.Add([turret.Whole, turret.Aim, seat, ladder]);
        (hub.type, hub.signHeight) = (VehicleType.Tank, TankTurret.SignHeight);
        // The hub refers to this manager, and the same one is added to the tank further down; a
        // second one would leave the two out of step.
        hub.tankManager = new() { HasTires = true, HasMinigun = true, HasRockets = true };
        // The car's door triggers are switched off before the next line overwrites the hub's
        // references to them. The other way round, the new ladder would be switched off and the
        // doors would stay open.
        hub.handleTrigger!.Object.Active = hub.passengerHandleTrigger!.Object.Active = false;
        (hub.sitPoint, hub.handleTrigger, hub.passengerHandleTrigger) = (seat.Transform, ladder.Transform, null);
        hub.cameraViewSetting = new() { distance = 10.5f, height = 3 };
        var explosion = tank.Find<VehicleExplosion>()!;
        // Works on the car's own wreck in place, so the result isn't needed.
        look.TopWreck(explosion.burnedVehiclePrefab!);
        // TankParts does this for tanks on tracks; a car's explosion knows of no turret until it
        // is told.
        explosion.tankTower = turret.Whole.Transform;
        tank.AddAll(hub.tankManager, new DistantTankDestroyer());
        return tank;
    }

    /// <summary>Slits are left of its windows.</summary>
    static Mesh Armour() => Shapes.Combine(
        shape.Screen(isFront: true, 0, 0.5f, 0.03f), shape.Screen(isFront: false, 0, 1, 0.006f),
        Shapes.Block(0.07f, 0.42f, 1.06f, 0.03f).Moved(1.22f, 0.98f, -0.52f).OnBothSides());

    /// <summary>A spare wheel at the rear, and boxes on the sides.</summary>
    static Mesh Baggage() => Shapes.Combine(
        WheelModel.Heavy(0.45f, 0.3f, paint.Darker(0.25f)).Turned(yaw: 90).Moved(0, 1.2f, shape.Tail - 0.12f),
        Shapes.Block(0.22f, 0.26f, 0.5f, 0.04f).Row(2, 0, 0, 0.56f).Moved(1.2f, 1.42f, -1.9f).OnBothSides().Tinted(paint.Darker(0.3f)));
}
