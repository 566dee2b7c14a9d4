using Content.Vehicles.Assembly;
using static Content.Vehicles.Fleet.Tanks.TankLook;

namespace Content.Vehicles.Fleet.Tanks;

/// <summary>The Badger, with somebody in it who has orders: what comes when the police are no longer enough.</summary>
static class EnemyTank
{
    /// <summary>Metres. Where it stops, each of its guns reaches the hero.</summary>
    const float Reach = 40;

    [Template("Vehicles/enemyTank")]
    static SceneObject Build()
    {
        // It was painted for another landscape.
        var look = new TankLook(Palette.Pine.Lighter(0.12f));
        var turret = new TankTurret(look, speed: 38, GunRack.Shells("Cannon", 90, 2.2f, Reach).Unloaded(),
            GunRack.Bullets("Machine gun", 7, 3.5f, Reach).Unloaded(), Tags.Player);
        // These two numbers only make its tracks run as fast as the ground below them.
        var drive = new TankController { maxSpeed = 38, wheelRotationRatio = 350 };
        var agent = new NavigationAgent { speed = 8, acceleration = 5, radius = 1.7f, stoppingDistance = 4 };
        GroundKinds.KeepToRoad(agent, offRoad: 5);
        var tank = new SceneObject("enemyTank")
        {
            Tag = Tags.Vehicle, Layer = Layers.Impact,
            Components =
            {
                new BoxCollider { center = new(0, 0.85f, 0), size = new(3.1f, 1.2f, 5.6f) },
                new Body { mass = 20000, isKinematic = true, movesSmoothly = true },
                agent, new DestroyGameObject { vehicle = true }, new TankAIController { raycastPosition = turret.Lookout.Transform },
            },
        };
        foreach (var z in Axles)
            tank.Children.Add([look.Wheel(-1, z, drive), look.Wheel(1, z, drive)]);
        TankParts.Complete(tank, look, turret, drive, health: 2600).driverKickable = false;
        return tank;
    }
}
