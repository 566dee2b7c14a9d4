/*
 * Builds the three tanks that the player can board. Build makes the tracks, seat and ladder, takes
 * a turret from TankTurret.ForHero and lets TankParts.Complete add what tanks on tracks share.
 * Toad and Newt then change the finished tank: they hang their sprayer on it and switch the
 * machine gun off, which Complete and ForHero had given them.
 */
using Content.Vehicles.Assembly;
using static Content.Things.Placing;
using static Content.Vehicles.Fleet.Tanks.TankLook;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>The Badger that waits for somebody who dares: slow to turn, slow to aim, and nothing stops it.</summary>
static class PlayerTank
{
    const float Travel = 0.3f;

    [Template("Vehicles/tank")]
    static SceneObject Badger() => Build("tank", Palette.Sand.Darker(0.2f));

    /// <summary>The Toad spits.</summary>
    [Template("Vehicles/acidTank")]
    static SceneObject Toad()
    {
        var tank = Build("acidTank", Palette.Leaf.Darker(0.1f));
        // It hangs on the cannon's transform, so it rises and sinks with the barrel. The control
        // is searched below the tank because it sits on the turret.
        tank.FindBelow<TankTowerControl>()!.cannonTransform!.Object.Children.Add(AcidNozzle.Build().At(0, 0.35f, 0.7f));
        return WithoutMachineGun(tank);
    }

    /// <summary>The Newt washes whole crowds off their feet: a fire engine's cannon stands on its turret, and no water is in it.</summary>
    [Template("Vehicles/sprayTank")]
    static SceneObject Newt()
    {
        var tank = Build("sprayTank", Palette.Teal.Darker(0.35f));
        // This one hangs on the turret itself, so it turns with it but doesn't follow the barrel
        // up and down.
        tank.FindBelow<TankTowerControl>()!.Object.Children.Add(WaterCannon.Build(new(0, 0.72f, -0.45f), throwsAcid: true));
        tank.Components.Add(new PlayerTankTowerControl());
        return WithoutMachineGun(tank);
    }

    /// <summary>Its button belongs to something else.</summary>
    static SceneObject WithoutMachineGun(SceneObject tank)
    {
        // Two places know of the gun, the manager's flag and the trigger that ForHero made, and
        // both are changed here. The button's name must match the one given there; the cannon's
        // "TankRockets" stays.
        tank.Find<TankManager>()!.HasMinigun = false;
        foreach (var trigger in tank.FindAllBelow<PlayerGunHandle>())
            if (trigger.buttonName == "TankMinigun")
                trigger.Object.Active = false;
        return tank;
    }

    static SceneObject Build(string name, Color paint)
    {
        var look = new TankLook(paint);
        var turret = TankTurret.ForHero(look);
        var weight = new SceneObject("Weight").At(0, 0.5f, 0);
        var (left, right) = (new SceneObject("Left track"), new SceneObject("Right track"));
        var drive = new TankController
        {
            leftWheelCollidersParent = left.Transform, rightWheelCollidersParent = right.Transform, maxMotorTorque = 5000,
            maxBrakeTorque = 2500, autoBrakeSpeed = 100, maxSpeed = 52,
            maxBackwardSpeed = 24, steerSpeed = 0.16f, minimalSteerSpeed = 0.105f, wheelRotationRatio = 44, centerOfMass = weight.Transform,
            innertiaTensor = new(60000, 70000, 30000),
        };
        var tank = new SceneObject(name) { Tag = Tags.Vehicle, Layer = Layers.Impact, Children = { left, right, weight } };
        // Five axles on two sides make ten physical wheels, sorted under their track's object,
        // through which the drive gets them. Beside each goes a visible wheel that is handed its
        // physical one.
        foreach (var side in (int[])[-1, 1])
        {
            var track = side < 0 ? left : right;
            foreach (var z in Axles)
            {
                var wheel = Roller(side, z);
                track.Children.Add(wheel);
                tank.Children.Add(look.Wheel(side, z, drive, wheel.Find<Wheel>()));
            }
        }
        // Must follow the loop: before it, the left track has no wheel to be found.
        drive.referenceWheel = left.FindBelow<Wheel>();
        // Up at the front they climb whatever lies there.
        var (leftIdler, rightIdler) = (Roller(-1, 2.7f, 0.35f), Roller(1, 2.7f, 0.35f));
        (drive.leftIdlerWheel, drive.rightIdlerWheel) = (leftIdler.Find<Wheel>(), rightIdler.Find<Wheel>());
        var (seat, handle) = (Rider.Place("Sit Point", new(0, 0.35f, -0.3f)), Rider.Ladder(new(-2.2f, 0, -0.1f), reach: 3.8f));
        // The two idlers go under the tank and not under the tracks, so they don't count among the
        // wheels of a side.
        tank.Children.Add([leftIdler, rightIdler, seat, handle]);
        tank.AddAll(
            new BoxCollider { center = new(0, 0.97f, 0), size = new(3.1f, 1.06f, 5.4f) },
            new Body { mass = 20000, drag = 0.05f, angularDrag = 6, movesSmoothly = true },
            new PlayerTankController(), new DistantTankDestroyer(), new Resetor(), VehicleParts.Detour(new(3.2f, 1.6f, 5.6f)));
        var hub = TankParts.Complete(tank, look, turret, drive, health: 4000);
        // Nobody sits in it yet, so the drive waits until it is enabled.
        drive.Enabled = false;
        (hub.sitPoint, hub.handleTrigger) = (seat.Transform, handle.Transform);
        hub.cameraViewSetting = new() { distance = 10.5f, height = 3 };
        return tank;
    }

    /// <summary>
    /// Half the travel is added to the radius, 0.36 + 0.15 = 0.51, so that the wheel meets the
    /// ground with its spring half pressed. The idlers ask for 0.35 more and stand at 0.86.
    /// </summary>
    static SceneObject Roller(int side, float z, float above = 0) => new SceneObject("Wheel")
    {
        Components =
        {
            new Wheel
            {
                // Wheels in a row that don't steer must slip sideways when the tank turns, which
                // the low sideways grip lets them do.
                radius = WheelRadius, mass = 120, travel = Travel, climbsSteps = true, spring = new() { force = 150000, damper = 14000 },
                forwardFriction = new() { peakGrip = 1.3f, slidingGrip = 1.1f },
                sidewaysFriction = new() { peakGrip = 0.7f, slidingGrip = 0.65f },
            },
        },
    }.At(side * TrackAside, WheelRadius + Travel / 2 + above, z);
}
